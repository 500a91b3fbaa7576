export const cleaning = `
Limpieza | icon=limpieza | Leé el rótulo antes de usar y no lo mezcles con otros productos. Mantenelo fuera del alcance de chicos y mascotas.

Ropa
bigBag | Espumil | Jabón en polvo | 3 kg | 9890 | 👕 | tint=blue,yellow promo=30%
jug | Burbujel | Jabón líquido para ropa | 3 L | 11900 | 🫧 3 | tint=green,white cap=white
pouch | Suavelia | Suavizante flores de primavera | 900 ml | 2990 | 🌸 3 | tint=rose,pink
flask | Suavelia | Suavizante concentrado | 500 ml | 4490 | 🧸 | cap=blue
tub | Brillantex | Quitamanchas en polvo | 450 g | 5990 | ✨ | tint=pink,white
pouch | Norvale | Jabón líquido para ropa | 800 ml | 2190 | 👕
longBox | Blancor | Jabón blanco en pan | 200 g | 1190 | 🧼
spray | Suavelia | Apresto para planchar | 400 ml | 3290 | 👔 | tint=lilac,white
jug | Suavelia | Suavizante clásico | 3 L | 7490 | 🐑 | in=sky cap=white
box | Brillantex | Jabón en polvo para lavado a mano | 800 g | 2690 | 🫧 3 | tint=red,white

Cocina
flask | Espumil | Lavavajillas limón | 750 ml | 3190 | 🍋 3 | in=lemon cap=forest promo=2x1
squeeze | Burbujel | Detergente concentrado | 300 ml | 2290 | 🍽️ | in=aqua cap=white
pump | Brillantex | Limpiador antigrasa | 500 ml | 3490 | 🍳 | tint=orange,white
- | Norvale | Esponjas multiuso | 3 un. | 1490 | 🧽 3
cube | Brillantex | Pastillas para lavavajillas | 20 un. | 12900 | ✨ | tint=navy,aqua large
flask | Blancor | Limpiador cremoso | 750 g | 2790 | ✨ | in=white tint=green,lemon cap=green
waisted | Norvale | Detergente | 750 ml | 1490 | 🫧 | in=lime

Pisos y baño
flask | Blancor | Lavandina | 1 L | 1790 | 💧 | in=white cap=blue
oil | Brillantex | Limpiador de pisos lavanda | 900 ml | 1990 | 🪻 | in=lilac cap=purple promo=second50
jug | Blancor | Lavandina concentrada | 4 L | 5290 | 💧 3 | in=yellow cap=red tint=red,white
pump | Burbujel | Limpiavidrios | 500 ml | 2690 | 🪟 | in=sky cap=white tint=blue,white
squeeze | Frescal | Gel para inodoros | 500 ml | 3190 | 🚽
oil | Bosquín | Desinfectante de pino | 1,8 L | 3390 | 🌲 3 | in=green cap=white
spray | Brillantex | Lustramuebles | 360 ml | 3890 | 🪑 | tint=brown,gold
oil | Espumil | Cera líquida para pisos | 850 ml | 5490 | ✨ | in=red cap=black
pouch | Blancor | Limpiador de baño repuesto | 450 ml | 1690 | 🛁 | tint=teal,white

Papeles
rolls | Suavelia | Papel higiénico 30 m | 4 un. | 3690 | 🧻 | promo=member25
tallRolls | Absorbela | Rollo de cocina | 3 un. | 2890 | 💦
rolls | Absorbela | Papel higiénico doble hoja | 12 un. | 11900 | 🐑 | tint=purple,rose
rolls | Norvale | Papel higiénico 80 m | 4 un. | 3990 | 🧻 3
pillowPack | Absorbela | Servilletas de papel | 140 un. | 1790 | 🌷 | tint=red,white
wideBox | Suavelia | Pañuelos descartables | 100 un. | 2190 | 🪶 | tint=mint,teal
bar | Norvale | Papel de aluminio | 5 m | 2490 | 🍗 | tint=silver,blue

Insecticidas y aromas
spray | Fuerabicho | Mata moscas y mosquitos | 360 ml | 4390 | 🦟 | cap=yellow
spray | Frescal | Aromatizante de ambientes | 360 ml | 2790 | 🌺 | tint=pink,rose promo=3x2
cube | Fuerabicho | Espirales | 12 un. | 1690 | 🌀 | tint=forest,yellow
pump | Fuerabicho | Repelente familiar | 200 ml | 5490 | 🏕️ | tint=orange,white max=4
spray | Fuerabicho | Mata cucarachas y hormigas | 360 ml | 4890 | 🐜 | tint=black,red

Accesorios de limpieza
- | Brillantex | Escoba con cabo | | 6490 | 🧹
- | Norvale | Balde surtido | 10 L | 4490 | 🪣 | assorted
longBag | Norvale | Bolsas de residuos | 30 un. | 1990 | 🗑️ | tint=black,lime
- | Brillantex | Guantes de látex | | 2490 | 🧤 | dye=yellow sizes=S,M,L
- | Casa Nube | Canasto para ropa | | 15999 | 🧺
`;
