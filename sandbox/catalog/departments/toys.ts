export const toys = `
Juguetería y librería | icon=jugueteria | Para jugar, crear y aprender. Puede tener partes chicas: no es apto para menores de 3 años.

Juguetes | large
- | Jugarte | Oso de peluche | 40 cm | 24999 | 🧸 | promo=25%
box | Jugarte | Rompecabezas | 500 piezas | 15999 | 🧩 3
- | Jugarte | Auto a control remoto | | 44999 | 🏎️
wideBox | Jugarte | Juego de mesa familiar | 1 un. | 29999 | 🎲 3 | tint=red,yellow
- | Jugarte | Dinosaurio surtido | | 9999 | 🦖 | assorted
- | Jugarte | Robot con luces | | 36999 | 🤖
- | Jugarte | Barrilete | | 7999 | 🪁
- | Jugarte | Guitarra infantil | | 32999 | 🎸
- | Jugarte | Yoyó | | 3999 | 🪀
- | Jugarte | Tambor | | 19999 | 🥁
- | Jugarte | Tren de juguete | | 27999 | 🚂
- | Jugarte | Pistola de agua | | 8999 | 🔫

Librería
- | Norvale | Cuaderno rayado | 84 hojas | 4990 | 📓 | models=Rojo,Azul,Verde
- | Hilandera | Mochila escolar | 20 L | 45999 | 🎒 | promo=member20
slimBox | Jugarte | Crayones | 12 un. | 2990 | 🖍️ 3 | tint=yellow,green
- | Norvale | Lápices negros | 3 un. | 1490 | ✏️ 3
- | Norvale | Tijera escolar | | 1990 | ✂️
wideBox | Norvale | Resma A4 | 500 hojas | 8490 | 📄
- | Jugarte | Acuarelas con paleta | | 5490 | 🎨
- | Norvale | Regla | 30 cm | 990 | 📏
- | Jugarte | Ábaco de madera | | 12999 | 🧮
`;
