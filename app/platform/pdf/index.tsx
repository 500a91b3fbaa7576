import { StyleSheet, View } from "react-native";
import Pdf from "react-native-pdf";
import type { PdfViewComponent } from "@/platform/pdf/types";

export const PdfView: PdfViewComponent = ({ url, label }) => (
  <View accessibilityLabel={label} style={styles.fill}>
    <Pdf
      source={{ uri: url, cache: true }}
      trustAllCerts={false}
      // Fits the page's width, because a ticket is long and narrow.
      fitPolicy={0}
      onError={() => console.error("The PDF could not be shown")}
      style={styles.fill}
    />
  </View>
);

const styles = StyleSheet.create({ fill: { flex: 1, backgroundColor: "transparent" } });
