/** What there is to look at, indoors and out. `kinds.ts` explains the form. */
export const culture = `
gallery | culture | villages | Gallery
{name} Gallery | Galerie {name} | {name} Art Space | Kunstraum {name}
Changing exhibitions, free entry – {where} | Wechselnde Ausstellungen, Eintritt frei – {where}
> Contemporary art in a former hay barn. | Zeitgenössische Kunst in einem früheren Heustall.
> Painting and photography from the Alps. | Malerei und Fotografie aus den Alpen.
> Sculpture in wood and stone, in two vaulted rooms. | Skulpturen aus Holz und Stein, in zwei Gewölberäumen.
> Drawings and prints by artists who live in the canton. | Zeichnungen und Druckgrafik von Kunstschaffenden aus dem Kanton.
> Mountain landscapes from 1900 to the present day. | Berglandschaften von 1900 bis heute.
> A small space for video, sound and installations. | Ein kleiner Raum für Video, Klang und Installationen.
> Modern classics, shown in an old patrician house. | Klassische Moderne in einem alten Patrizierhaus.
The exhibition changes four times a year. | Die Ausstellung wechselt viermal im Jahr.
Prints and small works are kept in drawers that you may open. | Drucke und kleine Arbeiten liegen in Schubladen, die du öffnen darfst.
One room is kept for young artists from the valley. | Ein Raum gehört jungen Kunstschaffenden aus dem Tal.
Entry is free, and nobody expects you to buy. | Der Eintritt ist frei, und niemand erwartet, dass du kaufst.

studio | culture | villages | Gallery | Guided tour on request
{name} Art Studio | Atelier {name} | {name} Print Studio | Druckatelier {name}
Art where it is made – {where} | Kunst, wo sie entsteht – {where}
> A working studio whose door is open to visitors. | Ein Atelier, in dem gearbeitet wird und dessen Tür offen steht.
> A workshop for painting, prints and paper. | Eine Werkstatt für Malerei, Druck und Papier.
> Two artists share this light room under the roof. | Zwei Künstlerinnen teilen sich diesen hellen Raum unter dem Dach.
> Pictures are made here while you watch. | Hier entstehen Bilder, während du zuschaust.
The colours are ground from stones of the valley. | Die Farben werden aus Steinen des Tals gerieben.
Woodcuts are printed on a hand press. | Holzschnitte werden auf einer Handpresse gedruckt.
In the holidays there are afternoons for children. | In den Ferien gibt es Nachmittage für Kinder.
Small prints cost no more than a dinner. | Kleine Drucke kosten nicht mehr als ein Nachtessen.

exhibition | culture | villages | Gallery
Exhibition: First Snow | Ausstellung: Erster Schnee | Exhibition: Blue Hour | Ausstellung: Blaue Stunde | Exhibition: Tree Line | Ausstellung: Waldgrenze | Exhibition: Black Ice | Ausstellung: Schwarzeis | Exhibition: Thin Air | Ausstellung: Dünne Luft | Exhibition: Meltwater | Ausstellung: Schmelzwasser | Exhibition: Between Seasons | Ausstellung: Zwischensaison | Exhibition: Stone on Stone | Ausstellung: Stein auf Stein | Exhibition: South Wind | Ausstellung: Südwind | Exhibition: Homesickness | Ausstellung: Heimweh
Works made in the valley – {where} | Arbeiten, die im Tal entstanden sind – {where}
> Painters and photographers capture the morning after the first snowfall. | Malerei und Fotografie vom Morgen nach dem ersten Schneefall.
> Large photographs of the valley between sunset and night. | Grossformatige Fotografien des Tals zwischen Sonnenuntergang und Nacht.
> Portraits of the highest stone pines and larches in the valley. | Porträts der höchstgelegenen Arven und Lärchen im Tal.
> Close-ups of the cracks and bubbles in the frozen lakes. | Nahaufnahmen von Rissen und Blasen in den gefrorenen Seen.
> Sketchbooks that were filled above three thousand metres. | Skizzenbücher, die über dreitausend Metern gefüllt wurden.
> A hundred years of the glacier, in pictures and measurements. | Hundert Jahre Gletscher, in Bildern und Messungen.
> Empty hotels and quiet lanes in May and November. | Leere Hotels und stille Gassen im Mai und im November.
> Dry stone walls and the people who still build them. | Trockenmauern und die Leute, die sie noch bauen.
> Kinetic sculptures that move with the wind from the pass. | Bewegliche Skulpturen, die der Wind vom Pass antreibt.
> Letters and pictures of those who left the valley to find work. | Briefe und Bilder von Menschen, die das Tal für die Arbeit verliessen.
Sounds recorded in the valley accompany the exhibition. | Geräusche aus dem Tal begleiten die Ausstellung.
A guided tour is held on the first Sunday of the month. | Am ersten Sonntag im Monat gibt es eine Führung.
Allow about forty minutes for a visit. | Für den Besuch reichen etwa vierzig Minuten.
A booklet in German and English is available at the entrance. | Beim Eingang liegt ein Heft auf Deutsch und Englisch.

auctionHouse | culture | talvero/Shopping street | Gallery
{name} Auction House | Auktionshaus {name}
Mountain paintings and old posters, auctioned in summer and in winter – {where} | Bergbilder und alte Plakate, im Sommer und im Winter versteigert – {where}
Mountain paintings and travel posters are auctioned twice a year; the preview is open to all. | Zweimal im Jahr werden Bergbilder und Reiseplakate versteigert; die Vorbesichtigung steht allen offen.

library | library | centres | Library | Open to the public, Family-friendly
{village} library | Bibliothek {village}
Books and games, for guests too – {where} | Bücher und Spiele, auch für Gäste – {where}
> Books in German, Romansh, Italian and English. | Bücher auf Deutsch, Romanisch, Italienisch und Englisch.
> A village library with a reading corner and a view of the street. | Eine Dorfbibliothek mit Leseecke und Blick auf die Strasse.
> Novels, comics and travel guides, and a shelf about the valley. | Romane, Comics und Reiseführer, dazu ein Regal über das Tal.
> The library of {village} lends books, games and films. | Die Bibliothek {village} leiht Bücher, Spiele und Filme aus.
Borrowing is free with the guest card. | Mit der Gästekarte leihst du gratis aus.
Children have a corner with picture books and games. | Kinder haben eine Ecke mit Bilderbüchern und Spielen.
There are newspapers and Wi-Fi at the long table. | Am langen Tisch gibt es Zeitungen und WLAN.
On the first Wednesday of the month stories are read aloud. | Am ersten Mittwoch im Monat werden Geschichten vorgelesen.
You can return the books at any library in the valley. | Zurückgeben kannst du die Bücher in jeder Bibliothek im Tal.

bookExchange | sight | villages | Library | Open to the public
Book exchange {at}, {village} | Büchertausch {at}, {village}
Take one, leave one – {where} | Nimm eins, bring eins – {where}
> A cupboard full of books that others have finished on holiday. | Ein Schrank voller Bücher, die andere in den Ferien ausgelesen haben.
> An old telephone box that is now full of books. | Eine alte Telefonkabine, heute voller Bücher.
> Two shelves under a small roof, open day and night. | Zwei Regale unter einem kleinen Dach, Tag und Nacht offen.
> A weatherproof cupboard where holiday reading changes hands. | Ein wetterfester Schrank, in dem Ferienlektüre die Hand wechselt.
Take one and leave another, or bring it back. | Nimm eines mit und stell ein anderes hinein, oder bring es zurück.
The lowest shelf belongs to the children. | Das unterste Tablar gehört den Kindern.
In some books there is a note from the last reader. | In manchen Büchern steckt ein Zettel der letzten Leserin.
There are books in five languages, and now and then a jigsaw puzzle. | Es gibt Bücher in fünf Sprachen und ab und zu ein Puzzle.

villageMuseum | culture | centres | Museum | Family-friendly, Guided tour on request
{village} village museum | Dorfmuseum {village}
How people lived in {village} before the first hotel | Wie man in {village} vor dem ersten Hotel lebte
> A farmhouse with parlour, smoke kitchen and barn, as if the family had just gone out. | Ein Bauernhaus mit Stube, Rauchküche und Scheune, als wäre die Familie eben hinausgegangen.
> The old village smithy, with its forge and bellows still in place. | Die alte Dorfschmiede, mit Esse und Blasebalg am alten Platz.
> A former schoolhouse, with a classroom as it was in 1900. | Ein früheres Schulhaus, mit einem Schulzimmer wie um 1900.
> Haymaking, herding and cheesemaking: the farming year, shown in a large barn. | Heuen, Hüten und Käsen: das Bauernjahr, gezeigt in einem grossen Stall.
> A merchant’s house with panelled rooms and a vaulted cellar. | Ein Kaufmannshaus mit getäferten Stuben und Gewölbekeller.
> Three rooms full of things that the families of the village have handed down. | Drei Räume voller Dinge, welche die Familien im Dorf weitergegeben haben.
Tools, costumes and letters tell of {village} before the first hotel. | Werkzeug, Trachten und Briefe erzählen von {village} vor dem ersten Hotel.
There is a treasure hunt for children. | Für Kinder gibt es eine Schatzsuche.
The oldest villagers tell their stories at listening posts. | An Hörstationen erzählen alte Leute aus dem Dorf.
Photographs show {village} with and without its hotels. | Fotografien zeigen {village} mit und ohne Hotels.
The guided tour ends with a glass of syrup. | Die Führung endet bei einem Glas Sirup.

museum | culture | villages | Museum | Family-friendly, Regular guided tours
Glacier museum | Gletschermuseum | Ski museum | Skimuseum | Smugglers’ museum | Schmugglermuseum | Railway museum | Bahnmuseum | Museum of mountain painting | Museum für Bergmalerei | Crystal museum | Kristallmuseum | Hotel museum | Hotelmuseum | Sledge museum | Schlittenmuseum | Hunting museum | Jagdmuseum | Museum of the mule tracks | Säumermuseum | Confectioners’ museum | Zuckerbäckermuseum | Toy museum | Spielzeugmuseum | Mountain rescue museum | Bergrettungsmuseum | Museum of the Romansh language | Museum der romanischen Sprache
A good hour, also for rainy days – {where} | Eine gute Stunde, auch für Regentage – {where}
> How the ice shaped the valley, and what the retreating glacier brings to light. | Wie das Eis das Tal geformt hat und was der schwindende Gletscher freigibt.
> Three hundred pairs of skis, from ash planks to racing models. | Dreihundert Paar Ski, von der Eschenlatte bis zum Rennmodell.
> Coffee, rice and tobacco once crossed the pass by night; here you see how. | Kaffee, Reis und Tabak kamen einst nachts über den Pass; hier siehst du, wie.
> The building of the line over the pass, with a large model railway. | Der Bau der Linie über den Pass, mit einer grossen Modellbahn.
> Two centuries of peaks, light and snow on canvas. | Zwei Jahrhunderte Gipfel, Licht und Schnee auf Leinwand.
> Rock crystal and smoky quartz from the clefts above the valley. | Bergkristall und Rauchquarz aus den Klüften über dem Tal.
> Silver, menus and guest books from the age of the grand hotels. | Silber, Menükarten und Gästebücher aus der Zeit der Grandhotels.
> Hay sledges, horse sleighs and the first bobsleighs. | Heuschlitten, Pferdeschlitten und die ersten Bobs.
> The wild animals of the valley and the history of the hunt. | Die Wildtiere des Tals und die Geschichte der Jagd.
> How salt and wine crossed the mountains before there were roads. | Wie Salz und Wein über die Berge kamen, bevor es Strassen gab.
> Moulds, recipes and letters of the confectioners who emigrated from the valley. | Formen, Rezepte und Briefe der Zuckerbäcker, die aus dem Tal auswanderten.
> Carved cows, dolls’ houses and tin trains of five generations. | Geschnitzte Kühe, Puppenstuben und Blechbahnen aus fünf Generationen.
> From the hemp rope to the helicopter: how people are rescued in the mountains. | Vom Hanfseil zum Helikopter: wie in den Bergen gerettet wird.
> The valley’s own language, to hear, to read and to try out. | Die Sprache des Tals zum Hören, Lesen und Ausprobieren.
The collection was begun in a private attic and now fills three floors. | Die Sammlung begann in einem privaten Estrich und füllt heute drei Stockwerke.
Nearly everything on show was found or used in the valley. | Fast alles, was zu sehen ist, wurde im Tal gefunden oder gebraucht.
Many exhibits can be touched and tried out. | Vieles darfst du anfassen und ausprobieren.
A twelve-minute film shows the oldest surviving footage. | Ein Film von zwölf Minuten zeigt die ältesten Aufnahmen, die es gibt.
Children up to sixteen go in free. | Kinder bis sechzehn haben freien Eintritt.

bench | sight | countryside | Bench | Open to the public
Bench {at} | Sitzbank {at} | Viewpoint bench {at} | Aussichtsbank {at}
A place to rest – {where} | Ein Platz zum Ausruhen – {where}
> A bench of larch wood with room for three. | Eine Bank aus Lärchenholz mit Platz für drei.
> From this bench you look over the roofs of {village} to the mountains. | Von dieser Bank schaust du über die Dächer von {village} in die Berge.
> A good place for a rest, a few steps off the path. | Ein guter Platz für eine Rast, ein paar Schritte neben dem Weg.
> A bench on a knoll, with a clear view up the valley. | Eine Bank auf einer Kuppe, mit freiem Blick talaufwärts.
> A red bench at the edge of the forest. | Eine rote Bank am Waldrand.
> A long bench that faces the evening sun. | Eine lange Bank, die zur Abendsonne schaut.
> A bench and a small table, just right for a picnic. | Eine Bank und ein kleiner Tisch, gerade recht fürs Picknick.
> A bench above the meadows, with the peaks straight ahead. | Eine Bank über den Wiesen, die Gipfel direkt vor Augen.
The sun lingers here in the afternoon. | Am Nachmittag bleibt die Sonne hier lange.
A wall at the back keeps the wind off. | Eine Mauer im Rücken hält den Wind ab.
A Romansh saying is carved into the backrest. | In die Lehne ist ein romanischer Spruch geschnitzt.
A visitors’ book is kept in a tin box. | In einer Blechbüchse liegt ein Gästebuch.
A panel names the peaks in view. | Eine Tafel nennt die Gipfel, die du siehst.
An old stone pine gives shade at noon. | Eine alte Arve gibt am Mittag Schatten.
Regular guests donated the bench. | Gestiftet wurde die Bank von Stammgästen.

church | sight | churches | Church | Guided tour on request
Village church of {village} | Dorfkirche {village}
Open during the day – {where} | Tagsüber offen – {where}
> The tower dates from the twelfth century; the nave was rebuilt after a fire. | Der Turm stammt aus dem zwölften Jahrhundert, das Schiff wurde nach einem Brand neu gebaut.
> A late Gothic church with a finely ribbed vault. | Eine spätgotische Kirche mit feinem Rippengewölbe.
> A plain white church with a shingled spire. | Eine schlichte weisse Kirche mit geschindeltem Turmhelm.
> A Baroque church, built with money that emigrants sent home. | Eine Barockkirche, gebaut mit Geld, das Auswanderer nach Hause schickten.
> One of the oldest churches in the valley, first mentioned in 1139. | Eine der ältesten Kirchen im Tal, erstmals erwähnt im Jahr 1139.
> A bright church whose bells can be heard in the next village. | Eine helle Kirche, deren Glocken man bis ins Nachbardorf hört.
Pulpit and pews are of stone pine and still smell of it. | Kanzel und Bänke sind aus Arvenholz und duften noch danach.
Frescoes came to light under the whitewash in the choir. | Im Chor kamen unter der Tünche Fresken zum Vorschein.
The small organ is played at concerts in summer. | Die kleine Orgel erklingt im Sommer an Konzerten.
The gravestones tell of people who went abroad as confectioners. | Die Grabsteine erzählen von Leuten, die als Zuckerbäcker auswanderten.

chapel | sight | outskirts | Church
Chapel {at} | Kapelle {at}
Small, white and quiet – {where} | Klein, weiss und still – {where}
> A white chapel with room for twenty people. | Eine weisse Kapelle mit Platz für zwanzig Personen.
> A small chapel with a bench in front that looks down on the valley. | Eine kleine Kapelle mit einer Bank davor, von der du ins Tal schaust.
> A wayside chapel where herders used to pray for good weather. | Eine Wegkapelle, in der die Hirten einst um gutes Wetter baten.
It was built in thanks after an avalanche spared {village}. | Sie wurde zum Dank gebaut, als eine Lawine {village} verschonte.
The bell is still rung by hand. | Die Glocke wird noch von Hand geläutet.
If the door is shut, the key hangs at the nearest house. | Ist die Tür zu, hängt der Schlüssel beim nächsten Haus.

oldHouse | sight | villages | Cultural Monument
Chesa {name} (historic house) | Chesa {name}
A house with painted walls – {where} | Ein Haus mit bemalten Mauern – {where}
> A farmhouse of the seventeenth century, with a gate wide enough for the hay cart. | Ein Bauernhaus aus dem siebzehnten Jahrhundert, mit einem Tor, breit genug für den Heuwagen.
> A painted house, with dragons, suns and waves scratched into the plaster. | Ein bemaltes Haus, in dessen Verputz Drachen, Sonnen und Wellen gekratzt sind.
> One of the oldest houses in {village}, with windows set deep in the wall, like funnels for the light. | Eines der ältesten Häuser in {village}, mit Fenstern, die tief in der Mauer liegen, wie Trichter fürs Licht.
> A stately house, built by a family that had made its money abroad. | Ein stattliches Haus, gebaut von einer Familie, die ihr Geld in der Fremde verdient hatte.
People live here, so please look from the street. | Hier wohnen Leute, schau darum bitte von der Strasse aus.
A saying in Romansh runs round the gable. | Um den Giebel zieht sich ein romanischer Spruch.
The walls are a metre thick and keep the cold out. | Die Mauern sind einen Meter dick und halten die Kälte draussen.
In the evening the bench by the door belongs to the neighbours. | Die Bank neben der Tür gehört am Abend den Nachbarn.

ruin | sight | outskirts | Cultural Monument | Open to the public
Ruined tower {at} | Turmruine {at} | Lime kiln {at} | Kalkofen {at} | Old stone bridge {at} | Alte Steinbrücke {at}
Old walls by the path – {where} | Alte Mauern am Weg – {where}
> The remains of a medieval tower that once guarded the road. | Die Reste eines mittelalterlichen Turms, der einst die Strasse bewachte.
> Lime for the houses of {village} was burnt in this kiln. | In diesem Ofen wurde der Kalk für die Häuser von {village} gebrannt.
> A single arch spans the stream, just wide enough for a mule. | Ein einziger Bogen überspannt den Bach, gerade breit genug für ein Maultier.
The walls were built of river stones and have stood for centuries. | Die Mauern wurden aus Flusssteinen gebaut und stehen seit Jahrhunderten.
The old mule track to the pass came by here. | Hier führte der alte Saumweg zum Pass vorbei.
Volunteers from {village} saved it from falling down. | Freiwillige aus {village} haben den Bau vor dem Einsturz bewahrt.
A board shows how it once looked. | Eine Tafel zeigt, wie es früher aussah.

memorial | sight | villages | Cultural Monument, Memorial stone
Emigrants’ stone, {village} | Auswandererstein {village} | Mountain guides’ stone, {village} | Bergführerstein {village} | Road builders’ stone, {village} | Strassenbauerstein {village} | Poets’ stone, {village} | Dichterstein {village}
A stone that remembers – {where} | Ein Stein, der erinnert – {where}
> The stone remembers those who left {village} to earn their living abroad. | Der Stein erinnert an alle, die {village} verliessen, um in der Fremde ihr Brot zu verdienen.
> The stone bears the names of the guides who did not come back from the mountains. | Der Stein trägt die Namen der Bergführer, die nicht aus den Bergen zurückkamen.
> The stone honours the workers who built the road over the pass. | Der Stein ehrt die Arbeiter, welche die Strasse über den Pass bauten.
> The stone is dedicated to the poets who wrote in the language of the valley. | Der Stein ist den Dichterinnen und Dichtern gewidmet, die in der Sprache des Tals schrieben.
The inscription is in Romansh and German. | Die Inschrift ist romanisch und deutsch.
The block itself was left here by the glacier. | Den Block selbst liess der Gletscher hier liegen.
The schoolchildren of {village} plant flowers around it every June. | Die Schulkinder von {village} pflanzen jeden Juni Blumen darum.
Next to it there is a bench in the shade. | Daneben steht eine Bank im Schatten.
It was unveiled in 1926, with brass music and rain. | Enthüllt wurde er 1926, mit Blasmusik und bei Regen.
On the first of August a wreath is laid here. | Am ersten August liegt hier ein Kranz.
The last line has been worn smooth by many hands. | Die letzte Zeile ist von vielen Händen glatt geworden.

fountain | sight | villages | Cultural Monument, Fountain | | Fountain
Fountain {at}, {village} | Brunnen {at}, {village}
Spring water for your bottle – {where} | Quellwasser für deine Flasche – {where}
> A village fountain with drinking water straight from the spring. | Ein Dorfbrunnen mit Trinkwasser direkt von der Quelle.
> Cold, clear water runs here day and night. | Hier läuft Tag und Nacht kaltes, klares Wasser.
> A fountain cut from a single block of granite. | Ein Brunnen aus einem einzigen Granitblock.
> A wooden fountain, hollowed out of a larch trunk every twenty years. | Ein Holzbrunnen, alle zwanzig Jahre neu aus einem Lärchenstamm gehauen.
> The fountain where this corner of {village} meets. | Der Brunnen, an dem sich diese Ecke von {village} trifft.
> An eight-sided fountain with a carved pillar and two spouts. | Ein achteckiger Brunnen mit geschnitzter Säule und zwei Röhren.
The large trough was for the cattle, the small one for washing. | Der grosse Trog war fürs Vieh, der kleine für die Wäsche.
Every house around it has a window that faces the fountain. | Jedes Haus ringsum hat ein Fenster zum Brunnen hin.
The water has seven degrees, in summer as in winter. | Das Wasser hat sieben Grad, im Sommer wie im Winter.
In August children bathe in the trough. | Im August baden die Kinder im Trog.
The neighbours water the geraniums. | Die Geranien giessen die Nachbarn.
Fill your bottle here; you will find no better water in any shop. | Füll hier deine Flasche; besseres Wasser gibt es in keinem Laden.
It never freezes over completely; in January it wears a beard of ice. | Ganz friert er nie zu; im Januar trägt er einen Eisbart.
The year on the pillar tells since when this quarter has had water. | Die Jahrzahl auf der Säule sagt, seit wann dieses Quartier Wasser hat.

sportsMonument | sight | villages | Sports Monument
Bobsleigh monument, {village} | Bobdenkmal {village} | Ski pioneers’ monument, {village} | Denkmal der Skipioniere {village} | Skaters’ monument, {village} | Eisläuferdenkmal {village}
From the early days of winter sport – {where} | Aus den Anfängen des Wintersports – {where}
> The monument recalls the first races in the valley, when times were taken with a pocket watch. | Das Denkmal erinnert an die ersten Rennen im Tal, als die Zeit mit der Taschenuhr gestoppt wurde.
The winners’ names are cut into the base. | Im Sockel stehen die Namen der Siegerinnen und Sieger.
The bronze is shiny where children climb on it. | Die Bronze glänzt dort, wo Kinder hinaufklettern.

oldVillage | sight | centres | Historic part of the village | Regular guided tours
Old village of {village} | Alter Dorfkern {village}
Lanes, fountains and painted houses – {where} | Gassen, Brunnen und bemalte Häuser – {where}
> Lanes, fountains and painted houses, all within ten minutes on foot. | Gassen, Brunnen und bemalte Häuser, alles in zehn Gehminuten.
> Half an hour is enough for the lanes, an hour if you read the sayings on the walls. | Für die Gassen reicht eine halbe Stunde, eine ganze, wenn du die Sprüche an den Mauern liest.
> The oldest houses of {village} stand close together, as if to keep each other warm. | Die ältesten Häuser von {village} stehen eng beisammen, als wollten sie einander wärmen.
> Walk slowly and look up: the best details are above the doors. | Geh langsam und schau nach oben: Die schönsten Details sind über den Türen.
> The lanes of {village} have hardly changed since the sixteenth century. | Die Gassen von {village} haben sich seit dem sechzehnten Jahrhundert kaum verändert.
{about} | {about}

lake | nature | lej | Lake | Open to the public
{site} | {site}
A mountain lake at {altitude} metres | Ein Bergsee auf {altitude} Metern
A lake at {altitude} metres. {summer}¶Winter: {winter} | Ein See auf {altitude} Metern. {summer}¶Winter: {winter}

crestavelLake | nature | crestavelLake | Lake
Lej da Crestavel | Lej da Crestavel
The lake with the evening sun | Der See mit der Abendsonne
The smallest of the lakes on the valley floor keeps the evening sun longest. A level path leads around it. | Der kleinste der Seen im Talboden hat am längsten Abendsonne. Ein ebener Weg führt rundherum.

passLake | nature | ospizi | Lake
Lej Lischna Nord | Lej Lischna Nord | Lej Lischna Süd | Lej Lischna Süd
One of two lakes on the watershed | Einer von zwei Seen auf der Wasserscheide
Two lakes lie side by side on the pass: one drains north, its neighbour south. The ice often stays until June. | Auf dem Pass liegen zwei Seen nebeneinander: Einer fliesst nach Norden ab, sein Nachbar nach Süden. Das Eis bleibt oft bis im Juni.

bathingPlace | nature | shore | Lake | Open to the public
Bathing spot {at}, {village} | Badeplatz {at}, {village}
For a short, cold swim | Für ein kurzes, kaltes Bad
> A sunbathing lawn {where}, with shallow water at the shore. | Eine Liegewiese {where}, mit flachem Einstieg ins Wasser.
In August the lake reaches sixteen degrees. | Im August erreicht der See sechzehn Grad.
There is no lifeguard. | Es gibt keine Badeaufsicht.
The lawn has sun from nine until six. | Die Wiese hat von neun bis sechs Sonne.
Dogs bathe at the far end. | Hunde baden am hinteren Ende.

peak | nature | piz, corn, muot, motta | Natural Monument | View | Pass
{site} (summit) | {site} (Gipfel)
A summit of {altitude} metres | Ein Gipfel von {altitude} Metern
A summit of {altitude} metres, high above {village}. {summer}¶Winter: {winter} | Ein Gipfel von {altitude} Metern, hoch über {village}. {summer}¶Winter: {winter}

roadPass | nature | ospizi | Pass
Lischna Pass | Lischnapass
Open all year, by road and rail | Das ganze Jahr offen, auf Strasse und Schiene
Road and railway cross to the south at {altitude} metres. {summer}¶Winter: {winter} | Strasse und Bahn führen auf {altitude} Metern in den Süden. {summer}¶Winter: {winter}

pass | nature | fuorcla | Pass | View
{site} (pass) | {site} (Pass)
A crossing at {altitude} metres | Ein Übergang auf {altitude} Metern
A crossing at {altitude} metres. {summer}¶Winter: {winter} | Ein Übergang auf {altitude} Metern. {summer}¶Winter: {winter}

alp | nature | alp, fedra, sonch | Cultural Monument | Open to the public | Mountain hut
{site} above {village} | {site} ob {village}
Old buildings at {altitude} metres | Alte Mauern auf {altitude} Metern
A few old buildings at {altitude} metres. {summer}¶Winter: {winter} | Ein paar alte Gebäude auf {altitude} Metern. {summer}¶Winter: {winter}

forest | nature | god, blais | Forest
{site} (forest) | {site} (Wald)
Larches and stone pines | Lärchen und Arven
An open forest of larch and stone pine near {village}. {summer}¶Winter: {winter} | Ein lichter Wald aus Lärchen und Arven bei {village}. {summer}¶Winter: {winter}

waterfall | nature | cascada | Natural Monument | Open to the public
{site} (waterfall) | {site} (Wasserfall)
Loudest when the snow melts | Am lautesten zur Schneeschmelze
A waterfall near {village}. {summer}¶Winter: {winter} | Ein Wasserfall bei {village}. {summer}¶Winter: {winter}

naturalMonument | sight | outskirts | Natural Monument | Open to the public
Old stone pine {at} | Alte Arve {at} | Glacier mill {at} | Gletschermühle {at} | Raised bog {at} | Hochmoor {at} | Erratic boulder {at} | Findling {at}
Protected, and worth the detour – {where} | Geschützt und den Umweg wert – {where}
> This stone pine is thought to be seven hundred years old. | Diese Arve wird auf siebenhundert Jahre geschätzt.
> Meltwater and gravel ground this deep basin into the rock. | Schmelzwasser und Kies haben dieses tiefe Becken in den Fels geschliffen.
> A bog with sundew and cotton grass, crossed by a boardwalk. | Ein Moor mit Sonnentau und Wollgras, über das ein Holzsteg führt.
> The glacier left this block of granite here, as large as a barn. | Der Gletscher hat diesen Granitblock hier abgelegt, so gross wie ein Stall.
The site is protected; please stay on the path. | Der Ort steht unter Schutz; bleib bitte auf dem Weg.
Early in the morning you often see roe deer nearby. | Früh am Morgen siehst du in der Nähe oft Rehe.
A board explains what there is to see, for children too. | Eine Tafel erklärt, was es zu sehen gibt, auch für Kinder.
The way there is marked with brown signs. | Der Weg dorthin ist braun ausgeschildert.
Every summer school classes come here to measure and draw. | Jeden Sommer kommen Schulklassen zum Messen und Zeichnen.

gorge | nature | selvarun/Gorge | Gorge | Open to the public
Selvarun gorge | Schlucht von Selvarun
Forty metres deep, in the middle of the village | Vierzig Meter tief, mitten im Dorf
The stream has cut forty metres into the rock. From the bridge you watch climbers, in winter on the ice. | Der Bach hat sich vierzig Meter in den Fels gegraben. Von der Brücke schaust du den Kletternden zu, im Winter am Eis.
`
