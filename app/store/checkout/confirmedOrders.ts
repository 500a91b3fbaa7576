/**
 * The orders whose confirmation has been shown since the app started, by the ids of their payment
 * links. Mails and tabs that were left open still hold links to them.
 */
export const confirmedOrders = new Set<string>();
