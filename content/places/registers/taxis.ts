import recordIds from '../../recordIds.json'
import type { Register } from '../Register'

/** Taxis, limousines and minibuses. */
export const taxis: Register = {
  prefix: 'imported-content-pool-taxis-',
  rows: `
10005 | taxi | 0 | twoPhones noStreet noWebsite
10135 | limousine | 1 | noWebsite untranslated | Limousine transfer, Round trips, Transfer Valdera Airport, Transfer Lindenau Airport
109963 | taxi | 0 | 10005:phone1,phone2,email noWebsite untranslated | Individual transport, Limousine transfer, Vintage car tours
133856 | limousine | 0 | 10135:position twoPhones noWebsite untranslated | Individual transport, Limousine transfer, Luggage transport, Transfer Valdera Airport, Transfer Punt Marola Airfield
162845 | minibus | 1 1 | noWebsite untranslated | Group transport, Bus tours
192534 | minibus | 0 | noWebsite untranslated | Group transport, Luggage transport
19543 | limousine | 0 | noPosition noStreet noCity secondPhoneOnly noEmail http untranslated | Individual transport, Limousine transfer, Wedding rides, Transfer Valdera Airport, Transfer Aarfelden
20672 | limousine | 0 | summary link secondPhoneOnly untranslated | Individual transport, Limousine transfer, Round trips, Transfer Valdera Airport, Transfer Pianalto Airport
2125 | limousine | 0 | summary noStreet secondPhoneOnly untranslated | Individual transport, Limousine transfer, Group transport, Transfer Valdera Airport, Transfer Punt Marola Airfield
215329 | taxi | 1 1 2 3 | summary markdownInSummary noEmail noWebsite untranslated | Individual transport, Limousine transfer, Sightseeing tours
227411 | limousine | 1 | twoPhones noWebsite untranslated | Individual transport, Limousine transfer, Sightseeing tours, Transfer Valdera Airport, Transfer Pianalto Airport
38774 | limousine | 0 | noStreet http untranslated | Individual transport, Limousine transfer, Luggage transport, Transfer Valdera Airport, Transfer Lindenau Airport
4369 | taxi | 1 | noStreet noWebsite untranslated | Individual transport, Limousine transfer, Car rental
5410 | minibus | 1 1 2 3 | noPosition twoPhones untranslated | Group transport, Luggage transport
5462 | taxi | 1 1 | noStreet noZip secondPhoneOnly noEmail noWebsite untranslated | Individual transport
56982 | taxi | 0 | secondPhoneOnly untranslated | Individual transport, Limousine transfer, Luggage transport
61195 | taxi | 0 | twoPhones nationalPhone noEmail http untranslated | Individual transport, Limousine transfer, Group transport
63359 | minibus | 0 | noStreet noCity twoPhones noWebsite untranslated | Group transport, Luggage transport
67456 | taxi | 0 | noStreet noEmail noWebsite untranslated | Individual transport
77623 | taxi | 0 | http untranslated | Individual transport, Limousine transfer, Group transport, Luggage transport, Car rental, Round trips, Transfer Valdera Airport, Transfer Rheinmatt Airport, Transfer Lindenau Airport, Transfer Castelbruna Airport, Transfer Pianalto Airport, Transfer Ostried Airport, Transfer Aarfelden, Transfer Lagomonte, Transfer Punt Marola Airfield
7890 | taxi | 0 | secondPhoneOnly noWebsite untranslated | Individual transport
85849 | minibus | 1 | summary translationCredit untranslated | Group transport, Bus tours
93157 | limousine | 0 | twoPhones untranslated | Individual transport, Limousine transfer, Vintage car tours, Transfer Valdera Airport, Transfer Aarfelden
94044 | taxi | 0 | secondPhoneOnly untranslated | Individual transport, Limousine transfer, Wedding rides
9706 | limousine | 0 | noPosition twoPhones noWebsite untranslated | Individual transport, Limousine transfer, Car rental, Transfer Valdera Airport, Transfer Lindenau Airport
97463 | taxi | 2 | summary noStreet noWebsite untranslated | Individual transport, Limousine transfer, Car rental | | 1-5 open
9843 | taxi | 0 | untranslated | Individual transport, Limousine transfer, Round trips
`,
  others: { ids: recordIds.taxis.free, kinds: { taxi: 7, limousine: 3, minibus: 3 } },
}
