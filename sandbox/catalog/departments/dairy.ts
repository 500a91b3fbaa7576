export const dairy = `
Lácteos y fiambres | icon=lacteos | Conservá en la heladera entre 2 y 8 °C. Una vez abierto, consumí dentro de los tres días.

Leches | food=5,3,3
sachet | Lactarina | Leche entera | 1 L | 1890 | 🐄
sachet | Lactarina | Leche descremada | 1 L | 1890 | 🥛 | tint=green,mint food=5,3,0
carton | Cremalta | Leche entera larga vida | 1 L | 2390 | 🐄 | cap=white promo=second50
carton | Cremalta | Leche sin lactosa | 1 L | 2790 | 🥛 | cap=white tint=purple,cream
carton | Norvale | Leche parcialmente descremada | 1 L | 1690 | 🥛 | cap=blue
carton | Vaquelina | Leche chocolatada | 1 L | 3490 | 🍫 | cap=yellow tint=cocoa,gold promo=member20 excess=Azúcares
box | Lactarina | Leche en polvo | 800 g | 11900 | 🐮 | tint=navy,lemon
waisted | Granja Lucero | Leche fresca de tambo | 900 ml | 2990 | 🐄 | in=white cap=red tint=red,cream
waisted | Cremalta | Leche con proteínas | 1 L | 3190 | 💪 | in=white cap=black tint=black,gold

Yogures y postres | food=15,3,3 in=white cap=white excess=Azúcares
tub | Lactarina | Yogur con frutillas | 190 g | 1390 | 🍓 3 | tint=pink,rose promo=3x2
sachet | Lactarina | Yogur bebible de vainilla | 900 g | 2490 | 🌼 | tint=amber,cream
tub | Cremalta | Yogur griego natural | 150 g | 1790 | 🏛️ | tint=navy,ice excess=
flask | Cremalta | Yogur bebible de durazno | 185 g | 1290 | 🍑 | tint=orange,cream
tub | Vitalma | Yogur con cereales | 165 g | 1590 | 🥣 | cap=gold
tub | Golosín | Postre de chocolate | 120 g | 1190 | 🍫 | tint=cocoa,peach cap=brown
flatTin | Vaquelina | Flan con caramelo | 240 g | 1990 | 🍮 | tint=amber,cream
flask | Bosquín | Leche fermentada con arándanos | 100 g | 890 | 🫐 | tint=purple,lilac
tub | Granja Lucero | Arroz con leche | 180 g | 1490 | 🍚 | tint=sky,cream
carton | Lactarina | Yogur bebible de banana | 1 L | 3190 | 🍌 | tint=yellow,cream

Quesos | food=2,22,26 in=white
tray | Vaquelina | Queso cremoso | | 9890 | 🧀 3 | step=0.25 dye=cream in=sky promo=20%
tub | Cremalta | Queso crema | 290 g | 3490 | 🥯 | cap=sky
sachet | Vaquelina | Queso rallado | 120 g | 3190 | 🧀 | tint=forest,lemon
tray | Buen Pastizal | Queso pategrás | | 17900 | 🧀 | step=0.25
pillowPack | Lactarina | Queso muzzarella | 500 g | 6490 | 🍕 | tint=forest,cream
tray | Buen Pastizal | Queso azul | | 21900 | 🧀 | step=0.1 dye=mint in=black large
bar | Cremalta | Queso cheddar en fetas | 150 g | 3290 | 🍔 | tint=orange,lemon
tub | Norvale | Ricota entera | 500 g | 3190 | 🥛
tub | Vaquelina | Queso untable con jamón | 190 g | 2490 | 🐷 | tint=red,rose cap=red
pouch | Norvale | Queso en hebras | 150 g | 2890 | 🧀 3

Mantecas y cremas | food=1,1,60
longBox | Lactarina | Manteca | 200 g | 3390 | 🧈 | tint=yellow,blue
tub | Lactarina | Crema de leche | 350 ml | 3690 | 🥛 | tint=red,rose in=white cap=red
flatTin | Solmarena | Margarina untable | 200 g | 1890 | 🌻
longBox | Norvale | Manteca | 100 g | 1590 | 🧈
spray | Cremalta | Crema chantilly | 250 g | 5990 | 🍨 | tint=pink,cream

Fiambres | food=2,18,14 excess=Sodio
pillowPack | La Tapera | Jamón cocido feteado | 200 g | 3990 | 🥪 | promo=member15
tray | La Tapera | Jamón crudo | | 36900 | 🥓 5 | step=0.1 in=black
longBag | Chacarero | Salamín picado fino | 180 g | 4490 | 🐖
pillowPack | Granja Lucero | Salchichas de Viena | 6 un. | 1990 | 🌭 | tint=red,yellow promo=2x1
bar | Buen Pastizal | Mortadela con pistachos | 150 g | 2490 | 🐷 | tint=forest,rose

Huevos y pastas frescas | food=40,10,6
wideBox | Granja Lucero | Huevos blancos | 12 un. | 3890 | 🥚 5
longBox | Granja Lucero | Huevos de campo | 6 un. | 2590 | 🐓 | tint=forest,cream
pillowPack | Doña Ofelina | Tapas para empanadas | 12 un. | 1690 | 🥟 3
wideBox | Nonna Delfa | Ravioles de ricota y espinaca | 500 g | 4290 | 🥬 | tint=forest,cream
pouch | Nonna Delfa | Ñoquis de papa | 500 g | 2890 | 🥔 3 | tint=wine,cream
bag | Doña Ofelina | Tapas para pascualina | 400 g | 2290 | 🥧 | tint=forest,cream
`;
