export type FeatureFlag = {
  name: string;
  enabled: boolean;
  section: { name: string };
};

/** A shortcut of the store home; the fields that nobody reads are passed on as they came. */
export type HomeIcon = {
  id: number;
  icon?: string;
  title?: string;
  event?: string;
  authRequired?: boolean;
  iconType?: string;
  tag?: boolean;
  tagName?: string;
  tagColor?: string;
};
