const { AndroidConfig, withAndroidManifest } = require("expo/config-plugins");

const WRITE = "android.permission.WRITE_EXTERNAL_STORAGE";

/** Saving a ticket in the download folder needs a permission up to Android 10, and none later. */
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
