import { moduleOf, type Source, wordsOf } from "./sources";

const DECLARED = /^export (?:async )?(?:const|let|function\*?|class|type|interface|enum) (\w+)/gm;
const LISTED = /^export (const |type )?\{([^}]*)\}/gm;

/** Each exported name, and how often the file has to mention the name just to export it. */
function exportsOf(code: string): [name: string, mentions: number][] {
  const declared = [...code.matchAll(DECLARED)].map(([, name = ""]): [string, number] => [name, 1]);
  const listed = [...code.matchAll(LISTED)].flatMap(([, kind, names = ""]) =>
    // A slice names each of its actions twice: among its reducers and in this list.
    names.split(",").flatMap((entry): [string, number][] => {
      const name = wordsOf(entry).at(-1);
      return name ? [[name, kind === "const " ? 2 : 1]] : [];
    }),
  );
  return [...declared, ...listed];
}

/** The exports of `sources` that neither `users` import nor their own file uses. */
export function unusedExports(sources: Source[], users: Source[]): string[] {
  const taken = new Map<string, Set<string>>();
  for (const { path, names } of users.flatMap(({ imports }) => imports))
    taken.set(moduleOf(path), new Set([...(taken.get(moduleOf(path)) ?? []), ...names]));

  return sources.flatMap(({ file, code }) => {
    const words = wordsOf(code.replace(/"[^"\n]*"/g, ""));
    return exportsOf(code)
      .filter(([name]) => !taken.get(moduleOf(file))?.has(name))
      .filter(([name, mentions]) => words.filter((word) => word === name).length <= mentions)
      .map(([name]) => `${file}: ${name}`);
  });
}
