import recordIds from '../../recordIds.json'
import type { Register } from '../Register'

/** Fireplaces, playgrounds, ice rinks, schools and guides. */
export const fireplacesAndSchools: Register = {
  prefix: 'imported-content-pool-sport-',
  rows: `
100269 | fireplace | 2 | sharedText summary noWebsite noStreet
100271 | fireplace | 3 | sharedText
100672 | fireplace | 5 | englishText noWebsite noStreet
10462 | guides | 0 | noPosition untranslated summary noCity | | none
10545 | riding | meadow 2 | noStreet | | none
11094 | climbing | 3 | noWebsite noCity noStreet | | none
11143 | tennis | 4 | summary germanText | | none
115680 | fitnessTrail | 3 | noPosition noPhone noEmail noWebsite escapedList noStreet | | none
11717 | riding | 1 meadow 3 4 forest | letterLast | | none
117811 | paragliding | 1 2@300x300.png | untranslated noEmail | | none
11999 | skiSchool | 1 | breakFirst untranslated germanBooking secondPhoneOnly noCity | Private lessons, Member of Swiss Snow Sports | none
121192 | bikeSchool | 3 | shortPhone untranslated summary | | none
124037 | climbing | 3 | germanText noWebsite noZip noStreet noCity | | none
128001 | instructor | 2 | | Semi-private lessons (small groups), Private lessons, Private training | none
129531 | instructor | 2 | twoPhones foreignPhone2 onlyBooking germanText untranslated | Private lessons, Group lessons | none
131726 | gym | 1@1200x800.png 2@1200x800.png 3@1200x800.png 4@1200x800.png 5@1200x800.png | | Private lessons | none
135696 | skiSchool | 1 slope | untranslated noWebsite | Class lessons adults, Private training, Group lessons | none
136022 | skiSchool | slope 2 | priceTable untranslated noWebsite | Class lessons adults, Private lessons, Group lessons | none
14554 | instructor | lesson 2 | noPosition | | none
14559 | waterSports | 3 | untranslated http noStreet | | none
14596 | instructor | 1@264x166.jpg lesson | noPosition noWebsite | Private lessons, Private training, Semi-private lessons (small groups) | none
155122 | instructor | 5 | samePhoneTwice emptyEnglishTitle noStreet | Private training, Group lessons, Private training | none
162206 | iceRink | 1 | twoPhones regroupedPhone2 untranslated noScheme noEmail | Cloakroom, Ice hockey, Curling, Ice stock sport, Natural ice rink, Ice skating | none
164357 | gym | 4 | noPosition twoPhones compactPhone2 untranslated | Private lessons, Group lessons | none
170468 | minigolf | 3 | season noEmail | Family-friendly
179685 | nordicSchool | 1 | noPosition emptyEnglishTitle germanText twoPhones noWebsite | Private lessons, Skating, Cloakroom, Natural ice rink, Shower | none
189102 | iceRink | 4 | trunkZero germanText | Artificial ice rink, Ice skating | none
191520 | nordicSchool | 1 | untranslated | Private lessons, Skating, Classic | none
194709 | playground | 2 | summary noWebsite noCity noStreet
195247 | fitnessTrail | 1 | noPosition commaAfterEmail emptyEnglishTitle noWebsite noCity noStreet | | none
200503 | guides | 1@276x129.webp | untranslated | | none
204104 | paragliding | 2 | untranslated noScheme noText | | none
2060 | nordicSchool | 1 2 2 | summary | Private lessons, Skating, Classic, Member of the Association of Swiss Cross-Country Schools, Group lessons, Private training | none
2068 | nordicSchool | 1 | postBox germanBooking twoPhones | Class lessons adults, Semi-private lessons (small groups), Private lessons, Skating, Classic, Member of the Association of Swiss Cross-Country Schools | none
212204 | bikeSchool | 2 | swappedPosition brokenScheme regroupedPhone untranslated englishText | | none
214496 | riding | 1 1 | noPosition compactPhone emptyEnglishTitle season noWebsite | | none
215134 | waterSports | 3 | abroad untranslated noScheme nationalPhone germanText | | none
215343 | guides | 4 | untranslated nationalPhone | | none
222738 | paragliding | 3 | untranslated summary | | none | 2024-01-01 to 2024-12-31: 1-7 open
29152 | nordicSchool | 1 | germanText http | Skating, Classic, Member of the Association of Swiss Cross-Country Schools | none
30840 | climbing | 3 | noPhone noEmail noWebsite noStreet | | none
3982 | skiSchool | 4 | untranslated germanBooking | Class lessons adults, Semi-private lessons (small groups), Private lessons | none
41620 | iceRink | 4 | summary noEmail http | Artificial ice rink | none
49474 | iceRink | 1 1 | | Cloakroom, Ice hockey, Ice stock sport, Natural ice rink, Night lighting, Ice skating | none
49488 | iceRink | 5 | secondPhoneOnly noCity | Semi-private lessons (small groups), Private lessons, Ice hockey, Curling, Natural ice rink, Night lighting, Ice skating, Group lessons | none
49489 | iceRink | 1 | season | Natural ice rink, Ice skating | none
49492 | iceRink | 5 | germanText | Cloakroom, Ice hockey, Curling, Ice stock sport, Natural ice rink, Night lighting, Ice skating | none
49902 | riding | forest 2 | wideGapInTitle | | none
50256 | skiSchool | 3 | regroupedPhone translationCredit noCity | Class lessons adults, Semi-private lessons (small groups) | none | 2024-04-06 to 2024-12-18: 1-7 closed
50309 | guides | 1@180x236.png | untranslated secondPhoneOnly | Ski tours | none
52920 | guides | 2 | noPosition noCity | Semi-private lessons (small groups), Private lessons, Freeride | none
53935 | bikeSchool | 1 2@1200x800.png 3@130x100.jpg | untranslated summary germanText http | | none
55015 | iceRink | 1 | sparse | Ice hockey, Ice stock sport, Natural ice rink, Ice skating | none
55527 | nordicSchool | 2 | twoPhones noEmail | Member of Swiss Snow Sports, Skating, Ski tours, Classic, Group lessons, Private training | none
59891 | fireplace | 2 | noWebsite noStreet
59892 | fireplace | 3 | noWebsite noStreet
59893 | fireplace | 3 | summary noWebsite noCity noStreet
59949 | fireplace | 2 | noWebsite noCity noStreet
59993 | fireplace | 1 | noWebsite noStreet
59994 | fireplace | 3 | summary noWebsite noStreet
59995 | playground | 2 | wholeLongitude noWebsite noStreet
60045 | fireplace | 2 | noWebsite noCity noStreet
60046 | fireplace | 3 | cutShort noWebsite noStreet
60107 | playground | 3 | noWebsite noStreet
60110 | playground | 6 | germanText noWebsite noStreet
60112 | fireplace | 1 | quotedName summary englishText noWebsite noCity noStreet | Parking, Grill grate available, Firewood available | Fireplace, Bench
60113 | playground | 2 | noWebsite noStreet
60114 | fireplace | 1 | summary noWebsite noCity noStreet | Parking, Grill grate available, Firewood available
60117 | playground | 2 | escapedList noWebsite noCity noStreet | Family-friendly, Playground, Central location | | 2024-05-20 to 2024-10-20: 1-7 open
60118 | fireplace | 2 | englishText secondPhoneOnly noWebsite noStreet
60122 | fireplace | 4 | summary noWebsite noStreet
60124 | playground | 3 | noWebsite noZip noStreet
60125 | fireplace | 4 | noWebsite noStreet
60126 | playground | 3 | noWebsite noStreet
60127 | playground | 1 2 2 | noWebsite noStreet
60128 | playground | 4 | 60124:title englishText noWebsite noCity noStreet
60129 | playground | 3 | noWebsite noCity noStreet
60130 | fireplace | 6 | noWebsite noStreet
60131 | fireplace | 1 | noWebsite noZip noStreet noCity
60132 | playground | 2 | noWebsite noStreet
60133 | playground | 2 | summary noText noWebsite noCity noStreet
60304 | playground | 3 | germanText noWebsite noStreet
60356 | fireplace | 3 | noWebsite noStreet
60357 | fireplace | 4 | summary noWebsite noCity noStreet
60466 | fireplace | 4 | 100271:description englishLink noWebsite noCity noStreet
60467 | fireplace | 2 | 100269:description germanBold summary noWebsite noStreet
60470 | fireplace | 3 | sharedText noEmail noWebsite noCity noStreet
60471 | fireplace | 1 | 60470:description noWebsite noStreet
60472 | fireplace | 1 | 100271:title,summary,description,street,zip,city,phone1,email,website bulletsInLine
60475 | playground | 3 | brokenLinks season noWebsite noCity noStreet
60477 | playground | 2 | germanText noEmail noWebsite noCity noStreet
60481 | playground | 1 | noWebsite noStreet
60686 | fireplace | 1 | twoPhones noWebsite noCity noStreet
60687 | fireplace | 1 2@1200x800.png | summary noWebsite noStreet
60688 | fireplace | 3 | tagRemnant noWebsite noStreet
60745 | playground | 3 | latitudeTwice germanText noWebsite noZip noStreet noCity | | | 2023-10-23 to 2024-06-06: 1-7 closed
60747 | playground | 1 | englishText noWebsite noCity noStreet
60748 | playground | 2 | titledLink noWebsite noStreet
60750 | playground | 1 2 3 4 5 1 | noPhone noEmail noWebsite noCity noStreet
60857 | fireplace | 4 | twoPhones noWebsite noStreet
61069 | playground | 3 | stopLast typoInEmail noWebsite noStreet
61121 | playground | 2 | secondPhoneOnly noWebsite noStreet
61122 | playground | 1 | secondPhoneOnly noWebsite noStreet
61123 | fireplace | 2 | noWebsite noStreet
61124 | playground | 4 | letterBeforePhone noWebsite noCity noStreet
61125 | fireplace | 7 | englishText noWebsite noStreet | | Fireplace, Playground
61127 | fireplace | 3 | 61122:email translationCredit noWebsite noStreet
`,
  others: {
    ids: recordIds.fireplacesAndSchools.free,
    kinds: {
      fireplace: 24,
      playground: 14,
      minigolf: 2,
      iceRink: 3,
      skiSchool: 6,
      instructor: 4,
      nordicSchool: 3,
      guides: 5,
      bikeSchool: 4,
      waterSports: 5,
      riding: 3,
      paragliding: 2,
      climbing: 7,
      tennis: 3,
      fitnessTrail: 4,
      gym: 4,
      sportsField: 10,
      sledging: 6,
      spa: 2,
    },
  },
}
