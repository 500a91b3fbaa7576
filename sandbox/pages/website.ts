import { escaped, page } from "./html";

const titles: Record<string, string> = {
  "/web/norvale": "Compra online",
  "/web/norvale/promociones": "Promociones",
  "/web/norvale/descuentos-bancarios": "Descuentos bancarios",
  "/web/norvale/folletos": "Folletos",
  "/web/norvale/sucursales": "Sucursales",
  "/web/minorvale": "Mi Norvale",
  "/web/minorvale/mi-perfil": "Mi perfil",
  "/web/minorvale/registro-app": "Registrate en Mi Norvale",
  "/web/minorvale/precio-piso": "Precio Piso",
  "/web/equipo/app": "Tus beneficiarios",
  "/web/finvale": "Finvale",
  "/web/finvale/promociones-norvale": "Promociones con Finvale",
  "/web/play/norvale": "Norvale en la tienda de aplicaciones",
  "/web/play/tarjeta": "Tarjeta Norvale en la tienda de aplicaciones",
};

/** A path without a title of its own is titled by its last part. */
function titleOf(path: string): string {
  const words = path.slice(path.lastIndexOf("/") + 1).replaceAll("-", " ");
  return titles[path] ?? words.charAt(0).toUpperCase() + words.slice(1);
}

/** A page of the retailer's sites, with the shop's own frame that the app hides. */
export function website(path: string): string {
  const title = titleOf(path.replace(/\/$/, ""));
  return page(
    title,
    `<header class="vtex-sticky-layout-0-x-container">
      <div class="vtex-store-header-2-x-headerStickyRow">
        <a href="/web/norvale">Norvale</a>
        <a href="/web/norvale/promociones">Promociones</a>
        <a href="/web/norvale/sucursales">Sucursales</a>
      </div>
    </header>
    <iframe id="iFrameResizer0" title="Categorías" srcdoc="Almacén · Frescos · Bebidas"></iframe>
    <main>
      <h1>${escaped(title)}</h1>
      <article><p>Esta página ocupa el lugar de la verdadera mientras la app corre en tu máquina.</p></article>
    </main>
    <footer class="vtex-flex-layout-0-x-flexRow--socialLinks">Seguinos en nuestras redes</footer>`,
  );
}
