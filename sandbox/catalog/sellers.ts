import type { Seller } from "./types";

export const sellers = {
  norvale: { id: "1", name: "Norvale", type: "Seller" },
  casanube: { id: "casanube", name: "Casa Nube", type: "Externo" },
  rodarsur: { id: "rodarsur", name: "Rodar Sur", type: "Externo" },
  tecnopampa: { id: "tecnopampa", name: "Tecno Pampa", type: "MarketPlace" },
} satisfies Record<string, Seller>;
