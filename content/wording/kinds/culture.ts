/** What there is to look at, indoors and out. `kinds.ts` explains the form. */
export const culture = `
gallery | culture | villages | Gallery
{name} Gallery | Galerie {name} | Art space {name} | Kunstraum {name}
Changing exhibitions, free entry | Wechselnde Ausstellungen, Eintritt frei
Contemporary art in a former hay barn. | Zeitgenössische Kunst in einem früheren Heustall.
The gallery shows painting and photography from the Alps. | Die Galerie zeigt Malerei und Fotografie aus den Alpen.
The exhibition changes four times a year. | Die Ausstellung wechselt viermal im Jahr.
Prints and small works lie in drawers that you may open. | Drucke und kleine Arbeiten liegen in Schubladen, die du öffnen darfst.
One room is kept for young artists from the valley. | Ein Raum gehört jungen Kunstschaffenden aus dem Tal.
Entry is free, and nobody expects you to buy. | Der Eintritt ist frei, und niemand erwartet, dass du kaufst.

studio | culture | villages | Gallery | Guided tour on request
Artist’s studio {name} | Atelier {name} | Print studio {name} | Druckatelier {name}
Art where it is made | Kunst, wo sie entsteht
A working studio whose door is open to visitors. | Ein Atelier, in dem gearbeitet wird und dessen Tür offen steht.
The colours are ground from stones of the valley. | Die Farben werden aus Steinen des Tals gerieben.
Woodcuts are printed on a hand press. | Holzschnitte werden auf einer Handpresse gedruckt.
In the holidays there are afternoons for children. | In den Ferien gibt es Nachmittage für Kinder.

exhibition | culture | villages | Gallery
Exhibition: First Snow | Ausstellung: Erster Schnee | Exhibition: Blue Hour | Ausstellung: Blaue Stunde | Exhibition: Tree Line | Ausstellung: Waldgrenze | Exhibition: Black Ice | Ausstellung: Schwarzeis | Exhibition: Thin Air | Ausstellung: Dünne Luft | Exhibition: Meltwater | Ausstellung: Schmelzwasser | Exhibition: Between Seasons | Ausstellung: Zwischensaison | Exhibition: Stone on Stone | Ausstellung: Stein auf Stein | Exhibition: South Wind | Ausstellung: Südwind | Exhibition: Homesickness | Ausstellung: Heimweh
Works made in the valley | Arbeiten, die im Tal entstanden sind
Forty works that were made in the valley within one year. | Vierzig Arbeiten, die innert eines Jahres im Tal entstanden sind.
Old photographs hang next to new ones taken from the same spot. | Alte Fotografien hängen neben neuen vom selben Standort.
Sounds recorded outside go with the pictures. | Geräusche von draussen begleiten die Bilder.
A booklet in German and English lies at the entrance. | Beim Eingang liegt ein Heft auf Deutsch und Englisch.

auctionHouse | culture | talvero/Shopping street | Gallery
Auction house {name} | Auktionshaus {name}
Mountain paintings and old posters | Bergbilder und alte Plakate
Mountain paintings and travel posters are auctioned twice a year; the preview is open to all. | Zweimal im Jahr werden Bergbilder und Reiseplakate versteigert; die Vorbesichtigung steht allen offen.

library | library | centres | Library | Open to the public, Family-friendly
Library {village} | Bibliothek {village}
Books and games, for guests too | Bücher und Spiele, auch für Gäste
Books in German, Romansh, Italian and English. | Bücher auf Deutsch, Romanisch, Italienisch und Englisch.
With the guest card you borrow free of charge. | Mit der Gästekarte leihst du gratis aus.
Children have a corner with picture books and games. | Kinder haben eine Ecke mit Bilderbüchern und Spielen.
Newspapers and Wi-Fi are at the long table. | Am langen Tisch gibt es Zeitungen und WLAN.

bookExchange | sight | villages | Library | Open to the public
Book exchange {site}, {village} | Büchertausch {site}, {village}
Take one, leave one | Nimm eins, bring eins
A cupboard full of books that others have finished in their holidays. | Ein Schrank voller Bücher, die andere in den Ferien ausgelesen haben.
Take one and leave another, or bring it back. | Nimm eines mit und stell ein anderes hinein, oder bring es zurück.
The lowest shelf belongs to the children. | Das unterste Tablar gehört den Kindern.

villageMuseum | culture | centres | Museum | Family-friendly, Guided tour on request
Village museum {village} | Dorfmuseum {village}
How people lived in {village} | Wie man in {village} lebte
A farmhouse with parlour, smoke kitchen and barn, as if the family had just gone out. | Ein Bauernhaus mit Stube, Rauchküche und Scheune, als wäre die Familie eben hinausgegangen.
Tools, costumes and letters tell of {village} before the first hotel. | Werkzeug, Trachten und Briefe erzählen von {village} vor dem ersten Hotel.
Children get a lantern and look for seven hidden mice. | Kinder bekommen eine Laterne und suchen sieben versteckte Mäuse.
Old people of the village tell their stories at listening posts. | An Hörstationen erzählen alte Leute aus dem Dorf.

museum | culture | villages | Museum | Family-friendly, Regular guided tours
Glacier museum | Gletschermuseum | Ski museum | Skimuseum | Smugglers’ museum | Schmugglermuseum | Railway museum | Bahnmuseum | Museum of mountain painting | Museum für Bergmalerei | Crystal museum | Kristallmuseum | Hotel museum | Hotelmuseum | Sledge museum | Schlittenmuseum | Hunting museum | Jagdmuseum | Museum of the mule tracks | Säumermuseum | Confectioners’ museum | Zuckerbäckermuseum | Toy museum | Spielzeugmuseum | Mountain rescue museum | Bergrettungsmuseum | Museum of the Romansh language | Museum der romanischen Sprache
A good hour, also for rainy days | Eine gute Stunde, auch für Regentage
The collection was begun in a private attic and now fills three floors. | Die Sammlung begann in einem privaten Estrich und füllt heute drei Stockwerke.
Nearly everything on show was found or used in the valley. | Fast alles, was zu sehen ist, wurde im Tal gefunden oder gebraucht.
Much may be touched and tried out. | Vieles darfst du anfassen und ausprobieren.
A film of twelve minutes shows the oldest footage there is. | Ein Film von zwölf Minuten zeigt die ältesten Aufnahmen, die es gibt.
Children up to sixteen go in free. | Kinder bis sechzehn haben freien Eintritt.

bench | sight | countryside | Bench | Open to the public
Bench {site} | Sitzbank {site} | Bench with a view, {site} | Aussichtsbank {site}
A place to rest | Ein Platz zum Ausruhen
A bench of larch wood with room for three. | Eine Bank aus Lärchenholz mit Platz für drei.
From here you look over the roofs of {village} to the mountains. | Von hier schaust du über die Dächer von {village} in die Berge.
The sun stays long here in the afternoon. | Am Nachmittag bleibt die Sonne hier lange.
A wall at the back keeps the wind off. | Eine Mauer im Rücken hält den Wind ab.
A Romansh saying is carved into the backrest. | In die Lehne ist ein romanischer Spruch geschnitzt.
In a tin box lies a book in which you may write. | In einer Blechbüchse liegt ein Buch, in das du schreiben darfst.
A board names the peaks you see. | Eine Tafel nennt die Gipfel, die du siehst.
An old stone pine gives shade at noon. | Eine alte Arve gibt am Mittag Schatten.
Guests who came for forty summers gave the bench. | Gestiftet haben die Bank Gäste, die vierzig Sommer lang kamen.

church | sight | churches | Church | Guided tour on request
Village church of {village} | Dorfkirche {village}
Open during the day | Tagsüber offen
The tower dates from the twelfth century, the nave was rebuilt after a fire. | Der Turm stammt aus dem zwölften Jahrhundert, das Schiff wurde nach einem Brand neu gebaut.
Pulpit and ceiling are of stone pine and still smell of it. | Kanzel und Decke sind aus Arvenholz und duften noch danach.
Frescoes came to light under the whitewash in the choir. | Im Chor kamen unter der Tünche Fresken zum Vorschein.
The small organ is played at concerts in summer. | Die kleine Orgel erklingt im Sommer an Konzerten.
The gravestones tell of people who went abroad as confectioners. | Die Grabsteine erzählen von Leuten, die als Zuckerbäcker auswanderten.

chapel | sight | outskirts | Church
Chapel {site} | Kapelle {site}
Small, white and quiet | Klein, weiss und still
A white chapel with room for twenty people. | Eine weisse Kapelle mit Platz für zwanzig Personen.
It was built in thanks after an avalanche spared {village}. | Sie wurde zum Dank gebaut, als eine Lawine {village} verschonte.
The bell is still rung by hand. | Die Glocke wird noch von Hand geläutet.
If the door is shut, the key hangs at the nearest house. | Ist die Tür zu, hängt der Schlüssel beim nächsten Haus.

oldHouse | sight | villages | Cultural Monument
Chesa {name} (historic house) | Chesa {name}
A house with painted walls | Ein Haus mit bemalten Mauern
A farmhouse of the seventeenth century, with a gate wide enough for the hay cart. | Ein Bauernhaus aus dem siebzehnten Jahrhundert, mit einem Tor, breit genug für den Heuwagen.
Dragons, suns and waves are scratched into the plaster. | In den Verputz sind Drachen, Sonnen und Wellen gekratzt.
The windows lie deep in the wall, like funnels for the light. | Die Fenster liegen tief in der Mauer, wie Trichter fürs Licht.
People live here, so please look from the street. | Hier wohnen Leute, schau darum bitte von der Strasse aus.

ruin | sight | outskirts | Cultural Monument | Open to the public
Ruined tower {site} | Turmruine {site} | Lime kiln {site} | Kalkofen {site} | Old stone bridge {site} | Alte Steinbrücke {site}
Old walls by the path | Alte Mauern am Weg
The walls were built of river stones and have stood for centuries. | Die Mauern wurden aus Flusssteinen gebaut und stehen seit Jahrhunderten.
The old mule track to the pass came by here. | Hier führte der alte Saumweg zum Pass vorbei.
Volunteers from {village} saved it from falling down. | Freiwillige aus {village} haben den Bau vor dem Einsturz bewahrt.
A board shows how it once looked. | Eine Tafel zeigt, wie es früher aussah.

memorial | sight | villages | Cultural Monument, Memorial stone
Emigrants’ stone, {village} | Auswandererstein {village} | Mountain guides’ stone, {village} | Bergführerstein {village} | Road builders’ stone, {village} | Strassenbauerstein {village} | Poets’ stone, {village} | Dichterstein {village}
A stone that remembers | Ein Stein, der erinnert
A block of granite with an inscription in Romansh and German. | Ein Granitblock mit einer Inschrift auf Romanisch und Deutsch.
The glacier left the stone here; the names came later. | Den Stein liess der Gletscher hier liegen; die Namen kamen später.
The school children of {village} plant flowers around it every June. | Die Schulkinder von {village} pflanzen jeden Juni Blumen darum.

fountain | sight | villages | Cultural Monument, Fountain | | Fountain
Fountain {site}, {village} | Brunnen {site}, {village}
Spring water for your bottle | Quellwasser für deine Flasche
The water comes straight from the spring and is good to drink. | Das Wasser kommt direkt von der Quelle und ist trinkbar.
The large trough was for the cattle, the small one for washing. | Der grosse Trog war fürs Vieh, der kleine für die Wäsche.
All the houses around turn a window towards the fountain. | Alle Häuser ringsum wenden dem Brunnen ein Fenster zu.

sportsMonument | sight | villages | Sports Monument
Bobsleigh monument, {village} | Bobdenkmal {village} | Ski pioneers’ monument, {village} | Denkmal der Skipioniere {village} | Skaters’ monument, {village} | Eisläuferdenkmal {village}
From the early days of winter sport | Aus den Anfängen des Wintersports
It recalls the first races in the valley, when times were taken with a pocket watch. | Es erinnert an die ersten Rennen im Tal, als die Zeit mit der Taschenuhr gestoppt wurde.
The winners’ names are cut into the base. | Im Sockel stehen die Namen der Siegerinnen und Sieger.
The bronze is shiny where children climb on it. | Die Bronze glänzt dort, wo Kinder hinaufklettern.

oldVillage | sight | centres | Historic part of the village | Regular guided tours
Old village of {village} | Alter Dorfkern {village}
Lanes, fountains and painted houses | Gassen, Brunnen und bemalte Häuser
Half an hour is enough for the lanes, an hour if you read the sayings on the walls.¶{about} | Für die Gassen reicht eine halbe Stunde, eine ganze, wenn du die Sprüche an den Mauern liest.¶{about}

lake | nature | lej | Lake | Open to the public
{site} | {site}
A mountain lake at {altitude} metres | Ein Bergsee auf {altitude} Metern
A lake at {altitude} metres. {summer}¶{winter} | Ein See auf {altitude} Metern. {summer}¶{winter}

crestavelLake | nature | crestavelLake | Lake
Lej da Crestavel | Lej da Crestavel
The lake with the evening sun | Der See mit der Abendsonne
The smallest of the lakes in the valley floor has the evening sun longest. A level path leads around it. | Der kleinste der Seen im Talboden hat am längsten Abendsonne. Ein ebener Weg führt rundherum.

passLake | nature | ospizi | Lake
Lej Lischna Nord | Lej Lischna Nord | Lej Lischna Süd | Lej Lischna Süd
One of two lakes on the watershed | Einer von zwei Seen auf der Wasserscheide
Two lakes lie side by side on the pass: one drains north, its neighbour south. The ice often stays until June. | Auf dem Pass liegen zwei Seen nebeneinander: Einer fliesst nach Norden ab, sein Nachbar nach Süden. Das Eis bleibt oft bis im Juni.

bathingPlace | nature | shore | Lake | Open to the public
Lido {site}, {village} | Badeplatz {site}, {village}
For a short, cold swim | Für ein kurzes, kaltes Bad
A lawn by the lake {where}, with a flat way into the water. | Eine Wiese am See {where}, mit flachem Einstieg ins Wasser.
In August the lake reaches eighteen degrees. | Im August erreicht der See achtzehn Grad.
There is no lifeguard. | Es gibt keine Badeaufsicht.

peak | nature | piz, corn, muot, motta | Natural Monument | View | Pass
{site} (summit) | {site} (Gipfel)
A summit of {altitude} metres | Ein Gipfel von {altitude} Metern
{site} rises to {altitude} metres above {village}. {summer}¶{winter} | {site}, {altitude} Meter hoch, steht über {village}. {summer}¶{winter}

roadPass | nature | ospizi | Pass
Lischna Pass | Lischnapass
Open all year, by road and rail | Das ganze Jahr offen, auf Strasse und Schiene
Road and railway cross to the south at {altitude} metres. {summer}¶{winter} | Strasse und Bahn führen auf {altitude} Metern in den Süden. {summer}¶{winter}

pass | nature | fuorcla | Pass | View
{site} (pass) | {site} (Pass)
A crossing at {altitude} metres | Ein Übergang auf {altitude} Metern
A crossing at {altitude} metres. {summer}¶{winter} | Ein Übergang auf {altitude} Metern. {summer}¶{winter}

alp | nature | alp, fedra, sonch | Cultural Monument | Open to the public | Mountain hut
{site} above {village} | {site} ob {village}
Old buildings at {altitude} metres | Alte Mauern auf {altitude} Metern
{summer}¶{winter} | {summer}¶{winter}

forest | nature | god, blais | Forest
{site} (forest) | {site} (Wald)
Larches and stone pines | Lärchen und Arven
A light forest of larch and stone pine near {village}. {summer}¶{winter} | Ein lichter Wald aus Lärchen und Arven bei {village}. {summer}¶{winter}

waterfall | nature | cascada | Natural Monument | Open to the public
{site} (waterfall) | {site} (Wasserfall)
Loudest when the snow melts | Am lautesten zur Schneeschmelze
{summer}¶{winter} | {summer}¶{winter}

naturalMonument | sight | outskirts | Natural Monument | Open to the public
Old stone pine {site} | Alte Arve {site} | Glacier mill {site} | Gletschermühle {site} | Raised bog {site} | Hochmoor {site} | Erratic boulder {site} | Findling {site}
Protected, and worth the detour | Geschützt und den Umweg wert
It was here long before the first house of {village}. | Das gab es hier lange vor dem ersten Haus von {village}.
The site is protected; please stay on the path. | Der Ort steht unter Schutz; bleib bitte auf dem Weg.
Early in the morning you often see roe deer nearby. | Früh am Morgen siehst du in der Nähe oft Rehe.
A board explains what there is to see, for children too. | Eine Tafel erklärt, was es zu sehen gibt, auch für Kinder.

gorge | nature | selvarun/Gorge | Gorge | Open to the public
Selvarun gorge | Schlucht von Selvarun
Forty metres deep, in the middle of the village | Vierzig Meter tief, mitten im Dorf
The stream has cut forty metres into the rock. From the bridge you watch climbers, in winter on the ice. | Der Bach hat sich vierzig Meter in den Fels gegraben. Von der Brücke schaust du den Kletternden zu, im Winter am Eis.
`
