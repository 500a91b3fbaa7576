import { randomUUID } from "node:crypto";
import type { FastifyInstance } from "fastify";
import { regionOf } from "../cart/orderForm";
import { commerce, customerIdOf, openSession, type Session, sessionOf } from "../commerce";
import type { Person } from "../data/people";
import { exactly, originOf, refuse } from "../http";
import { emailsOf, isSameEmail, people } from "../people";
import { keptFor } from "../state";

interface Recipient {
  document: string;
  firstName: string;
  lastName: string;
  phone: string;
}

const recipientsOf = keptFor(({ user }: Person): (Recipient & { id: string })[] => [
  {
    id: "1",
    document: String(user.dni),
    firstName: user.nombre,
    lastName: user.apellido,
    phone: String(user.telefono),
  },
  { id: "2", document: "8445210", firstName: "Horacio", lastName: "Acosta", phone: "1155550163" },
]);

export function loginRecord({ token, person }: Session) {
  const { user, isEmployee } = person;
  return {
    sessionToken: token,
    customerProfile: {
      userId: customerIdOf(person),
      norvaleEmployee: isEmployee,
      document: String(user.dni),
      firstName: user.nombre,
      lastName: user.apellido,
      email: user.emailEcommerce,
    },
    cart: regionOf(person),
  };
}

/** Accepts only a verified e-mail address, which becomes the customer's `emailEcommerce`. */
function logIn(address: string, origin: string): Session {
  for (const person of people()) {
    const email = emailsOf(person).find(({ mail }) => isSameEmail(mail, address));
    if (email?.verificado) {
      person.user.emailEcommerce = email.mail;
      return openSession(person, origin);
    }
  }
  return refuse(404, "No customer with this verified address");
}

function customers(shop: FastifyInstance) {
  const profile = { firstName: "string", lastName: "string", document: "string", phone: "string" };
  shop.get<{ Params: { email: string } }>(
    "/customer/customers/login/:email",
    { schema: { querystring: { ...exactly(profile), required: [] } } },
    (request) => loginRecord(logIn(request.params.email, originOf(request))),
  );
  shop.get("/customer/profiles", () => ({ profiles: [] }));
  shop.get("/customer/customers", (request) => loginRecord(sessionOf(request)));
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
  commerce(app, recipients);
}
