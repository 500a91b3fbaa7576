export const drinks = `
Bebidas | icon=bebidas | Se disfruta mejor a la temperatura justa. Conservá el envase al reparo del sol.

Gaseosas | food=11,0,0 excess=Azúcares
bottle | Chispola | Gaseosa cola | 2,25 L | 4290 | 🧊 | in=cocoa cap=red promo=second70
bottle | Chispola | Gaseosa cola sin azúcar | 1,5 L | 3390 | 🧊 3 | in=cocoa tint=black,red excess= food=0,0,0
waisted | Frescal | Gaseosa lima limón | 2,25 L | 3890 | 🍋 3 | in=green cap=yellow tint=forest,lemon
waisted | Citrelia | Gaseosa naranja | 1,5 L | 2990 | 🍊 | in=orange cap=blue tint=blue,orange promo=30%
can | Chispola | Gaseosa cola en lata | 354 ml | 1490 | 🥤
oil | Chispola | Gaseosa cola retornable | 2 L | 2990 | ♻️ | in=cocoa cap=yellow returnable
bottle | Frescal | Gaseosa pomelo | 2 L | 2790 | 🍊 3 | dye=peach in=cream cap=pink tint=pink,rose
can | Nivalia | Agua tónica | 310 ml | 1390 | 🍋 | tint=amber,lemon
bottle | Norvale | Gaseosa cola | 3 L | 2290 | 🧊 | in=cocoa tint=white,red
can | Citrelia | Gaseosa guaraná | 354 ml | 1390 | 🦜 | tint=green,yellow
waisted | Chispola | Gaseosa cola | 500 ml | 1790 | 🧊 | in=cocoa cap=red

Aguas | in=ice
bottle | Nivalia | Agua mineral | 2 L | 1490 | 💧 | cap=sky max=12
jug | Nivalia | Agua de mesa en bidón | 6,5 L | 3890 | 🏔️ | cap=blue tint=blue,ice large
waisted | Nivalia | Agua con gas | 500 ml | 990 | 🫧 | tint=forest,mint cap=forest
bottle | Frescal | Agua saborizada manzana | 1,5 L | 1990 | 🍏 | in=cream promo=3x2
waisted | Frescal | Agua saborizada pera | 500 ml | 1190 | 🍐 | in=mint tint=olive,lemon
pump | Burbujel | Soda en sifón | 2 L | 1690 | 🫧 3 | cap=red
oil | Norvale | Agua mineral | 1,5 L | 890 | 💧 3

Jugos y energizantes | food=10,1,0
carton | Citrelia | Jugo de naranja | 1 L | 2290 | 🍊 3 | cap=white promo=member20
carton | Citrelia | Jugo de manzana | 1 L | 2190 | 🍎 3 | cap=white tint=green,mint
slimBox | Bosquín | Jugo multifruta | 200 ml | 690 | 🍍 | min=3
sachet | Golosín | Jugo en polvo de frutilla | 18 g | 390 | 🍓 3 | tint=red,rose min=5
can | Voltina | Bebida energizante | 473 ml | 2490 | ⚡ | excess=Azúcares
can | Voltina | Bebida energizante de mango | 473 ml | 2590 | 🥭 | tint=teal,orange
waisted | Aeralis | Bebida isotónica | 500 ml | 1790 | 🏃 | in=sky cap=orange
carton | Vitalma | Bebida de almendras | 1 L | 3890 | 🌰 | cap=white tint=beige,cream
oil | Citrelia | Jugo exprimido de naranja | 900 ml | 4490 | 🍊 | in=orange cap=green tint=white,green
carton | Vitalma | Bebida de soja sabor durazno | 1 L | 2490 | 🍑 | cap=white tint=peach,cream

Cervezas | Graduación=4,8% Advertencia=Prohibida_su_venta_a_menores_de_18_años
can | Zorzalera | Cerveza rubia | 473 ml | 2190 | 🍺 | promo=second80
beer | Zorzalera | Cerveza rubia retornable | 1 L | 3490 | 🍻 | in=brown cap=gold returnable
can | Lupulera | Cerveza IPA | 473 ml | 2990 | 🌿 | tint=forest,lime
beer | Lupulera | Cerveza negra | 500 ml | 3290 | ☕ | in=black cap=amber
can | Monte Bravo | Cerveza roja | 473 ml | 2390 | 🦊 | tint=wine,amber
wideBox | Zorzalera | Cerveza rubia pack | 6 un. | 11490 | 🍺 3 | promo=15%
beer | Monte Bravo | Cerveza lager retornable | 1 L | 2990 | 🌾 | in=forest cap=red tint=white,red returnable
can | Zorzalera | Cerveza sin alcohol | 354 ml | 1690 | 🐦 | tint=blue,ice Graduación=0%
can | Lupulera | Cerveza honey | 473 ml | 2890 | 🐝 | tint=amber,cream
beer | Nivalia | Cerveza de trigo | 330 ml | 2490 | 🏔️ | in=gold cap=white tint=navy,ice

Vinos | in=cocoa Origen=Mendoza Advertencia=Prohibida_su_venta_a_menores_de_18_años
wine | Cerro Alumbre | Vino Malbec | 750 ml | 7990 | 🍇 | cap=wine promo=35%
wine | Finca Tordilla | Vino Cabernet Sauvignon | 750 ml | 9490 | 🐎
wine | Cerro Alumbre | Vino Chardonnay | 750 ml | 7490 | 🍐 | in=gold cap=forest tint=forest,cream
wine | Finca Tordilla | Vino Torrontés | 750 ml | 6290 | 🌼 | in=lemon tint=white,olive Origen=Salta
wine | Vitalma | Vino rosado | 750 ml | 5890 | 🌹 | in=peach cap=pink tint=rose,wine
wine | Finca Tordilla | Vino Malbec gran reserva | 750 ml | 28900 | 🦅 | tint=navy,gold large max=6
carton | Chacarero | Vino tinto de mesa | 1 L | 2390 | 🍷
beer | Cerro Alumbre | Espumante extra brut | 750 ml | 10900 | 🥂 | in=forest cap=gold tint=black,gold look=plain promo=member30
beer | Doña Ofelina | Sidra | 720 ml | 3490 | 🍏 | in=olive cap=silver Origen=Río_Negro
wine | Monte Bravo | Vino Bonarda | 750 ml | 4890 | 🐂
wine | Nivalia | Vino Pinot Noir | 750 ml | 13900 | 🐧 | tint=teal,ice cap=silver Origen=Neuquén

Aperitivos y destilados | Advertencia=Prohibida_su_venta_a_menores_de_18_años
wine | Monte Bravo | Fernet | 750 ml | 15900 | 🌿 | in=black cap=gold look=paper tint=navy,cream max=6
spirit | Citrelia | Aperitivo de naranja | 750 ml | 9890 | 🍹 | in=orange cap=navy tint=navy,orange
spirit | Nivalia | Gin patagónico | 700 ml | 18900 | 🫐 | in=ice cap=navy tint=navy,ice
spirit | Finca Tordilla | Whisky añejo | 750 ml | 24900 | 🥃 | in=amber
wine | Cerro Alumbre | Vermut rosso | 950 ml | 7690 | 🍸 | in=wine cap=red tint=red,cream
spirit | Aeralis | Vodka | 700 ml | 8990 | ❄️ | in=white cap=red tint=red,silver
`;
