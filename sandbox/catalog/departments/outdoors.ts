export const outdoors = `
Aire libre y automotor | icon=aire large Garantía=6_meses | Listo para salir. Leé las instrucciones de uso y de seguridad antes de estrenarlo.

Bicicletas y rodados | seller=rodarsur
- | Pedalia | Bicicleta urbana | rodado 28 | 389999 | 🚲 | Cambios=7
- | Pedalia | Monopatín plegable | | 89999 | 🛴 | promo=15%
- | Pedalia | Skate de madera | | 64999 | 🛹
- | Pedalia | Patines de cuatro ruedas | | 79999 | 🛼 | sizes=36,38
- | Rutamax | Moto eléctrica | 1200 W | 2499999 | 🛵 | max=1

Deportes y camping
- | Pedalia | Pelota de fútbol | N° 5 | 32999 | ⚽
- | Monte Bravo | Carpa iglú | 4 personas | 129999 | ⛺ | promo=20%
- | Pedalia | Pelota de básquet | N° 7 | 29999 | 🏀
- | Casa Nube | Sombrilla de playa | 2 m | 45999 | ⛱️
- | Pedalia | Paletas de ping pong | 2 un. | 17999 | 🏓
- | Marejal | Caña de pescar con reel | | 54999 | 🎣
- | Pedalia | Pelota de vóley | N° 5 | 27999 | 🏐
- | Pedalia | Guante de boxeo | 12 oz | 38999 | 🥊
- | Monte Bravo | Valija de cabina | 40 L | 99999 | 🧳
- | Pedalia | Máscara de snorkel | | 24999 | 🤿

Automotor
jug | Rutamax | Aceite para motor 10W40 | 4 L | 42999 | 🚗 | in=grey cap=red
tire | Rutamax | Neumático 175/65 | R14 | 119999 | 🛞 | min=2 max=4 seller=rodarsur
- | Rutamax | Matafuego | 1 kg | 28999 | 🧯
oil | Rutamax | Líquido refrigerante | 1 L | 6999 | ❄️ | in=lime cap=black tint=blue,white
pump | Brillantex | Shampoo para autos | 500 ml | 5499 | 🚙 | tint=red,white
`;
