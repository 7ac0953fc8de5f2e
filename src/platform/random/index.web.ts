import type { Random } from "./types";

export const random = {
  getBytes: (length) => crypto.getRandomValues(new Uint8Array(length)),
  uuid: () => crypto.randomUUID(),
} satisfies Random;
