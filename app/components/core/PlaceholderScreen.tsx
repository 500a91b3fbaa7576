import { ComingSoon } from "@/components/core/ComingSoon";
import { NVLHeaderWrapper } from "@/components/nvl/header/NVLHeaderWrapper";
import { goBack } from "@/navigation/ref";

/** Stands in for a screen that is still to be built, so that its route can be visited. */
export function PlaceholderScreen({ name }: { name: string }) {
  return (
    <NVLHeaderWrapper title={name} leftIcon="caretLeft" onLeftPress={goBack}>
      <ComingSoon />
    </NVLHeaderWrapper>
  );
}
