export const clothing = `
Indumentaria | icon=indumentaria large Cuidado=Lavar_con_agua_fría | Cómodo y fácil de combinar. Si no te queda, cambialo en cualquier sucursal dentro de los 30 días.

Remeras y buzos | sizes=S,M,L,XL Material=Algodón
shirt | Hilandera | Remera de algodón | | 18999 | 👕 | colors=Azul,Blanco,Negro soldOut=Negro/XL
hoodie | Hilandera | Buzo con capucha | | 44999 | 👕 | colors=Gris,Verde sizes=M,L promo=20%
shirt | Pedalia | Remera deportiva | | 22999 | 👕 | colors=Rojo sizes=M,L Material=Poliéster
- | Hilandera | Camisa de vestir | | 39999 | 👔 | sizes=40,42
- | Hilandera | Blusa de fibrana | | 29999 | 👚 | sizes=S,M
- | Hilandera | Tapado de paño | | 119999 | 🧥 | sizes=M,L Material=Lana

Pantalones y vestidos | sizes=M,L
- | Hilandera | Jean recto | | 49999 | 👖 | sizes=40,42,44 soldOut=42
- | Hilandera | Vestido de verano | | 36999 | 👗 | promo=30%
- | Pedalia | Short de baño | | 21999 | 🩳
- | Pedalia | Malla enteriza | | 32999 | 🩱

Calzado | sizes=38,40 Cuidado=Limpiar_con_un_paño_húmedo
- | Pedalia | Zapatillas urbanas | | 89999 | 👟 | colors=Celeste,Negro
- | Hilandera | Ojotas | | 9999 | 🩴 | promo=2x1
- | Monte Bravo | Borcegos de trekking | | 119999 | 🥾
- | Hilandera | Chatitas | | 42999 | 🥿

Accesorios
- | Hilandera | Medias surtidas | 3 pares | 8999 | 🧦 3 | assorted
- | Pedalia | Gorra con visera | | 14999 | 🧢 | colors=Azul,Rojo
- | Hilandera | Bufanda tejida | | 16999 | 🧣
- | Aeralis | Anteojos de sol | | 24999 | 🕶️ | Cuidado=Guardar_en_su_estuche
- | Hilandera | Paraguas automático | | 15999 | ☂️ | Cuidado=Dejar_secar_abierto
- | Hilandera | Cartera de mano | | 42999 | 👜 | Cuidado=Limpiar_con_un_paño_húmedo
- | Hilandera | Sombrero de playa | | 17999 | 👒 | Cuidado=No_mojar
`;
