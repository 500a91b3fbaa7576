export const bakery = `
Panadería | icon=panaderia food=52,9,8 | Horneado todos los días. Si no lo vas a comer enseguida, podés congelarlo.

Panes
- | Norvale | Pan francés | | 3200 | 🥖 3 | step=0.25
bag | Migabel | Pan lactal blanco | 550 g | 3890 | 🍞 | tint=blue,cream promo=25%
sachet | Vitalma | Pan integral con semillas | 400 g | 4290 | 🍞 | dye=brown tint=olive,cream
pillowPack | Migabel | Pan para hamburguesas | 4 un. | 2390 | 🍔
pillowPack | Trigalba | Pan para panchos | 6 un. | 2190 | 🌭 | tint=amber,cream
- | Norvale | Pan de campo | | 4500 | 🍞 | step=0.5
- | Norvale | Pan árabe | 4 un. | 1990 | 🫓 3
pouch | Monte Bravo | Tortillas de trigo | 10 un. | 2690 | 🌯 | tint=forest,lemon
bag | Norvale | Pan de salvado | 350 g | 2290 | 🌾 3
longBag | Nonna Delfa | Grisines | 160 g | 1690 | 🥖 | tint=forest,cream

Facturas
- | Norvale | Medialunas de manteca | 6 un. | 4200 | 🥐 3 | promo=member20
- | Norvale | Donas glaseadas | 3 un. | 3900 | 🍩 3
tray | Norvale | Facturas surtidas | 12 un. | 7900 | 🥐 5 | in=white assorted
- | Norvale | Rosquitas de anís | 250 g | 2400 | 🥯 3
- | Norvale | Muffins de vainilla | 3 un. | 3600 | 🧁 3

Tortas y budines | excess=Azúcares
- | Norvale | Torta de cumpleaños | 1,5 kg | 24900 | 🎂 | large max=2
- | Norvale | Pastafrola de membrillo | 700 g | 7900 | 🥧
longBox | Dulzaina | Budín de limón | 215 g | 1990 | 🍋 | tint=yellow,forest
- | Norvale | Porción de torta de frutillas | 180 g | 3900 | 🍰
cube | Doña Ofelina | Pan dulce con frutas | 500 g | 6490 | 🎄 | tint=wine,cream promo=2x1
- | Norvale | Flan casero | 500 g | 5900 | 🍮
- | Norvale | Waffles | 4 un. | 3900 | 🧇 3

Rotisería | large
- | Norvale | Empanadas de carne | 6 un. | 8900 | 🥟 5
- | Norvale | Sándwiches de miga | 6 un. | 7500 | 🥪 3
- | Norvale | Paella lista | 500 g | 9900 | 🥘
`;
