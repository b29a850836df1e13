/*
 * Holds the words and ranges from which the lodging houses are put together: names, nine styles of
 * house, extras and sentences on single features. A style gives a house its title, category, sure
 * features and opening sentence, as well as the bounds for rooms and year. Extras are then added
 * to the features of the style, and the combined list is used to look up sentences in `features`.
 * The link between these lists is the exact English text of a feature, so a rename has to be made
 * in all of them. Texts are pairs, English first and German second.
 */
import type { Texts } from '../records/texts'

/** A kind of house: what it calls itself, how it opens its description, what it is sure to have. */
export interface HouseStyle {
  /** Put before the name. */
  titles: string[]
  /**
   * Becomes the house's second category, after the stars, and is also handed along when its
   * sentences are chosen. Seven of the nine styles share 'Hotel', so it doesn't tell which style a
   * house has; 'Guest house' belongs to `inn` and 'Hostel' to `hostel`.
   */
  category: 'Hotel' | 'Hostel' | 'Guest house'
  /**
   * Both ends can occur. With [14, 38] there are 25 possible numbers, and a hash that leaves a
   * remainder of 7 gives 14 + 7 = 21 rooms. The smaller number has to come first. Swapped bounds
   * raise no error: [38, 14] would take the remainder of -23, which in JavaScript is still 0 to 22
   * for a positive hash, and give 38 to 60 rooms. The number shows only where a chosen sentence
   * contains {rooms}. The bounds in `built` are used in the same way for {year}.
   */
  rooms: [fewest: number, most: number]
  /** When such houses were built. */
  built: [from: number, to: number]
  /** Its stars, the commoner ones more than once. Many good houses never asked for any. */
  stars: (0 | 2 | 3 | 4)[]
  /**
   * Every house of the style has all of these, and they come before its extras. Each is also a key
   * of `features` and is turned into a tag. The type is plain string, so the compiler doesn't
   * notice a misspelling: such a feature would get no sentence, and the rightly spelt extra could
   * be offered next to it. A feature may stand here without being among the extras, as 'Indoor
   * pool' and 'Sauna' do; then only houses of such styles can have it.
   */
  features: string[]
  /** Words: village, where, rooms, year. */
  openings: Texts[]
}

/**
 * Names are parted by a comma and any white space, so a line may break after any comma, and a name
 * of two words such as "Crusch Alba" stays whole. `trim` takes away the line breaks at both ends,
 * which would otherwise stick to the first and the last name. A comma after the last name would
 * stay part of it. Names are handed out from the front, as far as they suit the village. There are
 * 112 for 217 houses, so many come round a second time and then carry their village. Reordering
 * the list renames houses.
 */
export const names = `
Crusch Alba, Steinbock, Larisch, Sulagl, Bellavista, Maruna, Post, Krone, Panorama, Adler, Gemse, Murmeltier,
Schneehuhn, Enzian, Arnika, Tamberla, Hirschen, Alpina, Prada, Aurora, Miralago, Seehof, Sonnenhof, Talblick,
Alte Linde, Alte Mühle, Bergfrieden, Silberdistel, Wacholder, Arvenhof, Morgenrot, Abendsonne, Kreuzweg, Postkutsche,
Säumer, Sennerei, Glocke, Goldener Stern, Bären, Rössli, Weisser Hase, Luchs, Uhu, Tannenhäher, Sonne, Löwen,
Bartgeier, Auerhahn, Eisvogel, Forelle, Zwei Raben, Drei Lärchen, Sieben Quellen, Seeblick, Plaun Grond, Sur Punt,
Suot Baselgia, Val Sura, Rascha, Muntanella, Chamuotsch, Utschè, Vuolp, Uors, Tschierv, Chavriöl, Glüna, Staila,
Naiv, Aual, Funtauna, Serain, Pasch, Saira, Firn, Gletscherblick, Heuboden, Kupferkanne, Laterne, Tenne, Wegwarte,
Bergahorn, Vogelbeere, Preiselbeere, Raureif, Schneekristall, Bahnhof, Windfang, Alpenglühen, Heidelbeere,
Schellenberg, Hufeisen, Kachelofen, Erker, Sgraffito, Central, Lärchengold, Bergdohle, Wasseramsel, Fuchsbau,
Alpenrose, Edelweiss, Ochsen, Quellenhof, Waldrand, Schönblick, Sternen, Traube, Kreuz, Flora, Gentiana, Traubenkirsche
`
  .trim()
  .split(/,\s+/)

/**
 * The keys are the column heads of the village table, so a new style needs a column there and a
 * renamed one a new head. `satisfies` checks each entry but keeps the exact keys, which a plain
 * annotation as a Record would widen to string. Repeats in `titles` and `stars` are weights: in
 * `village`, 'Hotel' holds two places of three, and so does 0 stars. Each style needs at least one
 * title, one star value and one opening to choose from. Openings may use only {village}, {where},
 * {rooms} and {year}, since no other values are supplied.
 */
export const styles = {
  village: {
    titles: ['Hotel', 'Hotel', 'Hotel Restaurant'],
    category: 'Hotel',
    rooms: [14, 38],
    built: [1898, 1968],
    stars: [0, 0, 3],
    features: ['Restaurant open to all', 'Half board'],
    openings: [
      [
        'A village hotel with {rooms} rooms {where}. The family who runs it lives on the premises.',
        'Ein Dorfhotel mit {rooms} Zimmern {where}. Die Familie, die es führt, wohnt im Haus.',
      ],
      [
        'Family-run hotel {where} in {village}. Most of the {rooms} rooms have a balcony.',
        'Familiär geführtes Hotel {where} in {village}. Die meisten der {rooms} Zimmer haben einen Balkon.',
      ],
      [
        '{rooms} rooms in light stone pine, renovated floor by floor in the last few years.',
        '{rooms} Zimmer in hellem Arvenholz, in den letzten Jahren Stock für Stock renoviert.',
      ],
      [
        'A hotel since {year}, {where} in {village}, with {rooms} rooms.',
        'Seit {year} ein Hotel, {where} in {village}, mit {rooms} Zimmern.',
      ],
      [
        'Quiet rooms at the back, village life at the front: say what you prefer when you book.',
        'Nach hinten ruhige Zimmer, nach vorne Blick aufs Dorfleben: Wünsche am besten bei der Buchung angeben.',
      ],
      [
        'Bright, simple rooms and a bar where the neighbours meet after work.',
        'Helle, einfache Zimmer und eine Bar, in der sich nach Feierabend die Nachbarn treffen.',
      ],
      [
        'Everything in {village} is within walking distance from here. {rooms} rooms, three of them singles.',
        'Von hier ist in {village} alles zu Fuss erreichbar. {rooms} Zimmer, drei davon Einzelzimmer.',
      ],
      [
        'This hotel in {village} is run by the third generation.',
        'Dieses Hotel in {village} wird in dritter Generation geführt.',
      ],
      [
        'A house from {year} {where}, with {rooms} rooms and a lounge with a tiled stove.',
        'Ein Haus von {year} {where}, mit {rooms} Zimmern und einer Stube mit Kachelofen.',
      ],
      [
        'The rooms on the top floor face the mountains, those on the first floor have a terrace.',
        'Die Zimmer im obersten Stock haben Bergsicht, die im ersten eine Terrasse.',
      ],
      [
        'Many guests have come to this house in {village} for years, so book early for February and August.',
        'Viele Gäste kommen seit Jahren in dieses Haus in {village}; für Februar und August früh buchen.',
      ],
      [
        'Breakfast from seven to ten, rooms ready from three. Luggage is looked after free of charge.',
        'Frühstück von sieben bis zehn, Zimmer ab drei Uhr. Gepäck wird gratis aufbewahrt.',
      ],
      [
        'A classic mountain hotel {where}, with wooden floors and {rooms} rooms that are all a little different.',
        'Ein klassisches Berghotel {where}, mit Holzböden und {rooms} Zimmern, jedes ein wenig anders.',
      ],
      [
        'Good for a short stay as well: {where} in {village}, with a bus stop around the corner.',
        'Auch gut für einen kurzen Aufenthalt: {where} in {village}, mit Bushaltestelle um die Ecke.',
      ],
      [
        'This hotel is {where} in {village}. It has {rooms} rooms and is open all year, except for two weeks in November.',
        'In {village} liegt dieses Hotel {where}. Es hat {rooms} Zimmer und ist das ganze Jahr offen, ausser zwei Wochen im November.',
      ],
    ],
  },
  grand: {
    titles: ['Grandhotel', 'Parkhotel', 'Kurhaus'],
    category: 'Hotel',
    rooms: [64, 148],
    built: [1878, 1913],
    stars: [0, 4],
    features: [
      'Indoor pool',
      'Sauna',
      'Lift',
      'Restaurant open to all',
      'Half board',
      'Seminar room',
      'Playroom',
    ],
    openings: [
      [
        'A grand hotel of {year} with {rooms} rooms, high ceilings and a park of its own.',
        'Ein Grandhotel von {year} mit {rooms} Zimmern, hohen Räumen und eigenem Park.',
      ],
      [
        'Opened in {year} and restored with care: {rooms} rooms and suites {where}.',
        '{year} eröffnet und sorgfältig restauriert: {rooms} Zimmer und Suiten {where}.',
      ],
      [
        'In the afternoon tea is served in the lobby, and in the evening somebody plays the piano.',
        'Am Nachmittag gibt es in der Halle Tee, am Abend Klaviermusik.',
      ],
      [
        '{rooms} rooms, two restaurants and a ballroom from {year}.',
        '{rooms} Zimmer, zwei Restaurants und ein Ballsaal von {year}.',
      ],
      [
        'Most of the {rooms} rooms face south. The hotel picks you up at the station if you say which train you are on.',
        'Die meisten der {rooms} Zimmer liegen nach Süden. Vom Bahnhof wird man abgeholt, wenn man den Zug angibt.',
      ],
      [
        'Children have a programme of their own here and can eat earlier if they like.',
        'Kinder haben hier ein eigenes Programm und können am Abend früher essen.',
      ],
      [
        'A large house with a long tradition in {village}; some of the staff have been here for thirty years.',
        'Ein grosses Haus mit langer Tradition in {village}; manche Mitarbeitende sind seit dreissig Jahren hier.',
      ],
      [
        'Parquet, wide corridors and a library: the hotel {where} has kept much of what it was in {year}.',
        'Parkett, breite Gänge und eine Bibliothek: Im Hotel {where} ist vieles noch wie {year}.',
      ],
    ],
  },
  garni: {
    titles: ['Garni', 'Hotel Garni', 'Pension', 'Pension'],
    category: 'Hotel',
    rooms: [6, 19],
    built: [1790, 1965],
    stars: [0, 0, 0, 0, 2],
    features: ['Local products at breakfast'],
    openings: [
      [
        'A small house with {rooms} rooms {where}. Only breakfast is served, but it is a good one.',
        'Ein kleines Haus mit {rooms} Zimmern {where}. Es gibt nur Frühstück, dafür ein gutes.',
      ],
      [
        'An old farmhouse in {village} with thick walls, today with {rooms} guest rooms.',
        'Ein altes Bauernhaus in {village} mit dicken Mauern, heute mit {rooms} Gästezimmern.',
      ],
      [
        'Breakfast until eleven, and a kettle in every room.',
        'Frühstück bis elf Uhr und ein Wasserkocher in jedem Zimmer.',
      ],
      [
        '{rooms} rooms without television, but with good beds and a lot of books.',
        '{rooms} Zimmer ohne Fernseher, dafür mit guten Betten und vielen Büchern.',
      ],
      [
        'You have your own key and come and go as you like. The house stands {where}.',
        'Man hat einen eigenen Schlüssel und kommt und geht, wie man will. Das Haus steht {where}.',
      ],
      [
        'A quiet house {where} with {rooms} rooms; the largest sleeps four.',
        'Ein ruhiges Haus {where} mit {rooms} Zimmern, das grösste für vier Personen.',
      ],
      [
        'For guests who want to sleep well and be outdoors: {rooms} plain, comfortable rooms.',
        'Für alle, die gut schlafen und draussen sein wollen: {rooms} schlichte, bequeme Zimmer.',
      ],
      [
        'A few steps from the bus and still quiet, {where} in {village}.',
        'Wenige Schritte vom Bus und trotzdem ruhig, {where} in {village}.',
      ],
      [
        'The hosts know the valley well and draw the nicest paths on your map.',
        'Die Gastgeber kennen das Tal gut und zeichnen einem die schönsten Wege in die Karte.',
      ],
      [
        'The house dates from {year}, the {rooms} rooms were renovated a few years ago.',
        'Das Haus stammt von {year}, die {rooms} Zimmer wurden vor ein paar Jahren erneuert.',
      ],
      [
        'There is a small kitchen for guests, so you can cook for yourself in the evening.',
        'Es gibt eine kleine Gästeküche, in der man am Abend selber kochen kann.',
      ],
      [
        'Some of the {rooms} rooms share a bathroom on the landing and cost less.',
        'Einige der {rooms} Zimmer haben das Bad auf der Etage und kosten dafür weniger.',
      ],
      [
        'If you arrive late, the key waits in a box by the door. {rooms} rooms {where}.',
        'Wer spät ankommt, findet den Schlüssel im Kästchen neben der Tür. {rooms} Zimmer {where}.',
      ],
    ],
  },
  mountain: {
    titles: ['Berghaus', 'Lodge', 'Berghotel'],
    category: 'Hotel',
    rooms: [9, 26],
    built: [1925, 1978],
    stars: [0, 0, 3],
    features: ['Sun terrace', 'Particularly quiet location', 'Half board', 'Ski room'],
    openings: [
      [
        '{rooms} rooms in stone pine and a terrace with a view of the peaks.',
        '{rooms} Zimmer in Arvenholz und eine Terrasse mit Blick auf die Gipfel.',
      ],
      [
        'For people who are out all day: early breakfast, packed lunches and a room to dry your things.',
        'Für Leute, die den ganzen Tag unterwegs sind: früh Frühstück, Lunchpakete und ein Trockenraum.',
      ],
      [
        'After the hike there is soup and a hot shower, in that order if you like.',
        'Nach der Wanderung gibt es Suppe und eine heisse Dusche, auf Wunsch in dieser Reihenfolge.',
      ],
      [
        'Solid, simple and friendly: {rooms} rooms at the edge of {village}, some of them with bunk beds for families.',
        'Solid, einfach und freundlich: {rooms} Zimmer am Rand von {village}, einige mit Etagenbetten für Familien.',
      ],
    ],
  },
  design: {
    titles: ['Hotel', 'Boutique-Hotel', 'Hotel'],
    category: 'Hotel',
    rooms: [12, 34],
    built: [1906, 1962],
    stars: [0, 0, 3, 4],
    features: ['Lift', 'Charging point for electric cars', 'Fireplace lounge'],
    openings: [
      [
        'Larch, concrete and wool: {rooms} calm rooms, designed by architects from the valley.',
        'Lärche, Beton und Wolle: {rooms} ruhige Zimmer, gestaltet von Architektinnen aus dem Tal.',
      ],
      [
        'A former stable {where} with large windows and {rooms} rooms under the old beams.',
        'Ein ehemaliger Stall {where} mit grossen Fenstern und {rooms} Zimmern unter den alten Balken.',
      ],
      [
        'A small hotel {where} with good lamps, good beds and little else in its {rooms} rooms.',
        'Ein kleines Hotel {where} mit guten Lampen, guten Betten und sonst wenig in den {rooms} Zimmern.',
      ],
      [
        'No two of the {rooms} rooms are alike; some have a bathtub by the window.',
        'Keines der {rooms} Zimmer gleicht dem anderen; in einigen steht die Badewanne am Fenster.',
      ],
      [
        'Pictures by artists from the valley hang in the {rooms} rooms, and most of them are for sale.',
        'In den {rooms} Zimmern hängen Bilder von Künstlerinnen aus dem Tal, die meisten kann man kaufen.',
      ],
      [
        'The house from {year} was rebuilt from the ground up; only the old staircase remains.',
        'Das Haus von {year} wurde von Grund auf umgebaut; geblieben ist das alte Treppenhaus.',
      ],
      [
        'The bar on the ground floor is open to everybody and has wine from the region.',
        'Die Bar im Erdgeschoss ist für alle offen und schenkt Wein aus der Region aus.',
      ],
      [
        '{rooms} rooms in the middle of {village}, {where}; ask for one under the roof.',
        '{rooms} Zimmer mitten in {village}, {where}; am schönsten sind die unter dem Dach.',
      ],
    ],
  },
  sport: {
    titles: ['Sporthotel', 'Bikehotel', 'Aktivhotel'],
    category: 'Hotel',
    rooms: [22, 58],
    built: [1955, 1988],
    stars: [0, 3],
    features: ['Bike room with workbench', 'Ski room', 'Mountain railways included in summer', 'Half board'],
    openings: [
      [
        'Breakfast from six, washing for sports clothes and a new tip for a tour every evening.',
        'Frühstück ab sechs, Waschservice für Sportkleider und jeden Abend ein neuer Tourentipp.',
      ],
      [
        '{rooms} rooms for people who ski in winter and ride in summer.',
        '{rooms} Zimmer für Leute, die im Winter Ski und im Sommer Velo fahren.',
      ],
      [
        'In the evening the hosts tell you which trails are dry and which slopes are worth it.',
        'Am Abend sagen die Gastgeber, welche Trails trocken sind und welche Pisten sich lohnen.',
      ],
      [
        'A large map in the lobby shows all the trails around {village}, with hints from other guests.',
        'Eine grosse Karte in der Lobby zeigt alle Trails rund um {village}, mit Hinweisen anderer Gäste.',
      ],
    ],
  },
  spa: {
    titles: ['Hotel & Spa', 'Wellnesshotel'],
    category: 'Hotel',
    rooms: [28, 76],
    built: [1968, 2012],
    stars: [4, 4, 0],
    features: ['Indoor pool', 'Sauna', 'Massages', 'Lift', 'Half board'],
    openings: [
      [
        'Two floors of this hotel in {village} belong to the spa.',
        'Zwei Stockwerke dieses Hotels in {village} gehören dem Wellnessbereich.',
      ],
      [
        'A bathrobe, slippers and tea are ready in each of the {rooms} rooms.',
        'In jedem der {rooms} Zimmer liegen Bademantel, Hausschuhe und Tee bereit.',
      ],
      [
        'From the warm outdoor pool you see the mountains.',
        'Vom warmen Aussenbecken sieht man auf die Berge.',
      ],
      [
        'Baths with hay and treatments with arnica; it is best to book them before you arrive.',
        'Heubäder und Behandlungen mit Arnika; am besten schon vor der Anreise reservieren.',
      ],
      [
        '{rooms} rooms {where}. In the afternoon the pool is open to non-residents, too.',
        '{rooms} Zimmer {where}. Am Nachmittag ist das Bad auch für Gäste von aussen offen.',
      ],
    ],
  },
  inn: {
    titles: ['Gasthaus', 'Landgasthof'],
    category: 'Guest house',
    rooms: [4, 12],
    built: [1720, 1890],
    stars: [0],
    features: ['Restaurant open to all'],
    openings: [
      [
        'The menu is written on a slate and changes every day. Upstairs there are {rooms} simple rooms.',
        'Die Karte steht auf einer Schiefertafel und wechselt jeden Tag. Oben gibt es {rooms} einfache Zimmer.',
      ],
      [
        'Carters used to change their horses here. Today the inn in {village} has {rooms} rooms and good barley soup.',
        'Früher wechselten hier die Fuhrleute ihre Pferde. Heute hat das Gasthaus in {village} {rooms} Zimmer und eine gute Gerstensuppe.',
      ],
      [
        'An inn from {year} {where}. In the evening the regulars play cards downstairs.',
        'Ein Gasthaus von {year} {where}. Am Abend wird unten gejasst.',
      ],
      [
        'One family cooks, serves and looks after the {rooms} rooms.',
        'Eine Familie kocht, serviert und schaut zu den {rooms} Zimmern.',
      ],
      [
        'You sleep under beams from {year}, and there is always a fire in the parlour.',
        'Geschlafen wird unter Balken von {year}, und in der Stube brennt immer ein Feuer.',
      ],
      [
        'A country inn {where} in {village}, with {rooms} rooms and a garden under lime trees.',
        'Ein Landgasthof {where} in {village}, mit {rooms} Zimmern und einem Garten unter Linden.',
      ],
    ],
  },
  hostel: {
    titles: ['Hostel'],
    category: 'Hostel',
    rooms: [18, 40],
    built: [1930, 1985],
    stars: [0],
    features: ['Family rooms', 'Ski room', 'Public transport included'],
    openings: [
      [
        '{rooms} rooms with two to eight beds and a large kitchen for everybody, {where} in {village}.',
        '{rooms} Zimmer mit zwei bis acht Betten und einer grossen Küche für alle, {where} in {village}.',
      ],
      [
        'The cheapest way to stay in {village}. Bed linen and breakfast are included.',
        'Günstiger übernachtet man in {village} nirgends. Bettwäsche und Frühstück sind inbegriffen.',
      ],
    ],
  },
} satisfies Record<string, HouseStyle>

/** What any house may have beyond what belongs to its style. */
export const extras = [
  'Parking',
  'Covered parking',
  'Charging point for electric cars',
  'Pets allowed',
  'Garden',
  'Sun terrace',
  'Barrier-free rooms',
  'Family rooms',
  'Ski room',
  'Bike room with workbench',
  'Lake view',
  'Particularly quiet location',
  'Shuttle to the valley station',
  'Mountain railways included in summer',
  'Public transport included',
  'Local products at breakfast',
  'Lift',
  'WIFI',
]

/** Sentences that tell of a feature; some need none. */
export const features: Record<string, Texts[]> = {
  Parking: [
    ['There is free parking in front of the house.', 'Vor dem Haus gibt es Gratisparkplätze.'],
    ['Guests park behind the house free of charge.', 'Gäste parkieren gratis hinter dem Haus.'],
    ['Each room has a parking space.', 'Zu jedem Zimmer gehört ein Parkplatz.'],
  ],
  'Covered parking': [
    [
      'Cars are parked under cover, for fifteen francs a night.',
      'Autos stehen gedeckt, für fünfzehn Franken pro Nacht.',
    ],
    ['There is an underground car park with a lift.', 'Es gibt eine Tiefgarage mit Lift.'],
  ],
  'Charging point for electric cars': [
    [
      'Two charging points for electric cars are next to the entrance.',
      'Neben dem Eingang gibt es zwei Ladestationen für Elektroautos.',
    ],
    ['Electric cars can be charged overnight.', 'Elektroautos können über Nacht geladen werden.'],
  ],
  'Pets allowed': [
    [
      'Dogs are welcome and get a blanket and a bowl.',
      'Hunde sind willkommen und bekommen eine Decke und einen Napf.',
    ],
    ['Dogs may come along for ten francs a night.', 'Hunde dürfen für zehn Franken pro Nacht mitkommen.'],
    [
      'Please say when you book that you are bringing a dog.',
      'Wer einen Hund mitbringt, sagt es am besten bei der Buchung.',
    ],
  ],
  Sauna: [
    ['The sauna is heated every day from four o’clock.', 'Die Sauna ist jeden Tag ab vier Uhr geheizt.'],
    ['The sauna has a view of the mountains.', 'Aus der Sauna sieht man auf die Berge.'],
    [
      'Two saunas and a quiet room are open until nine.',
      'Zwei Saunen und ein Ruheraum sind bis neun Uhr abends offen.',
    ],
  ],
  'Indoor pool': [
    [
      'The indoor pool opens at seven, before breakfast.',
      'Das Hallenbad öffnet um sieben, noch vor dem Frühstück.',
    ],
    [
      'The pool is eighteen metres long and heated to 29 degrees.',
      'Das Becken ist achtzehn Meter lang und 29 Grad warm.',
    ],
    ['Children may use the pool until six.', 'Kinder dürfen bis sechs Uhr ins Hallenbad.'],
  ],
  Massages: [
    ['Massages can be booked at the reception.', 'Massagen kann man an der Réception buchen.'],
    ['In the evening there are massages for tired legs.', 'Am Abend gibt es Massagen für müde Beine.'],
  ],
  Garden: [
    ['In summer breakfast is served in the garden.', 'Im Sommer gibt es das Frühstück im Garten.'],
    ['There are deckchairs in the garden.', 'Im Garten stehen Liegestühle.'],
    [
      'The garden has a lawn for playing and a sandpit.',
      'Der Garten hat eine Spielwiese und einen Sandkasten.',
    ],
  ],
  'Sun terrace': [
    ['The terrace has sun until the evening.', 'Die Terrasse hat bis am Abend Sonne.'],
    ['In the afternoon there is cake on the terrace.', 'Am Nachmittag gibt es auf der Terrasse Kuchen.'],
    [
      'From the terrace you see the whole ridge opposite.',
      'Von der Terrasse sieht man die ganze Bergkette gegenüber.',
    ],
  ],
  'Restaurant open to all': [
    [
      'The kitchen cooks regional dishes such as pizokels and braised beef.',
      'Die Küche kocht Regionales wie Pizokel und Schmorbraten.',
    ],
    ['At noon people from the village eat here, too.', 'Am Mittag essen hier auch die Leute aus dem Dorf.'],
    [
      'Venison is on the menu in autumn, trout in summer.',
      'Im Herbst steht Wild auf der Karte, im Sommer Forelle.',
    ],
    [
      'It is best to book a table, even if you are staying here.',
      'Auch Hausgäste reservieren am besten einen Tisch.',
    ],
    [
      'There are always two vegetarian dishes on the menu.',
      'Auf der Karte stehen immer zwei vegetarische Gerichte.',
    ],
    ['There is hot food until nine in the evening.', 'Warme Küche gibt es bis neun Uhr abends.'],
  ],
  'Half board': [
    [
      'Half board is three courses and a salad buffet.',
      'Die Halbpension umfasst drei Gänge und ein Salatbuffet.',
    ],
    ['Dinner is at half past six or at eight.', 'Abendessen gibt es um halb sieben oder um acht.'],
    ['You can add half board day by day.', 'Halbpension kann man tageweise dazubuchen.'],
    [
      'In the morning you choose what you would like to eat in the evening.',
      'Am Morgen wählt man aus, was man am Abend essen möchte.',
    ],
  ],
  'Barrier-free rooms': [
    ['Two rooms can be reached without steps.', 'Zwei Zimmer sind ohne Stufen erreichbar.'],
    ['One room has a bathroom for wheelchair users.', 'Ein Zimmer hat ein rollstuhlgängiges Bad.'],
  ],
  'Family rooms': [
    ['Families get two rooms with a door between them.', 'Familien bekommen zwei Zimmer mit Verbindungstür.'],
    ['Cots and high chairs are available.', 'Kinderbetten und Hochstühle sind vorhanden.'],
    [
      'Children up to six stay free in their parents’ room.',
      'Kinder bis sechs schlafen gratis im Zimmer der Eltern.',
    ],
  ],
  Playroom: [['For rainy days there is a playroom.', 'Für Regentage gibt es ein Spielzimmer.']],
  'Ski room': [
    [
      'The ski room is heated, so boots are dry in the morning.',
      'Der Skiraum ist geheizt, am Morgen sind die Schuhe trocken.',
    ],
    ['There is a ski room on the ground floor.', 'Im Erdgeschoss gibt es einen Skiraum.'],
  ],
  'Bike room with workbench': [
    [
      'Bikes are kept in a locked room with tools.',
      'Velos stehen in einem abgeschlossenen Raum mit Werkzeug.',
    ],
    [
      'There is a bike room with a workbench and a place to wash.',
      'Es gibt einen Bikeraum mit Werkbank und Waschplatz.',
    ],
  ],
  'Lake view': [
    ['Half of the rooms look at the lake.', 'Die Hälfte der Zimmer hat Seesicht.'],
    ['You see the lake from the breakfast room.', 'Vom Frühstücksraum sieht man auf den See.'],
  ],
  'Particularly quiet location': [
    ['The house is set back from the road.', 'Das Haus liegt abseits der Strasse.'],
    ['At night it is very quiet here.', 'In der Nacht ist es hier sehr ruhig.'],
  ],
  'Shuttle to the valley station': [
    ['In winter a shuttle takes you to the valley station.', 'Im Winter fährt ein Shuttle zur Talstation.'],
  ],
  'Mountain railways included in summer': [
    [
      'In summer the mountain railways are included from the second night on.',
      'Im Sommer sind die Bergbahnen ab der zweiten Nacht inbegriffen.',
    ],
  ],
  'Public transport included': [
    ['Buses in the valley are free with the guest card.', 'Mit der Gästekarte sind die Busse im Tal gratis.'],
  ],
  'Local products at breakfast': [
    [
      'Bread, cheese and honey for breakfast come from the valley.',
      'Brot, Käse und Honig zum Frühstück kommen aus dem Tal.',
    ],
    ['The jam at breakfast is home-made.', 'Die Konfitüre zum Frühstück ist selbst gemacht.'],
    ['The eggs come from a farm in the village.', 'Die Eier kommen von einem Hof im Dorf.'],
    ['There is fresh bread from the baker every morning.', 'Jeden Morgen gibt es frisches Brot vom Bäcker.'],
  ],
  'Seminar room': [
    [
      'There is a seminar room for up to forty people.',
      'Es gibt einen Seminarraum für bis zu vierzig Personen.',
    ],
  ],
  'Fireplace lounge': [
    ['In the evening a fire burns in the lounge.', 'Am Abend brennt in der Lounge das Cheminée.'],
    ['There are books and games by the fireplace.', 'Beim Cheminée liegen Bücher und Spiele.'],
  ],
  Lift: [],
  WIFI: [],
}
