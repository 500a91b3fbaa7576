import { useForm } from "react-hook-form";
import { CustomVModal } from "@/components/kit/CustomVModal";
import { useCustomVModal } from "@/components/kit/useCustomVModal";
import { addressOfForm, extractAddressFields } from "@/screens/delivery/addressForm";
import type { GeolocationEvent } from "@/screens/delivery/machine/events";
import {
  getGeoMachineHasLastAddressData,
  getGeoMachineIsEditingAddress,
  getGeoMachineSelectedAddress,
} from "@/screens/delivery/machine/selectors";
import { useAddressToSend } from "@/screens/delivery/useAddressToSend";
import { useGeolocationMachine } from "@/screens/delivery/useGeolocationMachine";
import { useReceiverName } from "@/screens/delivery/useReceiverName";
import { isPlaceDetails } from "@/services/delivery/places";

export function useAddressDetails() {
  const { state, send } = useGeolocationMachine();
  const { showCustomVModal, hideCustomVModal } = useCustomVModal();
  const { isLocating, sendAddress } = useAddressToSend();
  const receiverName = useReceiverName();
  const place = getGeoMachineSelectedAddress(state.context);
  const isEditingAddress = getGeoMachineIsEditingAddress(state.context);
  const hasLastAddressData = getGeoMachineHasLastAddressData(state.context);
  const saved = isPlaceDetails(place?.fullAddress) ? undefined : place?.fullAddress;
  const defaults = extractAddressFields(place?.fullAddress);
  const { control, formState, handleSubmit, trigger } = useForm({
    defaultValues: defaults,
    mode: "onChange",
  });

  function leave(event: GeolocationEvent) {
    send({ type: "SET_EDITING_ADDRESS", isEditingAddress: false }, event);
  }

  function askToDelete() {
    showCustomVModal(
      <CustomVModal
        preset="deleteAddress"
        onClose={hideCustomVModal}
        secondaryOnPress={hideCustomVModal}
        mainOnPress={() => {
          hideCustomVModal();
          if (saved?.id) send({ type: "GO_DELETE_ADDRESS", addressId: saved.id });
        }}
      />,
    );
  }

  return {
    place,
    isEditingAddress,
    form: { control, trigger, defaults, isSaved: Boolean(saved) },
    isLocating,
    canSubmit: formState.isValid && !isLocating,
    submit: handleSubmit((fields) => sendAddress(addressOfForm(fields, receiverName))),
    askToDelete,
    searchAgain: () => leave({ type: "GO_ADDRESS_SEARCH" }),
    goBack: () =>
      leave({ type: isEditingAddress && hasLastAddressData ? "GO_LAST_ADDRESS" : "BACK" }),
  };
}
