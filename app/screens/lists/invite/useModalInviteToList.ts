import { useState } from "react";
import { useForm, useWatch } from "react-hook-form";
import { AccessibilityInfo } from "react-native";
import {
  type InviteStep,
  ModalInviteToListPresets,
} from "@/components/lists/ModalInviteToListPresets";
import {
  API_ERROR_STEP_MAP,
  MODAL_INVITE_TO_LIST_STEPS,
  MODAL_VALIDATION,
} from "@/config/constants/shoppingLists";
import { useWhileShown } from "@/screens/lists/useWhileShown";
import { isRefusal, NOT_SENT } from "@/services/http/problems";
import type { FoundPerson } from "@/services/lists/types";
import { useAppDispatch } from "@/store/hooks";
import { addPersonToList, checkDniPerson } from "@/store/lists/members.thunks";
import { translate } from "@/texts/translate";

const { ADD_MEMBER, CONFIRM, NOT_FOUND, ERROR } = MODAL_INVITE_TO_LIST_STEPS;

export type InviteProps = { listId: string; onClose: () => void };

const UNANSWERED = ["UNKNOWN_ERROR", NOT_SENT.kind];

function stepAfter(error: string): InviteStep {
  if (UNANSWERED.includes(error)) return ERROR;
  return Object.entries(API_ERROR_STEP_MAP).find(([code]) => code === error)?.[1] ?? NOT_FOUND;
}

export function useModalInviteToList({ listId, onClose }: InviteProps) {
  const dispatch = useAppDispatch();
  const [step, setStep] = useState<InviteStep>(ADD_MEMBER);
  const [foundPerson, setFoundPerson] = useState<FoundPerson | null>(null);
  const [loading, setLoading] = useState(false);
  const { control, reset } = useForm({ defaultValues: { dni: "" } });
  const dniValue = useWatch({ control, name: "dni" });
  const close = useWhileShown(onClose);

  async function handleCheckDNI() {
    setLoading(true);
    const { data, error } = await dispatch(checkDniPerson(Number(dniValue)));
    setFoundPerson(data);
    if (data) setStep(CONFIRM);
    else setStep(!error || isRefusal({ kind: error }) ? NOT_FOUND : ERROR);
    setLoading(false);
  }

  async function handleConfirm() {
    if (!foundPerson) return;
    setLoading(true);
    const { error } = await dispatch(addPersonToList(listId, foundPerson.id));
    if (!error) {
      close();
      const message = translate("shopListScreen.members.invited", { name: foundPerson.name });
      return AccessibilityInfo.announceForAccessibility(message);
    }
    setStep(stepAfter(error));
    setLoading(false);
  }

  function handleRenew() {
    reset();
    setStep(ADD_MEMBER);
  }

  function getButtonAction() {
    if (step === CONFIRM) return handleConfirm;
    if (step === ERROR) return foundPerson ? handleConfirm : handleCheckDNI;
    if (step !== ADD_MEMBER) return handleRenew;
    const isValid = dniValue.length >= MODAL_VALIDATION.MIN_DNI_LENGTH && Number(dniValue) > 0;
    return isValid ? handleCheckDNI : undefined;
  }

  const preset = ModalInviteToListPresets[step];
  return { step, preset, foundPerson, loading, control, getButtonAction };
}
