/** Where guests play, learn, sweat and recover. `kinds.ts` explains the form. */
export const leisure = `
fireplace | sight | countryside | Fireplace | Grill grate available, Firewood available
Fireplace {at} | Feuerstelle {at} | Barbecue site {at} | Grillplatz {at}
Bring sausages and matches – {where} | Würste und Zündhölzer mitbringen – {where}
> A walled fireplace with a table and two benches. | Eine gemauerte Feuerstelle mit einem Tisch und zwei Bänken.
> A barbecue site in a clearing, with logs to sit on. | Ein Grillplatz auf einer Lichtung, mit Baumstämmen zum Sitzen.
> A simple ring of stones, a little way off the path. | Ein einfacher Steinring, etwas abseits des Wegs.
> Two hearths and a long table, enough for a school class. | Zwei Feuerstellen und ein langer Tisch, genug für eine Schulklasse.
> A fireplace in a hollow that is sheltered from the wind. | Eine Feuerstelle in einer windgeschützten Mulde.
> A sunny picnic spot with a view of the peaks. | Ein sonniger Picknickplatz mit Blick auf die Gipfel.
Larches give shade, and there is grass to sit on. | Lärchen geben Schatten, und im Gras lässt es sich gut sitzen.
A stream runs past, good for building dams and cooling drinks. | Daneben fliesst ein Bach, gut zum Stauen und zum Kühlen der Getränke.
A small roof helps when a shower comes. | Ein kleines Dach hilft, wenn ein Schauer kommt.
Please put the fire out with water and take your rubbish with you. | Lösch das Feuer bitte mit Wasser und nimm den Abfall mit.
In dry spells fires are banned; look out for the red sign. | Bei Trockenheit gilt Feuerverbot; ein rotes Schild zeigt es an.
The place cannot be reserved. | Der Platz lässt sich nicht reservieren.
There is a meadow for ball games next to it. | Gleich daneben liegt eine Wiese für Ballspiele.
Bring a pocket knife: willow for skewers grows close by. | Nimm ein Sackmesser mit: Weidenruten für den Spiess wachsen in der Nähe.

playground | sight | everywhere | Playground | Family-friendly
Playground {at}, {village} | Spielplatz {at}, {village}
Swings, sand and water – {where} | Schaukeln, Sand und Wasser – {where}
> Swings, a slide and a climbing tower of larch trunks. | Schaukeln, eine Rutschbahn und ein Kletterturm aus Lärchenstämmen.
> A playground with a sandpit, a seesaw and room to run. | Ein Spielplatz mit Sandkasten, Wippe und Platz zum Rennen.
> An adventure playground with rope bridges and a tree house. | Ein Abenteuerspielplatz mit Seilbrücken und Baumhaus.
> A sunny playground with a nest swing and a long slide. | Ein sonniger Spielplatz mit Nestschaukel und langer Rutschbahn.
> A playground among trees, with balancing trunks and a small stream. | Ein Spielplatz unter Bäumen, mit Balancierstämmen und einem kleinen Bach.
> Three swings, a carousel and a hut to hide in. | Drei Schaukeln, ein Karussell und eine Hütte zum Verstecken.
Older children head for the zip line. | Grössere Kinder zieht es zur Tyrolienne.
Water runs through wooden channels into the sand, so bring spare clothes. | Wasser läuft durch Holzkännel in den Sand, nimm also Ersatzkleider mit.
Small children have a fenced corner of their own. | Kleine Kinder haben eine eigene, eingezäunte Ecke.
Parents can keep an eye on everything from a shady bench. | Von einer Bank im Schatten haben Eltern alles im Blick.
A wooden ibex is there to be climbed. | Ein Steinbock aus Holz ist zum Klettern da.
It is easy to reach with a pram. | Mit dem Kinderwagen kommst du gut hin.
There is a fountain for thirsty children and dirty hands. | Für Durst und dreckige Hände gibt es einen Brunnen.

minigolf | venue, summer | centres | Minigolf / Boccia | Family-friendly
{village} minigolf and boccia | Minigolf und Boccia {village}
Eighteen holes and two lanes – {where} | Achtzehn Bahnen und zwei Bocciafelder – {where}
> Eighteen holes under larches, and two lanes for boccia. | Achtzehn Bahnen unter Lärchen und zwei Felder für Boccia.
> A small course between flower beds, with boccia next to it. | Eine kleine Anlage zwischen Blumenbeeten, daneben wird Boccia gespielt.
The kiosk has clubs, balls and ice cream. | Schläger, Bälle und Glace gibt es am Kiosk.
A round takes about an hour. | Eine Runde dauert etwa eine Stunde.

iceRink | venue, winter | outskirts | Sport | Natural ice rink, Ice skating, Ice hockey, Cloakroom | Ice skating
Ice rink {at}, {village} | Eisplatz {at}, {village}
Skating under the open sky – {where} | Eislaufen unter freiem Himmel – {where}
> An ice rink that opens in December, with the first cold nights. | Ein Eisplatz, der im Dezember mit den ersten kalten Nächten öffnet.
> An open-air rink with room for skating and hockey. | Ein Eisplatz unter freiem Himmel, mit Platz für Eislauf und Hockey.
> In winter half of {village} meets on the ice here. | Im Winter trifft sich hier halb {village} auf dem Eis.
The ice is swept and watered every night. | Das Eis wird jede Nacht gewischt und gewässert.
Skates can be hired in all sizes. | Schlittschuhe kannst du in allen Grössen mieten.
Small children get a wooden chair to push along. | Kleine Kinder bekommen einen Holzstuhl zum Schieben.
Hot punch is served at the hut. | Bei der Hütte gibt es heissen Punsch.

skiSchool | school, winter | villages | Sport | Private lessons, Group lessons, Member of Swiss Snow Sports | Ski equipment
{name} Ski School | Skischule {name} | {name} Snowboard School | Snowboardschule {name}
Lessons for children and adults – {where} | Unterricht für Kinder und Erwachsene – {where}
> Lessons on the slopes of Corn Furà and Plaun Alba, from the first turn on. | Unterricht auf den Pisten von Corn Furà und Plaun Alba, vom ersten Bogen an.
> Ski and snowboard lessons in small groups, at any age. | Ski- und Snowboardunterricht in kleinen Gruppen, in jedem Alter.
> Lessons in the morning, and the afternoon is yours. | Am Morgen Unterricht, und der Nachmittag gehört dir.
> Forty instructors and a great deal of patience. | Vierzig Lehrpersonen und sehr viel Geduld.
Children start at four, on the magic carpet. | Kinder beginnen mit vier, auf dem Zauberteppich.
The week ends with a race and a medal for everybody. | Die Woche endet mit einem Rennen und einer Medaille für alle.
Lift pass and equipment are not included. | Skipass und Ausrüstung sind nicht inbegriffen.

instructor | school, winter | villages | Sport | Private lessons, Private training | Ski equipment
{name} Snow Coaching | Schneesport {name} | {name} Ski Instructors | Privatskilehrer {name}
One instructor, just for you – {where} | Eine Lehrperson nur für dich – {where}
> Half and whole days with an instructor who grew up on these slopes. | Halbe und ganze Tage mit jemandem, der auf diesen Pisten aufgewachsen ist.
> Private lessons for beginners, returners and late risers. | Privatunterricht für Neulinge, Wiedereinsteigerinnen und Langschläfer.
> Up to four people, one instructor and the whole mountain. | Bis zu vier Personen, eine Lehrperson und der ganze Berg.
You are picked up at your hotel, and you set the pace. | Du wirst im Hotel abgeholt und bestimmst das Tempo.
A short video shows you what has changed. | Ein kurzes Video zeigt dir, was sich verändert hat.
Getting you back on skis after a long break or an injury is a speciality. | Der Wiedereinstieg nach Jahren oder nach einer Verletzung ist eine Spezialität.

nordicSchool | school, winter | villages | Sport | Skating, Classic, Private lessons, Group lessons | Cross country equipment
{name} Nordic School | Langlaufschule {name}
Classic and skating – {where} | Klassisch und Skating – {where}
> Cross-country lessons on the level tracks of the valley floor. | Langlaufunterricht auf den flachen Loipen im Talboden.
> Lessons alone, in twos or in a small group. | Unterricht allein, zu zweit oder in einer kleinen Gruppe.
> Courses for all who would rather glide than walk on skis. | Kurse für alle, die auf Ski lieber gleiten als gehen.
After two lessons most people manage five kilometres. | Nach zwei Lektionen schaffen die meisten fünf Kilometer.
Skis, boots and poles can be hired on the spot. | Ski, Schuhe und Stöcke kannst du vor Ort mieten.
There are training weeks before the marathon. | Vor dem Marathon gibt es Trainingswochen.

guides | school | villages | Sport | Ski tours, Freeride | Pass
{name} Mountain Guides | Bergführer {name} | {name} Mountaineering School | Bergsteigerschule {name}
With rope and guide – {where} | Mit Seil und Führer – {where}
> Guided tours to Piz Tamberla, Piz Rascha and quieter summits. | Geführte Touren auf den Piz Tamberla, den Piz Rascha und stillere Gipfel.
> Mountain guides for ridges, glaciers and deep snow. | Bergführerinnen und Bergführer für Grate, Gletscher und Tiefschnee.
> Tours in small groups, from the first time on a rope to a traverse of four days. | Touren in kleinen Gruppen, vom ersten Mal am Seil bis zur Überschreitung in vier Tagen.
> With a guide you reach places where you would turn back alone. | Mit Bergführerin kommst du an Orte, vor denen du allein umkehren würdest.
For the glacier walk you need no experience, only good boots. | Für die Gletscherwanderung brauchst du keine Erfahrung, nur gute Schuhe.
In winter there are ski tours and avalanche courses. | Im Winter gibt es Skitouren und Lawinenkurse.
Rope, harness and crampons are provided. | Seil, Gurt und Steigeisen werden gestellt.

bikeSchool | school, summer | villages | Sport | Mountainbike, Private lessons, Group lessons | Mountainbike
{name} Bike School | Bikeschule {name}
Technique and guided tours – {where} | Fahrtechnik und geführte Touren – {where}
> Braking, bends and roots, first on the meadow and then on the trail. | Bremsen, Kurven und Wurzeln, zuerst auf der Wiese und dann auf dem Trail.
> Riding technique for beginners and for those who want to go faster. | Fahrtechnik für Neulinge und für alle, die schneller werden wollen.
> Guides who know every root between {village} and the tree line. | Guides, die zwischen {village} und der Waldgrenze jede Wurzel kennen.
Guided tours use the lifts, so most of the way is downhill. | Die geführten Touren nutzen die Bahnen, darum geht es meist bergab.
There are holiday weeks for children from seven. | Für Kinder ab sieben gibt es Ferienwochen.

waterSports | school, bathing | shore | Sport | Private lessons, Group lessons | Lake
{name} Sailing School | Segelschule {name} | {name} Kite & Surf School | Kite- und Surfschule {name} | {name} Canoe Hire | Kanuverleih {name}
On the lake from June to September – {where} | Von Juni bis September auf dem See – {where}
> Sailing lessons in dinghies, for children and adults. | Segelkurse auf Jollen, für Kinder und Erwachsene.
> Lessons in kitesurfing and windsurfing, from the first try on. | Kurse im Kite- und Windsurfen, vom ersten Versuch an.
> Canoes, kayaks and paddleboards by the hour. | Kanus, Kajaks und Stand-up-Paddles, stundenweise zu mieten.
In the morning the lake is calm for beginners; the wind comes at noon. | Am Morgen ist der See ruhig für Neulinge; der Wind kommt am Mittag.
Wetsuit and life jacket are included. | Neoprenanzug und Schwimmweste sind inbegriffen.
A safety boat keeps an eye on everybody on the water. | Ein Begleitboot behält alle auf dem Wasser im Auge.

riding | school | outskirts | Sport | Private lessons, Family-friendly | Bench
Riding stables {at} | Reitstall {at}
Rides, ponies and sleighs – {where} | Ausritte, Ponys und Schlitten – {where}
> Rides along the Maruna on calm mountain horses. | Ausritte der Maruna entlang auf ruhigen Bergpferden.
> Ponies for children and calm horses for everybody else. | Ponys für Kinder und ruhige Pferde für alle anderen.
> A riding stable with an indoor arena and paths into the forest. | Ein Reitstall mit Halle und Wegen in den Wald.
Children brush their pony before they are led out. | Kinder striegeln ihr Pony, bevor sie geführt werden.
In winter the horses pull the sleigh. | Im Winter ziehen die Pferde den Schlitten.

paragliding | school | villages | Sport | | Pass
{name} Paragliding | Gleitschirmflüge {name}
Tandem flights over the lakes – {where} | Tandemflüge über den Seen – {where}
> Tandem flights from Plaun Alba and Muot Sarnura, summer and winter. | Tandemflüge ab Plaun Alba und Muot Sarnura, im Sommer wie im Winter.
> Ten minutes in the air, and the valley looks like a map. | Zehn Minuten in der Luft, und das Tal sieht aus wie eine Karte.
> Flights with experienced pilots, for anybody over eight. | Flüge mit erfahrenen Piloten, für alle ab acht Jahren.
You only have to run ten steps. | Du musst nur zehn Schritte laufen.
If the wind is wrong, the flight is moved or refunded. | Passt der Wind nicht, wird der Flug verschoben oder erstattet.

climbing | sight | outskirts | Sport | Open to the public
Climbing crag {at} | Klettergarten {at} | Bouldering area {at} | Bouldergebiet {at}
Granite for all levels – {where} | Granit für alle Stufen – {where}
> Firm granite that dries quickly after rain. | Fester Granit, der nach Regen schnell trocknet.
> A dozen blocks of granite on soft grass; bring a mat. | Ein Dutzend Granitblöcke auf weichem Gras; nimm eine Matte mit.
> Thirty bolted routes, most of them between the fourth and the sixth grade. | Dreissig eingerichtete Routen, die meisten zwischen dem vierten und dem sechsten Grad.
> Boulders for an hour or a whole afternoon, five minutes from the path. | Blöcke für eine Stunde oder einen ganzen Nachmittag, fünf Minuten neben dem Weg.
The easy routes on the left suit children. | Die leichten Routen links eignen sich für Kinder.
The rock has sun from noon. | Der Fels hat ab Mittag Sonne.
A board at the foot shows all the lines. | Eine Tafel am Einstieg zeigt alle Linien.

tennis | venue, summer | centres | Sport | Cloakroom, Shower, Private lessons
{village} tennis courts | Tennisplätze {village}
Clay courts by the hour – {where} | Sandplätze stundenweise – {where}
> Clay courts that guests can book by the hour. | Sandplätze, die Gäste stundenweise buchen können.
> Three clay courts with a view that costs points. | Drei Sandplätze mit einer Aussicht, die Punkte kostet.
Balls fly further up here, so high-altitude ones are on sale. | Hier oben fliegen Bälle weiter, darum gibt es Höhenbälle zu kaufen.
Rackets can be borrowed. | Schläger kannst du ausleihen.

fitnessTrail | sight | outskirts | Sport | Open to the public | Forest
Fitness trail {at} | Fitnessparcours {at}
Fifteen stations in the forest – {where} | Fünfzehn Posten im Wald – {where}
> A circuit of two and a half kilometres with fifteen stations. | Eine Runde von zweieinhalb Kilometern mit fünfzehn Posten.
> Beams, rings and steps between the trees, free for everybody. | Balken, Ringe und Stufen zwischen den Bäumen, gratis für alle.
> A run through the forest, with exercises explained on boards. | Ein Lauf durch den Wald, mit Übungen, die auf Tafeln erklärt sind.
The ground is soft with wood chips and needles. | Der Boden ist weich von Holzschnitzeln und Nadeln.
Take it slowly on your first days at this altitude. | Geh es an den ersten Tagen in der Höhe langsam an.

gym | venue | villages | Sport | Cloakroom, Shower, Private training
{name} Gym | Fitnesscenter {name}
Day and week passes – {where} | Tages- und Wochenkarten – {where}
> Weights, bikes and treadmills behind a large window. | Gewichte, Velos und Laufbänder hinter einem grossen Fenster.
> A small gym with good machines and no loud music. | Ein kleines Fitnesscenter mit guten Geräten und ohne laute Musik.
> Strength, stamina and stretching, with somebody who shows you how. | Kraft, Ausdauer und Dehnen, mit jemandem, der es dir zeigt.
Guests train with a day or week pass. | Gäste trainieren mit einer Tages- oder Wochenkarte.
Towels are provided; bring indoor shoes. | Tücher sind da; bring Hallenschuhe mit.

sportsField | sight | outskirts | Sport | Open to the public
Football pitch {at}, {village} | Fussballplatz {at}, {village} | Beach volleyball {at}, {village} | Beachvolleyball {at}, {village} | Pump track {at}, {village} | Pumptrack {at}, {village}
Free for everybody – {where} | Frei für alle – {where}
> A grass pitch with two goals, open to all when no club is training. | Ein Rasenplatz mit zwei Toren, frei für alle, solange kein Verein trainiert.
> Two sand courts; the nets stay up from June to September. | Zwei Sandfelder; die Netze hängen von Juni bis September.
> A circuit of rollers and banked turns for bikes, scooters and skateboards. | Ein Rundkurs mit Wellen und Steilkurven für Bikes, Trottinetts und Skateboards.
In the early evening you nearly always find others to join. | Am frühen Abend findest du fast immer andere zum Mitmachen.
There is a fountain next to it. | Daneben steht ein Brunnen.
Please keep the noise down after ten. | Nach zehn Uhr bitte Ruhe.

sledging | sight | outskirts | Sport | Family-friendly | Sledges
Sledging slope {at} | Schlittelhang {at}
A gentle slope for children – {where} | Ein sanfter Hang für Kinder – {where}
> A gentle slope with a long, flat run-out, away from the road. | Ein sanfter Hang mit langem, flachem Auslauf, abseits der Strasse.
> A hill for the first runs, with room for parents at the bottom. | Ein Hügel für die ersten Fahrten, unten hat es Platz für die Eltern.
> In winter this wide meadow is the sledging slope of {village}. | Im Winter ist diese breite Wiese der Schlittelhang von {village}.
It is rolled after every snowfall. | Nach jedem Schneefall wird gewalzt.
Please walk up at the side. | Bitte am Rand hinaufgehen.

sportsCentre | venue | talvero/Sports centre | Sport
Talvero sports centre | Sportzentrum Talvero
Ice, tennis and a test centre | Eis, Tennis und ein Testcenter
Ice rink, tennis courts and a hall under one management. In winter you can test the new skis and boards here. | Eisfeld, Tennisplätze und eine Halle aus einer Hand. Im Winter kannst du hier die neuen Ski und Boards testen.

spa | venue | villages | Spa & Wellness | Sauna, Massages
{name} Day Spa | Spa {name} | {name} Baths | Badehaus {name}
Warm water and quiet – {where} | Warmes Wasser und Ruhe – {where}
> A warm pool, two saunas and a quiet room with a view. | Ein warmes Becken, zwei Saunen und ein Ruheraum mit Aussicht.
> Pools of mineral water, indoors and under the open sky. | Becken mit Mineralwasser, drinnen und unter freiem Himmel.
> A small spa with a sauna, massages and a lounge by the fire. | Ein kleines Spa mit Sauna, Massagen und einer Lounge am Kamin.
> A bath house with wooden tubs and a garden. | Ein Badehaus mit Holzzubern und Garten.
> Sauna, steam and cold water under one old roof. | Sauna, Dampf und kaltes Wasser unter einem alten Dach.
> Warm water since 1890, and the old tiles are still in place. | Warmes Wasser seit 1890, und die alten Kacheln sind noch da.
From the terrace you watch the last sun on the peaks. | Von der Terrasse siehst du die letzte Sonne auf den Gipfeln.
The steam bath smells of hay and stone pine. | Das Dampfbad duftet nach Heu und Arve.
Bathrobe and towel are included. | Bademantel und Tuch sind inbegriffen.
Children are welcome until five. | Kinder sind bis fünf Uhr willkommen.
After ten minutes in the snow the sauna is twice as good. | Nach zehn Minuten im Schnee ist die Sauna doppelt so schön.
It is best to book massages the day before. | Massagen buchst du am besten am Vortag.
Phones stay in the locker. | Das Handy bleibt im Kästchen.
Tuesday evening is for women only. | Der Dienstagabend ist für Frauen reserviert.

cinema | venue | villages | Cinema
{name} Cinema | Kino {name}
Films in the original language – {where} | Filme in Originalsprache – {where}
> Ninety red seats, and films in the original language with subtitles. | Neunzig rote Sessel und Filme in Originalsprache mit Untertiteln.
When it rains there is an extra showing for children. | Bei Regen gibt es eine Zusatzvorstellung für Kinder.
You may take your glass in with you. | Dein Glas darfst du mit hineinnehmen.

skittles | venue | mundasch/Old lane | Skittles
{village} skittle alley | Kegelbahn {village}
Two lanes in the cellar | Zwei Bahnen im Keller
Two wooden lanes in a vaulted cellar, hired by the hour. | Zwei Holzbahnen in einem Gewölbekeller, stundenweise zu mieten.

infoPoint | guests | villages | Info point | Central location
Info point {at}, {village} | Infostelle {at}, {village}
Maps, tickets and advice – {where} | Karten, Billette und Auskunft – {where}
> Maps, timetables and ideas to suit the day’s weather. | Karten, Fahrpläne und Tipps, die zum Wetter des Tages passen.
> Advice on hikes, bus connections and rainy days. | Rat für Wanderungen, Busverbindungen und Regentage.
> A counter of the tourist office, with free maps of the valley. | Ein Schalter der Tourist-Info, mit kostenlosen Karten des Tals.
> Ask here what is open, what is closed and what is worth it today. | Hier erfährst du, was offen ist, was geschlossen und was sich heute lohnt.
> Leaflets, tickets and somebody who has time for you. | Prospekte, Billette und jemand, der Zeit für dich hat.
If your guest card does not work, this is the place to ask. | Funktioniert deine Gästekarte nicht, bekommst du hier Hilfe.
Tickets for lifts and events are sold at the counter. | Am Schalter gibt es Billette für Bahnen und Anlässe.
From seven the weather report hangs by the door. | Ab sieben hängt der Wetterbericht bei der Tür.
Walking poles and baby carriers can be borrowed. | Wanderstöcke und Kindertragen kannst du ausleihen.
There is Wi-Fi and a socket for your phone. | Es gibt WLAN und eine Steckdose fürs Handy.
A room for the same night can be found here, too. | Auch ein Zimmer für dieselbe Nacht lässt sich hier finden.
If you have lost something, ask here first. | Wenn du etwas verloren hast, frag zuerst hier.
Between them the staff speak five languages. | Zusammen spricht das Team fünf Sprachen.
If it rains, ask for the list of museums. | Bei Regen frag nach der Liste der Museen.
Bus and train are announced on a screen in the window. | Ein Bildschirm im Fenster zeigt die nächsten Busse und Züge.

carPark | sight | talvero/Railway station, giavrina/Car park, crestavel/Cable car, fuornera/Chairlift, selvarun/Station | Garage / Car | Parking, Charging point for electric cars
{village} car park | Parkhaus {village}
Covered parking, day and night – {where} | Gedeckt parkieren, Tag und Nacht – {where}
Covered spaces for cars up to 2.10 metres high. The first hour is free. | Gedeckte Plätze für Autos bis 2,10 Meter Höhe. Die erste Stunde ist gratis.

cableCar | lift | crestavel/Cable car | | Parking, View | Cable car
Crestavel – Corn Furà cable car | Seilbahn Crestavel – Corn Furà
To the glacier in a quarter of an hour | In einer Viertelstunde zum Gletscher
The cable car goes by way of Plaun Furà to the glacier on Corn Furà, at 2981 metres. Take a jacket, even in summer. The Live tab shows whether it is running. | Die Seilbahn fährt über Plaun Furà zum Gletscher am Corn Furà auf 2981 Meter. Nimm eine Jacke mit, auch im Sommer. Ob sie fährt, siehst du unter Live.

albaFunicular | lift | talvero/Funicular | | | Cable car
Talvero – Plaun Alba funicular | Standseilbahn Talvero – Plaun Alba
From the village to the slopes and trails | Vom Dorf zu Pisten und Trails
The funicular takes skiers, hikers and bikes up to Plaun Alba, where a playground waits next to the station. The Live tab shows whether it is running. | Die Standseilbahn bringt Skifahrende, Wandernde und Bikes auf den Plaun Alba, wo neben der Station ein Spielplatz wartet. Ob sie fährt, siehst du unter Live.

sarnuraFunicular | lift | punt-marola/Funicular | | | Cable car
Punt Marola – Muot Sarnura funicular | Standseilbahn Punt Marola – Muot Sarnura
The balcony of the valley | Der Balkon des Tals
From Muot Sarnura you see both ends of the valley. In winter you can come down by sledge. The Live tab shows whether it is running. | Vom Muot Sarnura siehst du beide Enden des Tals. Im Winter kannst du mit dem Schlitten hinunter. Ob die Bahn fährt, siehst du unter Live.

chairlift | lift | fuornera/Chairlift | | Family-friendly | Cable car
Fuornera – Plaun Curtins chairlift | Sessellift Fuornera – Plaun Curtins
The small mountain for families | Der kleine Berg für Familien
Two-seaters float slowly up to Plaun Curtins, to easy slopes in winter and to thyme meadows in summer. The Live tab shows whether it is running. | Zweiersessel schweben gemächlich auf den Plaun Curtins, im Winter zu leichten Pisten, im Sommer zu Thymianwiesen. Ob er fährt, siehst du unter Live.

facility | plain | grounds | | | Sport
Food stands, {site} | Verpflegung, {site} | First aid, {site} | Sanität, {site} | Parking, {site} | Parkplatz, {site} | Information desk, {site} | Auskunft, {site} | Open Air, {site} | Open Air, {site} | Toilets, {site} | Toiletten, {site} | Showers, {site} | Duschen, {site} | Shuttle, {site} | Shuttle, {site} | Luggage return, {site} | Gepäckausgabe, {site} | Timing chip return, {site} | Chip-Rückgabe, {site} | Award ceremony, {site} | Siegerehrung, {site} | VIP Lounge, {site} | VIP Lounge, {site} | Team Camp, {site} | Team Camp, {site} | Media Center, {site} | Media Center, {site} | Race Office, {site} | Race Office, {site} | Changing rooms, {site} | Garderoben, {site} | Meeting point, {site} | Treffpunkt, {site}
On the event grounds | Auf dem Eventgelände
Signposted on the grounds. | Auf dem Gelände ausgeschildert.

partner | plain | grounds | | | Sport
{name} Wax | {name} Wax | {name} Energy | {name} Energy | {name} Outdoor | {name} Outdoor | {name} Timing | {name} Timing
A partner of the event | Ein Partner des Anlasses
The stand of a partner of the event. | Der Stand eines Partners des Anlasses.

eventArea | plain | grounds | | | Sport
Grandstand, {site} | Tribüne, {site} | Finish area, {site} | Zielgelände, {site} | Start area, {site} | Startgelände, {site} | Fan zone, {site} | Fanzone, {site} | Children’s area, {site} | Kinderland, {site}
Close to the race | Nah am Rennen
From here you see the race from close up, and the rest on a large screen. | Von hier siehst du das Rennen aus der Nähe und den Rest auf einer Grossleinwand.
Come early; the best places go an hour before the start. | Komm früh; die besten Plätze sind eine Stunde vor dem Start weg.
Large bags are not allowed. | Grosse Taschen sind nicht erlaubt.
There is room for wheelchairs in the first row. | In der ersten Reihe hat es Platz für Rollstühle.
`
