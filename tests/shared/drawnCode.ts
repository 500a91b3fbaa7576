const WIDTH = 640;
const HEIGHT = 480;
const MODULE = 4;

/** The left-hand bars of each digit; the right-hand ones are their negative. */
const ODD = "0001101 0011001 0010011 0111101 0100011 0110001 0101111 0111011 0110111 0001011";

/** The first digit has no bars: it says which of the next six are mirrored. */
const MIRRORED = "000000 001011 001101 001110 010011 011001 011100 010101 010110 011010";

function barsOf(ean: string): string {
  const [first = 0, ...digits] = [...ean].map(Number);
  const groups = digits.map((digit, place) => {
    const left = ODD.split(" ")[digit] ?? "";
    const right = [...left].map((bar) => 1 - Number(bar));
    if (place >= 6) return right.join("");
    return MIRRORED.split(" ")[first]?.[place] === "1" ? right.reverse().join("") : left;
  });
  return ["101", ...groups.slice(0, 6), "01010", ...groups.slice(6), "101"].join("");
}

/** A film of one picture, in the .y4m format of Chromium's fake camera, that shows an EAN-13. */
export function filmOf(ean: string): Buffer {
  const bars = barsOf(ean);
  const margin = (WIDTH - bars.length * MODULE) / 2;
  const light = Buffer.alloc(WIDTH * HEIGHT).map((_, pixel) => {
    const isOnLabel = Math.abs(pixel / WIDTH - HEIGHT / 2) < HEIGHT / 8;
    return isOnLabel && bars[Math.floor(((pixel % WIDTH) - margin) / MODULE)] === "1" ? 30 : 220;
  });
  const colour = Buffer.alloc((WIDTH * HEIGHT) / 2, 128);
  const head = `YUV4MPEG2 W${WIDTH} H${HEIGHT} F10:1 Ip A1:1 C420jpeg\nFRAME\n`;
  return Buffer.concat([Buffer.from(head), light, colour]);
}
