import type { Links } from "./types";

const showRootAddress = () => history.replaceState(history.state, "", "/");

export const links = {
  async open(address) {
    // The browser hands mail and phone addresses on, and the page stays.
    if (!/^https?:/i.test(address)) window.location.assign(address);
    else window.open(address, "_blank", "noopener,noreferrer");
  },
  async takeLaunchAddress() {
    const { href, pathname } = window.location;
    if (pathname !== "/") {
      // Else every reload would follow the link again. The entries made until now still hold it, too.
      showRootAddress();
      window.addEventListener("popstate", showRootAddress);
    }
    return href;
  },
  // A browser opens the next address in another tab.
  subscribe: (_onAddress) => () => {},
} satisfies Links;
