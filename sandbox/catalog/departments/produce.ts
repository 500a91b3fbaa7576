export const produce = `
Frutas y verduras | icon=frutas unbranded | Elegido a mano el día de tu pedido. Lavalo bien antes de consumir. En lo que se vende por kilo, el peso puede variar un poco.

Frutas | step=0.5
- | Norvale | Banana | | 2890 | 🍌
- | Norvale | Manzana roja | | 3490 | 🍎 5 | promo=20%
- | Norvale | Naranja de jugo | | 1490 | 🍊 5 | step=1
- | Norvale | Limón | | 2190 | 🍋 5 | step=0.25
- | Norvale | Palta | 1 un. | 1590 | 🥑 3 | step= promo=3x2
- | Norvale | Pera | | 2690 | 🍐 3
- | Norvale | Manzana verde | | 3790 | 🍏 3
tray | Norvale | Frutillas | 250 g | 2990 | 🍓 5 | step= in=white
- | Norvale | Durazno | | 3990 | 🍑 5
- | Norvale | Uva rosada | | 4990 | 🍇 3
- | Norvale | Kiwi | | 6990 | 🥝 3 | step=0.25
- | Norvale | Sandía | | 990 | 🍉 | step=2
- | Norvale | Melón | 1 un. | 4490 | 🍈 | step=
- | Norvale | Ananá | 1 un. | 4990 | 🍍 | step=
- | Norvale | Mango | 1 un. | 1990 | 🥭 | step= large
tray | Norvale | Arándanos | 125 g | 2490 | 🫐 5 | step= in=ice
- | Norvale | Cerezas | | 9990 | 🍒 5 | step=0.25
- | Norvale | Coco | 1 un. | 2990 | 🥥 | step= stock=0

Verduras | step=0.5
- | Norvale | Tomate redondo | | 2690 | 🍅 5
- | Norvale | Papa lavada | | 1290 | 🥔 5 | step=1 promo=member15
- | Norvale | Cebolla | | 1190 | 🧅 5
- | Norvale | Zanahoria | | 1390 | 🥕 3
- | Norvale | Lechuga criolla | | 3490 | 🥬 | step=0.25
- | Norvale | Morrón verde | | 3990 | 🫑 3 | step=0.25
- | Norvale | Batata | | 1890 | 🍠 3
- | Norvale | Berenjena | | 2490 | 🍆 3
- | Norvale | Pepino | | 2190 | 🥒 3
- | Norvale | Brócoli | 1 un. | 2790 | 🥦 | step=
- | Norvale | Choclo | 1 un. | 890 | 🌽 3 | step= min=2
- | Norvale | Cebolla morada | | 2290 | 🧅 3 | dye=purple
tray | Norvale | Tomates cherry | 250 g | 2190 | 🍅 5 | step= in=black
- | Norvale | Chauchas | | 4490 | 🫛 5 | step=0.25
- | Norvale | Morrón rojo | | 5990 | 🫑 3 | step=0.25 dye=red
- | Norvale | Repollo colorado | | 1790 | 🥬 | dye=purple step=1

Hierbas y frutos secos
- | Norvale | Ajo | 1 un. | 790 | 🧄 3
- | Norvale | Albahaca fresca | 1 atado | 1490 | 🌿
- | Norvale | Jengibre | | 8990 | 🫚 | step=0.1
- | Norvale | Ají picante | | 7990 | 🌶️ 3 | step=0.1
- | Norvale | Castañas | | 14900 | 🌰 5 | step=0.25 large
- | Norvale | Maní con cáscara | | 5990 | 🥜 5 | step=0.25

Ensaladas listas | food=5,2,1
bag | Quintalia | Ensalada mixta lavada | 200 g | 2490 | 🥗
pouch | Vitalma | Espinaca lavada | 250 g | 2790 | 🥬 3 | tint=forest,mint
tray | Norvale | Verduras para sopa | 500 g | 2190 | 🥕 5 | in=white
`;
