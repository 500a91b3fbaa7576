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

let lastChange: Promise<unknown> = Promise.resolve();

/** Firebase goes by the answer that comes last, so that each change waits for the one before. */
async function change(work: () => Promise<unknown>) {
  const done = lastChange.then(work);
  lastChange = done.catch(() => {});
  await done;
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
