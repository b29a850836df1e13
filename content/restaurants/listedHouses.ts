/*
 * Holds houses that are written out one by one, in contrast to the kinds, which only say what a
 * house may be like. Two blocks of text go through the same table function as the module loads,
 * and each is exported under its own name. A row has seven cells between bars, read by position,
 * so an empty cell must keep its bar. The third cell has to be a key of kinds. Numbers are sorted
 * as text through both blocks, which is why 10397 follows 102806; the first one contains letters,
 * so they cannot be treated as numeric.
 */
import { table } from '../table'

// Number; title, or the English and the German one; kind; village and spot, or landmark; categories; tags; price.

export const firstRun = table(`
4a2c2bfb-1a7b-472b-a7cf-59fd6936254f | Festival Kitchen / Festivalküche | restaurant | talvero, Lakeside promenade | restaurant | self-service family |
100528 | Stüva Gronda | gourmet | talvero, Mineral baths | restaurant gourmet local grill fish | parking stepless wifi no-pets view vegetarian classic regional | high
101554 | Ristorante Bellariva | trattoria | talvero, Lakeside promenade | restaurant pizza pasta grill fish | terrace family view vegetarian italian mediterranean | medium
101904 | Cheese Cellar / Käsekeller | fondue | mundasch, Dairy | restaurant local fondue raclette | family parking swiss regional | medium
101974 | Cristallina | gourmet | selvarun, Sundial square | restaurant gourmet fish | no-pets quiet french | high
102806 | La Fiamma | gourmet | crestavel, West end | restaurant gourmet grill | stepless parking international | high
10397 | Pizzeria Staziun | pizzeria | punt-marola, Railway station | restaurant pizza pasta | takeaway family italian | low
104474 | Brasserie Grand Café | brasserie | talvero, Pedestrian zone | restaurant brasserie grill | central terrace all-day french |
104960 | Land & Lake / Land & See | grill | arvetta, Boatyard | restaurant grill fish | terrace parking |
113565 | Club Eiskeller | club | talvero, Escalator | bar club | no-pets fumoir |
113829 | Dancing Stalla | club | selvarun, Mill stream | bar club | |
11628 | Curlingbar | bar | talvero, Sports centre | bar snacks | parking |
117823 | Bar Perron 1 | bar | talvero, Railway station | bar snacks | wifi central |
11824 | Library Café / Bibliothekscafé | cafe | talvero, Library | cafe snacks | wifi stepless quiet |
120197 | Café Chaplutta | cafe | giavrina, Chapel | cafe snacks | terrace | low
123128 | Campsite Bistro / Campingbistro | cafe | arvetta, Campsite | cafe snacks | self-service family parking | low
124507 | Hunter’s Grill / Jägergrill | grill | fuornera, Wayside cross | restaurant grill | |
132001 | Sushi Nami | asian | talvero, Shopping street | restaurant fish | takeaway asian sushi | high
134104 | Truita | fish | giavrina, Boat jetty | restaurant fish | view terrace |
137271 | Pizzeria Sportiva | pizzeria | vezzalia, Sports field | restaurant pizza | |
141514 | Fondue Gondola / Fonduegondel | fondue | crestavel, Cable car | restaurant fondue | railway swiss | medium
142743 | Caffè Bar Corso | cafe | punt-marola, Old village | bar cafe | central |
143760 | Hotel Bar Bellavista / Hotelbar Bellavista | bar | talvero, Mineral baths | bar | wifi parking piano fumoir |
147359 | Restaurant Bellavista | restaurant | talvero, Mineral baths | restaurant | parking wifi classic |
151005 | Bar Furà | bar | crestavel, Cable car | bar | railway terrace |
15105 | Guides’ Bar / Bergführerbar | bar | selvarun, Guides’ office | bar | |
156427 | Bar Tschierva | bar | selvarun, Station | bar | no-pets |
156484 | Bar Lindenblüte | bar | arvetta, Lime tree square | bar | |
165794 | Bar Cuort | bar | fuornera, Historic square | bar | quiet |
169138 | Bridge Bar / Brückenbar | bar | punt-marola, Covered bridge | bar | |
17225 | Bar Portas | bar | mundasch, Old lane | bar | |
177356 | Bar Sirena | bar | arduena, Sgraffito house | bar | wifi |
179548 | Bar Clavadatsch | bar | talvero, Funicular | bar | railway |
181089 | Bar 1822 | bar | talvero, School square | bar | central no-pets |
190297 | Bar Rolltreppe | bar | talvero, Escalator | bar | |
190923 | Sledge Bar / Schlittelbar | bar | punt-marola, Funicular | bar | |
191198 | Bar Passlung | bar | plan-suler, Floodlit track | bar | |
196222 | Bar Diamant | bar | talvero, Shopping street | bar | |
199835 | Ustaria Bügl Vegl | inn | tschanova, Fountain square | restaurant | family regional |
201221 | Clinic Restaurant / Klinikrestaurant | restaurant | punt-marola, Clinic | restaurant | self-service stepless vegetarian |
202917 | Café Mulin | cafe | vezzalia, Mill | cafe | |
204611 | Café Dorfladen | cafe | plan-suler, Village shop | cafe | |
207005 | Café Isla | cafe | arduena, River meadow | cafe | |
208197 | | restaurant | talvero, Library | | |
`)

/**
 * Goes on in the same order after 208197, with no number used twice. Here the place may be one
 * landmark without a comma: all mountain and hut rows are written so, and so is the inn at fedra.
 * Split only the place at its comma, since a title such as 'Terrassa, Plaun Alba' has one too. A
 * landmark does not identify a house, as plaun-alba, corn-fura and muot-sarnura each have two. In
 * row 7566 the categories are 'restaurant hut local fondue', the tags are empty and the price is
 * 'low'; without the empty cell, 'low' would be read as a tag.
 */
export const secondRun = table(`
211559 | Ustaria Tamberla | inn | selvarun, Sundial square | restaurant local pasta grill fish game fondue | parking stepless wifi family terrace vegetarian classic italian swiss | medium
212520 | Stüvetta dal Chaschöl | fondue | mundasch, Old lane | restaurant local grill fondue chinoise raclette | family terrace quiet vegetarian classic swiss | medium
219948 | Plaun Alba Mountain Restaurant / Bergrestaurant Plaun Alba | mountain | plaun-alba | restaurant mountain local pasta grill snacks | self-service terrace family view wifi railway vegetarian | low
221118 | Muot Sarnura | mountain | muot-sarnura | restaurant mountain local pasta game snacks | family view railway vegetarian classic international swiss | medium
221140 | Ristorante Miralago | trattoria | talvero, Lakeside promenade | restaurant pizza pasta fish | garden stepless parking family vegetarian italian mediterranean | medium
221141 | Bar Miralago | bar | talvero, Lakeside promenade | bar | stepless parking wifi no-pets piano fumoir |
221244 | Trattoria Crestavel | trattoria | crestavel, Village shop | restaurant local pizza pasta | parking stepless terrace family vegetarian classic italian |
223223 | Plaun Furà | mountain | plaun-fura | mountain local pasta snacks | family terrace railway vegetarian | low
28430 | Chatschader | inn | fuornera, Historic square | restaurant local grill game | garden family parking quiet |
55328 | Fondue & Raclette Punt | fondue | punt-marola, Covered bridge | restaurant local fondue raclette | family parking vegetarian |
62986 | Orangerie | restaurant | talvero, Mineral baths | restaurant pasta grill fish | stepless parking wifi family no-pets vegetarian classic italian international asian | medium
70412 | Surfer's Bar | bar | arvetta, Surf school | bar snacks pizza | terrace |
7566 | Alp Sursila | hut | alp-sursila | restaurant hut local fondue | | low
7569 | Gasthaus Fedra | inn | fedra | restaurant local fish | family parking |
7572 | Plaun Curtins | mountain | plaun-curtins | mountain local snacks | terrace family view railway |
7592 | Erva | wholefood | selvarun, Mill stream | restaurant local wholefood | takeaway stepless parking wifi vegetarian gluten-free vegan international asian | medium
7604 | Pizzeria Maruna | pizzeria | crestavel, Footbridge | restaurant pizza | takeaway family italian | low
7605 | Spaghetteria Scoula | trattoria | talvero, School square | restaurant pasta | wifi parking stepless family vegetarian classic italian international |
7625 | Grill & Bar Chavals | grill | crestavel, Riding school | restaurant grill | parking no-pets |
7626 | Ustaria Sgrafit | inn | arduena, Sgraffito house | restaurant local | stepless parking wifi family terrace vegetarian |
7634 | Snow Bar Furà / Schneebar Furà | bar | crestavel, Cable car | bar snacks | terrace railway |
7635 | Bar Glatscha | bar | mundasch, Ice rink | bar snacks | parking |
7642 | Pasteria Corn Furà | mountain | corn-fura | mountain pasta | family railway vegetarian italian |
7667 | Café Dus Bügls | cafe | giavrina, Village square | cafe snacks | wifi central | low
7690 | Badi-Café Tschanova | cafe | tschanova, Open-air pool | cafe snacks | stepless |
7702 | Alp d'Ardüna | hut | alp-arduena | hut local | |
7710 | Ospizi Lischna | mountain | ospizi-lischna | restaurant mountain local | terrace view quiet railway |
7716 | Alp Tamberla | hut | alp-tamberla | hut cafe snacks | family quiet railway | low
7735 | Kiosk Parc | snack | plan-suler, Reserve | snacks | takeaway | low
7737 | Terrassa, Plaun Alba | mountain | plaun-alba | restaurant mountain | terrace view roof railway |
7753 | Stüvetta, Corn Furà | mountain | corn-fura | restaurant mountain | terrace view railway |
7755 | Tegia Sarnura | mountain | muot-sarnura | restaurant mountain | terrace railway |
7768 | Station Buffet Punt Marola / Buffet Punt Marola | restaurant | punt-marola, Railway station | restaurant cafe | vegetarian |
7803 | Café-Restaurant Resgia | restaurant | vezzalia, Carvers’ workshop | restaurant cafe | classic |
7823 | «Aura» - Fine Dining / Aura | gourmet | talvero, Shopping street | restaurant gourmet | wifi parking stepless no-pets quiet vegetarian |
7826 | Club Tschler | club | talvero, Pedestrian zone | bar club | central no-pets fumoir |
7829 | Siam Stübli | asian | selvarun, Station | restaurant | no-pets asian | medium
7838 | Restaurant Loipa | restaurant | selvarun, Cross-country centre | restaurant | parking no-pets |
7840 | Restaurant Isla | restaurant | arduena, River bridge | restaurant | |
7849 | Alp Fuorna | hut | alp-fuorna | hut | |
7853 | Sky Bar | bar | talvero, Funicular | bar | wifi parking stepless roof fumoir |
7854 | Bar Tetg | bar | talvero, Escalator | bar | view roof |
7857 | Bar Aurora | bar | crestavel, West end | bar | roof |
7864 | Bar Steinbock | bar | selvarun, Gorge | bar | no-pets |
7870 | Cigar Lounge Larisch | bar | talvero, Mineral baths | bar | fumoir |
7871 | Bar Posta Veglia | bar | punt-marola, Old village | bar | wifi |
7873 | Gin & Tonic | bar | talvero, Library | bar | |
7874 | Bar Curtins | bar | fuornera, Chairlift | bar | |
7876 | Bar Charrozza | bar | giavrina, Carriage stand | bar | |
7878 | Werftbar | bar | arvetta, Boatyard | bar | |
84717 | Bar Baselgia | bar | vezzalia, Church | bar | |
84719 | Dorfbeizli Tschanova | inn | tschanova, Old school house | | |
9565 | Bar Fuorns | bar | fuornera, Bread ovens | bar | |
96105 | Wanderbar | bar | talvero, Sports centre | bar | |
`)
