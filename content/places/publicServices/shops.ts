/*
 * Holds the hand-written shops as plain data, keyed by the number that ends their id. Each entry
 * states only its own texts, spot, filing and hours; address, contacts, position and pictures are
 * added when the public services are put together. Text pairs are English first, then German. Some
 * entries are odd on purpose of the test, which expects them exactly so: the trailing spaces in
 * the title of 215961, the lone line break as German description of 219706, the empty English
 * titles of 217098 and 221680. Tidying such a value breaks a check.
 */
import { type Spot, spotAt } from '../../destination/spots'
import type { PlaceFacts } from '../../records/envelope'
import { ALL_DAY, type OpenTimesFacts } from '../../records/openTimes'
import type { Texts } from '../../records/texts'

/**
 * Only the title is filled in for every shop. Summary and description may be left out altogether,
 * as for 206197, or hold null for one language: 210365, 212200 and 220489 have no German
 * description, and 217098, 219916 and 221680 no English one. The test counts both cases, so adding
 * a missing translation changes its totals. The German title has to be filled, because the
 * contacts are made from it. Descriptions can contain Markdown and HTML entities, as in 200870 and
 * 23116, and are kept here as raw text.
 */
interface Shop extends Pick<PlaceFacts, 'title' | 'summary' | 'description' | 'socialMedia'> {
  /**
   * Looked up by village key and spot name as soon as the module loads. Several shops can stand at
   * one spot: 219706 and 219707 are both at the mineral baths, and 214811 and 221532 both at the
   * carvers’ workshop. Address and position are derived from it later, so moving a shop means
   * changing only this value. The position also depends on the id, which is why shops at a shared
   * spot are still worked out one by one.
   */
  at: Spot
  /**
   * English category names, turned into ids when the places are built. Five shops have two, for
   * example 198506 with 'Fashion' and 'Sport', so the 34 shops with categories make 39 entries in
   * the counts of the test. 207159 and 23116 leave the field out; their records then have null for
   * categories, and the test names exactly these two. Adding a category to either one breaks that
   * check as well as the count for the category.
   */
  categories?: string[]
  /**
   * English tag names, likewise turned into ids later. Eleven shops have tags, 24 in all, from one
   * for 207820 to four for 217929. The test counts them by name together with the single tag of
   * the hazardous waste point, so 'Planning' is expected twice because both 214811 and 217788
   * carry it. Shops without tags leave the field out.
   */
  tags?: string[]
  /**
   * Either a main week or dated ranges; 16 shops have one of them. A week is text with parts
   * separated by semicolons, each a day or span of days, 1 being Monday, followed by hours or
   * 'closed': '1-5 08:00-17:00; 6 09:00-16:00; 7 closed' covers all seven days. Days can be left
   * out, as 3 and 7 are for 221532, and then don't appear in the record at all. The written order
   * is kept too, so 200870 lists day 2 first and days 1 and 7 last. An open end is null, as for
   * 219916.
   */
  openTimes?: OpenTimesFacts
}

/**
 * For names that read the same in both languages, which is the case for 23 of the shops. The test
 * counts titles that are equal in English and German, so giving one of these shops a translated
 * name lowers that count by one. Titles that do differ are written as a pair.
 */
const same = (name: string): Texts => [name, name]
/**
 * A week without a closed day, shared by five entries. Four are machines, three for cash and one
 * for milk and cheese. The fifth, 219916, gives its real hours only in the German comment, 9.30 to
 * 12 and 14 to 18, so the week alone doesn't tell when that shop is open. 221532 and 23673 also
 * put their hours in a comment beside all-day weeks, but write out the days because some are
 * missing.
 */
const alwaysOpen = `1-7 ${ALL_DAY}`

/** The shops and services that are filed among the public services, by the number in their id. */
export const shops: Record<number, Shop> = {
  197142: {
    title: same('Tuch & Faden Talvero'),
    at: spotAt('talvero', 'Shopping street'),
    categories: ['Fashion'],
    tags: ['Ladies', "Men's"],
    summary: ['Loden, linen and alterations', 'Loden, Leinen und Änderungen'],
    description: [
      'Coats and jackets of wool from the valley, made in the back room. Trousers are shortened by the evening.',
      'Mäntel und Jacken aus Wolle vom Tal, genäht im Hinterzimmer. Hosen werden bis am Abend gekürzt.',
    ],
    openTimes: { ranges: [{ from: '2022-01-01', to: '2030-12-31', days: `1-6 ${ALL_DAY}; 7 closed` }] },
  },
  198506: {
    title: same('Bergfuss Selvarun'),
    at: spotAt('selvarun', 'Guides’ office'),
    categories: ['Fashion', 'Sport'],
    tags: ['Nordic Walking Sticks', 'Hiking shoes'],
    summary: ['Hiking shoes that fit before the first blister', 'Wanderschuhe, die passen, bevor es drückt'],
    description: [
      'A gravel ramp, a rock step and a wet slab stand in the middle of the shop: try the shoes where they have to hold. Poles are cut to length while you wait.',
      'Mitten im Laden stehen eine Kiesrampe, eine Felsstufe und eine nasse Platte: Hier zeigt sich, ob die Schuhe halten. Stöcke werden sofort auf Länge geschnitten.',
    ],
    socialMedia: {
      facebook: 'https://social.example/bergfuss-selvarun',
      instagram: 'https://pictures.example/bergfuss.selvarun',
    },
  },
  200816: {
    title: same('Maruna Mode'),
    at: spotAt('talvero', 'Pedestrian zone'),
    categories: ['Fashion'],
    tags: ['Ladies', "Men's", 'Accessories'],
    description: [
      'Scarves, hats and knitwear in the colours of the larches. Most of it is made by a small workshop in Arvetta.',
      'Schals, Hüte und Strick in den Farben der Lärchen. Das meiste stammt aus einer kleinen Werkstatt in Arvetta.',
    ],
  },
  200870: {
    title: same('Coiffeur Spelm'),
    at: spotAt('punt-marola', 'Old village'),
    categories: ['Beauty'],
    description: [
      'Four chairs in a vaulted cellar that once held cheese.  \n**Tuesday to Saturday;** the first hour is for people without an appointment.',
      'Vier Stühle in einem Gewölbe, in dem früher Käse lagerte.  \n**Dienstag bis Samstag;** die erste Stunde gehört allen ohne Termin.',
    ],
    openTimes: {
      ranges: [{ from: '2023-01-01', to: '2024-12-31', days: `2-6 ${ALL_DAY}; 1 closed; 7 closed` }],
    },
  },
  206197: {
    title: same('Treuhand Val Maruna'),
    at: spotAt('punt-marola', 'Clinic'),
    categories: ['Trust & Real Estate'],
    openTimes: { ranges: [{ from: '2022-01-01', to: '2030-12-31', days: `1-4 ${ALL_DAY}; 5-7 closed` }] },
  },
  207159: {
    title: ['Boat hire on Lej d’Arvetta', 'Bootsverleih Lej d’Arvetta'],
    at: spotAt('arvetta', 'Boatyard'),
    summary: ['Rowing boats by the hour, June to October', 'Ruderboote stundenweise, Juni bis Oktober'],
    description: [
      'Six flat larch boats for four people each. It is best to set out before eleven; in the afternoon it gets windy.',
      'Sechs flache Lärchenboote für je vier Personen. Am besten vor elf Uhr ablegen; am Nachmittag wird es windig.',
    ],
  },
  207820: {
    title: same('Satz & Sieg Talvero'),
    at: spotAt('talvero', 'Sports centre'),
    categories: ['Fashion', 'Sport'],
    tags: ['Tennis equipment'],
    description: [
      'Rackets strung overnight, with the right tension for 1800 metres, where balls fly further. Test rackets cost nothing for the first hour.',
      'Schläger werden über Nacht bespannt, mit der richtigen Spannung für 1800 Meter, wo die Bälle weiter fliegen. Testschläger kosten in der ersten Stunde nichts.',
    ],
  },
  210365: {
    title: same('Atelier Vuolp'),
    at: spotAt('talvero', 'Escalator'),
    categories: ['Fashion'],
    tags: ['Ladies', "Men's", 'Fur Fashion'],
    summary: ['Old furs, newly cut', 'Alte Pelze, neu geschnitten'],
    description: [
      'Bring your grandmother’s coat: the atelier turns it into a collar, a cap or a lining. New skins come only from the hunt in the valley.',
      null,
    ],
  },
  210375: {
    title: same('Bäckerei Fuornera'),
    at: spotAt('fuornera', 'Bread ovens'),
    categories: ['Delicatessen'],
    summary: ['Rye rings, nut cake, coffee at the counter', 'Roggenringe, Nusstorte, Kaffee am Tresen'],
    description: [
      'The rye rings hang on a pole above the counter, as they once hung in the loft. Nut cake is sold by the slice from eight, and rarely lasts until five.',
      'Die Roggenringe hängen an der Stange über dem Tresen wie früher im Estrich. Nusstorte gibt es ab acht Uhr stückweise, und sie reicht selten bis fünf.',
    ],
    openTimes: { main: '1-6 08:00-17:00; 7 closed' },
  },
  210376: {
    title: same('Käserei Mundasch'),
    at: spotAt('mundasch', 'Dairy'),
    categories: ['Delicatessen'],
    description: [
      'Through the window in the floor you see the wheels being turned. Try the two-year-old cheese first and the young one after it, never the other way round.',
      'Durch das Fenster im Boden sieht man, wie die Laibe gewendet werden. Zuerst den zweijährigen probieren, dann den jungen, nie umgekehrt.',
    ],
    openTimes: { main: '1-5 08:00-17:00; 6 09:00-16:00; 7 closed' },
  },
  210535: {
    title: ['Cash machine at Talvero station', 'Bankomat Bahnhof Talvero'],
    at: spotAt('talvero', 'Railway station'),
    categories: ['Banks & Asset Management'],
    description: [
      'Francs and euros, day and night, under the roof of platform 1. With headphones the machine reads out every step.',
      'Franken und Euro, Tag und Nacht, unter dem Dach von Gleis 1. Mit Kopfhörern liest der Automat alles vor.',
    ],
    openTimes: { ranges: [{ from: '2022-01-01', to: '2030-12-31', days: alwaysOpen }] },
  },
  212200: {
    title: ['Children’s clothes exchange, Ardüna', 'Kinderkleiderbörse Ardüna'],
    at: spotAt('arduena', 'Village hall'),
    categories: ['Fashion'],
    description: [
      'Forgotten the snow trousers? Families leave here what has become too small and take what fits. You pay what you like; the money goes to the school trip.',
      null,
    ],
  },
  214811: {
    title: same('Larisch Architektur'),
    at: spotAt('vezzalia', 'Carvers’ workshop'),
    categories: ['Building & Maintenance'],
    tags: ['Planning', 'Architect'],
    description: [
      'Plans for new houses and for old ones that need less heating. A first talk in the office is free of charge.',
      'Pläne für neue Häuser und für alte, die weniger Heizung brauchen sollen. Das erste Gespräch im Büro ist kostenlos.',
    ],
  },
  215961: {
    title: ['Milk and cheese machine, Tschanova ', 'Milch- und Käseautomat Tschanova '],
    at: spotAt('tschanova', 'Fountain square'),
    categories: ['Delicatessen'],
    summary: ['Fresh milk at any hour', 'Frische Milch zu jeder Stunde'],
    description: [
      'Bring a bottle or take one from the shelf. The milk is from this morning, the cheese from last summer; coins and cards both work.',
      'Flasche mitbringen oder eine aus dem Regal nehmen. Die Milch ist von heute früh, der Käse vom letzten Sommer; Münzen und Karten gehen beide.',
    ],
    openTimes: { ranges: [{ from: '2023-12-01', to: '2024-11-28', days: alwaysOpen }] },
  },
  217017: {
    title: ['Cash machine in Selvarun', 'Bankomat Selvarun'],
    at: spotAt('selvarun', 'Sundial square'),
    categories: ['Banks & Asset Management'],
    openTimes: { ranges: [{ from: '2022-01-01', to: '2030-12-31', days: alwaysOpen }] },
  },
  217098: {
    title: ['', 'Kräuterstube Plan Sulèr'],
    at: spotAt('plan-suler', 'Reserve'),
    categories: ['Beauty & Health'],
    description: [
      null,
      'Arnikasalbe, Arvenkissen und Tee aus dem eigenen Garten. Die Stube macht Pause, bis der neue Trockenboden fertig ist; Bestellungen gehen per Post.',
    ],
    openTimes: { ranges: [{ from: '2024-04-01', to: '2025-12-31', days: '1-7 closed' }] },
  },
  217788: {
    title: ['Punt Marola joinery', 'Schreinerei Punt Marola'],
    at: spotAt('punt-marola', 'Trade quarter'),
    categories: ['Building & Maintenance'],
    tags: ['Planning'],
    description: [
      'Stone-pine panelling, windows and furniture. By the door stands a box of offcuts for the wardrobe; help yourself.',
      'Täfer aus Arvenholz, Fenster und Möbel. Bei der Tür steht eine Kiste mit Resten für den Kleiderschrank, zum Mitnehmen.',
    ],
  },
  217929: {
    title: same('Physio Cristallina'),
    at: spotAt('crestavel', 'Village shop'),
    categories: ['Therapy & Massage'],
    tags: ['Classic massage', 'Lymphatic drainage', 'Reflexology massage', 'Sports Massage'],
    summary: ['For knees after the descent', 'Für Knie nach dem Abstieg'],
    description: [
      'Ski boots by the door, tired calves on the bench. Short appointments of twenty minutes are kept free for the end of each day.',
      'Die Skischuhe vor der Tür, die müden Waden auf der Liege. Für das Ende jedes Tages bleiben kurze Termine von zwanzig Minuten frei.',
    ],
  },
  219706: {
    title: same('Alpenbad Talvero'),
    at: spotAt('talvero', 'Mineral baths'),
    categories: ['Beauty & Health'],
    description: [
      'Peat baths and mineral water at 36 degrees, with a view of snow or of swallows. Closed while the pools are being renewed.',
      '\n',
    ],
    openTimes: { ranges: [{ from: '2024-04-01', to: '2024-06-22', days: '1-7 closed' }] },
  },
  219707: {
    title: same('Alpenbad Talvero – Massage'),
    at: spotAt('talvero', 'Mineral baths'),
    categories: ['Beauty & Health'],
    description: [
      'Five treatment rooms above the pools, warmed by the water of the spring. Ask for the room with the skylight.',
      'Fünf Behandlungsräume über den Becken, geheizt vom Wasser der Quelle. Am schönsten ist der Raum mit dem Dachfenster.',
    ],
    openTimes: { ranges: [{ from: '2024-04-01', to: '2024-06-22', days: '1-7 closed' }] },
  },
  219916: {
    title: same('Steinbock & Co.'),
    at: spotAt('giavrina', 'Village square'),
    categories: ['Souvenirs & Gifts'],
    description: [
      null,
      'Geschnitzte Steinböcke, Kuhglocken in acht Grössen und Postkarten mit Bildern aus dem Tal. Alles im Laden kommt aus der Region.',
    ],
    openTimes: {
      ranges: [
        {
          from: '2024-01-01',
          to: null,
          days: alwaysOpen,
          comment: [null, 'Täglich 9.30 bis 12 Uhr und 14 bis 18 Uhr'],
        },
      ],
    },
  },
  219935: {
    title: same('Praxis Lindenplatz'),
    at: spotAt('arvetta', 'Lime tree square'),
    categories: ['Therapy & Massage'],
    tags: ['Classic massage', 'Lymphatic drainage', 'Reflexology massage'],
    description: [
      'A quiet room on the first floor with the window open to the lime tree. Bookings until the evening before; house calls in Arvetta and Crestavel.',
      'Ein stiller Raum im ersten Stock, das Fenster zur Linde offen. Anmeldung bis am Vorabend; Hausbesuche in Arvetta und Crestavel.',
    ],
  },
  220104: {
    title: same('Wohltat Mundasch'),
    at: spotAt('mundasch', 'Old lane'),
    categories: ['Therapy & Massage', 'Beauty'],
    tags: ['Classic massage', 'Lymphatic drainage'],
    summary: ['Massage, foot care, peace', 'Massage, Fusspflege, Ruhe'],
    description: [
      'You will find the practice behind the blue door in the old lane. After the massage there is tea, in summer in the garden.',
      'Die Praxis liegt hinter der blauen Tür in der alten Gasse. Nach der Massage gibt es Tee, im Sommer im Garten.',
    ],
  },
  220115: {
    title: same('Studio Alba'),
    at: spotAt('talvero', 'Funicular'),
    categories: ['Therapy & Massage', 'Beauty'],
    description: [
      'Care for dry skin and massages for stiff necks, next to the funicular and open until eight in the evening.',
      'Pflege für trockene Haut und Massagen für steife Nacken, neben der Standseilbahn und bis acht Uhr abends offen.',
    ],
  },
  220489: {
    title: same('Napf & Leine'),
    at: spotAt('punt-marola', 'Railway station'),
    categories: ['Pet Supplies'],
    description: [
      'Dog boots against road salt, bowls that fold flat, and food in small bags for the holidays.',
      null,
    ],
  },
  220710: {
    title: same('Garage Lischna'),
    at: spotAt('selvarun', 'Station'),
    categories: ['Garage / Car'],
    summary: ['Snow chains fitted in ten minutes', 'Schneeketten in zehn Minuten montiert'],
    description: [
      'The last workshop before the pass changes tyres without an appointment and lends chains for the day. Tow service at night, even in a snowstorm.',
      'Die letzte Werkstatt vor dem Pass wechselt Reifen ohne Termin und leiht Ketten für einen Tag. Pannendienst auch nachts und im Schneetreiben.',
    ],
  },
  220735: {
    title: ['Punt Marola car hire', 'Mietwagen Punt Marola'],
    at: spotAt('punt-marola', 'Trade quarter'),
    categories: ['Garage / Car'],
    tags: ['Car rental'],
    description: [
      'Small electric cars with winter tyres and room for four pairs of skis. Collect them at the station if you book before noon.',
      'Kleine Elektroautos mit Winterreifen und Platz für vier Paar Ski. Wer vor Mittag bucht, übernimmt sie am Bahnhof.',
    ],
  },
  220970: {
    title: ['Cash machine in Giavrina', 'Bankomat Giavrina'],
    at: spotAt('giavrina', 'Car park'),
    categories: ['Banks & Asset Management'],
    openTimes: { ranges: [{ from: '2022-06-01', to: '2030-12-31', days: alwaysOpen }] },
  },
  221143: {
    title: same('Alpmetzg Sursila'),
    at: spotAt('giavrina', 'Carriage stand'),
    categories: ['Delicatessen'],
    description: [
      'Dried meat that has hung a whole winter in the mountain wind, sliced thinly on request. Game in autumn, as long as it lasts.',
      'Trockenfleisch, das einen Winter lang im Bergwind hing, auf Wunsch dünn geschnitten. Im Herbst Wild, solange es hat.',
    ],
  },
  221532: {
    title: same('Arvenwerk Vezzalia'),
    at: spotAt('vezzalia', 'Carvers’ workshop'),
    categories: ['Souvenirs & Gifts'],
    description: [
      'Bread boxes, bowls and spoons of stone pine, turned while you watch. The shavings are sold in small pillows.',
      'Brotkästen, Schalen und Löffel aus Arvenholz, gedrechselt in der Werkstatt hinter dem Laden. Die Späne gibt es in kleinen Kissen.',
    ],
    openTimes: {
      main: `1-2 ${ALL_DAY}; 4-6 ${ALL_DAY}`,
      comment: ['9 am to noon and 2 to 6 pm', '9 bis 12 Uhr und 14 bis 18 Uhr'],
    },
  },
  221680: {
    title: ['', 'Haarwerk Crestavel'],
    at: spotAt('crestavel', 'Footbridge'),
    categories: ['Beauty'],
    description: [
      null,
      'Ein kleiner Salon beim Steg über die Maruna, für Damen, Herren und Kinder. Termine am besten telefonisch.',
    ],
  },
  222695: {
    title: ['Ardüna dog parlour', 'Hundesalon Ardüna'],
    at: spotAt('arduena', 'River bridge'),
    categories: ['Pet Supplies'],
    summary: ['A warm shower for muddy dogs', 'Warme Dusche für schlammige Hunde'],
    description: [
      'After a day in the moor your dog gets a bath, a towel and a biscuit here. Self-service tub for those who would rather do it themselves.',
      'Nach einem Tag im Moor gibt es hier Bad, Frottiertuch und Guetzli für den Hund. Wer es lieber selber macht, nimmt die Wanne zur Selbstbedienung.',
    ],
  },
  222970: {
    title: same('Radio Furà'),
    at: spotAt('talvero', 'Library'),
    categories: ['Multimedia & electronics', 'Other'],
  },
  23116: {
    title: ['Key and shoe service, Talvero', 'Schlüssel- und Schuhservice Talvero'],
    at: spotAt('talvero', 'School square'),
    description: [
      'Heels, soles, zips &amp; the spare key for the holiday flat.\n\n> Left in the morning, ready after lunch.',
      'Absätze, Sohlen, Reissverschlüsse &amp; der Zweitschlüssel zur Ferienwohnung.\n\n> Am Morgen gebracht, nach dem Mittag bereit.',
    ],
  },
  23672: {
    title: ['Valley Bank Talvero', 'Talbank Talvero'],
    at: spotAt('talvero', 'Pedestrian zone'),
    categories: ['Banks & Asset Management'],
    description: [
      'Counter and safe-deposit boxes on working days; foreign money is changed without an account. There is a cash machine at the entrance.',
      'Schalter und Schliessfächer an Werktagen; Geld wird auch ohne Konto gewechselt. Ein Bankomat steht beim Eingang.',
    ],
    openTimes: { ranges: [{ from: '2022-01-01', to: '2030-12-31', days: `1-5 ${ALL_DAY}; 6-7 closed` }] },
  },
  23673: {
    title: same('Dorfladen Plan Sulèr'),
    at: spotAt('plan-suler', 'Village shop'),
    categories: ['Delicatessen'],
    description: [
      'Bread, eggs from the neighbour and trout on Fridays. Newspapers can be ordered. The last shop before the reserve.',
      'Brot, Eier vom Nachbarn und am Freitag Forellen. Zeitungen kann man bestellen. Der letzte Laden vor dem Schutzgebiet.',
    ],
    openTimes: {
      main: `1-5 ${ALL_DAY}`,
      comment: ['8 am to 12.15 pm and 3 to 6.30 pm', '8 bis 12.15 Uhr und 15 bis 18.30 Uhr'],
    },
  },
}
