/** Where guests buy or hire something. `kinds.ts` explains the form. */
export const shops = `
bakery | food | villages | Delicatessen
{name} Bakery | Bäckerei {name} | {name} Bakery & Café | Furnaria {name}
Rye bread, plaits and nut cake – {where} | Roggenbrot, Zopf und Nusstorte – {where}
> Rye bread from a sourdough that is older than the house. | Roggenbrot aus einem Sauerteig, der älter ist als das Haus.
> Bread, pastries and a few tables for coffee. | Brot, Gebäck und ein paar Tische für den Kaffee.
> A village bakery known for its nut cake. | Eine Dorfbäckerei, bekannt für ihre Nusstorte.
> Croissants from early morning, and cake in the afternoon. | Gipfeli ab dem frühen Morgen und Kuchen am Nachmittag.
Everything on the shelves was baked here during the night. | Alles im Regal wurde in der Nacht hier gebacken.
The pear bread keeps for a week, even in a rucksack. | Das Birnbrot hält eine Woche, auch im Rucksack.
Order your rolls in the evening and they hang on the door of your holiday flat by seven. | Bestell deine Brötchen am Abend, dann hängen sie um sieben an der Tür deiner Ferienwohnung.
Sandwiches for the tour are filled while you wait. | Sandwiches für die Tour werden frisch belegt.

butcher | food | villages | Delicatessen
{name} Butchers | Metzgerei {name}
Dried meat and sausages from the valley – {where} | Trockenfleisch und Würste aus dem Tal – {where}
> The meat comes from farms in the valley, in autumn also from the hunt. | Das Fleisch kommt von Höfen im Tal, im Herbst auch von der Jagd.
> A village butcher’s where the sausages are still made by hand. | Eine Dorfmetzgerei, in der die Würste noch von Hand gemacht werden.
> Fresh meat at the counter, dried meat and ham on the wall behind it. | Frisches Fleisch in der Theke, Trockenfleisch und Schinken an der Wand dahinter.
Dried beef hangs in the attic for twelve weeks before it is sliced. | Das Trockenfleisch hängt zwölf Wochen im Estrich, bevor es aufgeschnitten wird.
Sausages for the campfire are packed to fit your rucksack. | Würste für die Feuerstelle werden rucksacktauglich verpackt.
Platters for meat fondue can be ordered a day ahead. | Platten fürs Fleischfondue kannst du einen Tag im Voraus bestellen.

cheese | food | villages | Delicatessen
{name} Cheese Shop | Chäslädeli {name} | {name} Dairy | Lataria {name}
Alp cheese, butter and fondue – {where} | Alpkäse, Butter und Fondue – {where}
> Cheese from five alps, young or two summers old. | Käse von fünf Alpen, jung oder zwei Sommer alt.
> A small shop for everything that is made of milk in the valley. | Ein kleiner Laden für alles, was im Tal aus Milch gemacht wird.
> Butter, cream and thirty kinds of cheese from the mountains. | Butter, Rahm und dreissig Sorten Käse aus den Bergen.
The fondue mixture is grated to order, and you can borrow the pot. | Die Fonduemischung wird frisch gerieben, das Caquelon kannst du ausleihen.
You may taste everything before you buy. | Du darfst alles probieren, bevor du kaufst.
Milk and yoghurt come in returnable glass. | Milch und Joghurt gibt es im Mehrwegglas.

wine | shop | villages | Delicatessen
{name} Wine Shop | Vinothek {name}
Wines from both sides of the pass – {where} | Weine von beiden Seiten des Passes – {where}
> Three hundred wines, most of them from small growers south of the pass. | Dreihundert Weine, die meisten von kleinen Gütern südlich des Passes.
> A wine shop with a long table for tasting. | Eine Vinothek mit einem langen Tisch zum Degustieren.
> Wines for every day and a few for the last evening of the holidays. | Weine für jeden Tag und ein paar für den letzten Ferienabend.
A few bottles are always open for tasting. | Ein paar Flaschen sind immer zum Probieren offen.
Beer and gentian schnapps come from the valley. | Bier und Enzianschnaps kommen aus dem Tal.
Six bottles or more are delivered free of charge. | Ab sechs Flaschen wird gratis geliefert.

confectioner | food | villages | Delicatessen, Souvenirs & Gifts
{name} Confectionery | Confiserie {name}
Nut cake and chocolates – {where} | Nusstorte und Pralinés – {where}
> Nut cake in four sizes, the smallest for the jacket pocket. | Nusstorte in vier Grössen, die kleinste für die Jackentasche.
> Chocolates, tarts and biscuits, made in the kitchen behind the shop. | Pralinés, Torten und Guetzli, gemacht in der Küche hinter dem Laden.
The chocolates are filled with stone pine, honey or bilberry. | Die Pralinés sind mit Arve, Honig oder Heidelbeere gefüllt.
Parcels are sent home for you, abroad as well. | Pakete werden für dich nach Hause geschickt, auch ins Ausland.
Birthday cakes need two days’ notice. | Geburtstagstorten brauchen zwei Tage Vorlauf.

grocery | food | villages | Delicatessen
{name} Grocery | Lebensmittel {name} | {name} Supermarket | Supermarkt {name}
Everything for the holiday flat – {where} | Alles für die Ferienwohnung – {where}
> Groceries, fruit, vegetables and whatever else your holiday flat lacks. | Lebensmittel, Früchte, Gemüse und was in der Ferienwohnung sonst noch fehlt.
> A supermarket with a good cheese counter. | Ein Supermarkt mit einer guten Käsetheke.
> A village shop with fresh bread, newspapers and all the news. | Ein Dorfladen mit frischem Brot, Zeitungen und allen Neuigkeiten.
> Everything for breakfast, and for the barbecue in the evening. | Alles fürs Frühstück und für den Grillabend.
One shelf is kept for what is made in the valley. | Ein Regal gehört dem, was im Tal gemacht wird.
The municipality’s rubbish bags are sold singly at the till. | Die Gebührensäcke der Gemeinde gibt es einzeln an der Kasse.
Send your list ahead and the shopping is ready when you arrive. | Schick deine Liste voraus, dann steht der Einkauf bei der Anreise bereit.

farmShop | food | outskirts | Delicatessen, Souvenirs & Gifts
Farm shop {at} | Hofladen {at}
Straight from the farm – {where} | Direkt vom Hof – {where}
> Eggs, cheese and sausages from the farm’s own animals. | Eier, Käse und Würste von den eigenen Tieren.
> Milk, potatoes and whatever the garden has. | Milch, Kartoffeln und was der Garten hergibt.
> A fridge and a shelf next to the stable, filled every morning. | Ein Kühlschrank und ein Regal neben dem Stall, jeden Morgen aufgefüllt.
> Meat and sausages from cattle that graze behind the house. | Fleisch und Würste von Rindern, die hinter dem Haus weiden.
You serve yourself and pay into the tin. | Du bedienst dich selbst und zahlst in die Kasse.
Syrup, herb salt and honey are also packed as presents. | Sirup, Kräutersalz und Honig gibt es auch als Geschenk verpackt.
Children may look into the stable. | Kinder dürfen in den Stall schauen.

caterer | trade | villages | Gastronomy
{name} Catering | Partyservice {name}
Dinner brought to your flat – {where} | Das Nachtessen kommt in die Wohnung – {where}
Barley soup, capuns or a whole buffet, brought warm to your table. | Gerstensuppe, Capuns oder ein ganzes Buffet, warm an deinen Tisch gebracht.
The dishes are collected the next morning, unwashed. | Das Geschirr wird am nächsten Morgen abgeholt, ungewaschen.

boutique | shop | villages | Fashion | Ladies, Men's
{name} Fashion | Modehaus {name} | {name} Boutique | Boutique {name}
Clothes for the village and the evening – {where} | Kleider fürs Dorf und für den Abend – {where}
> Knitwear, coats and shirts from small makers in the Alps. | Strick, Mäntel und Hemden von kleinen Herstellern aus den Alpen.
> Cashmere, loden and leather, chosen with care. | Kaschmir, Loden und Leder, mit Sorgfalt ausgesucht.
> Everyday clothes and something smart for the evening. | Mode für jeden Tag und etwas Elegantes für den Abend.
Alterations are done within two days. | Änderungen sind in zwei Tagen gemacht.
You can take a selection to the hotel to try on. | Eine Auswahl darfst du zum Anprobieren ins Hotel mitnehmen.
Last season’s pieces hang at the back, at half price. | Stücke der letzten Saison hängen hinten, zum halben Preis.

shoes | shop | villages | Fashion | Hiking shoes
{name} Shoe Shop | Schuhhaus {name}
From slippers to mountain boots – {where} | Vom Finken bis zum Bergschuh – {where}
> Shoes for the street, the snow and the mountain, for children too. | Schuhe für Strasse, Schnee und Berg, auch für Kinder.
> Boots, trainers and slippers on two floors. | Stiefel, Turnschuhe und Finken auf zwei Stockwerken.
Both feet are measured before you try anything on. | Vor dem Anprobieren werden beide Füsse gemessen.
Soles and seams are mended in the workshop. | Sohlen und Nähte werden in der Werkstatt geflickt.

sportShop | shop | villages | Fashion, Sport | Hiking shoes, Snowshoes, Nordic Walking Sticks, Climbing equipment
{name} Sports | {name} Sport | {name} Sports Shop | Sporthaus {name}
Equipment to buy and to hire – {where} | Ausrüstung zum Kaufen und Mieten – {where}
> Clothing and equipment for the mountains, to buy or to hire. | Bekleidung und Ausrüstung für die Berge, zum Kaufen oder Mieten.
> Everything for hiking, climbing and skiing under one roof. | Alles zum Wandern, Klettern und Skifahren unter einem Dach.
> A family-run sports shop with its own workshop. | Ein familiengeführtes Sportgeschäft mit eigener Werkstatt.
The staff are often out in the mountains and know the conditions. | Das Team ist selbst viel draussen und kennt die Verhältnisse.
If you buy what you have hired, two days’ hire is taken off. | Kaufst du, was du gemietet hast, werden zwei Miettage angerechnet.
Collect hire equipment in the evening and you only pay from the next day. | Holst du Mietmaterial am Abend ab, zahlst du erst ab dem nächsten Tag.
There are children’s sizes of nearly everything. | Fast alles gibt es auch in Kindergrössen.

skiRental | rental | villages | Sport | Ski equipment, Snowboard equipment, Sledges, Snowshoes | Ski equipment
{name} Ski Hire | Skiverleih {name} | {name} Ski Service | Skiservice {name}
Ski hire, service and depot – {where} | Skimiete, Service und Depot – {where}
> Skis and snowboards for hire, for beginners and racers alike. | Ski und Snowboards zum Mieten, für Neulinge wie für Rennfahrer.
> A workshop for skis and boards, with this season’s models for hire. | Eine Werkstatt für Ski und Boards, mit den Modellen der Saison zur Miete.
> Hire skis in every length, set up in ten minutes. | Mietski in jeder Länge, in zehn Minuten eingestellt.
> Skis, boots, helmets and sledges for the whole family. | Ski, Schuhe, Helme und Schlitten für die ganze Familie.
Bring your skis in the evening and they are ground and waxed by the morning. | Bring deine Ski am Abend, dann sind sie am Morgen geschliffen und gewachst.
Boots dry overnight in the heated depot. | Die Schuhe trocknen über Nacht im geheizten Depot.
You can change models during the week at no charge. | Das Modell kannst du unter der Woche gratis wechseln.
If you reserve online, you walk past the queue. | Wer online reserviert, geht an der Schlange vorbei.

bikeShop | rental | villages | Sport | Mountainbike, E-Bike, Bikes / Bicycle, Child safety seats | Mountainbike
{name} Bike Shop | Bikeshop {name} | {name} Bike Hire | Veloverleih {name}
Bike hire and workshop – {where} | Bikemiete und Werkstatt – {where}
> Bikes for sale and for hire, and a workshop for all makes. | Bikes zum Kaufen und Mieten und eine Werkstatt für alle Marken.
> Bikes for hire by the half day, with helmet and lock. | Bikes zum Mieten ab einem halben Tag, mit Helm und Schloss.
> Everything from the children’s bike to the electric mountain bike. | Alles vom Kindervelo bis zum E-Mountainbike.
> A bike workshop run by people who ride every evening. | Eine Velowerkstatt von Leuten, die jeden Abend selber fahren.
> Hire bikes, spare parts and a map of the trails. | Mietvelos, Ersatzteile und eine Karte der Trails.
Flat tyres and worn brakes are mended the same day. | Platte Reifen und abgefahrene Bremsen werden am selben Tag repariert.
Pump and washing place in front of the shop are free for everybody. | Pumpe und Waschplatz vor dem Laden sind für alle gratis.
Ask at the counter which trails are dry. | Frag an der Theke, welche Trails trocken sind.
Saddle and suspension are set for you before you leave. | Sattel und Federung werden vor der Abfahrt auf dich eingestellt.

furniture | shop | villages | Interiors
{name} Interiors | {name} Wohnen | {name} Furniture | Möbel {name}
Furniture of stone pine and larch – {where} | Möbel aus Arve und Lärche – {where}
> Tables, beds and lamps for houses in the mountains. | Tische, Betten und Leuchten für Häuser in den Bergen.
> Furniture for small flats and large living rooms. | Möbel für kleine Wohnungen und grosse Stuben.
> Lamps, armchairs and fabrics, old and new side by side. | Leuchten, Sessel und Stoffe, Altes neben Neuem.
Much of it is made of stone pine, and the shop smells of it. | Vieles ist aus Arvenholz, und so riecht es auch im Laden.
Holiday flats are furnished down to the last teaspoon. | Ferienwohnungen werden bis zum letzten Teelöffel eingerichtet.
Delivery and assembly in the valley are included. | Lieferung und Montage im Tal sind inbegriffen.

textiles | shop | villages | Interiors
{name} Weaving Workshop | Handweberei {name} | {name} Home Textiles | Heimtextilien {name}
Blankets, curtains and linen – {where} | Decken, Vorhänge und Leinen – {where}
> Woven in {village}, on looms from 1952. | Gewoben in {village}, an Webstühlen von 1952.
> Towels, bedding and curtains that make a flat feel like home. | Tücher, Bettwäsche und Vorhänge, mit denen eine Wohnung zum Zuhause wird.
> Blankets, cushions and tablecloths of wool and linen. | Decken, Kissen und Tischtücher aus Wolle und Leinen.
> Fabrics by the metre, from linen to loden. | Stoffe am Meter, vom Leinen bis zum Loden.
The patterns follow those on the house walls of the valley. | Die Muster folgen denen auf den Hauswänden im Tal.
Curtains are sewn to measure. | Vorhänge werden nach Mass genäht.
You may watch at the loom. | Am Webstuhl darfst du zuschauen.

antiques | shop | villages | Interiors
{name} Antiques | Antiquitäten {name}
Chests, sledges and old posters – {where} | Truhen, Schlitten und alte Plakate – {where}
> Chests, cupboards and tools from the attics of the valley. | Truhen, Schränke und Werkzeug aus den Estrichen des Tals.
> Two rooms full of things that grandmothers kept. | Zwei Räume voller Dinge, die Grossmütter aufbewahrt haben.
> Farmhouse furniture and clocks, most of them from the canton. | Bauernmöbel und Uhren, die meisten aus dem Kanton.
Old ski posters and postcards are sorted by village. | Alte Skiplakate und Postkarten sind nach Dörfern sortiert.
Furniture is restored on the premises, your own as well. | Möbel werden im Haus restauriert, auch deine eigenen.

goldsmith | shop | villages | Jewellery & Watches
{name} Goldsmith | Goldschmiede {name} | {name} Watches & Jewellery | Uhren und Schmuck {name}
Jewellery, watches and repairs – {where} | Schmuck, Uhren und Reparaturen – {where}
> A goldsmith’s workshop with a shop window on the street. | Eine Goldschmiedewerkstatt mit Schaufenster zur Strasse.
> Watches, wedding rings and a workbench behind the counter. | Uhren, Eheringe und eine Werkbank hinter der Theke.
> Jewellery in the shapes of ice, lichen and larch needles. | Schmuck in den Formen von Eis, Flechten und Lärchennadeln.
> A family business for jewellery and Swiss watches since 1931. | Seit 1931 ein Familiengeschäft für Schmuck und Schweizer Uhren.
> Silver and gold, forged and set in {village}. | Silber und Gold, in {village} geschmiedet und gefasst.
> Clocks tick on every wall here, nearly in time. | Hier ticken an jeder Wand Uhren, fast im gleichen Takt.
Rings and pendants with rock crystal found above the valley. | Ringe und Anhänger mit Bergkristall, der über dem Tal gefunden wurde.
Watch straps and batteries are changed while you wait. | Uhrenbänder und Batterien werden sofort gewechselt.
An engraving is ready the next day. | Eine Gravur ist am nächsten Tag fertig.
Heirlooms are cleaned, mended or reworked. | Erbstücke werden gereinigt, geflickt oder umgearbeitet.
Pearls are restrung overnight. | Perlen werden über Nacht neu aufgezogen.
A watchmaker comes on Thursdays. | Am Donnerstag kommt eine Uhrmacherin ins Haus.
You may bring a stone of your own and have it set. | Du kannst einen eigenen Stein mitbringen und fassen lassen.
If you cannot decide, take a drawing home. | Wenn du dich nicht entscheiden kannst, nimm eine Zeichnung mit nach Hause.
A lost earring is copied from the one that is left. | Ein verlorener Ohrring wird nach dem zweiten neu gemacht.
Small repairs are done by the evening. | Kleine Reparaturen sind am Abend fertig.

electronics | shop | villages | Multimedia & electronics
{name} Electronics | Elektronik {name} | {name} Phone Shop | Handyshop {name}
Chargers, adapters and repairs – {where} | Ladegeräte, Adapter und Reparaturen – {where}
> A shop for televisions, telephones and everything with a plug. | Ein Geschäft für Fernseher, Telefone und alles mit Stecker.
> Chargers, adapters and headphones, in case you left yours at home. | Ladegeräte, Adapter und Kopfhörer, falls deine zu Hause liegen.
> Repairs for phones, tablets and coffee machines. | Reparaturen für Handys, Tablets und Kaffeemaschinen.
> Phones, repairs and SIM cards for guests from abroad. | Handys, Reparaturen und SIM-Karten für Gäste aus dem Ausland.
Broken phone screens are mostly replaced within a day. | Kaputte Handydisplays sind meist in einem Tag ersetzt.
If the television or the Wi-Fi in your flat plays up, somebody will come round. | Streikt der Fernseher oder das WLAN in der Wohnung, kommt jemand vorbei.
You can borrow a charging cable for the holidays. | Ein Ladekabel kannst du für die Ferien ausleihen.
Old devices and batteries are taken back. | Alte Geräte und Batterien werden zurückgenommen.
Headlamps for the way home lie next to the till. | Stirnlampen für den Heimweg liegen neben der Kasse.

photo | shop | villages | Multimedia & electronics
{name} Photo Shop | Foto {name}
Cameras, binoculars and prints – {where} | Kameras, Feldstecher und Abzüge – {where}
> Cameras, memory cards and binoculars, some of them for hire. | Kameras, Speicherkarten und Feldstecher, manches auch zur Miete.
> A photographer’s shop with a studio at the back. | Ein Fotogeschäft mit Studio im hinteren Teil.
> Prints, frames and passport photos. | Abzüge, Rahmen und Passfotos.
Pictures from your phone are printed in ten minutes. | Bilder vom Handy sind in zehn Minuten gedruckt.
Family portraits are taken in the studio or outside. | Familienbilder entstehen im Studio oder draussen.
Old slides are digitised. | Alte Dias werden digitalisiert.
A lost lens cap can be replaced here in any size. | Verlorene Objektivdeckel gibt es hier in jeder Grösse.

florist | shop | villages | Other
{name} Flowers | Blumen {name}
Bouquets and alpine plants – {where} | Sträusse und Alpenpflanzen – {where}
> Bouquets, wreaths and hardy plants for the balcony. | Sträusse, Kränze und winterharte Pflanzen für den Balkon.
> Cut flowers, pots and dried alpine flowers. | Schnittblumen, Töpfe und getrocknete Bergblumen.
> A flower shop that also looks after the window boxes of the hotels. | Ein Blumengeschäft, das auch die Fensterkistchen der Hotels pflegt.
In summer most of the flowers come from the shop’s own garden. | Im Sommer kommen die meisten Blumen aus dem eigenen Garten.
Flowers ordered by noon are taken to the hotel room the same day. | Bis Mittag bestellte Blumen kommen am selben Tag ins Hotelzimmer.

books | shop | villages | Other
{name} Bookshop | Buchhandlung {name} | {name} Stationery | Papeterie {name}
Books, maps and games – {where} | Bücher, Karten und Spiele – {where}
> Novels in four languages, hiking maps and books about the valley. | Romane in vier Sprachen, Wanderkarten und Bücher über das Tal.
> Books, pens and postcards, sold by people who read. | Bücher, Stifte und Postkarten, verkauft von Leuten, die lesen.
> A bookshop with two armchairs and a wall of crime novels. | Eine Buchhandlung mit zwei Sesseln und einer Wand voller Krimis.
> Paper, paints and everything for the school year. | Papier, Farben und alles fürs Schuljahr.
For rainy days there are games, puzzles and paints. | Für Regentage gibt es Spiele, Puzzles und Farben.
What is not on the shelf arrives in two days. | Was nicht im Regal steht, ist in zwei Tagen da.

kiosk | rental | villages | Other
Kiosk {at}, {village} | Kiosk {at}, {village}
Newspapers, snacks and sun cream – {where} | Zeitungen, Snacks und Sonnencreme – {where}
> Newspapers, drinks, postcards and stamps. | Zeitungen, Getränke, Postkarten und Briefmarken.
> Sandwiches, magazines and lottery tickets. | Sandwiches, Zeitschriften und Lottoscheine.
> The kiosk for the last five minutes before you leave. | Der Kiosk für die letzten fünf Minuten vor der Abfahrt.
Sun cream and plasters are next to the till. | Sonnencreme und Pflaster liegen neben der Kasse.
There is coffee to take away. | Es gibt Kaffee zum Mitnehmen.

petShop | shop | villages | Pet Supplies
{name} Pet Shop | Tierladen {name} | {name} Dog Shop | Hundeladen {name}
Food and gear for dogs and cats – {where} | Futter und Zubehör für Hund und Katze – {where}
> Food for dogs and cats, also in packs for one week. | Futter für Hunde und Katzen, auch in Mengen für eine Woche.
> Leads, coats and life jackets for dogs. | Leinen, Mäntel und Schwimmwesten für Hunde.
> Everything for pets, and a bowl of water by the door. | Alles für Haustiere und ein Napf Wasser bei der Tür.
> A small shop for dogs and whoever is at the other end of the lead. | Ein kleiner Laden für Hunde und alle am anderen Ende der Leine.
Paw balm and boots help against snow and road salt. | Pfotenbalsam und Schuhe helfen gegen Schnee und Streusalz.
Baskets and bowls can be hired for the holidays. | Körbe und Näpfe kannst du für die Ferien mieten.
Ask here for somebody to walk the dog while you ski. | Hier erfährst du, wer den Hund ausführt, während du Ski fährst.
Dogs may come in and choose for themselves. | Hunde dürfen mit hinein und selber wählen.
A scratched paw is bandaged free of charge. | Eine zerkratzte Pfote wird gratis verbunden.

souvenirs | shop | villages | Souvenirs & Gifts
{name} Gift Shop | Geschenkladen {name} | {name} Souvenirs | Butia {name}
Presents made in the valley – {where} | Geschenke aus dem Tal – {where}
> A shop full of things that fit into a suitcase. | Ein Laden voller Dinge, die in den Koffer passen.
> Presents from forty workshops in the valley. | Geschenke aus vierzig Werkstätten im Tal.
> Soaps, spoons and socks, none of them from a container ship. | Seifen, Löffel und Socken, alles aus der Region.
Carved animals, cow bells and pocket knives. | Geschnitzte Tiere, Kuhglocken und Sackmesser.
Every label says in which village the piece was made. | Auf jedem Etikett steht, in welchem Dorf das Stück gemacht wurde.
Pillows with stone pine shavings take the smell of the holidays home. | Kissen mit Arvenspänen nehmen den Duft der Ferien mit nach Hause.
Presents are wrapped free of charge. | Geschenke werden gratis eingepackt.

pottery | shop | villages | Souvenirs & Gifts
{name} Pottery | Töpferei {name}
Bowls and cups from the wheel – {where} | Schalen und Tassen von der Scheibe – {where}
> Cups, bowls and fondue pots, thrown and fired on the premises. | Tassen, Schalen und Caquelons, im Haus gedreht und gebrannt.
> A pottery with a garden full of seconds. | Eine Töpferei mit einem Garten voller zweiter Wahl.
The glazes are made with larch ash. | Die Glasuren werden mit Lärchenasche gemacht.
If you book ahead, you can sit at the wheel yourself. | Auf Anmeldung darfst du selbst an die Scheibe.

pharmacy | food | villages | Pharmacy
{name} Pharmacy | Apotheke {name}
Medicines and advice – {where} | Medikamente und Beratung – {where}
> Medicines with and without prescription, and advice in four languages. | Medikamente mit und ohne Rezept und Beratung in vier Sprachen.
> A pharmacy that also makes its own ointments. | Eine Apotheke, die auch eigene Salben rührt.
> The pharmacy of {village}, with a quiet corner for advice. | Die Apotheke von {village}, mit einer ruhigen Ecke für die Beratung.
> Medicines, sun protection and herbal tea. | Medikamente, Sonnenschutz und Kräutertee.
> For colds, headaches and everything you forgot to pack. | Für Erkältung, Kopfweh und alles, was du zu Hause vergessen hast.
Blisters, sunburn and small wounds are seen to on the spot. | Blasen, Sonnenbrand und kleine Wunden werden gleich versorgt.
The pharmacy on night duty is posted at the door. | Welche Apotheke Nachtdienst hat, steht an der Tür.
Crutches can be hired. | Krücken kannst du mieten.
Your blood pressure is measured while you wait. | Der Blutdruck wird gleich gemessen.
Prescriptions from abroad are accepted as well. | Auch Rezepte aus dem Ausland werden angenommen.
What is missing arrives the next morning. | Was fehlt, ist am nächsten Morgen da.
For a vaccination against ticks you need no appointment. | Für die Zeckenimpfung brauchst du keinen Termin.
First-aid kits are refilled at the counter. | Rucksackapotheken werden an der Theke aufgefüllt.

drugstore | shop | villages | Beauty & Health
{name} Health & Beauty | Drogerie {name}
Herbs, care and sun protection – {where} | Kräuter, Pflege und Sonnenschutz – {where}
> Teas and ointments of mountain herbs, mixed on the premises. | Tees und Salben aus Bergkräutern, im Haus gemischt.
> Everything for skin, hair and small aches. | Alles für Haut, Haar und kleine Beschwerden.
The sun cream on sale is strong enough for the glacier. | Hier bekommst du Sonnencreme, die auch für den Gletscher reicht.
Nappies and baby food are always in stock. | Windeln und Babynahrung sind immer an Lager.

optician | shop | villages | Beauty & Health
{name} Opticians | Optik {name}
Glasses for sun, snow and reading – {where} | Brillen für Sonne, Schnee und Lektüre – {where}
> Glasses, contact lenses and prescription ski goggles. | Brillen, Kontaktlinsen und Skibrillen mit deiner Korrektur.
> Sunglasses for the glacier and reading glasses for the hut. | Sonnenbrillen für den Gletscher und Lesebrillen für die Hütte.
Bent frames are straightened at once. | Verbogene Gestelle werden sofort gerichtet.
An eye test takes twenty minutes. | Ein Sehtest dauert zwanzig Minuten.
`
