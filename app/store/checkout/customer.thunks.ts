import { customerApi } from "@/services/customer/CustomerApi";
import type { Recipient } from "@/services/customer/types";
import { recordOf, recordsOf, textOf } from "@/services/http/read";
import {
  type AuthorizedRecipient,
  addAuthorizedRecipient,
  setAuthorizedRecipients,
  setAuthorizedRecipientsError,
  setAuthorizedRecipientsLoading,
  setCreateRecipientError,
  setCreateRecipientLoading,
} from "@/store/checkout/customer";
import { untilLogout } from "@/store/lateAnswers";
import { translate } from "@/texts/translate";

function readRecipient(entry: unknown): AuthorizedRecipient {
  const { id, document, firstName, lastName, phone } = recordOf(entry);
  return {
    id: textOf(id),
    document: textOf(document),
    firstName: textOf(firstName),
    lastName: textOf(lastName),
    phone: textOf(phone),
  };
}

export const getAuthorizedRecipients = () =>
  untilLogout(async (send) => {
    send(setAuthorizedRecipientsLoading(true));
    const answer = await customerApi.getAuthorizedRecipients();
    send(
      answer.kind === "ok"
        ? setAuthorizedRecipients(recordsOf(answer.data.recipients).map(readRecipient))
        : setAuthorizedRecipientsError(translate("checkout.endPointError.getAuthorizedRecipients")),
    );
  });

export const createAuthorizedRecipient = (recipient: Recipient) =>
  untilLogout(async (send) => {
    send(setCreateRecipientLoading(true));
    const answer = await customerApi.createAuthorizedRecipient(recipient);
    send(
      answer.kind === "ok"
        ? addAuthorizedRecipient(readRecipient(answer.data))
        : setCreateRecipientError(translate("checkout.endPointError.createAuthorizedRecipient")),
    );
    return { success: answer.kind === "ok" };
  });
