/** Shown on Android to users who have refused once, before the phone asks them again. */
export type Rationale = {
  title: string;
  message: string;
  buttonNeutral: string;
  buttonNegative: string;
  buttonPositive: string;
};

/** After "refusedForGood" the phone asks no more: only its settings can change the answer. */
export type PermissionAnswer = "granted" | "refused" | "refusedForGood";

export type Permission = {
  /** Never shows a dialog. */
  check(): Promise<boolean>;
  request(rationale?: Rationale): Promise<PermissionAnswer>;
};
