export type FavoriteProduct = { productId: string; sku: string; productTitle: string };

/** Somebody other than the customer who may receive an order. */
export type Recipient = { document: string; firstName: string; lastName: string; phone: string };

export type AuthorizedRecipient = Recipient & { id: string };
