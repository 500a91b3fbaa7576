import { StyleSheet, View } from "react-native";
import { Image } from "@/components/base/Image";
import { Text } from "@/components/base/Text";
import { textStyles } from "@/screens/tracking/textStyles";
import { translate } from "@/texts/translate";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";
import { openAddress } from "@/utils/openAddress";
import { openOutside } from "@/utils/openLink";

async function writeTo(email: string) {
  try {
    await openAddress(`mailto:${email}`);
  } catch (error) {
    console.error("Failed to open mail app:", error);
  }
}

export function ContactSeller({
  storeName,
  storeEmail,
}: {
  storeName: string;
  storeEmail: string;
}) {
  return (
    <View style={[styles.card, styles.bordered]}>
      <Image source={require("@/assets/images/CartOficialStore.svg")} style={styles.picture} />
      <View style={styles.texts}>
        <Text text={storeName} style={textStyles.title} />
        <Text tx="tracking.contact" style={textStyles.note} />
        <Text
          accessibilityRole="link"
          text={storeEmail}
          style={[textStyles.link, styles.email]}
          onPress={() => writeTo(storeEmail)}
        />
      </View>
    </View>
  );
}

function chatOrCall(phone: string, orderId: string) {
  const digits = phone.replace(/\D/g, "");
  const message = encodeURIComponent(translate("tracking.whatsappMessage", { orderId }));
  openAddress(`whatsapp://send?phone=${digits}&text=${message}`).catch(() =>
    openOutside(`tel:${digits}`),
  );
}

export function DirectContact({
  phoneContact,
  orderId,
}: {
  phoneContact: string;
  orderId: string;
}) {
  return (
    <View style={[styles.card, styles.grey]}>
      <Image source={require("@/assets/images/CustomerService.svg")} style={styles.picture} />
      <View style={styles.texts}>
        <Text tx="tracking.contactUs" style={textStyles.title} />
        <Text style={textStyles.body}>
          {translate("tracking.contactUSDescription")}{" "}
          <Text
            accessibilityRole="link"
            text={unbroken(phoneContact)}
            style={[textStyles.link, styles.phone]}
            onPress={() => chatOrCall(phoneContact, orderId)}
          />
        </Text>
      </View>
    </View>
  );
}

/** Keeps a phone number on one line. */
const unbroken = (phone: string) => phone.replaceAll(" ", "\u00A0").replaceAll("-", "-\u2060");

const styles = StyleSheet.create({
  card: {
    flexDirection: "row",
    alignItems: "center",
    gap: spacing.small,
    padding: spacing.small,
    borderRadius: spacing.small,
  },
  bordered: { borderWidth: 1, borderColor: colors.palette.grey200 },
  grey: { backgroundColor: colors.palette.grey100 },
  picture: { width: spacing.huge, height: spacing.huge },
  texts: { flex: 1, gap: spacing.micro },
  email: { paddingVertical: spacing.small, marginVertical: -spacing.small },
  phone: { fontFamily: textStyles.title.fontFamily },
});
