export const meat = `
Carnes y pescados | icon=carnes | Mantené la cadena de frío y cocinalo por completo. En lo que se vende por kilo, el peso puede variar un poco.

Carne vacuna | step=0.5 in=white
tray | Norvale | Asado de tira | | 14900 | 🍖 3 | dye=red promo=member15
tray | Norvale | Bife de chorizo | | 21900 | 🥩 3 | in=black promo=15%
tray | Norvale | Carne picada especial | | 10900 | 🧆 | dye=red in=white
tray | Buen Pastizal | Vacío | | 17900 | 🥩 | in=black step=1
tray | Norvale | Nalga para milanesa | | 17490 | 🥩 5 | in=white
tray | Buen Pastizal | Lomo | | 27900 | 🥩 | in=black dye=red large
tray | Norvale | Osobuco | | 8490 | 🍖 | in=white
tray | Buen Pastizal | Entraña | | 24900 | 🥓 3 | dye=wine in=white
tray | Norvale | Matambre | | 14490 | 🥓 | in=black dye=red step=1
tray | Buen Pastizal | Ojo de bife | | 25900 | 🥩 3 | in=beige

Pollo | in=yellow step=0.5
tray | Granja Lucero | Pata y muslo de pollo | | 5490 | 🍗 3 | promo=20%
tray | Granja Lucero | Suprema de pollo | | 11900 | 🍗 | dye=peach in=black
tray | Norvale | Alitas de pollo | | 3490 | 🍗 5 | in=white
sachet | Granja Lucero | Pollo entero fresco | 2,2 kg | 9490 | 🐔 | step=
tray | Norvale | Milanesas de pollo | | 9990 | 🫓 3 | dye=amber in=black

Cerdo | in=rose step=0.5
tray | La Tapera | Bondiola de cerdo | | 11490 | 🍖
tray | La Tapera | Costillitas de cerdo | | 8490 | 🥩 3 | dye=peach in=black
tray | Norvale | Matambrito de cerdo | | 13900 | 🥓 | in=white
pillowPack | La Tapera | Panceta ahumada | 250 g | 6290 | 🥓 | step= excess=Sodio

Parrilla
tray | La Tapera | Chorizo parrillero | | 9490 | 🌭 3 | step=0.5 in=black
bigBag | Monte Bravo | Carbón vegetal | 4 kg | 5490 | 🔥 | tint=black,orange
flatTin | Vaquelina | Provoleta | 190 g | 4690 | 🧀 | tint=red,cream
pillowPack | Chacarero | Morcilla bombón | 400 g | 3890 | 🐖 | tint=black,red
longBag | Monte Bravo | Astillas de quebracho | 2 kg | 3990 | 🪵 | tint=brown,gold

Pescados y mariscos | in=ice
tray | Marejal | Filet de merluza | | 11900 | 🐟 3 | step=0.5 in=white
bag | Marejal | Langostinos pelados | 500 g | 13900 | 🦐 3 | large
tray | Marejal | Salmón rosado | | 38900 | 🍣 3 | step=0.25 in=black large
tray | Marejal | Tubo de calamar | | 15900 | 🦑 | dye=rose in=black step=0.5 large
pouch | Marejal | Mejillones pelados | 250 g | 5990 | 🦪 | tint=teal,ice
`;
