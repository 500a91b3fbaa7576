import type { DeliveryWindow, OrderForm } from "@/services/cart/types";
import { DELIVERY_CHANNELS, SALES_CHANNELS } from "@/services/checkout/channels";
import type { AuthorizedRecipient } from "@/services/customer/types";
import { placeKey } from "@/services/delivery/placeKey";
import { fetchSubCartByGroupId } from "@/store/cart/cart.thunks";
import { finishCartWrites } from "@/store/cart/cartWrites";
import { sendDeliverySlot, updateAuthorizedRecipient } from "@/store/cart/checkoutData.thunks";
import { dateIdOf, scheduleOf } from "@/store/checkout/deliveryWindows";
import { settleDoubts } from "@/store/checkout/order.thunks";
import { DELIVERY_METHODS, mapDeliverySubtype } from "@/store/checkout/purchaseEvent";
import type { AppThunk } from "@/store/store";
import { Currency, logAddShippingInfo } from "@/utils/ecommerceEvents";

export type DeliveryFailure =
  | "receiver"
  | "cartGone"
  | "placeChanged"
  | "cartChanged"
  | "windowGone"
  | "window"
  | "noDelivery"
  | "belowMinimum";

/**
 * Writes receiver and time into the cart, which can then be paid, or tells what stopped it. Once
 * its screen `isLeft` it writes nothing more: the shop may have another cart open by then.
 */
export function confirmDelivery(
  shown: OrderForm,
  { id, ...receiver }: AuthorizedRecipient,
  isLeft: () => boolean,
): AppThunk<Promise<DeliveryFailure | null>> {
  return async (dispatch, getState) => {
    // By the time that the payment page opens, no warning over it is out of date.
    dispatch(settleDoubts(shown.id));
    // The cart's page may have been left faster than its last press was written.
    const isWritten = await finishCartWrites();
    if (isLeft()) return null;
    if (!isWritten) return "cartChanged";

    const writeReceiver = () => dispatch(updateAuthorizedRecipient(receiver));
    let received = await writeReceiver();
    // The shop writes to the cart that is open there, and would charge it. A payment closes one.
    if (received.success && received.data.id !== shown.id && !isLeft()) {
      await dispatch(fetchSubCartByGroupId(shown.id));
      if (isLeft()) return null;
      received = await writeReceiver();
    }
    if (isLeft()) return null;
    if (!received.success || received.data.id !== shown.id) return "receiver";

    // The answer is the cart as it is now, which may have been paid while this screen stood open.
    let cart = received.data;
    if (!cart.items.some(({ id }) => shown.items.some((item) => item.id === id))) return "cartGone";
    const change = changeOf(cart, shown);
    if (change) return change;

    const schedule = scheduleOf(cart, getState().cart.selectedDeliverySlot);
    if (schedule.isChoiceMissing) return "windowGone";
    if (!schedule.canBeOrdered) return "noDelivery";
    if (schedule.window) {
      const timed = await dispatch(sendDeliverySlot(schedule.window));
      if (isLeft()) return null;
      if (!timed.success || timed.data.id !== shown.id) return "window";
      cart = timed.data;
    }
    // A cheaper time lowers the total too. The payment page would only say that something failed.
    const group = getState().cart.subCartsData?.groups.find(({ groupId }) => groupId === cart.id);
    if (cart.totals.total < (group?.purchaseMinimum ?? 0)) return "belowMinimum";

    const lateChange = changeOf(cart, shown);
    if (lateChange) return lateChange;
    logShipping(cart, schedule.window);
    return null;
  };
}

/** What another phone has done to the cart since it was shown, if so. */
function changeOf(cart: OrderForm, shown: OrderForm) {
  if (placeKey(cart) !== placeKey(shown)) return "placeChanged";
  return costsTheSame(cart, shown) ? null : "cartChanged";
}

/** Without the delivery, whose price goes by the time that is chosen. */
const priceOfGoods = ({ totals }: OrderForm) => (totals.total - totals.shipping).toFixed(2);

/** With free delivery the total stays while both the delivery and its discount change. */
const costsTheSame = (one: OrderForm, other: OrderForm) =>
  one.totals.total === other.totals.total || priceOfGoods(one) === priceOfGoods(other);

function logShipping(cart: OrderForm, window: DeliveryWindow | undefined) {
  const isShipped = cart.regionCustomData?.selectedDeliveryChannel === DELIVERY_CHANNELS.DELIVERY;
  const slot = cart.salesChannel === SALES_CHANNELS.SCHEDULED ? window : undefined;
  const hourOf = (time: string) => new Date(time).getHours();
  logAddShippingInfo({
    cart_id: cart.id || cart.orderFormId,
    delivery_method: isShipped ? DELIVERY_METHODS.SHIPPING : DELIVERY_METHODS.PICKUP,
    delivery_subtype: mapDeliverySubtype(cart),
    selected_slot_date: slot && dateIdOf(slot),
    selected_slot_window: slot && `${hourOf(slot.startDate)}-${hourOf(slot.endDate)}`,
    pickup_point_id: isShipped ? undefined : cart.shippingAddresses?.[0]?.addressId,
    value: cart.totals.total,
    shipping_cost: cart.totals.shipping,
    items: cart.items.map(({ id, name, quantity, price }) => ({
      item_id: id,
      item_name: name,
      quantity,
      price,
      currency: Currency.ARS,
    })),
  });
}
