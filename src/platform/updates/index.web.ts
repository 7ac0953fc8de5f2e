import type { Updates } from "./types";

/** A page is new each time it is loaded. */
export const updates: Updates = {
  check: async () => false,
  download: async () => {},
  restart: async () => location.reload(),
  labelLastUpdate: undefined,
};
