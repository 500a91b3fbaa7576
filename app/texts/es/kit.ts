import { shopSite } from "./sites";

export const kit = {
  "components.infoMessageCardTitle": "¡Importante!",
  "components.dialog": "Aviso",
  "components.loading": "Cargando",
  "components.carousel.next": "Siguiente novedad",
  "components.carousel.previous": "Novedad anterior",
  "components.returnKey.done": "Listo",
  "components.returnKey.next": "Siguiente",
  "customHeader.greetings": "¡Hola!",
  "customHeader.register": "Iniciá sesión y ahorrá con Mi Norvale",
  "customHeader.greetingsUser": "¡Hola {{userName}}!",
  "customHeader.profile": "Mi perfil",
  "customHeader.changePicture": "Cambiar imagen de perfil",
  "customHeader.notifications": "Notificaciones",
  "customHeader.unreadNotifications": "Notificaciones, {{count}} sin leer",
  "emptyStateComponent.empty.heading": "No hay elementos para mostrar",
  "emptyStateComponent.empty.content": "Volvé a intentarlo mas tarde",
  "emptyStateComponent.error.heading": "Ups... tuvimos un problema",
  "emptyStateComponent.error.content": "Volvé a intentarlo mas tarde",
  "emptyStateComponent.maintenance.heading": "Estamos en mantenimiento",
  "emptyStateComponent.maintenance.content": "Volvé a intentarlo mas tarde",
  "emptyStateComponent.coupon.heading": "Aún no tenemos cupones para vos",
  "emptyStateComponent.coupon.content": "No tenemos cupones para mostrarte",
  "emptyStateComponent.notification.heading": "No tenemos notificaciones que mostrarte",
  "emptyStateComponent.notification.content": "En otro momento tendremos novedades que notificarte",
  "emptyStateComponent.ticket.heading": "No tenemos tickets para mostrarte",
  "emptyStateComponent.ticket.content": "Elegí otro periodo en el filtro",
  "emptyStateComponent.branch.heading": "No tenemos sucursales para mostrarte",
  "emptyStateComponent.branch.content": "Probá eligiendo otro tipo de sucursal u otra ubicación",
  "emptyStateComponent.nearbyBranches.content":
    "Probá ingresando la dirección de la sucursal manualmente o por Provincia/Localidad",
  "emptyStateComponent.favorite.heading": "Por ahora no tenemos productos en esta categoría",
  "emptyStateComponent.favorite.content": "Volvé atrás y elegí otra categoría",
  "emptyStateComponent.scanner.heading":
    "¡Ups! no encontramos el precio en la tienda que seleccionaste.",
  "emptyStateComponent.scanner.content": "Volvé a intentarlo nuevamente",
  "emptyStateComponent.scanner.button": "Reintentar",
  "emptyStateComponent.scanner.secondaryButton": "Finalizar",
  "emptyStateComponent.scanner.scanAgain": "Escanear nuevamente",
  "emptyStateComponent.branchesPermissionsRequired.heading": "Permisos requeridos",
  "emptyStateComponent.branchesPermissionsRequired.content":
    "No podemos obtener las sucursales sin los permisos necesarios",
  "emptyStateComponent.frequentQuestions.heading": "No se encontraron preguntas frecuentes.",
  "emptyStateComponent.frequentQuestions.content": "Vuelve a intentarlo con otras palabras claves.",
  "tutorial.weeklyFavoritePopUpTitle": "¡Ahora tu Producto Favorito es semanal!",
  "tutorial.weeklyFavoritePopUpSubtitle": "Todos los lunes vas a poder elegir uno nuevo 😉",
  "tutorial.weeklyFavoriteFirstStepTitle":
    "¡Ahora podés activar tu producto favorito y pasar directamente por la caja! Ya no tenés que mostrar más el código QR.",
  "tutorial.weeklyFavoriteSecondStepTitle":
    "Una vez elegido, presioná “Activar producto”. Recordá activarlo al menos 5 minutos antes de pasar por caja.",
  "tutorial.weeklyFavoriteThirdStepTitle":
    "Luego, cada vez que lo quieras usar dentro de la misma semana, simplemente debés presentar tu DNI en la caja.",
  "tutorial.continueTutorial": "Continuar",
  "tutorial.endTutorial": "Finalizar",
  "tutorial.homeStepTutorial":
    "¡Armá una lista con todos los productos que necesitás para tu próxima compra!",
  "tutorial.pricedListFirstStepTitle": "Acá podés escanear tus productos y sumarlos a tu cálculo.",
  "tutorial.pricedListSecondStepTitle":
    "Los precios son válidos <custom>sólo para esta sucursal</custom>.\nEs importante que estés es un Granplaza o Vecinal para que la calculadora funcione.",
  "tutorial.headerSwitchStep1":
    "¡Ahora vas a poder realizar tus COMPRAS ONLINE dentro de la App! Mirá",
  "tutorial.headerSwitchStep2": "Si querés comprar online, hacé click acá ",
  "tutorial.headerSwitchStep3":
    "Siempre que estés en la sección COMPRA ONLINE, la App va a ser azul.",
  "tutorial.headerSwitchStep5":
    "Y siempre que estés en la sección SUCURSALES, la App va a ser violeta.",
  "tutorial.headerSwitchStep6":
    "En esta sección vas a poder realizar lo mismo que antes: elegir tu favorito, utilizar cupones de descuentos, escanear precios de productos, ¡y mucho más!",
  "stepper.after": "Siguiente",
  "stepper.agreed": "Entendido",
  "stepper.position": "Paso {{step}} de {{total}}",
  "stepper.scanner.titleOne": "¿Cómo usar el Scanner de Precios?",
  "stepper.scanner.bodyOne": "Podés usarlo en todas nuestras sucursales",
  "stepper.scanner.titleTwo": "Primero, indicanos dónde estás",
  "stepper.scanner.bodyTwo":
    "Para ver el precio correcto, seleccioná provincia, ciudad y luego una de nuestras sucursales",
  "stepper.scanner.titleThree": "Luego, apuntá la cámara al código de barras",
  "stepper.scanner.bodyThree":
    "Una vez que se abra el scanner, usá tu cámara trasera para escanear el código",
  "stepper.favorite.titleOne": "¿Qué es el Favorito de la semana?",
  "stepper.favorite.bodyOne":
    "Elegí entre más de 100 categorías, para disfrutar de descuentos especiales en tus productos favoritos.",
  "stepper.favorite.titleTwo": "¿Cuándo lo puedo usar?",
  "stepper.favorite.bodyTwo":
    "El descuento tendrá vigencia hasta el domingo (o hasta llegar al tope). Podés renovarlo o cambiarlo apenas comience la siguiente semana.",
  "stepper.favorite.titleThree": "¿Dónde lo puedo usar?",
  "stepper.favorite.bodyThree":
    "Una vez seleccionado, tendrás un código QR para mostrar en linea de cajas",
  "stepper.cupons.titleOne": "¿Qué son los cupones?",
  "stepper.cupons.bodyOne": `En esta sección, vas a encontrar un listado con diferentes cupones para canjear en nuestras sucursales o en ${shopSite}`,
  "stepper.cupons.titleTwo": "¿Cómo los puedo canjear?",
  "stepper.cupons.bodyTwo": `Seleccioná el cupón que más te guste, luego presioná “GENERAR CÓDIGO” y mostralo \nen línea de cajas.\n\nSi tu cupón es de ${shopSite}, copiá y pegá el código antes de finalizar tu compra.`,
  "stepper.cupons.titleThree": "¡Listo!",
  "stepper.cupons.bodyThree":
    "Ya podés empezar a disfrutar de este beneficio y ahorrar con los cupones que tenemos para vos.",
  "price.c_u": " c/u",
  // biome-ignore lint/suspicious/noTemplateCurlyInString: the "$" before a placeholder is the peso sign
  "price.priceFormat": "${{price}}",
  "price.packForNumberUnits": "Llevando <custom>{{count}}</custom> uni. o más ",
  "price.packForOneUnit": "Llevando <custom>una</custom> unidad",
  "price.promotion": "¡Aprovechá el descuento!",
  "promotionCard.typePromotion": "¡Este producto tiene una promo!",
  "promotionCard.typePromotion2": "¡Promo Mi Norvale!",
  "promotionCard.seeDetails": "Ver detalles",
  "promotionCard.validUntil": "Hasta el {{date}}",
  "emptyStateComponent.nearbyBranches.heading": "No tenemos sucursales para mostrarte",
};
