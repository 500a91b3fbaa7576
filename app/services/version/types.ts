export type VersionStatus = {
  forceUpdate: boolean;
  suggestUpdate: boolean;
  urlUpdate: { ios: string; android: string };
};
