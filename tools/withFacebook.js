const { default: withFacebook } = require("react-native-fbsdk-next/app.plugin");

/** Facebook's SDK takes its account from the native projects, before any code of the app runs. */
module.exports = (config) => {
  const appID = process.env.EXPO_PUBLIC_FACEBOOK_APP_ID;
  const clientToken = process.env.EXPO_PUBLIC_FACEBOOK_CLIENT_TOKEN;
  // Only the commands that write those projects need the settings.
  if (!appID) return config;
  return withFacebook(config, {
    appID,
    clientToken,
    displayName: "Norvale",
    isAutoInitEnabled: true,
    autoLogAppEventsEnabled: true,
    advertiserIDCollectionEnabled: true,
  });
};
