const { default: withMaps } = require("react-native-maps/plugin/build");

/**
 * On Android, Google's map reads its key from the native project; on iOS, Apple's map needs none.
 * With a wrong key the map stays blank, but without any key the app crashes.
 */
module.exports = (config) =>
  withMaps(config, {
    androidGoogleMapsApiKey: process.env.EXPO_PUBLIC_KEY_GOOGLE_MAPS_ANDROID || "unset",
  });
