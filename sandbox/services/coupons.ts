import type { FastifyInstance, FastifyRequest } from "fastify";
import { PERSONAL_CODES } from "../cart/coupons";
import { skuNamed } from "../catalog/catalog";
import { argentineTime, DAY, now } from "../clock";
import { type Offer, offers } from "../data/coupons";
import type { Person } from "../data/people";
import { exactly, filled, only, originOf, refuse } from "../http";
import { signedIn } from "../people";
import { artUrl, pictureUrl } from "../pictures/addresses";
import { kept, keptFor } from "../state";

const HOME_COUPONS = 5;
const NO_ID =
  "couponId should not be empty,couponId must be a number conforming to the specified constraints";

const allOffers: Offer[] = Object.values(offers);
const activatedBy = keptFor<Person, Set<Offer>>(() => new Set());
const personalCodes = kept(() => new Map<Person, string>());

const isSurprise = (offer: Offer) => offer.usage.startsWith("Sorpresa");
const tillCodeOf = (offer: Offer) => `DP${offer.id}`;
const dayIn = (days: number) => argentineTime(new Date(now().getTime() + days * DAY)).slice(0, 10);

/** Newcomers, who have no address, get only the surprises that they found. */
function offersFor(person: Person): Offer[] {
  return allOffers.filter((offer) =>
    isSurprise(offer) ? activatedBy(person).has(offer) : person.addresses.length > 0,
  );
}

function recordOf(offer: Offer, request: FastifyRequest) {
  const { picture, badge } = offer;
  const origin = originOf(request);
  return {
    co_id: offer.id,
    co_title: offer.title,
    co_benefit: offer.benefit,
    co_usage: offer.usage,
    co_store: offer.stores ?? "Granplaza,Vecinal,Magno,Rauda",
    co_valid_from: `${dayIn(-5)}T00:00:00-03:00`,
    co_valid_until: `${dayIn(offer.daysLeft)}T00:00:00-03:00`,
    co_terms: `Válido en la República Argentina para consumo familiar, hasta agotar stock. Tope de descuento: ${offer.limit}. No acumulable con otras promociones. Personal e intransferible.`,
    co_limit: offer.limit,
    co_last_units: offer.lastUnits ?? false,
    co_tc: badge && { id: 1, url: artUrl(origin, badge.art) },
    co_tc_name: badge?.name,
    co_csv_type: offer.codePool ? 3 : 1,
    co_coupon_code: offer.code,
    co_number_dp: tillCodeOf(offer),
    image: {
      ci_url:
        "art" in picture
          ? artUrl(origin, picture.art)
          : pictureUrl(origin, skuNamed(picture.product)),
    },
    totalUses: offer.totalUses ?? 1,
    ...(activatedBy(signedIn(request)).has(offer) && { available: true }),
    ...offer.held,
  };
}

function personalCodeOf(person: Person): string | undefined {
  const code = personalCodes().get(person) ?? PERSONAL_CODES[personalCodes().size];
  if (code) personalCodes().set(person, code);
  return code;
}

const day = { type: "string", pattern: "^\\d{4}-\\d\\d-\\d\\d$" };

export function routes(app: FastifyInstance) {
  app.get("/backend/app/coupons/data", (request) => ({
    data: offersFor(signedIn(request)).map((offer) => ({ coupon: recordOf(offer, request) })),
  }));

  app.get("/backend/app/coupons/home", (request) => ({
    data: offersFor(signedIn(request))
      .filter((offer) => !offer.held)
      .slice(0, HOME_COUPONS)
      .map((offer) => recordOf(offer, request)),
  }));

  app.get<{ Params: { id: string } }>("/backend/app/coupons/code/:id", (request) => {
    const person = signedIn(request);
    const offer = offersFor(person).find(({ id }) => String(id) === request.params.id);
    if (!offer?.codePool) refuse(404, "Coupon not found");
    const code = offer.codePool === "personal" && personalCodeOf(person);
    return { data: code ? { cc_coupon_code: code } : "No available codes" };
  });

  app.post<{ Body: { couponId: number | null } }>(
    "/backend/app/coupons/surprise",
    { schema: { body: exactly({ couponId: ["number", "null"] }) } },
    (request) => {
      const person = signedIn(request);
      const couponId = request.body.couponId ?? refuse(400, NO_ID);
      const offer = allOffers.find((one) => one.id === couponId && isSurprise(one));
      if (!offer) refuse(404, "Coupon not found");
      activatedBy(person).add(offer);
      return { data: { coupon: recordOf(offer, request) } };
    },
  );

  app.post<{ Body: { couponCode: string } }>(
    "/backend/app/ncr/subscribe",
    {
      schema: {
        body: only({ couponCode: filled, description: filled, startDate: day, endDate: day }),
      },
    },
    (request) => {
      const person = signedIn(request);
      const offer = offersFor(person).find((one) => tillCodeOf(one) === request.body.couponCode);
      if (!offer || offer.usage === "Ecommerce") refuse(404, "Coupon not found");
      activatedBy(person).add(offer);
      return { data: "Cupón activado" };
    },
  );
}
