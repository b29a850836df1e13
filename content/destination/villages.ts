/*
 * Holds the fixed data of the villages in one valley and gives typed access to it by id. The
 * object literal is the single source: the id type is taken from its keys at compile time, and the
 * id list is read from the same keys once, when the module loads. A caller takes an id from that
 * list, or writes one the compiler accepts, and hands it to the lookup to get the full record.
 * Nothing is copied or frozen, so every importer shares the same records, and a change made
 * through one reference shows up everywhere. The order of the entries carries meaning and passes
 * into the id list.
 */
import type { Texts } from '../records/texts'
import type { Position } from './geo'

/**
 * A record does not contain its own id, which exists only as the key in the table below. Code that
 * needs both has to carry the id along with the record, because going back from the name fails for
 * some villages: 'Ardüna' is filed under arduena and 'Plan Sulèr' under 'plan-suler'. The fields
 * without a question mark must be filled in for each new village, otherwise the table no longer
 * compiles.
 */
export interface Village {
  /**
   * The spelling for display, with accents and spaces, such as 'Punt Marola'; it does not serve as
   * a key. The sentences in the three text lists contain the name written out in both languages,
   * not through a placeholder. Renaming a village therefore means editing those strings by hand as
   * well, since the compiler cannot notice one that still has the old name.
   */
  name: string
  /**
   * Kept as a string although it consists of digits, since it is a label and not a quantity. It
   * does not follow the order of the table: Talvero has 7570, the lowest, but stands fourth, after
   * 7571, 7572 and 7573. In the present entries its last three digits turn up again in the
   * telephone number, 7571 beside 571 for instance, but the two are typed in separately, so a
   * correction to one does not reach the other.
   */
  zip: string
  /**
   * A plain number that can be compared and sorted, but sorting by it does not give the order down
   * the valley. Giavrina comes first with 1809, while Talvero, three places further down, has
   * 1822, and Selvarun with 1805 follows Mundasch with 1738. Code that needs the valley order has
   * to use the order of the table instead.
   */
  altitude: number
  /**
   * Written only where it is true and otherwise left out, so for the other villages the value is
   * undefined and not false. Test it for truth; a comparison with false would match none of the
   * present entries. It is independent of the bus flag below: Talvero has this one without the
   * other, while Giavrina, Arvetta and Crestavel have both.
   */
  byTheLake?: boolean
  /** No train goes there. */
  byBus?: boolean
  /**
   * Longitude comes first and latitude second, as in [9.7562, 46.4263] for Giavrina. Both numbers
   * are plain decimals, so a swapped pair would still compile and would only show as a village in
   * the wrong place. Neither number rises steadily through the table: Selvarun at 9.9003 is
   * followed by Punt Marola at 9.8731.
   */
  position: Position
  /** The number of its station in the timetable. */
  stationId: string
  /**
   * A separate identifier from the station number and not interchangeable with it, though both are
   * strings and the compiler would accept one in place of the other. In the present entries the
   * two count upwards together, 8599101 beside 'oda-commune-4101' and 8599112 beside
   * 'oda-commune-4112', but each is written out by hand and neither is worked out from the other.
   */
  communeId: string
  /** The municipality's telephone number; its mail and web address follow from the name. */
  phone: string
  /** Whole sentences about the village, each able to stand alone, all year round or in one season. */
  about: Texts[]
  /**
   * Sentences that hold only in the warm season; those that name a month here name one from June
   * to September. Many name no season at all, such as the Thursday market in Talvero, so being in
   * this list is the only sign that they are seasonal. Merging the lists would lose that. As in
   * the other two lists, each entry is a pair with English first and German second, and the two
   * halves have to be changed together.
   */
  summer: Texts[]
  /**
   * The counterpart for the cold season, where the months named lie between December and March.
   * Here too the list itself often carries the season: that sledges are for hire at the station in
   * Mundasch says nothing about winter in its own words. A sentence that is true on any date
   * belongs in the general list above, which can be drawn on whatever the season.
   */
  winter: Texts[]
}

/** From the head of the valley downwards. */
export const villages = {
  giavrina: {
    name: 'Giavrina',
    zip: '7571',
    altitude: 1809,
    byTheLake: true,
    byBus: true,
    position: [9.7562, 46.4263],
    stationId: '8599101',
    communeId: 'oda-commune-4101',
    phone: '+41 00 571 10 00',
    about: [
      [
        'Giavrina is the last village before the pass; after it come only alps and the road south.',
        'Giavrina ist das letzte Dorf vor dem Pass; danach kommen nur noch Alpen und die Strasse nach Süden.',
      ],
      [
        'There is no through traffic in the lanes of Giavrina; cars stay at the edge of the village.',
        'In den Gassen von Giavrina gibt es keinen Durchgangsverkehr; die Autos bleiben am Dorfrand.',
      ],
      [
        'On the square in Giavrina stand two fountains, one for people and one for horses.',
        'Am Platz in Giavrina stehen zwei Brunnen, einer für Menschen und einer für Pferde.',
      ],
    ],
    summer: [
      [
        'Towards noon the wind rises on the lake at Giavrina, and the surfers set off.',
        'Gegen Mittag kommt auf dem See bei Giavrina Wind auf, und die Surfer legen los.',
      ],
      [
        'In August the village band plays on the square in Giavrina on Wednesday evenings.',
        'Im August spielt am Mittwochabend die Dorfmusik auf dem Platz in Giavrina.',
      ],
    ],
    winter: [
      [
        'In winter horse sleighs leave from Giavrina for the side valley.',
        'Im Winter fahren von Giavrina Pferdeschlitten ins Seitental.',
      ],
      [
        'The cross-country tracks begin right behind the last houses of Giavrina.',
        'Die Loipen beginnen gleich hinter den letzten Häusern von Giavrina.',
      ],
    ],
  },
  arvetta: {
    name: 'Arvetta',
    zip: '7572',
    altitude: 1802,
    byTheLake: true,
    byBus: true,
    position: [9.7941, 46.4592],
    stationId: '8599102',
    communeId: 'oda-commune-4102',
    phone: '+41 00 572 10 00',
    about: [
      [
        'Arvetta stands on the strip of land between two lakes.',
        'Arvetta steht auf dem Landstreifen zwischen zwei Seen.',
      ],
      [
        'The boatyard in Arvetta still builds flat boats of larch wood.',
        'Die Werft in Arvetta baut noch flache Boote aus Lärchenholz.',
      ],
      [
        'In Arvetta it is never more than five minutes to the water.',
        'In Arvetta sind es nie mehr als fünf Minuten bis ans Wasser.',
      ],
    ],
    summer: [
      [
        'In July and August the surf school in Arvetta gives trial lessons every morning.',
        'Im Juli und August gibt die Surfschule in Arvetta jeden Morgen Schnupperstunden.',
      ],
      [
        'The campsite in Arvetta has a small beach that is open to everybody.',
        'Der Campingplatz in Arvetta hat einen kleinen Strand, der allen offen steht.',
      ],
    ],
    winter: [
      [
        'In January the ice at Arvetta is cleared for skating, if the weather allows it.',
        'Im Januar wird das Eis bei Arvetta zum Schlittschuhlaufen geräumt, wenn das Wetter es zulässt.',
      ],
      [
        'In winter there is a bus from Arvetta to the cable car every half hour.',
        'Im Winter fährt von Arvetta jede halbe Stunde ein Bus zur Seilbahn.',
      ],
    ],
  },
  crestavel: {
    name: 'Crestavel',
    zip: '7573',
    altitude: 1798,
    byTheLake: true,
    byBus: true,
    position: [9.8172, 46.4721],
    stationId: '8599103',
    communeId: 'oda-commune-4103',
    phone: '+41 00 573 10 00',
    about: [
      [
        'From Crestavel the cable car takes a quarter of an hour to the glacier on Corn Furà.',
        'Von Crestavel fährt die Seilbahn in einer Viertelstunde zum Gletscher am Corn Furà.',
      ],
      [
        'South of Crestavel there are meadows with horses; the riding school is open all year.',
        'Südlich von Crestavel liegen Pferdeweiden; die Reitschule ist das ganze Jahr offen.',
      ],
      [
        'Of all the villages by the lakes, Crestavel keeps the evening sun longest.',
        'Von allen Dörfern an den Seen hat Crestavel am längsten Abendsonne.',
      ],
    ],
    summer: [
      [
        'In Crestavel there is a lawn by the lake where you can swim free of charge.',
        'In Crestavel gibt es am See eine Wiese, wo man gratis baden kann.',
      ],
      [
        'On Saturday mornings farmers sell vegetables and cheese by the church in Crestavel.',
        'Am Samstagmorgen verkaufen Bauern bei der Kirche in Crestavel Gemüse und Käse.',
      ],
    ],
    winter: [
      [
        'In winter the ski slope ends at the edge of Crestavel.',
        'Im Winter endet die Piste am Dorfrand von Crestavel.',
      ],
      [
        'On Thursdays the nursery slope in Crestavel is lit until nine.',
        'Am Donnerstag ist der Übungshang in Crestavel bis neun Uhr beleuchtet.',
      ],
    ],
  },
  talvero: {
    name: 'Talvero',
    zip: '7570',
    altitude: 1822,
    byTheLake: true,
    position: [9.8387, 46.4972],
    stationId: '8599104',
    communeId: 'oda-commune-4104',
    phone: '+41 00 570 10 00',
    about: [
      [
        'Talvero grew around a mineral spring; you can still taste the water at the fountain by the baths.',
        'Talvero ist um eine Mineralquelle gewachsen; am Brunnen beim Bad kann man das Wasser noch immer probieren.',
      ],
      [
        'In Talvero an escalator leads from the lake to the upper town.',
        'In Talvero führt eine Rolltreppe vom See ins Oberdorf.',
      ],
      [
        'The clock tower of Talvero is five minutes fast, so that nobody misses the train.',
        'Die Turmuhr von Talvero geht fünf Minuten vor, damit niemand den Zug verpasst.',
      ],
    ],
    summer: [
      [
        'On Thursdays there is a market on the school square in Talvero.',
        'Am Donnerstag ist auf dem Schulplatz in Talvero Markt.',
      ],
      [
        'On Tuesday evenings there is a concert in the pavilion by the lake in Talvero.',
        'Am Dienstagabend gibt es im Pavillon am See in Talvero ein Konzert.',
      ],
    ],
    winter: [
      [
        'In February there are horse races on the frozen lake below Talvero.',
        'Im Februar finden auf dem gefrorenen See unterhalb von Talvero Pferderennen statt.',
      ],
      [
        'The ice rink in Talvero is open until ten in the evening.',
        'Das Eisfeld in Talvero ist bis zehn Uhr abends offen.',
      ],
    ],
  },
  mundasch: {
    name: 'Mundasch',
    zip: '7574',
    altitude: 1738,
    position: [9.8574, 46.5122],
    stationId: '8599105',
    communeId: 'oda-commune-4105',
    phone: '+41 00 574 10 00',
    about: [
      [
        'Mundasch has more hours of sunshine than any other village in the valley.',
        'Mundasch hat mehr Sonnenstunden als jedes andere Dorf im Tal.',
      ],
      [
        'The dairy in Mundasch sells cheese from five alps.',
        'Die Käserei in Mundasch verkauft Käse von fünf Alpen.',
      ],
      [
        'In the old lane of Mundasch every front door has a colour of its own.',
        'In der alten Gasse von Mundasch hat jede Haustür ihre eigene Farbe.',
      ],
    ],
    summer: [
      [
        'Above Mundasch the steep meadows are still mown by hand.',
        'Oberhalb von Mundasch werden die steilen Wiesen noch von Hand gemäht.',
      ],
      [
        'At the edge of Mundasch there is a short bike track for children.',
        'Am Dorfrand von Mundasch gibt es eine kurze Bikepiste für Kinder.',
      ],
    ],
    winter: [
      [
        'On the natural ice rink in Mundasch guests may join in the curling.',
        'Auf dem Natureisfeld in Mundasch dürfen Gäste beim Curling mitspielen.',
      ],
      [
        'In Mundasch sledges are for hire at the station.',
        'In Mundasch kann man am Bahnhof Schlitten mieten.',
      ],
    ],
  },
  selvarun: {
    name: 'Selvarun',
    zip: '7575',
    altitude: 1805,
    position: [9.9003, 46.4941],
    stationId: '8599106',
    communeId: 'oda-commune-4106',
    phone: '+41 00 575 10 00',
    about: [
      [
        'Selvarun is the village of the mountain guides; their office is on the main street.',
        'Selvarun ist das Dorf der Bergführer; ihr Büro liegt an der Hauptstrasse.',
      ],
      [
        'From the upper street in Selvarun you see the glacier on Piz Tamberla.',
        'Von der oberen Strasse in Selvarun sieht man den Gletscher am Piz Tamberla.',
      ],
      [
        'The climbing hall in Selvarun is open every day, for beginners too.',
        'Die Kletterhalle in Selvarun ist jeden Tag offen, auch für Anfänger.',
      ],
    ],
    summer: [
      [
        'In June the gorge behind Selvarun is loud with meltwater.',
        'Im Juni rauscht in der Schlucht hinter Selvarun das Schmelzwasser.',
      ],
      [
        'In summer guided tours to the glacier leave from Selvarun every morning.',
        'Im Sommer starten in Selvarun jeden Morgen geführte Touren zum Gletscher.',
      ],
    ],
    winter: [
      [
        'In January people come to Selvarun to climb the frozen gorge.',
        'Im Januar kommen die Eiskletterer in die gefrorene Schlucht bei Selvarun.',
      ],
      [
        'In Selvarun the cross-country tracks begin next to the station.',
        'In Selvarun beginnen die Loipen neben dem Bahnhof.',
      ],
    ],
  },
  'punt-marola': {
    name: 'Punt Marola',
    zip: '7576',
    altitude: 1709,
    position: [9.8731, 46.5341],
    stationId: '8599107',
    communeId: 'oda-commune-4107',
    phone: '+41 00 576 10 00',
    about: [
      [
        'In Punt Marola two railway lines meet, and the trains wait for each other.',
        'In Punt Marola treffen sich zwei Bahnlinien, und die Züge warten aufeinander.',
      ],
      [
        'The covered bridge in Punt Marola is three hundred years old and still in use.',
        'Die gedeckte Brücke in Punt Marola ist dreihundert Jahre alt und noch in Gebrauch.',
      ],
      [
        'During the week the whole valley does its shopping in Punt Marola.',
        'Unter der Woche kauft das ganze Tal in Punt Marola ein.',
      ],
    ],
    summer: [
      [
        'On the first Saturday of the month there is a flea market by the covered bridge in Punt Marola.',
        'Am ersten Samstag im Monat ist bei der gedeckten Brücke in Punt Marola Flohmarkt.',
      ],
      [
        'On hot days the gravel bank by the river in Punt Marola is a good place for a break.',
        'An heissen Tagen ist die Kiesbank am Fluss in Punt Marola ein guter Platz für eine Pause.',
      ],
    ],
    winter: [
      ['Two toboggan runs end in Punt Marola.', 'In Punt Marola enden zwei Schlittelwege.'],
      [
        'In winter the funicular in Punt Marola runs until ten in the evening.',
        'Im Winter fährt die Standseilbahn in Punt Marola bis zehn Uhr abends.',
      ],
    ],
  },
  vezzalia: {
    name: 'Vezzalia',
    zip: '7577',
    altitude: 1702,
    position: [9.8902, 46.5512],
    stationId: '8599108',
    communeId: 'oda-commune-4108',
    phone: '+41 00 577 10 00',
    about: [
      [
        'In Vezzalia three workshops plane, carve and saw stone pine; you smell it in the street.',
        'In Vezzalia hobeln, schnitzen und sägen drei Werkstätten Arvenholz; man riecht es auf der Strasse.',
      ],
      [
        'Of the eleven mills in Vezzalia one still turns, on Wednesdays.',
        'Von den elf Mühlen in Vezzalia dreht sich eine noch, am Mittwoch.',
      ],
      [
        'Behind Vezzalia begins a side valley without a road.',
        'Hinter Vezzalia beginnt ein Seitental ohne Strasse.',
      ],
    ],
    summer: [
      [
        'In June the meadows around Vezzalia are yellow with globeflowers.',
        'Im Juni sind die Wiesen rund um Vezzalia gelb von Trollblumen.',
      ],
      [
        'In summer the carvers in Vezzalia work outdoors, and you may watch.',
        'Im Sommer arbeiten die Schnitzer in Vezzalia draussen, und man darf zuschauen.',
      ],
    ],
    winter: [
      [
        'In winter there are carving courses in Vezzalia on Tuesday evenings.',
        'Im Winter gibt es in Vezzalia am Dienstagabend Schnitzkurse.',
      ],
      [
        'There is no ski lift in Vezzalia, and that makes it quiet in winter.',
        'In Vezzalia gibt es keinen Skilift, darum ist es im Winter ruhig.',
      ],
    ],
  },
  arduena: {
    name: 'Ardüna',
    zip: '7578',
    altitude: 1689,
    position: [9.9213, 46.5781],
    stationId: '8599109',
    communeId: 'oda-commune-4109',
    phone: '+41 00 578 10 00',
    about: [
      [
        'The houses in Ardüna are decorated with sgraffito: fish, suns and sea monsters.',
        'Die Häuser in Ardüna sind mit Sgraffiti verziert: Fische, Sonnen und Seeungeheuer.',
      ],
      [
        'In Ardüna a stone bridge joins the two halves of the village.',
        'In Ardüna verbindet eine Steinbrücke die beiden Dorfhälften.',
      ],
      [
        'Ardüna is popular with families because it is flat and everything is close together.',
        'Ardüna ist bei Familien beliebt, weil es flach ist und alles nahe beieinander liegt.',
      ],
    ],
    summer: [
      [
        'In summer children play on the gravel bank in Ardüna.',
        'Im Sommer spielen die Kinder auf der Kiesbank in Ardüna.',
      ],
      [
        'On Fridays there is a guided walk to the decorated houses of Ardüna.',
        'Am Freitag gibt es eine Führung zu den verzierten Häusern von Ardüna.',
      ],
    ],
    winter: [
      [
        'The forest road above Ardüna is a toboggan run from December to March.',
        'Die Forststrasse oberhalb von Ardüna ist von Dezember bis März ein Schlittelweg.',
      ],
      [
        'In winter the school meadow in Ardüna is a nursery slope for the smallest.',
        'Im Winter ist die Schulwiese in Ardüna ein Übungshang für die Kleinsten.',
      ],
    ],
  },
  tschanova: {
    name: 'Tschanova',
    zip: '7579',
    altitude: 1684,
    position: [9.9384, 46.5897],
    stationId: '8599110',
    communeId: 'oda-commune-4110',
    phone: '+41 00 579 10 00',
    about: [
      [
        'Tschanova has three hundred inhabitants and two choirs.',
        'Tschanova hat dreihundert Einwohner und zwei Chöre.',
      ],
      [
        'In the middle of Tschanova stands a long wooden trough with spring water.',
        'Mitten in Tschanova steht ein langer Holztrog mit Quellwasser.',
      ],
      [
        'In the old school house in Tschanova there are exhibitions by people from the valley.',
        'Im alten Schulhaus in Tschanova gibt es Ausstellungen von Leuten aus dem Tal.',
      ],
    ],
    summer: [
      [
        'The open-air pool in Tschanova is heated with wood from the village forest.',
        'Das Freibad in Tschanova wird mit Holz aus dem Dorfwald geheizt.',
      ],
      [
        'In June the meadows around Tschanova are full of orchids.',
        'Im Juni blühen rund um Tschanova die Orchideen.',
      ],
    ],
    winter: [
      [
        'In December every house in Tschanova decorates a window, one more each evening.',
        'Im Dezember schmückt in Tschanova jeden Abend ein weiteres Haus sein Fenster.',
      ],
      [
        'In January the two choirs of Tschanova give a concert together.',
        'Im Januar geben die zwei Chöre von Tschanova gemeinsam ein Konzert.',
      ],
    ],
  },
  fuornera: {
    name: 'Fuornera',
    zip: '7581',
    altitude: 1716,
    position: [9.9601, 46.6021],
    stationId: '8599111',
    communeId: 'oda-commune-4111',
    phone: '+41 00 581 10 00',
    about: [
      [
        'On the first Saturday of the month the communal ovens in Fuornera are lit.',
        'Am ersten Samstag im Monat werden in Fuornera die Gemeindebacköfen eingeheizt.',
      ],
      [
        'The square in Fuornera is one of the oldest in the valley.',
        'Der Platz in Fuornera ist einer der ältesten im Tal.',
      ],
      [
        'The bakery in Fuornera is known for its ring-shaped rye bread.',
        'Die Bäckerei in Fuornera ist für ihre Roggenringe bekannt.',
      ],
    ],
    summer: [
      [
        'In summer the chairlift in Fuornera takes bikes, too.',
        'Im Sommer nimmt der Sessellift in Fuornera auch Velos mit.',
      ],
      [
        'In August there is a long table on the square in Fuornera, and the village eats together.',
        'Im August steht auf dem Platz in Fuornera ein langer Tisch, und das Dorf isst zusammen.',
      ],
    ],
    winter: [
      [
        'Fuornera has a small ski area that is good for beginners.',
        'Fuornera hat ein kleines Skigebiet, das sich für Anfänger eignet.',
      ],
      [
        'In winter the ski school in Fuornera meets at the chairlift at half past nine.',
        'Im Winter trifft sich die Skischule in Fuornera um halb zehn beim Sessellift.',
      ],
    ],
  },
  'plan-suler': {
    name: 'Plan Sulèr',
    zip: '7582',
    altitude: 1662,
    position: [9.9882, 46.6131],
    stationId: '8599112',
    communeId: 'oda-commune-4112',
    phone: '+41 00 582 10 00',
    about: [
      [
        'In Plan Sulèr the street lamps go out at eleven.',
        'In Plan Sulèr gehen um elf die Strassenlampen aus.',
      ],
      ['Behind Plan Sulèr begins the nature reserve.', 'Hinter Plan Sulèr beginnt das Naturschutzgebiet.'],
      ['Plan Sulèr is the smallest village in the valley.', 'Plan Sulèr ist das kleinste Dorf im Tal.'],
    ],
    summer: [
      [
        'In September you can hear the stags from the station in Plan Sulèr.',
        'Im September hört man die Hirsche bis zum Bahnhof von Plan Sulèr.',
      ],
      [
        'In summer a ranger leads walks from Plan Sulèr on Tuesdays and Fridays.',
        'Im Sommer führt am Dienstag und Freitag ein Ranger durch das Gebiet bei Plan Sulèr.',
      ],
    ],
    winter: [
      [
        'In Plan Sulèr eight kilometres of cross-country track are lit until nine.',
        'In Plan Sulèr sind acht Kilometer Loipe bis neun Uhr beleuchtet.',
      ],
      [
        'In winter the deer come to the edge of Plan Sulèr at dusk.',
        'Im Winter kommen die Hirsche in der Dämmerung bis an den Dorfrand von Plan Sulèr.',
      ],
    ],
  },
} satisfies Record<string, Village>

/**
 * The union of the exact keys, 'giavrina' | 'arvetta' and so on, so a misspelt id is a compile
 * error, and a new entry in the table extends the type by itself. This depends on the table being
 * closed with satisfies: that checks each entry against the interface but keeps the literal keys.
 * With an annotation of Record<string, Village> instead, this type would widen to string and
 * accept any text.
 */
export type VillageId = keyof typeof villages

/**
 * The ids from the head of the valley downwards, 'giavrina' first and 'plan-suler' last, because
 * Object.keys returns such keys in the order they are written. A key made only of digits, like a
 * postcode, would break this, since integer keys are moved to the front in ascending order. The
 * cast is needed because Object.keys is typed as string[]; it holds as long as the table has no
 * keys beyond those in the literal. The array is shared, so copy it before sorting or reversing.
 */
export const villageIds = Object.keys(villages) as VillageId[]

/**
 * The id is checked by the compiler only. A plain string, from an address or stored data for
 * example, has to be compared with villageIds before it is cast, because an unknown key gives
 * undefined at run time although the return type promises a record. Display names do not work
 * either: 'Giavrina' with a capital finds nothing, 'giavrina' does.
 */
export function village(id: VillageId): Village {
  // The declared return type does real work here. Each entry in the table keeps its own narrow
  // type, and the one for Mundasch has no byTheLake at all, so reading that flag directly from
  // villages[id] would not compile. Seen as a Village, the flag can be read for each id: true for
  // 'arvetta', undefined for 'mundasch'. The result is the record in the table itself, so callers
  // should treat it as read-only.
  return villages[id]
}
