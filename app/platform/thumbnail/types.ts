/** A square picture without a meaning of its own, for tiles that a list hands other addresses. */
export type ThumbnailProps = { address: string; size: number };
