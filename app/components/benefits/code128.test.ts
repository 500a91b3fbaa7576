// @vitest-environment node
import sharp from "sharp";
import { expect, it } from "vitest";
import { code128B } from "@/components/benefits/code128";
import { readCodes } from "../../../tests/shared/qr";

const MARGIN = 20;

function pictureOf(text: string) {
  const { bars, modules } = code128B(text);
  const row = Buffer.alloc((modules + 2 * MARGIN) * 2, 255);
  for (const { start, width } of bars) {
    row.fill(0, (MARGIN + start) * 2, (MARGIN + start + width) * 2);
  }
  const raw = { width: row.length, height: 10, channels: 1 } as const;
  return sharp(Buffer.concat(Array(raw.height).fill(row)), { raw })
    .png()
    .toBuffer();
}

it("draws what a scanner reads, whichever of the 103 check symbols a number needs", async () => {
  const byCheckSymbol = new Map<string, string>();
  for (let step = 0; byCheckSymbol.size < 103 && step < 5000; step++) {
    const number = String(1_000_000_000 + step * 1_234_567);
    byCheckSymbol.set(JSON.stringify(code128B(number).bars.slice(-7)), number);
  }
  expect(byCheckSymbol.size).toBe(103);
  for (const number of byCheckSymbol.values()) {
    expect(await readCodes(await pictureOf(number), "Code128")).toEqual([number]);
  }
}, 60_000);
