const palette = {
  // neutral
  neutral100: "#FFFFFF",
  neutral150: "#F2F2F2",
  neutral200: "#F4F2F1",
  neutral300: "#D7CEC9",
  neutral400: "#B6ACA6",
  neutral500: "#978F8A",
  neutral600: "#564E4A",
  neutral700: "#3C3836",
  neutral800: "#191015",
  neutral850: "rgba(0, 0, 0, 0.8)",
  neutral900: "#000000",
  neutral1000: "#f0f0f0",
  neutral1100: "#f5f5f5",

  // primary
  primary100: "#F4E0D9",
  primary200: "#E8C1B4",
  primary300: "#DDA28E",
  primary400: "#D28468",
  primary500: "#C76542",
  primary600: "#A54F31",

  // secondary
  secondary100: "#DCDDE9",
  secondary200: "#BCC0D6",
  secondary300: "#9196B9",
  secondary400: "#626894",
  secondary500: "#41476E",

  // accent
  accent100: "#FFEED4",
  accent200: "#FFE1B2",
  accent300: "#FDD495",
  accent400: "#FBC878",
  accent500: "#FFBB50",

  // angry
  angry100: "#F2D6CD",
  angry500: "#C03403",

  // overlay
  overlay10: "rgba(25, 16, 21, 0.1)",
  overlay20: "rgba(25, 16, 21, 0.2)",
  overlay30: "rgba(25, 16, 21, 0.35)",
  overlay50: "rgba(25, 16, 21, 0.5)",
  overlayLight25: "rgba(255, 255, 255, 0.25)",
  overlayLight75: "rgba(255, 255, 255, 0.75)",
  overlayLight90: "rgba(255, 255, 255, 0.9)",

  // lightBlue
  lightBlue100: "#F5FAFF",
  lightBlue200: "#EDF1F5",
  lightBlue250: "#EDFAFF",
  lightBlue300: "#DEEDFC",
  lightBlue400: "#BDD8F1",
  lightBlue450: "#B9DDFF",
  lightBlue500: "#58b2ff",

  // blue
  blue100: "#0970E6",
  blue150: "#003569",
  blue160: "#0970E660",
  blue200: "#0757B2",
  blue300: "#004F9B",
  blue350: "#005BAA",
  blue400: "#173EB4",
  blue500: "#064C9C",
  blue600: "#447CBB",
  blue700: "#447AB8",
  blue800: "#1A4587",

  // darkBlue
  darkBlue: "#292770",
  darkBlue100: "#004E9B",

  // grey
  grey50: "#FAFAFA",
  grey100: "#F7F7F7",
  grey150: "#EBEBEB",
  grey200: "#E5E5E5",
  grey300: "#D9D9D9",
  grey350: "#D9D9D9",
  grey400: "#C9C9C9",
  grey500: "#AFAFAF",
  grey600: "#929292",
  grey625: "#888888",
  grey650: "#878787",
  grey700: "#747474",
  grey800: "#575757",
  grey900: "#454545",

  // darkGrey
  darkGrey100: "#262626",
  darkGrey200: "#121212",

  // red
  red50: "#F6EDFF",
  red100: "#D30D1F",
  red200: "#E51E26",
  red300: "#AA0D11",
  firstRed: "#E51E26",
  secondRed: "#D30D1F",
  thirdRed: "#AA0D11",
  lightRed100: "#FFEFEF",

  // green
  green100: "#33691E",
  green150: "#2C815E",
  green200: "#2DBD7B",
  lightGreen100: "#E9FFF2",

  // purple
  purple80: "#0C0020",
  purple85: "#1F1044",
  purple90: "#410092",
  purple100: "#3400A4",
  purple200: "#69498c",
  purple300: "#723DAC",
  purple350: "#6C4A98",
  purple400: "#492B92",
  purple500: "#51386B",
  purple550: "#8B64B9",
  purple600: "#8133ea",
  lightPurple100: "#F9F5FF",

  // single steps
  yellow100: "#FFB300",
  coral100: "#eb3817",
  lightCoral100: "#FFF4F2",
  cyan100: "#0887b2",
  lightCyan100: "#EDFDFF",
  amber100: "#d99106",
  lightAmber100: "#FFFEF2",
  oceanBlue100: "#0270c7",
  orange100: "#FF6B00",
  darkYellow: "#CC8F00",

  // gradients
  norvaleGradient: ["#0055A5", "#C8102E"] as const,
  headerGradient: ["#064d9e", "#085FC3", "#0970e5"] as const,
  lightBlueGradientBg: ["#FFFFFF", "#E8F2FD", "#DEEDFC"] as const,

  // state pairs
  safeBackground: "#E1FFCF",
  safeText: "#408E10",
  warningBackground: "#FFF4DE",
  warningText: "#FF7A00",
  dangerBackground: "#FFE8E8",
  dangerText: "#ED1C24",
  outOfStockBackground: "#FFF7F0",
  outOfStockText: "#CC4010",
  error: "#DF1116",
  discountRed: "#EC1F26",
  deleteButtonBackground: "#910B0F",

  // rating borders
  regularBorder: "#FBE503",
  badBorder: "#F80C89",
  goodBorder: "#19C994",

  // scanner and labels
  blueScanner: "#0970E6",
  redScanner: "#EB5757",
  blackLabel: "rgba(0, 0, 0, 0.5)",
  blackLabelDarker: "rgba(0, 0, 0, 0.25)",

  // occasions, own cards and loyalty programme
  easter: "#C96B13",
  employee: "#1156DF",
  christmas: "#07AD5C",
  featured: "#AD0707",
  norvaleBirthday: "#0A07AD",
  birthday: "#6007AD",
  ribbonRedDark: "#A82A43",
  nvlCreditBlue: "#006AB4",
  miNorvaleText: "#514A96",
  miNorvalePurple: "#96589F",

  // filters, lists and forms
  blueHeaderFilter: "#007AFF",
  blueChipFilter: "#BDDBFF",
  blueBorderChip: "#62A8F9",
  greyText: "#696969",
  listEmptyText: "#515151",
  checkboxBackground: "#2088E2",
  geoLocationFormsBackground: "#E6F1FE",
  chatBackground: "#eaeef3",
  bluePush: "#0083cb",

  // order tracking and promotions
  lightBlueTracking: "#84B7F3",
  onTimeBlue: "#63A4EF",
  onTimeDarkGray: "#324A5E",
  ultraLightBlue: "#E6F1FC",
  clockDial: "#02366A",
  clockLines: "#177ACC",
  clockSparkle: "#D5DFE4",
  homeTrackingBackground: "#F3F9FF",
  carouselPromoBackground: "#FFF9EC",
};

/** A white shine that rises and falls, for shimmer placeholders. */
const skeletonGradient = [
  "rgba(255,255,255,0)",
  "rgba(255,255,255,0.1)",
  "rgba(255,255,255,0.4)",
  "rgba(255,255,255,0.6)",
  "rgba(255,255,255,0.7)",
  "rgba(255,255,255,0.6)",
  "rgba(255,255,255,0.4)",
  "rgba(255,255,255,0.1)",
  "rgba(255,255,255,0)",
] as const;

/** The grounds of the category tiles, taken in turn. */
const categoryTints = [
  "#FDF2FF",
  "#E5E9F0",
  "#F9F5FF",
  "#F5FAFF",
  "#F0F3F6",
  "#EDFDFF",
  "#F2FCF7",
  "#F9FFF2",
  "#FFFEF2",
  "#FFF7F0",
];

export const colors = {
  palette,
  transparent: "rgba(0, 0, 0, 0)",
  text: palette.grey700,
  textDim: palette.neutral600,
  background: palette.neutral100,
  border: palette.neutral400,
  tint: palette.primary500,
  separator: palette.neutral300,
  error: palette.red300,
  errorBackground: palette.angry100,
  skeletonGradient,
  categoryTints,
};
