const ORIGINS = [
  process.env.EXPO_PUBLIC_APP_ORIGIN,
  process.env.EXPO_PUBLIC_WWW_ORIGIN,
  process.env.EXPO_PUBLIC_BARE_ORIGIN,
  process.env.EXPO_PUBLIC_DYNAMIC_LINK_ORIGIN,
];

/** Android opens links to these paths in the app. On iOS, a file on each site names the paths. */
const PATHS = [
  "/checkout/",
  "/validate-email",
  "/mis-cupones",
  "/favorito-del-mes",
  "/scanner",
  "/mis-tickets",
];

module.exports = (config) => {
  const hosts = ORIGINS.filter((origin) => origin?.startsWith("https://")).map(
    (origin) => new URL(origin).host,
  );
  if (hosts.length === 0) return config;
  const data = hosts.flatMap((host) =>
    PATHS.map((pathPrefix) => ({ scheme: "https", host, pathPrefix })),
  );
  const filter = { action: "VIEW", autoVerify: true, category: ["BROWSABLE", "DEFAULT"], data };
  return {
    ...config,
    android: { ...config.android, intentFilters: [filter] },
    ios: { ...config.ios, associatedDomains: hosts.map((host) => `applinks:${host}`) },
  };
};
