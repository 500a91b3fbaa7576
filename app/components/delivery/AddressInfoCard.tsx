import { StyleSheet, View } from "react-native";
import { Icon } from "@/components/base/Icon";
import { Text } from "@/components/base/Text";
import { translate } from "@/texts/translate";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";
import { typography } from "@/theme/typography";

const { blue100, grey700 } = colors.palette;

type Props = { address?: string; addressDetails?: string; onEditPress: () => void };

export function AddressInfoCard({ address, addressDetails, onEditPress }: Props) {
  return (
    <View style={styles.row}>
      <Icon icon="location" color={blue100} />
      <View style={styles.texts}>
        <Text style={typography.styles.bodyM()}>{address}</Text>
        {addressDetails && (
          <Text numberOfLines={1} style={typography.styles.bodyS("", grey700)}>
            {addressDetails}
          </Text>
        )}
      </View>
      <Icon
        accessibilityLabel={translate("geolocation.addressDetails.change")}
        color={blue100}
        containerStyle={styles.pencil}
        icon="pencil"
        onPress={onEditPress}
        size={20}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: spacing.extraSmall },
  texts: { flex: 1 },
  pencil: { padding: spacing.small },
});
