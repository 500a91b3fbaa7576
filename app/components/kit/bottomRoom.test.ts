import { expect, it } from "vitest";
import { bottomRoom } from "@/components/kit/bottomRoom";

it.each([
  { phone: "iOS", api: 0, systemBar: 0, sheetPadding: 0, contentPadding: 80 },
  { phone: "Android 34", api: 34, systemBar: 0, sheetPadding: 0, contentPadding: 80 },
  { phone: "Android 35", api: 35, systemBar: 48, sheetPadding: 128, contentPadding: 0 },
])(
  "keeps an 80 point tab bar free on $phone",
  ({ api, systemBar, sheetPadding, contentPadding }) => {
    expect(bottomRoom(80, api)).toEqual({
      systemBar,
      sheet: { marginBottom: -16, paddingBottom: sheetPadding },
      content: { paddingBottom: contentPadding },
    });
  },
);
