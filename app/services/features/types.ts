export type FeatureFlag = {
  name: string;
  enabled: boolean;
  section: { name: string };
};

/** A shortcut of the stores' home. */
export type HomeIcon = {
  id?: number;
  icon: string;
  title: string;
  event: string;
  authRequired: boolean;
  iconType: string;
  tag: boolean;
  tagName: string;
  tagColor: string;
};
