/*
 * Turns two text tables into lookups from a short word to what a house can be, cook or offer.
 * Category rows yield an id and bilingual dishes, tag rows an id and bilingual sentences that a
 * description may use. Both maps are filled once, when the module is loaded, and callers reach
 * them through categoryCalled and tagCalled, which throw on a word that has no row. The column
 * order matters throughout, since cells are told apart by position alone: first the short word,
 * then the name from which the id is found, then the texts.
 */
import { categoryId, tagId } from '../idOf'
import type { Texts } from '../records/texts'
import { inPairs, table } from '../table'

/** What a house is or cooks, by the short word that the tables use for it. */
interface Offer {
  /**
   * Found from the full name in the second column, not from the short word. A row's short word can
   * therefore be changed together with the tables that use it, while a changed name asks for a
   * different id.
   */
  id: string
  /** Stand without an article, and read the same as subject and as object. */
  dishes: Texts[]
}

// Word, category, dishes in English and in German.
const categoryRows = table(`
restaurant | Restaurant | barley soup; veal with mushrooms and rösti; cordon bleu; salads from the garden; braised beef with polenta; risotto with mountain cheese; roast chicken; capuns | Gerstensuppe; Kalbsgeschnetzeltes mit Rösti; Cordon bleu; Salate aus dem Garten; Schmorbraten mit Polenta; Risotto mit Bergkäse; Poulet aus dem Ofen; Capuns
bar | Bar | beer from the valley; wines by the glass; stone-pine gin; cocktails with mountain herbs; home-made lemonade; elderflower spritz; old whiskies; cider; drinks without alcohol; pear brandy | Bier aus dem Tal; Weine im Glas; Arvengin; Cocktails mit Bergkräutern; hausgemachte Limonade; Holunder-Spritz; alte Whiskys; Apfelwein; Drinks ohne Alkohol; Birnenbrand
mountain | Mountain restaurant | rösti with fried egg; alpine macaroni with apple sauce; goulash soup; sausage with onion sauce; apple strudel; polenta with mushrooms; cheese on toast; Kaiserschmarrn | Rösti mit Spiegelei; Älplermagronen mit Apfelmus; Gulaschsuppe; Bratwurst mit Zwiebelsauce; Apfelstrudel; Polenta mit Pilzen; Käseschnitten; Kaiserschmarrn
cafe | Coffee / Bistro | walnut tart; pear bread; hot chocolate; croissants; blueberry cake; bircher muesli; home-made ice cream; carrot cake; plaited bread with jam; quiche with salad; meringues with cream | Nusstorte; Birnbrot; heisse Schokolade; Gipfeli; Heidelbeerkuchen; Birchermüesli; hausgemachte Glace; Rüeblitorte; Zopf mit Konfitüre; Quiche mit Salat; Meringues mit Rahm
hut | Mountain hut | alp cheese; fresh milk; dried meat; hay flower soup; fruit tarts; rye bread | Alpkäse; frische Milch; Trockenfleisch; Heublumensuppe; Früchtewähen; Roggenbrot
club | Nightclub | long drinks; sparkling wine; beer on tap | Longdrinks; Schaumwein; Bier vom Fass
gourmet | Gourmet restaurant | char with sorrel; saddle of venison; celeriac baked in hay; mountain lamb with juniper; stone-pine ice cream; morel ravioli; beetroot with goat’s cheese | Saibling mit Sauerampfer; Rehrücken; Sellerie aus dem Heu; Berglamm mit Wacholder; Arvenglace; Morchelravioli; Randen mit Ziegenkäse
brasserie | Brasserie | steak and chips; onion soup; beef tartare; coq au vin; tarte flambée; crème brûlée | Steak frites; Zwiebelsuppe; Rindstatar; Coq au vin; Flammkuchen; Crème brûlée
local | Local specialities | capuns; buckwheat noodles with cabbage; barley soup; maluns with apple sauce; pizokel with bacon; air-dried beef; potato and sausage bake; nettle dumplings | Capuns; Pizzoccheri; Gerstensuppe; Maluns mit Apfelmus; Pizokel mit Speck; Bündnerfleisch; Plain in Pigna; Brennnesselknödel
snacks | Snacks | toasties; sandwiches; cheese boards; burgers; chips; pretzels; hot dogs; soup to take away | Toasts; Sandwiches; Käseplättli; Burger; Pommes frites; Brezeln; Hotdogs; Suppe im Becher
pasta | Pasta | tagliatelle with porcini; ravioli with sage butter; lasagne; gnocchi with gorgonzola; spaghetti with tomato and basil; tiramisu | Tagliatelle mit Steinpilzen; Ravioli mit Salbeibutter; Lasagne; Gnocchi mit Gorgonzola; Spaghetti mit Tomaten und Basilikum; Tiramisu
pizza | Pizza | pizza with buffalo mozzarella; calzone; pizza with dried beef and rocket; focaccia; white pizza with mountain cheese; antipasti | Pizza mit Büffelmozzarella; Calzone; Pizza mit Bresaola und Rucola; Focaccia; Pizza bianca mit Bergkäse; Antipasti
grill | Grill specialities | entrecôte with herb butter; lamb chops; spare ribs; sausages from the village butcher; grilled vegetables; burgers of highland beef | Entrecôte mit Kräuterbutter; Lammkoteletts; Spareribs; Würste vom Dorfmetzger; Gemüse vom Grill; Burger vom Hochlandrind
fish | Fish specialities | char from the lake; trout with almonds; fish soup; perch fillets; smoked whitefish; pike dumplings | Saibling aus dem See; Forelle mit Mandeln; Fischsuppe; Eglifilets; geräucherte Felchen; Hechtklösschen
game | Wild specialities | jugged venison with spätzli; chamois sausages; venison escalopes with red cabbage | Hirschpfeffer mit Spätzli; Gämswürste; Rehschnitzel mit Rotkraut
fondue | Cheese Fondue | fondue of three alp cheeses; tomato fondue; fondue with porcini; fondue with mountain herbs; fondue with cider | Fondue aus drei Alpkäsen; Tomatenfondue; Steinpilzfondue; Fondue mit Bergkräutern; Mostfondue
chinoise | Meat fondue | fondue chinoise; fondue bourguignonne | Fondue chinoise; Fondue bourguignonne
raclette | Raclette | raclette from the half wheel; smoked raclette with pears | Raclette vom halben Laib; Rauchraclette mit Birnen
wholefood | Wholefood cuisine | barley bowls; lentil salad; buckwheat pancakes; vegetable curry; spelt risotto; juices pressed to order | Gerstenbowls; Linsensalat; Buchweizencrêpes; Gemüsecurry; Dinkelrisotto; frisch gepresste Säfte
`)

// Word, tag, and what a description may say of it, in English and in German.
const tagRows = table(`
family | Family-friendly | Children have a menu of their own. | Für Kinder gibt es eine eigene Karte. | High chairs and crayons are provided. | Hochstühle und Farbstifte stehen bereit. | Most things also come as a half portion. | Das meiste gibt es auch als halbe Portion. | There is a play corner for small guests. | Kleine Gäste haben eine Spielecke.
parking | Parking | You can park behind the house. | Parkieren kannst du hinter dem Haus. | Guests park free of charge. | Gäste parkieren gratis.
terrace | Terrace | The terrace has sun until late afternoon. | Die Terrasse hat bis am späten Nachmittag Sonne. | On cold days there are blankets on the terrace. | An kalten Tagen liegen auf der Terrasse Decken bereit. | The terrace is sheltered from the wind. | Die Terrasse ist windgeschützt. | In good weather you can sit outside. | Bei schönem Wetter kannst du draussen sitzen.
stepless | Barrier-free access | There are no steps to the tables or the toilets. | Tische und Toiletten sind ohne Stufen erreichbar. | The entrance is level with the street. | Der Eingang ist ebenerdig.
wifi | WIFI
railway | Within walking distance of the mountain railway | It is a short walk from the mountain railway. | Von der Bergbahn sind es nur ein paar Minuten zu Fuss. | The time of the last ride down is written on the board by the door. | Die letzte Talfahrt steht auf der Tafel bei der Tür.
no-pets | No pets | Dogs have to stay outside. | Hunde müssen draussen bleiben. | Please leave your dog at home or at the hotel. | Lass den Hund bitte zu Hause oder im Hotel.
view | View | From the tables by the window you look over the whole valley. | Von den Fenstertischen siehst du über das ganze Tal. | Ask for a seat on the mountain side. | Frag nach einem Platz auf der Bergseite. | The view is at its best on the day after rain. | Am schönsten ist die Aussicht am Tag nach dem Regen.
quiet | Particularly quiet location | No traffic can be heard here. | Verkehr hört man hier keinen. | It stays quiet here, even in high season. | Auch in der Hochsaison bleibt es hier ruhig.
fumoir | Fumoir / smoking room | Smokers have a room of their own. | Wer raucht, hat ein eigenes Fumoir.
roof | Roof terrace | A staircase leads up to the roof terrace. | Eine Treppe führt auf die Dachterrasse.
takeaway | Take-Away | Everything is also available to take away. | Alles gibt es auch zum Mitnehmen. | Call ahead, and your order is ready in a quarter of an hour. | Ruf vorher an, dann ist deine Bestellung in einer Viertelstunde bereit. | Bring your own box and pay a franc less. | Wer die eigene Box mitbringt, zahlt einen Franken weniger.
central | Central location
garden | Garden | In summer you sit in the garden under old trees. | Im Sommer sitzt du im Garten unter alten Bäumen. | The herbs grow in the garden, between the tables. | Die Kräuter wachsen im Garten, zwischen den Tischen.
piano | Piano bar | From nine somebody plays the piano. | Ab neun spielt jemand Klavier.
self-service | Self-service | You help yourself at the counter. | Du bedienst dich selbst am Buffet.
all-day | Kitchen open all day | The kitchen takes no break in the afternoon. | Die Küche macht am Nachmittag keine Pause.
vegetarian | Vegetarian | There is always a good choice without meat. | Auch ohne Fleisch ist die Auswahl gross. | One of the dishes of the day is always vegetarian. | Eines der Tagesgerichte ist immer vegetarisch.
gluten-free | Gluten-free | On request the kitchen cooks without gluten. | Auf Wunsch kocht die Küche glutenfrei.
vegan | Vegan | Vegan dishes are clearly marked. | Vegane Gerichte sind gut gekennzeichnet.
classic | Classic
italian | Italian
international | International
asian | Asian
swiss | Swiss
mediterranean | Mediterranean
regional | Regional | Meat and cheese come from farms in the valley. | Fleisch und Käse kommen von Höfen im Tal. | Every dish is listed with the farm it comes from. | Bei jedem Gericht steht, von welchem Hof es kommt.
french | French
sushi | Sushi
`)

// The vocabulary also has a "Classic" that is a way of cross-country skiing.
const CLASSIC_CUISINE = 'f9f665f53787'

/**
 * Pairs the dishes of two lists by their position, so both languages must name them in the same
 * order. For the chinoise row, 'fondue chinoise; fondue bourguignonne' and its German cell give
 * two pairs, each with English first. If one German dish were left out in the middle, all later
 * ones would move up by one and stand beside the wrong English dish, without any error.
 */
export function dishList(english: string, german: string): Texts[] {
  // The separator is a semicolon with a space. Without the space two dishes stay one entry, and
  // the pairs after it no longer line up.
  const inGerman = german.split('; ')
  // The English list sets the length. A dish without a German partner gets null, and surplus
  // German dishes are dropped. An empty English cell still yields one entry, with an empty name,
  // because splitting an empty string gives one empty part.
  return english.split('; ').map((dish, index) => [dish, inGerman[index] ?? null])
}

/**
 * Each row becomes one entry under its short word, so 'hut' leads to the id of 'Mountain hut' and
 * to its dishes, from alp cheese to rye bread. Short words have to be unique within the table: of
 * two rows with the same word the Map keeps the later one. Missing cells fall back to empty
 * strings, which leaves a short row with a nameless dish instead of failing here.
 */
const categories = new Map(
  categoryRows.map(([word = '', name = '', english = '', german = '']): [string, Offer] => [
    word,
    { id: categoryId(name), dishes: dishList(english, german) },
  ]),
)

/**
 * All cells after the name are sentences, English and German in turn. The family row has eight of
 * them, which makes four pairs; one sentence too few would shift the languages of all that follow.
 * Rows such as wifi and central have no sentences and add only their id. The classic row is picked
 * out by its short word and skips the search by name, because its name alone does not tell the
 * cuisine from the skiing style.
 */
const tags = new Map(
  tagRows.map(([word = '', name = '', ...sentences]) => [
    word,
    { id: word === 'classic' ? CLASSIC_CUISINE : tagId(name), sentences: inPairs(sentences) },
  ]),
)

/**
 * Categories and tags are separate sets of words. 'sushi' is a tag only, so asking for it here
 * throws.
 */
export const categoryCalled = (word: string) => called(categories, word)
/**
 * Gives an entry with sentences where a category has dishes; the type parameter of called keeps
 * the two apart for the caller.
 */
export const tagCalled = (word: string) => called(tags, word)

/**
 * Looks a word up exactly as it is spelled, so 'Bar' does not find 'bar'. The entries are objects
 * and thus truthy, which means that the check below fails only for a word without a row, not for a
 * tag with no sentences.
 */
function called<Entry>(entries: Map<string, Entry>, word: string) {
  const entry = entries.get(word)
  // Stops at once and names the word. If undefined were passed on instead, a typing error in a
  // house's row would only show later, when somebody reads the id, and without a hint at the word
  // that caused it.
  if (!entry) throw new Error(`No restaurant offers "${word}"`)
  return entry
}
