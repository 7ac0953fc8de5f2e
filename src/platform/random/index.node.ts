import { randomFillSync, randomUUID } from "node:crypto";
import type { Random } from "./types";

// Not by the global `crypto`, which tests take away to be like a phone.
export const random: Random = {
  getBytes: (length) => randomFillSync(new Uint8Array(length)),
  uuid: () => randomUUID(),
};
