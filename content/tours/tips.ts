/*
 * Gives the one recommendation that belongs to the village where a tour ends. The rows are parsed
 * once, when the module loads, and tipFor then searches them by the name of the village. A village
 * without a row is an error, so the rows have to keep step with the names of the villages that are
 * asked for.
 */
import type { Village } from '../destination/villages'
import type { Texts } from '../records/texts'
import { inPairs, table } from '../table'

/**
 * A row holds the village name, the English tip and the German one, in that order. The name has to
 * match letter for letter, accents included, as in Ardüna or Plan Sulèr.
 */
const rows = table(`
Giavrina | Afterwards, take a carriage ride from Giavrina into the side valley. | Fahr danach von Giavrina mit der Kutsche ins Seitental.
Arvetta | Look in at the boatyard in Arvetta, where larch boats are still built. | Schau in Arvetta in die Werft, wo noch Boote aus Lärchenholz entstehen.
Crestavel | Stay in Crestavel until the evening: no village by the lakes keeps the sun longer. | Bleib bis am Abend in Crestavel: Kein Dorf an den Seen hat länger Sonne.
Talvero | Pack your swimming things: the mineral baths in Talvero are open until nine. | Pack die Badesachen ein: Das Mineralbad in Talvero ist bis neun Uhr abends offen.
Mundasch | Leave room in your rucksack for a piece of alp cheese from the dairy in Mundasch. | Lass im Rucksack Platz für ein Stück Alpkäse aus der Käserei Mundasch.
Selvarun | The guides’ office in Selvarun knows what conditions are like today. | Das Bergführerbüro in Selvarun weiss, wie die Verhältnisse heute sind.
Punt Marola | Allow an hour for the covered bridge and the valley museum in Punt Marola. | Plan in Punt Marola eine Stunde für die gedeckte Brücke und das Talmuseum ein.
Vezzalia | In Vezzalia you are welcome to watch the carvers at work. | In Vezzalia darfst du den Schnitzern bei der Arbeit zuschauen.
Ardüna | Walk through Ardüna and look for the sea monsters on the house walls. | Spazier durch Ardüna und such die Seeungeheuer an den Hauswänden.
Tschanova | Fill your bottle at the wooden fountain in the middle of Tschanova. | Füll deine Flasche am Holzbrunnen mitten in Tschanova.
Fuornera | Get a ring of rye bread from the bakery in Fuornera for the way home. | Hol dir in der Bäckerei Fuornera einen Roggenring für den Heimweg.
Plan Sulèr | Bring binoculars: at dusk the deer come close to Plan Sulèr. | Nimm den Feldstecher mit: In der Dämmerung kommen die Hirsche nahe an Plan Sulèr heran.
`)

/** What is worth doing in the village where a tour ends, in any season. */
export function tipFor({ name }: Village): Texts {
  // Dropping the first cell leaves the English and German texts as a pair. An unknown name hands
  // an empty list to inPairs instead of failing on undefined.
  const [tip] = inPairs(rows.find(([village]) => village === name)?.slice(1) ?? [])
  // Stops here, so that a missing row is noticed by its village name and not as an empty text.
  if (!tip) throw new Error(`There is no tip for ${name}`)
  return tip
}
