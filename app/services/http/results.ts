import type { HttpResponse } from "@/services/http/HttpClient";
import { type Problem, problemOf } from "@/services/http/problems";

/** Whether the call succeeded, whatever the service answered. */
export function outcomeOf(response: HttpResponse<unknown>): { kind: "ok" } | Problem {
  return response.ok ? { kind: "ok" } : problemOf(response);
}

/** What the service answered; a success without a body is of no use. */
export function bodyOf<Body>(response: HttpResponse<Body>): { kind: "ok"; data: Body } | Problem {
  if (!response.ok) return problemOf(response);
  return response.data ? { kind: "ok", data: response.data } : { kind: "bad-data" };
}
