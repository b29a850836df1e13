import { type Site, siteCalled } from '../destination/siteCalled'
import { centres } from '../destination/spots'
import { type VillageId, village } from '../destination/villages'
import type { Texts } from '../records/texts'
import { inPairs, table } from '../table'

/** Where events take place, and who is behind them. */
interface Venue extends Site {
  /** In German, as it stands on the signs. */
  meetingPoint: string
  organiser: string
  /** What is good to know about any event there, at any time of the year. */
  notes: Texts[]
}

// Word; village and spot, or landmark, or nothing where every village has one; meeting point; organiser; notes in
// English and in German.
const rows = table(`
square | | Dorfplatz {village} | Tourismus {village} | The square is closed to cars for the occasion. | Der Platz ist während des Anlasses autofrei. | It goes ahead in any weather. | Der Anlass findet bei jedem Wetter statt. | The nearest stop is a few minutes' walk away. | Die nächste Haltestelle ist wenige Gehminuten entfernt.
church | | Kirche {village} | Kirchgemeinde {village} | The church opens half an hour before the start. | Die Kirche öffnet eine halbe Stunde vor Beginn. | It is cool inside, so bring a jacket. | Drinnen ist es kühl, nimm eine Jacke mit. | Seats are not numbered. | Die Plätze sind nicht nummeriert.
hall | | Gemeindesaal {village} | Kulturverein {village} | The hall has step-free access. | Der Saal ist ohne Stufen erreichbar. | Guests are as welcome as locals. | Gäste sind so willkommen wie Einheimische. | Drinks are sold in the foyer. | Im Foyer gibt es Getränke.
info | | Infostelle {village} | Tourismus {village} | Held in German and English. | Der Anlass wird auf Deutsch und Englisch durchgeführt. | Please be there five minutes early. | Bitte sei fünf Minuten vorher da. | Any information office can tell you more. | Auskunft gibt jede Infostelle.
gym | | Turnhalle {village} | Turnverein {village} | Please bring indoor shoes. | Bitte bring Hallenschuhe mit. | There are changing rooms and showers. | Garderoben und Duschen sind vorhanden.
valley | talvero, Pedestrian zone | Verschiedene Orte im Tal | Talvero Tourismus | The programme is available at all information offices. | Das Programm liegt in allen Infostellen auf.
jazz | talvero, Pedestrian zone | Jazzkeller Talvero | Jazzclub Talvero | Doors and bar open an hour earlier. | Tür und Bar öffnen eine Stunde vorher. | The cellar has 150 seats and is often sold out. | Der Keller hat 150 Plätze und ist oft ausverkauft.
terrace | talvero, Lakeside promenade | Seeterrasse Talvero | Jazzclub Talvero | If it rains, the band plays under the awning. | Bei Regen spielt die Band unter dem Vordach.
pavilion | talvero, Lakeside promenade | Musikpavillon am See | Kurorchester Talvero | There are benches, and room for blankets on the lawn. | Es hat Bänke und auf der Wiese Platz für Decken. | In bad weather it moves to the hall of the mineral baths. | Bei schlechtem Wetter im Saal des Mineralbads.
concert | talvero, Mineral baths | Konzertsaal im Mineralbad | Konzertverein Talvero | The box office opens 45 minutes before the start. | Die Abendkasse öffnet 45 Minuten vor Beginn. | Afterwards there is a bus to all villages. | Im Anschluss fährt ein Bus in alle Dörfer.
theatre | talvero, School square | Theater am Schulplatz | Theater am Schulplatz | The theatre bar is open before and after. | Die Theaterbar ist vorher und nachher offen. | Seats for wheelchairs are in the first row. | Rollstuhlplätze gibt es in der ersten Reihe.
cinema | talvero, Shopping street | Kino Talvero | Kino Talvero | Tickets are sold from half an hour before the film. | Tickets gibt es ab einer halben Stunde vor dem Film. | In German, with English subtitles. | Auf Deutsch, mit englischen Untertiteln.
library | talvero, Library | Bibliothek Talvero | Bibliothek Talvero | You do not need a library card. | Einen Bibliotheksausweis brauchst du nicht. | There is room for forty. | Es hat Platz für vierzig Personen.
holiday | punt-marola, Railway station | Bahnhofplatz Punt Marola | Ferienprogramm Talvero | Part of the holiday programme for local and visiting children. | Ein Angebot des Ferienprogramms für einheimische Kinder und Gästekinder. | Please bring a snack, a drink and clothes that may get dirty. | Bitte Znüni, Getränk und Kleider mitbringen, die dreckig werden dürfen.
museum | punt-marola, Old village | Talmuseum Punt Marola | Talmuseum | Afterwards you may look round the whole museum. | Anschliessend kannst du dich im ganzen Museum umsehen.
gallery | tschanova, Old school house | Altes Schulhaus Tschanova | Kunstraum Tschanova | The old school house is five minutes from the station. | Das alte Schulhaus liegt fünf Minuten vom Bahnhof.
congress | selvarun, Sundial square | Kongresszentrum Selvarun | Kongresszentrum Selvarun | The rooms have step-free access. | Die Räume sind ohne Stufen erreichbar. | There is time for questions. | Für Fragen bleibt genug Zeit.
sports | talvero, Sports centre | Sportzentrum Talvero | Sportzentrum Talvero | The bus stops in front of the entrance. | Der Bus hält vor dem Eingang. | The bistro is open. | Das Bistro ist offen.
baths | talvero, Mineral baths | Mineralbad Talvero | Mineralbad Talvero | Please bring a towel. | Bitte bring ein Handtuch mit.
lake | talvero, Lakeside promenade | Seepromenade Talvero | Talvero Tourismus | The escalator takes you from the upper town down to the lake. | Vom Oberdorf führt die Rolltreppe hinunter zum See.
hotel | talvero, Lakeside promenade | Hotel Miralago, Talvero | Hotel Miralago | Non-residents are welcome. | Auch wer nicht im Hotel wohnt, ist willkommen. | It is best to reserve a table. | Am besten reservierst du einen Tisch.
cellar | punt-marola, Covered bridge | Weinkeller Punt Marola | Weinkeller Punt Marola | The last train up the valley leaves at half past eleven. | Der letzte Zug talaufwärts fährt um halb zwölf.
guides | selvarun, Guides’ office | Bergführerbüro Selvarun | Bergführerbüro Selvarun | Equipment can be hired at the office. | Ausrüstung kannst du im Büro mieten. | The guides decide the evening before whether conditions allow it. | Ob die Verhältnisse es erlauben, entscheiden die Bergführer am Vorabend.
climbing | selvarun, Gorge | Kletterhalle Selvarun | Bergführerbüro Selvarun | All equipment is provided. | Die Ausrüstung wird gestellt.
nordic | selvarun, Cross-country centre | Langlaufzentrum Selvarun | Langlaufzentrum Selvarun | The centre has changing rooms and hires out skis. | Im Zentrum gibt es Garderoben und Mietski.
track | plan-suler, Floodlit track | Nachtloipe Plan Sulèr | Skiclub Plan Sulèr | There is hot tea in the club hut. | In der Clubhütte gibt es heissen Tee.
surf | arvetta, Surf school | Surfschule Arvetta | Surfschule Arvetta | There are lockers and warm showers on the shore. | Am Ufer gibt es Schliessfächer und warme Duschen.
boatyard | arvetta, Boatyard | Alte Werft Arvetta | Werft Arvetta | The boatyard is five minutes from the bus stop. | Die Werft liegt fünf Minuten von der Bushaltestelle.
rink | mundasch, Ice rink | Natureisfeld Mundasch | Eisclub Mundasch | Only when the ice is good; dress warmly. | Nur bei gutem Eis; zieh dich warm an.
bike | mundasch, Bike track | Bikepiste Mundasch | Bikeschule Mundasch | A helmet is compulsory; bikes can be hired. | Helm ist Pflicht; Bikes kannst du mieten.
dairy | mundasch, Dairy | Käserei Mundasch | Käserei Mundasch | The dairy's shop is open afterwards. | Der Käseladen ist anschliessend offen.
riding | crestavel, Riding school | Reitschule Crestavel | Reitschule Crestavel | Please wear long trousers and sturdy shoes. | Bitte trag lange Hosen und feste Schuhe.
carriage | giavrina, Carriage stand | Kutschenplatz Giavrina | Kutscherei Giavrina | There are blankets on the seats. | Auf den Sitzen liegen Decken bereit.
mill | vezzalia, Mill | Mühle Vezzalia | Mühlenverein Vezzalia | Flour from the mill is for sale. | Mehl aus der Mühle kannst du kaufen.
carvers | vezzalia, Carvers’ workshop | Schnitzerei Vezzalia | Schnitzerei Vezzalia | No experience is needed. | Vorkenntnisse brauchst du keine.
pool | tschanova, Open-air pool | Freibad Tschanova | Freibad Tschanova | Only in good weather. | Nur bei schönem Wetter.
ovens | fuornera, Bread ovens | Gemeindebacköfen Fuornera | Backverein Fuornera | Bring a bag for the bread. | Nimm eine Tasche fürs Brot mit.
reserve | plan-suler, Reserve | Eingang zum Schutzgebiet, Plan Sulèr | Ranger Plan Sulèr | Dogs are not allowed. | Hunde dürfen nicht mit. | Binoculars can be borrowed. | Feldstecher kannst du ausleihen.
alp | alp-sursila | Alp Sursila | Alp Sursila | The walk up from Giavrina takes about an hour. | Der Aufstieg von Giavrina dauert etwa eine Stunde.
fedra | fedra | Gasthaus Fedra | Gasthaus Fedra | Fedra is reached on foot or with the horses. | Nach Fedra kommst du zu Fuss oder mit den Pferden.
alba | plaun-alba | Plaun Alba | Bergbahnen Talvero | The funicular leaves from the upper town of Talvero. | Die Standseilbahn fährt im Oberdorf von Talvero ab.
sarnura | muot-sarnura | Muot Sarnura | Standseilbahn Muot Sarnura | The last funicular down leaves at ten. | Die letzte Bahn ins Tal fährt um zehn.
fura | plaun-fura | Plaun Furà | Bergbahnen Talvero | Take the cable car from Crestavel. | Hinauf geht es mit der Seilbahn ab Crestavel.
curtins | plaun-curtins | Plaun Curtins | Sessellift Fuornera | Take the chairlift from Fuornera. | Hinauf geht es mit dem Sessellift ab Fuornera.
`)

/** By its word, as in "jazz", or by word and village, as in "church mundasch". */
export function venueCalled(words: string): Venue {
  const [word, villageId] = words.split(' ')
  const [, site, meetingPoint = '', organiser = '', ...notes] = rows.find(([name]) => name === word) ?? []
  const at = site ? siteCalled(site) : centres.find(spot => spot.village === village(villageId as VillageId))
  if (!at) throw new Error(`The valley has no venue "${words}"`)
  const named = (text: string) => text.replace('{village}', at.village.name)
  return { ...at, meetingPoint: named(meetingPoint), organiser: named(organiser), notes: inPairs(notes) }
}
