/*
 * Holds the valley-wide information pages as plain data: nothing is computed here, and the one
 * export is the list itself. A page joins a bilingual title to two Markdown bodies, one in each
 * language, with an optional key, picture motif and search flag. The pages are tied together by
 * their text, since some bodies link to other pages by key and several repeat the same rule or
 * number. A change to one page can therefore call for a change in another, and nearly always in
 * both languages.
 */
import type { Texts } from '../records/texts'

/** A page about the whole valley. */
interface Guide {
  /**
   * The stable key of the page, in lower case with hyphens. Links inside the bodies end in this
   * key: guestcard-faq points to tourist-offices, arrival to luggage, and guestcard-terms back to
   * guestcard-faq. The compiler sees those links as mere text, so renaming a key means searching
   * both the English and the German bodies for it. Keys should stay distinct, which the type does
   * not enforce. The field is optional because the last entry has none, so code that reads it must
   * allow for undefined.
   */
  infoPageId?: string
  /**
   * English first, German second, the same order in which the finder in content/idOf.ts takes its
   * English text from a pair. The order carries the language, as nothing else marks it: swapping
   * the two would still compile and show the wrong one. Both are given even where they are equal,
   * as in "Camping".
   */
  title: Texts
  /** The category whose sign stands in the header picture. */
  motif?: string
  /**
   * Set to true on guestcard-terms and left out everywhere else, so a missing value has to be read
   * as false. The flag removes nothing by itself: the page stays in the exported list, and code
   * that builds a search from the list has to test it.
   */
  hideFromSearch?: boolean
  /**
   * Markdown in a template literal. The text begins right after the opening backtick with a line
   * break, so each body starts with one. Lines stand at the margin because indentation would
   * become part of the string, and four spaces can turn a paragraph into a code block. The blank
   * line above a --- rule matters too: directly under text, the dashes would make that text a
   * heading. Telephone links hold the number twice, with spaces to read and without them to dial,
   * and both must agree. A literal backtick or a dollar sign before a brace would need escaping.
   */
  en: string
  de: string
}

/**
 * Some facts stand on more than one page and must be changed together. The fire brigade's number
 * is in fire-ban and in emergency, the free ride up Corn Furà in guestcard-faq and in
 * mountain-railways, and the rule to keep dogs on the lead in the refuges in dogs and in
 * wildlife-refuges. The German bodies follow the English ones in content but not word for word:
 * romansh tells English readers that they can speak English with everybody, and German readers
 * that everybody understands German. Since the last entry has no key, an index by infoPageId
 * cannot cover the whole list.
 */
export const guides: Guide[] = [
  {
    infoPageId: 'guestcard-faq',
    title: ['Guest card: questions and answers', 'Gästekarte: Fragen und Antworten'],
    motif: 'Pass',
    en: `
**Who gets a guest card?** Everybody who spends at least one night in a hotel, a holiday flat or on a campsite in the valley.

**Where do I get the code?** From your host, on the registration slip or by e-mail. Enter it under guest cards in your profile.

**What is included?** All buses, until the last one at about midnight, and one ride up Corn Furà. Baths and museums cost less.

**How do I show it?** On the bus one look at the card is enough. At partners you open the offer and show its code.

**Do my children need a card of their own?** No. Enter them when you activate yours, and it counts for them, too.

**My code does not work.** Ask at the reception or in any [tourist office](talvero://explore/info/tourist-offices).

**Does the card work on the day I leave?** Yes, until midnight.`,
    de: `
**Wer bekommt eine Gästekarte?** Alle, die mindestens eine Nacht in einem Hotel, einer Ferienwohnung oder auf einem Campingplatz im Tal verbringen.

**Woher kommt der Code?** Von deinen Gastgebern, auf dem Meldeschein oder per E-Mail. Gib ihn im Profil unter Gästekarten ein.

**Was ist dabei?** Alle Busse, bis zum letzten gegen Mitternacht, und eine Fahrt auf den Corn Furà. Bäder und Museen kosten weniger.

**Wie zeige ich sie?** Im Bus genügt ein Blick auf die Karte. Bei Partnern öffnest du das Angebot und zeigst den Code.

**Brauchen meine Kinder eine eigene Karte?** Nein. Gib sie beim Aktivieren an, dann gilt deine auch für sie.

**Mein Code geht nicht.** Frag an der Réception oder in einer [Tourist-Info](talvero://explore/info/tourist-offices).

**Gilt die Karte am Abreisetag?** Ja, bis Mitternacht.`,
  },
  {
    infoPageId: 'arrival',
    title: ['Getting here', 'Anreise'],
    motif: 'Railway station',
    en: `
## By train
The line climbs through nineteen tunnels to Punt Marola; the best view is on the right. There you change to Talvero or Selvarun, and the trains wait for each other.

### To the villages by the lakes
Crestavel, Arvetta and Giavrina have no railway. A bus leaves Talvero every half hour.

## By car
From the north over the pass, which is open all year and closed for an hour or two after heavy snowfall. From the south by way of Giavrina. Carry chains from November to April.

---

Your suitcase can travel by itself: [luggage service](talvero://explore/info/luggage)`,
    de: `
## Mit der Bahn
Die Strecke steigt durch neunzehn Tunnel bis Punt Marola; die beste Aussicht hast du rechts. Dort steigst du nach Talvero oder Selvarun um, und die Züge warten aufeinander.

### In die Dörfer an den Seen
Nach Crestavel, Arvetta und Giavrina fährt keine Bahn. Ab Talvero fährt jede halbe Stunde ein Bus.

## Mit dem Auto
Von Norden über den Pass, der ganzjährig offen und nach starkem Schneefall für ein, zwei Stunden gesperrt ist. Von Süden über Giavrina. Von November bis April Ketten mitnehmen.

---

Der Koffer kann allein reisen: [Gepäckservice](talvero://explore/info/luggage)`,
  },
  {
    infoPageId: 'dogs',
    title: ['Holidays with a dog', 'Ferien mit Hund'],
    motif: 'Pet Supplies',
    en: `
Dogs may travel on trains, buses and most mountain railways; a day ticket for them costs five francs.

- **Not in the reserve**, not even on the lead.
- **On the lead** in the wildlife refuges, in the forest from April to July, and wherever cattle graze.
- **Herd dogs** guard some flocks. Stop, stay calm and walk around them at a distance.
- **Bags** hang in green boxes at the end of every village.
- **In winter** rinse the road salt off the paws.`,
    de: `
Hunde dürfen in Zügen, Bussen und den meisten Bergbahnen mitfahren; ihre Tageskarte kostet fünf Franken.

- **Ins Schutzgebiet** dürfen sie nicht, auch nicht an der Leine.
- **An die Leine** gehören sie in den Wildruhezonen, im Wald von April bis Juli und überall, wo Vieh weidet.
- **Herdenschutzhunde** bewachen manche Schafe. Bleib stehen, sei ruhig und geh mit Abstand vorbei.
- **Säckli** hängen in grünen Kästen an jedem Dorfausgang.
- **Im Winter** spülst du den Pfoten das Streusalz ab.`,
  },
  {
    infoPageId: 'fire-ban',
    title: ['Fires and fire bans', 'Feuer und Feuerverbot'],
    motif: 'Fireplace',
    en: `
You may light fires at the marked fireplaces; most have a grate and dry wood. Elsewhere only on bare ground and fifty metres from the forest.

🔥 **When it is dry** the authorities forbid open fires, at times overnight. The ban then holds for marked fireplaces and fireworks, too. Signs stand at the car parks and stations.

Before you leave, pour water over the embers until nothing hisses.

Fire in the forest? Call the fire brigade: [+41 00 000 01 18](tel:+41000000118)`,
    de: `
Feuer sind an den markierten Feuerstellen erlaubt; die meisten haben einen Rost und trockenes Holz. Sonst nur auf nacktem Boden und fünfzig Meter vom Wald entfernt.

🔥 **Bei Trockenheit** verbieten die Behörden offenes Feuer, manchmal von einem Tag auf den anderen. Das Verbot gilt dann auch für Feuerstellen und Feuerwerk. Tafeln stehen an Parkplätzen und Bahnhöfen.

Giess vor dem Gehen Wasser über die Glut, bis nichts mehr zischt.

Feuer im Wald? Ruf die Feuerwehr: [+41 00 000 01 18](tel:+41000000118)`,
  },
  {
    infoPageId: 'accessibility',
    title: ['The valley without barriers', 'Das Tal ohne Hindernisse'],
    motif: 'Public facilities',
    en: `
**Getting around.** All trains and buses have low floors. If you need help to get on, call the day before.

**On the mountain.** The funiculars to Plaun Alba and Muot Sarnura take wheelchairs; the paths from both stations are firm and nearly level for a kilometre.

**By the lake.** The shore path at Talvero has no steps on all its four kilometres. The lido lends two beach wheelchairs free of charge.

**Skiing.** The ski school in Talvero teaches on monoskis.

Public toilets with a wide cabin say so in their description.`,
    de: `
**Unterwegs.** Alle Züge und Busse haben Niederflur. Brauchst du Hilfe beim Einsteigen, ruf am Vortag an.

**Auf dem Berg.** Die Standseilbahnen auf den Plaun Alba und den Muot Sarnura nehmen Rollstühle mit; die Wege ab beiden Stationen sind fest und einen Kilometer lang fast eben.

**Am See.** Der Uferweg in Talvero hat auf vier Kilometern keine einzige Stufe. Im Strandbad gibt es zwei Strandrollstühle gratis zum Ausleihen.

**Ski fahren.** Die Skischule in Talvero unterrichtet auf dem Monoski.

Öffentliche WCs mit rollstuhlgängiger Kabine erkennst du an der Beschreibung.`,
  },
  {
    infoPageId: 'lost-property',
    title: ['Lost something?', 'Etwas verloren?'],
    motif: 'Public facilities',
    en: `
1. **On the train or bus:** tell the staff or call the station in Punt Marola. Most things travel to the last stop and back.
2. **On the slope:** ask at the valley station in the evening.
3. **In a village:** the lost property office keeps finds for three months.

It helps to write your telephone number on your skis and in your child’s jacket.`,
    de: `
1. **Im Zug oder Bus:** Sag es dem Personal oder ruf den Bahnhof Punt Marola an. Das meiste fährt bis zur Endstation und zurück.
2. **Auf der Piste:** Frag am Abend an der Talstation.
3. **Im Dorf:** Das Fundbüro bewahrt Fundsachen drei Monate auf.

Es hilft, wenn deine Telefonnummer auf den Ski und in der Jacke deines Kindes steht.`,
  },
  {
    infoPageId: 'tourist-offices',
    title: ['Tourist offices', 'Tourist-Infos'],
    motif: 'Info point',
    en: `
Every village from Giavrina to Plan Sulèr has a tourist office, some of them only in season. In Talvero somebody is there every day of the year.

You get tickets, maps and guest cards there, and advice on which path is free of snow.

Outside the hours write to [info@talvero.example](mailto:info@talvero.example). You have an answer by the next morning.`,
    de: `
Jedes Dorf von Giavrina bis Plan Sulèr hat eine Tourist-Info, manche nur in der Saison. In Talvero ist an jedem Tag des Jahres jemand da.

Dort bekommst du Billette, Karten und die Gästekarte und erfährst, welcher Weg schneefrei ist.

Ausserhalb der Zeiten schreibst du an [info@talvero.example](mailto:info@talvero.example). Bis am nächsten Morgen hast du eine Antwort.`,
  },
  {
    infoPageId: 'luggage',
    title: ['Luggage service', 'Gepäckservice'],
    motif: 'Railway station',
    en: `
Hand in your suitcase at your station two days before you travel, and it is in your hotel when you arrive. Skis, prams and folding bikes travel, too.

**On the way home** your host orders the collection. Leave your luggage at the reception by nine in the morning.

**During your holidays** a van takes bags from house to house, for everybody who hikes through the whole valley.`,
    de: `
Gib deinen Koffer zwei Tage vor der Reise an deinem Bahnhof auf, und er steht bei der Ankunft im Hotel. Auch Ski, Kinderwagen und Faltvelos reisen mit.

**Auf dem Heimweg** bestellen deine Gastgeber die Abholung. Stell das Gepäck bis neun Uhr an die Réception.

**In den Ferien** bringt ein Wagen die Taschen von Haus zu Haus, für alle, die das ganze Tal durchwandern.`,
  },
  {
    infoPageId: 'altitude',
    title: ['Well at 1800 metres', 'Gesund auf 1800 Metern'],
    motif: 'Doctor',
    en: `
The air is thin and dry up here. Most people notice it for a day: light sleep, short breath on the stairs, thirst.

- Take it easy on the first day and drink more than usual.
- Use sun cream, also under clouds; snow and water double the effect of the sun.
- Ask a doctor before you go above 2500 metres with a baby or with a weak heart.

By the third night most guests sleep very well.`,
    de: `
Hier oben ist die Luft dünn und trocken. Die meisten merken es einen Tag lang: leichter Schlaf, kurzer Atem auf der Treppe, Durst.

- Lass es am ersten Tag ruhig angehen und trink mehr als sonst.
- Nimm Sonnencreme, auch unter Wolken; Schnee und Wasser verdoppeln die Wirkung der Sonne.
- Frag deine Ärztin, bevor du mit einem Baby oder mit schwachem Herzen über 2500 Meter gehst.

Ab der dritten Nacht schlafen die meisten Gäste sehr gut.`,
  },
  {
    infoPageId: 'emergency',
    title: ['Emergency numbers', 'Notrufnummern'],
    motif: 'Doctor',
    en: `
- Ambulance: [+41 00 000 01 44](tel:+41000000144)
- Mountain rescue: [+41 00 000 14 14](tel:+41000001414)
- Police: [+41 00 000 01 17](tel:+41000000117)
- Fire brigade: [+41 00 000 01 18](tel:+41000000118)

**Hospital:** in Talvero, day and night. The bus stops at the door (“Talvero, Spital”).

Say where you are, what happened and how many people are hurt, and stay on the line.

**For the helicopter:** both arms up like a Y means that you need help. One arm up and one down means that you do not.`,
    de: `
- Sanität: [+41 00 000 01 44](tel:+41000000144)
- Bergrettung: [+41 00 000 14 14](tel:+41000001414)
- Polizei: [+41 00 000 01 17](tel:+41000000117)
- Feuerwehr: [+41 00 000 01 18](tel:+41000000118)

**Spital:** in Talvero, Tag und Nacht. Der Bus hält vor der Tür («Talvero, Spital»).

Sag, wo du bist, was geschehen ist und wie viele verletzt sind, und bleib am Telefon.

**Für den Helikopter:** Beide Arme hoch wie ein Y heisst, dass du Hilfe brauchst. Ein Arm hoch und einer unten heisst, dass du keine brauchst.`,
  },
  {
    infoPageId: 'drinking-water',
    title: ['Drink from the fountain', 'Aus dem Brunnen trinken'],
    motif: 'Fountain',
    en: `
The village fountains have the same water as the taps: spring water, tested every month. Where a sign says “Kein Trinkwasser”, it is for the cows.

One fountain in Talvero is different. Its water tastes of iron and tingles on the tongue; people have come for it for three thousand years.`,
    de: `
Aus den Dorfbrunnen fliesst dasselbe Wasser wie aus dem Hahn: Quellwasser, jeden Monat geprüft. Wo «Kein Trinkwasser» steht, ist es für die Kühe.

Ein Brunnen in Talvero ist anders. Sein Wasser schmeckt nach Eisen und kitzelt auf der Zunge; dafür kommen die Leute seit dreitausend Jahren.`,
  },
  {
    infoPageId: 'track-pass',
    title: ['Cross-country pass', 'Loipenpass'],
    motif: 'Sport',
    en: `
One pass is valid on all tracks between Giavrina and Plan Sulèr, for a day, a week or the season. Children under sixteen ski free.

You get it in the shop of this app, in the tourist offices and from the staff on the track.

The tracks are groomed from four in the morning. Dogs have a track of their own in Selvarun and in Plan Sulèr.`,
    de: `
Ein Pass gilt auf allen Loipen zwischen Giavrina und Plan Sulèr, für einen Tag, eine Woche oder die Saison. Kinder unter sechzehn laufen gratis.

Du bekommst ihn im Shop dieser App, in den Tourist-Infos und beim Personal auf der Loipe.

Präpariert wird ab vier Uhr früh. Für Hunde gibt es in Selvarun und in Plan Sulèr eine eigene Spur.`,
  },
  {
    infoPageId: 'avalanches',
    title: ['Off the slopes: avalanches', 'Abseits der Pisten: Lawinen'],
    motif: 'Sport',
    en: `
The bulletin appears at eight in the morning and at five in the afternoon. Read all of it; the level alone says little.

**Before you go:** a transceiver, a shovel and a probe for each person, and somebody who knows how to use them.

**On the way:** cross steep slopes one by one.

**If in doubt**, go with a guide. The office in Selvarun leads tours every morning.`,
    de: `
Das Bulletin erscheint um acht Uhr früh und um fünf Uhr nachmittags. Lies es ganz; die Stufe allein sagt wenig.

**Vor dem Start:** Suchgerät, Schaufel und Sonde für jede Person, und jemand, der damit umgehen kann.

**Unterwegs:** Steile Hänge quert ihr einzeln.

**Im Zweifel** gehst du mit einem Bergführer. Das Büro in Selvarun bietet jeden Morgen Touren an.`,
  },
  {
    infoPageId: 'wildlife-refuges',
    title: ['Where the animals rest', 'Wo die Tiere ruhen'],
    motif: 'Natural Monument',
    en: `
In winter animals live on their reserves. When a deer has to flee, it loses strength that it needs until spring. That is why parts of the forest are closed from December to April.

The refuges are marked by yellow signs. You may use the marked paths through them, with your dog on the lead.

At dusk the chances to see deer are good at the edge of Blais Tschierv.`,
    de: `
Im Winter leben die Tiere von ihren Reserven. Muss ein Hirsch fliehen, verliert er Kraft, die er bis zum Frühling braucht. Darum sind Teile des Waldes von Dezember bis April gesperrt.

Die Ruhezonen sind mit gelben Tafeln markiert. Die markierten Wege darfst du benutzen, mit dem Hund an der Leine.

In der Dämmerung siehst du am Rand der Blais Tschierv oft Hirsche.`,
  },
  {
    infoPageId: 'drones',
    title: ['Flying drones', 'Drohnen fliegen'],
    motif: 'Natural Monument',
    en: `
Drones are not allowed over the reserve, the wildlife refuges, the airfield and groups of people. Everywhere else keep yours in sight and below 120 metres.

Land when a bird of prey comes close. Bearded vultures attack drones.`,
    de: `
Über dem Schutzgebiet, den Wildruhezonen, dem Flugplatz und über Menschenansammlungen sind Drohnen verboten. Sonst bleibst du in Sichtweite und unter 120 Metern.

Lande, wenn ein Greifvogel näher kommt. Bartgeier greifen Drohnen an.`,
  },
  {
    infoPageId: 'camping',
    title: ['Camping', 'Camping'],
    motif: 'Forest',
    en: `
There are three campsites: in Arvetta by the lake, in Crestavel under larches and in Plan Sulèr by the river. The last one is open in winter, too.

Elsewhere camping is forbidden below the tree line. Above it a single night in a small tent is tolerated, but never in the reserve.

You may not sleep in your car or van on car parks.`,
    de: `
Es gibt drei Campingplätze: in Arvetta am See, in Crestavel unter Lärchen und in Plan Sulèr am Fluss. Der letzte ist auch im Winter offen.

Sonst ist Zelten unterhalb der Waldgrenze verboten. Darüber wird eine einzelne Nacht im kleinen Zelt geduldet, aber nie im Schutzgebiet.

Auf Parkplätzen darfst du nicht im Auto oder Bus übernachten.`,
  },
  {
    infoPageId: 'wifi',
    title: ['Wi-Fi', 'WLAN'],
    en: `
The network **Talvero-Gast** is free in all stations and on the village squares. There is no password; after two hours you connect again.

In the side valleys there is no reception. Open your tickets before you set off.`,
    de: `
Das Netz **Talvero-Gast** ist in allen Bahnhöfen und auf den Dorfplätzen gratis. Es gibt kein Passwort; nach zwei Stunden verbindest du dich neu.

In den Seitentälern hast du keinen Empfang. Öffne deine Billette, bevor du losgehst.`,
  },
  {
    infoPageId: 'money',
    title: ['Money and tips', 'Geld und Trinkgeld'],
    motif: 'Banks & Asset Management',
    en: `
You pay in Swiss francs. Cards work nearly everywhere, but on the alps and in farm shops you need cash.

Service is included. If you were happy, round up.

There are cash machines in most villages; search for *bank*.`,
    de: `
Du bezahlst in Franken. Karten gehen fast überall, aber auf den Alpen und in Hofläden brauchst du Bargeld.

Der Service ist inbegriffen. Warst du zufrieden, rundest du auf.

Bankomaten gibt es in den meisten Dörfern; such nach *Bank*.`,
  },
  {
    infoPageId: 'romansh',
    title: ['Five words of Romansh', 'Fünf Wörter Romanisch'],
    motif: 'Library',
    en: `
Many people in the valley speak Romansh at home. You can speak English with everybody, but try:

- **Allegra** – hello, at any time of day
- **Grazia fich** – thank you very much
- **Bun appetit** – enjoy your meal
- **Viva** – cheers
- **A revair** – goodbye

With five more you can read the map: *lej* is a lake, *piz* a peak, *fuorcla* a pass, *chamanna* a hut and *god* a forest.`,
    de: `
Viele Leute im Tal sprechen zu Hause Romanisch. Deutsch verstehen alle, aber versuch es einmal:

- **Allegra** – Grüezi, zu jeder Tageszeit
- **Grazia fich** – vielen Dank
- **Bun appetit** – en Guete
- **Viva** – Prost
- **A revair** – auf Wiedersehen

Mit fünf weiteren liest du die Karte: *Lej* ist ein See, *Piz* ein Gipfel, *Fuorcla* ein Pass, *Chamanna* eine Hütte und *God* ein Wald.`,
  },
  {
    infoPageId: 'ice-safety',
    title: ['On frozen lakes', 'Auf gefrorenen Seen'],
    motif: 'Lake',
    en: `
Only enter areas that are marked as open. The thickness of the ice is measured every morning.

❄️ **Green flag:** open. **Red flag:** closed, even if the ice looks solid.

Keep away from inlets and outlets, and do not go alone. Noises in the ice are normal.`,
    de: `
Betritt nur Flächen, die offen markiert sind. Die Dicke des Eises wird jeden Morgen gemessen.

❄️ **Grüne Fahne:** offen. **Rote Fahne:** gesperrt, auch wenn das Eis fest aussieht.

Halte Abstand zu Zuflüssen und Abflüssen und geh nicht allein. Geräusche im Eis sind normal.`,
  },
  {
    infoPageId: 'mushrooms',
    title: ['Mushrooms and berries', 'Pilze und Beeren'],
    motif: 'Forest',
    en: `
You may pick two kilos of mushrooms a day, but none on the first ten days of each month.

In August and September the mushroom inspector in Punt Marola looks at your basket free of charge, from five to six.

Berries may be picked by hand. On Muot Grond the blueberries are ripe from about the tenth of August.`,
    de: `
Du darfst zwei Kilo Pilze pro Tag sammeln, aber keine an den ersten zehn Tagen im Monat.

Im August und September schaut die Pilzkontrolle in Punt Marola deinen Korb gratis an, von fünf bis sechs Uhr.

Beeren darfst du von Hand pflücken. Auf dem Muot Grond sind die Heidelbeeren etwa ab dem zehnten August reif.`,
  },
  {
    infoPageId: 'fishing',
    title: ['Fishing', 'Fischen'],
    motif: 'Lake',
    en: `
The season lasts from May to the middle of October, on the mountain lakes from June. You get day permits at the municipalities and tourist offices. Bring your certificate of competence, or take the two-hour course in Arvetta.

Char under 25 and trout under 24 centimetres go back into the water. Live bait is not allowed.`,
    de: `
Die Saison dauert von Mai bis Mitte Oktober, an den Bergseen ab Juni. Tagespatente bekommst du bei den Gemeinden und den Tourist-Infos. Bring den Sachkundenachweis mit oder besuch den zweistündigen Kurs in Arvetta.

Saiblinge unter 25 und Forellen unter 24 Zentimetern gehen zurück ins Wasser. Lebende Köder sind nicht erlaubt.`,
  },
  {
    infoPageId: 'recycling',
    title: ['Where does the rubbish go?', 'Wohin mit dem Abfall?'],
    motif: 'Waste disposal',
    en: `
Household rubbish goes into fee-paid bags, which the shops sell singly. If you stay in a hotel, the house takes care of it.

Glass, tins, PET and batteries go to the collection points, on weekdays until eight in the evening.

Please leave nothing beside the containers; foxes open every bag.`,
    de: `
Kehricht gehört in Gebührensäcke, die du im Laden einzeln bekommst. Im Hotel kümmert sich das Haus darum.

Glas, Dosen, PET und Batterien bringst du werktags bis acht Uhr abends zu den Sammelstellen.

Stell bitte nichts neben die Container; die Füchse öffnen jeden Sack.`,
  },
  {
    infoPageId: 'mountain-railways',
    title: ['Mountain railways', 'Bergbahnen'],
    motif: 'Cable car',
    en: `
**Corn Furà**, by cable car from Crestavel: glacier, long slopes and a view to the south.

**Plaun Alba**, by funicular from Talvero: in winter slopes for everybody, in summer a water playground and bike trails.

**Muot Sarnura**, by funicular from Punt Marola: open until ten, good for the sunset. In winter you can sledge down.

**Plaun Curtins**, by chairlift from Fuornera: easy slopes, easy walks and few people.

With the guest card one ride up Corn Furà is free. Some hotels include all four railways.`,
    de: `
**Corn Furà**, mit der Seilbahn ab Crestavel: Gletscher, lange Pisten und Blick nach Süden.

**Plaun Alba**, mit der Standseilbahn ab Talvero: im Winter Pisten für alle, im Sommer Wasserspielplatz und Biketrails.

**Muot Sarnura**, mit der Standseilbahn ab Punt Marola: offen bis zehn Uhr abends, gut für den Sonnenuntergang. Im Winter kannst du hinunterschlitteln.

**Plaun Curtins**, mit dem Sessellift ab Fuornera: leichte Pisten, leichte Wege und wenig Leute.

Mit der Gästekarte ist eine Fahrt auf den Corn Furà gratis. In einigen Hotels sind alle vier Bahnen inbegriffen.`,
  },
  {
    infoPageId: 'stargazing',
    title: ['Stars', 'Sterne'],
    motif: 'Natural Monument',
    en: `
Plan Sulèr switches off its street lamps at eleven, the other villages at midnight. After ten minutes in the dark you see about three thousand stars.

Good places are the river meadow in Ardüna, the bench on Motta Sulagl and the terrace of Chamanna Valdresch.

Bring a blanket, and use red light if you need a torch.`,
    de: `
Plan Sulèr löscht die Strassenlampen um elf, die anderen Dörfer um Mitternacht. Nach zehn Minuten im Dunkeln siehst du etwa dreitausend Sterne.

Gute Plätze sind die Flusswiese in Ardüna, die Bank auf der Motta Sulagl und die Terrasse der Chamanna Valdresch.

Nimm eine Decke mit und rotes Licht, falls du eine Lampe brauchst.`,
  },
  {
    infoPageId: 'cattle',
    title: ['Cows have right of way', 'Kühe haben Vortritt'],
    motif: 'Natural Monument',
    en: `
Mother cows protect their calves. Walk past calmly, keep twenty metres away and do not touch the animals.

If a cow lowers its head, stand still and then go back slowly without turning round. If you have a dog with you, let go of the lead.

Please close every gate behind you.`,
    de: `
Mutterkühe beschützen ihre Kälber. Geh ruhig vorbei, halte zwanzig Meter Abstand und berühre die Tiere nicht.

Senkt eine Kuh den Kopf, bleib stehen und geh dann langsam rückwärts. Hast du einen Hund dabei, lass ihn von der Leine.

Schliess bitte jedes Gatter hinter dir.`,
  },
  {
    infoPageId: 'e-bike',
    title: ['Charging electric bikes', 'E-Bikes laden'],
    motif: 'Sport',
    en: `
There are sockets in a blue box at every valley station and at fourteen huts and inns. Charging is free while you eat there.

Bring your own charger, or borrow one from the bike shops against a deposit.

Below five degrees a battery lasts about a third less long.`,
    de: `
Bei jeder Talstation und bei vierzehn Hütten und Gasthäusern gibt es Steckdosen in einer blauen Box. Laden ist gratis, solange du dort isst.

Bring dein Ladegerät mit oder leih dir eines gegen Depot im Bikeladen.

Unter fünf Grad hält ein Akku etwa einen Drittel weniger lang.`,
  },
  {
    infoPageId: 'swimming',
    title: ['Swimming in mountain lakes', 'Baden in Bergseen'],
    motif: 'Lake',
    en: `
In August the lakes in the valley reach sixteen degrees, Lej Sarün eleven. Go in slowly and stay near the shore.

There are lawns and changing rooms in Talvero, Crestavel and Arvetta.

**Too cold?** The open-air pool in Tschanova has 26 degrees in any weather.`,
    de: `
Im August erreichen die Talseen sechzehn Grad, der Lej Sarün elf. Geh langsam hinein und bleib in Ufernähe.

Badewiesen mit Kabinen gibt es in Talvero, Crestavel und Arvetta.

**Zu kalt?** Das Freibad in Tschanova hat bei jedem Wetter 26 Grad.`,
  },
  {
    infoPageId: 'off-season',
    title: ['Between the seasons', 'Zwischen den Saisons'],
    motif: 'Historic part of the village',
    en: `
In May and November it is quiet in the valley. Some railways are being serviced, and many hotels close for a few weeks.

**Open all the same:** the museums in Punt Marola and Vezzalia, most bakeries and the lower hiking paths.

In November the larches are still yellow, and in May the crocuses are in flower.`,
    de: `
Im Mai und im November ist es ruhig im Tal. Einige Bahnen sind in Revision, und viele Hotels schliessen für ein paar Wochen.

**Trotzdem offen:** die Museen in Punt Marola und Vezzalia, die meisten Bäckereien und die tiefer gelegenen Wanderwege.

Im November sind die Lärchen noch gelb, und im Mai blühen die Krokusse.`,
  },
  {
    infoPageId: 'app-help',
    title: ['Tips for this app', 'Tipps zu dieser App'],
    motif: 'Info point',
    en: `
- Tap the bookmark to keep a place among your favorites.
- You can also search for what you need: *playground*, *soup*, *sauna*.
- If something is wrong or missing, write to [info@talvero.example](mailto:info@talvero.example).`,
    de: `
- Tipp auf das Lesezeichen, und der Ort steht bei deinen Favoriten.
- Du kannst auch nach dem suchen, was du brauchst: *Spielplatz*, *Suppe*, *Sauna*.
- Stimmt etwas nicht oder fehlt etwas, schreib an [info@talvero.example](mailto:info@talvero.example).`,
  },
  {
    infoPageId: 'guestcard-terms',
    title: ['Guest card: terms', 'Gästekarte: Bedingungen'],
    hideFromSearch: true,
    en: `
The card counts for everybody who was entered when it was activated, from the day you arrive to the day you leave. Please show it together with an identity card if you are asked to.

It cannot be exchanged for money. If a railway does not run because of wind, there is no replacement.

More: [questions and answers](talvero://explore/info/guestcard-faq)`,
    de: `
Die Karte gilt für alle, die beim Aktivieren angegeben wurden, vom Anreisetag bis zum Abreisetag. Zeig sie auf Verlangen zusammen mit einem Ausweis.

Sie lässt sich nicht gegen Geld eintauschen. Fährt eine Bahn wegen Wind nicht, gibt es keinen Ersatz.

Mehr: [Fragen und Antworten](talvero://explore/info/guestcard-faq)`,
  },
  {
    infoPageId: 'winter-driving',
    title: ['Driving in winter', 'Autofahren im Winter'],
    motif: 'Garage / Car',
    en: `
The village streets are cleared from five in the morning, but they stay white, because salt would harm the larches.

You need winter tyres, and chains on the pass when the blue sign says so. You can borrow chains in Selvarun.

Do not park on the street between two and six at night; the snow plough needs the space.`,
    de: `
Die Dorfstrassen werden ab fünf Uhr geräumt, bleiben aber weiss, weil Salz den Lärchen schadet.

Du brauchst Winterreifen, und auf dem Pass Ketten, wenn die blaue Tafel es verlangt. In Selvarun kannst du Ketten ausleihen.

Parkier zwischen zwei und sechs Uhr nachts nicht auf der Strasse; der Schneepflug braucht den Platz.`,
  },
  {
    // An old page that never got a key; it is found by its record alone.
    title: ['Greetings from the valley', 'Gruss aus dem Tal'],
    motif: 'Souvenirs & Gifts',
    en: `
You get postcards with a stamp in every tourist office, for two francs. The yellow letter boxes are emptied at five in the afternoon.`,
    de: `
Postkarten mit Marke bekommst du in jeder Tourist-Info für zwei Franken. Die gelben Briefkästen werden um fünf Uhr nachmittags geleert.`,
  },
]
