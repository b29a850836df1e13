/*
 * Describes the kinds of house as plain data, from which houses can be made up: what they are
 * called, what they cost, when they open and how they are introduced. Two lists of weekly hours
 * come first because the table after them takes them over, either whole or spread into a longer
 * list. The table is built once, when the module loads, and textRows and dishList turn its written
 * text into values at that moment. Its keys then become a type of their own, and the same words
 * stand in the kind column of the rows in listedHouses.ts.
 */
import type { Week } from '../records/openTimes'
import type { Texts } from '../records/texts'
import { textRows } from '../table'
import { dishList } from './offers'

/** A kind of house. Categories and tags are given by their short words. */
export interface Kind {
  /** One house for each name. */
  names: string
  /** Each house has one of these lists. */
  categories: string[]
  /** All houses have these tags, and some of the extras. */
  tags?: string
  /**
   * Short words parted by spaces, so a tag of two words needs its hyphen: 'gluten-free' is one
   * tag, 'gluten free' would be two. No word stands in both the tags and the extras of one kind;
   * keep it so, or a house could be given the same tag twice. The same word may be fixed for one
   * kind and optional for another: an inn has 'regional' among its tags, a fondue house has it
   * here. For a pizzeria, 'takeaway italian' is certain, while 'terrace' or 'central' holds for
   * some houses only.
   */
  extras: string
  /**
   * Each entry is one complete choice, and 'low medium' is a single entry of two words, the lower
   * one first. Entries may repeat, which changes their share: in the café list 'low', 'low', 'low
   * medium', an even pick gives 'low' two times in three. Removing a repeated entry as a duplicate
   * would therefore shift the prices of the whole kind. The categories of inns, cafés and bars
   * repeat an entry in the same way. The type is a plain string, so the compiler does not notice a
   * misspelt price word.
   */
  prices: string[]
  /**
   * Each entry is a whole week, written as groups of days parted by semicolons. Days run from 1 to
   * 7, and every week here accounts for all seven in rising order, naming closed days too. A group
   * may have two spans: '6-7 12:00-14:00 18:00-22:30' means a break in the afternoon. A closing
   * time earlier than the opening time falls on the next day, so '5-6 17:00-02:00' lasts nine
   * hours. The shared lists below are typed as ordinary strings and still fit, so the compiler
   * does not check how a week is written.
   */
  hours: Week[]
  /** In place of those of its categories. */
  dishes?: Texts[]
  /** It pours more than it cooks. */
  drinks?: boolean
  /**
   * Set for inns, restaurants, trattorias, fondue houses, grills, fish restaurants, gourmet
   * restaurants and brasseries; the other kinds leave it out instead of saying false. Code that
   * reads it has to treat undefined as no. Because the table keeps the exact shape of each entry,
   * the property does not exist at all on the type of kinds.pizzeria, for example. To read it for
   * a kind known only by its name, treat the entry as a Kind first; then the optional fields are
   * there for every kind.
   */
  takesBookings?: boolean
  /**
   * Limits where houses of this kind belong; a kind without it names no limit. Fish restaurants
   * are by the lake and mountain restaurants on the mountain, while gourmet restaurants,
   * brasseries, Asian restaurants and clubs keep to the larger villages. The openings count on
   * this: 'What the boats bring in the morning' makes sense only near the water, and 'high above
   * {village}' only up on the mountain. When changing the value, read the sentences of that kind
   * again. Only these three phrases compile, so a new sort of place has to be added here first.
   */
  stands?: 'by the lake' | 'on the mountain' | 'in the larger villages'
  /** The first sentence of a description. */
  openings: Texts[]
}

/**
 * Five weeks for houses that serve at noon and in the evening. Three of them close in the
 * afternoon, the other two run straight through: with '1-6 11:00-23:00; 7 11:00-21:30' a guest
 * finds the door open at 15:00, with '1-7 11:30-14:00 18:00-22:00' not. Restaurants and fish
 * restaurants use this very array, so changing it in place would change both kinds at once. Inns,
 * pizzerias, trattorias and Asian restaurants spread it into a list of their own and add further
 * weeks, which leaves this one as it is.
 */
const lunchAndDinner = [
  '1-7 11:30-14:00 18:00-22:00',
  '1 closed; 2-7 11:30-14:00 18:00-22:30',
  '1 11:00-22:30; 2 closed; 3-7 11:00-22:30',
  '1-6 11:00-23:00; 7 11:00-21:30',
  '1-2 11:30-14:00 17:30-22:00; 3 closed; 4-7 11:30-14:00 17:30-22:00',
]
/**
 * Four weeks for houses that live from the evening. The last one also opens at noon on days 6 and
 * 7, so code must not take it that nothing here is open before 17:30. Fondue houses use the array
 * itself; grills, trattorias and Asian restaurants copy its entries into longer lists. The lengths
 * decide the mixture: a trattoria has five weeks from the list above and these four, so an even
 * pick gives one of these in four cases out of nine. Adding a week here shifts that share for all
 * the kinds that spread it.
 */
const dinner = [
  '1-7 18:00-23:00',
  '1-2 closed; 3-7 18:30-23:00',
  '1-6 17:30-22:30; 7 closed',
  '1 closed; 2-5 18:00-22:30; 6-7 12:00-14:00 18:00-22:30',
]

/**
 * Names are parted by commas, so no name may contain one; the line breaks and indentation after
 * some commas are not part of a name and have to be trimmed. Each row of openings holds the
 * English sentence, a bar and the German one, and {village} must stay spelt alike in both for the
 * place to be filled in. The two dish lists of the Asian kind match by position, seven dishes
 * each, so add or remove in both. Huts have no categories, prices or hours to pick from, and
 * picking from an empty array gives undefined; their rows in listedHouses.ts bring their own
 * categories.
 */
export const kinds = {
  inn: {
    names: `Ustaria Crusch, Ustaria dal Mulin, Ustaria Veglia, Ustaria Bügl, Ustaria la Punt, Ustaria Curtin,
      Ustaria dals Paurs, Ustaria Sulada, Ustaria Clavà, Ustaria dal Tigl, Ustaria Talina, Ustaria Fanal,
      Ustaria dal Chantun, Ustaria Tschêl, Stüva dal Dschember, Stüva Cotschna, Stüva da la Nona, Stüva Pitschna,
      Stüva Marenda, Stüva dal Furnel, Stüva Clera, Stüva Bainvgnieu, Zum Schlüssel, Zur Schmiede, Zum Dorfbrunnen,
      Zur Alten Wache, Zum Fuhrmann, Zur Waage, Zum Holzlöffel, Zur Brücke, Zum Kornhaus, Zur Säge, Zum Hirtenstab,
      Arvenstube, Jägerstube, Bauernstube, Zunftstube, Ratsstube, Weinstube Torkel, Chadafö, La Padella, La Tavlada,
      Il Sdun, La Chaminada, Tablà, Il Cuntschet, La Spaisa, Bun Appetit, Pan e Paintg, La Maisa`,
    categories: ['restaurant local', 'restaurant local game', 'restaurant local fondue', 'restaurant local'],
    tags: 'regional swiss',
    extras: 'garden family terrace parking quiet stepless vegetarian',
    prices: ['medium', 'low medium', 'medium'],
    hours: [...lunchAndDinner, '1-3 09:00-23:00; 4 closed; 5-7 09:00-23:00'],
    takesBookings: true,
    openings: textRows(`
A village inn with a tiled stove and a table for the regulars. | Eine Dorfbeiz mit Kachelofen und Stammtisch.
The parlour is panelled in stone pine and older than the railway. | Die Stube ist mit Arvenholz getäfert und älter als die Bahn.
The same family has been cooking here for three generations. | Hier kocht seit drei Generationen dieselbe Familie.
You eat in a former hay barn, at long tables of larch. | Gegessen wird in einem früheren Heustall, an langen Lärchentischen.
At noon the craftsmen of {village} eat here, in the evening everybody else. | Am Mittag essen hier die Handwerker von {village}, am Abend alle anderen.
Many of the recipes come from a notebook of 1920. | Viele Rezepte stammen aus einem Heft von 1920.
A small inn with a vaulted dining room and a short menu. | Ein kleines Gasthaus mit Gewölbe und kurzer Karte.
The kitchen cooks whatever the farms around {village} have in season. | Gekocht wird, was die Höfe rund um {village} gerade haben.
Thick walls, small windows and a warm bench by the stove. | Dicke Mauern, kleine Fenster und eine warme Ofenbank.
Carters used to stop here, and the portions have stayed the same. | Früher kehrten hier die Fuhrleute ein, und die Portionen sind geblieben.`),
  },
  restaurant: {
    names: `Restaurant Allegra, Restaurant Belvair, Restaurant Dorfplatz, Restaurant Mezdi, Restaurant Orion,
      Restaurant Schlossgarten, Restaurant Lärchenhof, Restaurant Kristall, Restaurant Passage, Restaurant Ova,
      Restaurant Pavillon, Restaurant Sonnenuhr, Restaurant Terrazza, Restaurant Weitblick, Restaurant Glashaus,
      Restaurant Cardun, Restaurant Primula, Restaurant Soldanella, Restaurant Föhn, Restaurant Kompass,
      Restaurant Remise, Restaurant Veranda, Restaurant Curuna, Restaurant Atelier, Restaurant Salvia,
      Restaurant Treffpunkt, Restaurant Vier Jahreszeiten, Restaurant Wintergarten, Tisch & Bank, Salz & Pfeffer,
      Kraut & Rüben, Messer & Gabel, Die Kantine, Das Esszimmer, Mittagstisch, Gute Stube`,
    categories: ['restaurant', 'restaurant grill', 'restaurant pasta', 'restaurant local fish'],
    tags: 'classic',
    extras: 'family terrace parking stepless wifi view central vegetarian gluten-free international',
    prices: ['medium', 'medium', 'low medium', 'medium high'],
    hours: lunchAndDinner,
    takesBookings: true,
    openings: textRows(`
A bright dining room with an open kitchen. | Ein heller Gastraum mit offener Küche.
The menu fits on one page and changes every month. | Die Karte passt auf eine Seite und wechselt jeden Monat.
A good choice in {village} when everybody wants something different. | Eine gute Adresse in {village}, wenn alle etwas anderes wollen.
A young team gives familiar dishes a lighter touch. | Ein junges Team kocht Vertrautes etwas leichter.
You are as welcome here in hiking boots as in a jacket. | Hier bist du in Wanderschuhen so willkommen wie im Jackett.
There are two dining rooms, a lively one and a quiet one. | Es gibt zwei Gasträume, einen lebhaften und einen ruhigen.
Bread, sauces and desserts are all home-made. | Brot, Saucen und Desserts entstehen alle im Haus.
The large round table seats twelve and is popular for birthdays. | Am grossen runden Tisch haben zwölf Platz, gern auch zum Geburtstag.`),
  },
  pizzeria: {
    names: `Pizzeria Forno Rosso, Pizzeria La Pala, Pizzeria Lucciola, Pizzeria Mezzaluna, Pizzeria Basilico,
      Pizzeria Il Camino, Pizzeria Due Laghi, Pizzeria La Brace, Pizzeria Girasole, Pizzeria Piazzetta,
      Pizzeria Farina, Pizzeria Il Passo, Pizzeria Pomodoro, Pizzeria Vulcano, Pizzeria La Ruota, Pizzeria Origano,
      Pizzeria Stella Alpina, Pizzeria Tre Cime, Pizzeria Al Ponte, Pizzeria Lievito, Pizzeria Fuorn, Pizzeria Rotonda`,
    categories: ['restaurant pizza', 'restaurant pizza pasta'],
    tags: 'takeaway italian',
    extras: 'family terrace parking central vegetarian gluten-free',
    prices: ['low', 'low medium'],
    hours: [...lunchAndDinner, '1-7 17:00-23:00'],
    openings: textRows(`
The dough rests for two days, the pizza bakes for ninety seconds. | Der Teig ruht zwei Tage, die Pizza backt neunzig Sekunden.
The wood-fired oven stands in the middle of the room. | Der Holzofen steht mitten im Raum.
A lively pizzeria where half of {village} meets on Sundays. | Eine lebhafte Pizzeria, in der sich am Sonntag halb {village} trifft.
Thin base, high crust and tomatoes from across the pass. | Dünner Boden, hoher Rand und Tomaten von jenseits des Passes.
A small pizzeria with checked tablecloths and quick service. | Eine kleine Pizzeria mit karierten Tischtüchern und flinkem Service.
From the counter you can watch the dough fly. | Von der Theke aus siehst du den Teig fliegen.`),
  },
  trattoria: {
    names: `Trattoria del Sole, Trattoria La Pergola, Trattoria Il Mattarello, Trattoria della Posta, Trattoria Nonna,
      Trattoria Il Cortile, Trattoria Al Mulino, Trattoria La Lanterna, Osteria del Borgo, Osteria Il Noce,
      Osteria La Botte, Osteria dei Monti, Osteria Salvia e Burro, Osteria Il Grillo, Grotto Castagna, Grotto Sasso,
      Cantinetta, La Spiga, Pastificio, Tavola Lunga`,
    categories: ['restaurant pasta', 'restaurant pasta fish', 'restaurant pasta grill'],
    tags: 'italian',
    extras: 'garden family terrace central vegetarian mediterranean',
    prices: ['medium', 'low medium'],
    hours: [...lunchAndDinner, ...dinner],
    takesBookings: true,
    openings: textRows(`
The pasta is rolled every morning, in the window. | Die Pasta wird jeden Morgen im Schaufenster ausgerollt.
A family from across the pass cooks here as they do at home. | Eine Familie von jenseits des Passes kocht hier wie daheim.
Ten tables, a blackboard and a wall full of wine bottles. | Zehn Tische, eine Schiefertafel und eine Wand voller Weinflaschen.
The bowls are put in the middle of the table, for sharing. | Die Schüsseln kommen zum Teilen in die Tischmitte.
An Italian evening in {village}, from the antipasti to the espresso. | Ein italienischer Abend in {village}, von den Antipasti bis zum Espresso.`),
  },
  fondue: {
    names: `Fonduestube Caquelon, Fonduestube Chalet, Fonduestube Alter Keller, Fonduestube Gondel, Chäshütte, Chäs-Stübli,
      Raclettestube Feuerstein, Raclettekeller, La Chaschöla, Il Chaschöl, Kupferkessi, Sennenstube, Chalet Muntogna,
      Zum Käselaib, Milchhüsli, Fondue-Stadel`,
    categories: ['restaurant fondue raclette', 'restaurant fondue chinoise', 'restaurant local fondue'],
    tags: 'swiss',
    extras: 'family parking quiet vegetarian regional',
    prices: ['medium'],
    hours: dinner,
    takesBookings: true,
    openings: textRows(`
A low wooden room that smells of cheese all year round. | Eine niedrige Holzstube, in der es das ganze Jahr nach Käse riecht.
The cheese comes from the dairy in Mundasch and ripens in the cellar. | Der Käse kommt aus der Käserei Mundasch und reift im eigenen Keller.
Whoever loses their bread in the pot pays the next round. | Wer sein Brot im Caquelon verliert, zahlt die nächste Runde.
You sit close together here, on benches with sheepskins. | Hier sitzt man eng beisammen, auf Bänken mit Schaffellen.
Jackets are best left in the cloakroom: the whole room eats cheese. | Die Jacke lässt du besser in der Garderobe: Die ganze Stube isst Käse.
Twelve tables, twelve pots and a window that is always steamed up. | Zwölf Tische, zwölf Caquelons und ein Fenster, das immer beschlagen ist.
A former cheese cellar with thick walls and long candles. | Ein früherer Käsekeller mit dicken Mauern und langen Kerzen.
Between the pots stand pickles, potatoes and black tea, as in {village} at home. | Zwischen den Pfannen stehen Essiggurken, Kartoffeln und Schwarztee, wie in {village} daheim.`),
  },
  grill: {
    names: `Grill Glut, Grill La Brasca, Grill Feuerring, Grill Kohle & Salz, Grill Il Fö, Steakhouse Weide,
      Steakhouse Stier, Steakhouse Hochland, Metzgerstube, Räucherkammer, Rôtisserie du Parc, Burgerwerkstatt,
      Zum Spiess, Asado Alpino`,
    categories: ['restaurant grill', 'restaurant grill game'],
    extras: 'terrace parking stepless no-pets international regional',
    prices: ['medium high', 'medium'],
    hours: [...dinner, '1-7 11:30-14:00 18:00-22:00'],
    takesBookings: true,
    openings: textRows(`
Everything here is cooked over beech embers. | Hier kommt alles über die Buchenglut.
The cattle graze above {village}, and the meat is aged on the premises. | Die Rinder weiden oberhalb von {village}, das Fleisch reift im Haus.
You choose your cut at the counter, and it is weighed in front of you. | Du wählst dein Stück an der Theke, gewogen wird vor deinen Augen.
A former smithy whose forge is now the grill. | Eine frühere Schmiede, deren Esse heute der Grill ist.`),
  },
  fish: {
    names: `Fischerstube, Zum Bootshaus, Ustaria dal Pes-chader, La Litgiva, Seerestaurant Anker, Seerestaurant Welle,
      Zur Reuse, La Barchetta, Fischbeiz Netz, Al Lej`,
    categories: ['restaurant fish', 'restaurant local fish'],
    tags: 'view',
    extras: 'terrace garden parking quiet regional',
    prices: ['medium', 'medium high'],
    hours: lunchAndDinner,
    takesBookings: true,
    stands: 'by the lake',
    openings: textRows(`
What the boats bring in the morning is on the board at noon. | Was die Boote am Morgen bringen, steht am Mittag auf der Tafel.
A fish restaurant with its own smokehouse. | Ein Fischrestaurant mit eigener Räucherei.
Old nets and oars hang from the ceiling. | An der Decke hängen alte Netze und Ruder.
The landlord fishes the lake at {village} himself, in winter through the ice. | Der Wirt fischt selbst im See bei {village}, im Winter durchs Eis.`),
  },
  gourmet: {
    names: `Essenza, Sieben Gänge, Altezza, Flur, La Perla Naira, Wurzelwerk, Cuschina Fina, Salon Lärche, Nivo,
      Tafelsilber, Glatsch & Fö, Le Sommet`,
    categories: ['restaurant gourmet', 'restaurant gourmet fish', 'restaurant gourmet game'],
    tags: 'no-pets',
    extras: 'parking stepless view quiet vegetarian french regional',
    prices: ['high'],
    hours: ['1-2 closed; 3-7 18:30-23:00', '1 closed; 2-6 19:00-23:30; 7 closed'],
    takesBookings: true,
    stands: 'in the larger villages',
    openings: textRows(`
Five or seven courses at eight tables; please allow the whole evening. | Fünf oder sieben Gänge an acht Tischen; nimm dir den ganzen Abend Zeit.
The kitchen uses only what grows, grazes or swims in the mountains. | Die Küche verwendet nur, was in den Bergen wächst, weidet oder schwimmt.
The cooks bring each course to the table themselves. | Die Köchinnen und Köche bringen jeden Gang selbst an den Tisch.
White linen, candlelight and a cellar of six hundred wines. | Weisses Leinen, Kerzenlicht und ein Keller mit sechshundert Weinen.
A small dining room with an open kitchen and one sitting an evening. | Ein kleiner Speisesaal mit offener Küche, der am Abend nur einmal besetzt wird.
The menu tells of the valley, from the lake to the highest pasture. | Das Menü erzählt vom Tal, vom See bis zur obersten Weide.`),
  },
  brasserie: {
    names:
      'Brasserie du Lac, Brasserie Belle Époque, Brasserie Le Zinc, Brasserie des Alpes, Le Petit Comptoir, Brasserie Lumière',
    categories: ['restaurant brasserie'],
    tags: 'all-day french',
    extras: 'terrace central wifi stepless',
    prices: ['medium', 'medium high'],
    hours: ['1-7 11:00-23:00', '1-6 10:00-23:30; 7 10:00-22:00'],
    takesBookings: true,
    stands: 'in the larger villages',
    openings: textRows(`
Mirrors, red benches and waiters in long aprons. | Spiegel, rote Bänke und Kellner in langen Schürzen.
A brasserie in a dining hall of 1905. | Eine Brasserie in einem Speisesaal von 1905.
Come for a glass at the counter or for three courses. | Komm auf ein Glas an den Tresen oder für drei Gänge.`),
  },
  asian: {
    names: `Lotus, Bambus, Ingwer, Zitronengras, Roter Drache, Wok am Berg, Ramen-Stube, Kirschblüte, Sushi Yuki,
      Koriander, Himalaya Kitchen, Mekong`,
    categories: ['restaurant', 'restaurant fish'],
    tags: 'takeaway asian',
    extras: 'central no-pets vegetarian vegan sushi',
    prices: ['medium', 'low medium'],
    hours: [...lunchAndDinner, ...dinner],
    dishes: dishList(
      'ramen; green curry; dumplings; fried noodles; sushi with char; summer rolls; crispy duck',
      'Ramen; grünes Curry; Teigtaschen; gebratene Nudeln; Sushi mit Saibling; Sommerrollen; knusprige Ente',
    ),
    stands: 'in the larger villages',
    openings: textRows(`
Asian cooking with vegetables and fish from the mountains. | Asiatische Küche mit Gemüse und Fisch aus den Bergen.
The broth simmers from early morning. | Die Brühe köchelt seit dem frühen Morgen.
You decide how hot it gets, on a scale of one to five. | Wie scharf es wird, bestimmst du, von eins bis fünf.
From the counter you look straight into the woks. | Vom Tresen schaust du direkt in die Woks.`),
  },
  wholefood: {
    names: 'Grünzeug, Gerste & Co., Wildkraut, La Verdüra, Keimling, Gartenküche, Rande, Bergkorn',
    categories: ['restaurant wholefood', 'cafe wholefood'],
    tags: 'vegetarian gluten-free vegan',
    extras: 'takeaway garden family wifi regional',
    prices: ['low medium', 'medium'],
    hours: ['1-6 09:00-21:30; 7 closed', '1 closed; 2-7 11:00-22:00'],
    openings: textRows(`
Grain and vegetables fill the plates here. | Hier füllen Getreide und Gemüse die Teller.
The vegetables come from the highest market garden in the canton. | Das Gemüse kommt aus der höchsten Gärtnerei im Kanton.
A bright room with many plants and a buffet that changes daily. | Ein heller Raum mit vielen Pflanzen und täglich neuem Buffet.`),
  },
  cafe: {
    names: `Café Bun Di, Café Zimtstern, Café Milchkanne, Café Lesezeichen, Café Sonnenseite, Café Mokka, Café Wolke,
      Café Alte Apotheke, Café Fensterplatz, Café Zuckerhut, Café Anemone, Café Dorfgespräch, Café Postkarte,
      Café Schneeflocke, Café Tazza, Café Nusskern, Café Hagebutte, Café Kaffeemühle, Café Pendüla, Café Holunder,
      Café Frühaufsteher, Café Plazzetta, Café Silberlöffel, Café Randulina, Café Merlo, Café Pause, Café Chardun,
      Konditorei Dutsch, Konditorei Baiser, Konditorei Mandelbaum, Konditorei Praliné, Furnaria Pan Frais-ch,
      Furnaria Sejel, Furnaria dal Cumün, Furnaria Spia, Bäckerei-Café Kruste, Bäckerei-Café Sauerteig,
      Rösterei Höhenluft, Rösterei Bohne, Tea Room Belvedere, Tea Room Melisse, Bistro Zwischenhalt, Bistro Cantun,
      Bistro Velo, Bistro Galerie, Bistro Marenda, Gelateria Neve, Chocolaterie Cacau`,
    categories: ['cafe', 'cafe snacks', 'cafe'],
    extras: 'takeaway garden family terrace wifi stepless central',
    prices: ['low', 'low', 'low medium'],
    hours: [
      '1-6 07:00-18:30; 7 08:00-17:00',
      '1-7 08:00-18:00',
      '1 closed; 2-7 08:30-18:00',
      '1-2 07:30-18:00; 3 closed; 4-7 07:30-18:00',
      '1-7 09:00-21:30',
    ],
    openings: textRows(`
It smells of fresh baking here from early in the morning. | Hier riecht es schon frühmorgens nach frischem Gebäck.
A small café with newspapers, a sofa and a long cake counter. | Ein kleines Café mit Zeitungen, Sofa und langer Kuchenvitrine.
Breakfast is served until three in the afternoon. | Frühstück gibt es bis drei Uhr nachmittags.
This is where {village} meets for morning coffee. | Hier trifft sich {village} zum Morgenkaffee.
The coffee is roasted in the valley, the milk comes from next door. | Der Kaffee wird im Tal geröstet, die Milch kommt von nebenan.
Through a window you can watch the bakers at work. | Durch ein Fenster schaust du in die Backstube.
No two cups are alike here, and no two chairs. | Keine Tasse gleicht hier der anderen, und kein Stuhl.
A good place for a rainy afternoon, with books and board games. | Ein guter Ort für Regennachmittage, mit Büchern und Brettspielen.
The shop fittings date from 1930, and so do some recipes. | Die Ladeneinrichtung ist von 1930, manches Rezept auch.
Here you can fill your flask with tea before a tour. | Vor der Tour kannst du hier deine Thermosflasche mit Tee füllen lassen.`),
  },
  snack: {
    names: `Imbiss Boxenstopp, Imbiss Zwischendurch, Imbiss Heisse Kiste, Imbiss Rucksack, Kiosk Marendin, Kiosk Drehkreuz,
      Kiosk Wegzehrung, Suppenküche, Wurststand Senf, Crêperie Dünn & Rund, Panini-Bar Presto, Brotzeit, Falafel-Hüsli,
      Burger-Bus, Pommes-Bude, Znüni-Egge, Tartine, Take-away Svelt`,
    categories: ['snacks'],
    tags: 'takeaway self-service',
    extras: 'family central all-day vegetarian',
    prices: ['low'],
    hours: [
      '1-7 10:00-19:00',
      '1-6 11:00-21:30; 7 closed',
      '1-4 11:00-22:00; 5-6 11:00-23:30; 7 12:00-22:00',
    ],
    openings: textRows(`
A hatch, four high tables and hardly any waiting. | Eine Durchreiche, vier Stehtische und kaum Wartezeit.
For when you are hungry and have little time. | Für den Hunger zwischendurch.
You may come in with ski boots or muddy shoes. | Hier darfst du auch mit Skischuhen oder dreckigen Sohlen herein.
Quick, fresh and easy on the holiday budget. | Schnell, frisch und gut für die Ferienkasse.
The schoolchildren of {village} swear by it. | Die Schulkinder von {village} schwören darauf.`),
  },
  bar: {
    names: `Bar Nachteule, Bar Eiszapfen, Bar Letzte Bahn, Bar Lampion, Bar Tschinch, Bar Steigfell, Bar Mezzanot,
      Bar Karabiner, Bar Zwielicht, Bar Funken, Bar Glüschina, Bar Talstation, Bar Schwarzeis, Bar Plattenteller,
      Bar Viva, Bar Feierabend, Bar Sternschnuppe, Bar Höhenmeter, Bar Tramunt, Bar Seilschaft, Kaminbar, Kellerbar Tschler,
      Weinbar Zapfen, Weinbar Magnum, Weinbar Rebstock, Vinoteca Üja, Enoteca Il Calice, Braustube Hopfen,
      Bieraria Alpina, Pub The Marmot, Pub Old Sledge, Pub The Rope, Whiskybar Fass, Cocktailbar Wacholder,
      Lounge Samt, Lounge Polarlicht, Apérobar Sechs Uhr, Billardbar Kreide`,
    categories: ['bar', 'bar snacks', 'bar'],
    extras: 'terrace wifi central no-pets roof piano fumoir',
    prices: ['medium', 'low medium', 'medium'],
    hours: [
      '1-7 16:00-23:59',
      '1-4 17:00-23:30; 5-6 17:00-02:00; 7 17:00-23:00',
      '1 closed; 2-7 18:00-01:00',
      '1-7 15:00-23:00',
    ],
    drinks: true,
    openings: textRows(`
The counter is cut from a single larch. | Der Tresen ist aus einer einzigen Lärche geschnitten.
Deep armchairs, an open fire and music that lets you talk. | Tiefe Sessel, ein offenes Feuer und Musik, bei der man reden kann.
Guides, ski instructors and guests meet here after the day outside. | Nach dem Tag draussen treffen sich hier Bergführer, Skilehrerinnen und Gäste.
Candles, dark wood and a wall full of bottles. | Kerzen, dunkles Holz und eine Wand voller Flaschen.
The music comes from records, and requests are welcome. | Die Musik kommt von Schallplatten, und du darfst dir etwas wünschen.
A small bar where you soon get talking to the next table. | Eine kleine Bar, in der man rasch mit dem Nebentisch ins Gespräch kommt.
On Fridays a band from the valley plays. | Am Freitag spielt eine Band aus dem Tal.
The walls are hung with old photographs of {village}. | An den Wänden hängen alte Fotografien von {village}.
Darts, table football and the big matches on a screen. | Darts, Töggelikasten und die grossen Spiele auf Leinwand.
Every drink comes with something small from the kitchen. | Zu jedem Glas gibt es etwas Kleines aus der Küche.`),
  },
  club: {
    names: 'Club Lawine, Club Sternwarte, Club Unterholz, Dancing Firn, Club Not',
    categories: ['bar club'],
    tags: 'no-pets',
    extras: 'central fumoir',
    prices: ['medium high', 'medium'],
    hours: ['1-3 closed; 4-6 22:00-04:00; 7 closed', '1-2 closed; 3-7 21:00-03:00'],
    drinks: true,
    stands: 'in the larger villages',
    openings: textRows(`
The dance floor fills up after midnight; admission from 18. | Die Tanzfläche füllt sich nach Mitternacht; Eintritt ab 18.
Different DJs every weekend, in a former cold store. | Jedes Wochenende andere DJs, in einem früheren Kühlkeller.
Hits on the upper floor, house on the lower one. | Oben laufen Hits, unten läuft House.`),
  },
  mountain: {
    names: `Bergrestaurant Sonnendeck, Bergrestaurant Gratblick, Bergrestaurant Adlerhorst, Bergrestaurant Steinmann,
      Bergrestaurant Wetterfahne, Bergrestaurant Muntanella, Bergrestaurant Sur Nüvlas, Bergrestaurant Wächte,
      Bergrestaurant Horizont, Bergrestaurant Crap Alv, Bergrestaurant Pulverschnee, Bergrestaurant Vista,
      Berghaus Schneefink, Berghaus Alpenklee, Berghaus Murmel, Berghaus Granit, Berghaus Mittagshorn, Berghaus Ventun,
      Tegia Cotschna, Tegia dal Sulagl, Tegia Nova, Gipfelstube, Pistenbeizli, Panoramastube, Baita Genziana,
      Baita del Vento, Sonnenhütte, Wildheuerhütte, Stiva Ota`,
    categories: ['restaurant mountain', 'mountain local', 'mountain snacks', 'restaurant mountain local'],
    tags: 'terrace view railway',
    extras: 'self-service family all-day vegetarian swiss',
    prices: ['medium', 'low medium'],
    hours: ['1-7 09:00-16:30', '1-7 08:30-16:00', '1-7 09:30-16:00'],
    stands: 'on the mountain',
    openings: textRows(`
A mountain restaurant high above {village}, with deckchairs in front of the door. | Ein Bergrestaurant hoch über {village}, mit Liegestühlen vor der Tür.
In winter the slope passes the door, in summer the hiking trail. | Im Winter führt die Piste an der Tür vorbei, im Sommer der Wanderweg.
Everything but the spring water comes up on the first ride of the day. | Ausser dem Quellwasser kommt alles mit der ersten Fahrt herauf.
It gets busy at noon; before half past eleven you have the pick of the tables. | Am Mittag wird es voll; vor halb zwölf hast du die freie Tischwahl.
A house of stone and larch, with a stove for wet gloves. | Ein Haus aus Stein und Lärche, mit einem Ofen für nasse Handschuhe.
A telescope stands by the door, mostly pointed at ibex. | Bei der Tür steht ein Fernrohr, meist auf Steinböcke gerichtet.
The first guests come for breakfast, the last for a coffee before the way down. | Die ersten Gäste kommen zum Frühstück, die letzten auf einen Kaffee vor dem Heimweg.`),
  },
  hut: {
    names: '',
    categories: [],
    extras: '',
    prices: [],
    hours: [],
    openings: textRows(`
In summer the dairy farmers serve guests at a few tables in front of the hut. | Im Sommer bewirten die Älpler ihre Gäste an ein paar Tischen vor der Hütte.
An alp above {village}, open for as long as the cows are up. | Eine Alp oberhalb von {village}, offen, solange die Kühe oben sind.
The cooking is done on a wood stove; please bring cash. | Gekocht wird auf dem Holzherd; bitte nimm Bargeld mit.`),
  },
} satisfies Record<string, Kind>

/**
 * The union of the keys above, 'inn' | 'restaurant' | 'pizzeria' and so on up to 'hut', so a new
 * entry in the table extends it without a change here. This works because the table is checked
 * with satisfies: annotated as Record<string, Kind> instead, its keys would widen to string and a
 * misspelt kind would compile. The kind column in listedHouses.ts is text inside a template
 * string, which the compiler does not compare with this type. Whoever renames a key has to search
 * those rows as well.
 */
export type KindName = keyof typeof kinds
