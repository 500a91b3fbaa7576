import { productionConfig } from "@/config/Config";
import { timeouts } from "@/config/timeouts";
import { cartOf } from "@/services/cart/CartApi";
import type { DeliveryWindow } from "@/services/cart/types";
import { Api } from "@/services/http/Api";

const SET_DELIVERY_SLOT = "/v1/order/carts/delivery-slot";

export class DeliverySlotApi {
  private api = new Api({ url: productionConfig.API_ECOMMERCE_URL, timeout: timeouts.commerce });

  setDeliverySlot({ startDate, endDate, price }: DeliveryWindow) {
    return cartOf(this.api.client.post(SET_DELIVERY_SLOT, { startDate, endDate, price }));
  }
}
