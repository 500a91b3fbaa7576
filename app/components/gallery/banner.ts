function draw(background: string, circle: string) {
  const drawing = `<svg xmlns='http://www.w3.org/2000/svg' viewBox='0 0 360 100'><rect width='360' height='100' fill='${background}'/><circle cx='330' cy='50' r='80' fill='${circle}'/></svg>`;
  return { uri: `data:image/svg+xml,${encodeURIComponent(drawing)}` };
}

export const banner = draw("#00703c", "#2a9d5c");
