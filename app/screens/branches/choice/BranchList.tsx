import { type ReactElement, useRef, useState } from "react";
import { FlatList, StyleSheet, View } from "react-native";
import { Icon } from "@/components/base/Icon";
import { NVLButton } from "@/components/nvl/NVLButton";
import { BranchRow } from "@/screens/branches/choice/BranchRow";
import { pageStyles } from "@/screens/branches/pageStyles";
import type { Branch } from "@/services/branches/types";
import { translate } from "@/texts/translate";
import { colors } from "@/theme/colors";
import { shadows } from "@/theme/shadows";

const SCROLLED = 20;

type Props = {
  branches: Branch[];
  header: ReactElement;
  renderBranch?: (branch: Branch) => ReactElement;
  hasScrollButton?: boolean;
};

export function BranchList({ branches, header, renderBranch, hasScrollButton = true }: Props) {
  const list = useRef<FlatList<Branch>>(null);
  const [showScrollButton, setShowScrollButton] = useState(false);
  return (
    <View style={pageStyles.fill}>
      <FlatList
        ref={list}
        data={branches}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => renderBranch?.(item) ?? <BranchRow branch={item} />}
        ListHeaderComponent={header}
        contentContainerStyle={pageStyles.padded}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        onScroll={({ nativeEvent }) => setShowScrollButton(nativeEvent.contentOffset.y > SCROLLED)}
      />
      {hasScrollButton && showScrollButton && (
        <NVLButton
          preset="ghost"
          accessibilityLabel={translate("scannerScreen.toTop")}
          LeftAccessory={Arrows}
          onPress={() => list.current?.scrollToOffset({ offset: 0, animated: true })}
          style={styles.toTop}
        />
      )}
    </View>
  );
}

function Arrows() {
  return <Icon icon="arrowsUp" size={28} color={colors.palette.blue100} />;
}

const styles = StyleSheet.create({
  toTop: {
    ...shadows.softMini,
    position: "absolute",
    right: "10%",
    bottom: "10%",
    width: 64,
    height: 64,
    gap: 0,
    borderRadius: 32,
    backgroundColor: colors.palette.lightBlue300,
  },
});
