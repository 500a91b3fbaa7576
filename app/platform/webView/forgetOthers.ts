/**
 * A logout empties the cookies, but not what a page keeps on Android besides. A page without this
 * cookie is opened for the first time since, and starts without what it kept of somebody else.
 */
export const forgetOthers = `if (!document.cookie.includes("norvale-known")) {
  localStorage.clear();
  document.cookie = "norvale-known=1; path=/; max-age=31536000";
}`;
