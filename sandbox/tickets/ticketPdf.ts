import { type Purchase, totalOf } from "./purchases";

const COLUMNS = 38;
const RULE = "-".repeat(COLUMNS);

const pesos = (cents: number) =>
  (cents / 100).toLocaleString("es-AR", { minimumFractionDigits: 2 });

const centred = (text: string) => text.padStart((COLUMNS + text.length) / 2);

const apart = (left: string, right: string) => left + right.padStart(COLUMNS - left.length);

export function ticketPdf(purchase: Purchase): Buffer {
  const { day, time, store, number, lines } = purchase;
  return pdfOf([
    centred("N O R V A L E"),
    centred(store.name),
    centred(`${store.street} ${store.streetNumber}`),
    "",
    apart("FACTURA B", `Nº ${number}`),
    apart(day.split("-").reverse().join("/"), time),
    RULE,
    ...lines.flatMap(({ sku, quantity }) => [
      sku.name.slice(0, COLUMNS),
      apart(`  ${quantity} x ${pesos(sku.price)}`, pesos(sku.price * quantity)),
    ]),
    RULE,
    apart("TOTAL", `$ ${pesos(totalOf(purchase))}`),
    "",
    centred("¡Gracias por tu compra!"),
  ]);
}

function pdfOf(lines: string[]): Buffer {
  const height = lines.length * 12 + 40;
  const shown = lines.map((line) => `(${line.replace(/[\\()]/g, "\\$&")}) '`).join("\n");
  const content = `BT /F1 9 Tf 12 TL 12 ${height - 18} Td\n${shown}\nET`;
  const objects = [
    "<< /Type /Catalog /Pages 2 0 R >>",
    "<< /Type /Pages /Kids [3 0 R] /Count 1 >>",
    `<< /Type /Page /Parent 2 0 R /MediaBox [0 0 230 ${height}] /Contents 4 0 R /Resources << /Font << /F1 5 0 R >> >> >>`,
    `<< /Length ${content.length} >>\nstream\n${content}\nendstream`,
    "<< /Type /Font /Subtype /Type1 /BaseFont /Courier-Bold /Encoding /WinAnsiEncoding >>",
  ];

  let file = "%PDF-1.4\n";
  let table = `xref\n0 ${objects.length + 1}\n0000000000 65535 f \n`;
  for (const [index, object] of objects.entries()) {
    table += `${String(file.length).padStart(10, "0")} 00000 n \n`;
    file += `${index + 1} 0 obj\n${object}\nendobj\n`;
  }
  const trailer = `trailer\n<< /Size ${objects.length + 1} /Root 1 0 R >>\nstartxref\n${file.length}\n%%EOF\n`;
  // The lengths above count characters: in "latin1" each character is one byte.
  return Buffer.from(file + table + trailer, "latin1");
}
