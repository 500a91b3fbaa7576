import type { AddressType } from "@/services/delivery/types";
import { userAddressApi } from "@/services/delivery/UserAddressApi";
import {
  appendLastUserAddressesData,
  setErrorDeleteAddress,
  setErrorLastUserAddresses,
  setIsLoadingDeleteAddress,
  setIsLoadingLastUserAddresses,
  setLastUserAddressesData,
} from "@/store/delivery/address";
import { untilLogout } from "@/store/lateAnswers";

/** The first page replaces the list, a later one adds to it. Gives null after a failure. */
export const getUserAddresses = (addressType: AddressType, page?: number, pageSize?: number) =>
  untilLogout(async (send) => {
    send(setIsLoadingLastUserAddresses({ isLoading: true, addressType }));
    const result = await userAddressApi.getUserAddresses(addressType, page, pageSize);
    const data = result.kind === "ok" ? result.data : null;
    if (!data) send(setErrorLastUserAddresses("Error al obtener user address"));
    else if (!page || page === 1) send(setLastUserAddressesData({ data, addressType }));
    else send(appendLastUserAddressesData({ data, addressType, requestedPage: page }));
    send(setIsLoadingLastUserAddresses({ isLoading: false, addressType }));
    return data;
  });

export const deleteUserAddress = (id: string) =>
  untilLogout(async (send) => {
    send(setIsLoadingDeleteAddress(true));
    const { kind } = await userAddressApi.deleteUserAddresses(id);
    send(setErrorDeleteAddress(kind === "ok" ? null : "Error al eliminar user address"));
  });
