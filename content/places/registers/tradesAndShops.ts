import recordIds from '../../recordIds.json'
import type { Register } from '../Register'

/** Trades, shops, banks and rentals. */
export const tradesAndShops: Register = {
  prefix: 'imported-content-pool-shopping-',
  rows: `
10020 | engineer | 1 2 2 1 | noWebsite | Planning | | 2024-01-01 to 2024-12-31: 1-7 open # appointmentInGerman
101515 | vet | 3 | noWebsite noCity | | | 2022-10-21 to 2030-12-31: 1-5 open; 6-7 closed
10173 | electrician | 1 market | untranslated villagePictures | Handicraft businesses
10177 | garage | 4 | untranslated | Subaru
10194 | bikeShop | 1 | noText noWebsite untranslated | Bikes / Bicycle, E-Bike, Child safety seats | none | 2024-05-01 to 2024-10-27: 3-6 open; 1-2 closed; 7 closed
10197 | estateAgent | 1 | noEmail untranslated
10216 | bikeShop | market 1 | bold noWebsite noStreet villagePictures | Bikes / Bicycle, Mountainbike, Child safety seats, Transport/children's trailer | none | 2022-10-21 to 2030-12-31: 1-5 open; 6-7 closed
10235 | petShop | 3 | | | | 2022-10-21 to 2030-12-31: 1-5 open; 6-7 closed
102354 | hairdresser | 2 | noEmail | | | 1-5 08:00-12:00 14:00-18:30; 6 08:00-12:00 14:00-16:00; 7 closed
10238 | florist | 1 | 10177:position,street,zip,city untranslated
10255 | joinery | 4 | | Handicraft businesses | | 2023-06-01 to 2024-05-31: 1-5 open; 6-7 closed
10263 | bikeShop | market 2 3 | englishText untranslated villagePictures | Mountainbike | none
103176 | builder | 1 | noText noWebsite | Handicraft businesses
10336 | bakery | 1 | untranslated
103438 | goldsmith | 4 | germanInSummary noWebsite untranslated
10397 | cheese | 2 | noStreet untranslated
10418 | books | 1 | entity twoPhones | | | 2022-10-28 to 2030-12-31: 2-6 open; 1 closed; 7 closed
10435 | builder | 1 | noWebsite | Handicraft businesses
10436 | trustee | 1 | noText twoPhones untranslated
10472 | bakery | 1 | germanText noStreet untranslated | | | 3-5 10:00-12:00 15:00-19:00; 1-2 closed; 6-7 closed
10512 | hairdresser | 1 | noText noWebsite untranslated
105362 | books | 2 | untranslated
107120 | electronics | 2 | summary untranslated
107378 | wine | 1 | noText | | | 2-5 09:00-12:00 14:00-18:30; 6 09:00-12:00 14:00-17:00; 1 closed; 7 closed
107484 | boutique | 1 | noPosition noWebsite
10763 | bikeShop | 1 | untranslated | Mountainbike | none
10774 | kitchens | 5 | samePhoneTwice | Handicraft businesses, Kitchen, Plumber
10817 | bikeShop | 0 | noEmail noStreet untranslated | Mountainbike, Bikes / Bicycle, Child safety seats, E-Bike, Road bike, Transport/children's trailer, Iceskates | none
10943 | bikeShop | 4 | summary twoPhones noEmail | Mountainbike, Bikes / Bicycle, Road bike
109513 | confectioner | 2 | noText noEmail http noCity
10993 | garage | 1 | summary noCity untranslated | Mercedes-Benz
11030 | massage | 1 | translationNoteInLine | Medical massage, Classic massage, Homeopathy
11034 | architect | 2 | twoPhones | Architect, Planning | | ? to ?: 1-6 open; 7 closed
11047 | laundry | 2 | englishText noWebsite untranslated
111443 | painter | 2 | summary | Handicraft businesses | | 2022-10-21 to 2030-12-31: 1-5 open; 6-7 closed
11153 | yoga | 5 | http
111579 | sportShop | 5 | noWebsite untranslated | Ladies, Men's, Hiking shoes, Nordic Walking Sticks
11203 | petShop | 2 | summary noWebsite untranslated
112367 | doctor | 1 | twoPhones untranslated
112509 | hairdresser | 1 | summary untranslated
11290 | hairdresser | 3 | 102354:title | | | 2024-01-01 to 2024-12-31: 1-7 open # appointment
11332 | drugstore | 4 | untranslated
11338 | sportShop | 1 | http untranslated | Mountainbike, Hiking shoes, Iceskates, Nordic Walking Sticks, Ski equipment, Sledges, Tennis equipment | none
11344 | photo | 2 | noEmail untranslated | | | 2-5 09:00-12:00 14:00-18:30; 6 09:00-12:00 14:00-17:00; 1 closed; 7 closed
114698 | cosmetics | 1 | hardBreaks noStreet
115152 | engineer | 1 | noEmail untranslated | Planning
11525 | caretaker | 3 | germanBlankOnly untranslated
11564 | bikeShop | 2 | noCity untranslated | Mountainbike, E-Bike, Transport/children's trailer, Child safety seats | none
115692 | assetManager | 2 | germanText trunkZero
11646 | antiques | 2 | noWebsite untranslated
11678 | architect | 4 | noWebsite untranslated | Architect, Planning | | 2024-05-01 to 2025-12-31: 1-5 open; 6-7 closed
11716 | textiles | 1 | germanText untranslated
117210 | bank | 0 | englishText noWebsite
11776 | butcher | 1 | summary
11793 | estateAgent | 2 | noWebsite noCity untranslated
11799 | pharmacy | 3 | translationNoteInItalics noEmail noWebsite untranslated | | Beauty & Health, Pharmacy
11853 | trustee | 2 | untranslated | | | 1-5 08:00-12:00 14:00-18:30; 6 08:00-12:00 14:00-16:00; 7 closed
11871 | massage | 2 | summary noEmail noStreet | Classic massage, Medical massage, Reflexology massage | | 2024-05-01 to 2025-12-31: 2-6 open; 1 closed; 7 closed
11883 | pottery | 1 | summary secondPhoneOnly noWebsite
11916 | confectioner | 1 | secondPhoneOnly
11922 | garage | 1 | noStreet untranslated | Renault
11925 | cosmetics | 3 | translationNote noCity untranslated | | Beauty, Beauty & Health
11992 | confectioner | 1 | twoPhones untranslated | | Delicatessen, Other, Souvenirs & Gifts
12022 | trustee | 1 | noStreet untranslated
120378 | footCare | 1 | noWebsite untranslated
12072 | pottery | 1 | noWebsite untranslated | | Interiors, Other, Souvenirs & Gifts
120740 | souvenirs | 4 | emptyEnglishTitle | | Fashion, Interiors, Delicatessen, Other, Souvenirs & Gifts | 2022-06-01 to 2030-12-31: 1-6 open; 7 closed
12091 | assetManager | 2 | summary
12104 | electronics | 2 | germanBreakOnly summary noWebsite noCity untranslated
12137 | sportShop | 5 | untranslated | Iceskates | none | 1 14:00-18:00; 3 14:00-18:00; 5 14:00-18:00; 2 09:00-12:00 14:00-18:00; 4 09:00-12:00 14:00-18:00; 6 09:00-12:00; 7 closed
121812 | bank | 3
12182 | cosmetics | 0 | booking noEmail | | Beauty, Beauty & Health
12191 | farmShop | 1 | nationalPhone noWebsite
12230 | kitchens | 2 | summary untranslated | Kitchen, Handicraft businesses
12273 | painter | 3 | germanText summary twoPhones noWebsite | Handicraft businesses
12303 | bikeShop | 2 | noEmail noWebsite untranslated | Mountainbike | none | 2024-01-01 to 2024-12-31: 1-5 open; 6-7 closed
123083 | sportShop | 1 | noWebsite noStreet untranslated | Alpine Skis, Avalanche Airbag / Safty Set, Climbing equipment, fb6e12c6bd55, Hiking shoes, Iceskates, Nordic Skis, Ski and Snowboard Clothing, Ski equipment, Sledges, Snowboard equipment, Snowboards, Snowshoes, Telemark equipment, Tours equipment | none
124067 | caretaker | 5 | http untranslated | | none | 2022-10-21 to 2030-12-31: 1-5 open; 6-7 closed
12445 | waste | 6 | | Waste paper
12456 | cosmetics | 3 | noWebsite noCity untranslated
12468 | petShop | 4 | wideGapInPhone noWebsite untranslated | | | 2022-10-21 to 2030-12-31: 1-5 open; 6-7 closed
125040 | bank | 2 | englishText summary http
12551 | electrician | 2 | twoPhones untranslated | Handicraft businesses
12595 | florist | 1 | germanText noEmail untranslated
126080 | joinery | 0 | twoPhones | Handicraft businesses | | 2024-05-01 to 2024-11-24: 1-5 open; 6-7 closed
12670 | estateAgent | 3 | englishText summary
127015 | sportShop | 3 | noWebsite
12730 | souvenirs | 1 | untranslated | | Fashion, Interiors, Delicatessen, Other, Souvenirs & Gifts
128419 | post | 1 | noStreet | | | 2022-06-01 to 2030-12-31: 1-6 open; 7 closed
12881 | souvenirs | 1 1 | noWebsite | | | 1-5 08:00-17:00; 6-7 closed
12905 | naturopath | 1 | summary noWebsite | Kinesiology
12952 | pharmacy | 4 | noText untranslated
130082 | books | 1 | summary twoPhones | | Other, Souvenirs & Gifts
13038 | kiosk | 3 | noWebsite
13087 | vet | 4 | escapedList secondPhoneOnly untranslated | | | 1-4 07:30-17:30; 5 07:30-16:00; 6-7 closed
13145 | optician | 1 | noText noEmail noCity untranslated | | | 2024-01-01 to 2024-12-31: 1-5 open; 6-7 closed
13203 | furniture | 6 | summary noCity untranslated
13207 | photo | 2 | | | | 2024-01-01 to 2024-12-31: 1-7 open # daily
13231 | grocery | 2 | germanText untranslated
132436 | skiRental | 1 | noText summary untranslated
13268 | skiRental | 1 1 | untranslated | Ski equipment, Snowboard equipment, Snowshoes
`,
  others: {
    ids: recordIds.tradesAndShops.free,
    kinds: {
      bakery: 6,
      butcher: 3,
      cheese: 4,
      wine: 3,
      confectioner: 2,
      grocery: 6,
      farmShop: 4,
      boutique: 5,
      shoes: 3,
      sportShop: 6,
      skiRental: 6,
      bikeShop: 4,
      furniture: 2,
      textiles: 2,
      antiques: 2,
      goldsmith: 3,
      photo: 1,
      florist: 2,
      books: 3,
      kiosk: 4,
      souvenirs: 4,
      pottery: 2,
      pharmacy: 2,
      drugstore: 2,
      doctor: 2,
      hairdresser: 3,
      joinery: 2,
      electrician: 2,
      plumber: 2,
      post: 5,
      laundry: 2,
    },
  },
}
