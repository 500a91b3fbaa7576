export const electro = `
Electro | icon=electro electro large Garantía=12_meses | Con garantía oficial y servicio técnico en todo el país. Tenés 10 días para devolverlo sin cargo.

Televisores | Sistema=Voltara_TV Conectividad=Wi-Fi_y_Bluetooth
tv | Voltara | Smart TV 4K | 50" | 589999 | 🏞️ | promo=15% Pantalla=LED_de_50_pulgadas Resolución=3840_x_2160 Frecuencia=60_Hz HDR=Sí Entradas_HDMI=3 Puertos_USB=2 Salida_óptica=Sí Sintonizador=Digital_TDA Potencia_de_audio=20_W Control_por_voz=Sí Soporte_VESA=200_x_200_mm Medidas_con_base=111,8_x_70,5_x_25,4_cm Peso=9,8_kg Consumo_en_espera=0,5_W Eficiencia_energética=A+ Contenido_de_la_caja=Televisor,_control_remoto_con_pilas,_dos_patas,_cable_de_alimentación_y_manual_en_castellano Origen=Tierra_del_Fuego
tv | Kelvara | Smart TV HD | 32" | 249999 | 🏖️ | tint=grey,white
tv | Voltara | Smart TV Full HD | 43" | 399999 | 🌇
tv | Aeralis | Smart TV QLED | 65" | 1249999 | 🌋
tv | Voltara | Smart TV 8K | 98" | 9999999.99 | 🌌 | max=1 stock=2

Heladeras y lavado | Eficiencia_energética=A
fridge | Kelvara | Heladera con freezer | 364 L | 1099999 | 🧊 | tint=silver,black promo=20%
washer | Kelvara | Lavarropas automático | 8 kg | 849999 | 🧊 | Centrifugado=1200_rpm
fridge | Kelvara | Heladera side by side no frost inverter con dispenser de agua, fábrica de hielo y puertas de acero inoxidable antihuellas | 610 L | 3299999 | 🧊 | tint=black,silver
fridge | Aeralis | Heladera retro | 250 L | 899999 | 🧊 | tint=red,white
washer | Voltara | Lavasecarropas inverter | 10 kg | 1399999 | 🧊 | tint=grey,sky
stove | Kelvara | Cocina a gas | 56 cm | 579999 | 🥧 | tint=silver,black

Pequeños electrodomésticos | Alimentación=220_V
kettle | Kelvara | Pava eléctrica con corte para mate | 1,7 L | 39999 | 🧉 | tint=silver,black promo=member20
fryer | Voltara | Freidora de aire | 4,5 L | 119999 | 🍟 | promo=25%
blender | Kelvara | Licuadora | 600 W | 64999 | 🍓 | tint=red,white
microwave | Kelvara | Microondas digital | 23 L | 219999 | 🍲
microwave | Voltara | Horno eléctrico | 45 L | 189999 | 🍕 | tint=grey,white
blender | Voltara | Licuadora de vaso térmico | 1000 W | 98999 | 🥝
kettle | Aeralis | Pava eléctrica de acero | 1,5 L | 52999 | 🧉 | tint=teal,white
fryer | Kelvara | Olla eléctrica multifunción | 6 L | 149999 | 🍲 | tint=white,black

Climatización | Alimentación=220_V
split | Kelvara | Aire acondicionado frío calor | 3200 W | 899999 | ❄️
split | Aeralis | Aire acondicionado inverter | 5200 W | 1499999 | 🍃 | tint=black,silver
split | Voltara | Caloventor de pared | 2000 W | 79999 | 🔥 | tint=beige,black

Audio
- | Voltara | Auriculares inalámbricos | | 74999 | 🎧 | Autonomía=30_horas
speaker | Voltara | Parlante de fiesta | 60 W | 159999 | 🎵 | tint=black,aqua
speaker | Aeralis | Parlante portátil | 20 W | 49999 | 🎵 | tint=red,silver promo=10%
- | Kelvara | Radio AM FM | | 34999 | 📻
- | Voltara | Micrófono para karaoke | | 27999 | 🎤

Celulares y computación
phone | Voltara | Celular Onda | 128 GB | 329999 | 🌅 | max=2 Pantalla=6,5_pulgadas
- | Voltara | Notebook 15,6" | 512 GB | 999999 | 💻 | Memoria=16_GB
phone | Aeralis | Celular Cumbre Pro | 256 GB | 879999 | 🌃 | max=2
- | Kelvara | Impresora multifunción | | 239999 | 🖨️
- | Voltara | Joystick inalámbrico | | 89999 | 🎮
- | Aeralis | Reloj inteligente | | 69999 | ⌚
- | Voltara | Teclado mecánico | | 79999 | ⌨️ | seller=tecnopampa
- | Voltara | Mouse inalámbrico | | 18999 | 🖱️ | seller=tecnopampa
- | Aeralis | Monitor | 24" | 219999 | 🖥️ | seller=tecnopampa
- | Kelvara | Cámara instantánea | | 149999 | 📷 | seller=tecnopampa
phone | Kelvara | Celular Brisa | 64 GB | 179999 | 🏜️ | tint=sky,white promo=10%
- | Voltara | Palanca arcade | | 59999 | 🕹️ | seller=tecnopampa
- | Aeralis | Telescopio refractor | 70 mm | 189999 | 🔭 | seller=tecnopampa
`;
