import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { SafeArea } from "@/components/kit/SafeArea";
import { Spinner } from "@/components/kit/Spinner";
import { NVLHeader } from "@/components/nvl/header/NVLHeader";
import { WebView } from "@/platform/webView";
import { isPageAddress } from "@/platform/webView/pageAddress";
import type { AppNavigation } from "@/routes/params";
import type { WebPage } from "@/routes/params/core";
import { hideShopFrame } from "@/screens/core/hideShopFrame";
import { openOutside } from "@/utils/openLink";
import { useBackAction } from "@/utils/useBackAction";

type Props = { navigation: AppNavigation; route: { params?: WebPage } };

export function WebViewContainer({ navigation, route }: Props) {
  const { uriWeb = "", webViewTitle } = route.params ?? {};

  /** Does nothing while the screen is already closing. */
  function close() {
    if (!navigation.isFocused()) return false;
    navigation.goBack();
  }
  useBackAction(close);

  return (
    <SafeArea bottomOnly>
      <NVLHeader
        secondary
        leftIcon="caretLeft"
        onLeftPress={close}
        titleTx={webViewTitle}
        titleFormat="flex-end"
      />
      {isPageAddress(uriWeb) && <Page key={uriWeb} address={uriWeb} />}
    </SafeArea>
  );
}

function Page({ address }: { address: string }) {
  const [isLoading, setIsLoading] = useState(true);
  return (
    <>
      {isLoading && <Spinner inline size="small" style={styles.spinner} />}
      <View style={[styles.page, isLoading && styles.hidden]}>
        <WebView
          address={address}
          script={hideShopFrame}
          onLoadEnd={() => setIsLoading(false)}
          onOtherAddress={openOutside}
        />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  spinner: { marginTop: 26 },
  page: { flex: 1 },
  hidden: { opacity: 0 },
});
