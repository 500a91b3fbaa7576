import { useState } from "react";
import { StyleSheet, TouchableOpacity } from "react-native";
import { Image } from "@/components/base/Image";
import { useBottomBars } from "@/components/kit/useBottomBars";
import { WindowLayer } from "@/components/kit/WindowLayer";
import { WindowKeyboardRoom } from "@/platform/keyboard";
import { ChatbotWebView } from "@/screens/shop/chat/ChatbotWebView";
import { translate } from "@/texts/translate";
import { shadows } from "@/theme/shadows";
import { spacing } from "@/theme/spacing";

export function FloatingChatButton() {
  const { tabBar } = useBottomBars();
  const [isVisible, setIsVisible] = useState(false);
  // The chat may stay mounted while it slides out. The new key makes a quick second opening start
  // afresh.
  const [opening, setOpening] = useState(0);
  const [storeId, setStoreId] = useState<string>();
  const close = () => setIsVisible(false);
  const name = translate("chatBoxScreen.personalShopper");

  function open() {
    if (!isVisible) setOpening(opening + 1);
    setIsVisible(true);
  }

  return (
    <>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={name}
        activeOpacity={0.7}
        onPress={open}
        style={[styles.button, { bottom: tabBar + 28 }]}
      >
        <Image
          source={require("@/assets/images/PersonalShopper.svg")}
          style={StyleSheet.absoluteFill}
        />
      </TouchableOpacity>
      <WindowLayer visible={isVisible} aria-label={name} animationType="slide" onLeave={close}>
        <WindowKeyboardRoom>
          <ChatbotWebView
            key={opening}
            storeId={storeId}
            onStoreFound={setStoreId}
            onClose={close}
          />
        </WindowKeyboardRoom>
      </WindowLayer>
    </>
  );
}

const styles = StyleSheet.create({
  button: {
    ...shadows.softMini,
    position: "absolute",
    right: spacing.mediumLarge,
    width: spacing.massive,
    height: spacing.massive,
    borderRadius: spacing.massive / 2,
  },
});
