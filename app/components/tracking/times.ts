import { translate } from "@/texts/translate";
import { ARGENTINE_OFFSET, argentineTime } from "@/utils/argentineTime";
import { formatDate } from "@/utils/dates";
import { capitalize } from "@/utils/names";

const TIMESTAMP = /^(\d{4}-(\d\d)-(\d\d)T(\d\d:\d\d)(?::\d\d)?)(\.\d+)?(Z|[+-]\d\d:?\d\d)?$/;

/** Phones do not read the middleware's seven fractional digits. Without a zone it is the shop's. */
export function createDateFromTimestamp(text: string): Date | undefined {
  const [, whole, , , , fraction = "", zone = ARGENTINE_OFFSET.text] = TIMESTAMP.exec(text) ?? [];
  const date = new Date(whole + fraction.slice(0, 4) + zone);
  return whole && !Number.isNaN(date.getTime()) ? date : tellUnreadable(text);
}

function tellUnreadable(text: string) {
  if (text) console.error("Invalid date format:", text);
  return undefined;
}

function inArgentina(text: string) {
  const date = createDateFromTimestamp(text);
  return date && argentineTime(date);
}

/** Such as "jueves", "5" and "marzo"; all empty for a text that is no date. */
export function getFormattedDate(text: string) {
  const { day } = inArgentina(text) ?? {};
  return {
    day: formatDate(day, "EEEE"),
    number: formatDate(day, "d"),
    month: formatDate(day, "MMMM"),
  };
}

/** "5 mar, 14:30". Like the next two, it gives back a text that is no date. */
export function formatTimestamp(text: string): string {
  const moment = inArgentina(text);
  return moment ? `${formatDate(moment.day, "d MMM")}, ${moment.time}` : text;
}

/** "Jueves, 5 de marzo, sobre las 14:30 hs", with the hour as the shop wrote it. */
export function formatDeliveryTime(text: string): string {
  const date = getFormattedDate(text);
  const time = TIMESTAMP.exec(text)?.[4];
  if (!date.day || !time) return text;
  return capitalize(translate("tracking.deliveryTime", { ...date, time }));
}

/** "05/03 - 14:30hs", all as the shop wrote it. */
export function formatDeliveryTimeInHome(text: string): string {
  const [, , month, day, time] = TIMESTAMP.exec(text) ?? [];
  if (!day || !month || !time) return tellUnreadable(text) ?? text;
  return translate("tracking.deliveryTimeInHome", { day, month, time });
}
