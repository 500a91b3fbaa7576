import { randomUUID } from "node:crypto";
import type { FastifyInstance, FastifyRequest } from "fastify";
import { scenario } from "../control";
import type { Person } from "../data/people";
import { exactly, originOf, refuse } from "../http";
import { mails } from "../mails";
import { emailsOf, isSameEmail, people, signedIn } from "../people";
import { kept } from "../state";

const LINK_LIFE_MS = 24 * 60 * 60 * 1000;
const VALIDATE = "/backend/app/ecommerce/email/validate";

interface Link {
  person: Person;
  email: { verificado: boolean };
  sentAt: Date;
  isUsed: boolean;
}

const links = kept(() => new Map<string, Link>());
const linksExpired = scenario("mail-links-expired");

function emailOf(person: Person, address: string) {
  return emailsOf(person).find(({ mail }) => isSameEmail(mail, address));
}

/** Verifies the e-mail address to which the link was sent. Each link works once. */
function follow(token: string): "OK" | "EXPIRED" | "INVALID" | "ERROR" {
  const link = links().get(token);
  if (!link || link.isUsed) return "INVALID";
  if (linksExpired() || Date.now() > link.sentAt.getTime() + LINK_LIFE_MS) return "EXPIRED";
  if (!people().includes(link.person)) return "ERROR";
  link.isUsed = true;
  link.email.verificado = true;
  return "OK";
}

function sendLink(request: FastifyRequest, person: Person, address: string) {
  const email = emailOf(person, address) ?? refuse(404, "El email no es de esta persona");
  const token = randomUUID();
  const sentAt = new Date();
  links().set(token, { person, email, sentAt, isUsed: false });
  mails().push({
    to: email.mail,
    subject: "Validá tu email para comprar online",
    text: `Hola, ${person.user.nombre}: tocá el botón para usar este email en tus compras. Funciona durante 24 horas.`,
    button: "Validar mi email",
    link: `${originOf(request)}${VALIDATE}?token=${token}`,
    sentAt: sentAt.toISOString(),
  });
}

export function routes(app: FastifyInstance) {
  app.get("/backend/app/ecommerce/email", (request) => {
    const person = signedIn(request);
    const { nombre, apellido, emailEcommerce } = person.user;
    const data = emailsOf(person).map(({ mail, verificado }) => ({
      email: mail,
      isValidated: verificado,
      isEcommerce: isSameEmail(mail, emailEcommerce),
      firstName: nombre,
      lastName: apellido,
    }));
    return { data };
  });

  app.get<{ Querystring: { email: string } }>(
    "/backend/app/ecommerce/email/check",
    { schema: { querystring: exactly({ email: "string" }) } },
    (request) => {
      const email = emailOf(signedIn(request), request.query.email);
      return { data: { isVerified: email?.verificado ?? false } };
    },
  );

  app.post<{ Body: { email: string } }>(
    "/backend/app/ecommerce/email/send",
    { schema: { body: exactly({ email: "string" }) } },
    (request) => {
      sendLink(request, signedIn(request), request.body.email);
      return { data: { message: "Email enviado" } };
    },
  );

  app.get<{ Querystring: { token: string } }>(
    VALIDATE,
    { schema: { querystring: exactly({ token: "string" }) } },
    ({ query }, reply) => reply.redirect(`/validate-email?status=${follow(query.token)}`),
  );
}
