import { readPaymentSuccessOrder } from "@/services/checkout/placedOrder";

const PRODUCTS = [
  ["1", "Yerba mate suave 1 kg", 4200, 2],
  ["2", "Fideos tirabuzón 500 g", 1350, 3],
  ["3", "Aceite de girasol 1,5 l", 3890, 1],
  ["4", "Leche descremada 1 l", 1480, 6],
] as const;

const ITEMS_TOTAL = PRODUCTS.reduce((sum, [, , price, quantity]) => sum + price * quantity, 0);
const DISCOUNT = 1350;
const TOTAL = ITEMS_TOTAL - DISCOUNT;

const address = {
  street: "Avenida Rivadavia",
  number: "5700",
  city: "Ciudad Autónoma de Buenos Aires",
  state: "Ciudad Autónoma de Buenos Aires",
};

const subCart = (groupId: string, type: string, subtotal: number) => ({
  groupId,
  type,
  enabled: true,
  itemCount: 1,
  subtotal,
  items: [{ imageUrl: "", availability: "available" }],
  reachesMinimum: true,
});

export const mockPaymentSuccessOrderResponse = readPaymentSuccessOrder({
  orderDetail: {
    orderId: "1000000000001-01",
    orderFormId: "sample",
    totalValue: TOTAL,
    status: "payment-approved",
    statusDescription: "Pago aprobado",
    salesChannel: "SCHEDULED",
    sellers: [{ id: "1", name: "Norvale" }],
    shippingData: {
      address: { ...address, receiverName: "Lucía Paz" },
      selectedDeliveryChannel: "pickup-in-point",
      deliveryWindow: {
        startDate: "2026-03-06T09:00:00-03:00",
        endDate: "2026-03-06T13:00:00-03:00",
      },
      pickupPoint: { id: "1", name: "Vecinal Caballito", address },
    },
    clientProfile: {
      email: "lucia.paz@correo.example",
      firstName: "Lucía",
      document: "30000000",
      phone: "1155550000",
    },
    items: PRODUCTS.map(([id, name, price, quantity]) => ({
      id,
      productId: id,
      name,
      quantity,
      price,
      listPrice: price,
      sellingPrice: price,
      seller: "1",
    })),
    paymentData: {
      transactions: [
        {
          payments: [
            {
              group: "creditCard",
              paymentSystemName: "Finvale",
              lastDigits: "4821",
              installments: 1,
              installmentValue: TOTAL * 100,
            },
          ],
        },
      ],
    },
    totals: { items: ITEMS_TOTAL, discounts: -DISCOUNT, shipping: 0, total: TOTAL },
    discountSummary: {
      promotions: [{ id: "1", name: "3x2 en fideos", discount: DISCOUNT }],
      coupons: [],
    },
  },
  subCarts: {
    parentCartId: "sample",
    globals: { total: 80_989, itemCount: 2 },
    groups: [subCart("cart-food", "FOOD", 5990), subCart("cart-electro", "ELECTRO", 74_999)],
  },
});
