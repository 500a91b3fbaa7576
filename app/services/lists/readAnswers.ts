import { PRODUCT_STATUS } from "@/config/constants/shoppingLists";
import type { LiveDocument } from "@/platform/liveDocuments/types";
import { numberOf, recordOf, recordsOf, textOf } from "@/services/http/read";
import type {
  FoundPerson,
  ListDetail,
  ListInvitation,
  ListItem,
  ShoppingList,
} from "@/services/lists/types";

type Body = Record<string, unknown>;

const { COMPLETED, PENDING } = PRODUCT_STATUS;

const countOf = (value: unknown) => numberOf(value) ?? 0;

export function readLists({ data }: Body): { shoppingLists: ShoppingList[] } {
  const shoppingLists = recordsOf(recordOf(data).shoppingLists).map((list) => ({
    listId: textOf(list.listId),
    name: textOf(list.name),
    role: textOf(list.role),
    totalMembers: countOf(list.totalMembers),
    products: {
      completed: countOf(recordOf(list.products).completed),
      total: countOf(recordOf(list.products).total),
    },
  }));
  return { shoppingLists };
}

export function readDetail({ data }: Body): ListDetail {
  const { members, userName, userRole } = recordOf(data);
  return {
    members: recordsOf(members).map((member) => ({
      userId: textOf(member.userId),
      name: textOf(member.name),
      role: textOf(member.role),
      stateInv: textOf(member.stateInv),
    })),
    userName: textOf(userName),
    userRole: textOf(userRole),
  };
}

export function readPerson({ data }: Body): FoundPerson | null {
  const { id, name } = recordOf(data);
  return textOf(id) ? { id: textOf(id), name: textOf(name) } : null;
}

export function readInvitations({ data }: Body): { invitations: ListInvitation[] } {
  const invitations = recordsOf(recordOf(data).invitations).map(({ listId, admin }) => ({
    listId: textOf(listId),
    admin: { name: textOf(recordOf(admin).name) },
  }));
  return { invitations };
}

const LATEST = "9999";

/** Returns the oldest item first: phones get the documents in the order of random ids. */
export const readItems = (documents: LiveDocument[]) =>
  documents
    .map(readItem)
    .sort((one, other) => (one.createdAt ?? LATEST).localeCompare(other.createdAt ?? LATEST));

function readItem({ id, fields }: LiveDocument): ListItem {
  return {
    id,
    name: textOf(fields.name),
    state: fields.state === COMPLETED ? COMPLETED : PENDING,
    userId: textOf(fields.userId),
    userName: textOf(fields.userName),
    userRole: textOf(fields.userRole),
    createdAt: isoTextOf(fields.createdAt),
    updatedAt: isoTextOf(fields.updatedAt),
  };
}

/** Null while the document store has not filled in the timestamp yet. */
function isoTextOf(timestamp: unknown): string | null {
  const { seconds, nanoseconds } = recordOf(timestamp);
  const milliseconds = Math.floor((numberOf(nanoseconds) ?? 0) / 1e6);
  const date = new Date((numberOf(seconds) || Number.NaN) * 1000 + milliseconds);
  return Number.isNaN(date.getTime()) ? null : date.toISOString();
}
