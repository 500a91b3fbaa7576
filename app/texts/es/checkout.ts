import { settings } from "@/config/settings";

export const checkout = {
  "checkout.delivery.addReceiverModal.forms.nameError": "Ingresá un nombre válido",
  "checkout.delivery.addReceiverModal.forms.lastNameError": "Ingresá un apellido válido",
  "checkout.delivery.addReceiverModal.forms.dniError": "Ingresá un DNI válido",
  "checkout.delivery.addReceiverModal.forms.phonePlaceholder": "000 000 0000",
  "checkout.delivery.addReceiverModal.forms.phoneError": "Ingresá un teléfono válido",
  "checkout.delivery.billingAddressModal.forms.province.error": "Ingresá una provincia válida",
  "checkout.delivery.billingAddressModal.forms.location.error": "Ingresá una ciudad válida",
  "checkout.delivery.billingAddressModal.forms.street.error": "Ingresá una calle válida",
  "checkout.delivery.billingAddressModal.forms.number.error": "Ingresá un número válido",
  "checkout.delivery.billingAddressModal.forms.postalCode.error": "Ingresá un código postal válido",
  "checkout.delivery.billingAddressModal.forms.floor.error":
    "Ingresá un piso y/o departamento válido",
  "checkout.delivery.billingAddressModal.forms.neighborhood.error": "Ingresá un barrio válido",
  "checkout.delivery.billingAddressModal.forms.lot.error": "Ingresá un lote válido",
  "checkout.delivery.billingAddressModal.forms.sector.error": "Ingresá un sector válido",
  "checkout.delivery.schedule.dateSubtitle":
    "Elegí el día de entrega para ver los horarios disponibles.",
  "checkout.delivery.schedule.quickDeliveryBanner.mainTextBold": "menos de 1 hora",
  "checkout.delivery.schedule.pickupDelivery.businessDays": "En hasta {{days}} días hábiles",
  "checkout.delivery.schedule.externalDelivery.businessDays":
    "Envío en hasta {{days}} días hábiles",
  "checkout.paymentSuccess.emailConfirmation":
    "Recibirás un correo electrónico en \n<custom>{{email}}</custom> con todos los detalles de tu compra. Consulta el estado de tu pedido en 'Seguimiento de pedido'.",
  "checkout.paymentSuccess.orderSummary.savingsMessage": "¡Ahorraste {{savings}} en esta compra!",
  "checkout.paymentSuccess.delivery.footerExternalSeller":
    "{{sellerName}} te notificará por correo electrónico cuando esté listo.",
  "checkout.paymentSuccess.delivery.estimateBusinessDays": "En hasta {{days}} días hábiles",
  "checkout.paymentSuccess.delivery.estimateBusinessDays_one": "En hasta {{days}} día hábil",
  "checkout.paymentSuccess.delivery.estimateDays": "En hasta {{days}} días",
  "checkout.paymentSuccess.delivery.estimateDays_one": "En hasta {{days}} día",
  "checkout.paymentSuccess.delivery.estimateToday": "Hoy",
  "checkout.paymentSuccess.delivery.estimateDateTimeRange":
    "{{date}}, entre {{startTime}} y {{endTime}} hs",
  "checkout.paymentSuccess.puchaseCancelModal.initialStep.disclaimer":
    "Tenés hasta 10 días para ejercer tu derecho de arrepentimiento.",
  "checkout.paymentSuccess.puchaseCancelModal.errorResult.title":
    "No pudimos realizar la solicitud de arrepentimiento.",
  "checkout.paymentSuccess.puchaseCancelModal.errorResult.description":
    "Intentá de nuevo o contactá soporte.",
  "checkout.paymentSuccess.puchaseCancelModal.errorResult.disclaimer": `También podés llamarnos al ${settings.assistPhoneNumber}`,
  "checkout.paymentSuccess.puchaseCancelModal.errorResult.btnLabel": "Reintentar",
  "checkout.paymentSuccess.loadError":
    "Hubo un error al procesar tu compra. Por favor, intentá nuevamente más tarde.",
  "checkout.minimumPurchase": "Mínimo de compra ",
  "checkout.minimumPurchaseReachedCheckout": "¡Felicitaciones! Alcanzaste el mínimo de compra",
  "checkout.minimumPurchaseReachedCart": "¡Alcanzaste el mínimo de compra!",
  "checkout.endPointError.updateAuthorizedRecipient": "Error al agregar receptor autorizado",
  "checkout.endPointError.createAuthorizedRecipient": "Error al crear receptor autorizado",
  "checkout.endPointError.getAuthorizedRecipients": "Error al obtener receptores autorizados",
};
