export const pets = `
Mascotas | icon=mascotas | Para el bienestar de tu mascota. Dejale siempre agua fresca y consultá a su veterinario.

Perros
bigBag | Don Firulo | Alimento para perros adultos | 15 kg | 48900 | 🐶
bigBag | Don Firulo | Alimento para cachorros | 3 kg | 13900 | 🐕 | tint=blue,yellow promo=20%
pouch | Buen Pastizal | Alimento para perros de raza pequeña | 1,5 kg | 11900 | 🐩 | tint=black,gold look=medal
tin | Don Firulo | Alimento húmedo para perros | 340 g | 2990 | 🍖 | tint=forest,yellow
sachet | Don Firulo | Galletas para perros | 500 g | 3490 | 🦴 3 | tint=orange,cream
bigBag | Norvale | Alimento para perros | 8 kg | 15900 | 🦮
longBag | Don Firulo | Palitos dentales para perros | 7 un. | 3990 | 🦴 | tint=purple,lemon

Gatos
bigBag | Bigotina | Alimento para gatos adultos | 3 kg | 16900 | 🐈 | promo=member20
sachet | Bigotina | Alimento húmedo para gatos | 85 g | 1290 | 🐱 | tint=pink,yellow promo=3x2
brick | Absorbela | Piedras sanitarias | 4 kg | 4290 | 🐾 | tint=teal,white
flatTin | Bigotina | Paté de atún para gatos | 156 g | 2490 | 🐟 | tint=sky,lemon
pouch | Bigotina | Alimento para gatitos | 1 kg | 7490 | 🧶 | tint=aqua,cream
bag | Norvale | Alimento para gatos | 1 kg | 3990 | 🐈‍⬛

Accesorios y otras mascotas
- | Don Firulo | Pelotas para perros | 3 un. | 4990 | 🥎 3
flask | Don Firulo | Shampoo antipulgas | 250 ml | 5490 | 🛁 | tint=teal,lemon
shaker | Marejal | Alimento para peces | 50 g | 3990 | 🐠 | in=orange cap=yellow
bag | Bosquín | Mezcla de semillas para aves | 500 g | 2490 | 🦜
`;
