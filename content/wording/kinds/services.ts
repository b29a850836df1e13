/** Practices, offices, trades and drivers. `kinds.ts` explains the form. */
export const services = `
doctor | practice | villages | Doctor
{name} Medical Practice | Arztpraxis {name} | {name} Family Practice | Haus- und Kinderarzt {name}
General medicine, for guests too – {where} | Hausarztmedizin, auch für Gäste – {where}
> A family practice for residents and guests, children included. | Eine Hausarztpraxis für Einheimische und Gäste, auch für Kinder.
> Two doctors who treat residents and guests, from a cough to a sprained ankle. | Zwei Ärztinnen, die Einheimische und Gäste behandeln, vom Husten bis zum verstauchten Fuss.
> The village practice; in acute cases you need no appointment. | Die Dorfpraxis; bei akuten Beschwerden brauchst du keinen Termin.
> A group practice for general medicine and sports injuries. | Eine Gruppenpraxis für Hausarztmedizin und Sportverletzungen.
X-ray and laboratory are on the premises, so most sports injuries are treated here. | Röntgen und Labor sind im Haus, darum werden die meisten Sportverletzungen hier behandelt.
Please bring your insurance card. | Bring bitte deine Versicherungskarte mit.
If you are too ill to get up, the doctor comes to your hotel. | Wenn du nicht aufstehen kannst, kommt die Ärztin ins Hotel.
Medicines are handed out in the practice. | Medikamente bekommst du gleich in der Praxis.
On Sundays the answering machine names the doctor on duty. | Am Sonntag sagt der Telefonbeantworter, wer Notfalldienst hat.

dentist | practice | villages | Doctor | Dentist
{name} Dental Practice | Zahnarztpraxis {name}
Dentist, with time for emergencies – {where} | Zahnarzt, mit Zeit für Notfälle – {where}
> A dentist for adults and children. | Zahnmedizin für Erwachsene und Kinder.
> Check-ups, fillings and crowns in a bright practice. | Kontrollen, Füllungen und Kronen in einer hellen Praxis.
> A dental practice that has seen many a tooth broken on the slopes. | Eine Zahnarztpraxis mit Erfahrung in Zähnen, die auf der Piste abgebrochen sind.
An hour is kept free every day for toothache and accidents. | Jeden Tag bleibt eine Stunde für Zahnweh und Unfälle frei.
You get a report for your dentist at home. | Für deinen Zahnarzt zu Hause bekommst du einen Bericht.
There is a box of toys for children who have to wait. | Für wartende Kinder steht eine Spielkiste bereit.

vet | practice | villages | Pet Supplies
{name} Veterinary Practice | Tierarztpraxis {name}
For dogs, cats and horses – {where} | Für Hunde, Katzen und Pferde – {where}
> A vet for small animals and for those on the farms. | Eine Praxis für Kleintiere und für die Tiere auf den Höfen.
> A practice for dogs, cats and guinea pigs, with a stable for larger patients. | Eine Praxis für Hunde, Katzen und Meerschweinchen, mit Stall für grössere Patienten.
Cut paws and ticks are everyday business here. | Geschnittene Pfoten und Zecken sind hier Alltag.
Special food and medicines are in stock. | Spezialfutter und Medikamente sind an Lager.
In an emergency you reach somebody at night, too. | Im Notfall erreichst du auch nachts jemanden.

massage | practice | villages | Therapy & Massage | Classic massage, Sports Massage
{name} Massage Practice | Massagepraxis {name} | {name} Massage | Massage {name}
For tired legs and stiff necks – {where} | Für müde Beine und steife Nacken – {where}
> Massages of 25, 50 or 80 minutes. | Massagen von 25, 50 oder 80 Minuten.
> Massages for tired legs, stiff necks and sore backs. | Massagen für müde Beine, steife Nacken und verspannte Rücken.
> A quiet practice with two treatment rooms. | Eine ruhige Praxis mit zwei Behandlungsräumen.
After a long descent, half an hour for the legs is often enough. | Nach einem langen Abstieg genügt oft eine halbe Stunde für die Beine.
The oils are made with arnica and stone pine. | Die Öle werden mit Arnika und Arve angesetzt.
On request the massage comes to your holiday flat. | Auf Wunsch wirst du in deiner Ferienwohnung massiert.
Most supplementary insurers recognise the practice. | Die meisten Zusatzversicherungen anerkennen die Praxis.

physio | practice | villages | Therapy & Massage | Medical massage, Lymphatic drainage
{name} Physiotherapy | Physiotherapie {name}
Back on your feet – {where} | Wieder auf die Beine – {where}
> Physiotherapy after falls and operations, with or without prescription. | Physiotherapie nach Stürzen und Operationen, mit oder ohne Verordnung.
> Treatment for knees, backs and shoulders that have had enough. | Behandlungen für Knie, Rücken und Schultern, die genug haben.
> Physiotherapy and training on a few good machines. | Physiotherapie und Training an ein paar guten Geräten.
A therapy begun at home can be continued here. | Eine zu Hause begonnene Therapie kannst du hier fortsetzen.
You leave with three exercises that work in a hotel room. | Du gehst mit drei Übungen, die auch im Hotelzimmer klappen.
Taping for the next day’s tour takes ten minutes. | Ein Tape für die Tour am nächsten Tag ist in zehn Minuten angelegt.

naturopath | practice | villages | Therapy & Massage | Homeopathy, Kinesiology
{name} Natural Health Practice | Naturheilpraxis {name}
Complementary therapies – {where} | Komplementärtherapie – {where}
> Complementary therapies in a quiet room of stone pine. | Komplementärtherapie in einer ruhigen Arvenstube.
> Homeopathy and kinesiology, without hurry. | Homöopathie und Kinesiologie, ohne Eile.
The first consultation takes an hour. | Das erste Gespräch dauert eine Stunde.
Ask your insurer beforehand what is covered. | Frag vorher deine Versicherung, was sie übernimmt.

hairdresser | salon | villages | Beauty
{name} Hair Salon | Coiffeur {name} | {name} Hair Studio | Haarstudio {name}
Cuts and colour for everybody – {where} | Schnitt und Farbe für alle – {where}
> Cuts and colour for women, men and children. | Schnitt und Farbe für Damen, Herren und Kinder.
> A small salon with three chairs and good coffee. | Ein kleiner Salon mit drei Stühlen und gutem Kaffee.
> Haircuts with or without an appointment, for children too. | Haarschnitte mit und ohne Termin, auch für Kinder.
> Colour, highlights and updos for weddings and balls. | Farbe, Strähnen und Hochsteckfrisuren für Hochzeiten und Bälle.
> The village hairdresser, where you also hear what is new in {village}. | Der Dorfcoiffeur, bei dem du auch erfährst, was es in {village} Neues gibt.
There is a treatment for hair that has had too much sun and helmet. | Für Haare, die zu viel Sonne und Helm hatten, gibt es eine Kur.
For weddings the team comes to the hotel. | Für Hochzeiten kommt das Team ins Hotel.
Beards are trimmed with a hot towel and a blade. | Bärte werden mit heissem Tuch und Klinge gepflegt.
A dry cut takes half an hour and fits in before dinner. | Ein Trockenschnitt dauert eine halbe Stunde und passt noch vor das Nachtessen.
The shampoos are made in the valley, with birch and nettle. | Die Shampoos werden im Tal gemacht, mit Birke und Brennnessel.

cosmetics | salon | villages | Beauty
{name} Beauty Studio | Kosmetikstudio {name}
Care for face and hands – {where} | Pflege für Gesicht und Hände – {where}
> Facials for skin that is not used to dry mountain air. | Gesichtspflege für Haut, die trockene Bergluft nicht gewohnt ist.
> Facials, manicures and pedicures in a quiet back room. | Gesichtspflege, Maniküre und Pediküre in einem ruhigen Hinterzimmer.
> A studio for skin care with plants from the mountains. | Ein Studio für Hautpflege mit Pflanzen aus den Bergen.
> Care for your skin after a week of sun, wind and snow. | Pflege für deine Haut nach einer Woche Sonne, Wind und Schnee.
Manicure, lashes and brows fit into one hour. | Maniküre, Wimpern und Brauen passen in eine Stunde.
The creams are made with marigold and edelweiss. | Die Cremen werden mit Ringelblume und Edelweiss gemacht.
Vouchers are available for every treatment. | Für jede Behandlung gibt es Gutscheine.
For two, there are treatments side by side. | Zu zweit gibt es Behandlungen nebeneinander.

footCare | practice | villages | Beauty & Health
{name} Foot Care | Fusspflege {name}
So that the boots fit again – {where} | Damit die Schuhe wieder passen – {where}
> Care for feet before and after long hikes. | Pflege für Füsse vor und nach langen Wanderungen.
> Pedicures and medical foot care by appointment. | Pediküre und medizinische Fusspflege nach Vereinbarung.
Pressure marks from ski boots are relieved and padded. | Druckstellen vom Skischuh werden entlastet und gepolstert.
Home visits are possible. | Hausbesuche sind möglich.

yoga | school | villages | Beauty & Health
{name} Yoga Studio | Yogastudio {name}
Open classes and handmade things – {where} | Offene Stunden und Handgemachtes – {where}
> Yoga under an old timber roof, in the morning and after work. | Yoga unter einem alten Dachstock, am Morgen und nach Feierabend.
> Gentle classes for tired hikers, livelier ones for everybody else. | Sanfte Stunden für müde Wandernde, kräftigere für alle anderen.
The groups are small, and beginners are welcome. | Die Gruppen sind klein, und Neulinge sind willkommen.
Mats are provided; handmade cushions and candles are for sale at the entrance. | Matten sind da; beim Eingang gibt es handgemachte Kissen und Kerzen zu kaufen.

bank | office | villages | Banks & Asset Management
Valley Bank {at}, {village} | Talbank {at}, {village} | {name} Savings Bank | Sparkasse {name}
Counter and cash machine – {where} | Schalter und Bankomat – {where}
> Accounts, mortgages and money exchange at the counter. | Konten, Hypotheken und Geldwechsel am Schalter.
> The bank of the valley, with people at the counter. | Die Bank im Tal, mit Menschen am Schalter.
> Money, mortgages and advice for residents and owners of holiday homes. | Geld, Hypotheken und Beratung für Einheimische und Zweitheimische.
> A small branch where you can change money and ask questions. | Eine kleine Filiale, in der du Geld wechseln und Fragen stellen kannst.
The cash machine in the porch gives francs and euros day and night. | Der Bankomat im Vorraum gibt Tag und Nacht Franken und Euro aus.
Safe deposit boxes can be hired by the week. | Schliessfächer kannst du wochenweise mieten.
If you have lost your card, the counter helps, whatever your bank. | Ist deine Karte weg, hilft der Schalter, auch wenn du bei einer anderen Bank bist.
Coins from the piggy bank are counted free of charge. | Münzen aus dem Sparschwein werden gratis gezählt.
Investments are explained in words that everybody understands. | Anlagen werden so erklärt, dass man sie versteht.
In the hall there is an exhibition by artists from {village}. | In der Halle stellen Kunstschaffende aus {village} aus.

assetManager | office | villages | Banks & Asset Management
{name} Asset Management | {name} Vermögensverwaltung
Independent advice on money – {where} | Unabhängige Beratung in Geldfragen – {where}
> Advice on investments, pensions and inheritance. | Beratung zu Anlagen, Vorsorge und Erbschaft.
The firm belongs to no bank and works for a fixed fee. | Die Firma gehört keiner Bank und arbeitet zu einem festen Honorar.
Many clients have a second home in the valley. | Viele Kundinnen und Kunden haben eine Zweitwohnung im Tal.

insurance | office | villages | Insurances
{name} Insurance | {name} Versicherungen
For house, car and journey – {where} | Für Haus, Auto und Reise – {where}
> Insurance for house, car, health and travel. | Versicherungen für Haus, Auto, Gesundheit und Reisen.
> An agency that has insured the valley for three generations. | Eine Agentur, die das Tal seit drei Generationen versichert.
> Advice and claims under one roof, without a call centre. | Beratung und Schadenmeldung unter einem Dach, ohne Callcenter.
Damage by snow or storm is looked at within a day. | Schäden durch Schnee oder Sturm werden innert eines Tages besichtigt.
Skis and bikes can be insured for the length of the holidays. | Ski und Bikes lassen sich für die Dauer der Ferien versichern.

trustee | office | villages | Trust & Real Estate
{name} Trustees | {name} Treuhand
Books, taxes and administration – {where} | Buchhaltung, Steuern und Verwaltung – {where}
> Bookkeeping and taxes for businesses and individuals. | Buchhaltung und Steuern für Betriebe und Private.
> Accounts, payroll and tax returns for craftsmen, hotels and families. | Buchhaltung, Löhne und Steuererklärungen für Handwerk, Hotels und Familien.
> A trust company that also advises heirs and foundations. | Ein Treuhandbüro, das auch Erben und Stiftungen berät.
The office manages apartment houses all over the valley. | Das Büro verwaltet Mehrfamilienhäuser im ganzen Tal.
Owners of holiday flats get help with the visitors’ tax. | Wer eine Ferienwohnung besitzt, bekommt Hilfe bei der Gästetaxe.
The first conversation costs nothing. | Das erste Gespräch kostet nichts.
You can drop your papers into the letterbox. | Deine Unterlagen kannst du in den Briefkasten legen.

estateAgent | office | villages | Trust & Real Estate
{name} Real Estate | {name} Immobilien
Flats to rent and to buy – {where} | Wohnungen zum Mieten und Kaufen – {where}
> Flats and houses to buy, or to rent for a season. | Wohnungen und Häuser zum Kaufen oder zur Saisonmiete.
> Holiday flats, building land and now and then a farmhouse. | Ferienwohnungen, Bauland und ab und zu ein Bauernhaus.
> An agency that knows nearly every house in {village}. | Ein Büro, das in {village} fast jedes Haus kennt.
> Sales, lettings and management of flats all over the valley. | Verkauf, Vermietung und Verwaltung von Wohnungen im ganzen Tal.
The current offers hang in the window. | Die aktuellen Angebote hängen im Schaufenster.
Keys, cleaning and laundry of holiday flats are taken care of. | Schlüssel, Reinigung und Wäsche von Ferienwohnungen werden übernommen.
A first valuation is free. | Eine erste Schätzung ist gratis.
Viewings are possible at weekends, too. | Besichtigungen sind auch am Wochenende möglich.
Flats for a whole season are mostly gone by August. | Wohnungen für die ganze Saison sind meist schon im August weg.

architect | office | villages | Building & Maintenance | Architect, Planning
{name} Architects | {name} Architektur
New life for old houses – {where} | Neues Leben für alte Häuser – {where}
> Conversions of farmhouses and barns, and now and then a new building. | Umbauten von Bauernhäusern und Ställen, ab und zu ein Neubau.
> An office for timber buildings that fit between old houses. | Ein Büro für Holzbauten, die zwischen alte Häuser passen.
The office sees a project through from the first sketch to the key. | Das Büro begleitet ein Projekt von der ersten Skizze bis zum Schlüssel.
Models of finished houses stand in the window. | Im Fenster stehen Modelle fertiger Häuser.

engineer | office | villages | Building & Maintenance | Planning
{name} Engineering | Ingenieurbüro {name}
Planning for building at altitude – {where} | Planung fürs Bauen in der Höhe – {where}
> Structural design, surveying and energy planning for buildings in the mountains. | Statik, Vermessung und Energieplanung für Bauten in den Bergen.
Roofs are calculated for three metres of snow. | Dächer werden für drei Meter Schnee gerechnet.
Several footbridges in the valley were designed here. | Mehrere Stege im Tal wurden hier entworfen.

joinery | trade | villages | Building & Maintenance | Handicraft businesses
{name} Joinery | Schreinerei {name}
Windows, doors and panelled rooms – {where} | Fenster, Türen und Stuben – {where}
> Windows, doors and panelled rooms of local wood. | Fenster, Türen und getäferte Stuben aus einheimischem Holz.
> Furniture, stairs and floors, planed in the workshop in {village}. | Möbel, Treppen und Böden, gehobelt in der Werkstatt in {village}.
> A joinery that also restores old wooden ceilings. | Eine Schreinerei, die auch alte Holzdecken restauriert.
The timber is felled in winter and dries for three years. | Das Holz wird im Winter geschlagen und trocknet drei Jahre.
Small repairs are welcome too. | Auch kleine Reparaturen sind willkommen.

kitchens | trade | villages | Building & Maintenance | Kitchen
{name} Kitchens | Küchenbau {name}
Kitchens made to measure – {where} | Küchen nach Mass – {where}
Kitchens made to measure, also for crooked old walls. | Küchen nach Mass, auch für schiefe alte Wände.
Three sample kitchens are on show. | In der Ausstellung stehen drei Musterküchen.

electrician | trade | villages | Building & Maintenance | Handicraft businesses
{name} Electrical | Elektro {name}
Wiring, solar roofs and chargers – {where} | Installationen, Solardächer und Ladestationen – {where}
> Wiring for new and old houses. | Elektroinstallationen für neue und alte Häuser.
> Light, heating controls and networks for houses and hotels. | Licht, Heizungssteuerungen und Netzwerke für Häuser und Hotels.
The team fits solar roofs and chargers for cars. | Das Team montiert Solardächer und Ladestationen.
When the power fails, somebody is on call. | Fällt der Strom aus, hat jemand Pikett.

painter | trade | villages | Building & Maintenance | Handicraft businesses
{name} Painters | Malerei {name}
Lime, colour and sgraffito – {where} | Kalk, Farbe und Sgraffito – {where}
> Painting and plastering, inside and out. | Maler- und Gipserarbeiten, innen und aussen.
> A painting business that mixes its colours by hand. | Ein Malergeschäft, das seine Farben von Hand mischt.
Old sgraffito is restored with lime, as it was made. | Altes Sgraffito wird mit Kalk restauriert, so wie es entstand.
Holiday flats are painted between the seasons. | Ferienwohnungen werden in der Zwischensaison gestrichen.

plumber | trade | villages | Building & Maintenance | Sanitary, Heating engineer
{name} Plumbing & Heating | Haustechnik {name}
Water, heat and roofs – {where} | Wasser, Wärme und Dach – {where}
> Bathrooms, heating and gutters from one firm. | Bad, Heizung und Dachrinne aus einer Hand.
> Plumbers who know the pipes of {village} by heart. | Sanitärfachleute, die in {village} jede Leitung kennen.
Frozen pipes are thawed at weekends too. | Gefrorene Leitungen werden auch am Wochenende aufgetaut.
Oil burners are replaced by heat pumps. | Ölheizungen werden durch Wärmepumpen ersetzt.

builder | trade | villages | Building & Maintenance | Handicraft businesses
{name} Construction | {name} Bau
Walls, roads and snow clearing – {where} | Mauern, Strassen und Schneeräumung – {where}
> Masonry, earthworks and dry stone walls. | Maurerarbeiten, Tiefbau und Trockenmauern.
> A building firm for conversions, terraces and garden walls. | Ein Baugeschäft für Umbauten, Terrassen und Gartenmauern.
In winter the same machines clear drives and roofs. | Im Winter räumen dieselben Maschinen Zufahrten und Dächer.
The stone comes from the quarry in the valley. | Der Stein kommt aus dem Steinbruch im Tal.

garage | trade | villages | Garage / Car
{name} Garage | Garage {name} | {name} Car Workshop | Autowerkstatt {name}
Repairs, tyres and towing – {where} | Reparaturen, Reifen und Abschleppdienst – {where}
> Service and repairs for cars of all makes. | Service und Reparaturen für Autos aller Marken.
> A garage with a car wash and a tyre store. | Eine Garage mit Waschanlage und Pneulager.
> The workshop for everything with an engine, from the moped to the snow blower. | Die Werkstatt für alles mit Motor, vom Töffli bis zur Schneefräse.
> New and used cars, and mechanics who know mountain roads. | Neuwagen und Occasionen, dazu Mechaniker, die Bergstrassen kennen.
> Brakes, lights and battery are checked here before you drive over the pass. | Hier werden Bremsen, Licht und Batterie geprüft, bevor du über den Pass fährst.
Snow chains and winter tyres are in stock in the common sizes. | Schneeketten und Winterreifen sind in den gängigen Grössen an Lager.
If the battery gives up in the cold, the breakdown van comes. | Gibt die Batterie in der Kälte auf, kommt der Pannenwagen.
A replacement car is ready if it takes longer. | Dauert es länger, steht ein Ersatzwagen bereit.
Electric cars can charge in the yard. | Im Hof können Elektroautos laden.
While you wait there is coffee and the local paper. | Während du wartest, gibt es Kaffee und die Lokalzeitung.

carRental | rental | villages | Garage / Car | Car rental
{name} Car Hire | Autovermietung {name}
Four-wheel drive by the day – {where} | Allrad tageweise – {where}
> Small cars and vans with four-wheel drive, by the day or the week. | Kleinwagen und Busse mit Allrad, tage- oder wochenweise.
> Cars, vans and a minibus for large families, with winter tyres. | Autos, Transporter und ein Kleinbus für grosse Familien, mit Winterreifen.
Ski rack and child seat cost nothing extra. | Skiträger und Kindersitz kosten nichts extra.
The car can wait for you at any station in the valley. | Das Auto kann an jedem Bahnhof im Tal auf dich warten.

laundry | shop | villages | Other
{name} Laundry | Wäscherei {name}
Washed and folded in a day – {where} | In einem Tag gewaschen und gefaltet – {where}
> Bring your washing in the morning and collect it clean and folded the next day. | Bring deine Wäsche am Morgen und hol sie am nächsten Tag sauber und gefaltet ab.
> A laundry that washes for the hotels and takes your shirts along. | Eine Wäscherei, die für die Hotels wäscht und deine Hemden mitnimmt.
> Washing, ironing and dry cleaning, usually within a day. | Waschen, Bügeln und chemische Reinigung, meist innert eines Tages.
Ski clothes and down jackets are cleaned and proofed again. | Skikleider und Daunenjacken werden gereinigt und neu imprägniert.
Bed linen for holiday flats can be hired. | Bettwäsche für Ferienwohnungen kannst du mieten.

caretaker | trade | villages | Other
{name} Caretakers | Hauswartung {name}
Looks after your flat – {where} | Schaut zu deiner Wohnung – {where}
> Cleaning and regular rounds for flats that often stand empty. | Reinigung und Kontrollgänge für Wohnungen, die oft leer stehen.
> Somebody who looks after your holiday flat while you are away. | Jemand, der zu deiner Ferienwohnung schaut, wenn du weg bist.
Before you arrive, the heating is turned up and the path is cleared. | Vor deiner Anreise wird geheizt und der Weg freigeschaufelt.
Firewood is delivered and stacked. | Brennholz wird geliefert und gestapelt.

post | counter | centres | Public facilities
{village} post office | Poststelle {village}
Letters, parcels and luggage – {where} | Briefe, Pakete und Gepäck – {where}
> Letters, parcels and stamps. | Briefe, Pakete und Briefmarken.
> A small post office with parcel lockers outside the door. | Eine kleine Post mit Paketfächern vor der Tür.
> The post office of {village}, where you can also pay bills. | Die Post von {village}, wo du auch Rechnungen einzahlen kannst.
Skis and suitcases can be sent home from here. | Ski und Koffer kannst du von hier nach Hause schicken.
Mail for guests is kept for four weeks. | Post für Gäste wird vier Wochen aufbewahrt.
Special stamps show the peaks of the valley. | Auf den Sondermarken sind die Gipfel des Tals.

municipalOffice | counter | centres | Public facilities
{village} municipal counter | Gemeindeschalter {village}
Permits and parking cards for residents and guests – {where} | Bewilligungen und Parkkarten für Einheimische und Gäste – {where}
This is where you get parking cards, fishing permits and information on the visitors’ tax. | Hier bekommst du Parkkarten, Fischereipatente und Auskunft zur Gästetaxe.

lostProperty | counter | centres | Public facilities
{village} lost and found | Fundsachen {village}
Found things are kept for three months – {where} | Gefundenes bleibt drei Monate hier – {where}
What is found in {village} and on its paths is handed in here. | Was in {village} und auf seinen Wegen gefunden wird, landet hier.

toilets | facility | everywhere | Public WC
Toilets {at}, {village} | WC {at}, {village}
Free of charge | Kostenlos
> Free toilets {where}. | Kostenlose Toiletten {where}.
> The toilets are {where} and open day and night. | Die Toiletten liegen {where} und sind Tag und Nacht offen.
Heated in winter. | Im Winter geheizt.
Outside there is a tap with drinking water. | Draussen hat es einen Hahn mit Trinkwasser.
One cubicle has room for a wheelchair. | Eine Kabine hat Platz für einen Rollstuhl.
There is also a changing table. | Einen Wickeltisch gibt es auch.
The cubicles are cleaned every morning. | Die Kabinen werden jeden Morgen gereinigt.

waste | facility | everywhere | Waste disposal | Waste glass, PET, Batteries
Recycling point {at}, {village} | Sammelstelle {at}, {village}
You can stop briefly next to the containers. | Neben den Containern kannst du kurz anhalten.
The containers are {where}. You can dispose of the following here:¶{materials} | Die Container stehen {where}. Hier kannst du entsorgen:¶{materials}

storeRecycling | plain | talvero/Shopping street | Waste disposal
Mercà Recycling | Mercà Recycling
Next to the tills | Neben den Kassen
The wall behind the tills of the Mercà store takes PET bottles, batteries and glass. | Die Wand hinter den Kassen des Mercà nimmt PET-Flaschen, Batterien und Glas zurück.

recyclingHall | facility | punt-marola/Trade quarter | Waste disposal
{village} recycling hall | Recyclinghalle {village}
For all that fits no container | Für alles, was in keinen Container passt
What the hall takes is listed by the municipality:¶<https://www.punt-marola.example/abfall> | Was die Halle annimmt, steht bei der Gemeinde:¶<https://www.punt-marola.example/abfall>

taxi | driver | villages | Taxis | Individual transport, Luggage transport
{name} Taxi | Taxi {name}
Day and night in the whole valley | Tag und Nacht im ganzen Tal
> Rides throughout the valley, from the first train to the last dinner. | Fahrten im ganzen Tal, vom ersten Zug bis nach dem Abendessen.
> A local taxi firm, for short rides and long ones. | Ein einheimisches Taxiunternehmen für kurze und lange Fahrten.
> Taxis to the station, the lifts and the neighbouring villages. | Taxis zum Bahnhof, zu den Bergbahnen und in die Nachbardörfer.
All cars have four-wheel drive and room for skis. | Alle Wagen haben Allrad und Platz für Ski.
If you need a child seat or are bringing a dog, say so when you call. | Sag beim Anruf, ob du einen Kindersitz brauchst oder einen Hund mitbringst.
Hikers can be picked up at the end of their walk. | Wandernde werden am Ende ihrer Tour abgeholt.
You can pay by card in the car. | Im Wagen kannst du mit Karte zahlen.

limousine | driver | villages | Taxis | Limousine transfer, Individual transport, Transfer Valdera Airport
{name} Limousines | {name} Limousinen | {name} Transfers | {name} Transfer
To the airport at a fixed price | Zum Festpreis an den Flughafen
> Transfers to airports and cities at a fixed price. | Transfers zu Flughäfen und Städten zum Festpreis.
> Saloons and vans for long journeys, with drivers who know the pass. | Limousinen und Vans für lange Strecken, mit Fahrern, die den Pass kennen.
> Journeys to the airport, to the opera or just over the pass. | Fahrten zum Flughafen, in die Oper oder nur über den Pass.
The driver follows your flight and waits if it is late. | Der Fahrer verfolgt deinen Flug und wartet bei Verspätung.
Cars can also be booked by the hour. | Die Wagen kannst du auch stundenweise buchen.
Please book a day ahead. | Bitte buch einen Tag im Voraus.

minibus | driver | villages | Taxis | Group transport, Luggage transport, Bus tours
{name} Minibus | Kleinbus {name}
For groups with bikes and skis | Für Gruppen mit Bikes und Ski
> Minibuses for up to sixteen people. | Kleinbusse für bis zu sechzehn Personen.
> A bus of your own for hikes, weddings and ski clubs. | Ein eigener Bus für Wanderungen, Hochzeiten und Skiclubs.
A trailer takes bikes, skis or the luggage for the next hotel. | Ein Anhänger nimmt Bikes, Ski oder das Gepäck fürs nächste Hotel mit.
The price is for the bus, however many of you there are. | Der Preis gilt für den Bus, egal wie viele ihr seid.
`
