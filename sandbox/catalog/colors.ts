const COLORS: Record<string, string> = {
  amber: "#d9861a",
  aqua: "#19b5c4",
  beige: "#dcc7a1",
  black: "#1b1c21",
  blue: "#0b57b8",
  brown: "#7a431c",
  cocoa: "#3a1f14",
  cream: "#fff3d6",
  forest: "#0e5a35",
  gold: "#e0b040",
  green: "#1f9440",
  grey: "#7d848e",
  ice: "#d5ebf7",
  lemon: "#ffe75c",
  lilac: "#b18be0",
  lime: "#8fc92e",
  mint: "#c4f0dc",
  navy: "#16285a",
  olive: "#6b7420",
  orange: "#f57a14",
  peach: "#ffb27d",
  pink: "#e8488a",
  purple: "#6a2c9c",
  red: "#d01c20",
  rose: "#ffd6e4",
  silver: "#cdd2d8",
  sky: "#3aa0e6",
  teal: "#0b7d78",
  white: "#f8f9fb",
  wine: "#6e1028",
  yellow: "#ffcc14",
  // Customers see the names of these colours.
  Azul: "#27508f",
  Beige: "#d8c3a0",
  Blanco: "#eef0f3",
  Celeste: "#7dbbe8",
  Gris: "#8a9099",
  Negro: "#26272c",
  Rojo: "#c42630",
  Rosa: "#ec8fb2",
  Verde: "#2c6e52",
};

export function colorOf(name: string): string {
  const color = COLORS[name];
  if (!color) throw new Error(`The catalogue names the unknown colour "${name}"`);
  return color;
}
