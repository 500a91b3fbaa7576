const { withAppDelegate, withMainActivity } = require("expo/config-plugins");

const NAME = '"norvaleApp"';

/** The native projects must start the root component by the name that the app registers. */
module.exports = function withRootName(config) {
  const android = withMainActivity(config, (activity) =>
    rename(activity, /(getMainComponentName\(\): String = )"main"/),
  );
  return withAppDelegate(android, (delegate) => rename(delegate, /(withModuleName: )"main"/));
};

function rename(mod, place) {
  const { contents } = mod.modResults;
  if (!place.test(contents)) throw new Error("The native template names its root differently now.");
  mod.modResults.contents = contents.replace(place, `$1${NAME}`);
  return mod;
}
