import recordIds from '../../recordIds.json'
import type { Register } from '../Register'

/** Practices, salons, insurers and shops. */
export const practicesAndShops: Register = {
  prefix: 'imported-content-pool-shopping-',
  rows: `
13270 | garage | 1 1 | translationNoteInLine | Car rental, Ford, Suzuki | | 2022-10-21 to 2030-12-31: 1-5 open; 6-7 closed
13272 | hairdresser | 1 | noWebsite | | | 2022-10-21 to 2030-12-31: 2-6 open; 1 closed; 7 closed
13273 | cosmetics | 3 | translationNote twoPhones noWebsite untranslated
13274 | hairdresser | 1 | untranslated | | | 2022-10-21 to 2030-12-31: 2-6 open; 1 closed; 7 closed
13275 | cosmetics | 1 | noText untranslated | | | 2022-10-28 to 2030-12-31: 1-6 open; 7 closed
13276 | furniture | 2 | translationNote | | | 2022-10-28 to 2030-12-31: 1-5 open; 6-7 closed
13277 | joinery | 1 1 | summary noEmail noWebsite | Handicraft businesses
132843 | textiles | 1 | noWebsite untranslated
13311 | laundry | 1 | dashInTitle starList
13317 | florist | 4 | noText untranslated | | | 2022-10-28 to 2030-12-31: 1-5 open; 6-7 closed
13318 | dentist | 4 | untranslated | Dentist | | 2022-10-28 to 2030-12-31: 1-5 open; 6-7 closed
13320 | dentist | 1 | germanSummary | Dentist | | 2022-10-28 to 2030-12-31: 1-5 open; 6-7 closed
13328 | cheese | 1 | | | | 2024-04-01 to 2024-12-31: 1-7 open
13329 | antiques | 2 | germanSummary noText untranslated | | | 1-2 09:00-11:45 14:00-18:00; 4-5 09:00-11:45 14:00-18:00; 3 09:00-11:45; 6-7 closed
13332 | electrician | 1 1 | untranslated | Handicraft businesses | | 2022-10-28 to 2030-12-31: 1-7 closed
13374 | doctor | 1 | translationNote noEmail noWebsite untranslated | | | 2022-10-21 to 2030-12-31: 1-5 open; 6-7 closed
13375 | doctor | 1 | translationNote summary untranslated | | | 2022-10-27 to 2030-12-31: 1-7 open
134145 | bikeShop | 1 | germanText noEmail noWebsite | Mountainbike | none
134146 | bikeShop | 1 | summary untranslated | Mountainbike | none
134783 | petShop | 1 | escapedTag twoPhones noWebsite untranslated
135370 | bikeShop | 2 | twoPhones untranslated | Mountainbike, Bikes / Bicycle, E-Bike, Fatbike, Hiking shoes, Transport/children's trailer | none
13592 | wine | 1 1 2 3 4 | noEmail noWebsite | | | 2020-07-01 to 2030-12-31: 1-6 open; 7 closed
13593 | vet | 4 | noText untranslated | | | 2022-10-21 to 2030-12-31: 1-6 open; 7 closed
136312 | furniture | 5 | secondPhoneOnly untranslated | | | 2022-10-19 to 2024-12-31: 2 open; 4-5 open; 1 closed; 3 closed; 6-7 closed # hoursInEnglish
13726 | footCare | 3 | translationNote noWebsite untranslated | | | 2022-10-21 to 2030-12-31: 1 open; 3 open; 5 open; 2 closed; 4 closed; 6-7 closed
13823 | bakery | 0 | translationNote untranslated
13825 | bank | 1 | numberedList
13829 | garage | 1 | translationNote summary noWebsite | | | 2022-10-27 to 2030-12-31: 1-5 open; 6-7 closed
13831 | textiles | 3 | translationNoteInLine untranslated | | | 2022-10-28 to 2030-12-31: 1-6 open; 7 closed
138393 | sportShop | 0 | noText noZip noCity noStreet noPosition noPhone | | none
138394 | bikeShop | 1 | germanText noWebsite untranslated | Mountainbike, Bikes / Bicycle | none
14246 | drugstore | 3 | untranslated
14462 | massage | 2 | secondPhoneOnly noEmail noWebsite | Classic massage, Reflexology massage, Sports Massage | | 2024-01-01 to 2024-12-31: 1-7 open # appointmentInGerman
14469 | optician | 1 | summary noWebsite untranslated | | | 2022-10-19 to 2024-12-31: 1-7 open # requestInEnglish
14506 | footCare | 1 | emptyEnglishTitle germanText
14507 | physio | 0
14508 | naturopath | 1 | noWebsite untranslated | | | 2022-10-19 to 2024-12-31: 1 open; 4 open; 2-3 closed; 5-7 closed # linesInEnglish
14509 | massage | 2 | secondPhoneOnly noEmail | Classic massage, Reflexology massage, Sports Massage, Medical massage
14528 | antiques | 1 1 | noWebsite | | | 2022-10-27 to 2024-12-31: 1-5 open; 6-7 closed # linesInEnglish
14551 | massage | 1 | englishBreakOnly summary englishText | Classic massage, Reflexology massage, Sports Massage
14568 | massage | 1 | noWebsite untranslated | Classic massage, Reflexology massage, Sports Massage, Medical massage, Lymphatic drainage | | 2030-12-31 to ?: 1-5 open; 6-7 closed
14569 | drugstore | 2 | noEmail | | | 2024-01-01 to 2024-12-31: 1-7 open # appointmentInGerman
14573 | insurance | 1 | untranslated | | | 2024-01-01 to 2024-12-31: 1-5 open; 6-7 closed
14574 | physio | 2 | twoPhones nationalPhone2 untranslated | | | 2022-10-28 to 2030-12-31: 1-5 open; 6-7 closed
14588 | massage | 1 | http untranslated | Classic massage, Reflexology massage, Sports Massage, Medical massage, Lymphatic drainage
14681 | optician | 1 | stopAfterPhone noCity untranslated
14685 | insurance | 1 | translationNote noEmail http
14703 | massage | 2 | noEmail untranslated | Classic massage, Reflexology massage
14704 | massage | 0 | untranslated | Classic massage
14781 | architect | 1 | | Architect, Planning | | 2024-01-01 to 2024-12-31: 1-5 open; 6-7 closed
14786 | insurance | 4 | noWebsite untranslated
14787 | insurance | 1 1 | summary noWebsite untranslated
14788 | insurance | 1 | translationNote summary noWebsite untranslated
14870 | naturopath | 3 | noEmail noWebsite
14890 | massage | 0 | query noEmail | Classic massage, Reflexology massage, Medical massage
14905 | footCare | 3 | secondPhoneOnly | | Beauty & Health, Other
14929 | insurance | 2 | noText noWebsite untranslated | | | 2022-10-28 to 2030-12-31: 1-5 open; 6-7 closed
14937 | trustee | 1 | germanSummary translationNote | | | 1-4 08:00-11:30 14:00-17:30; 5 08:00-11:30 14:00-16:30; 6-7 closed
14938 | estateAgent | 2 | noWebsite | | | 2022-10-21 to 2030-12-31: 1-5 open; 6-7 closed
14939 | trustee | 1 | translationNote noWebsite | | | 2022-10-28 to 2030-12-31: 1-5 open; 6-7 closed
149493 | furniture | 1 1 | noWebsite untranslated | | | 2024-05-01 to 2025-12-31: 1-6 open; 7 closed
150181 | dentist | 1 | summary noText nationalPhone | Dentist | | 2023-08-15 to 2025-04-25: 1-5 open; 6-7 closed
153225 | dentist | 2 | noStreet | Dentist
156814 | books | 1 | noWebsite untranslated | | | 2022-10-21 to 2030-12-31: 1-5 open; 6-7 closed
159543 | garage | 2 | http | Car rental
161836 | butcher | 1 | noWebsite | | | ? to ?: 1-7 closed # telephoneInGerman
161875 | massage | 3 | dashInTitle | Classic massage, Reflexology massage, Sports Massage
161913 | grocery | 3 | translationNoteInItalics noStreet noEmail untranslated | | Delicatessen, Multimedia & electronics, Souvenirs & Gifts
165408 | boutique | 1 1 | query untranslated | Ladies, Men's
165904 | garage | 2 | | Classic car | | 2024-01-01 to 2024-12-31: 1-5 open; 6-7 closed
169224 | textiles | 2 | noText twoPhones untranslated | | Interiors, Souvenirs & Gifts | 2022-10-28 to 2030-12-31: 1-6 open; 7 closed
170165 | cheese | 2 | noText blankAfterPlus noStreet http untranslated | | Delicatessen, Beauty & Health | 2022-10-21 to 2030-12-31: 1-6 open; 7 closed
171042 | boutique | 1 | | Ladies, Men's, Accessories, Children & Babies | Fashion, Sport
171444 | painter | 2 | secondPhoneOnly untranslated
171913 | massage | 1 | summary noText http untranslated | Classic massage, Sports Massage, Medical massage
173309 | antiques | 0 | emptyEnglishTitle germanText noPosition secondPhoneOnly noWebsite | | Interiors, Delicatessen
177493 | furniture | 1 | summary englishText nationalPhone noWebsite | | | 2022-10-28 to 2030-12-31: 1-6 open; 7 closed
177539 | hairdresser | 1 1 2 | noWebsite untranslated
179286 | cosmetics | 4 | summary entity noEmail untranslated
182316 | petShop | 2 | noWebsite | | | 2024-04-01 to 2024-12-31: 1-7 open
182387 | bikeShop | 3 | twoPhones | Mountainbike, Bikes / Bicycle, E-Bike | none
182512 | massage | 2 | secondPhoneOnly noEmail | Classic massage, Reflexology massage, Sports Massage
182737 | joinery | 1 1 2 | secondPhoneOnly summary noEmail | Handicraft businesses
182921 | bikeShop | 2 | booking untranslated | Mountainbike, Bikes / Bicycle, E-Bike, Child safety seats | none
183187 | sportShop | 2 | emptyEnglishTitle booking noEmail | | none
183584 | wine | 1 | summary noWebsite untranslated | | | 1-6 open
186472 | waste | 1 1 | noWebsite | Waste paper, Waste glass, Batteries, Aluminium and sheet steel (tinplate), PET
186495 | waste | 3 | germanBullets | Waste paper, Waste glass, Batteries, Waste oil | | ? to ?: 1-7 open # allDay
186787 | waste | 2 | escapedList noCity | Waste paper, Waste glass, Batteries, Aluminium and sheet steel (tinplate), PET, Waste oil
186788 | waste | 1 1 | germanEscapedList noCity noWebsite | Waste paper, Waste glass
186813 | waste | 1 1 | noZip noStreet compactPhone noEmail | Waste paper, Waste glass, Batteries
186814 | waste | 1 | nationalPhone | Waste paper, Waste glass, Batteries
186815 | waste | 1 | germanSummary noCity noStreet noPhone | Waste paper, Waste glass, Aluminium and sheet steel (tinplate), PET, Waste oil
186840 | waste | 2 | noCity noStreet noPhone | Waste glass
186841 | waste | 2 | noZip compactPhone | Waste paper, Batteries
186843 | waste | 1 1 | noZip compactPhone | Waste paper, Batteries
`,
  others: {
    ids: recordIds.practicesAndShops.free,
    kinds: {
      doctor: 4,
      dentist: 2,
      vet: 1,
      massage: 4,
      physio: 5,
      naturopath: 2,
      hairdresser: 4,
      cosmetics: 3,
      footCare: 1,
      yoga: 3,
      optician: 2,
      pharmacy: 2,
      bank: 4,
      insurance: 2,
      trustee: 2,
      estateAgent: 3,
      architect: 3,
      engineer: 1,
      bakery: 3,
      grocery: 3,
      boutique: 3,
      skiRental: 3,
      bikeShop: 2,
      garage: 2,
      carRental: 1,
    },
  },
}
