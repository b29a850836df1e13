import recordIds from '../../recordIds.json'
import type { Register } from '../Register'

/** Playgrounds, ice rinks and more schools. */
export const playAndIce: Register = {
  prefix: 'imported-content-pool-sport-',
  rows: `
61128 | playground | 1 | noStreet
6158 | iceRink | 1 | sparse summary | Natural ice rink, Ice skating, Ice hockey, Ice stock sport, Cloakroom, Night lighting | none
61739 | iceRink | 2 | translationNote noEmail http noStreet | Artificial ice rink, Ice skating, Ice hockey, Shower, Cloakroom | none
63518 | skiSchool | 1 | secondPhoneOnly | Private lessons, Group lessons | none
64267 | instructor | 2 | noCity noEmail noWebsite untranslated | Private lessons | none
64765 | nordicSchool | 1 | germanText noWebsite untranslated | Skating, Classic, Private training | none
65241 | bikeSchool | 1 | noWebsite untranslated | | none
65477 | tennis | 1 1 | noCity noWebsite noStreet | | none
66934 | climbing | 3 | summary noEmail noWebsite noStreet | | none
6705 | riding | 4 | latitudeTwice | | none
67314 | gym | 4 | noEmail | | none
69482 | gym | 3 | germanText noWebsite untranslated | | none
70121 | guides | 2 | regroupedPhone untranslated | | none
7085 | fireplace | 4 | noWebsite noStreet
71864 | playground | 2 | noEmail noWebsite noStreet
73055 | paragliding | 1 | 65241:street,zip,city noPhone translationNote untranslated | | none
7394 | guides | 1 | compactPhone noEmail noWebsite untranslated | | none
76005 | playground | 1 | noEmail noStreet | | Playground, Minigolf / Boccia
7854 | fitnessTrail | 4 | twoPhones http noStreet | | none
78577 | nordicSchool | 2 | secondPhoneOnly noWebsite untranslated | Skating, Classic, Private lessons, Semi-private lessons (small groups), Group lessons, Waxing room, Shower, Member of the Association of Swiss Cross-Country Schools | none
7908 | skiSchool | 3 | twoPhones noEmail noWebsite untranslated | Private lessons, Group lessons | none
79312 | minigolf | 1 | entity noWebsite noStreet | | | 2024-06-13 to 2024-10-20: 1-7 open
79701 | riding | 2 | summary noPosition noCity noWebsite noStreet | | none
79869 | bikeSchool | 3 | noWebsite untranslated | | none
8029 | iceRink | 1 | sparse | Natural ice rink, Ice skating | none
8031 | fireplace | 1 | http noStreet
8039 | tennis | 1 | translationNote noEmail noStreet | | none
83835 | nordicSchool | 1 | | Skating, Classic, Private training | none
8390 | waterSports | 2 | summary noText noPosition secondPhoneOnly untranslated | | none
84807 | minigolf | 2 | secondPhoneOnly noStreet | | | 2024-06-14 to 2024-10-20: 1-7 open
8574 | fireplace | 1 | noEmail noStreet
89247 | waterSports | 2 | thinSpaceInPhone noWebsite untranslated | | none
92516 | playground | 1 | noZip noWebsite noStreet
92743 | guides | 4 | untranslated | Ski tours | none
9455 | iceRink | 4 | noPhone noCity noWebsite noStreet | Ice stock sport | none
9608 | playground | 1 | noCity noWebsite noStreet
96344 | climbing | 6 | noZip noWebsite noStreet | | none
96394 | playground | 3 | entity noCity http noStreet
9798 | paragliding | 2 | summary noCity untranslated | | none
`,
  others: {
    ids: recordIds.playAndIce.free,
    kinds: {
      fireplace: 20,
      playground: 16,
      minigolf: 3,
      iceRink: 3,
      skiSchool: 4,
      instructor: 4,
      nordicSchool: 2,
      guides: 4,
      bikeSchool: 3,
      waterSports: 4,
      riding: 2,
      paragliding: 2,
      climbing: 6,
      tennis: 3,
      fitnessTrail: 4,
      gym: 3,
      sportsField: 11,
      sledging: 6,
      spa: 2,
    },
  },
}
