import { expect, it } from "vitest";
import { createSightings, readSurpriseCode } from "@/screens/coupons/surprise/surpriseCode";

it.each([
  ["CuponSorpresa_1234", { couponId: 1234 }],
  ["CuponSorpresa_1234_góndola_7", { couponId: 1234 }],
  ["CuponSorpresa_ 12ab", { couponId: 12 }],
  ["CuponSorpresa_ab", { couponId: null }],
  ["CuponSorpresa", { couponId: null }],
  ["cuponsorpresa_1234", undefined],
  [" CuponSorpresa_1234", undefined],
  ["", undefined],
])("reads %j as %j", (text, code) => {
  expect(readSurpriseCode(text)).toEqual(code);
});

it("takes a code once while it stays in view, also through a long wait", () => {
  const sightings = createSightings();
  expect([0, 2000, 4000].map((time) => sightings.isNew("A", time))).toEqual([true, false, false]);

  sightings.keep("A", 20_000);
  sightings.keep("B", 20_000);
  expect(sightings.isNew("A", 20_100)).toBe(false);
  expect(sightings.isNew("B", 20_100)).toBe(true);
  expect(sightings.isNew("A", 24_000)).toBe(true);
});
