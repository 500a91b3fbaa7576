const { AndroidConfig, withAndroidManifest } = require("expo/config-plugins");
const { default: withFacebook } = require("react-native-fbsdk-next/app.plugin");

const LOGIN_ACTIVITY = "com.facebook.CustomTabActivity";

/** Removes the SDK's login activity: the app doesn't use it, and any other app could open it. */
function withoutLogin(config) {
  return withAndroidManifest(config, (mod) => {
    const manifest = AndroidConfig.Manifest.ensureToolsAvailable(mod.modResults);
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(manifest);
    application.activity = [
      ...application.activity.filter(({ $ }) => $["android:name"] !== LOGIN_ACTIVITY),
      { $: { "android:name": LOGIN_ACTIVITY, "tools:node": "remove" } },
    ];
    return mod;
  });
}

/** Facebook's SDK reads its account from the native projects, before any code of the app runs. */
module.exports = (config) => {
  const appID = process.env.EXPO_PUBLIC_FACEBOOK_APP_ID;
  const clientToken = process.env.EXPO_PUBLIC_FACEBOOK_CLIENT_TOKEN;
  // Commands that don't write the native projects may run without these settings.
  if (!appID) return config;
  // The plugin added first runs last: `withoutLogin` then finds what the SDK's plugin has added.
  return withFacebook(withoutLogin(config), {
    appID,
    clientToken,
    displayName: config.name,
    isAutoInitEnabled: true,
    autoLogAppEventsEnabled: true,
    advertiserIDCollectionEnabled: true,
  });
};
