const ENTITIES: Record<string, string> = {
  "&": "&amp;",
  "<": "&lt;",
  ">": "&gt;",
  '"': "&quot;",
};

/** Makes a text safe inside markup, in quoted attributes too. */
export function escaped(text: string): string {
  return text.replace(/[&<>"]/g, (character) => ENTITIES[character] ?? character);
}

const style = `
  body { margin: 0; min-height: 100vh; display: flex; flex-direction: column;
    font: 16px/1.5 Ubuntu, system-ui, sans-serif; color: #26262e; background: #f5f5f8; }
  main { flex: 1; box-sizing: border-box; width: 100%; max-width: 40rem; margin: 0 auto;
    padding: 1.5rem 1rem 3rem; }
  h1 { margin: 0 0 1rem; font-size: 1.5rem; }
  a { color: #4b2a8c; }
  article { margin: 1rem 0; padding: 1rem; background: #fff; border-radius: 12px; }
  article h2 { margin: 0; font-size: 1.1rem; }
  article p { margin: 0.5rem 0; }
  small { color: #63636e; }
  .button { display: inline-block; padding: 0.6rem 1.2rem; border-radius: 2rem;
    color: #fff; background: #4b2a8c; text-decoration: none; }
`;

/** A whole page around a body that is already markup. */
export function page(title: string, body: string): string {
  return `<!doctype html>
<html lang="es-AR">
  <head>
    <meta charset="utf-8">
    <meta name="viewport" content="width=device-width, initial-scale=1">
    <title>${escaped(title)}</title>
    <style>${style}</style>
  </head>
  <body>${body}</body>
</html>`;
}
