import { centsOf } from "../cart/cents";
import type { DeliveryPlace } from "../cart/place";
import { argentineTime } from "../clock";
import { customerIdOf } from "../commerce";
import { storeOf } from "../logistics/coverage";
import { canBeCancelled, type Order, stageOf } from "./orders";
import type { Status } from "./stages";

const STATUSES: Record<Status, [code: string, description: string, message: string]> = {
  ORDER_RECEIVED: [
    "payment-approved",
    "Pago aprobado",
    "Recibimos tu pedido y ya acreditamos el pago.",
  ],
  ORDER_IN_PROCESS: ["handling", "En preparación", "Estamos juntando tus productos."],
  DELIVERY_IN_TRANSIT: ["invoiced", "Facturado", "Tu pedido salió de la sucursal."],
  PENDING_DISPATCH: ["invoiced", "Facturado", "El repartidor ya lo tiene y te lo lleva hoy."],
  AVAILABLE_IN_PICKUP: ["invoiced", "Facturado", "Acercate con tu DNI y el número de orden."],
  EXTERNAL_SELLER: ["handling", "En preparación", "El vendedor te escribirá por la entrega."],
  COMPLETED: ["invoiced", "Entregado", "¡Gracias por comprar en Norvale!"],
  CANCELED: [
    "canceled",
    "Cancelado",
    "Te devolvemos el dinero al mismo medio de pago. Conocé los plazos en www.norvale.example/reembolsos",
  ],
  ERROR: ["handling", "En revisión", "Tuvimos un problema con tu pedido. Ya lo estamos revisando."],
};

/** The middleware writes fractions of a second with seven digits. */
const timestamp = (time: number) =>
  argentineTime(new Date(time)).replace("-03:00", ".0000000-03:00");

function pointOf(place: DeliveryPlace) {
  const { name, street, streetNumber, locality, position } = storeOf(place);
  return { name, address: `${street} ${streetNumber}, ${locality}`, geoCoordinates: position };
}

function summaryOf(order: Order, origin: string) {
  const { id, purchase, stages } = order;
  const { status, at } = stageOf(order);
  const isOnTheRoad = status === "DELIVERY_IN_TRANSIT" || status === "PENDING_DISPATCH";
  const trackingUrl = `${origin}/web/norvale/tu-pedido-en-vivo?orden=${id}`;
  return {
    orderId: id,
    creationDate: timestamp(stages[0].at),
    lastChange: timestamp(at),
    totalItems: purchase.items.reduce((units, { quantity }) => units + Number(quantity), 0),
    sellers: [purchase.seller],
    packageAttachment: { packages: isOnTheRoad ? [{ trackingUrl }] : [] },
  };
}

export function overviewEntryOf(order: Order, origin: string) {
  const { status } = stageOf(order);
  const { place } = order.purchase;
  return {
    trackingStatus: status,
    trackingType: order.kind,
    trackingStatusMessage: STATUSES[status][2],
    order: {
      ...summaryOf(order, origin),
      shippingData: {
        shippingEstimateDate: timestamp(order.estimate),
        address: place.address,
        pickupPoint: order.kind === "EXTERNAL" ? null : pointOf(place),
      },
    },
  };
}

function shippingOf({ purchase, estimate }: Order) {
  const { place, receiver, window, shippingEstimate } = purchase;
  const { address, channel, pickupName } = place;
  const receiverName = receiver && `${receiver.firstName} ${receiver.lastName}`;
  return {
    address: { ...address, receiverName: receiverName ?? address.receiverName },
    selectedDeliveryChannel: channel,
    shippingEstimate,
    shippingEstimateDate: timestamp(estimate),
    deliveryWindow: window ?? null,
    pickupPoint:
      channel === "delivery" ? null : { id: address.addressId, name: pickupName, address },
  };
}

function paymentOf({ purchase, charge: { card, installments } }: Order) {
  return {
    group: card.group,
    paymentSystemName: card.name,
    lastDigits: card.lastDigits,
    installments,
    // The only amount of an order that is in cents.
    installmentValue: Math.round(centsOf(purchase.totals.total) / installments),
  };
}

export function orderRecordOf(order: Order, origin: string) {
  const { person, purchase } = order;
  const { user } = person;
  const [status, statusDescription] = STATUSES[stageOf(order).status];
  return {
    ...summaryOf(order, origin),
    orderFormId: purchase.orderFormId,
    totalValue: purchase.totals.total,
    status,
    statusDescription,
    allowCancellation: canBeCancelled(order),
    salesChannel: purchase.place.salesChannel,
    shippingData: shippingOf(order),
    clientProfile: {
      email: user.emailEcommerce,
      firstName: user.nombre,
      lastName: user.apellido,
      document: String(user.dni),
      documentType: "DNI",
      phone: String(user.telefono),
      userProfileId: customerIdOf(person),
    },
    items: purchase.items.map(({ totalPrice, ...item }) => ({
      ...item,
      priceDefinition: { calculatedSellingPrice: item.sellingPrice, total: totalPrice },
      quantity: Number(item.quantity),
      imageUrl: item.imageUrl && new URL(item.imageUrl, origin).href,
    })),
    paymentData: { transactions: [{ payments: [paymentOf(order)] }] },
    totals: purchase.totals,
    discountSummary: purchase.discountSummary,
  };
}
