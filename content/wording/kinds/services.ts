/** Practices, offices, trades and drivers. `kinds.ts` explains the form. */
export const services = `
doctor | practice | villages | Doctor
{name} Medical Practice | Arztpraxis {name}
General medicine, for guests too | Hausarztmedizin, auch für Gäste
> A family practice for residents and guests, children included. | Eine Hausarztpraxis für Einheimische und Gäste, auch für Kinder.
X-ray and laboratory are on the premises, so most sports injuries are treated here. | Röntgen und Labor sind im Haus, darum werden die meisten Sportverletzungen hier behandelt.
Please bring your insurance card. | Bring bitte deine Versicherungskarte mit.
If you are too ill to get up, the doctor comes to your hotel. | Wenn du nicht aufstehen kannst, kommt die Ärztin ins Hotel.

dentist | practice | villages | Doctor | Dentist
{name} Dental Practice | Zahnarztpraxis {name}
Dentist, with time for emergencies | Zahnarzt, mit Zeit für Notfälle
> A dentist for adults and children. | Zahnmedizin für Erwachsene und Kinder.
An hour is kept free every day for toothache and accidents. | Jeden Tag bleibt eine Stunde für Zahnweh und Unfälle frei.
You get a report for your dentist at home. | Für deinen Zahnarzt zu Hause bekommst du einen Bericht.

vet | practice | villages | Pet Supplies
{name} Veterinary Practice | Tierarztpraxis {name}
For dogs, cats and horses | Für Hunde, Katzen und Pferde
> A vet for small animals and for those on the farms. | Eine Praxis für Kleintiere und für die Tiere auf den Höfen.
Cut paws and ticks are everyday business here. | Geschnittene Pfoten und Zecken sind hier Alltag.
Special food and medicines are in stock. | Spezialfutter und Medikamente sind an Lager.

massage | practice | villages | Therapy & Massage | Classic massage, Sports Massage
{name} Massage Practice | Massagepraxis {name} | {name} Massage | Massage {name}
For tired legs and stiff necks | Für müde Beine und steife Nacken
> Massages of 25, 50 or 80 minutes. | Massagen von 25, 50 oder 80 Minuten.
> Massages for tired legs, stiff necks and sore backs. | Massagen für müde Beine, steife Nacken und verspannte Rücken.
> A quiet practice with two treatment rooms. | Eine ruhige Praxis mit zwei Behandlungsräumen.
After a long descent, half an hour for the legs is often enough. | Nach einem langen Abstieg genügt oft eine halbe Stunde für die Beine.
The oils are made with arnica and stone pine. | Die Öle werden mit Arnika und Arve angesetzt.
On request the massage comes to your holiday flat. | Auf Wunsch wirst du in deiner Ferienwohnung massiert.
Most supplementary insurers recognise the practice. | Die meisten Zusatzversicherungen anerkennen die Praxis.

physio | practice | villages | Therapy & Massage | Medical massage, Lymphatic drainage
{name} Physiotherapy | Physiotherapie {name}
Back on your feet | Wieder auf die Beine
> Physiotherapy after falls and operations, with or without prescription. | Physiotherapie nach Stürzen und Operationen, mit oder ohne Verordnung.
A therapy begun at home can be continued here. | Eine zu Hause begonnene Therapie kannst du hier fortsetzen.
You leave with three exercises that work in a hotel room. | Du gehst mit drei Übungen, die auch im Hotelzimmer klappen.

naturopath | practice | villages | Therapy & Massage | Homeopathy, Kinesiology
{name} Natural Health Practice | Naturheilpraxis {name}
Complementary therapies | Komplementärtherapie
> Complementary therapies in a quiet room of stone pine. | Komplementärtherapie in einer ruhigen Arvenstube.
The first consultation takes an hour. | Das erste Gespräch dauert eine Stunde.
Ask your insurer beforehand what is covered. | Frag vorher deine Versicherung, was sie übernimmt.

hairdresser | salon | villages | Beauty
{name} Hair Salon | Coiffeur {name} | {name} Hair Studio | Haarstudio {name}
Cuts and colour for everybody | Schnitt und Farbe für alle
> Cuts and colour for women, men and children. | Schnitt und Farbe für Damen, Herren und Kinder.
There is a treatment for hair that has had too much sun and helmet. | Für Haare, die zu viel Sonne und Helm hatten, gibt es eine Kur.
For weddings the team comes to the hotel. | Für Hochzeiten kommt das Team ins Hotel.
Beards are trimmed with a hot towel and a blade. | Bärte werden mit heissem Tuch und Klinge gepflegt.

cosmetics | salon | villages | Beauty
{name} Beauty Studio | Kosmetikstudio {name}
Care for face and hands | Pflege für Gesicht und Hände
> Facials for skin that is not used to dry mountain air. | Gesichtspflege für Haut, die trockene Bergluft nicht gewohnt ist.
Manicure, lashes and brows fit into one hour. | Maniküre, Wimpern und Brauen passen in eine Stunde.
The creams are made with marigold and edelweiss. | Die Cremen werden mit Ringelblume und Edelweiss gemacht.
Vouchers are available for every treatment. | Für jede Behandlung gibt es Gutscheine.

footCare | practice | villages | Beauty & Health
{name} Foot Care | Fusspflege {name}
So that the boots fit again | Damit die Schuhe wieder passen
> Care for feet before and after long hikes. | Pflege für Füsse vor und nach langen Wanderungen.
Pressure marks from ski boots are relieved and padded. | Druckstellen vom Skischuh werden entlastet und gepolstert.
Home visits are possible. | Hausbesuche sind möglich.

yoga | school | villages | Beauty & Health
{name} Yoga Studio | Yogastudio {name}
Open classes and handmade things | Offene Stunden und Handgemachtes
Yoga in small groups, for beginners too. | Yoga in kleinen Gruppen, auch für Neulinge.
Mats are provided; handmade cushions and candles are for sale at the entrance. | Matten sind da; beim Eingang gibt es handgemachte Kissen und Kerzen zu kaufen.

bank | office | villages | Banks & Asset Management
Valley Bank {at}, {village} | Talbank {at}, {village} | {name} Savings Bank | Sparkasse {name}
Counter and cash machine | Schalter und Bankomat
> Accounts, mortgages and money exchange at the counter. | Konten, Hypotheken und Geldwechsel am Schalter.
The cash machine in the porch gives francs and euros day and night. | Der Bankomat im Vorraum gibt Tag und Nacht Franken und Euro aus.
Safe deposit boxes can be hired by the week. | Schliessfächer kannst du wochenweise mieten.

assetManager | office | villages | Banks & Asset Management
{name} Asset Management | {name} Vermögensverwaltung
Independent advice on money | Unabhängige Beratung in Geldfragen
> Advice on investments, pensions and inheritance. | Beratung zu Anlagen, Vorsorge und Erbschaft.
The firm belongs to no bank and works for a fixed fee. | Die Firma gehört keiner Bank und arbeitet zu einem festen Honorar.
Many clients have a second home in the valley. | Viele Kundinnen und Kunden haben eine Zweitwohnung im Tal.

insurance | office | villages | Insurances
{name} Insurance | {name} Versicherungen
For house, car and journey | Für Haus, Auto und Reise
> Insurance for house, car, health and travel. | Versicherungen für Haus, Auto, Gesundheit und Reisen.
Damage by snow or storm is looked at within a day. | Schäden durch Schnee oder Sturm werden innert eines Tages besichtigt.
Skis and bikes can be insured for the length of the holidays. | Ski und Bikes lassen sich für die Dauer der Ferien versichern.

trustee | office | villages | Trust & Real Estate
{name} Trustees | {name} Treuhand
Books, taxes and administration | Buchhaltung, Steuern und Verwaltung
> Bookkeeping and taxes for businesses and individuals. | Buchhaltung und Steuern für Betriebe und Private.
The office manages apartment houses all over the valley. | Das Büro verwaltet Mehrfamilienhäuser im ganzen Tal.
Owners of holiday flats get help with the visitors’ tax. | Wer eine Ferienwohnung besitzt, bekommt Hilfe bei der Gästetaxe.

estateAgent | office | villages | Trust & Real Estate
{name} Real Estate | {name} Immobilien
Flats to rent and to buy | Wohnungen zum Mieten und Kaufen
> Flats and houses to buy, or to rent for a season. | Wohnungen und Häuser zum Kaufen oder zur Saisonmiete.
The current offers hang in the window. | Die aktuellen Angebote hängen im Schaufenster.
Keys, cleaning and laundry of holiday flats are taken care of. | Schlüssel, Reinigung und Wäsche von Ferienwohnungen werden übernommen.
A first valuation is free. | Eine erste Schätzung ist gratis.

architect | office | villages | Building & Maintenance | Architect, Planning
{name} Architects | {name} Architektur
New life for old houses | Neues Leben für alte Häuser
> Conversions of farmhouses and barns, and now and then a new building. | Umbauten von Bauernhäusern und Ställen, ab und zu ein Neubau.
The office sees a project through from the first sketch to the key. | Das Büro begleitet ein Projekt von der ersten Skizze bis zum Schlüssel.
Models of finished houses stand in the window. | Im Fenster stehen Modelle fertiger Häuser.

engineer | office | villages | Building & Maintenance | Planning
{name} Engineering | Ingenieurbüro {name}
Planning for building at altitude | Planung fürs Bauen in der Höhe
> Structural design, surveying and energy planning for buildings in the mountains. | Statik, Vermessung und Energieplanung für Bauten in den Bergen.
Roofs are calculated for three metres of snow. | Dächer werden für drei Meter Schnee gerechnet.
Several footbridges in the valley were designed here. | Mehrere Stege im Tal wurden hier entworfen.

joinery | trade | villages | Building & Maintenance | Handicraft businesses
{name} Joinery | Schreinerei {name}
Windows, doors and panelled rooms | Fenster, Türen und Stuben
> Windows, doors and panelled rooms of local wood. | Fenster, Türen und getäferte Stuben aus einheimischem Holz.
The timber is felled in winter and dries for three years. | Das Holz wird im Winter geschlagen und trocknet drei Jahre.
Small repairs are welcome too. | Auch kleine Reparaturen sind willkommen.

kitchens | trade | villages | Building & Maintenance | Kitchen
{name} Kitchens | Küchenbau {name}
Kitchens made to measure | Küchen nach Mass
Kitchens made to measure, also for crooked old walls. | Küchen nach Mass, auch für schiefe alte Wände.
Three sample kitchens are on show. | In der Ausstellung stehen drei Musterküchen.

electrician | trade | villages | Building & Maintenance | Handicraft businesses
{name} Electrical | Elektro {name}
Wiring, solar roofs and chargers | Installationen, Solardächer und Ladestationen
> Wiring for new and old houses. | Elektroinstallationen für neue und alte Häuser.
The team fits solar roofs and chargers for cars. | Das Team montiert Solardächer und Ladestationen.
When the power fails, somebody is on call. | Fällt der Strom aus, hat jemand Pikett.

painter | trade | villages | Building & Maintenance | Handicraft businesses
{name} Painters | Malerei {name}
Lime, colour and sgraffito | Kalk, Farbe und Sgraffito
> Painting and plastering, inside and out. | Maler- und Gipserarbeiten, innen und aussen.
Old sgraffito is restored with lime, as it was made. | Altes Sgraffito wird mit Kalk restauriert, so wie es entstand.
Holiday flats are painted between the seasons. | Ferienwohnungen werden in der Zwischensaison gestrichen.

plumber | trade | villages | Building & Maintenance | Sanitary, Heating engineer
{name} Plumbing & Heating | Haustechnik {name}
Water, heat and roofs | Wasser, Wärme und Dach
> Bathrooms, heating and gutters from one firm. | Bad, Heizung und Dachrinne aus einer Hand.
Frozen pipes are thawed at weekends too. | Gefrorene Leitungen werden auch am Wochenende aufgetaut.
Oil burners are replaced by heat pumps. | Ölheizungen werden durch Wärmepumpen ersetzt.

builder | trade | villages | Building & Maintenance | Handicraft businesses
{name} Construction | {name} Bau
Walls, roads and snow clearing | Mauern, Strassen und Schneeräumung
> Masonry, earthworks and dry stone walls. | Maurerarbeiten, Tiefbau und Trockenmauern.
In winter the same machines clear drives and roofs. | Im Winter räumen dieselben Maschinen Zufahrten und Dächer.
The stone comes from the quarry in the valley. | Der Stein kommt aus dem Steinbruch im Tal.

garage | trade | villages | Garage / Car
{name} Garage | Garage {name} | {name} Car Workshop | Autowerkstatt {name}
Repairs, tyres and towing | Reparaturen, Reifen und Abschleppdienst
> Service and repairs for cars of all makes. | Service und Reparaturen für Autos aller Marken.
Snow chains and winter tyres are in stock in the common sizes. | Schneeketten und Winterreifen sind in den gängigen Grössen an Lager.
If the battery gives up in the cold, the breakdown van comes. | Gibt die Batterie in der Kälte auf, kommt der Pannenwagen.
A replacement car is ready if it takes longer. | Dauert es länger, steht ein Ersatzwagen bereit.

carRental | rental | villages | Garage / Car | Car rental
{name} Car Hire | Autovermietung {name}
Four-wheel drive by the day | Allrad tageweise
> Small cars and vans with four-wheel drive, by the day or the week. | Kleinwagen und Busse mit Allrad, tage- oder wochenweise.
Ski rack and child seat cost nothing extra. | Skiträger und Kindersitz kosten nichts extra.
The car can wait for you at any station in the valley. | Das Auto kann an jedem Bahnhof im Tal auf dich warten.

laundry | shop | villages | Other
{name} Laundry | Wäscherei {name}
Washed and folded in a day | In einem Tag gewaschen und gefaltet
> Bring your washing in the morning and collect it clean and folded the next day. | Bring deine Wäsche am Morgen und hol sie am nächsten Tag sauber und gefaltet ab.
Ski clothes and down jackets are cleaned and proofed again. | Skikleider und Daunenjacken werden gereinigt und neu imprägniert.
Bed linen for holiday flats can be hired. | Bettwäsche für Ferienwohnungen kannst du mieten.

caretaker | trade | villages | Other
{name} Caretakers | Hauswartung {name}
Looks after your flat | Schaut zu deiner Wohnung
> Cleaning and regular rounds for flats that often stand empty. | Reinigung und Kontrollgänge für Wohnungen, die oft leer stehen.
Before you arrive, the heating is turned up and the path is cleared. | Vor deiner Anreise wird geheizt und der Weg freigeschaufelt.
Firewood is delivered and stacked. | Brennholz wird geliefert und gestapelt.

post | counter | centres | Public facilities
{village} post office | Poststelle {village}
Letters, parcels and luggage | Briefe, Pakete und Gepäck
> Letters, parcels and stamps. | Briefe, Pakete und Briefmarken.
Skis and suitcases can be sent home from here. | Ski und Koffer kannst du von hier nach Hause schicken.
Mail for guests is kept for four weeks. | Post für Gäste wird vier Wochen aufbewahrt.

municipalOffice | counter | centres | Public facilities
{village} municipal counter | Gemeindeschalter {village}
Permits and parking cards for residents and guests | Bewilligungen und Parkkarten für Einheimische und Gäste
This is where you get parking cards, fishing permits and information on the visitors’ tax. | Hier bekommst du Parkkarten, Fischereipatente und Auskunft zur Gästetaxe.

lostProperty | counter | centres | Public facilities
{village} lost and found | Fundsachen {village}
Found things are kept for three months | Gefundenes bleibt drei Monate hier
What is found in {village} and on its paths is handed in here. | Was in {village} und auf seinen Wegen gefunden wird, landet hier.

toilets | facility | everywhere | Public WC
Toilets {at}, {village} | WC {at}, {village}
Free of charge | Kostenlos
> Free toilets {where}. | Kostenlose Toiletten {where}.
Heated in winter. | Im Winter geheizt.
Outside there is a tap with drinking water. | Draussen hat es einen Hahn mit Trinkwasser.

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
The driver follows your flight and waits if it is late. | Der Fahrer verfolgt deinen Flug und wartet bei Verspätung.
Cars can also be booked by the hour. | Die Wagen kannst du auch stundenweise buchen.
Please book a day ahead. | Bitte buch einen Tag im Voraus.

minibus | driver | villages | Taxis | Group transport, Luggage transport, Bus tours
{name} Minibus | Kleinbus {name}
For groups with bikes and skis | Für Gruppen mit Bikes und Ski
> Minibuses for up to sixteen people. | Kleinbusse für bis zu sechzehn Personen.
A trailer takes bikes, skis or the luggage for the next hotel. | Ein Anhänger nimmt Bikes, Ski oder das Gepäck fürs nächste Hotel mit.
The price is for the bus, however many of you there are. | Der Preis gilt für den Bus, egal wie viele ihr seid.
`
