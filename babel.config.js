const expo = require.resolve("babel-preset-expo", { paths: [require.resolve("expo")] });

const phone = { presets: [expo] };

// Worklets also hold their code as a string, for a second JavaScript thread. Browsers have no such
// thread, so their build leaves the strings out.
const browser = {
  presets: [[expo, { worklets: false, reanimated: false }]],
  plugins: [["react-native-worklets/plugin", { omitNativeOnlyData: true }]],
};

module.exports = (api) => (api.caller((caller) => caller?.platform === "web") ? browser : phone);
