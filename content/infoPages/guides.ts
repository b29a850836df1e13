import type { Texts } from '../records/texts'

/** A page about the whole valley. */
export interface Guide {
  infoPageId?: string
  title: Texts
  /** The category whose sign stands in the header picture. */
  motif?: string
  hideFromSearch?: boolean
  en: string
  de: string
}

export const guides: Guide[] = [
  {
    infoPageId: 'guestcard-faq',
    title: ['Guest card: questions and answers', 'Gästekarte: Fragen und Antworten'],
    motif: 'Pass',
    en: `
**Who gets a guest card?** Everybody who spends at least one night in a hotel, holiday flat or campsite of the valley. Your host activates it on the day you arrive.

**What is included?** Trains and buses from Giavrina to Plan Sulèr. From the second night on also the mountain railways, in summer.

**How do I show it?** Open the card in your profile and hold the code to the reader. It works without reception, too.

**Do children need their own?** From the age of six, yes. Add them under group members; younger children travel free.

**My card does not appear.** Ask your host for the activation code and enter it by hand. If that fails, every tourist office can help: [see the offices](talvero://explore/info/tourist-offices).

**Does it work on the day of departure?** Yes, until midnight.`,
    de: `
**Wer bekommt eine Gästekarte?** Alle, die mindestens eine Nacht in einem Hotel, einer Ferienwohnung oder auf einem Campingplatz im Tal verbringen. Ihre Gastgeber schalten sie am Anreisetag frei.

**Was ist dabei?** Züge und Busse von Giavrina bis Plan Sulèr. Ab der zweiten Nacht im Sommer auch die Bergbahnen.

**Wie zeige ich sie?** Karte im Profil öffnen und den Code an das Lesegerät halten. Das geht auch ohne Empfang.

**Brauchen Kinder eine eigene?** Ab sechs Jahren ja. Erfassen Sie sie unter den Gruppenmitgliedern; Jüngere fahren gratis.

**Meine Karte erscheint nicht.** Fragen Sie nach dem Aktivierungscode und geben Sie ihn von Hand ein. Klappt es nicht, hilft jede Tourist-Info: [zu den Büros](talvero://explore/info/tourist-offices).

**Gilt sie am Abreisetag?** Ja, bis Mitternacht.`,
  },
  {
    infoPageId: 'arrival',
    title: ['Getting here', 'Anreise'],
    motif: 'Railway station',
    en: `
## By train
The line climbs through nineteen spiral tunnels to Punt Marola. Sit on the right. Change there for Talvero and Selvarun; the trains wait for each other.

## By car
From the north over the pass, open all year but closed for an hour or two after heavy snowfall. From the south by way of Giavrina. Carry chains from November to April.

## Luggage
Send it ahead: [luggage service](talvero://explore/info/luggage).`,
    de: `
## Mit der Bahn
Die Strecke steigt durch neunzehn Kehrtunnel bis Punt Marola. Setzen Sie sich rechts. Dort umsteigen nach Talvero und Selvarun; die Züge warten aufeinander.

## Mit dem Auto
Von Norden über den Pass, ganzjährig offen, nach starkem Schneefall für ein, zwei Stunden gesperrt. Von Süden über Giavrina. Von November bis April Ketten mitführen.

## Gepäck
Schicken Sie es voraus: [Gepäckservice](talvero://explore/info/luggage).`,
  },
  {
    infoPageId: 'dogs',
    title: ['Holidays with a dog', 'Ferien mit Hund'],
    motif: 'Pet Supplies',
    en: `
Dogs are welcome on trains, buses and most cable cars; a day ticket for them costs as much as a coffee.

- **On the lead** in the reserve all year, in the forest from April to July, and wherever cattle graze.
- **Herd dogs** guard some flocks. Stop, stay calm, walk around them in a wide arc.
- **Bags** hang in green boxes at every village exit.
- **In snow** check the paws for lumps of ice and rinse off the road salt.`,
    de: `
Hunde dürfen in Züge, Busse und die meisten Bergbahnen; ihre Tageskarte kostet so viel wie ein Kaffee.

- **An die Leine** gehören sie im Schutzgebiet immer, im Wald von April bis Juli und überall, wo Vieh weidet.
- **Herdenschutzhunde** bewachen manche Schafe. Stehen bleiben, ruhig sein, in weitem Bogen vorbeigehen.
- **Säckli** hängen in grünen Kästen an jedem Dorfausgang.
- **Im Schnee** die Pfoten auf Eisklumpen prüfen und das Streusalz abspülen.`,
  },
  {
    infoPageId: 'fire-ban',
    title: ['Fires and fire bans', 'Feuer und Feuerverbot'],
    motif: 'Fireplace',
    en: `
You may light fires at the marked fireplaces; most have a grate and dry wood. Elsewhere only on bare ground, fifty metres from the forest.

🔥 **When it is dry** the authorities forbid open fires, at times overnight. The ban then holds for marked fireplaces, lanterns and fireworks, too. Signs stand at the car parks and stations.

Before you leave: pour water over the embers until nothing hisses.

Fire in the forest? Call [118](tel:118).`,
    de: `
Feuer sind an den markierten Feuerstellen erlaubt; die meisten haben einen Rost und trockenes Holz. Sonst nur auf nacktem Boden, fünfzig Meter vom Wald entfernt.

🔥 **Bei Trockenheit** verbieten die Behörden offenes Feuer, manchmal über Nacht. Das Verbot gilt dann auch für Feuerstellen, Himmelslaternen und Feuerwerk. Tafeln stehen an Parkplätzen und Bahnhöfen.

Vor dem Gehen Wasser über die Glut giessen, bis nichts mehr zischt.

Feuer im Wald? Rufen Sie [118](tel:118).`,
  },
  {
    infoPageId: 'accessibility',
    title: ['The valley without barriers', 'Das Tal ohne Hindernisse'],
    motif: 'Public facilities',
    en: `
**Getting around.** All trains and the valley buses have low floors. For help with boarding call the day before.

**On the mountain.** The funiculars to Plaun Alba and Muot Sarnura take wheelchairs; the paths from both stations are firm and nearly flat for a kilometre.

**By the lake.** The shore path at Talvero has no step on all its four kilometres. Two beach wheelchairs are lent free of charge at the lido.

**Skiing.** The ski school in Talvero teaches on monoskis and sit-skis.

Wide cabins are mentioned with each public toilet.`,
    de: `
**Unterwegs.** Alle Züge und die Talbusse haben Niederflur. Für Hilfe beim Einsteigen am Vortag anrufen.

**Auf dem Berg.** Die Standseilbahnen auf den Plaun Alba und den Muot Sarnura nehmen Rollstühle mit; die Wege ab beiden Stationen sind fest und einen Kilometer lang fast flach.

**Am See.** Der Uferweg in Talvero hat auf seinen vier Kilometern keine einzige Stufe. Im Strandbad gibt es zwei Strandrollstühle gratis.

**Ski fahren.** Die Skischule in Talvero unterrichtet auf Monoski und Skibob.

Breite Kabinen sind bei jedem öffentlichen WC vermerkt.`,
  },
  {
    infoPageId: 'lost-property',
    title: ['Lost something?', 'Etwas verloren?'],
    motif: 'Public facilities',
    en: `
1. **On the train or bus:** tell the conductor or call the station in Punt Marola. Most things travel to the last stop and back.
2. **On the slope:** ask at the valley station, after the last descent.
3. **In a village:** the lost property office keeps finds for three months.

Write your number on your skis and in your child’s jacket. It works better than any app, this one included.`,
    de: `
1. **Im Zug oder Bus:** dem Personal melden oder den Bahnhof Punt Marola anrufen. Das meiste fährt bis zur Endstation und zurück.
2. **Auf der Piste:** nach der letzten Abfahrt an der Talstation fragen.
3. **Im Dorf:** Das Fundbüro bewahrt Fundsachen drei Monate auf.

Schreiben Sie Ihre Nummer auf die Ski und in die Jacke der Kinder. Das wirkt besser als jede App, diese eingeschlossen.`,
  },
  {
    infoPageId: 'tourist-offices',
    title: ['Tourist offices', 'Tourist-Infos'],
    motif: 'Info point',
    en: `
Every village from Giavrina to Plan Sulèr has a counter, some only in season. In Talvero somebody is there every day of the year.

They sell tickets, print boarding passes, lend baby carriers and know which path is free of snow.

Outside the hours the info screens answer, or write to [info@talvero.example](mailto:info@talvero.example). You hear from us by the next morning.`,
    de: `
Jedes Dorf von Giavrina bis Plan Sulèr hat einen Schalter, manche nur in der Saison. In Talvero ist an jedem Tag des Jahres jemand da.

Dort gibt es Billette, ausgedruckte Bordkarten, Kindertragen zum Ausleihen und Auskunft, welcher Weg schneefrei ist.

Ausserhalb der Zeiten antworten die Infoscreens, oder Sie schreiben an [info@talvero.example](mailto:info@talvero.example). Bis am nächsten Morgen haben Sie Antwort.`,
  },
  {
    infoPageId: 'luggage',
    title: ['Luggage service', 'Gepäckservice'],
    motif: 'Railway station',
    en: `
Hand in your suitcase at your station two days ahead, and it waits in your hotel when you arrive. Skis, prams and folding bikes travel, too.

**On the way home** your host calls for the luggage; leave it at the reception by nine in the morning.

**During the holidays** a van carries bags from house to house for people who walk the valley from end to end.`,
    de: `
Geben Sie den Koffer zwei Tage vorher an Ihrem Bahnhof auf, und er wartet bei der Ankunft im Hotel. Auch Ski, Kinderwagen und Faltvelos reisen mit.

**Auf dem Heimweg** bestellen Ihre Gastgeber die Abholung; stellen Sie das Gepäck bis neun Uhr an die Réception.

**In den Ferien** bringt ein Wagen die Taschen von Haus zu Haus, für alle, die das Tal der Länge nach durchwandern.`,
  },
  {
    infoPageId: 'altitude',
    title: ['Well at 1800 metres', 'Gesund auf 1800 Metern'],
    motif: 'Doctor',
    en: `
Up here the air is thin and dry. Most people notice it for a day: light sleep, short breath on the stairs, thirst.

- Take the first day slowly and drink more than usual.
- Sun protection counts double on snow and water, also under clouds.
- Babies, people with heart trouble and divers fresh from the sea should ask a doctor before going above 2500 metres.

By the third day you will sleep like a marmot.`,
    de: `
Hier oben ist die Luft dünn und trocken. Die meisten merken es einen Tag lang: leichter Schlaf, kurzer Atem auf der Treppe, Durst.

- Den ersten Tag langsam angehen und mehr trinken als sonst.
- Sonnenschutz zählt auf Schnee und Wasser doppelt, auch unter Wolken.
- Babys, Herzkranke und Taucher frisch vom Meer fragen vor Ausflügen über 2500 Meter besser ärztlich nach.

Ab der dritten Nacht schlafen Sie wie ein Murmeltier.`,
  },
  {
    infoPageId: 'emergency',
    title: ['Emergency numbers', 'Notrufnummern'],
    motif: 'Doctor',
    en: `
- **[144](tel:144)** ambulance
- **[1414](tel:1414)** mountain rescue
- **[117](tel:117)** police
- **[118](tel:118)** fire brigade
- **[112](tel:112)** works in any network

Say where you are, what happened, how many are hurt, and stay on the line. The profile of this app shows your coordinates when you tap the map.

**For the helicopter:** both arms up like a Y means yes, we need help. One arm up, one down means no.`,
    de: `
- **[144](tel:144)** Sanität
- **[1414](tel:1414)** Bergrettung
- **[117](tel:117)** Polizei
- **[118](tel:118)** Feuerwehr
- **[112](tel:112)** geht in jedem Netz

Sagen Sie, wo Sie sind, was geschehen ist und wie viele verletzt sind, und bleiben Sie am Telefon.

**Für den Helikopter:** Beide Arme hoch wie ein Y heisst: ja, wir brauchen Hilfe. Ein Arm hoch, einer unten heisst: nein.`,
  },
  {
    infoPageId: 'drinking-water',
    title: ['Drink from the fountain', 'Aus dem Brunnen trinken'],
    motif: 'Fountain',
    en: `
The water in the village fountains is the same as in the taps: spring water, tested every month. Only where a sign says “Kein Trinkwasser” is it for the cows.

Talvero has a fountain with a difference. It tastes of iron and tingles on the tongue; people have come for it for three thousand years.

Fill your bottle, and leave the plastic in the shop.`,
    de: `
Aus den Dorfbrunnen fliesst dasselbe Wasser wie aus dem Hahn: Quellwasser, jeden Monat geprüft. Nur wo «Kein Trinkwasser» steht, ist es für die Kühe.

In Talvero steht ein besonderer Brunnen. Sein Wasser schmeckt nach Eisen und kitzelt auf der Zunge; dafür kommen die Leute seit dreitausend Jahren.

Füllen Sie Ihre Flasche, und lassen Sie das Plastik im Laden.`,
  },
  {
    infoPageId: 'track-pass',
    title: ['Cross-country pass', 'Loipenpass'],
    motif: 'Sport',
    en: `
One pass for all tracks between Giavrina and Plan Sulèr, by the day, week or season. Children under sixteen ski free.

You get it in the shop of this app, at the tourist offices and from the people in yellow jackets on the track.

The tracks are groomed from four in the morning. Classic skiers keep right, skaters have the middle, dogs have their own two tracks in Selvarun and Plan Sulèr.`,
    de: `
Ein Pass für alle Loipen zwischen Giavrina und Plan Sulèr, für einen Tag, eine Woche oder die Saison. Kinder unter sechzehn laufen gratis.

Es gibt ihn im Shop dieser App, bei den Tourist-Infos und bei den Leuten in den gelben Jacken auf der Loipe.

Präpariert wird ab vier Uhr früh. Klassisch läuft rechts, Skating in der Mitte, und Hunde haben in Selvarun und Plan Sulèr zwei eigene Spuren.`,
  },
  {
    infoPageId: 'avalanches',
    title: ['Off the slopes: avalanches', 'Abseits der Pisten: Lawinen'],
    motif: 'Sport',
    en: `
The bulletin appears at eight in the morning and five in the afternoon. Read it to the end; the level alone says little.

**Before you go:** transceiver, shovel and probe for each person, somebody who knows how to use them, and a plan for turning back.

**On the way:** steep slopes one by one, never two groups above each other.

**If in doubt**, take a guide. The office in Selvarun leaves every morning at half past seven.`,
    de: `
Das Bulletin erscheint um acht Uhr früh und um fünf Uhr abends. Lesen Sie es bis zum Schluss; die Stufe allein sagt wenig.

**Vor dem Start:** Suchgerät, Schaufel und Sonde für jede Person, jemand, der damit umgehen kann, und ein Plan fürs Umkehren.

**Unterwegs:** steile Hänge einzeln, nie zwei Gruppen übereinander.

**Im Zweifel** mit Bergführer. Das Büro in Selvarun startet jeden Morgen um halb acht.`,
  },
  {
    infoPageId: 'wildlife-refuges',
    title: ['Where the animals rest', 'Wo die Tiere ruhen'],
    motif: 'Natural Monument',
    en: `
A startled deer burns as much strength in two minutes of flight as in a whole winter’s night. That is why parts of the forest are closed from December to April.

The refuges are marked by yellow signs and shown on the map. Marked paths through them may be used; dogs stay on the lead.

At dusk sit on the edge of Blais Tschierv and wait. The animals come to you.`,
    de: `
Ein aufgeschreckter Hirsch verbraucht in zwei Minuten Flucht so viel Kraft wie sonst in einer ganzen Winternacht. Darum sind Teile des Waldes von Dezember bis April gesperrt.

Die Ruhezonen sind mit gelben Tafeln markiert und auf der Karte eingezeichnet. Markierte Wege darf man benutzen; Hunde bleiben an der Leine.

Setzen Sie sich in der Dämmerung an den Rand der Blais Tschierv und warten Sie. Die Tiere kommen zu Ihnen.`,
  },
  {
    infoPageId: 'drones',
    title: ['Flying drones', 'Drohnen fliegen'],
    motif: 'Natural Monument',
    en: `
Not over the reserve, the wildlife refuges, the airfield and people’s terraces. Everywhere else keep the drone in sight and below 120 metres.

Bearded vultures think of drones as rivals and attack. If one circles, land.

On the frozen lakes flying is forbidden during races.`,
    de: `
Nicht über dem Schutzgebiet, den Wildruhezonen, dem Flugplatz und fremden Terrassen. Sonst überall in Sichtweite und unter 120 Metern.

Bartgeier halten Drohnen für Rivalen und greifen an. Kreist einer, landen Sie.

Auf den gefrorenen Seen ist Fliegen während der Rennen verboten.`,
  },
  {
    infoPageId: 'camping',
    title: ['Tents, vans and the night sky', 'Zelte, Busse und der Sternenhimmel'],
    motif: 'Forest',
    en: `
Sleep in tents and vans on the campsites: Arvetta by the lake, Crestavel in the larches, Plan Sulèr by the river, the last one in winter, too.

Wild camping is forbidden below the tree line. Above it a single night in a small tent is tolerated: late up, early down, nothing left behind. Never in the reserve.

Car parks are closed to sleepers from ten until six.`,
    de: `
In Zelt und Bus schläft man auf den Campingplätzen: in Arvetta am See, in Crestavel unter Lärchen, in Plan Sulèr am Fluss, dort auch im Winter.

Wild zelten ist unterhalb der Waldgrenze verboten. Darüber wird eine einzelne Nacht im kleinen Zelt geduldet: spät auf, früh ab, nichts zurücklassen. Nie im Schutzgebiet.

Auf Parkplätzen ist Übernachten von zehn bis sechs Uhr nicht erlaubt.`,
  },
  {
    infoPageId: 'wifi',
    title: ['WiFi', 'WLAN'],
    en: `
The network **Talvero-Gast** is free in all stations, mountain railways and village squares. No password, no form; after two hours you simply connect again.

In the side valleys there is no reception at all. Open the map and your tickets before you set off: this app keeps them.`,
    de: `
Das Netz **Talvero-Gast** ist in allen Bahnhöfen, Bergbahnen und auf den Dorfplätzen gratis. Kein Passwort, kein Formular; nach zwei Stunden verbindet man sich einfach neu.

In den Seitentälern gibt es gar keinen Empfang. Öffnen Sie Karte und Billette vor dem Start: Die App behält sie.`,
  },
  {
    infoPageId: 'money',
    title: ['Money and tips', 'Geld und Trinkgeld'],
    motif: 'Banks & Asset Management',
    en: `
You pay in Swiss francs. Cards work nearly everywhere; alpine dairies and farm shops like coins. Euro notes are taken, change comes in francs.

Service is included. If you were happy, round up to the next five.

Cash machines stand in Talvero, Punt Marola, Selvarun and Giavrina.`,
    de: `
Bezahlt wird in Franken. Karten gehen fast überall; Alpkäsereien und Hofläden mögen Münzen. Euronoten werden angenommen, das Rückgeld ist in Franken.

Der Service ist inbegriffen. Wer zufrieden war, rundet auf den nächsten Fünfer auf.

Bankomaten stehen in Talvero, Punt Marola, Selvarun und Giavrina.`,
  },
  {
    infoPageId: 'romansh',
    title: ['Five words of Romansh', 'Fünf Wörter Romanisch'],
    motif: 'Library',
    en: `
The valley speaks Romansh at home, German at work and Italian with the builders. People will answer you in English, but try:

- **Allegra** – hello, at any time of day
- **Grazia fich** – thank you very much
- **Bun appetit** – you know this one
- **Viva** – cheers
- **A revair** – goodbye

Signposts help, too: *lej* is a lake, *piz* a peak, *fuorcla* a pass, *chamanna* a hut and *god* a forest.`,
    de: `
Im Tal spricht man zu Hause Romanisch, bei der Arbeit Deutsch und auf dem Bau Italienisch. Auf Deutsch antworten alle, aber versuchen Sie es:

- **Allegra** – Grüezi, zu jeder Tageszeit
- **Grazia fich** – vielen Dank
- **Bun appetit** – en Guete
- **Viva** – Prost
- **A revair** – auf Wiedersehen

Auch die Wegweiser helfen: *Lej* ist ein See, *Piz* ein Gipfel, *Fuorcla* ein Pass, *Chamanna* eine Hütte und *God* ein Wald.`,
  },
  {
    infoPageId: 'ice-safety',
    title: ['On frozen lakes', 'Auf gefrorenen Seen'],
    motif: 'Lake',
    en: `
Black ice is a wonder that lasts a few days. Enter only areas that are marked as open; the ice masters measure the thickness every morning.

❄️ **Green flag:** open. **Red flag:** closed, even if it looks solid.

Keep away from inlets and outlets. Carry ice picks around your neck, and let somebody know that you are out.

The singing of the ice is harmless. A crack that runs under your feet is, too, mostly.`,
    de: `
Schwarzeis ist ein Wunder, das ein paar Tage dauert. Betreten Sie nur Flächen, die offen markiert sind; die Eismeister messen jeden Morgen die Dicke.

❄️ **Grüne Fahne:** offen. **Rote Fahne:** gesperrt, auch wenn es fest aussieht.

Zuflüsse und Abflüsse meiden. Eiskrallen um den Hals tragen und jemandem sagen, dass man draussen ist.

Das Singen des Eises ist harmlos. Ein Riss, der unter den Füssen durchläuft, meistens auch.`,
  },
  {
    infoPageId: 'mushrooms',
    title: ['Mushrooms and berries', 'Pilze und Beeren'],
    motif: 'Forest',
    en: `
Two kilos of mushrooms a person and day, and none on the first ten days of each month: the forest needs a break as well.

The mushroom inspector in Punt Marola looks at your basket free of charge, in August and September from five to six.

Berries may be picked by hand, as many as you can eat. Blueberries ripen from the tenth of August on Muot Grond.`,
    de: `
Zwei Kilo Pilze pro Person und Tag, und keine an den ersten zehn Tagen im Monat: Auch der Wald braucht Pause.

Die Pilzkontrolle in Punt Marola schaut Ihren Korb gratis an, im August und September von fünf bis sechs Uhr.

Beeren darf man von Hand pflücken, so viele man essen kann. Auf dem Muot Grond sind die Heidelbeeren ab dem zehnten August reif.`,
  },
  {
    infoPageId: 'fishing',
    title: ['Fishing', 'Fischen'],
    motif: 'Lake',
    en: `
The season runs from May to the middle of October, on the mountain lakes from June. Day permits are sold by the municipalities and tourist offices; bring your certificate of competence or take the two-hour course in Arvetta.

Arctic char under 25 and trout under 24 centimetres go back into the water. Live bait is not allowed.`,
    de: `
Die Saison dauert von Mai bis Mitte Oktober, an den Bergseen ab Juni. Tagespatente verkaufen die Gemeinden und die Tourist-Infos; bringen Sie den Sachkundenachweis mit oder besuchen Sie den Zweistundenkurs in Arvetta.

Saiblinge unter 25 und Forellen unter 24 Zentimetern gehen zurück ins Wasser. Lebende Köder sind nicht erlaubt.`,
  },
  {
    infoPageId: 'recycling',
    title: ['Where does the rubbish go?', 'Wohin mit dem Abfall?'],
    motif: 'Waste disposal',
    en: `
Household rubbish goes into the red bags of the valley. Shops sell them singly; in hotels the house takes care of it.

Glass, tins, PET and batteries go to the collection points, on weekdays until eight in the evening. The bottles are loud.

Please put nothing beside the bins. Foxes open every bag, and the bears over the pass have heard of it.`,
    de: `
Kehricht kommt in die roten Säcke des Tals. Läden verkaufen sie einzeln; im Hotel kümmert sich das Haus darum.

Glas, Dosen, PET und Batterien gehören in die Sammelstellen, werktags bis acht Uhr abends. Flaschen sind laut.

Bitte nichts neben die Tonnen stellen. Füchse öffnen jeden Sack, und die Bären hinter dem Pass haben davon gehört.`,
  },
  {
    infoPageId: 'mountain-railways',
    title: ['Mountain railways in summer', 'Bergbahnen im Sommer'],
    motif: 'Cable car',
    en: `
**Corn Furà**, by cable car from Crestavel: glacier, snow and a view to the south.

**Plaun Alba**, by funicular from Talvero: water playground and bike trails.

**Muot Sarnura**, by funicular from Punt Marola: sunset with a glass in your hand.

**Plaun Curtins**, by chairlift from Fuornera: thyme, bells, easy walks.

With the guest card all four are included from the second night on. Bikes need a ticket of their own.`,
    de: `
**Corn Furà**, mit der Seilbahn ab Crestavel: Gletscher, Schnee und Blick nach Süden.

**Plaun Alba**, mit der Standseilbahn ab Talvero: Wasserspielplatz und Biketrails.

**Muot Sarnura**, mit der Standseilbahn ab Punt Marola: Sonnenuntergang mit einem Glas in der Hand.

**Plaun Curtins**, mit dem Sessellift ab Fuornera: Thymian, Glocken, leichte Wege.

Mit der Gästekarte sind alle vier ab der zweiten Nacht inbegriffen. Velos brauchen ein eigenes Billett.`,
  },
  {
    infoPageId: 'stargazing',
    title: ['Stars', 'Sterne'],
    motif: 'Natural Monument',
    en: `
Plan Sulèr switches off its street lamps at eleven, the other villages at midnight. Ten minutes later your eyes see three thousand stars.

Best seats: the river meadow in Ardüna, the bench on Motta Sulagl, and the terrace of Chamanna Valdresch.

Bring a blanket and leave the torch in your pocket, or use red light.`,
    de: `
Plan Sulèr löscht die Strassenlampen um elf, die anderen Dörfer um Mitternacht. Zehn Minuten später sehen Ihre Augen dreitausend Sterne.

Die besten Plätze: die Flusswiese in Ardüna, die Bank auf der Motta Sulagl und die Terrasse der Chamanna Valdresch.

Nehmen Sie eine Decke mit und lassen Sie die Lampe in der Tasche, oder brauchen Sie rotes Licht.`,
  },
  {
    infoPageId: 'cattle',
    title: ['Cows have right of way', 'Kühe haben Vortritt'],
    motif: 'Natural Monument',
    en: `
Mother cows protect their calves. Walk past calmly, keep twenty metres away, do not stroke anything with eyelashes.

If a cow lowers its head: stand still, then go back slowly without turning round. With a dog, let go of the lead; the dog is faster than you.

Close every gate behind you.`,
    de: `
Mutterkühe beschützen ihre Kälber. Ruhig vorbeigehen, zwanzig Meter Abstand halten, nichts mit Wimpern streicheln.

Senkt eine Kuh den Kopf: stehen bleiben, dann langsam rückwärts gehen. Den Hund von der Leine lassen; er ist schneller als Sie.

Jedes Gatter hinter sich schliessen.`,
  },
  {
    infoPageId: 'e-bike',
    title: ['Charging electric bikes', 'E-Bikes laden'],
    motif: 'Sport',
    en: `
There is a blue box with sockets at every valley station and at fourteen huts and inns. Charging is free while you eat.

Bring your own cable. For the common plugs the bike shops lend one against a deposit.

Batteries dislike cold: below five degrees they last a third less long.`,
    de: `
Eine blaue Box mit Steckdosen steht bei jeder Talstation und bei vierzehn Hütten und Gasthäusern. Laden ist gratis, solange Sie essen.

Bringen Sie Ihr Kabel mit. Für die gängigen Stecker leihen die Bikeläden eines gegen Depot.

Akkus mögen keine Kälte: Unter fünf Grad halten sie einen Drittel weniger lang.`,
  },
  {
    infoPageId: 'swimming',
    title: ['Swimming in mountain lakes', 'Baden in Bergseen'],
    motif: 'Lake',
    en: `
In August the lakes in the valley reach sixteen degrees, Lej Sarün eleven. Go in slowly, stay near the shore, and never after a big lunch.

**Lidos** with lawn and changing rooms: Talvero, Crestavel, Arvetta. **Warm water:** the open-air pool in Tschanova has 26 degrees, whatever the sky says.

Please use sun cream after the swim, not before. Fish do not need it.`,
    de: `
Im August erreichen die Talseen sechzehn Grad, der Lej Sarün elf. Langsam hineingehen, in Ufernähe bleiben und nie nach dem grossen Mittagessen.

**Strandbäder** mit Wiese und Kabinen: Talvero, Crestavel, Arvetta. **Warm** ist es im Freibad Tschanova: 26 Grad, was immer der Himmel meint.

Sonnencreme bitte nach dem Bad auftragen, nicht davor. Fische brauchen keine.`,
  },
  {
    infoPageId: 'off-season',
    title: ['Between the seasons', 'Zwischen den Saisons'],
    motif: 'Historic part of the village',
    en: `
In May and November the valley takes a breath. Some railways are being serviced, some hotels paint their shutters.

**Always open:** the baths in Talvero, the museums in Punt Marola and Vezzalia, the bakeries.

**Better than in season:** free tables, quiet paths below 1900 metres, larches in gold until the first snow, crocuses behind the last.`,
    de: `
Im Mai und im November holt das Tal Luft. Einige Bahnen sind in Revision, einige Hotels streichen ihre Läden.

**Immer offen:** das Bad in Talvero, die Museen in Punt Marola und Vezzalia, die Bäckereien.

**Besser als in der Saison:** freie Tische, stille Wege unter 1900 Metern, goldene Lärchen bis zum ersten Schnee und Krokusse hinter dem letzten.`,
  },
  {
    infoPageId: 'app-help',
    title: ['Tips for this app', 'Tipps zu dieser App'],
    motif: 'Info point',
    en: `
- Tap the heart to keep a place. Your favourites stay when you are without reception.
- Search for a mood as well as a name: *view*, *soup*, *quiet*.
- In the map, two fingers turn the valley.
- Something wrong or missing? Send us a line under feedback in your profile. A person reads it.`,
    de: `
- Tippen Sie auf das Herz, um einen Ort zu behalten. Favoriten bleiben auch ohne Empfang.
- Suchen Sie nicht nur Namen, sondern auch Stimmungen: *Aussicht*, *Suppe*, *ruhig*.
- Auf der Karte drehen zwei Finger das Tal.
- Etwas falsch oder vergessen? Schreiben Sie uns im Profil unter Feedback. Ein Mensch liest es.`,
  },
  {
    infoPageId: 'guestcard-terms',
    title: ['Guest card: terms', 'Gästekarte: Bedingungen'],
    hideFromSearch: true,
    en: `
The card is personal and valid from the day of arrival to the day of departure. Show it together with an official document on request.

It cannot be exchanged for money. If a railway stands still because of wind, the card does not make it move, but the staff will tell you what does.

Questions? [Frequently asked](talvero://explore/info/guestcard-faq)`,
    de: `
Die Karte ist persönlich und gilt vom Anreise- bis zum Abreisetag. Auf Verlangen zusammen mit einem amtlichen Ausweis zeigen.

Sie lässt sich nicht gegen Geld eintauschen. Steht eine Bahn wegen Wind still, bringt auch die Karte sie nicht in Gang, aber das Personal weiss, was sonst fährt.

Fragen? [Häufig gestellt](talvero://explore/info/guestcard-faq)`,
  },
  {
    infoPageId: 'winter-driving',
    title: ['Driving in winter', 'Autofahren im Winter'],
    motif: 'Garage / Car',
    en: `
The village streets are cleared from five in the morning but stay white: salt would harm the larches.

Winter tyres are a must, chains on the pass when the blue sign says so. You can hire them in Selvarun.

Parked on the street? Between two and six at night the snow plough needs the space, and it is larger than your car.`,
    de: `
Die Dorfstrassen werden ab fünf Uhr geräumt, bleiben aber weiss: Salz würde den Lärchen schaden.

Winterreifen sind Pflicht, Ketten auf dem Pass dann, wenn die blaue Tafel es sagt. In Selvarun kann man sie mieten.

Auf der Strasse parkiert? Zwischen zwei und sechs Uhr nachts braucht der Schneepflug den Platz, und er ist grösser als Ihr Auto.`,
  },
  {
    // An old page that never got a key; it is found by its record alone.
    title: ['Greetings from the valley', 'Gruss aus dem Tal'],
    motif: 'Souvenirs & Gifts',
    en: `
Postcards cost two francs with the stamp. The yellow boxes are emptied at five; in Plan Sulèr the postwoman waits if she sees you running.`,
    de: `
Postkarten kosten zwei Franken, Marke inbegriffen. Die gelben Kästen werden um fünf geleert; in Plan Sulèr wartet die Pöstlerin, wenn sie Sie rennen sieht.`,
  },
]
