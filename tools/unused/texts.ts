import { moduleOf, type Source } from "./sources";

const constantsIn = (code: string) => [...code.matchAll(/const (\w+) = ["`](.+?)["`]/g)];

/** Patterns of the keys that a file puts together at run time. Each unknown part is a group. */
function builtKeysOf({ code, imports }: Source, app: Source[]): RegExp[] {
  const templates = code.match(/(?<=`)([\w.-]|\$\{[^}]*\})+(?=`)/g) ?? [];
  if (templates.length === 0) return [];
  const imported = app.filter(({ file }) => imports.some(({ path }) => path === moduleOf(file)));
  const constants = new Map(
    [...imported.map((other) => other.code), code]
      .flatMap(constantsIn)
      .map(([, name, value]) => [name, value]),
  );
  const fill = (key: string) =>
    key.replace(/\$\{(\w+)\}/g, (piece, name) => constants.get(name) ?? piece);
  return templates
    .map((key) => fill(fill(key)).replace(/(\$\{[^}]*\})+/g, "*"))
    .filter((key) => /^[\w.*-]+$/.test(key) && /\w\.|\.\w/.test(key))
    .map((key) => new RegExp(`^${key.replaceAll(".", "\\.").replaceAll("*", "(.*)")}$`));
}

/** A key that is put together counts as used if the code has all words of its unknown parts. */
export function unusedTexts(app: Source[]): string[] {
  const tables = app.filter(({ file }) => file.startsWith("app/texts/es/"));
  const keys = tables.flatMap(({ code }) => code.match(/(?<=^ {2}")[^"]+(?=":)/gm) ?? []);
  const sources = app.filter((source) => !tables.includes(source));
  const code = sources.map((source) => source.code).join("\n");
  const words = new Set(code.match(/[\w-]+/g));
  const patterns = sources.flatMap((source) => builtKeysOf(source, sources));
  const isKnown = (piece: string) =>
    piece.split(/\.|_one$/).every((word) => !word || words.has(word));
  const isBuilt = (key: string) => patterns.some((one) => one.exec(key)?.slice(1).every(isKnown));
  return keys.filter((key) => !code.includes(`"${key}"`) && !isBuilt(key));
}
