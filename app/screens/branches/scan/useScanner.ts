import { useState } from "react";
import type { BranchesRoutes } from "@/navigation/params/branches";
import type { CodeRead } from "@/platform/camera/types";
import { readGate } from "@/screens/branches/scan/readGate";
import { useOpenShopList } from "@/screens/branches/scan/useOpenShopList";
import { useWays } from "@/screens/branches/useWays";
import { getProduct } from "@/store/branches/scanner.thunks";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import { sessionNumber } from "@/utils/sessionNumber";

const PRODUCT_CODE = /^\d{8,13}$/;

/** These answer the back button with a new camera: returning to them would go in a circle. */
const LEADS_BACK_HERE = /^(ScannedProduct|SearchProductText)/;

export type ScanMode = "identityCard" | "pricedList" | "shopList" | "price";

/** Decides which reads count, and where each leads. */
export function useScanner({ onScanDNI, isPriceList }: BranchesRoutes["CameraScanner"] = {}) {
  const dispatch = useAppDispatch();
  const { navigation, open, goBack, changeBranch } = useWays();
  const openShopList = useOpenShopList();
  const nearest = useAppSelector((state) => state.location.selectedBranch);
  const [gate] = useState(readGate);

  function modeOf(): ScanMode {
    if (onScanDNI) return "identityCard";
    if (isPriceList) return "pricedList";
    return openShopList ? "shopList" : "price";
  }

  function handleReadCode({ codeStringValue: text }: CodeRead) {
    if (!text || !navigation.isFocused()) return;
    if (onScanDNI) {
      onScanDNI(text.trim());
      goBack();
    } else if (isPriceList) addToPricedList(text);
    else showProduct(text.trim());
  }

  function showProduct(ean: string) {
    const leave = PRODUCT_CODE.test(ean) && gate.enter(ean);
    if (!leave) return;
    leave({ otherCodes: 500, sameCode: 1000 });
    if (openShopList) openShopList(ean);
    else open("ScannedProduct", { ean });
  }

  /** Found or not, the code goes to the list, which tells the user of one that it cannot value. */
  async function addToPricedList(ean: string) {
    const leave = nearest && gate.enter(ean);
    if (!leave) return;
    const session = sessionNumber();
    await dispatch(getProduct(String(nearest.number), ean));
    if (session === sessionNumber()) navigation.navigate("PricedList", { ean });
    leave({ otherCodes: 0, sameCode: 3000 });
  }

  function backAction() {
    if (onScanDNI) goBack();
    else if (isPriceList) navigation.navigate("PricedList");
    else if (openShopList) openShopList();
    else changeBranch();
  }

  function onBackButton() {
    const below = navigation.getState().routes.at(-2)?.name ?? "";
    return LEADS_BACK_HERE.test(below) && backAction();
  }

  return {
    mode: modeOf(),
    handleReadCode,
    backAction,
    onBackButton,
    searchByText: () => open("SearchProductText", { isPriceList }),
  };
}
