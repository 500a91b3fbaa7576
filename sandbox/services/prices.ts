import type { FastifyInstance } from "fastify";
import { storeAround, storeWithBranchNumber } from "../branches/branches";
import { POSITION_QUERY, type PositionQuery, positionOf } from "../branches/positionQuery";
import { scannedProductOf, skuIn } from "../branches/prices";
import { type Line, trolleyOf, valuationOf } from "../branches/valuation";
import { skuByEan } from "../catalog/catalog";
import { stores } from "../data/stores";
import { exactly, only, refuse } from "../http";
import type { LatLng } from "../map/geometry";
import { signedIn } from "../people";

const SCANNER = "/backend/app/scanner/product";
const VALUED_LIST = "/backend/app/valued_list/cart";

const listBody = only({
  items: {
    type: "array",
    items: only({ barcode: { type: "string" }, quantity: { type: "integer", minimum: 1 } }),
  },
  coupons: { type: "array", items: { type: "string" } },
  latitude: { type: "number" },
  longitude: { type: "number" },
});

const unknownProduct = () => refuse(404, "Producto no encontrado");

const storeAt = (position: LatLng) =>
  storeAround(position) ?? refuse(418, "No hay una sucursal en esta ubicación");

export function routes(app: FastifyInstance) {
  app.get<{ Querystring: { branchId: string; ean: string } }>(
    SCANNER,
    { schema: { querystring: exactly({ branchId: "string", ean: "string" }) } },
    ({ query: { branchId, ean } }) => {
      const store =
        stores.find(({ number }) => String(number).padStart(4, "0") === branchId) ??
        storeWithBranchNumber(branchId) ??
        refuse(400, "Sucursal no encontrada");
      return { data: scannedProductOf(store, skuIn(store, ean) ?? unknownProduct()) };
    },
  );

  app.get<{ Params: { ean: string } }>(`${SCANNER}/:ean`, ({ params }) => ({
    data: { art_description: skuByEan(params.ean)?.name ?? unknownProduct() },
  }));

  app.get<{ Querystring: PositionQuery }>(
    VALUED_LIST,
    { schema: { querystring: only(POSITION_QUERY) } },
    (request) => {
      const { lines } = trolleyOf(signedIn(request));
      const store = storeAt(positionOf(request.query));
      // The list may hold products of a larger store that this store doesn't sell.
      return {
        data: valuationOf(
          store,
          lines.filter(({ barcode }) => skuIn(store, barcode)),
        ),
      };
    },
  );

  app.patch<{ Body: LatLng & { items: Line[]; coupons: string[] } }>(
    VALUED_LIST,
    { schema: { body: listBody } },
    (request) => {
      const trolley = trolleyOf(signedIn(request));
      const { items, coupons, ...position } = request.body;
      const data = valuationOf(storeAt(position), items, coupons);
      trolley.lines = items;
      return { data };
    },
  );
}
