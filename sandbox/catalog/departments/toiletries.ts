export const toiletries = `
Perfumería | icon=perfumeria | Probado dermatológicamente. Solo para uso externo: ante cualquier irritación, suspendé su uso.

Cabello
flask | Rizalma | Shampoo rulos definidos | 400 ml | 6490 | 🌺 | promo=second70
squeeze | Rizalma | Acondicionador reparador | 400 ml | 6490 | 🥥 | tint=cream,brown
flask | Aeralis | Shampoo anticaspa | 375 ml | 7290 | ❄️ | in=white cap=navy
pump | Vitalma | Shampoo de palta | 750 ml | 8990 | 🥑 | tint=forest,mint
tub | Rizalma | Máscara capilar | 300 g | 7490 | 🍯 | tint=amber,cream
box | Rizalma | Tintura castaño claro | 1 un. | 8990 | 💇‍♀️ | tint=wine,peach
flask | Norvale | Shampoo de manzana | 930 ml | 2990 | 🍏 | in=lime
spray | Rizalma | Fijador en aerosol | 390 ml | 7990 | 💫 | tint=black,gold
tub | Aeralis | Gel fijador | 300 g | 3990 | 💈 | in=aqua cap=black
squeeze | Bosquín | Shampoo infantil de sandía | 350 ml | 4490 | 🍉 | cap=red

Cuidado bucal
tube | Blandiente | Crema dental menta total | 90 g | 3790 | 🦷 | in=white cap=blue promo=2x1
slimBox | Blandiente | Cepillo dental suave surtido | 2 un. | 3990 | 🪥 | assorted tint=teal,mint
spirit | Frescal | Enjuague bucal | 500 ml | 6490 | 🌿 | in=aqua cap=black
tube | Blandiente | Crema dental blanqueadora | 140 g | 5290 | ✨ | in=white cap=red tint=red,rose
cube | Blandiente | Hilo dental | 50 m | 2990 | 🦷 | tint=green,mint

Jabones y desodorantes
spray | Aeralis | Desodorante en aerosol | 150 ml | 3890 | 🌊 | cap=silver promo=member30
longBox | Pielsana | Jabón de tocador | 3 un. | 2990 | 🧼
spray | Pielsana | Antitranspirante invisible | 150 ml | 4190 | 🌸 | tint=pink,rose cap=white
pump | Pielsana | Jabón líquido de manos | 220 ml | 2490 | 🍑 | in=peach cap=white tint=orange,cream
shaker | Monte Bravo | Desodorante en barra | 50 g | 4490 | 🐺 | cap=black
squeeze | Norvale | Alcohol en gel | 250 ml | 1890 | 🙌 | in=ice
flask | Citrelia | Gel de ducha de mandarina | 400 ml | 4990 | 🍊
shaker | Aeralis | Talco para pies | 100 g | 3690 | 👣 | in=yellow cap=navy

Cuidado de la piel
pump | Pielsana | Crema corporal hidratante | 400 ml | 7990 | 💧 | in=white cap=navy tint=navy,ice
tube | Solmarena | Protector solar FPS 50 | 200 ml | 16900 | 🌞 | tint=orange,lemon promo=25%
jar | Rizalma | Crema facial de noche | 50 g | 13900 | 🌙 | tint=navy,gold in=white
- | Rizalma | Labial cremoso | | 8990 | 💄
spirit | Vitalma | Agua de colonia | 200 ml | 11900 | 🪻 | in=rose cap=gold tint=lilac,cream
- | Rizalma | Esmalte de uñas | | 2990 | 💅
tube | Vitalma | Crema de manos con aloe | 75 ml | 3990 | 🌵 | in=white

Higiene y botiquín
pillowPack | Suavelia | Toallitas femeninas con alas | 16 un. | 3290 | 🦋 | tint=purple,rose
slimBox | Aeralis | Máquinas de afeitar | 4 un. | 5490 | 🪒
spray | Monte Bravo | Espuma de afeitar | 200 ml | 4990 | 🧔 | tint=teal,white
bag | Pielsana | Algodón | 140 g | 1890 | ☁️ | tint=sky,ice
cube | Pielsana | Apósitos adhesivos | 20 un. | 1990 | 🩹 | tint=red,cream
- | Pielsana | Termómetro | | 7990 | 🌡️
tub | Suavelia | Hisopos | 150 un. | 1990 | ☁️ | cap=sky
`;
