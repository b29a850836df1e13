import recordIds from '../../recordIds.json'
import type { Register } from '../Register'

/** Benches, churches, monuments, lakes and summits. */
export const sights: Register = {
  prefix: 'imported-content-pool-sightseeing-',
  rows: `
10404 | bench | 3 | germanInSummary noStreet | Open to the public
10405 | memorial | 3 | germanInSummary noStreet
10557 | bench | 1 1 | germanInSummary | Open to the public
10626 | church | 2 | sparse
10822 | bench | 1 1 2 3 | lowerCaseTitle samePhoneTwice noStreet | Open to the public
11104 | bench | 1 1 2 | noPosition germanInSummary http noTopLevelDomain | Open to the public
11148 | bench | 4 | noWebsite | Open to the public
11150 | bench | 1@138x161.jpg 2 | noStreet | Open to the public
11156 | bench | 0 | germanText emptyEnglishTitle noWebsite noStreet | Open to the public
11157 | memorial | 4 | noStreet
11676 | bench | 1 1 2 3 | noCity noStreet | Open to the public
11679 | bench | 1 1 | noWebsite noStreet | Open to the public
11766 | bench | 2 | noCity noWebsite noStreet | Open to the public
11767 | sportsMonument | 1 1 2 3 | noCity
12013 | oldVillage | 4 | summary blankBeforeStreet blankLast | Regular guided tours, Guided tour on request
12715 | oldHouse | 0 | germanInSummary untranslated noWebsite
128107 | fountain | 2 | noWebsite noStreet
12865 | memorial | 3 | townInZip noWebsite
129217 | bench | 3 | germanText noStreet | Open to the public
129218 | bench | 4 | germanText noStreet | Open to the public
129276 | bench | 1 1 2 3 4 5 | nationalPhone compactPhone noWebsite noStreet | Open to the public
129277 | sportsMonument | 1 1 2 3 | noPosition germanText nationalPhone compactPhone noWebsite | Open to the public | Sports Monument, Memorial stone
130041 | bench | 1 1 | bulletsInLine noStreet
130608 | bench | 4 | bulletsInLine noWebsite noStreet
130609 | bench | 1 1 2 | bulletsInLine noWebsite noStreet
131347 | bench | 3 | germanInSummary blankAfterPlus http noWww noStreet
131349 | bench | 1 1 | germanInSummary blankAfterPlus http noWww noStreet
131459 | sportsMonument | 5 | germanInSummary blankAfterPlus http noWww
131773 | bench | 4 | stopAfterList nationalPhone noWebsite noStreet
131780 | bench | 1 2 3 4 2 5 6 | stopAfterList nationalPhone noStreet
131781 | bench | 2 | stopAfterList nationalPhone
131786 | bench | 2 | nationalPhone
131787 | bench | 2 | stopAfterList nationalPhone noWebsite
131790 | bench | 1 1 2 3 | stopAfterList nationalPhone noWebsite noStreet
131791 | bench | 3 | stopAfterList nationalPhone noStreet
132706 | bench | 4 | hardBreaks noWebsite noStreet | Open to the public
132707 | bench | 2 | lowerCaseText noWebsite noStreet | Open to the public
135413 | bench | 5 | noWebsite noStreet | Open to the public
137517 | bench | 1 1 2 3 | englishLink noStreet | Open to the public
137518 | bench | 4 | noWebsite | Open to the public
138337 | bench | 0 | sparse germanText
138667 | oldVillage | 1 market | villagePictures noWebsite noStreet | | Historic part of the village, Cultural Monument
138778 | oldHouse | 1
138840 | bench | 1 1 | noCity noWebsite noStreet | Open to the public
139983 | ruin | 2 | germanInSummary http noWww noStreet | Open to the public
140343 | fountain | 2 | germanInSummary
140395 | bench | 1 1 | noWebsite noStreet | Open to the public
140829 | ruin | 4 | noWebsite noStreet | Open to the public
141464 | bench | 1 | untranslated noWebsite | Open to the public
142812 | bathingPlace | 2 | nullHours germanInSummary englishLink noPhone noEmail noWebsite noStreet | Open to the public
143074 | church | 2
143272 | memorial | 1 1 | summary noCity noWebsite noStreet
143669 | memorial | 1 1 | summary blankAfterSummary noCity noWebsite | Open to the public
153841 | oldHouse | 1 1 2 3 4 | noWebsite
153842 | oldHouse | 1 1 2 3 | noWebsite
158018 | bench | 3 | noWebsite noStreet | Open to the public
158064 | oldHouse | 1 1 | summary blankAfterSummary noCity wideGapInPhone noWebsite noStreet
158066 | bench | 5 | noStreet | Open to the public
158111 | bench | 1 1 2 | noStreet | Open to the public
158196 | bench | 3 | link noWebsite noStreet | Open to the public
158197 | bathingPlace | 1 1 | nullHours noWebsite noStreet | Open to the public
158198 | memorial | 5 | summary blankAfterSummary noCity wideGapInPhone noStreet | Open to the public
158240 | bathingPlace | 4 | nullHours titledLink noEmail noWebsite noStreet | Open to the public
158302 | lake | 3 | nullHours noZip noWebsite noStreet
158390 | lake | 2 | nullHours noCity noWebsite noStreet
158392 | lake | 3 | nullHours noZip noCity noWebsite noStreet
158395 | lake | 1 1 2 3 | nullHours titledLink noPhone noEmail noWebsite noStreet
158505 | bench | 1 1 2 | entity noWebsite noStreet | Open to the public
158522 | oldHouse | 1 1 2 | hardBreaks
158524 | bench | 2 | noWebsite noStreet | Open to the public
158526 | bench | 2 | hardBreaks noStreet | Open to the public
158817 | lake | 4 | nullHours germanInSummary hardBreaks englishLink noWebsite noStreet
158818 | lake | 3 | nullHours germanInSummary blankAfterSummary hardBreaks englishLink noStreet | Guided tour on request
158819 | lake | 5 | nullHours germanInSummary noStreet | Guided tour on request
158821 | crestavelLake | 7 | nullHours germanInSummary englishLink noWebsite noStreet | Open to the public
158868 | passLake | 5 | nullHours noWebsite noStreet
158869 | bathingPlace | 1 1 | nullHours untranslated noWebsite noStreet | Open to the public
158920 | passLake | 1 1 2 | nullHours noStreet
162485 | bench | 2 | noPhone noEmail noWebsite noStreet | Open to the public
169690 | oldHouse | 2 | noPosition untranslated noStreet noZip noCity
181634 | bench | 4 | summary noCity noScheme | Open to the public
188038 | sportsMonument | 7 | germanSummary untranslated http document blankAfterSummary noCity | | Sports Monument, Memorial stone
193965 | waterfall | 3 | nullHours germanInSummary noWebsite noStreet | Open to the public, Regular guided tours
194429 | naturalMonument | 1 1 | nullHours blankAfterEnglishTitle noZip nationalPhone compactPhone noStreet | Open to the public
194466 | oldHouse | 1 1 2 | untranslated noWebsite
214078 | forest | 1 1 2 | nullHours germanSummary emptyLineLast noZip noCity noPhone noEmail noWebsite noStreet
221588 | naturalMonument | 4 | sparse nullHours germanInSummary
36355 | bench | 1 1 2 | noStreet | Open to the public
36358 | ruin | 7 | germanBold noWebsite noStreet | Open to the public
58459 | fountain | 3 | noScheme
58460 | memorial | 2 | noScheme
58461 | fountain | 5 | noScheme noStreet
58462 | bench | 1 | noPhone | Open to the public
65732 | bench | 2 | germanSummary untranslated noCity noStreet | Open to the public
84818 | memorial | 2 | noWebsite
85446 | bench | 1 1 2 3 | noWebsite | Open to the public
85491 | oldHouse | 4 | noWebsite
9637 | church | 2 | untranslated bareAddress entity noPhone noEmail | | Church, Cultural Monument
9638 | church | 3 | hardBreaks noPhone noEmail noWebsite
9639 | church | 3 | noPhone noEmail noWebsite
9640 | church | 6 | noPhone noEmail noWebsite
9641 | church | 3 | untranslated noEmail noWebsite | Guided tour on request
9655 | church | 1 1 | lowerCaseText
9658 | ruin | 1 1 2 3 | noCity noPhone noEmail noWebsite noStreet
9659 | naturalMonument | 2 | 9658:position nullHours noCity noPhone noEmail noWebsite noStreet | Open to the public
9890 | church | 4 | noPhone noEmail noWebsite
9891 | chapel | 2 | untranslated noPhone noEmail noWebsite noStreet
9965 | church | 4 | untranslated noEmail noWebsite | Guided tour on request
9966 | church | 1 | noPhone noEmail noWebsite
9968 | church | 3 | noPhone noEmail noWebsite
9970 | chapel | 4 | untranslated noPhone noEmail noWebsite noStreet
`,
  others: {
    ids: recordIds.sights.free,
    kinds: {
      peak: 9,
      pass: 4,
      alp: 7,
      forest: 1,
      oldVillage: 7,
      chapel: 6,
      oldHouse: 10,
      ruin: 6,
      fountain: 8,
      bench: 20,
      naturalMonument: 7,
      bathingPlace: 2,
      memorial: 2,
    },
  },
}
