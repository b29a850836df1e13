import { hash } from '../records/hash'
import type { Texts } from '../records/texts'
import { table } from '../table'
import { moved, type Position } from './geo'
import { type Village, type VillageId, village } from './villages'

/** A corner of a village that its people would name when asked for the way. */
export interface Spot {
  village: Village
  name: Texts
  street: string
  position: Position
  /** Completes "You find it …" and "Zu finden …". */
  where: Texts
}

// Village, name, street, metres to the east and north of the village's centre, where it is.
export const spots: Spot[] = table(`
giavrina | Chapel | Kapelle | Via da la Chaplutta 12 | 40 60 | opposite the chapel on the rock | gegenüber der Kapelle auf dem Fels
giavrina | Boat jetty | Bootssteg | Via dal Lej 3 | -110 -40 | by the boat jetty | beim Bootssteg
giavrina | Village square | Dorfplatz | Via Maistra 28 | 0 0 | on the village square with the two fountains | am Dorfplatz mit den zwei Brunnen
giavrina | Car park | Parkhaus | Parkegna 1 | 210 130 | at the village entrance, by the covered car park | am Dorfeingang beim Parkhaus
giavrina | Church | Kirche | Via dal Flüm 7 | -60 140 | below the church by the river | unterhalb der Kirche am Fluss
giavrina | Carriage stand | Kutschenplatz | Via Sursila 2 | 90 -130 | where the carriages set off for the side valley | wo die Kutschen ins Seitental abfahren
arvetta | Surf school | Surfschule | Via dals Lejs 16 | -120 40 | next to the surf school on the west shore | neben der Surfschule am Westufer
arvetta | Village centre | Dorfmitte | Via Maistra 9 | 0 0 | at the bus stop in the middle of the village | bei der Bushaltestelle mitten im Dorf
arvetta | Boatyard | Werft | Via da la Werft 4 | 170 -60 | beside the old boatyard | neben der alten Werft
arvetta | Lime tree square | Lindenplatz | Plazza dal Tigl 2 | 30 90 | on the square under the lime tree | am Platz unter der Linde
arvetta | School | Schulhaus | Via Sura 21 | -70 190 | above the school, on the sunny terrace | oberhalb der Schule auf der Sonnenterrasse
arvetta | Campsite | Camping | Via dal Camping 1 | 260 20 | at the entrance to the campsite | bei der Einfahrt zum Campingplatz
crestavel | Cable car | Seilbahn | Via da la Furà 30 | 60 -210 | at the valley station of the cable car | bei der Talstation der Seilbahn
crestavel | Village shop | Dorfladen | Via Maistra 41 | 0 0 | between the village shop and the church | zwischen Dorfladen und Kirche
crestavel | Riding school | Reitschule | Via dals Chavals 5 | 140 -80 | beside the riding school | neben der Reitschule
crestavel | West end | Dorfende West | Via Suot Crap 11 | -150 50 | under the rock face at the west end | unter der Felswand am westlichen Dorfende
crestavel | Footbridge | Fussgängersteg | Via da la Maruna 8 | 90 110 | by the footbridge over the Maruna | beim Fussgängersteg über die Maruna
crestavel | Playground | Spielplatz | Plazza da Giuvens 1 | -40 130 | next to the playground and the bowls court | neben Spielplatz und Bocciabahn
talvero | School square | Schulplatz | Plazza da la Scoula 6 | 20 40 | on the school square, below the clock tower | am Schulplatz unter der Turmuhr
talvero | Shopping street | Einkaufsstrasse | Via da las Butias 27 | 90 90 | in the shopping street above the lake | in der Einkaufsstrasse über dem See
talvero | Mineral baths | Mineralbad | Via dal Bagn 18 | -310 -720 | opposite the mineral baths | gegenüber dem Mineralbad
talvero | Railway station | Bahnhof | Via da la Staziun 1 | 330 20 | at the railway station, on the side of platform 1 | beim Bahnhof auf der Seite von Gleis 1
talvero | Lakeside promenade | Seepromenade | Via da la Riva 44 | 120 -280 | on the lakeside promenade | an der Seepromenade
talvero | Pedestrian zone | Fussgängerzone | Via Maistra 10 | 0 0 | in the pedestrian zone of the upper town | in der Fussgängerzone im Oberdorf
talvero | Funicular | Standseilbahn | Via Plaun Alba 3 | -90 160 | next to the funicular to Plaun Alba | neben der Standseilbahn zum Plaun Alba
talvero | Library | Bibliothek | Via dals Cudeschs 9 | -40 -70 | beside the library | neben der Bibliothek
talvero | Sports centre | Sportzentrum | Via dal Sport 33 | -420 -560 | between the ice rink and the tennis courts | zwischen Eisfeld und Tennisplätzen
talvero | Escalator | Rolltreppe | Via da las S-chelas 15 | 180 -110 | by the escalator to the lake | bei der Rolltreppe zum See
mundasch | Dairy | Käserei | Via Maistra 97 | 0 0 | by the dairy | bei der Käserei
mundasch | Station | Bahnhof | Via da la Staziun 5 | 150 -130 | at the station | beim Bahnhof
mundasch | White church | Weisse Kirche | Via San Luzi 14 | -120 90 | below the white church on the hill | unterhalb der weissen Kirche auf dem Hügel
mundasch | Ice rink | Eisfeld | Via da la Glatscha 2 | 70 120 | next to the natural ice rink | neben dem Natureisfeld
mundasch | Old lane | Alte Gasse | Gassa da las Portas 6 | -60 -70 | in the lane with the painted doors | in der Gasse mit den bemalten Türen
mundasch | Bike track | Bikepiste | Via Prada 19 | 230 60 | at the edge of the meadows, beside the bike track | am Wiesenrand neben der Bikepiste
selvarun | Guides’ office | Bergführerbüro | Via Maistra 133 | 0 0 | at the guides’ office | beim Bergführerbüro
selvarun | Station | Bahnhof | Via da la Staziun 8 | -290 -60 | by the station at the forest edge | beim Bahnhof am Waldrand
selvarun | Gorge | Schlucht | Via da la Clamm 12 | 110 140 | above the gorge, next to the climbing hall | über der Schlucht neben der Kletterhalle
selvarun | Cross-country centre | Langlaufzentrum | Via dals Passlungs 4 | -180 -150 | at the start of the cross-country tracks | beim Einstieg in die Loipen
selvarun | Sundial square | Sonnenuhrplatz | Plazza dal Sulagl 3 | 50 -60 | on the small square with the sundial | am kleinen Platz mit der Sonnenuhr
selvarun | Mill stream | Mühlebach | Via da Mulin 20 | 160 50 | beside the mill stream | am Mühlebach
punt-marola | Old village | Alter Dorfkern | Plazza Veglia 11 | 0 0 | in the old village centre, by the long fountain | im alten Dorfkern beim langen Brunnen
punt-marola | Railway station | Bahnhof | Via da la Staziun 26 | 120 -160 | opposite the railway station | gegenüber dem Bahnhof
punt-marola | Clinic | Klinik | Via da la Clinica 3 | 190 -90 | beside the clinic | neben der Klinik
punt-marola | Funicular | Standseilbahn | Via da la Funiculara 17 | -90 70 | on the way up to the funicular | am Aufgang zur Standseilbahn
punt-marola | Trade quarter | Gewerbegebiet | Via dal Fier 40 | 420 210 | in the trade quarter by the river | im Gewerbegebiet am Fluss
punt-marola | Covered bridge | Gedeckte Brücke | Via da la Punt 2 | 60 110 | next to the covered bridge | neben der gedeckten Brücke
vezzalia | Carvers’ workshop | Schnitzerei | Via Maistra 52 | 0 0 | by the carvers’ workshop | bei der Schnitzerwerkstatt
vezzalia | Mill | Mühle | Gassa da Mulins 6 | -70 80 | next to the working mill | neben der laufenden Mühle
vezzalia | Church | Kirche | Via da Baselgia 9 | 110 -90 | below the church wall | unter der Kirchenmauer
vezzalia | Station | Bahnhof | Via da la Staziun 3 | 180 30 | at the small station with the red bench | beim kleinen Bahnhof mit der roten Bank
vezzalia | Sports field | Sportplatz | Via Prada 14 | 240 170 | beside the sports field | neben dem Sportplatz
arduena | Sgraffito house | Sgraffitohaus | Via dals Sgrafits 22 | 0 0 | by the house with the sea monsters | beim Haus mit den Seeungeheuern
arduena | River bridge | Flussbrücke | Via da Punt 1 | 80 -70 | at the bridge between the two halves of the village | bei der Brücke zwischen den Dorfhälften
arduena | Village hall | Mehrzweckhalle | Via da Scoula 8 | -130 60 | next to the school and the village hall | neben Schule und Mehrzweckhalle
arduena | Station | Bahnhof | Via da la Staziun 2 | 160 -130 | on the station forecourt | auf dem Bahnhofplatz
arduena | River meadow | Flusswiese | Via Isla 5 | -50 130 | beside the barbecue place on the river meadow | neben der Feuerstelle auf der Flusswiese
tschanova | Fountain square | Brunnenplatz | Plazza Bügl 13 | 0 0 | on the square by the trough | am Platz beim Brunnentrog
tschanova | Open-air pool | Freibad | Via dal Bogn 7 | -90 110 | next to the open-air pool | neben dem Freibad
tschanova | Station road | Bahnhofstrasse | Via Bassa 31 | 100 -80 | along the road to the station | an der Strasse zum Bahnhof
tschanova | Old school house | Altes Schulhaus | Via da Scoula 1 | -40 -50 | in the former school house | im alten Schulhaus
fuornera | Historic square | Historischer Platz | Plazza Gronda 45 | 0 0 | on the historic village square | am historischen Dorfplatz
fuornera | Bread ovens | Backöfen | Via dals Fuorns 12 | 70 110 | beside the communal ovens | neben den Gemeindebacköfen
fuornera | Chairlift | Sessellift | Via Curtins 73 | -140 -60 | at the valley station of the chairlift | bei der Talstation des Sessellifts
fuornera | Station | Bahnhof | Via da la Staziun 67 | 120 -180 | opposite the station, next to the car park | gegenüber dem Bahnhof neben dem Parkplatz
fuornera | Wayside cross | Wegkreuz | Via da la Crusch 9 | -60 170 | above the village, by the wayside cross | oberhalb des Dorfs beim Wegkreuz
plan-suler | Village shop | Dorfladen | Via Maistra 61 | 0 0 | by the village shop | beim Dorfladen
plan-suler | Reserve | Schutzgebiet | Via Parc 4 | 150 90 | at the entrance to the reserve | beim Eingang zum Schutzgebiet
plan-suler | Floodlit track | Nachtloipe | Via da las Loipas 2 | -110 -60 | next to the floodlit cross-country track | neben der beleuchteten Loipe
plan-suler | Station | Bahnhof | Via da la Staziun 1 | 90 -120 | at the request stop of the railway | beim Bedarfshalt der Bahn
`).map(([villageId = '', en = '', de = '', street = '', offset = '', whereEn = '', whereDe = '']) => {
  const place = village(villageId as VillageId)
  const [east = 0, north = 0] = offset.split(' ').map(Number)
  return {
    village: place,
    name: [en, de],
    street,
    position: moved(place.position, [east, north]),
    where: [whereEn, whereDe],
  }
})

/** The heart of each village. */
export const centres = spots.filter(({ position, village }) => String(position) === String(village.position))

export function spotAt(villageId: VillageId, name: string) {
  const spot = spots.find(({ village: place, name: [en] }) => place === village(villageId) && en === name)
  if (!spot) throw new Error(`${villageId} has no spot ${name}`)
  return spot
}

/** So many spots, scattered over the villages; none comes twice before all have come once. */
export function spreadOverSpots(purpose: string, count: number, among = spots) {
  const key = ({ village: { name }, street }: Spot) => hash(purpose + name + street)
  const order = [...among].sort((a, b) => key(a) - key(b))
  return Array.from({ length: count }, (_, index) => order[index % order.length] as Spot)
}

export function addressOf({ street, village: { name, zip } }: Pick<Spot, 'street' | 'village'>) {
  return { street, zip, city: name }
}

/** A doorway near the spot, so that two places there don't cover each other on the map. */
export function positionNear({ position }: Spot, id: string) {
  return moved(position, [(hash(id) % 61) - 30, (hash(`${id}/north`) % 61) - 30])
}
