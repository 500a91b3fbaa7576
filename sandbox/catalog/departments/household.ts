export const household = `
Bazar y hogar | icon=bazar | Hecho para el uso de todos los días. Los colores pueden variar un poco respecto de la foto.

Mate y termos
thermos | Cebador | Termo de acero | 1 L | 64999 | 🧉 | cap=black colors=Verde,Negro,Rojo Material=Acero_inoxidable
- | Cebador | Mate de calabaza con bombilla | | 18999 | 🧉 | promo=20%
thermos | Norvale | Botella térmica | 500 ml | 19999 | 💧 | tint=sky,white cap=silver
tin | Cebador | Yerbera de lata | 500 g | 7999 | 🌿 | look=dots tint=teal,cream

Cocina y mesa
pot | Kelvara | Cacerola antiadherente | 24 cm | 54999 | 🍲 | tint=red,white
- | Kelvara | Sartén antiadherente | 26 cm | 32999 | 🍳 | promo=30%
- | Norvale | Vaso plástico surtido | 400 ml | 1990 | 🥤 3 | assorted
- | Casa Nube | Juego de platos y cubiertos | 16 piezas | 48999 | 🍽️
- | Casa Nube | Copas de vino | 6 un. | 21999 | 🍷 3
- | Chacarero | Cuchillo de cocina | 20 cm | 15999 | 🔪
- | Casa Nube | Tetera de cerámica | 900 ml | 23999 | 🫖
- | Norvale | Frascos herméticos | 3 un. | 9999 | 🫙 3
pot | Casa Nube | Olla de acero | 28 cm | 72999 | 🍲 | tint=silver,black
- | Norvale | Taza surtida | 330 ml | 3999 | ☕ | assorted
- | Casa Nube | Bol de cerámica con cuchara | | 6999 | 🥣
- | Casa Nube | Set para fondue | | 44999 | 🫕
- | Kelvara | Temporizador de cocina | | 6499 | ⏲️

Blanquería | Material=Algodón
towel | Hilandera | Juego de toalla y toallón | | 24999 | 🛁 | colors=Celeste,Beige,Rosa
cushion | Casa Nube | Almohada de fibra | 70 cm | 14999 | ☁️ | tint=white,sky promo=2x1
towel | Casa Nube | Frazada polar | 2 plazas | 39999 | 🛏️ | tint=wine,cream Material=Poliéster
cushion | Hilandera | Almohadón de pana | 50 cm | 12999 | 🛋️ | tint=amber,cream

Muebles y decoración | seller=casanube Garantía=6_meses
- | Casa Nube | Sillón de dos cuerpos | | 549999 | 🛋️ | Ancho=160_cm
- | Casa Nube | Silla de madera | | 69999 | 🪑 | promo=10%
- | Casa Nube | Cama con respaldo | 2 plazas | 429999 | 🛏️
- | Casa Nube | Espejo ovalado | 60 cm | 58999 | 🪞
- | Casa Nube | Planta artificial con maceta | | 24999 | 🪴
- | Casa Nube | Cuadro con marco | 50 cm | 32999 | 🖼️
- | Casa Nube | Reloj de mesa | | 27999 | 🕰️
- | Casa Nube | Velas aromáticas | 3 un. | 11999 | 🕯️ 3
- | Casa Nube | Florero de cerámica | 30 cm | 29999 | 🏺
- | Casa Nube | Archivero de dos cajones | | 159999 | 🗄️

Ferretería
- | Voltara | Lámpara LED | 9 W | 1990 | 💡 | promo=3x2
slimBox | Voltina | Pilas alcalinas AA | 4 un. | 5490 | 🔋 3
- | Rutamax | Caja de herramientas | 42 piezas | 64999 | 🧰
- | Rutamax | Martillo | | 12999 | 🔨
- | Voltara | Linterna recargable | | 14999 | 🔦
- | Rutamax | Escalera de aluminio | 5 escalones | 79999 | 🪜 | large
- | Rutamax | Destornillador | | 4999 | 🪛
- | Rutamax | Candado de bronce | 40 mm | 8999 | 🔒
- | Rutamax | Serrucho | 45 cm | 16999 | 🪚
`;
