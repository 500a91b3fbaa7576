export const delivery = {
  "geolocation.delivery-options.cards.fast-delivery.description":
    "Recibí o retirá tu pedido en 60 minutos",
  "geolocation.delivery-options.cards.fast-delivery.availableTime":
    "Este método solo está disponible de 8 a 20h.",
  "geolocation.delivery-options.cards.fast-delivery.showMaxItemsQuickCommerce":
    "Máximo 24 unidades",
  "geolocation.deliveryMethods.description": "Entrega en 60 minutos | Máximo 24 Unidades",
  "geolocation.deliveryMethods.cards.pickup.showMaxItemsQuickCommerce": "Máximo 24 unidades",
  "geolocation.deliveryMethods.cards.home-delivery.showMaxItemsQuickCommerce": "Máximo 24 unidades",
  "geolocation.addressDetails.forms.address.error": "Ingresá una Etiqueta de dirección válida",
  "geolocation.addressDetails.forms.province.error": "Ingresá una provincia válida",
  "geolocation.addressDetails.forms.location.error": "Ingresá una ciudad válida",
  "geolocation.addressDetails.forms.street.error": "Ingresá una calle válida",
  "geolocation.addressDetails.forms.number.error": "Ingresá un número válido",
  "geolocation.addressDetails.forms.postalCode.error": "Ingresá un código postal válido",
  "geolocation.addressDetails.forms.floor.error": "Ingresá un piso y/o departamento válido",
  "geolocation.addressDetails.forms.neighborhood.error": "Ingresá un barrio válido",
  "geolocation.addressDetails.forms.lot.error": "Ingresá un lote válido",
  "geolocation.addressDetails.forms.sector.error": "Ingresá un sector válido",
  "geolocation.addressDetails.modal.title": "¿Queres eliminar la dirección?",
  "geolocation.addressDetails.modal.description":
    "Vas a perder esta dirección guardada. Podés agregarla nuevamente más adelante si la necesitás.",
  "geolocation.addressDetails.modal.delete": "Eliminar",
  "geolocation.addressDetails.modal.cancel": "Cancelar",
  "geolocation.availableDeliveryOptions.cards.fast-delivery.description":
    "Recibí o retirá en 60 minutos.",
  "geolocation.availableDeliveryOptions.tabs.notAvailable.market":
    "Por ahora no tenemos servicios disponibles en tu domicilio para compras de Supermercado. \n\nPodés comprar <custom>Hogar y Electro.</custom>",
  "geolocation.availableDeliveryOptions.tabs.notAvailable.electro":
    "Por ahora no tenemos servicios disponibles en tu domicilio para compras de Hogar y Electro.\n\nPodés comprar <custom>Supermercado.</custom>",
  "geolocation.availableDeliveryOptions.tabs.notAvailable.noStock":
    "Por ahora no tenemos servicios disponibles en tu domicilio para compras.\n\nPodés probar con otra dirección.",
  "geolocation.back": "Volver",
  "geolocation.errorScreens.fetchPickupPointError.title": "¡Disculpá!",
  "geolocation.errorScreens.fetchPickupPointError.description":
    "Hubo un problema al cargar los puntos de entrega disponibles. Por favor, volvé a intentarlo.",
  "geolocation.errorScreens.fetchPickupPointError.button": "Volver",
  "geolocation.errorScreens.setupScheduledDelivery.title": "¡Disculpá!",
  "geolocation.errorScreens.setupScheduledDelivery.description":
    "Actualmente no tenemos Entregas disponibles para la dirección elegida.",
  "geolocation.errorScreens.setupScheduledDelivery.button": "Volver",
  "geolocation.errorScreens.setupQuickDelivery.title": "¡Disculpá!",
  "geolocation.errorScreens.setupQuickDelivery.description":
    "Actualmente no tenemos Entregas Inmediatas disponibles para la dirección elegida.",
  "geolocation.errorScreens.setupQuickDelivery.button": "Volver",
  "geolocation.errorScreens.quickCommerceNotAvailable.title": "¡Disculpá!",
  "geolocation.errorScreens.quickCommerceNotAvailable.description":
    "Actualmente no tenemos Entrega Inmediata disponible para la dirección elegida",
  "geolocation.errorScreens.quickCommerceNotAvailable.button": "Volver",
  "fastDelivery.NotAvailable.title": "¡Disculpá!",
  "fastDelivery.NotAvailable.description":
    "Actualmente no tenemos Entrega Inmediata disponible para la dirección elegida",
  "fastDelivery.NotAvailable.scheduled": "Compra Programada",
  "fastDelivery.NotAvailable.retry": "Probar otra dirección",
  "geo-selection.tabs.noAvailableMarket": "No hay mercados disponibles en la pestaña {{tabName}}.",
};
