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

export const identity: Identity = {
  async signIn(customToken) {
    await signInWithCustomToken(getAuth(), customToken);
  },
  async token() {
    const user = await signedInUser();
    return user ? (await getIdTokenResult(user)).token : null;
  },
  async getRefreshToken() {
    const user = await signedInUser();
    if (!user) throw new Error("Nobody is signed in");
    return getIdToken(user, true);
  },
  async signOut() {
    if (await signedInUser()) await signOut(getAuth());
  },
};
