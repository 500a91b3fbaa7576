import { expect, test } from "vitest";
import { parseDNIFromScanner } from "@/screens/account/chat/parseDNIFromScanner";

const card = {
  tramite: "001",
  apellido: "PAZ",
  nombre: "ANA",
  dni: "30111222",
  fechaNacimiento: "01/02/1983",
  fechaEmisionDNI: "03/04/2015",
};

test.each([
  ["001@PAZ@ANA@F@30111222@A@01/02/1983@03/04/2015", { ...card, sexo: "Femenino" }],
  ["001 @ PAZ@ANA@ M @30111222@A@01/02/1983@03/04/2015@279", { ...card, sexo: "Masculino" }],
  ["001@PAZ@ANA@X@30111222@A@01/02/1983@03/04/2015", { ...card, sexo: "" }],
  ["001@PAZ@ANA@30111222@A@01/02/1983@03/04/2015", { ...card, sexo: "" }],
  ["1@P@A@f@5@6@7@8", expect.objectContaining({ dni: "f", sexo: "", fechaEmisionDNI: "7" })],
  ["1@P@A@F@5@6@7", expect.objectContaining({ dni: "F", sexo: "" })],
  ["001@PAZ@ANA@F@30111222@A", null],
  ["", null],
])("%j", (text, data) => {
  expect(parseDNIFromScanner(text)).toEqual(data);
});
