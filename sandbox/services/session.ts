import type { FastifyInstance } from "fastify";
import { exactly, refuse } from "../http";
import { makeLoginToken, people, personWith, signedIn } from "../people";

interface Credentials {
  dni: number | null;
  password: string;
  mail: string;
}

export function routes(app: FastifyInstance) {
  app.post<{ Body: Credentials }>(
    "/backend/app/auth/login",
    { schema: { body: exactly({ dni: ["number", "null"], password: "string", mail: "string" }) } },
    ({ body }) => {
      const person = personWith(body.dni) ?? refuse(422, "Error 422: el DNI no está registrado");
      if (person.password !== body.password) refuse(400, "Error 400: la contraseña no coincide");
      return { data: { ...person.user, tokenLogin: makeLoginToken(person) } };
    },
  );

  const device = { fcmToken: "string", deviceId: "string", deviceOS: "string" };
  app.post(
    "/backend/app/notifications/initNotifications",
    { schema: { body: exactly({ ...device, topicProvince: "string" }) } },
    (request) => {
      signedIn(request);
      return { data: { message: "Dispositivo registrado" } };
    },
  );

  app.post<{ Params: { dni: string } }>(
    "/backend/app/users/updateLastConnection/:dni",
    (request) => {
      const { user } = signedIn(request);
      if (String(user.dni) !== request.params.dni) refuse(401, "El token es de otra persona");
      return { user };
    },
  );

  app.post<{ Body: { phoneNumber: number } }>(
    "/backend/app/users/deleteAccount",
    { schema: { body: exactly({ phoneNumber: "number" }) } },
    (request) => {
      const person = signedIn(request);
      if (person.user.telefono !== request.body.phoneNumber) {
        refuse(401, "El token es de otra persona");
      }
      people().splice(people().indexOf(person), 1);
      return { data: { message: "Cuenta eliminada" } };
    },
  );

  app.get<{ Params: { dni: string } }>("/backend/app/users/dni/:dni", ({ params }) => {
    const person = personWith(params.dni) ?? refuse(404, "El DNI no está registrado");
    return { data: person.user };
  });
}
