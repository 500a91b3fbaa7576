import { shopSite } from "./sites";

export const coupons = {
  "coupon.validUntil": "Del {{startDate}} al {{expirationDate}}",
  "coupon.daysRemaining": "Te quedan {{remainingDays}} días",
  "coupon.expirationTexts.today": "Vence hoy",
  "coupon.expirationTexts.tomorrow": "Vence mañana",
  "coupon.expirationTexts.expireInNDays": "Vence en {{days}}",
  "coupon.expirationTexts.days": "{{count}} días",
  "coupon.expirationTexts.days_one": "{{count}} día",
  "couponTutorial.firstStep":
    "¡Ahora podés activar tus cupones y pasar directamente por la caja! Ya no tenés que generar más códigos QR para los cupones de sucursales.",
  "couponTutorial.secondStep":
    "Recordá que la activación sólo se puede usar para cupones de sucursal (No es válida para cupones online).",
  "couponTutorial.thirdStep": 'Si necesitás más información, presioná "ver detalles".',
  "couponTutorial.fourthStep":
    "Presioná “Activar” ¡Y listo! Podés pasar por la caja simplemente indicando tu DNI y el descuento se hará automáticamente.",
  "surpriseStepper.mainTitle": "¿Cómo obtengo el cupón sorpresa?",
  "surpriseStepper.bottomButton": "Escanear QR",
  "surpriseStepper.title1": "Acercate a una Sucursal",
  "surpriseStepper.title2": 'Encontrá el QR de "Cupón Sorpresa"',
  "surpriseStepper.title3": 'Activar el "Cupón Sorpresa"',
  "surpriseStepper.desc1":
    "Es importante que estés en una sucursal Norvale para poder encontrar los cupones sorpresa.",
  "surpriseStepper.desc2":
    'En algunas góndolas de la sucursal dejamos algunos QR llamados "Cupón sorpresa". <custom>¡Buscalos!</custom>',
  "surpriseStepper.desc3":
    "Cuando encuentres uno de los QR, escanealo para activarlo. El descuento se va a aplicar automáticamente al pasar por línea de cajas.",
  "myCouponsScreen.errorSubscribe": "Ups... tuvimos un problema",
  "couponDetailScreen.dates": "{{startDate}} al {{expirationDate}}",
  "couponDetailScreen.activeDetail": "Este cupón es válido para el DNI {{couponDNI}}",
  "couponDetailScreen.noActiveDetail":
    "El descuento se realizará automáticamente indicando tu DNI en línea de cajas. Acordate de activarlo con al menos 5 minutos de anticipación.",
  "couponDetailScreen.remainingUses": "{{used}} / {{total}}",
  "qrDetailScreen.discount": "{{discount}} de descuento",
  "qrDetailScreen.info3": "Se podrá usar una sola vez y es intransferible.",
  "surpriseCoupon.genericErrorTitle": "Ups... tuvimos un problema",
  "surpriseCoupon.genericErrorDescription": "Volvé a intentarlo",
  "branchOptions.title": "Válido en:",
  "savings.bannerTip1": "Acordate de usar nuestros cupones, que renovamos semanalmente.",
  "savings.bannerTip2":
    "Elegí tu producto favorito para recibir un descuento fijo hasta el domingo.",
  "savings.bannerTip5":
    "¡Prestá atención a las promos semanales! En la App, te las mostramos un día antes.",
  "savings.infoDescription1": `Todos tus consumos en cualquier sucursal de <custom>Norvale</custom> y/o en <custom>${shopSite}</custom> en el último mes. No están descontadas las ofertas.`,
  "savings.infoDescription2":
    "El ahorro que generaste aprovechando nuestras promociones y usando <custom>Mi Norvale</custom> en tus compras durante el último mes.",
  "savings.chartTitle": "En los últimos <custom>seis meses</custom>",
  "savings.chartEmptyStateTitle": "Durante los últimos 6 meses no registramos ningún ahorro",
  "modalLevelSavings.titleItem": "Nivel {{level}}",
  "modalLevelSavings.descriptionItem":
    // biome-ignore lint/suspicious/noTemplateCurlyInString: the "$" before a placeholder is the peso sign
    "Con un ahorro superior a <custom>${{amount}}</custom> mensuales vas a acceder al {{title}}.",
};
