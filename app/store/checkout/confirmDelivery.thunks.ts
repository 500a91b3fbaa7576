import type { DeliveryWindow, OrderForm } from "@/services/cart/types";
import { DELIVERY_CHANNELS, SALES_CHANNELS } from "@/services/checkout/channels";
import type { Recipient } from "@/services/customer/types";
import { setSelectedSubCart } from "@/store/cart/cart";
import { sendDeliverySlot, updateAuthorizedRecipient } from "@/store/cart/checkoutData.thunks";
import { dateIdOf, scheduleOf } from "@/store/checkout/deliveryWindows";
import { getCheckoutPaymentLink } from "@/store/checkout/ecommerceCheckout.thunks";
import { DELIVERY_METHODS, mapDeliverySubtype } from "@/store/checkout/purchaseEvent";
import type { AppThunk } from "@/store/store";
import { Currency, logAddShippingInfo } from "@/utils/ecommerceEvents";

export type DeliveryFailure = "receiver" | "cartGone" | "windowGone" | "window" | "noDelivery";

/** Writes receiver and time into the cart and fetches its payment link, or tells what stopped it. */
export function confirmDelivery(
  shown: OrderForm,
  { document, firstName, lastName, phone }: Recipient,
): AppThunk<Promise<DeliveryFailure | null>> {
  return async (dispatch, getState) => {
    const received = await dispatch(
      updateAuthorizedRecipient({ document, firstName, lastName, phone }),
    );
    if (!received.success) return "receiver";

    // The answer is the cart as it is now, which may have been paid while this screen stood open.
    let cart = received.data;
    if (!cart.items.some(({ id }) => shown.items.some((item) => item.id === id))) return "cartGone";
    dispatch(setSelectedSubCart(cart));

    const schedule = scheduleOf(cart, getState().cart.selectedDeliverySlot);
    if (schedule.isChoiceMissing) return "windowGone";
    if (!schedule.canBeOrdered) return "noDelivery";
    if (schedule.window) {
      const timed = await dispatch(sendDeliverySlot(schedule.window));
      if (!timed.success) return "window";
      cart = timed.data;
      dispatch(setSelectedSubCart(cart));
    }

    logShipping(cart, schedule.window);
    await dispatch(getCheckoutPaymentLink());
    return null;
  };
}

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
