/*
 * A display with no bars, whose size lives in one fake state: `getSize`, `subscribe` and the added
 * `setSize` all go through it.
 */
import { createFakeState } from "../createFakeState";
import type { Display, DisplaySize } from "./types";

const fake = createFakeState<DisplaySize>({
  window: { width: 375, height: 667, scale: 2, fontScale: 1 },
  screen: { width: 375, height: 667 },
});

export const display = {
  getSize: fake.get,
  insets: { top: 0, bottom: 0 },
  statusBarHeight: 0,
  subscribe: fake.subscribe,
  setSize: fake.set,
} satisfies Display & { setSize(size: DisplaySize): void };
