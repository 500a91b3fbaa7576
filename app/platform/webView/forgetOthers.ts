/**
 * On Android a logout clears the cookies, but not the pages' `localStorage`. So a page without the
 * cookie `norvale-known` is open for the first time since the logout, and drops what it has stored
 * for the former user.
 */
export const forgetOthers = `if (!document.cookie.includes("norvale-known")) {
  localStorage.clear();
  document.cookie = "norvale-known=1; path=/; max-age=31536000";
}`;
