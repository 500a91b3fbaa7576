import { Constants } from "@/config/constants/Constants";
import { recordsOf, textOf } from "@/services/http/read";
import { load, save } from "@/utils/storage";

const { USER_POP_UP_HISTORY } = Constants.ASYNC_STORAGE;

export function usePopUpHistory() {
  return { getPopUpHistory, hasUserSeenPopUp, markPopUpAsSeen };
}

/** A viewing without `userId` counts for all guests of this phone. */
type Viewing = { userId?: string; popUpId: string };

/** The history is stored as a JSON text inside JSON. An unreadable history counts as empty. */
async function getPopUpHistory() {
  try {
    return recordsOf(JSON.parse(String(await load(USER_POP_UP_HISTORY))));
  } catch (error) {
    console.error("Error al obtener historial de pop-ups:", error);
    return [];
  }
}

async function hasUserSeenPopUp({ userId = "", popUpId }: Viewing): Promise<boolean> {
  const history = await getPopUpHistory();
  return history.some((seen) => textOf(seen.userId) === userId && textOf(seen.popUpId) === popUpId);
}

async function markPopUpAsSeen({ userId, popUpId }: Viewing): Promise<void> {
  if (await hasUserSeenPopUp({ userId, popUpId })) return;
  const entry = { userId, popUpId, viewedAt: new Date().toISOString() };
  const history = JSON.stringify([...(await getPopUpHistory()), entry]);
  const isMarked = await save(USER_POP_UP_HISTORY, history);
  if (!isMarked) console.error("Error al marcar pop-up como visto:", popUpId);
}
