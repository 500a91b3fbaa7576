import { useState } from "react";
import { useForm, useWatch } from "react-hook-form";
import { CustomVModal } from "@/components/kit/CustomVModal";
import { showErrorToast } from "@/components/kit/toasts";
import { useCustomVModal } from "@/components/kit/useCustomVModal";
import {
  addressOfForm,
  extractAddressFields,
  requiredInputs,
} from "@/screens/delivery/addressForm";
import type { GeolocationEvents } from "@/screens/delivery/machine/types";
import { useGeolocationMachine } from "@/screens/delivery/useGeolocationMachine";
import { useReceiverName } from "@/screens/delivery/useReceiverName";
import { getCoordinatesFromAddress, isPlaceDetails } from "@/services/delivery/places";
import { translate } from "@/texts/translate";

export function useAddressDetails() {
  const { context, send } = useGeolocationMachine();
  const { showCustomVModal, hideCustomVModal } = useCustomVModal();
  const receiverName = useReceiverName();
  const { selectedAddress: place, isEditingAddress, hasLastAddressData } = context;
  const saved = isPlaceDetails(place?.fullAddress) ? undefined : place?.fullAddress;
  const defaults = extractAddressFields(place?.fullAddress);
  const { control, getValues } = useForm({ defaultValues: defaults, mode: "onChange" });
  const values = useWatch({ control });
  const [isLocating, setIsLocating] = useState(false);

  async function submit() {
    const fields = getValues();
    setIsLocating(true);
    const position =
      place?.userLocation ??
      (await getCoordinatesFromAddress(`${fields.street} ${fields.number}, ${fields.location}`));
    setIsLocating(false);
    if (!position) {
      showErrorToast({ text: translate("geolocation.address-search.emptyList") });
      return;
    }
    const addressToSave = addressOfForm(fields, position, receiverName);
    send({ type: "SET_ADDRESS_TO_SAVE", addressToSave }, { type: "NEXT" });
  }

  function leave(event: GeolocationEvents) {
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
    form: { control, defaults, isSaved: Boolean(saved) },
    canSubmit:
      !isLocating && requiredInputs(Boolean(values.private)).every((name) => values[name]?.trim()),
    submit,
    askToDelete,
    searchAgain: () => leave({ type: "GO_ADDRESS_SEARCH" }),
    goBack: () =>
      leave({ type: isEditingAddress && hasLastAddressData ? "GO_LAST_ADDRESS" : "BACK" }),
  };
}
