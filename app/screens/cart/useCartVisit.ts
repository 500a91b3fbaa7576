import { useIsFocused } from "@react-navigation/native";
import { useEffect, useEffectEvent, useRef, useState } from "react";
import { shallowEqual } from "react-redux";
import { navigate } from "@/navigation/ref";
import { cartFacts } from "@/screens/cart/cartFacts";
import { chooseRoad, type Road, travel } from "@/screens/cart/roads";
import { cartOperationsQueue } from "@/services/cart/cartOperationsQueue";
import { setIsAtParentCart } from "@/store/cart/cart";
import { fetchSubCartByGroupId } from "@/store/cart/cart.thunks";
import { rereadCart } from "@/store/cart/knownCart";
import { useAppDispatch, useAppSelector } from "@/store/hooks";

type Stage = "loading" | "refreshing" | "ready" | "away";

export type CartVisit = ReturnType<typeof useCartVisit>;

/** Loads the sub-cart whenever the page comes to the front, and keeps it true while it stays. */
export function useCartVisit(routeGroupId: string | undefined) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const [stage, setStage] = useState<Stage>("loading");
  const [wantedGroupId, setWantedGroupId] = useState(routeGroupId);
  const [isEmptied, setIsEmptied] = useState(false);
  const [isDiscountApplied, setIsDiscountApplied] = useState(false);
  const hasContinued = useRef(false);
  const latestTrip = useRef(0);

  // Behind other screens the page stands still, whatever is put into the cart there.
  const facts = useAppSelector(
    (state) => cartFacts(state, wantedGroupId),
    (before, now) => !isFocused || shallowEqual(before, now),
  );

  async function go(road: Road, groupId: string | undefined, during: Stage = "loading") {
    latestTrip.current += 1;
    const trip = latestTrip.current;
    const isLeft = () => trip !== latestTrip.current;
    setStage(during);
    setIsEmptied(false);
    setWantedGroupId(groupId);
    await dispatch(travel(road, groupId, isLeft));
    if (!isLeft()) setStage("ready");
  }

  const arrive = useEffectEvent((groupId: string | undefined) => {
    const road = dispatch(chooseRoad(hasContinued.current));
    hasContinued.current = false;
    dispatch(setIsAtParentCart(false));
    if (road === "load") setIsDiscountApplied(false);
    go(road, groupId);
  });
  useEffect(() => {
    if (!isFocused) return;
    arrive(routeGroupId);
    return () => {
      latestTrip.current += 1;
      setStage("away");
    };
  }, [isFocused, routeGroupId]);

  const isReady = isFocused && stage === "ready";
  const isWatching = isReady && !isEmptied && !facts.error;
  const mustReread = isWatching && facts.isInDoubt;
  const groupToOpen = isWatching && facts.isAstray && facts.groupId;
  useEffect(() => {
    if (mustReread) cartOperationsQueue.enqueue(() => rereadCart());
  }, [mustReread]);
  useEffect(() => {
    if (groupToOpen) dispatch(fetchSubCartByGroupId(groupToOpen));
  }, [groupToOpen, dispatch]);

  // Back in front, the cart of the last visit is not shown even for a moment.
  const isLoading = stage === "away" ? isFocused : stage !== "ready";
  return {
    ...facts,
    isFocused,
    isReady,
    isLoading,
    isRefreshing: stage === "refreshing",
    isEmptied,
    setIsEmptied,
    isDiscountApplied,
    setIsDiscountApplied,
    retry: () => go("load", facts.groupId),
    refresh() {
      if (!isLoading) go("load", facts.hasLines ? facts.groupId : routeGroupId, "refreshing");
    },
    openDeliveryStep() {
      hasContinued.current = true;
      navigate("Commerce", { screen: "DeliveryOrder" });
    },
  };
}
