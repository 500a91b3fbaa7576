export const pantry = `
Almacén | icon=almacen | Guardalo en un lugar fresco y seco. Una vez abierto, cerralo bien o pasalo a un frasco. Industria argentina.

Aceites y vinagres | food=0,0,100 in=yellow
oil | Solmarena | Aceite de girasol | 1,5 L | 4890 | 🌻 3 | cap=yellow promo=25%
oil | Norvale | Aceite de girasol | 900 ml | 2590 | 🌻 | cap=blue
spirit | Olivar Andino | Aceite de oliva extra virgen | 500 ml | 11900 | 🫒 3 | in=olive cap=black promo=member15
oil | Quintalia | Aceite de maíz | 900 ml | 4690 | 🌽 3 | cap=green
spray | Solmarena | Rocío vegetal | 120 g | 3490 | 🍳 | tint=yellow,forest in=silver
jug | Solmarena | Aceite mezcla | 3 L | 8990 | 🌻 5 | tint=red,yellow large
waisted | Doña Ofelina | Vinagre de manzana | 500 ml | 1690 | 🍎 | in=amber food=1,0,0 cap=brown
bottle | Norvale | Vinagre de alcohol | 1 L | 1190 | 💧 | in=ice food=0,0,0
beer | Olivar Andino | Aceto balsámico | 250 ml | 4290 | 🍇 | in=cocoa tint=wine,cream cap=gold food=17,0,0

Pastas secas | food=72,12,1
bag | Nonna Delfa | Fideos tallarines | 500 g | 1850 | 🍝
longBag | Nonna Delfa | Fideos spaghetti | 500 g | 1790 | 🌾 3 | tint=red,yellow promo=second50
pouch | Trigalba | Fideos tirabuzón | 500 g | 1490 | 🍝 | look=medal tint=forest,cream
sachet | Norvale | Fideos mostachol | 500 g | 1090 | 🍝 | tint=white,red
box | Nonna Delfa | Lasaña precocida | 250 g | 3890 | 🥘 | look=paper tint=navy,cream
bag | Trigalba | Fideos de espinaca | 500 g | 2190 | 🥬 3 | tint=green,mint
slimBox | Vitalma | Fideos de arroz sin TACC | 300 g | 3290 | 🍜
sachet | Trigalba | Fideos para sopa | 500 g | 1390 | 🍲 | tint=orange,cream
longBag | Vitalma | Fideos integrales | 500 g | 2290 | 🌾 | tint=brown,cream look=stripes
box | Nonna Delfa | Fideos penne rigate | 500 g | 2490 | 🍅 3 | look=medal tint=blue,lemon

Arroz y legumbres | food=76,8,1
bag | Norvale | Arroz largo fino | 1 kg | 1390 | 🍚
box | Arrozal | Arroz parboil | 1 kg | 2690 | 🍛 | tint=amber,cream promo=member20
brick | Arrozal | Arroz doble carolina | 1 kg | 3290 | 🍚
pouch | Vitalma | Arroz integral | 500 g | 1890 | 🌾 3 | tint=brown,cream
sachet | Quintalia | Lentejas secas | 400 g | 2190 | 🫘 3 | dye=brown tint=brown,cream
sachet | Chacarero | Porotos alubia | 500 g | 2390 | 🫘 3 | dye=cream tint=teal,cream
bag | Chacarero | Maíz pisingallo | 400 g | 1290 | 🍿 | tint=red,yellow
pouch | Vitalma | Quinoa blanca | 250 g | 4590 | 🥗
wideBox | Arrozal | Risotto a la española | 240 g | 2990 | 🥘 | tint=red,cream
brick | Quintalia | Garbanzos secos | 400 g | 1890 | 🧆 | tint=olive,cream

Conservas | food=14,5,1
carton | Quintalia | Puré de tomate | 520 g | 1290 | 🍅 3 | tint=red,cream promo=3x2
flatTin | Marejal | Atún al natural | 170 g | 2990 | 🐟 | food=0,24,1
tin | Quintalia | Arvejas remojadas | 300 g | 1090 | 🫛 3
tin | Chacarero | Choclo amarillo en grano | 300 g | 1790 | 🌽 3 | tint=forest,yellow
tin | Doña Ofelina | Duraznos en almíbar | 820 g | 3190 | 🍑 3 | tint=orange,cream promo=20%
tin | Quintalia | Palmitos enteros | 400 g | 4990 | 🌴 | tint=teal,cream stock=0
jar | Olivar Andino | Aceitunas verdes descarozadas | 300 g | 3390 | 🫒 3 | in=olive cap=gold
flatTin | Marejal | Caballa en aceite | 380 g | 4290 | 🐟 3 | tint=red,yellow food=0,20,12
tin | Norvale | Tomate perita | 400 g | 990 | 🍅 3 | tint=white,red
longBox | Marejal | Sardinas en aceite | 125 g | 2190 | 🐟 | tint=teal,lemon food=0,22,11
jar | Chacarero | Pepinitos en vinagre | 330 g | 2990 | 🥒 3 | in=lime cap=forest tint=forest,cream
flatTin | La Tapera | Paté de carne | 90 g | 990 | 🐄 | excess=Sodio
tin | Vitalma | Champiñones laminados | 184 g | 2790 | 🍄 3 | dye=beige tint=brown,cream
jar | Doña Ofelina | Morrones asados | 220 g | 3890 | 🫑 3 | dye=red in=red cap=gold
tin | Citrelia | Ananá en rodajas | 565 g | 4490 | 🍍 | tint=teal,lemon
carton | Huerta Polar | Jardinera de verduras | 340 g | 1190 | 🥕 3

Aderezos y salsas | food=12,1,20 excess=Sodio
pouch | Mayorela | Mayonesa clásica | 475 g | 2790 | 🥚 3 | excess=Grasas_totales,Sodio promo=second70
squeeze | Mayorela | Kétchup | 400 g | 2490 | 🍅 | tint=red,cream in=red cap=white
squeeze | Mayorela | Mostaza | 250 g | 1490 | 🌭 | tint=amber,lemon in=yellow cap=red
sachet | Mayorela | Salsa golf | 250 g | 1690 | 🍤 | tint=orange,peach
pouch | Nonna Delfa | Salsa fileto | 340 g | 1390 | 🍅 3 | tint=forest,red
beer | Especiera | Salsa de soja | 250 ml | 2290 | 🍣 | in=cocoa cap=red tint=red,cream
jar | La Tapera | Chimichurri | 180 g | 2590 | 🌿 3 | in=olive cap=red
waisted | Monte Bravo | Salsa picante | 150 ml | 2190 | 🌶️ | in=orange cap=black
squeeze | La Tapera | Salsa barbacoa | 390 g | 3190 | 🔥 | in=cocoa cap=black
sachet | Norvale | Mayonesa liviana | 237 g | 1090 | 🥚
waisted | Citrelia | Jugo de limón | 500 ml | 1890 | 🍋 | in=lemon cap=green tint=green,lemon excess=

Harinas y repostería | food=74,10,1
brick | Trigalba | Harina de trigo 000 | 1 kg | 1190 | 🌾 3 | min=2 max=6
brick | Trigalba | Harina leudante | 1 kg | 1690 | 🧁 | tint=blue,cream
brick | Norvale | Harina 0000 | 1 kg | 990 | 🥖
bag | Chacarero | Polenta instantánea | 500 g | 1390 | 🌽 3 | tint=yellow,red
box | Dulzaina | Bizcochuelo de vainilla | 540 g | 2890 | 🍰 | excess=Azúcares promo=2x1
cube | Dulzaina | Flan de vainilla | 60 g | 990 | 🍮 | tint=amber,cream
cube | Golosín | Gelatina de cereza | 40 g | 890 | 🍒 | tint=red,rose
sachet | Migabel | Pan rallado | 500 g | 1490 | 🍞 | tint=brown,cream
box | Norvale | Bicarbonato de sodio | 50 g | 790 |
box | Trigalba | Almidón de maíz | 500 g | 2690 | 🌽 | tint=yellow,navy look=plain
shaker | Dulzaina | Esencia de vainilla | 100 ml | 1590 | 🌼 | in=cocoa cap=yellow tint=brown,cream
pouch | Pizzorra | Premezcla para pizza sin TACC | 500 g | 3990 | 🍕
sachet | Dulzaina | Coco rallado | 100 g | 1690 | 🥥 | tint=teal,white

Sal, especias y caldos
slimBox | Nivalia | Sal fina | 500 g | 1190 | 🧂
sachet | Especiera | Orégano | 25 g | 890 | 🌿 | tint=forest,mint
shaker | Especiera | Pimentón dulce | 50 g | 1790 | 🫑 | dye=red in=red cap=black
shaker | Especiera | Ajo granulado | 60 g | 1990 | 🧄 | in=beige cap=black tint=purple,cream
brick | La Tapera | Sal parrillera | 1 kg | 1590 | 🔥 | tint=navy,white
wideBox | Granja Lucero | Caldo de gallina | 12 un. | 1890 | 🐔 | tint=forest,yellow excess=Sodio
sachet | Quintalia | Sopa crema de zapallo | 70 g | 1490 | 🥣 | tint=orange,cream
box | Papinas | Puré de papas instantáneo | 125 g | 1690 | 🥔 3 | tint=blue,yellow
shaker | Especiera | Pimienta negra en grano | 45 g | 3290 | 🫐 3 | dye=black in=cocoa cap=silver
sachet | Especiera | Ají molido | 50 g | 990 | 🌶️ | tint=red,cream

Snacks | food=52,6,33 excess=Sodio,Calorías
bag | Crocantes | Papas fritas clásicas | 140 g | 3490 | 🥔 3 | promo=2x1
bag | Crocantes | Papas fritas sabor jamón | 85 g | 2390 | 🍖 | tint=wine,peach
bag | Papinas | Chizitos de queso | 120 g | 2190 | 🧀 3 | tint=orange,lemon
pouch | Chacarero | Maní tostado salado | 250 g | 1990 | 🥜 3 | tint=navy,gold
bag | Monte Bravo | Nachos picantes | 150 g | 3290 | 🌶️ 3 | tint=black,orange
longBag | Crocantes | Palitos salados | 110 g | 1490 | 🥨 | tint=blue,yellow
pouch | Vitalma | Mix de frutos secos | 150 g | 4990 | 🌰 3 | excess= promo=member25
can | Papinas | Papas en tubo crema y cebolla | 140 g | 4290 | 🧅 | tint=green,lemon
pouch | Zumbitos | Pochoclos dulces | 150 g | 1790 | 🍿 | tint=sky,white excess=Azúcares
`;
