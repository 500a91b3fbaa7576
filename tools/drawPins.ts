import sharp from "sharp";

// Run `npx tsx tools/drawPins.ts` after a pin has changed: the phones' maps need PNG files.

const PINS = {
  "pin-home": "icons/pin-home",
  "pin-plazon": "icons/pin-plazon",
  "pin-vecinal": "icons/pin-vecinal",
  "pin-rauda": "icons/pin-rauda",
  "pin-magno": "icons/pin-magno",
  "order-home": "images/pin_home",
  "order-store": "images/pin_store",
};

for (const [name, drawing] of Object.entries(PINS)) {
  for (const scale of [1, 2, 3]) {
    sharp(`app/assets/${drawing}.svg`, { density: 72 * scale })
      .png({ palette: true })
      .toFile(`app/assets/pins/${name}${scale > 1 ? `@${scale}x` : ""}.png`);
  }
}
