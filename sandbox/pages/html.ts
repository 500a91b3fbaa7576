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
  body { margin: 0; font: 16px/1.5 system-ui, sans-serif; color: #26262e; background: #f5f5f8; }
  main { max-width: 40rem; margin: 0 auto; padding: 1.5rem 1rem 3rem; }
  h1 { font-size: 1.5rem; }
  article { margin: 1rem 0; padding: 1rem; background: #fff; border-radius: 12px; }
  article h2 { margin: 0; font-size: 1.1rem; }
  article p { margin: 0.5rem 0; }
  small { color: #63636e; }
  header, footer { padding: 1rem; color: #fff; background: #4b2a8c; }
  header a, footer a { margin-right: 1rem; color: inherit; }
  .framed > :not(main) { display: none; }
  .tiles { display: grid; grid-template-columns: repeat(auto-fill, minmax(9rem, 1fr)); gap: 0.75rem; }
  .tile { margin: 0; text-align: center; }
  .tile h2 { font-size: 0.9rem; font-weight: 500; }
  .tile s { color: #63636e; font-size: 0.85rem; }
  .band { display: block; width: 100%; margin-bottom: 0.75rem; border-radius: 8px; }
  iframe { display: block; width: 100%; height: 3rem; border: 0; background: #e4def0; }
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
