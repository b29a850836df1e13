import recordIds from '../../recordIds.json'
import type { Register } from '../Register'

/** Galleries, studios, exhibitions, libraries and museums. */
export const artAndBooks: Register = {
  prefix: 'imported-content-pool-museum-',
  rows: `
101323 | library | 1 1 | hyphenInPhone noWebsite
10568 | gallery | 1 1 | noWebsite untranslated
11070 | gallery | 1 | translationCredit noEmail untranslated
112438 | studio | 1 | noEmail untranslated | Open to the public, Guided tour on request
11808 | gallery | 1 | samePhoneTwice untranslated
122201 | gallery | 2 | nationalPhone http noStreet untranslated | | | 2024-06-07 to 2024-10-20: 1-6 open; 7 closed
127705 | studio | 3 | englishText summary http untranslated
128058 | exhibition | 0 | noText twoPhones
128059 | exhibition | 2 | 128058:position,street,zip,city,email,phone1,website textInSummary
128440 | gallery | 1 | contactsInText untranslated
13670 | exhibition | 2 | streetAndBuilding germanText twoPhones noCity
158065 | exhibition | 1 | emptyEnglishTitle noText noStreet noZip noCity noPosition nationalPhone
161838 | bookExchange | 2 | noCity
173172 | exhibition | 1 | twoPhones zerosForPlus noCity noStreet untranslated
195664 | exhibition | 0 | townInZip noPhone noPosition textInSummary noWebsite noCity noStreet
208020 | gallery | 1 | summary compactPhone untranslated | Open to the public
211319 | exhibition | 1 | noPosition textInSummary noEmail untranslated
214614 | studio | 1 1 | 128058:position,street,zip,city,email,phone1,website noCountryCode closingSlash germanText untranslated
217406 | gallery | 4 | secondPhoneOnly noStreet untranslated | | | 2024-07-24 to 2024-09-15: 1-7 open # afternoons
218406 | gallery | 4 | untranslated guillemets noStreet noZip noCity
220868 | exhibition | 2 | noPosition summary quote noEmail | | | 2024-04-07 to 2024-06-23: 1-7 closed
63521 | studio | 2 | untranslated
82880 | museum | 1 1 | germanText noCity noStreet
8941 | auctionHouse | 1 2 1 | englishText summary noWebsite noStreet untranslated
9245 | library | 2 | textInSummary twoPhones deskAfterPhone noWebsite | | | 1-2 15:00-18:00; 4-5 15:00-18:00; 3 09:00-11:00 15:00-18:00; 6-7 closed
9249 | library | 1 | englishText summary noWebsite noCity | Family-friendly, Central location, Open to the public | | 1-5 14:00-18:00; 6-7 closed
`,
  others: {
    ids: recordIds.artAndBooks.free,
    kinds: {
      villageMuseum: 12,
      museum: 13,
      library: 9,
      bookExchange: 10,
      gallery: 25,
      studio: 14,
      exhibition: 2,
    },
  },
}
