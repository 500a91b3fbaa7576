import { argentineTime } from "../clock";
import type { Mail } from "../mails";
import { escaped, page } from "./html";

function message({ to, subject, text, button, link, sentAt }: Mail): string {
  return `<article>
    <h2>${escaped(subject)}</h2>
    <small>Para ${escaped(to)}, ${argentineTime(new Date(sentAt)).slice(11, 19)}</small>
    <p>${escaped(text)}</p>
    <a class="button" href="${escaped(link)}">${escaped(button)}</a>
  </article>`;
}

export function inbox(mails: Mail[]): string {
  const messages = mails.map(message).reverse().join("");
  const body = messages || "<p>Todavía no llegó ningún correo.</p>";
  return page("Correo", `<main><h1>Correo</h1>${body}</main>`);
}
