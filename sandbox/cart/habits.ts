import { scenario } from "../control";

/**
 * Real shops may keep carts otherwise than this sandbox does by itself. In this state
 * - the first product makes the cart, and a cart without products is none,
 * - writes are confirmed without the cart,
 * - emptied sub-carts stay listed, before the filled ones,
 * - an open sub-cart stays open whatever is added, and is built anew when it is opened: without the
 *   receiver and the delivery time.
 */
export const hasOtherHabits = scenario("other-habits");
