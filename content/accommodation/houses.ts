import type { Texts } from '../records/texts'

/** A kind of house: what it calls itself, how it opens its description, what it is sure to have. */
export interface HouseStyle {
  amount: number
  /** Put before the name. */
  titles: string[]
  category: 'Hotel' | 'Hostel' | 'Guest house'
  rooms: [fewest: number, most: number]
  /** Its stars, the commoner ones more than once. Many good houses never asked for any. */
  stars: (0 | 2 | 3 | 4)[]
  features: string[]
  openings: Texts[]
}

export const names = `
Crusch Alba, Steinbock, Larisch, Sulagl, Bellavista, Maruna, Post, Krone, Panorama, Adler, Gemse, Murmeltier,
Schneehuhn, Enzian, Arnika, Tamberla, Corn Furà, Piz Alba, Prada, Aurora, Miralago, Seehof, Sonnenhof, Talblick,
Alte Linde, Alte Mühle, Bergfrieden, Silberdistel, Wacholder, Arvenhof, Morgenrot, Abendsonne, Kreuzweg, Postkutsche,
Säumer, Sennerei, Glocke, Goldener Stern, Blaue Gams, Roter Hirsch, Weisser Hase, Luchs, Uhu, Tannenhäher,
Bartgeier, Auerhahn, Eisvogel, Forelle, Zwei Raben, Drei Lärchen, Sieben Quellen, Lej Blovet, Plaun Grond, Sur Punt,
Suot Baselgia, Val Sura, Rascha, Muntanella, Chamuotsch, Utschè, Vuolp, Uors, Tschierv, Chavriöl, Glüna, Staila,
Naiv, Aual, Funtauna, Serain, Pasch, Saira, Firn, Gletscherblick, Heuboden, Kupferkanne, Laterne, Tenne, Wegwarte,
Bergahorn, Vogelbeere, Preiselbeere, Raureif, Schneekristall, Sternwarte, Windfang, Alpenglühen, Heidelbeere,
Schellenberg, Hufeisen, Kachelofen, Erker, Sgraffito, Zeitlos, Lärchengold, Bergdohle, Wasseramsel, Fuchsbau
`
  .trim()
  .split(/,\s+/)

export const styles: HouseStyle[] = [
  {
    amount: 62,
    titles: ['Hotel', 'Hotel', 'Hotel Restaurant'],
    category: 'Hotel',
    rooms: [14, 38],
    stars: [0, 0, 3],
    features: ['Restaurant open to all', 'Half board'],
    openings: [
      [
        'The stairs creak, the beds do not. A village hotel {where} in {village}, open all year but for the two weeks when the family goes to the sea.',
        'Die Treppe knarrt, die Betten nicht. Ein Dorfhotel {where} in {village}, das ganze Jahr offen ausser in den zwei Wochen, in denen die Familie ans Meer fährt.',
      ],
      [
        'Your room key in {village} is made of brass and too heavy to carry off by mistake. It opens one of {rooms} rooms {where}.',
        'Der Zimmerschlüssel in {village} ist aus Messing und zu schwer, um ihn aus Versehen mitzunehmen. Er öffnet eines von {rooms} Zimmern {where}.',
      ],
      [
        'Ring the bell at the desk and somebody comes from the kitchen, flour on the apron: this is how {village} welcomes you.',
        'Wer an der Réception klingelt, holt jemanden aus der Küche, Mehl an der Schürze: So empfängt Sie {village}.',
      ],
      [
        'Ask for the corner room. From there you see who comes to {village} and who leaves, {where}.',
        'Fragen Sie nach dem Eckzimmer. Von dort sieht man, wer nach {village} kommt und wer geht, {where}.',
      ],
      [
        '{rooms} rooms in bright wood, a bar with seven stools and a landlady who knows every bus in {village} by heart.',
        '{rooms} Zimmer in hellem Holz, eine Bar mit sieben Hockern und eine Wirtin, die jeden Bus in {village} auswendig kennt.',
      ],
      [
        'A family house with {rooms} rooms {where} in {village}.',
        'Ein Familienbetrieb mit {rooms} Zimmern, {where} in {village}.',
      ],
      [
        'The third generation runs this hotel in {village}, and the second still tends the flowers.',
        'Die dritte Generation führt dieses Hotel in {village}, und die zweite giesst noch immer die Blumen.',
      ],
      [
        '{rooms} rooms, one kitchen, no fuss: you stay {where}, in the middle of {village} life.',
        '{rooms} Zimmer, eine Küche, kein Getue: Sie wohnen {where}, mitten im Leben von {village}.',
      ],
      [
        'Half of {village} meets in the dining room of this hotel, the other half waits for a table.',
        'Halb {village} trifft sich in der Gaststube dieses Hotels, die andere Hälfte wartet auf einen Tisch.',
      ],
    ],
  },
  {
    amount: 13,
    titles: ['Grandhotel', 'Parkhotel', 'Kurhaus'],
    category: 'Hotel',
    rooms: [64, 148],
    stars: [0, 4],
    features: ['Indoor pool', 'Sauna', 'Lift', 'Restaurant open to all', 'Seminar room'],
    openings: [
      [
        'High ceilings, creaking parquet and {rooms} rooms: a grand hotel of the railway age in {village}.',
        'Hohe Räume, knarrendes Parkett und {rooms} Zimmer: ein Grandhotel aus der Eisenbahnzeit in {village}.',
      ],
      [
        'Coffee is served in the winter garden, music in the hall. The house has looked over {village} since 1894.',
        'Der Kaffee kommt im Wintergarten, die Musik in der Halle. Seit 1894 schaut das Haus über {village}.',
      ],
      [
        'In {village} you recognise the house by its two towers, and its guests by their unhurried step.',
        'In {village} erkennt man das Haus an den zwei Türmen und die Gäste am gemächlichen Schritt.',
      ],
    ],
  },
  {
    amount: 54,
    titles: ['Garni', 'Hotel Garni', 'Pension', 'Chesa'],
    category: 'Hotel',
    rooms: [6, 19],
    stars: [0, 0, 0, 0, 2],
    features: ['Local products at breakfast'],
    openings: [
      [
        'A house like a drawer of old letters: {rooms} rooms, no two alike, {where} in {village}.',
        'Ein Haus wie eine Schublade voller Briefe: {rooms} Zimmer, keines wie das andere, {where} in {village}.',
      ],
      [
        'In the morning it smells of bread, because the bakery of {village} shares a wall with the breakfast room.',
        'Am Morgen riecht es nach Brot, denn die Bäckerei von {village} steht Wand an Wand mit dem Frühstücksraum.',
      ],
      [
        'For people who like to be left alone and still get a second coffee: {rooms} rooms {where} in {village}.',
        'Für Leute, die gern ihre Ruhe haben und trotzdem einen zweiten Kaffee bekommen: {rooms} Zimmer {where} in {village}.',
      ],
      [
        'Breakfast until eleven, and the key stays under the geraniums: a small garni {where} in {village}.',
        'Frühstück bis elf Uhr, und der Schlüssel liegt unter den Geranien: ein kleines Garni {where} in {village}.',
      ],
      [
        'Only {rooms} rooms, each named after a flower that grows around {village}.',
        'Nur {rooms} Zimmer, jedes benannt nach einer Blume, die rund um {village} wächst.',
      ],
      [
        'Thick walls, small windows, deep sleep: this old farmhouse in {village} now has {rooms} guest rooms.',
        'Dicke Mauern, kleine Fenster, tiefer Schlaf: Das alte Bauernhaus in {village} hat heute {rooms} Gästezimmer.',
      ],
      [
        'You live here as with friends who happen to bake very well, {where} in {village}.',
        'Man wohnt hier wie bei Freunden, die zufällig sehr gut backen, {where} in {village}.',
      ],
    ],
  },
  {
    amount: 22,
    titles: ['Berghaus', 'Lodge', 'Alphotel'],
    category: 'Hotel',
    rooms: [9, 26],
    stars: [0, 0, 3],
    features: ['Sun terrace', 'Particularly quiet location', 'Half board'],
    openings: [
      [
        'The path from {village} ends at the terrace, and most plans for the afternoon end there, too.',
        'Der Weg von {village} endet auf der Terrasse, und die meisten Pläne für den Nachmittag enden auch dort.',
      ],
      [
        'Clouds below, sky above, {rooms} rooms in between. On clear evenings the lights of {village} look like a second sky.',
        'Unten Wolken, oben Himmel, dazwischen {rooms} Zimmer. An klaren Abenden sehen die Lichter von {village} aus wie ein zweiter Himmel.',
      ],
      [
        'Last house before the forest: from {village} it is a quarter of an hour uphill, your luggage takes the jeep.',
        'Das letzte Haus vor dem Wald: Von {village} geht es eine Viertelstunde bergauf, das Gepäck fährt im Jeep.',
      ],
      [
        'Sunrise at the window, marmots for neighbours and {rooms} rooms panelled in stone pine, above {village}.',
        'Sonnenaufgang im Fenster, Murmeltiere als Nachbarn und {rooms} Zimmer in Arvenholz, oberhalb von {village}.',
      ],
      [
        'Boots off at the door, soup on the stove. The lodge above {village} is made for people who have walked.',
        'Schuhe aus an der Tür, Suppe auf dem Herd. Das Haus über {village} ist für Leute gemacht, die gewandert sind.',
      ],
    ],
  },
  {
    amount: 20,
    titles: ['Hotel', 'Boutique-Hotel', 'Hotel'],
    category: 'Hotel',
    rooms: [12, 34],
    stars: [0, 0, 3, 4],
    features: ['Lift', 'Charging point for electric cars'],
    openings: [
      [
        'Somebody has thought about the lamps here. {rooms} rooms with good light for reading, {where} in {village}.',
        'Hier hat sich jemand Gedanken über die Lampen gemacht. {rooms} Zimmer mit gutem Licht zum Lesen, {where} in {village}.',
      ],
      [
        'Larch, concrete and wool: {rooms} calm rooms by young architects from the valley, {where} in {village}.',
        'Lärche, Beton und Wolle: {rooms} ruhige Zimmer von jungen Architektinnen aus dem Tal, {where} in {village}.',
      ],
      [
        'A former stable in {village} with a glass front; where the hay was, you now sleep under the roof beams.',
        'Ein früherer Stall in {village} mit Glasfront; wo das Heu lag, schläft man heute unter den Balken.',
      ],
      [
        'No television, but a telescope on every floor. The new house in {village} has {rooms} rooms and one long table.',
        'Kein Fernseher, dafür ein Fernrohr auf jedem Stock. Das neue Haus in {village} hat {rooms} Zimmer und einen langen Tisch.',
      ],
    ],
  },
  {
    amount: 18,
    titles: ['Sporthotel', 'Bikehotel', 'Aktivhotel'],
    category: 'Hotel',
    rooms: [22, 58],
    stars: [0, 3],
    features: ['Bike room with workbench', 'Ski room', 'Mountain railways included in summer'],
    openings: [
      [
        'Breakfast from half past five, washing line for jerseys, tips from the boss: a hotel for early starters in {village}.',
        'Frühstück ab halb sechs, Wäscheleine für Trikots, Tipps vom Chef: ein Hotel für Frühstarter in {village}.',
      ],
      [
        'Ski in winter, cycle in summer, eat for two all year. {rooms} rooms {where} in {village}.',
        'Im Winter Ski, im Sommer Velo, das ganze Jahr Hunger für zwei. {rooms} Zimmer {where} in {village}.',
      ],
      [
        'The map on the wall of the lobby shows every trail around {village}; pins mark where the cake is good.',
        'Die Karte in der Lobby zeigt jeden Weg rund um {village}; Nadeln markieren, wo der Kuchen gut ist.',
      ],
    ],
  },
  {
    amount: 12,
    titles: ['Hotel & Spa', 'Wellnesshotel'],
    category: 'Hotel',
    rooms: [28, 76],
    stars: [4, 4, 0],
    features: ['Indoor pool', 'Sauna', 'Massages', 'Lift'],
    openings: [
      [
        'Warm stone, cold plunge, then silence: two floors of this hotel in {village} belong to the bath.',
        'Warmer Stein, kaltes Becken, dann Ruhe: Zwei Stockwerke dieses Hotels in {village} gehören dem Bad.',
      ],
      [
        'From the outdoor pool you watch the last skiers come down to {village} while your toes stay warm.',
        'Vom Aussenbecken schaut man den letzten Skifahrern nach, die nach {village} abfahren, und hat warme Zehen.',
      ],
      [
        'Hay baths, pine oil and long breakfasts: {rooms} rooms for people who want to do nothing, in {village}.',
        'Heubäder, Arvenöl und lange Frühstücke: {rooms} Zimmer für alle, die nichts tun wollen, in {village}.',
      ],
    ],
  },
  {
    amount: 13,
    titles: ['Gasthaus', 'Landgasthof', 'Osteria'],
    category: 'Guest house',
    rooms: [4, 12],
    stars: [0],
    features: ['Restaurant open to all'],
    openings: [
      [
        'The menu of this inn in {village} stands on a slate, and what is wiped off is gone. Above it: {rooms} rooms with checked quilts.',
        'Die Karte dieses Gasthauses in {village} steht auf einer Schiefertafel, und was weggewischt ist, ist weg. Darüber: {rooms} Zimmer mit karierten Decken.',
      ],
      [
        'Downstairs the regulars play cards, upstairs {rooms} simple rooms wait. {village} at its most honest.',
        'Unten wird gejasst, oben warten {rooms} einfache Zimmer. Ehrlicher ist {village} nirgends.',
      ],
      [
        'Carters once changed horses here. Today the inn in {village} serves barley soup and has {rooms} rooms.',
        'Früher wechselten hier die Fuhrleute ihre Pferde. Heute gibt es im Gasthaus in {village} Gerstensuppe und {rooms} Zimmer.',
      ],
    ],
  },
  {
    amount: 3,
    titles: ['Hostel', 'Jugendherberge'],
    category: 'Hostel',
    rooms: [18, 40],
    stars: [0],
    features: ['Family rooms', 'Ski room', 'Public transport included'],
    openings: [
      [
        'Bunk beds, big tables and a shared kitchen {where}: {village} for small budgets.',
        'Kajütenbetten, grosse Tische und eine Gemeinschaftsküche {where}: {village} fürs kleine Budget.',
      ],
    ],
  },
]

/** What a house may have beyond what belongs to its style, with a sentence that tells of it. */
export const features: Record<string, Texts[]> = {
  Parking: [
    [
      'The car can rest in front of the house; you will not need it.',
      'Das Auto ruht vor dem Haus; brauchen werden Sie es nicht.',
    ],
  ],
  'Covered parking': [
    [
      'Nobody scrapes ice here: the cars stand under cover.',
      'Eis kratzen muss hier niemand: Die Autos stehen gedeckt.',
    ],
  ],
  'Charging point for electric cars': [
    [
      'Electric cars charge overnight, with power from the village stream.',
      'Elektroautos laden über Nacht, mit Strom aus dem Dorfbach.',
    ],
  ],
  'Pets allowed': [
    [
      'Dogs get a blanket, a bowl and a second name.',
      'Hunde bekommen eine Decke, einen Napf und einen Übernamen.',
    ],
    [
      'Bring your dog; the house cat has been informed.',
      'Bringen Sie Ihren Hund mit; die Hauskatze weiss Bescheid.',
    ],
  ],
  Sauna: [
    [
      'The sauna is heated from four o’clock, the snow to cool down lies outside the door.',
      'Die Sauna ist ab vier Uhr warm, der Schnee zum Abkühlen liegt vor der Tür.',
    ],
    ['From the sauna you look straight at the peaks.', 'Aus der Sauna schaut man direkt auf die Gipfel.'],
  ],
  'Indoor pool': [
    [
      'Swim a few lengths before breakfast; the pool opens at seven.',
      'Vor dem Frühstück ein paar Längen schwimmen: Das Bad öffnet um sieben.',
    ],
  ],
  Massages: [
    [
      'Tired legs are in good hands at the massage practice downstairs.',
      'Müde Beine sind in der Massagepraxis im Untergeschoss gut aufgehoben.',
    ],
  ],
  Garden: [
    [
      'In the garden stand deckchairs under old apple trees, a rarity at this height.',
      'Im Garten stehen Liegestühle unter alten Apfelbäumen, auf dieser Höhe eine Seltenheit.',
    ],
    [
      'Herbs for the kitchen grow in the garden; you may pick some for your tea.',
      'Im Garten wachsen Kräuter für die Küche; für den Tee darf man selber pflücken.',
    ],
  ],
  'Sun terrace': [
    [
      'The terrace has sun until the very last minute.',
      'Die Terrasse hat Sonne bis zur allerletzten Minute.',
    ],
    [
      'On the terrace nut cake tastes best around three.',
      'Auf der Terrasse schmeckt die Nusstorte gegen drei Uhr am besten.',
    ],
  ],
  'Restaurant open to all': [
    [
      'Pizokels, braised beef and a good glass of red: the dining room is full on Sundays.',
      'Pizokel, Schmorbraten und ein gutes Glas Roter: Am Sonntag ist die Gaststube voll.',
    ],
    [
      'At noon the craftsmen of the village eat here, always a good sign.',
      'Am Mittag essen hier die Handwerker aus dem Dorf, immer ein gutes Zeichen.',
    ],
    [
      'The kitchen cooks what the valley yields: venison, trout, barley, plums.',
      'Die Küche kocht, was das Tal hergibt: Hirsch, Forelle, Gerste, Zwetschgen.',
    ],
    [
      'Book a table even as a house guest; the chestnut dumplings have a following.',
      'Reservieren Sie auch als Hausgast einen Tisch; die Kastanienknödel haben Anhänger.',
    ],
  ],
  'Half board': [
    [
      'Dinner is at seven, and the soup comes in a bowl for everybody at the table.',
      'Um sieben gibt es Abendessen, und die Suppe kommt in einer Schüssel für den ganzen Tisch.',
    ],
    [
      'The cook asks in the morning what you would like in the evening.',
      'Die Köchin fragt am Morgen, worauf Sie am Abend Lust haben.',
    ],
    [
      'Half board means four courses and second helpings.',
      'Halbpension heisst hier: vier Gänge und Nachschlag.',
    ],
  ],
  'Barrier-free rooms': [
    [
      'Doors are wide, showers level, and the lift speaks.',
      'Die Türen sind breit, die Duschen ebenerdig, und der Lift spricht.',
    ],
    [
      'Two rooms and the breakfast room can be reached without a single step.',
      'Zwei Zimmer und der Frühstücksraum sind ohne eine einzige Stufe erreichbar.',
    ],
  ],
  'Family rooms': [
    [
      'Cots, bottle warmers and patience are in stock.',
      'Kinderbetten, Schoppenwärmer und Geduld sind vorrätig.',
    ],
    [
      'Families sleep in two rooms with one door between them.',
      'Familien schlafen in zwei Zimmern mit einer Tür dazwischen.',
    ],
  ],
  Playroom: [
    [
      'For rainy days there is a playroom with a wooden railway.',
      'Für Regentage gibt es ein Spielzimmer mit Holzeisenbahn.',
    ],
  ],
  'Ski room': [
    [
      'Skis are waxed overnight if you leave them in the ski room before six.',
      'Wer die Ski vor sechs in den Skiraum stellt, hat sie am Morgen gewachst.',
    ],
    [
      'In the ski room boots dry overnight on warm pegs.',
      'Im Skiraum trocknen die Schuhe über Nacht auf warmen Stäben.',
    ],
  ],
  'Bike room with workbench': [
    [
      'The bike room has a workbench, a hose and somebody who knows about brakes.',
      'Im Bikeraum stehen Werkbank und Schlauch bereit, und jemand versteht etwas von Bremsen.',
    ],
  ],
  'Lake view': [
    [
      'From the balconies you can count the sails on the lake.',
      'Von den Balkonen lassen sich die Segel auf dem See zählen.',
    ],
    [
      'Ask for a room on the lake side, for the morning mist.',
      'Fragen Sie nach einem Zimmer zur Seeseite, wegen des Morgennebels.',
    ],
  ],
  'Particularly quiet location': [
    [
      'No road passes the house, only deer at dusk.',
      'Am Haus führt keine Strasse vorbei, nur in der Dämmerung ein paar Hirsche.',
    ],
    ['At night you hear the stream and nothing else.', 'In der Nacht hört man den Bach und sonst nichts.'],
  ],
  'Shuttle to the valley station': [
    [
      'A small bus takes skiers to the valley station every twenty minutes.',
      'Ein kleiner Bus bringt die Skifahrer alle zwanzig Minuten zur Talstation.',
    ],
  ],
  'Mountain railways included in summer': [
    [
      'From the second night on, the mountain railways are included in summer.',
      'Ab der zweiten Nacht sind die Bergbahnen im Sommer inbegriffen.',
    ],
  ],
  'Public transport included': [
    [
      'The guest card for bus and train comes with the room key.',
      'Die Gästekarte für Bus und Bahn gibt es zum Zimmerschlüssel.',
    ],
  ],
  'Local products at breakfast': [
    [
      'The eggs at breakfast are from the hens behind the house; they answer to their names.',
      'Die Eier zum Frühstück sind von den Hennen hinter dem Haus; sie hören auf ihre Namen.',
    ],
    [
      'The yoghurt is stirred in the village, the berries are picked on the way home.',
      'Das Joghurt wird im Dorf gerührt, die Beeren werden auf dem Heimweg gepflückt.',
    ],
    [
      'At breakfast the honey, cheese and bread come from less than ten kilometres away.',
      'Honig, Käse und Brot auf dem Frühstückstisch kommen aus weniger als zehn Kilometern Entfernung.',
    ],
    [
      'There are three sorts of jam at breakfast, all from the garden next door.',
      'Zum Frühstück stehen drei Konfitüren da, alle aus dem Garten nebenan.',
    ],
  ],
  'Seminar room': [
    [
      'Need to work for an hour? The small meeting room is free whenever nobody meets.',
      'Eine Stunde arbeiten? Das Sitzungszimmer ist frei, sobald niemand sitzt.',
    ],
    [
      'Groups work in a bright room with a view that makes breaks longer.',
      'Gruppen arbeiten in einem hellen Raum mit einer Aussicht, die die Pausen verlängert.',
    ],
  ],
  'Fireplace lounge': [
    [
      'In the evening the fire is lit and somebody always wins at chess.',
      'Am Abend brennt das Cheminée, und jemand gewinnt immer beim Schach.',
    ],
    [
      'By the fireplace lie novels that other guests have left behind.',
      'Am Cheminée liegen Romane, die andere Gäste dagelassen haben.',
    ],
  ],
  Lift: [],
  WIFI: [],
}
