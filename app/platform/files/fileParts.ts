export function base64Of(dataAddress: string): string {
  return dataAddress.slice(dataAddress.indexOf(",") + 1);
}

/** The apps that receive a file tell its type by its ending. */
export function withEnding(filename: string): string {
  return filename.endsWith(".pdf") ? filename : `${filename}.pdf`;
}
