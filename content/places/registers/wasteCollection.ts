import recordIds from '../../recordIds.json'
import type { Register } from '../Register'

/** The collection points of the municipalities, with a few toilets, offices and shops among them. */
export const wasteCollection: Register = {
  prefix: 'imported-content-pool-shopping-',
  rows: `
186844 | waste | 1 | noZip noWebsite | Waste paper, Waste glass, PET
186860 | waste | 1 | noStreet document | Batteries
186861 | waste | 3 | noStreet | Waste paper, Waste glass, Aluminium and sheet steel (tinplate), Batteries
186864 | waste | 1 | noZip noStreet noEmail
186865 | waste | 1 | | Waste paper, Waste glass, Aluminium and sheet steel (tinplate), Batteries
186866 | waste | 1 1 | translationCredit | Waste paper, Hazardous waste
186970 | waste | 1 | noStreet
186971 | waste | 1 | noCity | Batteries, PET, Waste glass
186972 | waste | 1 | noStreet noWebsite | Waste paper, Waste glass, Aluminium and sheet steel (tinplate), PET, Batteries
186973 | storeRecycling | 1 | | PET, Batteries, Waste glass | | 2022-10-21 to 2030-12-31: 1-6 open; 7 closed
187019 | waste | 1 | noZip | Batteries
187020 | waste | 1 | noPhone noEmail noWebsite noStreet | Green waste
187021 | waste | 1 | noStreet | Batteries, Waste glass, Waste paper
187022 | laundry | 3 | nationalPhone compactPhone untranslated
187048 | waste | 1 | noZip | Waste paper, Waste glass, Aluminium and sheet steel (tinplate), PET, Batteries
187049 | waste | 1 | noStreet | Waste paper, Waste glass, PET
187050 | waste | 1 | noZip | Batteries, PET, Waste glass
187051 | waste | 2 | noStreet noWebsite | Waste paper, Hazardous waste
187055 | waste | 1 | noStreet noWebsite | Waste paper, Waste glass, Aluminium and sheet steel (tinplate), PET, Batteries
187056 | waste | 2 | noStreet
187057 | waste | 1 | | Waste paper, Waste glass, Aluminium and sheet steel (tinplate), PET, Batteries
187058 | waste | 1 | | Waste paper, Waste glass, Aluminium and sheet steel (tinplate), PET, Batteries
187069 | waste | 1 | noWebsite | Waste paper, Waste glass, Aluminium and sheet steel (tinplate), Batteries, PET, Waste oil | | ? to ?: 1-7 open
187087 | waste | 1 | | Waste paper, Waste glass, Aluminium and sheet steel (tinplate), PET, Batteries
187088 | waste | 1 | noStreet | Batteries, Waste glass, Waste paper
187089 | waste | 1 | noWebsite | Waste paper, Waste glass, Aluminium and sheet steel (tinplate), Batteries
187090 | waste | 1 | noStreet noWebsite | Waste paper
187118 | waste | 1 | noStreet noWebsite | Waste paper, Waste glass, Aluminium and sheet steel (tinplate), PET, Batteries
187119 | waste | 1 | noStreet | Waste paper, Waste glass, Batteries, PET
187273 | waste | 1 | noPosition noStreet noZip noCity | Waste paper, Waste glass, Aluminium and sheet steel (tinplate), Batteries, PET, Waste oil, Green waste
187274 | waste | 3 | noZip noStreet | Waste paper, Waste glass, Aluminium and sheet steel (tinplate), PET, Batteries
187303 | waste | 1 1 | latitudeTwice noStreet | Waste paper, Waste glass, PET, Aluminium and sheet steel (tinplate), Batteries, Waste oil, Hazardous waste
187304 | waste | 1 | noStreet noCity
187305 | waste | 1 | noZip noWebsite | Green waste
187460 | waste | 1 | noZip noStreet noWebsite
187461 | waste | 1 | | Waste paper
187462 | waste | 2 | | Waste paper
187463 | waste | 1 | noZip noStreet | Waste glass, Waste paper
187464 | waste | 1 | noZip | Batteries
187465 | waste | 1 | noStreet
187577 | municipalOffice | 1 1 1 | textInSummary breakAfterSummary | | | 2022-01-01 to 2024-12-31: 1-5 open; 6-7 closed
187582 | waste | 1 | | Waste glass, Waste paper
187583 | waste | 1 | noStreet
187584 | waste | 1 | | Batteries, PET, Waste glass
187585 | waste | 1 | noZip | Waste paper, Batteries, Aluminium and sheet steel (tinplate)
187586 | waste | 1 | noStreet
187587 | waste | 1 | noZip noStreet noWebsite | Waste paper, Hazardous waste
187670 | waste | 2 | noPosition summary noCity germanBullets | Waste paper, Waste glass, Aluminium and sheet steel (tinplate), PET, Batteries
187720 | waste | 1 | summary noEmail | Waste paper, Waste glass, Aluminium and sheet steel (tinplate), PET, Batteries
187721 | waste | 1 | noStreet noWebsite | Waste paper, Waste glass, Aluminium and sheet steel (tinplate), PET, Batteries
187722 | waste | 2 | noStreet | Waste paper, Hazardous waste, Batteries
187736 | waste | 3 | noStreet compactPhone | Waste paper, Hazardous waste
187774 | waste | 1 | noZip noStreet | Waste paper, Waste glass, Aluminium and sheet steel (tinplate), PET, Batteries
187781 | waste | 1 | | Waste paper, Waste glass, Batteries, Aluminium and sheet steel (tinplate), PET, Hazardous waste
187782 | waste | 1 1 2 | noStreet noWebsite
187783 | recyclingHall | 1 1 | | Waste paper, Batteries, Waste glass, Aluminium and sheet steel (tinplate), Hazardous waste, Waste oil, Bulky waste
187784 | waste | 2 | noStreet | Bulky waste, Waste paper
187819 | waste | 1 | | Waste paper, Waste glass, Aluminium and sheet steel (tinplate), Batteries
187820 | waste | 1 | noZip | Waste paper, Waste glass, Aluminium and sheet steel (tinplate), PET, Batteries
187821 | waste | 1 | | Waste paper, Aluminium and sheet steel (tinplate)
188013 | waste | 2 | noPosition noStreet
188037 | yoga | 1 1 | secondPhoneOnly nullEmail untranslated noPosition | | Beauty & Health, Souvenirs & Gifts, Sport
188038 | waste | 1 | noStreet noWebsite | Waste paper, Waste glass, Batteries, PET, Aluminium and sheet steel (tinplate), Waste oil
188039 | waste | 1 | noStreet noWebsite | Waste paper, Hazardous waste
188040 | waste | 1 1 | noStreet noWebsite | Waste paper, Waste glass, Aluminium and sheet steel (tinplate)
188041 | waste | 1 | noCity | Waste paper, Waste glass, Aluminium and sheet steel (tinplate), PET, Batteries
188042 | waste | 1 | | Waste paper, Waste glass, Aluminium and sheet steel (tinplate), PET, Batteries, Hazardous waste
188052 | waste | 1 1 2 | noStreet | Batteries
188053 | waste | 1 1 | noStreet | Waste paper
188054 | waste | 1 1 | noStreet noCity | Waste paper, Waste glass, Aluminium and sheet steel (tinplate), PET, Batteries
188055 | waste | 1 | noZip noWebsite | Waste paper, Waste glass, Green waste
188056 | waste | 1 | noPhone noEmail noWebsite | Waste paper, Waste glass, Aluminium and sheet steel (tinplate), Batteries
188057 | waste | 1 | noStreet noWebsite | Batteries
188183 | waste | 2 | noCity | Waste glass, Waste paper
188189 | waste | 3 | noStreet noCity
188236 | waste | 1 | | Batteries, PET, Waste glass
188264 | waste | 1 | noZip compactPhone | Batteries
188265 | farmShop | 1 | untranslated longerInGerman noStreet secondPhoneOnly | | | 2024-01-01 to 2024-12-31: 1-7 open
189806 | skiRental | 1 | entity booking http closingSlash untranslated | Snowshoes, Ski and Snowboard Clothing, Ski equipment, Snowboard equipment, Tours equipment | none
190630 | builder | 1 | starList twoPhones untranslated | Handicraft businesses | | 2024-01-01 to 2024-12-31: 1-7 open # appointmentInGerman
190744 | toilets | 1 1 | noPhone noEmail noWebsite noCity
190788 | waste | 1 | noStreet | Waste paper, PET, Aluminium and sheet steel (tinplate)
190789 | waste | 1 | noWebsite
190790 | waste | 1 | | PET, Waste glass
190791 | waste | 1 | noStreet noCity | Waste paper, Waste glass, Aluminium and sheet steel (tinplate), PET, Batteries
190792 | waste | 1 | noStreet
190818 | waste | 1 | titleWithoutSite | Waste paper, Waste glass, Aluminium and sheet steel (tinplate), PET, Batteries
190819 | waste | 1 | noZip noWebsite | Waste paper
190820 | waste | 1 | noZip noWebsite | Batteries
190821 | waste | 1 | noZip noStreet noWebsite | Batteries
191059 | waste | 1 | noStreet | Batteries, Waste glass, Waste paper
191060 | waste | 1 | | Waste paper
191061 | waste | 1 | noStreet | Batteries, Waste glass, Waste paper
191062 | waste | 1 | noZip | Waste paper, Waste oil, PET
191063 | waste | 1 | noZip
191064 | waste | 1 | noStreet | Green waste
191065 | waste | 1 | noStreet | Waste paper, Waste glass, Aluminium and sheet steel (tinplate), Batteries
191073 | waste | 1 | noStreet | Waste glass, Waste paper
191074 | lostProperty | 1 2 2 | translationCredit noCity
191075 | waste | 1 | noCity document | Green waste
191077 | waste | 2 | noZip noStreet compactPhone | Waste paper
191078 | waste | 2 | noStreet | Waste paper, Waste glass, Batteries
191079 | waste | 1
191080 | waste | 1 1 2 | noStreet noWebsite | Waste oil
191081 | waste | 1 1 | noZip noStreet noWebsite regroupedPhone | Waste paper
191138 | waste | 1 | noStreet | Waste paper, Waste glass, Aluminium and sheet steel (tinplate), PET, Batteries
191139 | waste | 1
191140 | waste | 1 1 2 3 4 | noCity | Waste paper, Batteries, Aluminium and sheet steel (tinplate)
191141 | waste | 1 | noStreet | Waste paper, Waste glass, Aluminium and sheet steel (tinplate), PET, Batteries
191660 | toilets | 1 | genericTitle http
191669 | toilets | 1 | 191660:phone1,email,website genericEnglishTitle noCity
191670 | toilets | 1 | 191660:phone1,email,website shortEnglishTitle noCity
191709 | municipalOffice | townHall | hyphensInLine
191710 | lostProperty | townHall | 191709:position,street,zip,city,phone1,email,website
191754 | lostProperty | 1 | escapedList | | | 2024-01-01 to 2024-12-31: 1-5 open; 6-7 closed
191783 | toilets | 1 2 1 2 | accessibleInGerman germanSummary noPhone noEmail noWebsite noCity noStreet | Barrier-free access
191784 | toilets | 1 2 3 1 2 3 | summary noPhone noEmail noWebsite noCity
191785 | toilets | 1 2 1 2 | summary blankAfterSummary noPhone noEmail noWebsite noCity noStreet
191786 | toilets | 1 2 3 1 2 3 | summary blankAfterSummary noPhone noEmail noWebsite noCity
191787 | toilets | 1 1 | summary blankAfterSummary noPhone noEmail noWebsite noCity noStreet
`,
  others: {
    ids: recordIds.wasteCollection.free,
    kinds: { toilets: 3, municipalOffice: 3, lostProperty: 1, post: 2, farmShop: 1 },
  },
}
