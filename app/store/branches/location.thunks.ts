import { timeouts } from "@/config/timeouts";
import { geolocation } from "@/platform/position";
import type { Position } from "@/platform/position/types";
import { BranchesApi } from "@/services/branches/BranchesApi";
import { getUserLocation } from "@/services/branches/getUserLocation";
import { LocationApi } from "@/services/branches/LocationApi";
import {
  setAllProvinces,
  setCities,
  setLoadingLocation,
  setLoadingNearbyBranches,
  setSelectedBranch,
  setUserLocation,
} from "@/store/branches/location";
import { setIsLoading } from "@/store/core/app";
import { newestOnly } from "@/store/lateAnswers";

export const getProvinces = () =>
  newestOnly("provinces", async (send) => {
    send(setIsLoading(true));
    const answer = await new LocationApi().getProvinces();
    send(setAllProvinces(answer.kind === "ok" ? answer.data : null));
    send(setIsLoading(false));
  });

export const getCitiesByProvinceId = (id: string) =>
  newestOnly("cities", async (send) => {
    const answer = await new LocationApi().getCitiesByProvinceId(id);
    send(setCities(answer.kind === "ok" ? answer.data : null));
  });

/** Never shows a dialog. */
export const checkGeolocationPermissionAction = () => async () => ({
  granted: await geolocation.permission.check().catch(() => false),
});

export const requestGeolocationPermissionAction = () => async () => ({
  granted: (await geolocation.permission.request().catch(() => null)) === "granted",
});

/** Reads and keeps the phone's position; a failed read gives null and leaves the last one. */
export const getUserLocationAction = () =>
  newestOnly("position", async (send) => {
    send(setLoadingLocation(true));
    const position = await getUserLocation(timeouts.position.locate);
    send(setLoadingLocation(false));
    if (position) send(setUserLocation(position));
    return position;
  });

/** Finds the calculator's branch. Without an answer, or with an empty one, the former stays. */
export const getNearbyBranches = (position: Position) =>
  newestOnly("nearestBranch", async (send, { auth }) => {
    send(setLoadingNearbyBranches(true));
    const answer = await new BranchesApi().getNearbyBranches(auth.isAuth, position, true);
    if (answer.kind === "ok" && answer.data[0]) send(setSelectedBranch(answer.data[0]));
    send(setLoadingNearbyBranches(false));
  });
