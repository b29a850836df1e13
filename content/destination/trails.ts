/*
 * Builds the network of paths in the valley and draws it. Villages and landmarks become nodes, the
 * table of texts says which of them are neighbours, and from its keys comes a list of neighbours
 * for walking in either direction. waysFrom searches that list for walks up to a given length; for
 * two neighbours along such a walk, pathBetween then finds the texts and lineBetween the line on
 * the map. Lines are invented from hashes, the two altitudes and the lake shores, and kept once
 * drawn. The nodes and neighbours are filled while the module loads, before any search can run.
 */
import { hash } from '../records/hash'
import type { Texts } from '../records/texts'
import { table } from '../table'
import { metresApart, metresBetween, moved, type Point, type Position, simplified } from './geo'
import { aroundLakes, landingAt } from './lakes'
import { type Landmark, landmarks } from './landmarks'
import { village, villageIds } from './villages'

/** Where paths meet: a landmark or the middle of a village. */
export interface TrailNode extends Landmark {
  /**
   * The same as its key in nodes, and one half of the keys in the table of paths. It must not
   * contain a space, because those keys are split at the space between the two ends.
   */
  id: string
  /**
   * Tells where the node came from, the villages or the landmarks. It says nothing about height: a
   * landmark can lie in the valley too, which isInValley decides by altitude alone.
   */
  isVillage: boolean
}

/**
 * Villages come first, then landmarks; should both use one id, the landmark would replace the
 * village. A landmark with a lake doesn't keep its own position, which is in the middle of the
 * water, but gets the landing on the shore, so that paths end beside the lake. The rest keep
 * theirs, as landingAt gives undefined for them. Use the nodes from this map and no copies, since
 * waysFrom recognises a node by identity.
 */
export const nodes = new Map<string, TrailNode>([
  ...villageIds.map((id): [string, TrailNode] => {
    // Kept whole besides the fields taken from it, because a node also names the village it
    // belongs to, and a village node belongs to itself.
    const place = village(id)
    const { name, position, altitude, about, summer, winter } = place
    // What is true of a village all year goes in front of what is particular to the season, in
    // both lists. A landmark has no such common part and brings its two lists ready made.
    return [
      id,
      {
        id,
        isVillage: true,
        name,
        village: place,
        position,
        altitude,
        summer: [...about, ...summer],
        winter: [...about, ...winter],
      },
    ]
  }),
  ...[...landmarks].map(([id, landmark]): [string, TrailNode] => [
    id,
    { ...landmark, id, isVillage: false, position: landingAt(id) ?? landmark.position },
  ]),
])

/** Down where the villages and the long lakes are. */
export const isInValley = ({ altitude }: TrailNode) => altitude < 1860

/** The path between two neighbouring nodes, with what one notices there; true in both directions. */
export interface Path {
  /**
   * English, then German. The cells may be blank, as in the row from Chamanna Tamberla to Piz
   * Tamberla, which has only winter texts. The path is part of the network all the same: waysFrom
   * doesn't read the texts, so a caller planning for summer has to deal with such a path itself.
   */
  summer: Texts
  /**
   * In the same order as the summer pair. Both seasons hang on one path because the network is the
   * same for both; only what is said about it differs.
   */
  winter: Texts
}

// The two ends; what one notices in summer and in winter, each in English and in German.
const paths = new Map(
  table(`
giavrina lej-giavrina | Between Giavrina and its lake the path runs along the reeds. | Zwischen Giavrina und seinem See verläuft der Weg dem Schilf entlang. | Between Giavrina and its lake the way is flat and sheltered from the wind. | Zwischen Giavrina und seinem See ist der Weg flach und windgeschützt.
giavrina motta-sulagl | The path crosses the sunny slope under Motta Sulagl in easy bends. | Den sonnigen Hang unterhalb der Motta Sulagl quert der Weg in bequemen Kehren. | The slope between Giavrina and Motta Sulagl lies in the sun all day. | Der Hang zwischen Giavrina und der Motta Sulagl liegt den ganzen Tag an der Sonne.
giavrina alp-sursila | A gravel road joins Giavrina and Alp Sursila; in summer the milk travels on it twice a day. | Ein Kiessträsschen verbindet Giavrina mit der Alp Sursila; im Sommer kommt darauf zweimal am Tag die Milch ins Dorf. | The alp road between Giavrina and Alp Sursila is not cleared and never steep. | Das Alpsträsschen zwischen Giavrina und der Alp Sursila wird nicht geräumt und ist nirgends steil.
giavrina fedra | Between Giavrina and Fedra there is no traffic but the carriages. | Zwischen Giavrina und Fedra gibt es ausser den Kutschen keinen Verkehr. | The road between Giavrina and Fedra is closed to cars and rolled every morning. | Die Strasse zwischen Giavrina und Fedra ist für Autos gesperrt und wird jeden Morgen gewalzt.
giavrina lej-arvetta | On the south shore of Lej d’Arvetta the way leads through pines and past small gravel beaches. | Am Südufer des Lej d’Arvetta geht es durch Föhren und an kleinen Kiesstränden vorbei. | The south shore of Lej d’Arvetta lies in the shade until noon, so the snow stays cold. | Das Südufer des Lej d’Arvetta liegt bis Mittag im Schatten, darum bleibt der Schnee kalt.
lej-giavrina alp-sursila | Above Lej da Giavrina a narrow path winds through alpine roses, in flower at the end of June. | Oberhalb des Lej da Giavrina schlängelt sich ein schmaler Pfad durch Alpenrosen, die Ende Juni blühen. | Above Lej da Giavrina the forest is open, with room for a track of your own. | Oberhalb des Lej da Giavrina ist der Wald licht und hat Platz für die eigene Spur.
alp-sursila motta-sulagl | Between Alp Sursila and Motta Sulagl the path keeps its height, with the lakes always in view. | Zwischen der Alp Sursila und der Motta Sulagl bleibt der Weg auf gleicher Höhe, die Seen immer im Blick. | The high trail between Alp Sursila and Motta Sulagl can be windy in the afternoon. | Auf dem Höhenweg zwischen der Alp Sursila und der Motta Sulagl kann es am Nachmittag windig sein.
alp-sursila fuorcla-sursila | Between Alp Sursila and Fuorcla Sursila pasture turns into scree; cairns mark the way. | Zwischen der Alp Sursila und der Fuorcla Sursila wird aus der Weide Geröll; Steinmännchen zeigen den Weg. | The wide hollow under Fuorcla Sursila keeps good snow into April. | Die weite Mulde unterhalb der Fuorcla Sursila hat bis in den April guten Schnee.
fuorcla-sursila motta-sulagl | The east side of Fuorcla Sursila is steep near the top and a meadow full of gentians further down. | Die Ostseite der Fuorcla Sursila ist oben steil und weiter unten eine Wiese voller Enziane. | The east slope of Fuorcla Sursila gets the first sun; in spring be off it by ten. | Der Osthang der Fuorcla Sursila hat die erste Sonne; im Frühling sollte man ihn bis zehn Uhr verlassen.
motta-sulagl arvetta | Between Motta Sulagl and Arvetta an old mule track passes close to the lake. | Zwischen der Motta Sulagl und Arvetta führt ein alter Säumerweg nahe am See vorbei. | The old mule track above Arvetta is rolled in winter and has three benches. | Der alte Säumerweg oberhalb von Arvetta wird im Winter gewalzt und hat drei Bänke.
fedra lej-tschiera | Between Fedra and Lej Tschiera the path follows a stream with many small waterfalls. | Zwischen Fedra und dem Lej Tschiera folgt der Weg einem Bach mit vielen kleinen Wasserfällen. | The little valley behind Fedra sees more chamois than people. | Im Tälchen hinter Fedra sind mehr Gämsen unterwegs als Leute.
arvetta lej-arvetta | A boardwalk through the reeds joins Arvetta and its lake. | Ein Holzsteg durchs Schilf verbindet Arvetta mit seinem See. | At Arvetta the shore path is level and cleared early. | Bei Arvetta ist der Uferweg eben und früh geräumt.
arvetta lej-tschiera | Above Arvetta the path lies in the shade of larches, pleasant on hot days. | Oberhalb von Arvetta liegt der Weg im Schatten der Lärchen, angenehm an heissen Tagen. | In the larch forest above Arvetta the snow stays light for days. | Im Lärchenwald oberhalb von Arvetta bleibt der Schnee tagelang leicht.
arvetta crestavel | Between Arvetta and Crestavel the shore has two places to swim. | Zwischen Arvetta und Crestavel liegen zwei Badeplätze am Ufer. | Between Arvetta and Crestavel the way follows the frozen lake; in January skaters keep you company. | Zwischen Arvetta und Crestavel geht es dem gefrorenen See entlang, im Januar neben den Schlittschuhläufern.
lej-tschiera plaun-fura | The slope between Lej Tschiera and Plaun Furà is full of marmot burrows. | Der Hang zwischen dem Lej Tschiera und dem Plaun Furà ist voller Murmeltierbauten. | Poles mark the traverse between Lej Tschiera and Plaun Furà. | Stangen markieren die Querung zwischen dem Lej Tschiera und dem Plaun Furà.
lej-tschiera lej-arvetta | A steep forest path joins Lej Tschiera and Lej d’Arvetta; it is slippery after rain. | Ein steiler Waldweg verbindet den Lej Tschiera mit dem Lej d’Arvetta; nach Regen ist er rutschig. | The forest under Lej Tschiera is open, and the sun reaches the snow. | Der Wald unterhalb des Lej Tschiera ist licht, die Sonne scheint bis auf den Schnee.
crestavel plaun-fura | Above Crestavel the way runs under the cable car, through larches below and stone pines above. | Oberhalb von Crestavel verläuft der Weg unter der Seilbahn, unten durch Lärchen, oben durch Arven. | Between Crestavel and Plaun Furà the route keeps to the edge of the ski slope. | Zwischen Crestavel und dem Plaun Furà hält sich die Route an den Rand der Piste.
crestavel lej-talvero | Between Crestavel and Lej da Talvero the way leads over meadows along the Maruna. | Zwischen Crestavel und dem Lej da Talvero geht es über Wiesen der Maruna entlang. | The meadows between Crestavel and Lej da Talvero are wide, flat and sunny. | Die Wiesen zwischen Crestavel und dem Lej da Talvero sind weit, flach und sonnig.
crestavel talvero | The farm road between Crestavel and Talvero has hardly any traffic, but two farm shops. | Die Flurstrasse zwischen Crestavel und Talvero hat kaum Verkehr, dafür zwei Hofläden. | Between Crestavel and Talvero the way runs at the foot of the slope, out of the valley wind. | Zwischen Crestavel und Talvero verläuft der Weg am Hangfuss, geschützt vor dem Talwind.
crestavel lej-blovet | The slope between Crestavel and Lej Blovet is steep and sunny, so take enough water. | Der Hang zwischen Crestavel und dem Lej Blovet ist steil und sonnig, also genug Wasser mitnehmen. | On the slope above Crestavel there is one steep step at 2200 metres; it can be icy in the morning. | Am Hang oberhalb von Crestavel liegt auf 2200 Metern eine steile Stufe; am Morgen kann sie vereist sein.
plaun-fura corn-fura | Above Plaun Furà the path is stony, and just below Corn Furà there is a chain to hold on to. | Oberhalb des Plaun Furà ist der Weg steinig, und kurz unter dem Corn Furà hilft eine Kette. | Under Corn Furà the slope falls away evenly, six hundred metres without a flat stretch. | Unterhalb des Corn Furà fällt der Hang gleichmässig ab, sechshundert Höhenmeter ohne Flachstück.
plaun-fura fuorcla-sarun | Between Plaun Furà and Fuorcla Sarün boards explain how the glacier shaped the ground. | Zwischen dem Plaun Furà und der Fuorcla Sarün erklären Tafeln, wie der Gletscher den Boden geformt hat. | The long traverse to Fuorcla Sarün is exposed to the wind; poles show the direction. | Die lange Querung zur Fuorcla Sarün ist dem Wind ausgesetzt; Stangen zeigen die Richtung.
corn-fura fuorcla-sarun | The ridge path between Corn Furà and Fuorcla Sarün needs a head for heights. | Für den Gratweg zwischen Corn Furà und Fuorcla Sarün muss man schwindelfrei sein. | Between Corn Furà and Fuorcla Sarün the route stays well below the cornices. | Zwischen Corn Furà und Fuorcla Sarün bleibt die Route deutlich unter den Wächten.
fuorcla-sarun lej-sarun | On the north side of Fuorcla Sarün a few patches of snow last into July. | Auf der Nordseite der Fuorcla Sarün liegen bis in den Juli ein paar Schneefelder. | The north side of Fuorcla Sarün keeps its powder, even after a week of sun. | Auf der Nordseite der Fuorcla Sarün hält sich der Pulverschnee auch nach einer Woche Sonne.
lej-sarun selvarun | Between Lej Sarün and Selvarun the path follows the stream and crosses it on two wooden bridges. | Zwischen dem Lej Sarün und Selvarun folgt der Weg dem Bach und quert ihn auf zwei Holzbrücken. | Between Lej Sarün and Selvarun the trees stand close; the marked line is the best one. | Zwischen dem Lej Sarün und Selvarun steht der Wald dicht; die markierte Linie ist die beste.
lej-sarun lej-talvero | In the forest under Lej Sarün there are two clearings, each with a bench and a view of Talvero. | Im Wald unterhalb des Lej Sarün gibt es zwei Lichtungen, beide mit Bank und Blick auf Talvero. | Between Lej Sarün and Lej da Talvero the route follows a forest road. | Zwischen dem Lej Sarün und dem Lej da Talvero folgt die Route einer Forststrasse.
lej-sarun god-larischs | Between God Larischs and Lej Sarün the path is made of roots and granite steps. | Zwischen dem God Larischs und dem Lej Sarün geht es über Wurzeln und Granitstufen. | Above God Larischs lies a large clearing, good for a break in the sun. | Oberhalb des God Larischs liegt eine grosse Lichtung, gut für eine Pause an der Sonne.
talvero lej-talvero | Below Talvero a path without a single step leads around the lake. | Unterhalb von Talvero führt ein Weg ganz ohne Stufen um den See. | The shore path below Talvero is cleared and gritted every morning. | Der Uferweg unterhalb von Talvero wird jeden Morgen geräumt und gesplittet.
talvero plaun-alba | Between Talvero and Plaun Alba the path crosses the line of the funicular three times. | Zwischen Talvero und dem Plaun Alba kreuzt der Weg dreimal die Standseilbahn. | Between Talvero and Plaun Alba the route stays in the forest, away from the ski slope. | Zwischen Talvero und dem Plaun Alba bleibt die Route im Wald, abseits der Piste.
talvero mundasch | The meadows between Talvero and Mundasch are mown late and in flower until July. | Die Wiesen zwischen Talvero und Mundasch werden spät gemäht und blühen bis in den Juli. | Between Talvero and Mundasch the sun shines from ten to four, even in January. | Zwischen Talvero und Mundasch scheint die Sonne auch im Januar von zehn bis vier.
lej-talvero god-larischs | Behind Lej da Talvero the forest floor is soft and nearly flat. | Hinter dem Lej da Talvero ist der Waldboden weich und fast eben. | Behind Lej da Talvero the way leads through quiet forest. | Hinter dem Lej da Talvero geht es durch stillen Wald.
plaun-alba lej-blovet | Between Plaun Alba and Lej Blovet the path leads over smooth slabs of rock. | Zwischen dem Plaun Alba und dem Lej Blovet führt der Weg über glatte Felsplatten. | Between Plaun Alba and Lej Blovet the ground is gently rolling and easy to read. | Zwischen dem Plaun Alba und dem Lej Blovet ist das Gelände sanft gewellt und übersichtlich.
plaun-alba mundasch | The forest path above Mundasch passes an old lime kiln. | Der Waldweg oberhalb von Mundasch kommt an einem alten Kalkofen vorbei. | The forest road between Plaun Alba and Mundasch has eleven wide bends. | Die Forststrasse zwischen dem Plaun Alba und Mundasch hat elf weite Kurven.
lej-blovet piz-alba | Between Lej Blovet and Piz Alba wait large blocks and a short ridge with a fixed rope. | Zwischen dem Lej Blovet und dem Piz Alba warten grosse Blöcke und ein kurzer Grat mit Fixseil. | Below Piz Alba you leave your skis behind; the last part goes on foot. | Unterhalb des Piz Alba bleiben die Ski zurück; das letzte Stück geht zu Fuss.
god-larischs selvarun | The forest road between God Larischs and Selvarun is wide and even. | Die Waldstrasse zwischen dem God Larischs und Selvarun ist breit und eben. | Between God Larischs and Selvarun the forest gives shelter on windy days. | Zwischen dem God Larischs und Selvarun schützt der Wald an windigen Tagen.
god-larischs mundasch | A small gate stands between Mundasch and God Larischs; please close it behind you. | Zwischen Mundasch und dem God Larischs steht ein kleines Gatter; bitte wieder schliessen. | Behind Mundasch the way crosses open meadows, with Piz Alba opposite. | Hinter Mundasch quert man offene Wiesen, gegenüber steht der Piz Alba.
mundasch punt-marola | Between Mundasch and Punt Marola the way runs beside the railway. | Zwischen Mundasch und Punt Marola verläuft der Weg neben der Bahn. | Between Mundasch and Punt Marola there is a train every half hour, if your feet get cold. | Zwischen Mundasch und Punt Marola fährt jede halbe Stunde ein Zug, falls die Füsse kalt werden.
punt-marola muot-sarnura | The path between Punt Marola and Muot Sarnura is steep; the funicular needs ten minutes. | Der Weg zwischen Punt Marola und dem Muot Sarnura ist steil; die Standseilbahn braucht zehn Minuten. | Above Punt Marola the forest opens twice, with a view of the station and its trains. | Oberhalb von Punt Marola öffnet sich der Wald zweimal, mit Blick auf den Bahnhof und die Züge.
punt-marola sonch-luzi | Between Punt Marola and Sonch Luzi the way runs on the river dam; look out for herons. | Zwischen Punt Marola und Sonch Luzi geht es auf dem Flussdamm; am anderen Ufer stehen oft Reiher. | Between Punt Marola and Sonch Luzi the way follows the river, which never freezes over. | Zwischen Punt Marola und Sonch Luzi folgt der Weg dem Fluss, der nie ganz zufriert.
muot-sarnura selvarun | On the east side of Muot Sarnura the path leads through blueberries and stone pines. | Auf der Ostseite des Muot Sarnura geht es durch Heidelbeeren und Arven. | On the slope above Selvarun the sun is gone by two, and the snow stays dry. | Am Hang oberhalb von Selvarun ist die Sonne um zwei weg, und der Schnee bleibt trocken.
muot-sarnura god-larischs | Between Muot Sarnura and God Larischs the path has thirty tight bends and a spring halfway. | Zwischen dem Muot Sarnura und dem God Larischs hat der Weg dreissig enge Kehren und auf halber Höhe eine Quelle. | The forest above God Larischs is steep in places; the marked line avoids the steepest. | Der Wald oberhalb des God Larischs ist stellenweise steil; die markierte Linie weicht dem Steilsten aus.
sonch-luzi vezzalia | Between Sonch Luzi and Vezzalia the way leads through fields of barley and rye. | Zwischen Sonch Luzi und Vezzalia führt der Weg durch Gersten- und Roggenfelder. | The fields before Vezzalia are flat, and you see the church from everywhere. | Die Felder bei Vezzalia sind flach, die Kirche sieht man von überall.
selvarun cascada-nera | Behind Selvarun the path leads through the gorge on a gallery with railings. | Hinter Selvarun führt der Weg auf einer Galerie mit Geländer durch die Schlucht. | In the gorge behind Selvarun icicles hang over the path; on warm afternoons it is closed. | In der Schlucht hinter Selvarun hängen Eiszapfen über dem Weg; an warmen Nachmittagen ist er gesperrt.
cascada-nera alp-tamberla | Between Cascada Nera and Alp Tamberla the valley is wide, with a view of the glacier. | Zwischen der Cascada Nera und der Alp Tamberla ist das Tal weit und gibt den Blick auf den Gletscher frei. | Above Cascada Nera the way runs beside the railway; with luck the snow plough comes by. | Oberhalb der Cascada Nera verläuft der Weg neben der Bahnlinie; mit Glück kommt die Schneeschleuder vorbei.
alp-tamberla chamanna-tamberla | Above Alp Tamberla the path runs along the crest of an old moraine. | Oberhalb der Alp Tamberla verläuft der Weg auf dem Rücken einer alten Moräne. | The only steep slope between Alp Tamberla and Chamanna Tamberla lies right below the hut. | Der einzige Steilhang zwischen der Alp Tamberla und der Chamanna Tamberla liegt direkt unter der Hütte.
alp-tamberla ospizi-lischna | Between Alp Tamberla and Ospizi Lischna path and railway cross the stream by turns. | Zwischen der Alp Tamberla und dem Ospizi Lischna queren Weg und Bahn abwechselnd den Bach. | Between Ospizi Lischna and Alp Tamberla the route follows the pass road, which is closed in winter. | Zwischen dem Ospizi Lischna und der Alp Tamberla folgt die Route der Passstrasse, die im Winter gesperrt ist.
chamanna-tamberla piz-tamberla | | | Between Chamanna Tamberla and the summit the route crosses the glacier, so rope up. | Zwischen der Chamanna Tamberla und dem Gipfel geht es über den Gletscher, also anseilen.
ospizi-lischna piz-lischna | The path between Ospizi Lischna and Piz Lischna is narrow but well marked, with a ladder near the top. | Der Weg zwischen dem Ospizi Lischna und dem Piz Lischna ist schmal, aber gut markiert und hat weit oben eine Leiter. | The track to Piz Lischna begins right at the platform of Ospizi Lischna. | Die Spur zum Piz Lischna beginnt direkt beim Perron von Ospizi Lischna.
vezzalia alp-pruevada | Between Vezzalia and Alp Prüvada the path follows the stream that once drove the mills. | Zwischen Vezzalia und der Alp Prüvada folgt der Weg dem Bach, der früher die Mühlen trieb. | The valley behind Vezzalia has neither road nor lift. | Im Tal hinter Vezzalia gibt es weder Strasse noch Lift.
vezzalia arduena | Between Vezzalia and Ardüna the way follows the river under alders. | Zwischen Vezzalia und Ardüna verläuft der Weg unter Erlen dem Fluss entlang. | Between Vezzalia and Ardüna the way leads across wide river meadows. | Zwischen Vezzalia und Ardüna geht es über weite Flusswiesen.
alp-pruevada chamanna-pruevada | Cattle graze between Alp Prüvada and Chamanna Prüvada until September; the path leads right through. | Zwischen der Alp Prüvada und der Chamanna Prüvada weidet bis September Vieh; der Weg führt mitten hindurch. | The slopes above Alp Prüvada are moderate and suit a first tour. | Die Hänge oberhalb der Alp Prüvada sind mässig steil und passen für eine erste Tour.
alp-pruevada punt-marola | The alp road between Punt Marola and Alp Prüvada is even and lies in the shade in the morning. | Die Alpstrasse zwischen Punt Marola und der Alp Prüvada ist gleichmässig steil und liegt am Morgen im Schatten. | The alp road above Punt Marola is wide enough to let others pass. | Die Alpstrasse oberhalb von Punt Marola ist breit genug, um andere vorbeizulassen.
chamanna-pruevada fuorcla-pruevada | Below Fuorcla Prüvada you still see the paving of the old mule track. | Unterhalb der Fuorcla Prüvada sieht man noch das Pflaster des alten Säumerwegs. | Below Fuorcla Prüvada the slope is steeper than thirty degrees for two hundred metres. | Unterhalb der Fuorcla Prüvada ist der Hang auf zweihundert Höhenmetern über dreissig Grad steil.
chamanna-pruevada lej-rascha | Between Chamanna Prüvada and Lej da la Rascha the high path crosses four streams, two of them without a bridge. | Zwischen der Chamanna Prüvada und dem Lej da la Rascha quert der Höhenweg vier Bäche, zwei davon ohne Brücke. | Between Chamanna Prüvada and Lej da la Rascha a wide terrace joins the two valleys. | Zwischen der Chamanna Prüvada und dem Lej da la Rascha verbindet eine breite Terrasse die beiden Täler.
arduena alp-arduena | Above Ardüna the path leads through spruce forest with large anthills. | Oberhalb von Ardüna führt der Weg durch Fichtenwald mit grossen Ameisenhaufen. | On the forest road above Ardüna sledges have right of way at weekends. | Auf der Forststrasse oberhalb von Ardüna haben am Wochenende die Schlitten Vortritt.
arduena tschanova | Between Ardüna and Tschanova there is a bench every few hundred metres. | Zwischen Ardüna und Tschanova steht alle paar hundert Meter eine Bank. | Between Ardüna and Tschanova the way is short and flat, good with children. | Zwischen Ardüna und Tschanova ist der Weg kurz und flach, gut mit Kindern.
arduena muot-grond | The west side of Muot Grond is steep forest below and open pasture above. | Die Westseite des Muot Grond ist unten steiler Wald und oben offene Weide. | On the west side of Muot Grond the last trees stand at 2100 metres; above them the view is free. | Auf der Westseite des Muot Grond stehen die letzten Bäume auf 2100 Metern, darüber ist die Sicht frei.
alp-arduena lej-rascha | Above Alp d’Ardüna the path stays beside the stream, with pools to cool your feet. | Oberhalb der Alp d’Ardüna bleibt der Weg am Bach, mit Becken für müde Füsse. | The valley above Alp d’Ardüna is wide and has sun until three. | Das Tal oberhalb der Alp d’Ardüna ist weit und hat bis drei Uhr Sonne.
alp-arduena plaun-curtins | From the high path between Alp d’Ardüna and Plaun Curtins you see four villages. | Vom Höhenweg zwischen der Alp d’Ardüna und dem Plaun Curtins sieht man vier Dörfer. | Between Alp d’Ardüna and Plaun Curtins the route follows the tree line. | Zwischen der Alp d’Ardüna und dem Plaun Curtins folgt die Route der Waldgrenze.
alp-arduena vezzalia | The forest road between Vezzalia and Alp d’Ardüna passes stacks of wood and raspberry bushes. | Die Forststrasse zwischen Vezzalia und der Alp d’Ardüna führt an Holzbeigen und Himbeeren vorbei. | The forest road between Vezzalia and Alp d’Ardüna is long, gentle and rarely used in winter. | Die Forststrasse zwischen Vezzalia und der Alp d’Ardüna ist lang, sanft und im Winter kaum begangen.
lej-rascha piz-rascha | Below Piz Rascha the path becomes a trace through scree, marked white, blue and white. | Unterhalb des Piz Rascha wird der Weg zur Spur im Geröll, weiss-blau-weiss markiert. | Towards the top of Piz Rascha it gets steeper; many leave their skis in the saddle. | Gegen oben wird der Piz Rascha steiler; viele lassen die Ski im Sattel.
tschanova fuornera | Between Tschanova and Fuornera the way passes a farm with goats and a self-service fridge. | Zwischen Tschanova und Fuornera kommt man an einem Hof mit Ziegen und Selbstbedienungskühlschrank vorbei. | Between Tschanova and Fuornera the way lies in the sun for most of the day. | Zwischen Tschanova und Fuornera liegt der Weg fast den ganzen Tag an der Sonne.
tschanova plaun-curtins | Above Tschanova the path leads through meadows with orchids and then open larch forest. | Oberhalb von Tschanova führt der Weg durch Orchideenwiesen und lichten Lärchenwald. | The slope above Tschanova faces south and is best in the morning, before the snow gets heavy. | Der Hang oberhalb von Tschanova liegt nach Süden und ist am Morgen am besten, bevor der Schnee schwer wird.
tschanova muot-grond | The north side of Muot Grond stays cool, with moss and blueberries beside the path. | Die Nordseite des Muot Grond bleibt kühl, mit Moos und Heidelbeeren am Weg. | On the north side of Muot Grond there is snow until the end of April. | Auf der Nordseite des Muot Grond liegt Schnee bis Ende April.
fuornera plaun-curtins | Above Fuornera the path runs beside the chairlift and is easy to find. | Oberhalb von Fuornera verläuft der Weg neben dem Sessellift und ist leicht zu finden. | Above Fuornera the route has its own aisle through the forest, away from the ski slope. | Oberhalb von Fuornera hat die Route eine eigene Schneise im Wald, abseits der Piste.
fuornera plan-suler | Between Fuornera and Plan Sulèr the way follows the edge of the forest; deer come out at dusk. | Zwischen Fuornera und Plan Sulèr folgt der Weg dem Waldrand; in der Dämmerung kommen die Hirsche heraus. | Between Fuornera and Plan Sulèr the way is lit until nine in the evening. | Zwischen Fuornera und Plan Sulèr ist der Weg bis neun Uhr abends beleuchtet.
fuornera alp-fuorna | Between Fuornera and Alp Fuorna a footbridge leads over the river; the rest of the way lies in the forest. | Zwischen Fuornera und der Alp Fuorna führt ein Steg über den Fluss; der übrige Weg liegt im Wald. | The forest road between Fuornera and Alp Fuorna is gentle and safe from avalanches. | Die Forststrasse zwischen Fuornera und der Alp Fuorna ist sanft und lawinensicher.
muot-grond alp-fuorna | Between Muot Grond and Alp Fuorna the path stays above the trees, with Piz Valdresch opposite. | Zwischen dem Muot Grond und der Alp Fuorna bleibt der Weg über der Waldgrenze, gegenüber steht der Piz Valdresch. | Between Muot Grond and Alp Fuorna the route crosses three shallow hollows. | Zwischen dem Muot Grond und der Alp Fuorna quert die Route drei flache Mulden.
muot-grond fuorcla-valdresch | The path to Fuorcla Valdresch runs along a broad ridge; turn back early if clouds build up. | Der Weg zur Fuorcla Valdresch verläuft auf einem breiten Rücken; bei Gewitterwolken früh umkehren. | On the broad ridge below Fuorcla Valdresch the snow is mostly blown hard. | Auf dem breiten Rücken unterhalb der Fuorcla Valdresch ist der Schnee meist hart verblasen.
alp-fuorna chamanna-valdresch | On Tuesdays you may meet the mules above Alp Fuorna; they carry the supplies to the hut. | Dienstags begegnet man oberhalb der Alp Fuorna den Maultieren mit dem Proviant für die Hütte. | Above Alp Fuorna poles show the way to the hut, also in fog. | Oberhalb der Alp Fuorna zeigen Stangen den Weg zur Hütte, auch bei Nebel.
alp-fuorna plan-suler | Between Plan Sulèr and Alp Fuorna the path runs along the reserve, so dogs stay on the lead. | Zwischen Plan Sulèr und der Alp Fuorna verläuft der Weg am Rand des Schutzgebiets, Hunde bleiben an der Leine. | Between Alp Fuorna and Plan Sulèr you may not leave the track: the reserve begins beside it. | Zwischen der Alp Fuorna und Plan Sulèr darf man die Spur nicht verlassen: Daneben beginnt das Schutzgebiet.
chamanna-valdresch piz-valdresch | Above Chamanna Valdresch the route is marked white, blue and white and needs sure feet. | Oberhalb der Chamanna Valdresch ist die Route weiss-blau-weiss markiert und verlangt Trittsicherheit. | Above Chamanna Valdresch the snow is best in April, frozen at six and soft at ten. | Oberhalb der Chamanna Valdresch ist der Schnee im April am besten: um sechs gefroren, um zehn weich.
chamanna-valdresch fuorcla-valdresch | Two small lakes without a name lie between Chamanna Valdresch and Fuorcla Valdresch. | Zwischen der Chamanna Valdresch und der Fuorcla Valdresch liegen zwei Seelein ohne Namen. | The north slope between Chamanna Valdresch and Fuorcla Valdresch needs stable snow. | Der Nordhang zwischen der Chamanna Valdresch und der Fuorcla Valdresch braucht sichere Verhältnisse.
plan-suler blais-tschierv | Between Plan Sulèr and Blais Tschierv stand the oldest stone pines of the valley. | Zwischen Plan Sulèr und der Blais Tschierv stehen die ältesten Arven des Tals. | Between Plan Sulèr and Blais Tschierv only the marked track is open in winter. | Zwischen Plan Sulèr und der Blais Tschierv ist im Winter nur die markierte Spur offen.
blais-tschierv alp-fuorna | Between Blais Tschierv and Alp Fuorna you are often alone for two hours. | Zwischen der Blais Tschierv und der Alp Fuorna ist man oft zwei Stunden allein. | Between Blais Tschierv and Alp Fuorna nobody has made a track; take your time. | Zwischen der Blais Tschierv und der Alp Fuorna spurt niemand vor; genug Zeit einplanen.
`).map(([ends = '', summerEn = '', summerDe = '', winterEn = '', winterDe = '']): [string, Path] => [
    ends,
    { summer: [summerEn, summerDe], winter: [winterEn, winterDe] },
  ]),
)

/**
 * From the id of a node to the ids one path away. It is worked out from the keys of the table, so
 * a new row there is enough to join two nodes. The order of the rows decides the order of the
 * neighbours, and with it the order in which waysFrom finds its ways.
 */
const neighbours = new Map<string, string[]>()
// A pair belongs in the table once, in whichever direction. The same key twice would leave only
// the later texts, and the pair written the other way round as well would count as a second path:
// each end would get the other twice, and waysFrom would return the same ways twice.
for (const ends of paths.keys()) {
  const [one = '', other = ''] = ends.split(' ')
  // Entered at both ends, so that a path can be walked either way. For "giavrina fedra", Giavrina
  // gets Fedra here and Fedra gets Giavrina below. The empty list is for a node that turns up for
  // the first time.
  neighbours.set(one, [...(neighbours.get(one) ?? []), other])
  neighbours.set(other, [...(neighbours.get(other) ?? []), one])
}

/**
 * Takes two neighbours in the order they are walked. The result is the same object for both
 * directions, so its texts must not say which way one is going.
 */
export function pathBetween(one: TrailNode, other: TrailNode) {
  // The table has each pair in one order only. Walking from Fedra to Giavrina, "fedra giavrina"
  // finds nothing and "giavrina fedra" finds the row.
  const path = paths.get(`${one.id} ${other.id}`) ?? paths.get(`${other.id} ${one.id}`)
  // Neighbours in a result of waysFrom have a path, as both come from the same keys. This is for
  // routes put together by other means, which might jump over a node.
  if (!path) throw new Error(`No path leads from ${one.id} to ${other.id}`)
  return path
}

/**
 * All ways from a node that pass no other node twice; those that come back to where they began are round trips.
 * The filter says which nodes may be passed.
 */
export function waysFrom(start: string, longest: number, mayPass: (node: TrailNode) => boolean) {
  // Filled during the search, each way before its longer continuations. The length is in metres
  // and adds up the straight distances between nodes, so the winding line that lineBetween draws
  // is longer than this says.
  const ways: { nodes: TrailNode[]; length: number }[] = []
  // Goes as deep as it can along one neighbour before it tries the next. The path is never
  // changed, only copied with one more node, so the lists already stored in ways stay as they
  // were.
  const walk = (path: TrailNode[], length: number) => {
    const last = path[path.length - 1] as TrailNode
    // Each stop on the way counts as a possible end. From A over B to C, both A-B and A-B-C are
    // stored; the start alone is no way.
    if (path.length > 1) ways.push({ nodes: path, length })
    // Back at the start the round trip is complete and must not go on into a second round. The
    // check on the number of nodes matters, because the very first call also stands at the start
    // and would end the search before it began.
    if (path.length > 1 && last.id === start) return
    for (const id of neighbours.get(last.id) ?? []) {
      const next = nodes.get(id)
      // An id from the table that has no node is passed over in silence. The filter is asked about
      // the last node of a way too, not just those in between, and also about the start when a
      // round trip returns to it. A filter that refuses the start therefore still allows ways out,
      // but no round trips.
      if (!next || !mayPass(next)) continue
      // The start may come again, but only with at least three nodes behind it: A-B-C may close to
      // A, while A-B-A would be out and back on the same path. Any other node is refused once it
      // is in the path. A round trip usually turns up twice, once each way round, as A-B-C-A and
      // A-C-B-A.
      const goesBack = id === start ? path.length < 3 : path.includes(next)
      // Worked out before going on, so that a step that is too long is never taken. With 4000
      // metres walked, a limit of 5000 and neighbours 900 and 1200 metres away, the first is
      // followed and the second is not.
      const total = length + metresApart(last.position, next.position)
      // A way of exactly the greatest length is still allowed. Since distances only add up,
      // nothing beyond a refused step could fit either, and the whole branch can be left out. This
      // limit is also what keeps the search small: the number of ways grows quickly with the
      // length allowed.
      if (!goesBack && total <= longest) walk([...path, next], total)
    }
  }
  // The start isn't put to the filter here. An unknown id gives an empty list and no error, unlike
  // pathBetween, which throws.
  const first = nodes.get(start)
  if (first) walk([first], 0)
  return ways
}

/**
 * Lines already drawn, by the two ids in the direction asked for, so a path walked both ways has
 * two entries. The lists in here are handed out as they are: whoever gets one must not sort,
 * reverse or extend it, or the next caller gets the changed line.
 */
const lines = new Map<string, Point[]>()

/** The line of a path, on the same ground in both directions. */
export function lineBetween(from: TrailNode, to: TrailNode): Point[] {
  // Has the direction in it, other than the search in pathBetween, because the order of the points
  // depends on it.
  const key = `${from.id} ${to.id}`
  // A line is drawn in one direction only, from the id that comes first in the alphabet; the other
  // direction is that line reversed. Giavrina to Fedra asks for Fedra to Giavrina and turns it
  // round. Drawn separately, the two would get different hashes and run over different ground. The
  // call to itself goes one step deep, as the swapped ids pass the comparison. The copy is needed
  // because reverse works in place and would turn the stored line as well.
  const line =
    lines.get(key) ?? (from.id > to.id ? [...lineBetween(to, from)].reverse() : windingLine(key, from, to))
  lines.set(key, line)
  return line
}

/** Winding, and with hairpins where it is steep. */
function windingLine(key: string, from: TrailNode, to: TrailNode): Point[] {
  // In metres as the crow flies. It is divided by below, so the two nodes must not lie in the same
  // place.
  const straight = metresApart(from.position, to.position)
  // Negative when the way leads down, which can happen because the direction follows the alphabet
  // and not the slope. The altitudes need the sign; the hairpins take the amount without it.
  const climb = to.altitude - from.altitude
  // One more bend for about every 900 metres, on top of two: a path of 2700 metres gets 5. Being a
  // whole number matters, as the wave it goes into has to end at zero.
  const bends = 2 + Math.round(straight / 900)
  // Steep means more than 16 metres up or down in 100. A climb of 450 metres over 2000 is 0.225
  // and gets 10 hairpins, one for each 45 metres; 300 metres over the same distance is 0.15 and
  // gets none.
  const hairpins = Math.abs(climb) / straight > 0.16 ? Math.round(Math.abs(climb) / 45) : 0
  // To one side or the other, and never too little to be seen.
  const sway = (name: string) => {
    // The same key and name give the same number again. That is essential, because sway is called
    // anew for each point of the line: with real chance the bow would jump from point to point.
    // The name gives each kind of bend a number of its own.
    const chance = hash(`${key}${name}`)
    // The size runs from 0.4 to 1, as the remainder by 601 is at most 600, and one bit of the same
    // number chooses the side. A chance of 1324 leaves 122 and has the bit set, so it gives 0.522;
    // 300 doesn't have it and gives -0.7.
    return (0.4 + (chance % 601) / 1000) * (chance & 1024 ? 1 : -1)
  }
  // A point about every 40 metres, so 2000 metres make 50 steps. Nodes less than 20 metres apart
  // would round to 0 steps, and the parts below would be NaN.
  const steps = Math.round(straight / 40)

  // The way from one end to the other as metres to the east and to the north. Divided by the
  // straight distance, these two give the direction for the shift to the side further down.
  const [east, north] = metresBetween(from.position, to.position)
  // Shares of the way from 0 to 1 with both ends included, hence one more than there are steps: 50
  // steps give 51 points, and point 25 is at 0.5.
  const parts = Array.from({ length: steps + 1 }, (_, step) => step / steps)
  // Counts half waves: 1 is a single bow to one side, 2 goes to one side and then to the other.
  // With a whole number it is zero at both ends, apart from rounding, which is what makes the line
  // start and finish at its nodes. A count with a fraction would leave the far end beside its
  // node.
  const wave = (part: number, count: number) => Math.sin(count * Math.PI * part)
  // The points go through the lakes together, because the side on which to pass a lake is chosen
  // from the whole way. aroundLakes moves points but neither adds nor drops any, and it leaves the
  // two ends alone. The altitudes below rely on that when they count the steps again.
  const positions = aroundLakes(
    parts.map((part): Position => {
      // How far the point lies to the left of the straight line, in metres; negative is to the
      // right. The first three waves grow with the distance: over 2000 metres the bow reaches at
      // most 160 metres, the turn 100 and the bends 40. Hairpins swing up to 55 metres however
      // long the path is, and the single bow they are multiplied by makes them narrow towards both
      // ends. With 10 of them over 2000 metres, the line changes sides every 200.
      const aside =
        straight *
          (0.08 * sway('bow') * wave(part, 1) +
            0.05 * sway('turn') * wave(part, 2) +
            0.02 * sway('bend') * wave(part, bends)) +
        (hairpins ? 55 * wave(part, 1) * wave(part, hairpins) : 0)
      // Goes along the straight line by the share of the way and then out at a right angle to it.
      // For a way due east, north is 0, so a shift of 50 metres goes into the second number and
      // moves the point 50 metres north, which is on the left.
      return moved(from.position, [
        east * part - (north / straight) * aside,
        north * part + (east / straight) * aside,
      ])
    }),
  )
  // Adds the altitude as a third number. It comes after the lakes because they deal in flat
  // positions only; a point moved to the shore keeps the altitude of its step.
  const line = positions.map(([longitude, latitude], step): Point => {
    // The same share as in parts, worked out again from the index. It follows the steps and not
    // the metres walked, so a detour around a lake doesn't change how the climb is spread.
    const part = step / steps
    // Gentle ups and downs on top of the even climb. They grow with the distance, 22 metres over
    // 2000, and stop growing at 60, which is reached at 5400. Both waves are zero at the ends, so
    // the line meets the altitude of each node, and paths that share a node fit together there.
    const swell =
      Math.min(60, straight / 90) * (sway('rise') * wave(part, 2) + 0.6 * sway('dip') * wave(part, 3))
    // Whole metres are enough. Halfway from 1800 up to 2250 over 2000 metres, the first wave is 0
    // and the second -1; with a sway of 0.7 for the dip the swell is -9.3, and 1800 + 225 - 9.3
    // rounds to 2016.
    return [longitude, latitude, Math.round(from.altitude + climb * part + swell)]
  })
  // Comes last, because the altitudes are worked out from the index of each point. With points
  // taken out earlier, the index divided by the steps would no longer be the share of the way.
  return simplified(line, 9)
}
