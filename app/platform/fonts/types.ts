export type Fonts = {
  /** Makes the app's faces known under their names; to be called before the first drawing. */
  register(): void;
};
