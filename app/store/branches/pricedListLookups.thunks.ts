import type { Position } from "@/platform/position/types";
import { BranchesApi } from "@/services/branches/BranchesApi";
import { ScannerApi } from "@/services/branches/ScannerApi";
import type { Branch } from "@/services/branches/types";
import { setDetailPromotion, setDetailPromotionLoading } from "@/store/branches/pricedList";
import { newestOnly } from "@/store/lateAnswers";
import type { AppThunk } from "@/store/store";

type Nearest = { data: Branch; error: null } | { data: []; error: string };

/** Returns a nearby branch, or why there is none. Stores nothing. */
export function getNearbyBranches(position: Position): AppThunk<Promise<Nearest>> {
  return async (_dispatch, getState) => {
    const answer = await new BranchesApi().getNearbyBranches(getState().auth.isAuth, position);
    if (answer.kind !== "ok") return { data: [], error: answer.kind };
    const [data] = answer.nearbyBranches;
    return data ? { data, error: null } : { data: [], error: "No branches found" };
  };
}

type ProductAtBranch = { branchNumber: string; barcode: string };

export const fetchPromotion = ({ branchNumber, barcode }: ProductAtBranch) =>
  newestOnly("promotion", async (send) => {
    send(setDetailPromotionLoading(true));
    const answer = await new ScannerApi().getScannerProduct(branchNumber, barcode);
    const promotion = (answer.kind === "ok" && answer.product.promotion) || null;
    send(setDetailPromotion(promotion));
    send(setDetailPromotionLoading(false));
    return { barcode, promotion };
  });
