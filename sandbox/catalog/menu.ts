import { tileUrl } from "../pictures/addresses";
import { allProducts } from "./catalog";
import { type Collection, collections, sellersCollections } from "./collections";
import type { Category } from "./types";

interface Entry {
  id: string;
  name: string;
  icon: string;
  display: boolean;
  mobile: boolean;
  categoryPath: string;
  clusterId: string;
  appImageData: { url: string; active: boolean };
  menus: Entry[];
}

const entry = (id: string, name: string, more: Partial<Entry>): Entry => ({
  id,
  name,
  icon: "",
  display: true,
  mobile: true,
  categoryPath: "",
  clusterId: "",
  appImageData: { url: "", active: false },
  menus: [],
  ...more,
});

function shelvesByDepartment(): [Category, Set<Category>][] {
  const tree = new Map<Category, Set<Category>>();
  for (const [department, shelf] of allProducts().map(({ categories }) => categories)) {
    tree.set(department, (tree.get(department) ?? new Set<Category>()).add(shelf));
  }
  return [...tree];
}

export function megaMenu(origin: string): { menus: Entry[] } {
  const pictured = (id: string) => ({ appImageData: { url: tileUrl(origin, id), active: true } });
  const ofShelf = ({ id, name, path }: Category) =>
    entry(id, name, { categoryPath: path, ...pictured(id) });
  const ofCollection = ({ id, name }: Collection) =>
    entry(id, name, { clusterId: id, ...pictured(id) });
  const { offers, reduced, members, multiples, secondUnit, ownBrand, news } = collections;

  return {
    menus: [
      entry("ofertas", "Ofertas", {
        icon: "inf-ofertas",
        clusterId: offers.id,
        menus: [
          { ...ofCollection(reduced), name: `🔥 ${reduced.name}` },
          ...[members, multiples, secondUnit, ownBrand].map(ofCollection),
          entry(news.id, news.name, { clusterId: news.id }),
          entry("folleto", "Folleto de la web", { clusterId: offers.id, mobile: false }),
        ],
      }),
      entry("escolar", "Vuelta al cole", { icon: "inf-destacados", display: false }),
      ...shelvesByDepartment().map(([{ id, name, path, icon }, shelves]) =>
        entry(id, name, {
          icon: `inf-${icon}`,
          categoryPath: path,
          menus: [...shelves].map(ofShelf),
        }),
      ),
      entry("tiendas", "Tiendas oficiales", {
        icon: "inf-destacados",
        menus: sellersCollections.map(ofCollection),
      }),
    ],
  };
}
