/**
 * Runs in the retailer's web pages and hides parts that the app doesn't need, such as the header.
 */
export const hideShopFrame = `(() => {
  const hide = (element) => { element.style.display = "none"; };
  const hideOnceThere = (selector) => {
    const element = document.querySelector(selector);
    if (element) hide(element);
    else setTimeout(() => hideOnceThere(selector), 100);
  };
  const header = document.querySelector(".vtex-sticky-layout-0-x-container");
  if (header) {
    hide(header);
    document.querySelectorAll(".vtex-store-header-2-x-headerStickyRow").forEach(hide);
  }
  hideOnceThere("#iFrameResizer0");
  hideOnceThere(".vtex-flex-layout-0-x-flexRow--socialLinks");
})();
true;`;
