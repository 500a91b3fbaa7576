import type { PRODUCT_STATUS } from "@/config/constants/shoppingLists";

export const InvitationState = {
  PENDING: "pending",
  ACCEPTED: "accepted",
  REJECTED: "rejected",
} as const;

export type ShoppingList = {
  listId: string;
  name: string;
  /** The user's own role in this list. */
  role: string;
  totalMembers: number;
  products: { completed: number; total: number };
};

export type ListMember = { userId: string; name: string; role: string; stateInv: string };

export type ListDetail = { members: ListMember[]; userName: string; userRole: string };

export type FoundPerson = { id: string; name: string };

export type ListInvitation = { listId: string; admin: { name: string } };

export type ItemState = (typeof PRODUCT_STATUS)[keyof typeof PRODUCT_STATUS];

export type NewItem = {
  name: string;
  userId: number | string;
  userName?: string;
  userRole?: string;
};

export type ItemChanges = { name: string } | { state: ItemState };

export type ListItem = {
  id: string;
  name: string;
  state: ItemState;
  /** Who added the item. */
  userId: string;
  userName: string;
  userRole: string;
  /** ISO 8601; null until the document store has filled it in. */
  createdAt: string | null;
  updatedAt: string | null;
};
