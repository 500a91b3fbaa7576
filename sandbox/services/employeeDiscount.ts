import type { FastifyInstance } from "fastify";
import { pesosOf } from "../cart/cents";
import { dailyTokensOf, employeeAccounts } from "../cart/employee";
import type { Person } from "../data/people";
import { exactly, refuse } from "../http";
import { signedIn } from "../people";

const PATH = "/backend/app/employee-discount";

const accountsOf = ({ user }: Person) =>
  employeeAccounts().filter(({ dni, grantedBy }) => dni === user.dni || grantedBy === user.dni);

export function routes(app: FastifyInstance) {
  app.get(`${PATH}/client`, (request) => {
    const person = signedIn(request);
    const accounts = accountsOf(person).map(({ dni, nombre, apellido }, index) => ({
      id: index + 1,
      idClienteBuc: `BUC${dni}`,
      dni,
      nombre,
      apellido,
    }));
    const data = {
      empleado: person.isEmployee,
      beneficiario: !person.isEmployee && accounts.length > 0,
      usuariosBeneficiarios: accounts.length > 1 ? accounts : [],
      nombre: person.user.nombre.toUpperCase(),
      apellido: person.user.apellido.toUpperCase(),
      idClienteBuc: `BUC${person.user.dni}`,
      nDocumento: person.user.dni,
    };
    return { data };
  });

  app.get<{ Querystring: { dni: string } }>(
    `${PATH}/tokens`,
    { schema: { querystring: exactly({ dni: "string" }) } },
    (request) => {
      const account =
        accountsOf(signedIn(request)).find(({ dni }) => String(dni) === request.query.dni) ??
        refuse(403, "No podés usar esa cuenta");
      const tokens = dailyTokensOf(account).map(({ date, number }) => ({
        fechaToken: date,
        numeroToken: Number(number),
      }));
      return { data: { saldo: pesosOf(account.balance), tokens } };
    },
  );
}
