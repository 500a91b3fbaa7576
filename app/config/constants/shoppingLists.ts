export const FIRESTORE_COLLECTIONS = {
  SHOPING_LIST: "shoppingLists",
  PRODUCTS: "products",
} as const;

export const PRODUCT_STATUS = { COMPLETED: "completed", PENDING: "pending" } as const;

export const LIST_LIMITS = { LISTS: 5, MEMBERS: 5 } as const;

export const MODAL_INVITE_TO_LIST_STEPS = {
  ADD_MEMBER: "addMember",
  NOT_FOUND: "notFound",
  CONFIRM: "confirm",
  SELF_INVITE: "selfInvite",
  ALREADY_IN_LIST: "alreadyInList",
  PENDING_INVITATION: "pendingInvitation",
  MAX_LISTS_REACHED: "max_user_list",
} as const;

/** The step of the invite dialog that explains each of the back end's reasons for a refusal. */
export const API_ERROR_STEP_MAP = {
  FORBIDDEN: MODAL_INVITE_TO_LIST_STEPS.NOT_FOUND,
  SELF_INVITE: MODAL_INVITE_TO_LIST_STEPS.SELF_INVITE,
  ALREADY_IN_LIST: MODAL_INVITE_TO_LIST_STEPS.ALREADY_IN_LIST,
  PENDING_INVITATION: MODAL_INVITE_TO_LIST_STEPS.PENDING_INVITATION,
  MAX_LISTS_REACHED: MODAL_INVITE_TO_LIST_STEPS.MAX_LISTS_REACHED,
} as const;

/** The shortest identity number that the invite dialog accepts. */
export const MODAL_VALIDATION = { MIN_DNI_LENGTH: 6 } as const;
