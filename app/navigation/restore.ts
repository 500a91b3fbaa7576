import type { LaterRoute } from "@/navigation/rootRoutes";
import { activeChain, type RouteTree } from "@/routes/ref";

/** The next start restores no screens if one of these, or its `…Guest` version, was in front. */
const notRestored = new Set<string>([
  "AnimatedSplash",
  "BrancheList",
  "CameraScanner",
  "CouponDetail",
  "CouponDetailV",
  "CouponSurpriseSuccessScreen",
  "DeleteAccountScreen",
  "EmailConfirmation",
  "FavoriteBalance",
  "FavoriteDetail",
  "FavoriteList",
  "FavoriteSuccess",
  "NearbyBranchesScreen",
  "Payment",
  "PaymentSuccess",
  "PhotoProfile",
  "QRDetail",
  "QRDetailV",
  "QuestionDetailScreen",
  "SavingDetails",
  "ScannedProduct",
  "ScannerScreen",
  "SearchBranch",
  "SearchByLocation",
  "SearchProductText",
  "SelectLocation",
  "ShopList",
  "SurpriseCameraScanner",
  "TicketDetail",
  "TicketFilter",
  "Tracking",
] satisfies LaterRoute[]);

export function isRestorable(state: RouteTree): boolean {
  const chain = activeChain(state);
  const last = chain.at(-1);
  if (last === undefined || notRestored.has(last.replace(/Guest$/, ""))) return false;
  return !chain.includes("Delivery") && !chain.includes("Commerce");
}
