const drawing =
  "<svg xmlns='http://www.w3.org/2000/svg' viewBox='0 0 360 100'><rect width='360' height='100' fill='#00703c'/><circle cx='330' cy='50' r='80' fill='#2a9d5c'/></svg>";

/** Like the pictures that the back end sends for a category of products. */
export const banner = { uri: `data:image/svg+xml,${encodeURIComponent(drawing)}` };
