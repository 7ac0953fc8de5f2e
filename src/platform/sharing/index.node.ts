/*
 * Opens no sheet: what is shared is kept in a list, in order.
 */
import type { ShareContent, Sharing } from "./types";

const shared: ShareContent[] = [];

export const sharing = {
  async share(content) {
    shared.push(content);
    return {};
  },
  shared,
} satisfies Sharing & { shared: ShareContent[] };
