import { DEFAULT_VALUES } from "@/services/tracking/defaultValues";
import { translate } from "@/texts/translate";
import { ARGENTINE_OFFSET, argentineTime } from "@/utils/argentineTime";
import { capitalize } from "@/utils/names";

/** How the day of an order is written: as in the shop, wherever the phone is. */
const DATE_FORMAT = { LOCALE: "es-AR", TIMEZONE: "America/Argentina/Buenos_Aires" };

const MONTHS_SHORT = [
  "ene",
  "feb",
  "mar",
  "abr",
  "may",
  "jun",
  "jul",
  "ago",
  "sep",
  "oct",
  "nov",
  "dic",
];

const TIMESTAMP = /^\d{4}-(\d\d)-(\d\d)T(\d\d:\d\d)(?::\d\d(?:\.\d+)?)?(Z|[+-]\d\d:?\d\d)?$/;

/** Phones do not read the middleware's seven fractional digits. */
const normalizeTimestamp = (text: string) => text.replace(/(\.\d{3})\d+/, "$1");

/** Without a zone it is the shop's. */
export function createDateFromTimestamp(text: string): Date | undefined {
  const [isTimestamp, , , , zone] = TIMESTAMP.exec(text) ?? [];
  const date = new Date(normalizeTimestamp(text) + (zone ? "" : ARGENTINE_OFFSET.text));
  return isTimestamp && !Number.isNaN(date.getTime()) ? date : tellUnreadable(text);
}

function tellUnreadable(text: string) {
  if (text) console.error("Invalid date format:", text);
  return undefined;
}

/** Such as "jueves", "5" and "marzo"; all empty for a text that is no date. */
export function getFormattedDate(text: string) {
  const date = createDateFromTimestamp(text);
  const write = (options: Intl.DateTimeFormatOptions) =>
    date?.toLocaleDateString(DATE_FORMAT.LOCALE, {
      timeZone: DATE_FORMAT.TIMEZONE,
      ...options,
    }) ?? DEFAULT_VALUES.EMPTY_STRING;
  return {
    day: write({ weekday: "long" }),
    number: write({ day: "numeric" }),
    month: write({ month: "long" }),
  };
}

/** "5 mar, 14:30". Like the next two, it gives back a text that is no date. */
export function formatTimestamp(text: string): string {
  const date = createDateFromTimestamp(text);
  if (!date) return text;
  const { day, time } = argentineTime(date);
  const [, month, number] = day.split("-").map(Number);
  return `${number} ${MONTHS_SHORT[Number(month) - 1]}, ${time}`;
}

/** "Jueves, 5 de marzo, sobre las 14:30 hs", with the hour as the shop wrote it. */
export function formatDeliveryTime(text: string): string {
  const date = getFormattedDate(text);
  const time = TIMESTAMP.exec(text)?.[3];
  if (!date.day || !time) return text;
  return capitalize(translate("tracking.deliveryTime", { ...date, time }));
}

/** "05/03 - 14:30hs", all as the shop wrote it. */
export function formatDeliveryTimeInHome(text: string): string {
  const [, month, day, time] = TIMESTAMP.exec(text) ?? [];
  if (!day || !month || !time) return tellUnreadable(text) ?? text;
  return translate("tracking.deliveryTimeInHome", { day, month, time });
}
