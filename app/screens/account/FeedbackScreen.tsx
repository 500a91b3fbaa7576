import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { TabView } from "react-native-tab-view";
import { Text } from "@/components/base/Text";
import { useKeyboardHeight } from "@/components/kit/useKeyboardHeight";
import { NVLHeaderWrapper } from "@/components/nvl/header/NVLHeaderWrapper";
import { FeedbackForm } from "@/screens/account/feedback/FeedbackForm";
import { FeedbackTabBar } from "@/screens/account/feedback/FeedbackTabBar";
import { FEEDBACK_TABS } from "@/screens/account/feedback/feedbackTabs";
import { useFeedbackNavigation } from "@/screens/account/feedback/useFeedbackNavigation";
import { pageStyles } from "@/screens/account/pageStyles";
import { width } from "@/theme/scale";
import { spacing } from "@/theme/spacing";

export function FeedbackScreen() {
  const [index, setIndex] = useState(0);
  const { isKeyboardVisible } = useKeyboardHeight();
  const { backAction } = useFeedbackNavigation();

  return (
    <NVLHeaderWrapper
      titleTx="menuScreen.feedback"
      leftIcon="caretLeft"
      onLeftPress={backAction}
      disableScroll
      styleChildren={pageStyles.fill}
    >
      {/* On small phones, the introduction and the keyboard would leave no room for the form. */}
      {!isKeyboardVisible && (
        <View style={styles.introduction}>
          <Text size="xs" weight="bold" tx="feedbackScreen.title" style={pageStyles.blue} />
          <Text size="xxs" tx="feedbackScreen.subtitle" />
          <Text size="xs" weight="bold" tx="feedbackScreen.titleForm" style={pageStyles.blue} />
        </View>
      )}
      <TabView
        navigationState={{ index, routes: FEEDBACK_TABS }}
        onIndexChange={setIndex}
        initialLayout={{ width }}
        renderTabBar={(bar) => <FeedbackTabBar {...bar} index={index} />}
        renderScene={({ route }) => (
          <FeedbackForm tab={route} isShown={route === FEEDBACK_TABS[index]} onSent={backAction} />
        )}
      />
    </NVLHeaderWrapper>
  );
}

const styles = StyleSheet.create({
  introduction: {
    paddingTop: spacing.medium,
    paddingHorizontal: spacing.medium,
    gap: spacing.tiny,
  },
});
