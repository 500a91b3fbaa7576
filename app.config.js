module.exports = ({ config }) => {
  const id = process.env.EXPO_PUBLIC_APPLICATION_ID;
  if (!id) return config;
  return {
    ...config,
    scheme: id,
    android: { ...config.android, package: id },
    ios: { ...config.ios, bundleIdentifier: id },
  };
};
