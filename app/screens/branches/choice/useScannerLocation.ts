import { useLayoutEffect, useState } from "react";
import { useWays } from "@/screens/branches/useWays";
import type { Place } from "@/services/branches/types";
import { setLocation, setType } from "@/store/branches/branches";
import { getCitiesByProvinceId, getProvinces } from "@/store/branches/location.thunks";
import { useAppDispatch, useAppSelector } from "@/store/hooks";

type Option = { label: string; value: string };

const optionsOf = (places: Place[] | null) =>
  places?.map(({ id, name }): Option => ({ label: name, value: id }));

/** The choice of province, city and store format. */
export function useScannerLocation() {
  const dispatch = useAppDispatch();
  const { open, goBack } = useWays();
  const { provinceList, cityList } = useAppSelector((state) => state.location);
  const selectedType = useAppSelector((state) => state.branches.selectedType);
  const [province, setProvince] = useState<Option>();
  const [city, setCity] = useState<Option>();

  useLayoutEffect(() => {
    dispatch(getProvinces());
  }, [dispatch]);

  return {
    provinces: optionsOf(provinceList),
    cities: optionsOf(cityList) ?? [],
    province,
    city,
    selectedType,
    retry: () => dispatch(getProvinces()),
    handlePickerChangeProvince(option: Option) {
      if (option.value !== province?.value) setCity(undefined);
      setProvince(option);
      dispatch(getCitiesByProvinceId(option.value));
    },
    handlePickerChangeCity: setCity,
    handlePressType: (type: string) => dispatch(setType(type === selectedType ? null : type)),
    handleOnSelect() {
      if (!province || !city) return;
      dispatch(setLocation({ province: province.label, city: city.label }));
      open("SearchByLocation");
    },
    backAction() {
      dispatch(setType(null));
      goBack();
    },
  };
}
