export type FavoriteProduct = { productId: string; sku: string; productTitle: string };

export type Recipient = { document: string; firstName: string; lastName: string; phone: string };

export type AuthorizedRecipient = Recipient & { id: string };
