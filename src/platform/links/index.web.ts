import type { Links } from "./types";

export const links = {
  async open(address) {
    // The browser hands mail and phone addresses on, and the page stays.
    if (!/^https?:/i.test(address)) window.location.assign(address);
    else window.open(address, "_blank", "noopener,noreferrer");
  },
  getLaunchAddress: async () => window.location.href,
  // A browser opens the next address in another tab.
  subscribe: (_onAddress) => () => {},
} satisfies Links;
