import { timeouts } from "@/config/timeouts";
import { getUserLocation } from "@/services/branches/getUserLocation";
import { PricedListApi } from "@/services/branches/PricedListApi";
import type { ScannedLine } from "@/services/branches/types";
import { setSelectedBranch } from "@/store/branches/location";
import {
  clearPricedList,
  type Operation,
  removeCoupon,
  setErrorKind,
  setHighlightedBarcode,
  setPricedCoupons,
  setValuation,
  undoEdits,
} from "@/store/branches/pricedList";
import { inTurn, type Turn } from "@/store/branches/pricedListQueue";

/**
 * "told": the state holds a card or a page that says what went wrong. "overtaken": a valuation
 * that waits behind carries the same edits. After the failures the caller has to tell the user.
 */
export type Outcome = "ok" | "told" | "overtaken" | "no-position" | "not-found" | "failed";

const isValuation = ({ kind }: Operation) => kind !== "read";
const isEdit = ({ kind }: Operation) => kind !== "read" && kind !== "add";

/** Brings back the list that the back end holds. */
export const getPricedList = () =>
  inTurn({ kind: "read" }, async (turn) => {
    const position = await getUserLocation(timeouts.position.readList);
    if (!position) return;
    const answer = await new PricedListApi().getPricedList(position, turn.signal);
    if (answer.kind === "branch-not-found") return turn.send(setSelectedBranch(null));
    if (turn.waiting().some(isEdit)) return;
    if (answer.kind === "ok") return turn.send(setValuation({ list: answer.data }));
    if (turn.waiting().some(isValuation)) return;
    turn.send(clearPricedList());
    if (answer.kind === "server") turn.send(setErrorKind("server"));
  });

/** Adds one unit. The line joins the list only once the branch has shown that it knows the code. */
export function addProductPricedList(code: string) {
  const barcode = code.trim();
  if (!barcode) return addNothing();
  return inTurn({ kind: "add", barcode }, async (turn): Promise<Outcome> => {
    const answer = await valuate(turn, [], (lines) => withOneMore(lines, barcode));
    if (answer.kind === "ok") turn.send(setHighlightedBarcode(barcode));
    if (answer.kind !== "not-found") return outcomeOf(answer);
    turn.send(setErrorKind("not-found"));
    return "told";
  });
}

/** A code of blanks only: the lines are valued as they are. */
const addNothing = () =>
  inTurn({ kind: "list" }, async (turn): Promise<Outcome> => {
    const answer = await valuate(turn, []);
    return answer.kind === "not-found" ? "not-found" : outcomeOf(answer);
  });

/** After the list was cleared or a coupon code entered. */
export const valorizePricedListAsync = () =>
  inTurn({ kind: "list" }, async (turn): Promise<Outcome> => {
    const answer = await valuate(turn, turn.state().coupons);
    if (answer.kind === "ok") turn.send(setPricedCoupons(answer.data.coupons));
    if (answer.kind !== "coupon-not-found") return outcomeOf(answer);
    turn.send(setErrorKind("coupon-not-found"));
    turn.send(removeCoupon());
    return "told";
  });

/** After a line was removed. */
export const valorizeTotalAsync = () =>
  inTurn({ kind: "total" }, (turn) => valuateEdit(turn, turn.state().coupons));

/** After a quantity was changed. Of a row of quick presses only the first and the last are sent. */
export const valorizeSingleProductAsync = (barcode: string) =>
  inTurn({ kind: "quantity", barcode }, async (turn): Promise<Outcome> => {
    const isRepeated = turn
      .waiting()
      .some((next) => next.kind === "quantity" && next.barcode === barcode);
    return isRepeated ? "overtaken" : valuateEdit(turn, []);
  });

async function valuateEdit(turn: Turn, coupons: string[]): Promise<Outcome> {
  const outcome = outcomeOf(await valuate(turn, coupons));
  return outcome !== "ok" && turn.waiting().some(isValuation) ? "overtaken" : outcome;
}

type Change = (lines: ScannedLine[]) => ScannedLine[];

async function valuate(turn: Turn, coupons: string[], change: Change = (lines) => lines) {
  const answer = await sendLines(turn, coupons, change);
  if (answer.kind === "ok") {
    const lines = turn.waiting().some(isEdit) ? change(turn.state().scannedList) : undefined;
    turn.send(setValuation({ list: answer.data, lines }));
    return answer;
  }
  if (answer.kind === "branch-not-found") turn.send(setSelectedBranch(null));
  if (!turn.waiting().some(isValuation)) turn.send(undoEdits());
  return answer;
}

async function sendLines({ send, state, signal }: Turn, coupons: string[], change: Change) {
  const position = await getUserLocation(timeouts.position.valueList);
  if (!position) return { kind: "no-position" } as const;
  const api = new PricedListApi();
  // Sent before the held list is known, the lines would wipe it.
  if (!state().pricedListGlobalInfo) {
    const held = await api.getPricedList(position, signal);
    if (held.kind === "branch-not-found") return held;
    if (held.kind !== "ok") return { kind: "unread" } as const;
    send(setValuation({ list: held.data }));
  }
  return api.addProductPricedList(change(state().scannedList), position, coupons, signal);
}

function outcomeOf({ kind }: { kind: string }): Outcome {
  if (kind === "ok" || kind === "no-position") return kind;
  return kind === "branch-not-found" ? "told" : "failed";
}

function withOneMore(lines: ScannedLine[], barcode: string): ScannedLine[] {
  if (!lines.some((line) => line.barcode === barcode)) return [...lines, { barcode, quantity: 1 }];
  return lines.map((line) =>
    line.barcode === barcode ? { barcode, quantity: line.quantity + 1 } : line,
  );
}
