import { endOfWeek } from "date-fns/endOfWeek";
import { format } from "date-fns/format";
import { isValid } from "date-fns/isValid";

export const shortDate = (date: Date) => (isValid(date) ? format(date, "dd/MM/yy") : "");

export const lastDayOfWeek = (date: Date) => shortDate(endOfWeek(date, { weekStartsOn: 1 }));

export function rankingTitle(title: string) {
  const words = title.split(" ");
  const firstLine = title.length > 14 ? 1 : 2;
  const lines = [words.slice(0, firstLine).join(" "), words.slice(firstLine).join(" ")];
  return { text: lines.filter(Boolean).join("\n"), fontSize: title.length > 18 ? 14 : 18 };
}
