/*
 * Turns the text table below into a map from venue word to venue when the module loads, and gives
 * back one complete venue for a request such as "jazz" or "church mundasch". A row either names
 * its own site or leaves that cell empty, and then the requested village supplies the place
 * through the list of centres. The map holds templates: {village} in the meeting point and
 * organiser is filled in at lookup, while the notes leave with their placeholders still in them. A
 * request that leads to no venue or no place ends in an error, not in a half-filled venue.
 */
import { type Site, siteCalled } from '../destination/siteCalled'
import { centres } from '../destination/spots'
import { type VillageId, village } from '../destination/villages'
import type { Texts } from '../records/texts'
import { inPairs, table } from '../table'

/** Where events take place, and who is behind them. */
export interface Venue extends Site {
  /** In German, as it stands on the signs. */
  meetingPoint: string
  /**
   * A single string and not a pair of texts, so it reads the same in both languages; the table
   * writes it in German, as in "Kirchgemeinde {village}". A venue returned by venueCalled has the
   * village's name in place of {village}, whereas the entries in the map still carry the
   * placeholder. Organisers tied to one place, such as "Jazzclub Talvero", are written out in full
   * and pass through unchanged.
   */
  organiser: string
  /** What is good to know about any event there, at any time of the year. */
  notes: Texts[]
}

// Word; village and spot, or landmark, or nothing where every village has one; meeting point; organiser. Below it a
// note on each line, in English and in German.
const venues = new Map(
  `
square | | Dorfplatz {village} | Tourismus {village}
  The square in {village} is closed to cars for the occasion. | Der Dorfplatz von {village} ist während des Anlasses autofrei.
  There is a tent for when it rains or snows. | Bei Regen und Schneefall steht ein Zelt bereit.
  From the stop in {village} it is a few minutes on foot. | Von der Haltestelle {village} sind es wenige Gehminuten.
  The people of {village} like to stay on for a chat, so take your time. | In {village} bleibt man danach gern noch auf einen Schwatz; nimm dir Zeit.
  Around the square there are benches and a fountain with drinking water. | Rund um den Platz hat es Bänke und einen Brunnen mit Trinkwasser.
  The square is level and easy to manage with a pram or a wheelchair. | Der Platz ist eben und mit Kinderwagen oder Rollstuhl gut zu befahren.
  Toilets are signposted from the square. | Die Toiletten sind ab dem Platz angeschrieben.
  It is best to come by bus or train; parking spaces in {village} are few. | Am besten kommst du mit Bus oder Bahn; Parkplätze sind in {village} knapp.
church | | Kirche {village} | Kirchgemeinde {village}
  The church in {village} opens half an hour before the start. | Die Kirche von {village} öffnet eine halbe Stunde vor Beginn.
  It is cool inside at any time of the year, so bring something warm. | Drinnen ist es das ganze Jahr kühl, nimm etwas Warmes mit.
  Seats are not numbered; there are more of them in the gallery. | Die Plätze sind nicht nummeriert; weitere gibt es auf der Empore.
  The side entrance has no steps. | Der Seiteneingang ist ohne Stufen erreichbar.
  From the stop in {village} just walk towards the spire. | Von der Haltestelle {village} gehst du einfach auf den Kirchturm zu.
  There are cushions on the pews in {village}. | Auf den Kirchenbänken in {village} liegen Kissen.
  Afterwards the people of {village} like to stand together in front of the church. | Danach steht man in {village} vor der Kirche gern noch eine Weile zusammen.
  Guests are as welcome as the people of {village}. | Gäste sind so willkommen wie die Leute aus {village}.
hall | | Gemeindesaal {village} | Kulturverein {village}
  The hall in {village} has step-free access. | Der Gemeindesaal von {village} ist ohne Stufen erreichbar.
  Guests are as welcome as the people of {village}. | Gäste sind so willkommen wie die Leute aus {village}.
  Drinks are sold in the foyer. | Im Foyer gibt es Getränke.
  The hall is {where}. | Der Saal liegt {where}.
  Doors open half an hour before the start. | Türöffnung ist eine halbe Stunde vor Beginn.
  There is a cloakroom for wet jackets and boots. | Für nasse Jacken und Schuhe gibt es eine Garderobe.
  The event is organised by the culture club of {village}, all of them volunteers. | Organisiert wird der Anlass vom Kulturverein {village}, in dem alle freiwillig mitarbeiten.
  Bicycles, prams and sledges stay dry under the porch. | Velos, Kinderwagen und Schlitten bleiben unter dem Vordach trocken.
info | | Infostelle {village} | Tourismus {village}
  Held in German and English. | Der Anlass wird auf Deutsch und Englisch durchgeführt.
  Please be at the information office in {village} five minutes early. | Bitte sei fünf Minuten vorher bei der Infostelle {village}.
  Any information office can tell you more. | Auskunft gibt jede Infostelle.
  The information office is {where}. | Die Infostelle liegt {where}.
  You will be outdoors, so dress for the weather. | Der Anlass ist im Freien; zieh dich dem Wetter entsprechend an.
  Children are welcome if an adult comes along. | Kinder sind willkommen, wenn jemand Erwachsenes dabei ist.
  You can leave your luggage at the information office in {village} meanwhile. | Dein Gepäck kannst du so lange in der Infostelle {village} lassen.
  On the day itself, call the information office in {village} if the weather is doubtful. | Bei unsicherem Wetter gibt die Infostelle {village} am selben Tag telefonisch Bescheid.
gym | | Turnhalle {village} | Turnverein {village}
  Outdoor shoes stay at the door. | Strassenschuhe bleiben vor der Tür.
  There are changing rooms and showers. | Garderoben und Duschen sind vorhanden.
  The gym is {where}. | Die Turnhalle liegt {where}.
  You need not register; the gymnastics club of {village} is glad of every guest. | Anmelden musst du dich nicht; der Turnverein {village} freut sich über alle, die kommen.
valley | talvero, Pedestrian zone | Verschiedene Orte im Tal | Talvero Tourismus
  The programme is available at all information offices. | Das Programm liegt in allen Infostellen auf.
  Buses and trains run more often than usual. | Busse und Bahnen fahren häufiger als sonst.
jazz | talvero, Pedestrian zone | Jazzkeller Talvero | Jazzclub Talvero
  The bar stays open until after the last note. | Die Bar bleibt bis nach dem letzten Ton offen.
  The cellar has 150 seats and is often full. | Der Keller hat 150 Plätze und ist oft voll.
  There are small tables at the front and standing room at the bar. | Vorne stehen kleine Tische, an der Bar gibt es Stehplätze.
  There is a break in the middle, with time for a drink. | In der Mitte gibt es eine Pause, mit Zeit für ein Glas.
  Twenty steps lead down to the cellar in the upper town of Talvero. | Zwanzig Stufen führen hinunter in den Keller im Oberdorf von Talvero.
terrace | talvero, Lakeside promenade | Seeterrasse Talvero | Jazzclub Talvero
  If it rains, the band plays under the awning. | Bei Regen spielt die Band unter dem Vordach.
  The terrace lies right by the lake, and the sun stays until evening. | Die Terrasse liegt direkt am See und hat bis am Abend Sonne.
  Come early if you want a table in the front row. | Komm früh, wenn du einen Tisch in der ersten Reihe möchtest.
pavilion | talvero, Lakeside promenade | Musikpavillon am See | Kurorchester Talvero
  There are benches, and room for blankets on the lawn. | Es hat Bänke und auf der Wiese Platz für Decken.
  In bad weather it moves to the hall of the mineral baths. | Bei schlechtem Wetter im Saal des Mineralbads.
  The pavilion stands on the lakeside promenade in Talvero. | Der Pavillon steht an der Seepromenade von Talvero.
concert | talvero, Mineral baths | Konzertsaal im Mineralbad | Konzertverein Talvero
  Doors open 45 minutes before the start. | Türöffnung ist 45 Minuten vor Beginn.
  Afterwards there is a bus to all villages. | Im Anschluss fährt ein Bus in alle Dörfer.
  The hall of 1908 has wooden seats and excellent acoustics. | Der Saal von 1908 hat Holzsitze und eine ausgezeichnete Akustik.
  You hear just as well in the last row. | Auch in der hintersten Reihe hörst du gut.
theatre | talvero, School square | Theater am Schulplatz | Theater am Schulplatz
  The theatre bar is open before and after. | Die Theaterbar ist vorher und nachher offen.
  Seats for wheelchairs are in the first row. | Rollstuhlplätze gibt es in der ersten Reihe.
  With 120 seats, nobody sits far from the stage. | Bei 120 Plätzen sitzt niemand weit von der Bühne weg.
  Please be on time; the doors close when the lights go down. | Bitte sei pünktlich; wenn das Licht ausgeht, schliessen die Türen.
cinema | talvero, Shopping street | Kino Talvero | Kino Talvero
  Tickets are sold from half an hour before the film. | Tickets gibt es ab einer halben Stunde vor dem Film.
  In German, with English subtitles. | Auf Deutsch, mit englischen Untertiteln.
  The cinema has ninety seats and a small bar. | Das Kino hat neunzig Plätze und eine kleine Bar.
library | talvero, Library | Bibliothek Talvero | Bibliothek Talvero
  You do not need a library card. | Einen Bibliotheksausweis brauchst du nicht.
  There is tea and syrup at the long table. | Am langen Tisch gibt es Tee und Sirup.
  Afterwards you can look round among the books. | Anschliessend kannst du in den Büchern stöbern.
  The library in Talvero can be reached without steps. | Die Bibliothek Talvero ist ohne Stufen erreichbar.
  There are armchairs, and cushions for children. | Es hat Sessel und für Kinder Kissen.
holiday | punt-marola, Railway station | Bahnhofplatz Punt Marola | Ferienprogramm Talvero
  Part of the holiday programme for local and visiting children. | Ein Angebot des Ferienprogramms für einheimische Kinder und Gästekinder.
  Please bring a snack and a drink, and wear clothes that may get dirty. | Bitte etwas zu essen und zu trinken mitbringen und Kleider anziehen, die dreckig werden dürfen.
  The group meets at the station in Punt Marola and is back there on time. | Die Gruppe trifft sich am Bahnhof Punt Marola und ist pünktlich wieder dort.
  Two leaders look after twelve children. | Zwei Leitungspersonen betreuen zwölf Kinder.
  Please register by noon on the day before. | Bitte bis am Vortag um zwölf anmelden.
museum | punt-marola, Old village | Talmuseum Punt Marola | Talmuseum
  Afterwards you may look round the whole museum. | Anschliessend kannst du dich im ganzen Museum umsehen.
  The museum is in the old village centre of Punt Marola. | Das Museum liegt im alten Dorfkern von Punt Marola.
  The rooms are low, so mind your head. | Die Stuben sind niedrig, pass auf deinen Kopf auf.
  There is a lift to all three floors. | Ein Lift fährt in alle drei Stockwerke.
  Coffee and nut cake are served in the old kitchen. | In der alten Küche gibt es Kaffee und Nusstorte.
  It is ten minutes on foot from the station. | Vom Bahnhof sind es zehn Gehminuten.
gallery | tschanova, Old school house | Altes Schulhaus Tschanova | Kunstraum Tschanova
  The old school house is five minutes from the station. | Das alte Schulhaus liegt fünf Minuten vom Bahnhof.
  Coffee and syrup are waiting in the corridor. | Im Gang stehen Kaffee und Sirup bereit.
  The pictures hang in two former classrooms. | Die Bilder hängen in zwei früheren Schulzimmern.
  In Tschanova everything is close together, so combine it with a walk through the village. | In Tschanova liegt alles nahe beieinander, nimm dir also Zeit für einen Rundgang.
  The ground floor can be reached without steps. | Das Erdgeschoss ist ohne Stufen erreichbar.
congress | selvarun, Sundial square | Kongresszentrum Selvarun | Kongresszentrum Selvarun
  The rooms have step-free access. | Die Räume sind ohne Stufen erreichbar.
  There is time for questions. | Für Fragen bleibt genug Zeit.
  The congress centre in Selvarun is ten minutes from the station. | Das Kongresszentrum Selvarun liegt zehn Minuten vom Bahnhof.
  Coffee is ready half an hour beforehand. | Eine halbe Stunde vorher steht Kaffee bereit.
sports | talvero, Sports centre | Sportzentrum Talvero | Sportzentrum Talvero
  The bus stops in front of the entrance. | Der Bus hält vor dem Eingang.
  The bistro is open. | Das Bistro ist offen.
  Changing rooms and showers are on the ground floor. | Garderoben und Duschen sind im Erdgeschoss.
  Spectators find benches along the side. | Wer zuschaut, findet am Rand Bänke.
baths | talvero, Mineral baths | Mineralbad Talvero | Mineralbad Talvero
  Please bring a towel. | Bitte bring ein Handtuch mit.
  Your ticket is valid for all the pools. | Das Billett gilt für alle Becken.
  Please be changed and ready ten minutes beforehand. | Bitte sei zehn Minuten vorher umgezogen.
lake | talvero, Lakeside promenade | Seepromenade Talvero | Talvero Tourismus
  The escalator takes you from the upper town down to the lake. | Vom Oberdorf führt die Rolltreppe hinunter zum See.
  If the weather does not allow it, you will find a notice on the promenade. | Lässt das Wetter es nicht zu, steht es auf der Tafel an der Promenade.
  There is nearly always a breeze by the lake, so bring a jacket. | Am See weht fast immer ein Wind, nimm eine Jacke mit.
hotel | talvero, Lakeside promenade | Hotel Miralago, Talvero | Hotel Miralago
  Non-residents are welcome. | Auch wer nicht im Hotel wohnt, ist willkommen.
  It is best to reserve a place. | Am besten reservierst du einen Platz.
  The hotel is on the lakeside promenade in Talvero. | Das Hotel liegt an der Seepromenade von Talvero.
  There is no dress code. | Eine Kleiderordnung gibt es nicht.
  The bus stops in front of the house. | Der Bus hält vor dem Haus.
cellar | punt-marola, Covered bridge | Weinkeller Punt Marola | Weinkeller Punt Marola
  The last trains leave at twenty to twelve, to Selvarun at five past ten. | Die letzten Züge fahren um zwanzig vor zwölf, nach Selvarun um fünf nach zehn.
  The vaulted cellar next to the covered bridge seats twenty-four. | Im Gewölbekeller neben der gedeckten Brücke haben vierundzwanzig Personen Platz.
  What you like can be bought by the bottle. | Was dir schmeckt, gibt es auch flaschenweise zu kaufen.
guides | selvarun, Guides’ office | Bergführerbüro Selvarun | Bergführerbüro Selvarun
  Equipment can be hired at the office. | Ausrüstung kannst du im Büro mieten.
  The guides decide the evening before whether conditions allow it. | Ob die Verhältnisse es erlauben, entscheiden die Bergführer am Vorabend.
  Groups have no more than six people. | Die Gruppen zählen höchstens sechs Personen.
climbing | selvarun, Gorge | Kletterhalle Selvarun | Bergführerbüro Selvarun
  All equipment is provided. | Die Ausrüstung wird gestellt.
  The climbing hall in Selvarun is above the gorge. | Die Kletterhalle Selvarun liegt über der Schlucht.
nordic | selvarun, Cross-country centre | Langlaufzentrum Selvarun | Langlaufzentrum Selvarun
  The centre has changing rooms and hires out skis. | Im Zentrum gibt es Garderoben und Mietski.
  It is five minutes on foot from the station in Selvarun. | Vom Bahnhof Selvarun sind es fünf Gehminuten.
  There is soup in the bistro afterwards. | Danach gibt es im Bistro eine Suppe.
track | plan-suler, Floodlit track | Nachtloipe Plan Sulèr | Skiclub Plan Sulèr
  There is hot tea in the club hut. | In der Clubhütte gibt es heissen Tee.
  The track in Plan Sulèr is lit until nine. | Die Loipe in Plan Sulèr ist bis neun Uhr beleuchtet.
surf | arvetta, Surf school | Surfschule Arvetta | Surfschule Arvetta
  There are lockers and warm showers on the shore. | Am Ufer gibt es Schliessfächer und warme Duschen.
  The surf school has wetsuits in all sizes. | Neoprenanzüge gibt es in der Surfschule in allen Grössen.
  The surf school is on the west shore in Arvetta. | Die Surfschule liegt am Westufer in Arvetta.
boatyard | arvetta, Boatyard | Alte Werft Arvetta | Werft Arvetta
  The boatyard is five minutes from the bus stop. | Die Werft liegt fünf Minuten von der Bushaltestelle.
  It smells of larch wood and tar there. | Dort riecht es nach Lärchenholz und Teer.
  Bring a jacket: in Arvetta the wind comes off the lake. | Nimm eine Jacke mit: In Arvetta kommt der Wind vom See.
rink | mundasch, Ice rink | Natureisfeld Mundasch | Eisclub Mundasch
  Only when the ice is good; dress warmly. | Nur bei gutem Eis; zieh dich warm an.
  There is hot punch at the rink in Mundasch. | Beim Eisfeld Mundasch gibt es heissen Punsch.
  Skates and stones can be borrowed. | Schlittschuhe und Steine kannst du ausleihen.
bike | mundasch, Bike track | Bikepiste Mundasch | Bikeschule Mundasch
  Bikes and helmets can be hired by the track. | Bikes und Helme kannst du bei der Piste mieten.
  We meet at the edge of the meadows in Mundasch. | Treffpunkt ist am Wiesenrand in Mundasch.
dairy | mundasch, Dairy | Käserei Mundasch | Käserei Mundasch
  The dairy's shop is open afterwards. | Der Käseladen ist anschliessend offen.
  The dairy is in the middle of Mundasch. | Die Käserei liegt mitten in Mundasch.
riding | crestavel, Riding school | Reitschule Crestavel | Reitschule Crestavel
  Please wear long trousers and sturdy shoes. | Bitte trag lange Hosen und feste Schuhe.
  The riding school is signposted from the bus stop in Crestavel. | Die Reitschule ist ab der Bushaltestelle Crestavel angeschrieben.
carriage | giavrina, Carriage stand | Kutschenplatz Giavrina | Kutscherei Giavrina
  There are blankets on the seats. | Auf den Sitzen liegen Decken bereit.
  The carriages leave on time, so be at the stand in Giavrina ten minutes early. | Die Kutschen fahren pünktlich ab; sei zehn Minuten vorher am Kutschenplatz in Giavrina.
mill | vezzalia, Mill | Mühle Vezzalia | Mühlenverein Vezzalia
  Flour from the mill is for sale. | Mehl aus der Mühle kannst du kaufen.
  The old mill is a few minutes on foot from the station in Vezzalia. | Die alte Mühle liegt wenige Gehminuten vom Bahnhof Vezzalia.
carvers | vezzalia, Carvers’ workshop | Schnitzerei Vezzalia | Schnitzerei Vezzalia
  No experience is needed. | Vorkenntnisse brauchst du keine.
  What you make in Vezzalia you take home. | Was du in Vezzalia machst, nimmst du mit nach Hause.
pool | tschanova, Open-air pool | Freibad Tschanova | Freibad Tschanova
  Only in good weather. | Nur bei schönem Wetter.
  The kiosk at the pool in Tschanova has ice cream and chips. | Am Kiosk im Freibad Tschanova gibt es Glace und Pommes frites.
ovens | fuornera, Bread ovens | Gemeindebacköfen Fuornera | Backverein Fuornera
  Bring a bag for the bread. | Nimm eine Tasche fürs Brot mit.
  The ovens are a few steps from the square in Fuornera. | Die Öfen stehen ein paar Schritte vom Dorfplatz in Fuornera.
reserve | plan-suler, Reserve | Eingang zum Schutzgebiet, Plan Sulèr | Ranger Plan Sulèr
  Dogs are not allowed. | Hunde dürfen nicht mit.
  Binoculars can be borrowed. | Feldstecher kannst du ausleihen.
  Wear good shoes and bring something warm. | Trag gute Schuhe und nimm etwas Warmes mit.
  From the station in Plan Sulèr it is a quarter of an hour on foot. | Vom Bahnhof Plan Sulèr ist es eine Viertelstunde zu Fuss.
alp | alp-sursila | Alp Sursila | Alp Sursila
  The walk up from Giavrina takes about an hour. | Der Aufstieg von Giavrina dauert etwa eine Stunde.
  Please bring cash. | Bitte nimm Bargeld mit.
fedra | fedra | Gasthaus Fedra | Gasthaus Fedra
  Fedra is reached on foot or with the horses. | Nach Fedra kommst du zu Fuss oder mit den Pferden.
  If you would like to stay the night, there are six rooms. | Wenn du übernachten möchtest, gibt es sechs Zimmer.
alba | plaun-alba | Plaun Alba | Bergbahnen Talvero
  The funicular leaves from the upper town of Talvero. | Die Standseilbahn fährt im Oberdorf von Talvero ab.
  It is cooler up there than in the village, so take a jacket. | Oben ist es kühler als im Dorf, nimm eine Jacke mit.
sarnura | muot-sarnura | Muot Sarnura | Standseilbahn Muot Sarnura
  There is often a breeze at the top, so take a jacket. | Oben weht oft ein Wind, nimm eine Jacke mit.
  The funicular from Punt Marola takes ten minutes. | Die Standseilbahn ab Punt Marola braucht zehn Minuten.
fura | plaun-fura | Plaun Furà | Bergbahnen Talvero
  Take the cable car from Crestavel. | Hinauf geht es mit der Seilbahn ab Crestavel.
  In strong wind the cable car stops, and the event with it. | Bei starkem Wind steht die Seilbahn still, und der Anlass fällt aus.
curtins | plaun-curtins | Plaun Curtins | Sessellift Fuornera
  Take the chairlift from Fuornera. | Hinauf geht es mit dem Sessellift ab Fuornera.
  The restaurant at the top serves cake and hot chocolate. | Im Restaurant oben gibt es Kuchen und heisse Schokolade.
`
    .trim()
    .split(/\n(?! )/)
    .map(block => {
      // The split before this breaks the text at each newline that no space follows, so a line at
      // the margin opens a new venue and an indented line stays with the venue above it. A note
      // that lost its indentation would therefore be read as a venue of its own. The first row of
      // a block gives the four cells, the remaining rows the notes: "jazz" has one head row and
      // five note rows, which flatMap joins into one flat list of English and German pairs. If two
      // blocks began with the same word, the later one would replace the earlier in the map.
      const [[word = '', site, meetingPoint = '', organiser = ''] = [], ...notes] = table(block)
      return [word, { site, meetingPoint, organiser, notes: notes.flatMap(inPairs) }]
    }),
)

/** By its word, as in "jazz", or by word and village, as in "church mundasch". */
export function venueCalled(words: string): Venue {
  // The request is cut at single spaces, so "church mundasch" gives the word "church" and the
  // village "mundasch", while "jazz" leaves villageId undefined. Village ids can take part because
  // they are written with hyphens: "hall plan-suler" has two parts, not three. Further parts are
  // ignored, and a double space would leave villageId as an empty string. The default for word
  // satisfies the type, as an empty string is no key in the table.
  const [word = '', villageId] = words.split(' ')
  const venue = venues.get(word)
  // A venue with a site of its own takes its place from that cell, and a village in the request is
  // then not looked at: "jazz mundasch" gives the same result as "jazz". For square, church, hall,
  // info and gym the cell is empty, which counts as false, so the centre of the requested village
  // is used. The comparison is by identity, so it needs village() to return the very object that
  // the centre holds. The cast quiets the compiler and checks nothing; the value may be undefined
  // at this point. An unknown word also takes the second branch, since venue is undefined.
  const at = venue?.site
    ? siteCalled(venue.site)
    : centres.find(spot => spot.village === village(villageId as VillageId))
  // One check covers two failures: a word that is not in the table, and a village for which no
  // centre was found. It has to stand before the lines below, which read at.village and the fields
  // of venue, and it lets the compiler treat both as defined from here on. The message repeats the
  // whole request, so that a misspelt village can be told from a misspelt word.
  if (!venue || !at) throw new Error(`The valley has no venue "${words}"`)
  const named = (text: string) => text.replace('{village}', at.village.name)
  // The place is spread first and the venue's own fields follow, so they win if a name occurs in
  // both. Replacing with a plain string changes the first {village} in a text and no later one,
  // which is enough as long as a meeting point or organiser contains it at most once, as in the
  // table. The notes are handed on as they are, with {village} and {where} still to be filled in.
  // They are also the same array for each request of that word, so "hall mundasch" and "hall
  // arvetta" share it: build a new list instead of changing this one.
  return {
    ...at,
    meetingPoint: named(venue.meetingPoint),
    organiser: named(venue.organiser),
    notes: venue.notes,
  }
}
