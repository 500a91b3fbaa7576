export const babies = `
Bebés | icon=bebe | Pensado para los más chicos. Ante cualquier duda, consultá a tu pediatra.

Pañales y toallitas
bigBag | Osolino | Pañales talle G | 60 un. | 24900 | 🐻 | promo=35% max=4
pillowPack | Osolino | Toallitas húmedas | 80 un. | 3490 | 🐥 | tint=green,mint promo=3x2
bigBag | Osolino | Pañales talle M | 68 un. | 23900 | 🐰 | tint=red,rose
rolls | Osolino | Pañales talle XG | 48 un. | 25900 | 🦁 | tint=purple,cream
bag | Suavelia | Pañales recién nacido | 34 un. | 12900 | 👶 | tint=lemon,sky
bigBag | Norvale | Pañales talle XXG | 40 un. | 15900 | 🐘

Alimentación del bebé | food=12,2,3
tin | Lactarina | Leche de fórmula etapa 2 | 800 g | 28900 | 🍼 | tint=gold,cream max=4
jar | Bosquín | Papilla de manzana y banana | 113 g | 1990 | 🍌 | in=cream cap=green
box | Osolino | Cereal infantil de arroz | 200 g | 3290 | 🥣 | tint=orange,cream
- | Osolino | Mamadera anticólicos | 250 ml | 11900 | 🍼
carton | Lactarina | Leche infantil etapa 3 | 1 L | 4990 | 🧸 | tint=teal,mint cap=white
pouch | Bosquín | Puré de pera | 90 g | 1490 | 🍐 | tint=lime,cream

Baño del bebé
pump | Osolino | Shampoo sin lágrimas | 400 ml | 5990 | 🦆 | in=yellow cap=white tint=amber,lemon
flask | Pielsana | Óleo calcáreo | 500 ml | 4990 | 🌼 | in=cream tint=sky,cream promo=member20
shaker | Osolino | Fécula para bebés | 200 g | 3490 | 🐑 | in=white cap=pink tint=pink,rose
tube | Pielsana | Crema para paspaduras | 90 g | 6490 | 👶 | in=white tint=lilac,cream
`;
