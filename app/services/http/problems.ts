import type { HttpResponse } from "@/services/http/HttpClient";
import { isRecord } from "@/services/http/read";

type CustomError = {
  type?: string;
  status?: number;
  message?: string;
  data?: unknown;
};

export type GeneralApiProblem =
  | { kind: "cannot-connect"; temporary: true }
  | { kind: "timeout"; temporary: true }
  | { kind: "unknown"; temporary: true }
  /** `isLate`: only a gateway has answered, which no longer waited for the service. */
  | { kind: "server"; isLate?: true }
  | { kind: "coupon-not-found" }
  | { kind: "not-found" }
  | { kind: "unauthorized" }
  | { kind: "forbidden" }
  | { kind: "rejected" }
  | { kind: "custom-error"; error: CustomError };

/** Refused before it left the phone: an unfit address, or nobody signed in. */
export const NOT_SENT = { kind: "not-sent" } as const;

/** Every way in which a call can fail; some clients know more. */
export type Problem = GeneralApiProblem | { kind: "bad-data" } | typeof NOT_SENT;

const UNANSWERED = ["cannot-connect", "timeout", "unknown", "bad-data"];

/**
 * After such a failure the service may have done what was asked. A write that touches money or a
 * place of delivery, or that a second try would double, is looked up before anything is told.
 */
export function mayHaveHappened({ kind, isLate }: { kind: string; isLate?: true }): boolean {
  return isLate || UNANSWERED.includes(kind);
}

const REFUSALS = ["not-found", "forbidden", "rejected"];

/** The service's own no. After any other failure nobody knows whether a thing is there. */
export function isRefusal({ kind }: { kind: string }): boolean {
  return REFUSALS.includes(kind);
}

/** What went wrong in a failed answer; null for a success and for a cancelled call. */
export function getGeneralApiProblem(response: HttpResponse<unknown>): GeneralApiProblem | null {
  if (response.ok !== false) return null;
  switch (response.failure) {
    case "connection":
    case "network":
      return { kind: "cannot-connect", temporary: true };
    case "timeout":
      return { kind: "timeout", temporary: true };
    case "unknown":
      return { kind: "unknown", temporary: true };
    case "server":
      if (response.status === 504) return { kind: "server", isLate: true };
      return { kind: response.status === 502 ? "coupon-not-found" : "server" };
    case "client":
      return clientProblem(response.status, response.data);
    default:
      return null;
  }
}

/** The problem of a failed answer; a failure without one (a cancelled call) is unusable data. */
export function problemOf(response: HttpResponse<unknown>): Problem {
  if (!response.ok && response.failure === "not-sent") return NOT_SENT;
  return getGeneralApiProblem(response) ?? { kind: "bad-data" };
}

function clientProblem(status: number | undefined, body: unknown): GeneralApiProblem {
  switch (status) {
    case 400:
    case 404:
      return { kind: "not-found" };
    case 401:
      return { kind: "unauthorized" };
    case 403:
      return { kind: "forbidden" };
    case 418:
    case 441:
    case 442:
      return { kind: "custom-error", error: customError(status, body) };
    default:
      return { kind: "rejected" };
  }
}

function customError(status: number, body: unknown): CustomError {
  if (!isRecord(body)) return { status };
  const error: CustomError = { status, data: body };
  if (typeof body.error === "string") error.type = body.error;
  if (typeof body.message === "string") error.message = body.message;
  return error;
}
