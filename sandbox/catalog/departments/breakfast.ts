export const breakfast = `
Desayuno y merienda | icon=desayuno | Para empezar el día o acompañar la tarde. Guardalo bien cerrado, lejos del calor y la humedad.

Yerba mate
brick | Tacuarembé | Yerba mate con palo | 1 kg | 5690 | 🧉 | promo=member20
brick | Norvale | Yerba mate | 1 kg | 3690 | 🧉 | tint=white,forest
brick | Monte Bravo | Yerba mate despalada | 500 g | 3890 | 🐆
brick | Tacuarembé | Yerba mate suave | 500 g | 2990 | 🍃 | tint=yellow,forest
brick | Vitalma | Yerba mate con hierbas serranas | 500 g | 3190 | 🌿 3
pouch | Chacarero | Yerba mate orgánica | 500 g | 5290 | 🦜 | tint=beige,forest
brick | Citrelia | Yerba mate con naranja | 500 g | 3090 | 🍊 | promo=second50
wideBox | Tacuarembé | Mate cocido en saquitos | 25 un. | 1390 | 🍵
brick | La Tapera | Yerba mate barbacuá | 500 g | 4790 | 🔥 | tint=cocoa,cream
brick | Frescal | Yerba mate para tereré | 500 g | 3290 | 🧊 3 | tint=sky,ice

Café, té y cacao
brick | Umbrío | Café molido torrado | 500 g | 15900 | ☕ | stock=3
jar | Umbrío | Café instantáneo | 170 g | 9890 | ☕ | in=cocoa cap=red tint=red,gold promo=member25
wideBox | Tealina | Té negro en saquitos | 50 un. | 2490 | 🫖
slimBox | Umbrío | Café en cápsulas | 10 un. | 8490 | 🫘 3 | dye=brown tint=black,amber
pouch | Finca Tordilla | Café en grano de especialidad | 250 g | 17900 | 🦙 | large
cube | Tealina | Té de manzanilla | 25 un. | 1690 | 🌼 3 | tint=amber,cream
cube | Tealina | Té verde con menta | 20 un. | 2190 | 🍃 | tint=green,mint
tin | Zumbitos | Cacao en polvo | 360 g | 3290 | 🍫 | excess=Azúcares food=85,4,3
box | Norvale | Café en saquitos | 20 un. | 4290 | ☕ | tint=white,brown
slimBox | Tealina | Té de frutos rojos | 20 un. | 2390 | 🍒 | tint=wine,rose
pouch | Cremalta | Capuchino instantáneo | 125 g | 4190 | ☕ | tint=brown,cream

Galletitas | food=68,6,19 excess=Azúcares,Calorías
bag | Migabel | Galletitas con chips | 400 g | 2590 | 🍪 3 | promo=2x1
pillowPack | Trigalba | Galletitas de agua | 300 g | 1490 | 🌾 | excess=Sodio
longBag | Golosín | Galletitas de chocolate rellenas | 118 g | 1390 | 🍪 | dye=cocoa tint=blue,white
bag | Dulzaina | Galletitas surtidas | 390 g | 2790 | 🥮 3
sachet | Chacarero | Bizcochitos de grasa | 200 g | 1190 | 🧉 | tint=yellow,red excess=Sodio
pillowPack | Migabel | Pepas de membrillo | 300 g | 1590 | 🍪 3 | tint=wine,peach
bar | Dulzaina | Obleas de frutilla | 100 g | 990 | 🧇
longBag | Vitalma | Galletas de arroz | 100 g | 1690 | 🍘 | excess=
pillowPack | Norvale | Vainillas | 12 un. | 1290 | 🌼 | tint=white,amber
bag | Zumbitos | Galletitas de animalitos | 250 g | 1890 | 🦒 | tint=aqua,lemon
box | Trigalba | Tostadas de mesa | 200 g | 1790 | 🍞 3 | tint=brown,cream excess=
longBag | Migabel | Galletitas de limón | 130 g | 1090 | 🍋 | tint=yellow,forest

Dulces y mermeladas | food=58,2,2 excess=Azúcares
tub | Vaquelina | Dulce de leche clásico | 400 g | 3290 | 🍮 | in=white cap=cream promo=20%
jar | Doña Ofelina | Mermelada de durazno | 454 g | 3190 | 🍑 3 | in=amber cap=brown
jar | Doña Ofelina | Mermelada de frutilla | 454 g | 3690 | 🍓 3 | in=wine cap=red tint=red,cream
tub | Norvale | Dulce de leche repostero | 1 kg | 5490 | 🎂 | in=brown cap=blue
squeeze | Zumbitos | Miel pura | 500 g | 5290 | 🐝 | in=amber cap=yellow
flatTin | Chacarero | Dulce de batata | 700 g | 3490 | 🍠
jar | Bosquín | Mermelada de arándanos light | 390 g | 4190 | 🫐 3 | in=navy cap=lilac tint=purple,rose excess=
jar | Crocantes | Pasta de maní | 350 g | 4390 | 🥜 3 | in=beige cap=red
jar | Norvale | Mermelada de naranja | 454 g | 1990 | 🍊 3 | in=orange
jar | Alfajorín | Crema de avellanas y cacao | 350 g | 7490 | 🌰 3 | in=cocoa cap=white

Cereales y azúcar | food=84,6,2
box | Zumbitos | Cereal con miel | 300 g | 4390 | 🍯 | excess=Azúcares
brick | Dulzaina | Azúcar común | 1 kg | 1390 | 🍬 | tint=sky,white max=10
box | Zumbitos | Copos de maíz | 400 g | 3690 | 🐓 | tint=green,lemon
box | Bosquín | Bolitas de chocolate | 230 g | 3490 | 🐵 | tint=brown,yellow promo=second70
pouch | Vitalma | Granola con frutas | 350 g | 4890 | 🥣 | tint=wine,cream
sachet | Trigalba | Avena instantánea | 350 g | 1990 | 🌾 3 | tint=navy,cream
flask | Vitalma | Edulcorante con stevia | 200 ml | 2690 | 🌱 | in=white cap=green tint=green,mint food=0,0,0
wideBox | Bosquín | Barritas de cereal | 6 un. | 3290 | 🍎

Golosinas | food=60,6,26 excess=Azúcares,Calorías
wideBox | Alfajorín | Alfajores de dulce de leche | 6 un. | 6490 | 🥮 3 | dye=brown promo=member15
bar | Alfajorín | Chocolate con leche | 150 g | 4990 | 🍫 | tint=purple,cream
pillowPack | Alfajorín | Alfajor triple blanco | 70 g | 1290 | 🥮 | dye=cream tint=white,gold promo=3x2
bag | Golosín | Caramelos masticables | 240 g | 2190 | 🍬 3
sachet | Golosín | Gomitas de ositos | 80 g | 1190 | 🧸 3 | dye=red tint=green,lemon
cube | Dulzaina | Bombones surtidos | 255 g | 7990 | 💝 | tint=red,gold assorted
bar | Umbrío | Chocolate amargo 70% | 100 g | 5490 | 🍫
longBag | Golosín | Chupetines | 10 un. | 1890 | 🍭 | tint=pink,lemon
bar | Crocantes | Turrón de maní | 25 g | 390 | 🥜 | tint=white,red min=5
shaker | Frescal | Chicles de menta | 60 g | 2990 | 🍃 | in=white cap=teal excess=
`;
