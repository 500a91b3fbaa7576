import { readFileSync } from "node:fs";
import type { Page } from "playwright-core";
import { prepareZXingModule, readBarcodes, writeBarcode } from "zxing-wasm/full";

/** The package itself would load its engine from the internet. */
function prepareEngine() {
  const engine = readFileSync("node_modules/zxing-wasm/dist/full/zxing_full.wasm");
  prepareZXingModule({ overrides: { wasmBinary: new Uint8Array(engine).buffer } });
}

export async function readCodes(picture: Uint8Array, format: "QRCode" | "Code128") {
  prepareEngine();
  return (await readBarcodes(picture, { formats: [format] })).map(({ text }) => text);
}

export const readQr = (picture: Uint8Array) => readCodes(picture, "QRCode");

const FILM = `
  const canvas = Object.assign(document.createElement("canvas"), { width: 480, height: 640 });
  const pen = canvas.getContext("2d");
  window.inView = new Image();
  setInterval(() => {
    pen.fillStyle = "white";
    pen.fillRect(0, 0, 480, 640);
    const height = (452 * inView.naturalHeight) / inView.naturalWidth;
    if (height) pen.drawImage(inView, 14, 94, 452, height);
  }, 100);
  navigator.mediaDevices.enumerateDevices = async () => [{ kind: "videoinput", deviceId: "back", label: "back" }];
  navigator.mediaDevices.getUserMedia = async () => canvas.captureStream();
`;

/** Gives the phone a camera that sees only white until `keepInView` shows it a code. */
export async function fitCamera(page: Page) {
  await page.context().grantPermissions(["camera"]);
  await page.evaluate(`{${FILM}}`);
}

export async function keepInView(page: Page, text: string, format: "QRCode" | "EAN13" = "QRCode") {
  prepareEngine();
  const { svg } = await writeBarcode(text, { format });
  await page.evaluate(`inView.src = "data:image/svg+xml;base64,${btoa(svg)}"`);
}
