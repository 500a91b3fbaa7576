const { AndroidConfig, withAndroidManifest } = require("expo/config-plugins");

const WRITE = "android.permission.WRITE_EXTERNAL_STORAGE";

/** Up to Android 10, saving a ticket into the download folder takes a permission; later none. */
module.exports = function withDownloads(config) {
  return withAndroidManifest(config, (mod) => {
    const { manifest } = AndroidConfig.Manifest.ensureToolsAvailable(mod.modResults);
    const others = manifest["uses-permission"]?.filter(({ $ }) => $["android:name"] !== WRITE);
    const limit = { "android:maxSdkVersion": "29", "tools:replace": "android:maxSdkVersion" };
    manifest["uses-permission"] = [...(others ?? []), { $: { "android:name": WRITE, ...limit } }];
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(mod.modResults);
    application.$["android:requestLegacyExternalStorage"] = "true";
    return mod;
  });
};
