import { createHmac, randomUUID, timingSafeEqual } from "node:crypto";

/** "id", "refresh" and "shop" belong to a signed-in person, "service" to the app itself. */
type Kind = "id" | "refresh" | "shop" | "service";

/** Always the same, so that people stay signed in after a restart. It protects nothing of value. */
const secret = "invented for this machine";
const header = encode({ alg: "HS256", typ: "JWT" });

function encode(value: object): string {
  return Buffer.from(JSON.stringify(value)).toString("base64url");
}

function sign(text: string): Buffer {
  return createHmac("sha256", secret).update(text).digest();
}

function now(): number {
  return Math.floor(Date.now() / 1000);
}

export function issueToken(kind: Kind, subject: string, seconds: number): string {
  const claims = { aud: kind, sub: subject, iat: now(), exp: now() + seconds, jti: randomUUID() };
  const text = `${header}.${encode(claims)}`;
  return `${text}.${sign(text).toString("base64url")}`;
}

/** For whom a token was issued; undefined if it is forged, of another kind or has run out. */
export function subjectOf(kind: Kind, token: string): string | undefined {
  const [head = "", body = "", signature = ""] = token.split(".");
  const expected = sign(`${head}.${body}`);
  const given = Buffer.from(signature, "base64url");
  if (given.length !== expected.length || !timingSafeEqual(given, expected)) return undefined;

  const claims: { aud: string; sub: string; exp: number } = JSON.parse(
    Buffer.from(body, "base64url").toString(),
  );
  return claims.aud === kind && claims.exp > now() ? claims.sub : undefined;
}
