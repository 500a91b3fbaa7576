const { default: withMaps } = require("react-native-maps/plugin/build");

/**
 * Google's map on Android reads its key from the native project; Apple's needs none.
 * With a wrong key the map stays blank, but without any it brings the app down.
 */
module.exports = (config) =>
  withMaps(config, {
    androidGoogleMapsApiKey: process.env.EXPO_PUBLIC_KEY_GOOGLE_MAPS_ANDROID || "unset",
  });
