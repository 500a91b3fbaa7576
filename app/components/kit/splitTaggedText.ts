type Run = { start: number; text: string; tag?: string };

/**
 * Splits a text at its tags: "a <b>c</b>" gives the runs "a " and "c", the second with the tag "b".
 * Any known closing tag ends a run. A tag that isn't closed on the same line stays in the text.
 */
export function splitTaggedText(text: string, tags: readonly string[]): Run[] {
  const anyTag = tags.join("|");
  const runs: Run[] = [];
  let end = 0;
  for (const match of text.matchAll(new RegExp(`<(${anyTag})>(.*?)</(?:${anyTag})>`, "g"))) {
    const [whole, tag, inner = ""] = match;
    if (match.index > end) runs.push({ start: end, text: text.slice(end, match.index) });
    runs.push({ start: match.index, text: inner, tag });
    end = match.index + whole.length;
  }
  if (end < text.length) runs.push({ start: end, text: text.slice(end) });
  return runs;
}
