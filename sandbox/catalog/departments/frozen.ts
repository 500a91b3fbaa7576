export const frozen = `
Congelados | icon=congelados | Conservá en el freezer a -18 °C. Una vez descongelado, no lo vuelvas a congelar.

Hamburguesas y rebozados | food=12,15,14 excess=Sodio
box | La Tapera | Hamburguesas de carne | 4 un. | 6490 | 🍔 | look=glow promo=second70
bag | Granja Lucero | Patitas de pollo | 400 g | 5290 | 🍗 3 | tint=orange,cream
wideBox | Vitalma | Milanesas de soja | 4 un. | 3490 | 🌱 | tint=green,mint
pouch | Marejal | Bastones de merluza | 400 g | 5890 | 🐟 | tint=sky,yellow
wideBox | Norvale | Medallones de carne | 4 un. | 3990 | 🍔
box | Huerta Polar | Bocaditos de garbanzo | 300 g | 4490 | 🧆 | tint=amber,cream

Papas y vegetales | food=16,3,2
bag | Papinas | Papas bastón | 700 g | 4790 | 🍟 3 | promo=30%
bag | Huerta Polar | Brócoli congelado | 400 g | 4290 | 🥦 3
sachet | Huerta Polar | Arvejas congeladas | 300 g | 2490 | 🫛 3 | tint=lime,forest
pouch | Papinas | Papas noisette | 500 g | 4990 | 🥔 5 | tint=navy,yellow
bag | Huerta Polar | Mix primavera | 500 g | 3590 | 🥕 3 | tint=blue,ice
pouch | Huerta Polar | Frutos rojos congelados | 300 g | 6990 | 🍓 3 | tint=wine,rose

Pizzas y comidas | food=28,10,9 excess=Sodio
wideBox | Pizzorra | Pizza muzzarella | 430 g | 5290 | 🍕 | promo=member20
wideBox | Pizzorra | Pizza fugazzeta | 480 g | 5990 | 🧅 3 | tint=black,gold
box | Doña Ofelina | Empanadas de jamón y queso | 6 un. | 6490 | 🥟 3 | tint=red,cream
longBox | Nonna Delfa | Canelones de verdura | 500 g | 6990 | 🥬 | tint=red,cream
bag | Chacarero | Chipá | 400 g | 5490 | 🧀 3 | tint=amber,cream
box | Granja Lucero | Tarta de pollo y puerro | 450 g | 6290 | 🥧 | tint=teal,cream
pouch | Huerta Polar | Wok de vegetales con arroz | 450 g | 4990 | 🍛 | tint=black,lime

Helados | food=24,3,7 excess=Azúcares cap=white
tub | Heladina | Helado de frutilla y crema | 1 L | 7490 | 🍨
tub | Heladina | Helado de dulce de leche granizado | 1 L | 7990 | 🍦 | tint=brown,cream cap=cocoa promo=25%
tub | Umbrío | Helado de chocolate amargo | 500 ml | 6990 | 🍫 | cap=gold
wideBox | Heladina | Conos helados | 4 un. | 5490 | 🍦 3 | tint=sky,cream
box | Citrelia | Helados de agua de limón | 8 un. | 3990 | 🍧 | tint=lime,forest
bigBag | Nivalia | Hielo en cubos | 2 kg | 2490 | 🧊 3 | excess= food=0,0,0
box | Alfajorín | Bombones helados | 8 un. | 8990 | 🍫 | tint=navy,gold
tub | Frescal | Helado de menta granizada | 500 ml | 5490 | 🍃
`;
