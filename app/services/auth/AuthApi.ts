import { identity } from "@/platform/identity";
import { Api } from "@/services/http/Api";
import { type BadData, type GeneralApiProblem, problemOf } from "@/services/http/problems";
import { isRecord } from "@/services/http/read";
import { isUser, type User } from "@/services/user/types";

export const LOGIN = "/app/auth/login";

export type Credentials = { dni: number; password: string; mail: "" };

/** `tokenLogin` signs its owner in at the identity service, once. */
type UserWithToken = User & { tokenLogin: string };

export type LoginFailure = { kind: "wrong-password" | "wrong-user" } | GeneralApiProblem | BadData;

type LoginResult = { kind: "ok"; user: UserWithToken } | LoginFailure;

export class AuthApi {
  private api = new Api();

  async login(credentials: Credentials): Promise<LoginResult> {
    const response = await this.api.client.post(LOGIN, credentials);
    if (!response.ok) return refusalIn(response.data) ?? problemOf(response);
    const user = isRecord(response.data) ? response.data.data : undefined;
    if (!hasToken(user)) return { kind: "bad-data" };
    try {
      await identity.signIn(user.tokenLogin);
      return (await identity.token()) ? { kind: "ok", user } : { kind: "server" };
    } catch {
      return { kind: "bad-data" };
    }
  }
}

function hasToken(user: unknown): user is UserWithToken {
  return isUser(user) && "tokenLogin" in user && Boolean(user.tokenLogin);
}

/** The back end names the reason by a number within its message. */
function refusalIn(body: unknown): LoginFailure | null {
  const message = isRecord(body) && typeof body.message === "string" ? body.message : "";
  if (message.includes("400")) return { kind: "wrong-password" };
  if (message.includes("422")) return { kind: "wrong-user" };
  return null;
}
