import { type ReactNode, useRef, useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import Animated from "react-native-reanimated";
import { Icon } from "@/components/base/Icon";
import { Text } from "@/components/base/Text";
import { pageStyles } from "@/screens/account/pageStyles";
import { type TextKey, translate } from "@/texts/translate";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";

const SCROLLED_FROM = 50;

export function QuestionPage({ headingTx, children }: { headingTx: TextKey; children: ReactNode }) {
  const list = useRef<ScrollView>(null);
  const [isScrolled, setIsScrolled] = useState(false);
  return (
    <View style={pageStyles.fill}>
      <ScrollView
        ref={list}
        keyboardDismissMode="on-drag"
        keyboardShouldPersistTaps="handled"
        scrollEventThrottle={50}
        onScroll={({ nativeEvent }) => setIsScrolled(nativeEvent.contentOffset.y > SCROLLED_FROM)}
        contentContainerStyle={styles.list}
      >
        <Text accessibilityRole="header" weight="bold" tx={headingTx} style={pageStyles.dark} />
        {children}
      </ScrollView>
      <Animated.View
        aria-hidden={!isScrolled}
        pointerEvents={isScrolled ? "auto" : "none"}
        style={[
          styles.corner,
          { opacity: isScrolled ? 1 : 0, transitionProperty: "opacity", transitionDuration: 150 },
        ]}
      >
        <Icon
          icon="arrowsUp"
          size={30}
          color={colors.palette.neutral100}
          accessibilityLabel={translate("faqsCategories.toTop")}
          disabled={!isScrolled}
          onPress={() => list.current?.scrollTo({ y: 0 })}
          containerStyle={styles.toTop}
        />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  list: {
    flexGrow: 1,
    padding: spacing.medium,
    paddingBottom: spacing.giantxl,
    gap: spacing.small,
  },
  corner: { position: "absolute", right: 20, bottom: 45 },
  toTop: {
    width: spacing.massive,
    height: spacing.massive,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: spacing.extraLarge,
    backgroundColor: colors.palette.blue100,
  },
});
