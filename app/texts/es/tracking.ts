export const tracking = {
  "tracking.orderDate": "Compra Realizada {{day}}, {{number}} de {{month}}",
  "tracking.orderId": "Orden #{{orderId}}",
  "tracking.stepper.onWay.from": "a partir de las {{time}} hs",
  "tracking.stepper.delivered.message": "Tu pedido fue recibido por {{receivedBy}}.",
  "tracking.stepper.error.description": "Estado no disponible",
  "tracking.stepper.error.message":
    "Ocurrió un error al obtener el estado de tu pedido. Por favor intentá nuevamente.",
  "tracking.hours": "Horas",
  "tracking.minutes": "Minutos",
  "tracking.seconds": "Segundos",
  "tracking.whatsappMessage": "Buen dia tengo una consulta sobre mi pedido {{orderId}}",
  "tracking.errorMessageTracking": "Hubo un error al cargar el tracking",
};
