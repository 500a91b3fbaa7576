const { withAndroidManifest, withInfoPlist } = require("expo/config-plugins");

const SCHEMES = ["mercadopago", "meli", "intent"];

const viewIntent = (scheme) => ({
  action: [{ $: { "android:name": "android.intent.action.VIEW" } }],
  data: [{ $: { "android:scheme": scheme } }],
});

/** Phones hide the wallet's apps from an app that doesn't name their schemes. */
module.exports = function withWalletSchemes(config) {
  const ios = withInfoPlist(config, (plist) => {
    const named = plist.modResults.LSApplicationQueriesSchemes ?? [];
    plist.modResults.LSApplicationQueriesSchemes = [...new Set([...named, ...SCHEMES])];
    return plist;
  });
  return withAndroidManifest(ios, (android) => {
    const { manifest } = android.modResults;
    const [{ intent = [], ...first } = {}, ...others] = manifest.queries ?? [];
    const named = intent.map(({ data }) => data?.[0].$["android:scheme"]);
    const missing = SCHEMES.filter((scheme) => !named.includes(scheme));
    manifest.queries = [{ ...first, intent: [...intent, ...missing.map(viewIntent)] }, ...others];
    return android;
  });
};
