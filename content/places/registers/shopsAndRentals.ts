import recordIds from '../../recordIds.json'
import type { Register } from '../Register'

/** Shops, garages, and those who hire out bikes and skis. */
export const shopsAndRentals: Register = {
  prefix: 'imported-content-pool-shopping-',
  rows: `
23728 | skiRental | 0 | noWebsite untranslated | Alpine Skis, Snowboard equipment, Ski and Snowboard Clothing, Sledges, Snowshoes, Telemark equipment, Ski equipment, Iceskates | none | 1-5 open # mornings
26020 | petShop | 2 | germanText untranslated
27058 | petShop | 3 | untranslated | | | 7 07:30-19:00; 1-6 07:30-19:00
31372 | dentist | 3 | summary noCity untranslated | Dentist | | 2023-06-01 to 2025-04-20: 2-6 open; 1 closed; 7 closed
34437 | caretaker | 0 | noEmail untranslated
35004 | boutique | 2 | | Ladies, Men's | | 1-5 09:00-12:15 14:00-18:30; 6 09:00-12:15; 7 closed
38668 | laundry | 2 | untranslated
38675 | doctor | 1 | noText noCity untranslated
42518 | sportShop | 2 | untranslated | Hiking shoes, Nordic Walking Sticks
45029 | bikeShop | 1 | untranslated | Mountainbike, Bikes / Bicycle | none
45331 | sportShop | 2 | untranslated
46159 | bikeShop | 1 | textInSummary | Mountainbike | none
46160 | bikeShop | 2 | 46159:title,position,street,zip,city,phone1,email,website | Mountainbike | none
48158 | wine | 3 | untranslated | | | 2024-05-01 to 2025-12-31: 1-5 open; 6-7 closed
48555 | sportShop | 0 | noEmail untranslated | Alpine Skis, Snowboard equipment, Ski and Snowboard Clothing, Sledges, Snowshoes, fb6e12c6bd55, Hiking shoes | none
48668 | skiRental | 0 | summary | Cross country equipment, Nordic Skis | none | 2022-10-28 to 2030-12-31: 2 open; 4-5 open; 1 closed; 3 closed; 6-7 closed
49011 | sportShop | 3 | noEmail | | | 2024-03-01 to 2025-04-25: 1 open; 3 open; 5 open; 2 closed; 4 closed; 6-7 closed
49181 | sportShop | 1 | | Men's, Ladies, fb6e12c6bd55, Hiking shoes | Sport, Fashion
49979 | vet | 1 | noText wideGapInPhone untranslated
50795 | bikeShop | 1 | textInSummary untranslated | Mountainbike, Bikes / Bicycle, E-Bike, Fatbike | none | 2022-10-28 to 2030-12-31: 1-7 open
51066 | petShop | 1 1 | textInSummary untranslated
51904 | goldsmith | 3 | textInSummary noStreet noCity untranslated
52261 | pharmacy | 2 | | Homeopathy | | 2024-01-01 to 2024-12-31: 1-7 open # hoursInGerman
53462 | sportShop | 1 | noStreet noWebsite | Hiking shoes, Nordic Walking Sticks, fb6e12c6bd55 | none
54933 | trustee | 1 | summary
55242 | petShop | 1 | noStreet untranslated | | Pet Supplies, Beauty
55324 | bikeShop | 1 | noStreet | Mountainbike, Bikes / Bicycle, Transport/children's trailer, Child safety seats | none | 2023-05-01 to 2024-04-30: 1-6 open; 7 closed
57090 | builder | 1 | noEmail http untranslated
57103 | caretaker | 1 | germanText noEmail untranslated | | none | 1-5 07:30-12:15 14:00-18:30; 6 07:30-12:15 14:00-16:00; 7 closed
57150 | shoes | 5 | noWebsite untranslated | | none | 4-5 08:00-12:15 14:00-18:30; 6 08:00-12:15 14:00-17:00; 1-3 closed; 7 closed
57154 | grocery | 4 | contactsInText noWebsite untranslated
57156 | furniture | 2 | untranslated | | | 1-2 09:30-13:00 13:30-18:30; 4-5 09:30-13:00 13:30-18:30; 6 09:30-17:00; 3 closed; 7 closed
57160 | furniture | 2 | textInSummary
57162 | furniture | 1 | 57160:title,position,street,zip,city,phone1,email,website englishText
57164 | garage | 1 | booking noStreet noZip untranslated | Jeep
57167 | kiosk | 4 | noStreet
57173 | garage | 3 | germanText summary noWebsite untranslated | | | 1-5 09:00-12:00; 6-7 closed
57178 | hairdresser | 1 | untranslated
57231 | electronics | 1 | twoPhones foreignPhone2 untranslated | | | 2-5 09:00-12:00 14:00-18:30; 6 09:00-12:00 14:00-17:00; 1 closed; 7 closed
57234 | textiles | 1 | summary noStreet
57235 | carRental | 1 | summary untranslated | | | 1-5 08:00-12:15 14:30-18:15; 6 08:00-12:15 14:00-16:00; 7 closed
57239 | trustee | 1 | noZip wideGapInPhone noWebsite untranslated
57248 | souvenirs | 1 | noEmail
57251 | bakery | 4
57255 | photo | 4 | summary noWebsite untranslated | | none
57260 | goldsmith | 2 | germanText germanSummary noCity untranslated
57261 | joinery | 1 1 | offTheGlobe http untranslated | Handicraft businesses
57912 | bikeShop | 2 | germanText untranslated | Bikes / Bicycle, E-Bike | none | 2022-10-21 to 2030-12-31: 1-6 open; 7 closed
60468 | confectioner | 3 | noStreet noWebsite untranslated
60480 | books | 1 | noText untranslated
60533 | laundry | 3 | textInSummary noWebsite untranslated
60534 | garage | 5 | summary untranslated
60535 | sportShop | 3 | germanText untranslated | Nordic Walking Sticks, Sledges | none | 7 14:00-18:00; 1-5 10:00-13:00 13:30-19:00; 6 10:00-19:00
61343 | books | 5 | http untranslated | | Other, Souvenirs & Gifts
63746 | cosmetics | 1 | http
64374 | pharmacy | 2
72952 | confectioner | 1 | noWebsite
7942 | doctor | 2 | noStreet untranslated | | Doctor, Therapy & Massage
82715 | trustee | 0 | noText noWebsite
84610 | garage | 3 | summary noStreet untranslated
84663 | antiques | 1 | noText untranslated
84716 | cheese | 1 | noWebsite twoPhones untranslated
8536 | sportShop | 1 | summary starList noStreet noCity noWebsite untranslated
8587 | vet | 2 | emptyEnglishTitle
8589 | caterer | 1 | untranslated
86680 | hairdresser | 0 | noCity untranslated
8862 | antiques | 2 | summary http untranslated
8863 | bikeShop | 0 | summary noWebsite untranslated | Mountainbike, Bikes / Bicycle, Transport/children's trailer, E-Bike, 5fac1453418c, Child safety seats, Fatbike, Road bike | none
91001 | bikeShop | 2 | untranslated | Mountainbike, Bikes / Bicycle, Transport/children's trailer, E-Bike, Child safety seats, Hiking shoes, Nordic Walking Sticks | none
9697 | bikeShop | 8 | englishText untranslated | Bikes / Bicycle, Mountainbike, Transport/children's trailer, E-Bike, Child safety seats | none | 2022-10-28 to 2030-12-31: 1-7 open
9698 | plumber | 1 1 | samePhoneTwice untranslated | Handicraft businesses, Sanitary, Heating engineer | | 2022-10-21 to 2030-12-31: 1-7 open
9707 | kiosk | 1 | germanText | | | 1-5 08:00-12:00 14:00-18:00
9729 | carRental | 1 | textInSummary noWebsite untranslated
9731 | boutique | 2 | englishText | Ladies, Men's | | 2024-04-01 to 2024-12-31: 1-7 open # appointmentAfterBreak
9734 | bank | 3 | | | | 2023-01-11 to 2024-12-31: 1-7 open
9741 | garage | 3 | noEmail untranslated | | | 2024-01-01 to 2024-12-31: 1-6 open; 7 closed # linesInGerman
9750 | sportShop | 1 1 2
9753 | boutique | 1 | noText untranslated | Ladies | | 1-5 08:00-19:00; 6 08:00-18:00; 7 closed
9759 | textiles | 2 | untranslated
9774 | pottery | 1
9803 | florist | 2 | noCity secondPhoneOnly untranslated | | | 2023-12-16 to 2024-03-17: 1-7 open
9816 | estateAgent | 1 | entity untranslated
9824 | estateAgent | 2 | untranslated
9858 | florist | 1 | summary twoPhones untranslated
9882 | books | 2 | noEmail noWebsite untranslated | | | 1-5 08:00-12:30 14:00-18:30; 6 08:00-12:30 14:00-17:00; 7 closed
9897 | bikeShop | 3 | noText noStreet untranslated | Mountainbike, Bikes / Bicycle, Transport/children's trailer | none
9947 | butcher | 2 | noText noCity nationalPhone
9952 | optician | 1 | noWebsite untranslated
`,
  others: {
    ids: recordIds.shopsAndRentals.free,
    kinds: {
      bakery: 7,
      butcher: 3,
      cheese: 4,
      wine: 3,
      confectioner: 3,
      grocery: 6,
      farmShop: 6,
      caterer: 2,
      boutique: 7,
      shoes: 3,
      sportShop: 6,
      skiRental: 7,
      bikeShop: 4,
      furniture: 3,
      textiles: 3,
      antiques: 2,
      goldsmith: 4,
      electronics: 2,
      photo: 2,
      florist: 3,
      books: 2,
      kiosk: 4,
      petShop: 2,
      souvenirs: 6,
      pottery: 3,
      pharmacy: 2,
      drugstore: 3,
      doctor: 2,
      massage: 3,
      hairdresser: 3,
      cosmetics: 2,
      yoga: 2,
      bank: 3,
      assetManager: 2,
      estateAgent: 3,
      joinery: 2,
      kitchens: 1,
      electrician: 2,
      painter: 2,
      plumber: 3,
      builder: 2,
      garage: 3,
      carRental: 2,
      laundry: 2,
      caretaker: 2,
    },
  },
}
