/*
 * Holds the named corners of the villages and the ways to pick from them. The table is read once,
 * when the module loads: each row becomes a spot whose offset in metres is turned into a position
 * on the map. After that, a spot is either asked for by village and English name, or dealt out in
 * an order that depends on a purpose, so that different uses don't all begin with the same corner.
 * The small helpers at the end make an address or a nearby doorway out of a chosen spot.
 */
import { hash } from '../records/hash'
import type { Texts } from '../records/texts'
import { inPairs, table } from '../table'
import { moved, type Position } from './geo'
import { type Village, type VillageId, village } from './villages'

/** A corner of a village that its people would name when asked for the way. */
export interface Spot {
  /**
   * The same object that village() returns, not a copy. spotAt compares it by identity, and so
   * does the search for a village's car parks, so a spot built with a cloned village would no
   * longer be found.
   */
  village: Village
  /**
   * English first, then German. The English name doubles as the key for spotAt, so it has to be
   * unique within its village, though "Station" may come back in the next one. Fields outside a
   * village have the same name in both languages.
   */
  name: Texts
  /**
   * With the house number. It is part of what spreadOverSpots hashes, so a changed street can move
   * its spot to another place in the order and shift what was dealt to the others.
   */
  street: string
  /**
   * Longitude and latitude in degrees, with the offset from the village's centre already added.
   * Two places at one spot would share it exactly, which is why positionNear exists.
   */
  position: Position
  /** Follows a noun in a title, as in "Playground by the mill". */
  at: Texts
  /** Completes "You will find it …" and "Zu finden …". */
  where: Texts
}

// Village, name, street, metres to the east and north of the village's centre, where it is in short and in full.
export const spots: Spot[] = table(`
giavrina | Chapel | Kapelle | Via da la Chaplutta 12 | 40 60 | by the chapel | bei der Kapelle | opposite the chapel on the rock | gegenüber der Kapelle auf dem Fels
giavrina | Boat jetty | Bootssteg | Via dal Lej 3 | -110 -40 | by the jetty | beim Bootssteg | by the boat jetty | beim Bootssteg
giavrina | Village square | Dorfplatz | Via Maistra 28 | 0 0 | on the village square | am Dorfplatz | on the village square with the two fountains | am Dorfplatz mit den zwei Brunnen
giavrina | Car park | Parkhaus | Parkegna 1 | 210 130 | by the car park | beim Parkhaus | at the entrance to the village | am Dorfeingang
giavrina | Church | Kirche | Via dal Flüm 7 | -60 140 | by the church | bei der Kirche | below the church by the river | unterhalb der Kirche am Fluss
giavrina | Carriage stand | Kutschenplatz | Via Sursila 2 | 90 -130 | by the carriage stand | am Kutschenplatz | next to the carriage stand | neben dem Kutschenplatz
arvetta | Surf school | Surfschule | Via dals Lejs 16 | -120 40 | by the surf school | bei der Surfschule | next to the surf school on the west shore | neben der Surfschule am Westufer
arvetta | Village centre | Dorfmitte | Via Maistra 9 | 0 0 | in the centre | in der Dorfmitte | by the bus stop in the middle of the village | bei der Bushaltestelle mitten im Dorf
arvetta | Boatyard | Werft | Via da la Werft 4 | 170 -60 | by the boatyard | bei der Werft | beside the old boatyard | neben der alten Werft
arvetta | Lime tree square | Lindenplatz | Plazza dal Tigl 2 | 30 90 | by the lime tree | am Lindenplatz | on the square under the lime tree | am Platz unter der Linde
arvetta | School | Schulhaus | Via Sura 21 | -70 190 | by the school | beim Schulhaus | above the school, on the sunny terrace | oberhalb der Schule auf der Sonnenterrasse
arvetta | Campsite | Camping | Via dal Camping 1 | 260 20 | by the campsite | beim Camping | at the entrance to the campsite | bei der Einfahrt zum Campingplatz
crestavel | Cable car | Seilbahn | Via da la Furà 30 | 60 -210 | by the cable car | bei der Seilbahn | by the valley station of the cable car | bei der Talstation der Seilbahn
crestavel | Village shop | Dorfladen | Via Maistra 41 | 0 0 | by the village shop | beim Dorfladen | between the village shop and the church | zwischen Dorfladen und Kirche
crestavel | Riding school | Reitschule | Via dals Chavals 5 | 140 -80 | by the riding school | bei der Reitschule | beside the riding school | neben der Reitschule
crestavel | West end | Dorfende West | Via Suot Crap 11 | -150 50 | at the west end | am Westende | under the rock face at the west end | unter der Felswand am westlichen Dorfende
crestavel | Footbridge | Fussgängersteg | Via da la Maruna 8 | 90 110 | by the footbridge | beim Steg | by the footbridge over the Maruna | beim Fussgängersteg über die Maruna
crestavel | Playground | Spielplatz | Plazza da Giuvens 1 | -40 130 | by the playground | beim Spielplatz | next to the playground and the bowls court | neben Spielplatz und Bocciabahn
talvero | School square | Schulplatz | Plazza da la Scoula 6 | 20 40 | on the school square | am Schulplatz | on the school square, below the clock tower | am Schulplatz unter der Turmuhr
talvero | Shopping street | Einkaufsstrasse | Via da las Butias 27 | 90 90 | in the shopping street | in der Einkaufsstrasse | in the shopping street above the lake | in der Einkaufsstrasse über dem See
talvero | Mineral baths | Mineralbad | Via dal Bagn 18 | -310 -720 | by the baths | beim Mineralbad | opposite the mineral baths | gegenüber dem Mineralbad
talvero | Railway station | Bahnhof | Via da la Staziun 1 | 330 20 | at the station | am Bahnhof | next to the railway station | neben dem Bahnhof
talvero | Lakeside promenade | Seepromenade | Via da la Riva 44 | 120 -280 | on the promenade | an der Seepromenade | on the lakeside promenade | an der Seepromenade
talvero | Pedestrian zone | Fussgängerzone | Via Maistra 10 | 0 0 | in the upper town | im Oberdorf | in the pedestrian zone of the upper town | in der Fussgängerzone im Oberdorf
talvero | Funicular | Standseilbahn | Via Plaun Alba 3 | -90 160 | by the funicular | bei der Standseilbahn | next to the funicular to Plaun Alba | neben der Standseilbahn zum Plaun Alba
talvero | Library | Bibliothek | Via dals Cudeschs 9 | -40 -70 | by the library | bei der Bibliothek | beside the library | neben der Bibliothek
talvero | Sports centre | Sportzentrum | Via dal Sport 33 | -420 -560 | at the sports centre | beim Sportzentrum | between the ice rink and the tennis courts | zwischen Eisfeld und Tennisplätzen
talvero | Escalator | Rolltreppe | Via da las S-chelas 15 | 180 -110 | by the escalator | bei der Rolltreppe | by the escalator to the lake | bei der Rolltreppe zum See
mundasch | Dairy | Käserei | Via Maistra 97 | 0 0 | by the dairy | bei der Käserei | by the dairy | bei der Käserei
mundasch | Station | Bahnhof | Via da la Staziun 5 | 150 -130 | at the station | am Bahnhof | next to the station | beim Bahnhof
mundasch | White church | Weisse Kirche | Via San Luzi 14 | -120 90 | by the white church | bei der Weissen Kirche | below the white church on the hill | unterhalb der weissen Kirche auf dem Hügel
mundasch | Ice rink | Eisfeld | Via da la Glatscha 2 | 70 120 | by the ice rink | beim Eisfeld | next to the natural ice rink | neben dem Natureisfeld
mundasch | Old lane | Alte Gasse | Gassa da las Portas 6 | -60 -70 | in the old lane | in der Alten Gasse | in the lane with the painted doors | in der Gasse mit den bemalten Türen
mundasch | Bike track | Bikepiste | Via Prada 19 | 230 60 | by the bike track | bei der Bikepiste | at the edge of the meadows, beside the bike track | am Wiesenrand neben der Bikepiste
selvarun | Guides’ office | Bergführerbüro | Via Maistra 133 | 0 0 | by the guides’ office | beim Bergführerbüro | next to the guides’ office | neben dem Bergführerbüro
selvarun | Station | Bahnhof | Via da la Staziun 8 | -290 -60 | at the station | am Bahnhof | by the station at the edge of the forest | beim Bahnhof am Waldrand
selvarun | Gorge | Schlucht | Via da la Clamm 12 | 110 140 | by the gorge | bei der Schlucht | above the gorge, next to the climbing hall | über der Schlucht neben der Kletterhalle
selvarun | Cross-country centre | Langlaufzentrum | Via dals Passlungs 4 | -180 -150 | at the cross-country centre | beim Langlaufzentrum | at the start of the cross-country tracks | beim Einstieg in die Loipen
selvarun | Sundial square | Sonnenuhrplatz | Plazza dal Sulagl 3 | 50 -60 | by the sundial | am Sonnenuhrplatz | on the small square with the sundial | am kleinen Platz mit der Sonnenuhr
selvarun | Mill stream | Mühlebach | Via da Mulin 20 | 160 50 | by the mill stream | am Mühlebach | beside the mill stream | am Mühlebach
punt-marola | Old village | Alter Dorfkern | Plazza Veglia 11 | 0 0 | in the old village | im alten Dorfkern | in the old village centre, by the long fountain | im alten Dorfkern beim langen Brunnen
punt-marola | Railway station | Bahnhof | Via da la Staziun 26 | 120 -160 | at the station | am Bahnhof | opposite the railway station | gegenüber dem Bahnhof
punt-marola | Clinic | Klinik | Via da la Clinica 3 | 190 -90 | by the clinic | bei der Klinik | beside the clinic | neben der Klinik
punt-marola | Funicular | Standseilbahn | Via da la Funiculara 17 | -90 70 | by the funicular | bei der Standseilbahn | on the way up to the funicular | am Aufgang zur Standseilbahn
punt-marola | Trade quarter | Gewerbegebiet | Via dal Fier 40 | 420 210 | in the business park | im Gewerbegebiet | in the business park by the river | im Gewerbegebiet am Fluss
punt-marola | Covered bridge | Gedeckte Brücke | Via da la Punt 2 | 60 110 | by the covered bridge | bei der Gedeckten Brücke | next to the covered bridge | neben der gedeckten Brücke
vezzalia | Carvers’ workshop | Schnitzerei | Via Maistra 52 | 0 0 | by the carvers’ workshop | bei der Schnitzerei | by the carvers’ workshop | bei der Schnitzerwerkstatt
vezzalia | Mill | Mühle | Gassa da Mulins 6 | -70 80 | by the mill | bei der Mühle | next to the old mill | neben der alten Mühle
vezzalia | Church | Kirche | Via da Baselgia 9 | 110 -90 | by the church | bei der Kirche | just below the church | gleich unterhalb der Kirche
vezzalia | Station | Bahnhof | Via da la Staziun 3 | 180 30 | at the station | am Bahnhof | next to the little station | neben dem kleinen Bahnhof
vezzalia | Sports field | Sportplatz | Via Prada 14 | 240 170 | by the sports field | beim Sportplatz | beside the sports field | neben dem Sportplatz
arduena | Sgraffito house | Sgraffitohaus | Via dals Sgrafits 22 | 0 0 | by the sgraffito house | beim Sgraffitohaus | next to the painted sgraffito house | neben dem bemalten Sgraffitohaus
arduena | River bridge | Flussbrücke | Via da Punt 1 | 80 -70 | by the bridge | bei der Brücke | at the bridge between the two halves of the village | bei der Brücke zwischen den Dorfhälften
arduena | Village hall | Mehrzweckhalle | Via da Scoula 8 | -130 60 | by the village hall | bei der Mehrzweckhalle | next to the school and the village hall | neben Schule und Mehrzweckhalle
arduena | Station | Bahnhof | Via da la Staziun 2 | 160 -130 | at the station | am Bahnhof | on the station forecourt | auf dem Bahnhofplatz
arduena | River meadow | Flusswiese | Via Isla 5 | -50 130 | on the river meadow | auf der Flusswiese | beside the barbecue place on the river meadow | neben der Feuerstelle auf der Flusswiese
tschanova | Fountain square | Brunnenplatz | Plazza Bügl 13 | 0 0 | on the fountain square | am Brunnenplatz | on the square with the wooden fountain | am Platz mit dem Holzbrunnen
tschanova | Open-air pool | Freibad | Via dal Bogn 7 | -90 110 | by the open-air pool | beim Freibad | next to the open-air pool | neben dem Freibad
tschanova | Station road | Bahnhofstrasse | Via Bassa 31 | 100 -80 | on the station road | an der Bahnhofstrasse | on the road to the station | an der Strasse zum Bahnhof
tschanova | Old school house | Altes Schulhaus | Via da Scoula 1 | -40 -50 | by the old school | beim alten Schulhaus | next to the old schoolhouse | neben dem alten Schulhaus
fuornera | Historic square | Historischer Platz | Plazza Gronda 45 | 0 0 | on the village square | am Dorfplatz | on the historic village square | am historischen Dorfplatz
fuornera | Bread ovens | Backöfen | Via dals Fuorns 12 | 70 110 | by the bread ovens | bei den Backöfen | beside the communal ovens | neben den Gemeindebacköfen
fuornera | Chairlift | Sessellift | Via Curtins 73 | -140 -60 | by the chairlift | beim Sessellift | by the valley station of the chairlift | bei der Talstation des Sessellifts
fuornera | Station | Bahnhof | Via da la Staziun 67 | 120 -180 | at the station | am Bahnhof | opposite the station, next to the car park | gegenüber dem Bahnhof neben dem Parkplatz
fuornera | Wayside cross | Wegkreuz | Via da la Crusch 9 | -60 170 | by the wayside cross | beim Wegkreuz | above the village, by the wayside cross | oberhalb des Dorfs beim Wegkreuz
plan-suler | Village shop | Dorfladen | Via Maistra 61 | 0 0 | by the village shop | beim Dorfladen | by the village shop | beim Dorfladen
plan-suler | Reserve | Schutzgebiet | Via Parc 4 | 150 90 | by the reserve | beim Schutzgebiet | at the entrance to the reserve | beim Eingang zum Schutzgebiet
plan-suler | Floodlit track | Nachtloipe | Via da las Loipas 2 | -110 -60 | by the floodlit track | bei der Nachtloipe | next to the floodlit cross-country track | neben der beleuchteten Loipe
plan-suler | Station | Bahnhof | Via da la Staziun 1 | 90 -120 | at the station | am Bahnhof | next to the railway halt | neben der Bahnhaltestelle
`).map(([villageId = '', en = '', de = '', street = '', offset = '', ...ways]) => {
  // What is left of the row after the offset is four cells, in pairs of English and German: the
  // short form for titles, then the full one for sentences. The first row gives ["by the chapel",
  // "bei der Kapelle"] and then the pair that starts with "opposite the chapel on the rock". The
  // cast holds only as long as each row has all four.
  const [at, where] = inPairs(ways) as [Texts, Texts]
  // The id is plain text from the table, so the cast hides a misspelt one from the compiler. Rows
  // of one village share one village object, which the comparisons in centres and spotAt build on.
  const place = village(villageId as VillageId)
  // East comes first and west and south are negative, so "-310 -720" is 310 metres west and 720
  // south of the centre. The two numbers need exactly one space between them: a second space would
  // leave an empty piece, which Number turns into 0 for north. The defaults step in only for a
  // missing number, not for one that can't be read. "0 0" has a meaning of its own: it makes the
  // spot the heart of its village, because centres keeps the spots that lie exactly on the
  // village's position. Each village has one such row.
  const [east = 0, north = 0] = offset.split(' ').map(Number)
  return {
    village: place,
    name: [en, de],
    street,
    position: moved(place.position, [east, north]),
    at,
    where,
  }
})

/** The heart of each village. */
export const centres = spots.filter(({ position, village }) => String(position) === String(village.position))

/**
 * Both the village and the English name have to match, since several villages have a "Station" or
 * a "Church". Only the table above is searched, not the fields around the villages. Car parks and
 * sites are looked up through here with names written by hand.
 */
export function spotAt(villageId: VillageId, name: string) {
  const spot = spots.find(({ village: place, name: [en] }) => place === village(villageId) && en === name)
  // A wrong name stops with an error that shows both parts of the request, instead of passing
  // undefined on to a caller that would fail later on a missing street or position.
  if (!spot) throw new Error(`${villageId} has no spot ${name}`)
  return spot
}

/** So many spots, scattered over the villages; none comes twice before all have come once. */
export function spreadOverSpots(purpose: string, count: number, among = spots) {
  // The purpose goes into the hash, so each one gets its own order, and the same purpose gets the
  // same order again. The village's name is needed beside the street because streets repeat:
  // Talvero and Plan Sulèr both have a Via da la Staziun 1, and without the name those two spots
  // would always end up side by side.
  const key = ({ village: { name }, street }: Spot) => hash(purpose + name + street)
  // Sorts a copy, because sort works in place and would otherwise rearrange the shared list of
  // spots or the one the caller passed in. Spots with equal keys keep the order they had.
  const order = [...among].sort((a, b) => key(a) - key(b))
  // Begins again at the front when the spots run out: 8 out of a list of 6 are numbers 0 to 5,
  // then 0 and 1 again. A count of 0 gives an empty list. The list to choose from must not be
  // empty, since a remainder by 0 is NaN and each entry would be undefined in spite of the cast.
  return Array.from({ length: count }, (_, index) => order[index % order.length] as Spot)
}

/**
 * Asks only for the street and the village, so it also takes a site made from a landmark, where
 * the landmark's name stands in for the street. The village's name becomes the city.
 */
export function addressOf({ street, village: { name, zip } }: Pick<Spot, 'street' | 'village'>) {
  return { street, zip, city: name }
}

/** A doorway near the spot, so that two places there don't cover each other on the map. */
export function positionNear({ position }: Spot, id: string) {
  // The remainder by 61 runs from 0 to 60, so the shift is between 30 metres one way and 30 the
  // other, at most about 42 metres in a straight line. Remainders of 45 and 12 give 15 metres east
  // and 18 south. The second hash has its own text, because one hash for both would put each
  // doorway on the same diagonal. An id keeps its doorway from one call to the next, but two ids
  // can still meet on the same one.
  return moved(position, [(hash(id) % 61) - 30, (hash(`${id}/north`) % 61) - 30])
}
