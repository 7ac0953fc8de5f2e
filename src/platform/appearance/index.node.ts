/*
 * Answers with a light scheme until a test calls setSystemScheme, which also tells the
 * subscribers; what the app sets is ignored.
 */
import { createFakeState } from "../createFakeState";
import type { Appearance, ColorScheme } from "./types";

const fake = createFakeState<ColorScheme>("light");

export const appearance = {
  getColorScheme: fake.get,
  setColorScheme(_: ColorScheme | "auto") {},
  setGround() {},
  subscribe: fake.subscribe,
  setSystemScheme: fake.set,
} satisfies Appearance & { setSystemScheme(colorScheme: ColorScheme): void };
