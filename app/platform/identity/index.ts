import {
  getAuth,
  getIdToken,
  getIdTokenResult,
  signInWithCustomToken,
  signOut,
} from "@react-native-firebase/auth";
import type { Identity } from "@/platform/identity/types";

async function signedInUser() {
  const auth = getAuth();
  await auth.authStateReady();
  return auth.currentUser;
}

/** As long as a login waits: by then an answer counts as lost, and must not hold up the next try. */
const LOST_MS = 25_000;

let lastChange: Promise<unknown> = Promise.resolve();
let latestWork: (() => Promise<unknown>) | undefined;

/** Firebase goes by the answer that comes last, so that each change waits for the one before. */
async function change(work: () => Promise<unknown>) {
  const done = lastChange.then(() => {
    latestWork = work;
    return work();
  });
  const isLost = new Promise((resolve) => setTimeout(resolve, LOST_MS));
  lastChange = Promise.race([done.catch(() => {}), isLost]);
  await done;
  // A lost answer has come after all, and must not undo what was done since.
  if (latestWork && latestWork !== work) await change(latestWork);
}

export const identity: Identity = {
  signIn: (customToken) => change(() => signInWithCustomToken(getAuth(), customToken)),
  async token() {
    const user = await signedInUser();
    return user ? (await getIdTokenResult(user)).token : null;
  },
  async getRefreshToken() {
    const user = await signedInUser();
    if (!user) throw new Error("Nobody is signed in");
    return getIdToken(user, true);
  },
  signOut: () => change(async () => (await signedInUser()) && signOut(getAuth())),
};
