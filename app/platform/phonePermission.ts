import { Alert } from "react-native";
import { phoneOS } from "@/platform/device";
import type { Permission, Rationale } from "@/platform/permission";

type Status = { granted: boolean; canAskAgain: boolean; status: string };

export function phonePermission(
  get: () => Promise<Status>,
  ask: () => Promise<Status>,
): Permission {
  return {
    check: async () => (await get()).granted,
    async request(rationale) {
      const before = await get();
      if (before.granted) return "granted";
      const needsReason = phoneOS === "android" && before.status === "denied" && before.canAskAgain;
      if (rationale && needsReason && !(await isAccepted(rationale))) return "refused";
      const { granted, canAskAgain } = await ask();
      if (granted) return "granted";
      return canAskAgain ? "refused" : "refusedForGood";
    },
  };
}

function isAccepted(rationale: Rationale) {
  return new Promise<boolean>((resolve) =>
    Alert.alert(rationale.title, rationale.message, [
      { text: rationale.buttonNeutral, onPress: () => resolve(false) },
      { text: rationale.buttonNegative, onPress: () => resolve(false) },
      { text: rationale.buttonPositive, onPress: () => resolve(true) },
    ]),
  );
}
