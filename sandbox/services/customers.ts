import { randomUUID } from "node:crypto";
import type { FastifyInstance } from "fastify";
import { commerce, openSession, type Session, sessionOf } from "../commerce";
import type { Person } from "../data/people";
import { exactly, refuse } from "../http";
import { emailsOf, isSameEmail, people } from "../people";
import { keptFor } from "../state";

interface Favorite {
  productId: string;
  sku: string;
  productTitle: string;
}

interface Recipient {
  document: string;
  firstName: string;
  lastName: string;
  phone: string;
}

const favoritesOf = keptFor((_: Person): Favorite[] => []);

const recipientsOf = keptFor((_: Person): (Recipient & { id: string })[] => [
  { id: "1", document: "8445210", firstName: "Horacio", lastName: "Acosta", phone: "1155550163" },
]);

function loginRecord({ token, person }: Session) {
  const { user, addresses, isEmployee } = person;
  return {
    sessionToken: token,
    customerProfile: {
      userId: `cliente-${user.id}`,
      norvaleEmployee: isEmployee,
      document: String(user.dni),
      firstName: user.nombre,
      lastName: user.apellido,
      email: user.emailEcommerce,
    },
    cart: {
      regionCustomData: { shippingAddress: addresses[0] ?? null, pickupFriendlyName: "" },
      shippingAddresses: addresses,
    },
  };
}

/** Only a verified address opens the shop; it is the customer's online-shop address from then on. */
function logIn(address: string): Session {
  for (const person of people()) {
    const email = emailsOf(person).find(({ mail }) => isSameEmail(mail, address));
    if (email?.verificado) {
      person.user.emailEcommerce = email.mail;
      return openSession(person);
    }
  }
  return refuse(404, "No customer with this verified address");
}

function customers(shop: FastifyInstance) {
  const profile = { firstName: "string", lastName: "string", document: "string", phone: "string" };
  shop.get<{ Params: { email: string } }>(
    "/customer/customers/login/:email",
    { schema: { querystring: { ...exactly(profile), required: [] } } },
    ({ params }) => loginRecord(logIn(params.email)),
  );
  shop.get("/customer/profiles", () => ({ profiles: [] }));
  shop.get("/customer/customers", (request) => loginRecord(sessionOf(request)));
}

function favorites(shop: FastifyInstance) {
  shop.post<{ Body: Favorite }>(
    "/customer/favorites",
    { schema: { body: exactly({ productId: "string", sku: "string", productTitle: "string" }) } },
    (request, reply) => {
      favoritesOf(sessionOf(request).person).push(request.body);
      return reply.code(201).send();
    },
  );

  shop.delete<{ Querystring: { "product-id": string; sku: string } }>(
    "/customer/favorites",
    { schema: { querystring: exactly({ "product-id": "string", sku: "string" }) } },
    (request, reply) => {
      const list = favoritesOf(sessionOf(request).person);
      const { "product-id": productId, sku } = request.query;
      const index = list.findIndex((one) => one.productId === productId && one.sku === sku);
      if (index >= 0) list.splice(index, 1);
      return reply.code(204).send();
    },
  );
}

function recipients(shop: FastifyInstance) {
  shop.get("/customer/authorized/recipient", (request) => ({
    recipients: recipientsOf(sessionOf(request).person),
  }));

  const fields = { document: "string", firstName: "string", lastName: "string", phone: "string" };
  shop.post<{ Body: Recipient }>(
    "/customer/authorized/recipient",
    { schema: { body: exactly(fields) } },
    (request) => {
      const recipient = { id: randomUUID(), ...request.body };
      recipientsOf(sessionOf(request).person).push(recipient);
      return recipient;
    },
  );
}

export function routes(app: FastifyInstance) {
  commerce(app, customers);
  commerce(app, favorites);
  commerce(app, recipients);
}
