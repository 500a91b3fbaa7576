import { allProducts } from "../catalog/catalog";
import { argentineTime, DAY, now } from "../clock";
import { stores } from "../data/stores";
import { OFFERS } from "../data/weeklyFavorites";
import { categoryUrl, pictureUrl } from "../pictures/addresses";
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

/** What the pages that the app opens most show; the others only say what they stand for. */
const contents: Record<string, () => string> = {
  "/web/norvale/promociones": offers,
  "/web/norvale/folletos": leaflets,
  "/web/norvale/sucursales": branches,
};

const pesos = (cents: number) =>
  `$&nbsp;${(cents / 100).toLocaleString("es-AR", { minimumFractionDigits: 2 })}`;

function offers(): string {
  const reduced = allProducts()
    .map(({ skus: [sku] }) => sku)
    .filter(({ price, listPrice, drawing, product }) => {
      return drawing && product.group === "food" && product.rank < 2 && price < listPrice;
    });
  const cards = reduced.slice(0, 12).map(
    (sku) => `<article class="tile">
      <img src="${pictureUrl("", sku)}" alt="" width="110" height="110" loading="lazy">
      <h2>${escaped(sku.name)}</h2>
      <p><s>${pesos(sku.listPrice)}</s> <strong>${pesos(sku.price)}</strong></p>
    </article>`,
  );
  return `<p>Ofertas de la semana en todos nuestros locales. <a href="/web/norvale/sucursales">Ver sucursales</a></p>
    <div class="tiles">${cards.join("")}</div>`;
}

function leaflets(): string {
  const day = (time: number) => argentineTime(new Date(time)).slice(5, 10).split("-").reverse();
  const [from, until] = [now().getTime(), now().getTime() + 6 * DAY].map((time) =>
    day(time).join("/"),
  );
  const departments = new Map(
    allProducts().map(({ categories: [{ path, name }] }) => [path, name]),
  );
  return OFFERS.map(
    ({ path, art, percent }) => `<article>
      <img class="band" src="${categoryUrl("", art)}" alt="" loading="lazy">
      <h2>${departments.get(path)}</h2>
      <p>Hasta ${percent}% de descuento, del ${from} al ${until}.</p>
    </article>`,
  ).join("");
}

function branches(): string {
  return stores
    .map(
      ({ name, street, streetNumber, locality, hours }) => `<article>
      <h2>${escaped(name)}</h2>
      <p>${escaped(`${street} ${streetNumber}, ${locality}`)}</p>
      <small>${escaped(hours)}</small>
    </article>`,
    )
    .join("");
}

/** A path without a title of its own is titled by its last part. */
function titleOf(path: string): string {
  const words = path.slice(path.lastIndexOf("/") + 1).replaceAll("-", " ");
  return titles[path] ?? words.charAt(0).toUpperCase() + words.slice(1);
}

/**
 * A page of the retailer's sites, with the shop's own frame. On phones the app hides that frame; in
 * a browser it may not reach into the page, which then hides it itself.
 */
export function website(url: string): string {
  const path = url.replace(/\/$/, "");
  const title = titleOf(path);
  const content =
    contents[path]?.() ??
    "<article><p>Esta página ocupa el lugar de la verdadera mientras la app corre en tu máquina.</p></article>";
  return page(
    title,
    `<script>document.body.classList.toggle("framed", self !== top)</script>
    <header class="vtex-sticky-layout-0-x-container">
      <div class="vtex-store-header-2-x-headerStickyRow">
        <a href="/web/norvale">Norvale</a>
        <a href="/web/norvale/promociones">Promociones</a>
        <a href="/web/norvale/sucursales">Sucursales</a>
      </div>
    </header>
    <iframe id="iFrameResizer0" title="Categorías" srcdoc="Almacén · Frescos · Bebidas"></iframe>
    <main>
      <h1>${escaped(title)}</h1>
      ${content}
    </main>
    <footer class="vtex-flex-layout-0-x-flexRow--socialLinks">Seguinos en nuestras redes</footer>`,
  );
}
