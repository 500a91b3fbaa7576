import { expect, test } from "vitest";
import { getParamFromUrl } from "@/utils/getParamFromUrl";

test.each([
  ["https://a.example/validate-email?status=OK&x=1", "OK"],
  ["https://a.example/validate-email?x=1&status=NOT%20OK#end", "NOT OK"],
  ["https://a.example/validate-email?xstatus=OK", null],
  ["https://a.example/validate-email?status=", ""],
])("status of %s", (url, status) => {
  expect(getParamFromUrl(url, "status")).toBe(status);
});
