const expo = require.resolve("babel-preset-expo", { paths: [require.resolve("expo")] });

const phone = { presets: [expo] };

// Animations carry their source as text for a second thread. Browsers have no such thread, so their
// build leaves the text out.
const browser = {
  presets: [[expo, { worklets: false, reanimated: false }]],
  plugins: [["react-native-worklets/plugin", { omitNativeOnlyData: true }]],
};

module.exports = (api) => (api.caller((caller) => caller?.platform === "web") ? browser : phone);
