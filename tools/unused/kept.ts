/** Findings that were looked at and stay. */
export const KEPT = [
  // The component library, with what only its indexes offer.
  /^app\/components\/((base\/)?index\.ts|kit\/toastConfig\.tsx)/,
  // Taken whole: the server loads every service, the delivery machine every actor.
  /^sandbox\/services\/\w+\.ts: routes$/,
  /^app\/screens\/delivery\/machine\/actors\.ts/,
  // Two slices of one name answer the same actions, through whichever creator.
  /^app\/store\/benefits\/employeeDiscount\w*\.ts: setEmployee(List|Selected)$/,
  // Ready, but no screen asks for them.
  /^app\/config\/constants\/BarcodeFormat\.ts/,
  /^app\/store\/(core\/user\.thunks|home\/AppRecommendation|session\/modalError)\.ts/,
  /: (getSurpriseCoupons|setCouponStepperStatus)$/,
  /^plp\.productLimitModal\./,
  // The drawing of the app's icon.
  /^app\/assets\/app\/mark\.svg$/,
  // Other packages need these, and the project fixes their versions.
  /^(@types\/.+|@expo\/metro-runtime|babel-plugin-react-compiler|esbuild|prop-types)$/,
  /^(react-dom|react-native-(pager-view|screens))$/,
];
