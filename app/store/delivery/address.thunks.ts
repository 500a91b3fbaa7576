import type { UnknownAction } from "@reduxjs/toolkit";
import type { Address, AddressType } from "@/services/delivery/types";
import { userAddressApi } from "@/services/delivery/UserAddressApi";
import * as slice from "@/store/delivery/address";
import { untilNextCustomer } from "@/store/delivery/nextCustomer";
import { untilLogout } from "@/store/lateAnswers";

/** The first page replaces the list, later pages are added to it. */
export const getUserAddresses = (addressType: AddressType, page?: number, pageSize?: number) =>
  untilNextCustomer(async (send) => {
    send(slice.setIsLoadingLastUserAddresses({ isLoading: true, addressType }));
    const result = await userAddressApi.getUserAddresses(addressType, page, pageSize);
    const data = result.kind === "ok" ? result.data : null;
    if (!data) send(slice.setErrorLastUserAddresses("Error al obtener user address"));
    else if (!page || page === 1) send(slice.setLastUserAddressesData({ data, addressType }));
    else send(slice.appendLastUserAddressesData({ data, addressType, requestedPage: page }));
    send(slice.setIsLoadingLastUserAddresses({ isLoading: false, addressType }));
    return data;
  });

type Write = {
  call: () => ReturnType<typeof userAddressApi.createUserAddress>;
  setIsLoading: (isLoading: boolean) => UnknownAction;
  setData: (answer: unknown) => UnknownAction;
  setError: (error: string) => UnknownAction;
  error: string;
  effect?: UnknownAction;
};

const write = ({ call, setIsLoading, setData, setError, error, effect }: Write) =>
  untilLogout(async (send) => {
    send(setIsLoading(true));
    const result = await call();
    send(result.kind === "ok" ? setData(result.data) : setError(error));
    if (result.kind === "ok" && effect) send(effect);
    send(setIsLoading(false));
    return result.kind === "ok" ? result.data : null;
  });

export const createUserAddress = (address: Address) =>
  write({
    call: () => userAddressApi.createUserAddress(address),
    setIsLoading: slice.setIsLoadingCreateUserAddress,
    setData: slice.setCreateUserAddressData,
    setError: slice.setErrorCreateUserAddress,
    error: "Error al guardar user address",
  });

export const updateUserAddress = (address: Address) =>
  write({
    call: () => userAddressApi.updateUserAddresses(address),
    setIsLoading: slice.setIsLoadingUpdateAddress,
    setData: slice.setUpdateAddressData,
    setError: slice.setErrorUpdateAddress,
    error: "Error al actualizar user address",
  });

export const deleteUserAddress = (id: string) =>
  write({
    call: () => userAddressApi.deleteUserAddresses(id),
    setIsLoading: slice.setIsLoadingDeleteAddress,
    setData: slice.setDeleteAddressData,
    setError: slice.setErrorDeleteAddress,
    error: "Error al eliminar user address",
    effect: slice.dropResidentialAddress(id),
  });
