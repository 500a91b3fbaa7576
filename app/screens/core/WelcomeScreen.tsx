import { useEffect } from "react";
import { ScrollView, StyleSheet, useWindowDimensions, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { Image } from "@/components/base/Image";
import { Text } from "@/components/base/Text";
import { useWelcome } from "@/components/core/useWelcome";
import { NVLHeader } from "@/components/nvl/header/NVLHeader";
import { NVLButton } from "@/components/nvl/NVLButton";
import type { AppNavigation } from "@/routes/params";
import { useRegistration } from "@/screens/core/useRegistration";
import { WaveBackground } from "@/screens/core/WaveBackground";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";

const { blue100, blue200, grey800, lightBlue300, neutral100 } = colors.palette;

/**
 * The height of the rest of the page on narrow phones, without the phone's own bars. The picture
 * must leave this room free, so that every way in is in view.
 */
const OTHERS_HEIGHT = 485;

export function WelcomeScreen({ navigation }: { navigation: AppNavigation }) {
  const { NVL, welcomeImage, login } = useWelcome();
  const { register, hasChat } = useRegistration(navigation);
  const insets = useSafeAreaInsets();
  const { height } = useWindowDimensions();
  const room = height - insets.top - insets.bottom - OTHERS_HEIGHT;
  const pictureHeight = Math.max(80, Math.min(height * 0.3, room));

  useEffect(() => {
    if (login) navigation.navigate("Login");
  }, [login, navigation]);

  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      style={styles.screen}
      contentContainerStyle={styles.content}
    >
      <NVLHeader secondary titleTx="welcomeScreen.header" height={insets.top + spacing.large} />
      <View style={styles.greeting}>
        <Image source={NVL} contentFit="contain" alt="Norvale" style={styles.logo} />
        <Text
          role="heading"
          tx="welcomeScreen.greetings"
          size="xl"
          weight="bold"
          style={styles.blue}
        />
        <Text tx="welcomeScreen.title" weight="bold" style={[styles.blue, styles.title]} />
        <Image
          source={welcomeImage}
          contentFit="contain"
          style={{ width: height * 0.35, maxWidth: "100%", height: pictureHeight }}
        />
      </View>
      <View style={styles.ways}>
        <WaveBackground />
        <View>
          <NVLButton
            labelTx="welcomeScreen.labelLogIn"
            labelStyle={styles.caption}
            tx="welcomeScreen.logIn"
            onPress={() => navigation.navigate("Login")}
          />
        </View>
        <View>
          <NVLButton
            preset="reversed"
            labelTx="welcomeScreen.labelRegister"
            labelStyle={styles.caption}
            tx="welcomeScreen.register"
            onPress={register}
          />
          <View style={styles.helper}>
            {hasChat && <Text tx="welcomeScreen.helperText" size="xxs" style={styles.caption} />}
          </View>
        </View>
        <NVLButton
          preset="ghost"
          tx="welcomeScreen.accessWithoutLogIn"
          onPress={() => navigation.navigate("HomeGuest", { screen: "FooterHome", initial: true })}
          style={{ marginBottom: insets.bottom }}
          textStyle={styles.link}
        />
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: lightBlue300 },
  content: { flexGrow: 1 },
  greeting: { alignItems: "center", gap: spacing.extraSmall, backgroundColor: neutral100 },
  logo: { width: 54, height: 36 },
  blue: { color: blue100 },
  title: { width: "70%", textAlign: "center" },
  ways: {
    flexGrow: 1,
    justifyContent: "space-evenly",
    gap: spacing.small,
    paddingTop: spacing.semiHuge,
  },
  /** Reserves the line's height, because the flag that switches the chat on may load late. */
  helper: { minHeight: 18, marginTop: spacing.tiny },
  caption: { textAlign: "center", color: grey800 },
  link: { color: blue200 },
});
