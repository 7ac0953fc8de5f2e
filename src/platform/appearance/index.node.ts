import { createFakeState } from "../createFakeState";
import type { Appearance, ColorScheme } from "./types";

const fake = createFakeState<ColorScheme>("light");

export const appearance = {
  getColorScheme: fake.get,
  subscribe: fake.subscribe,
  setColorScheme: fake.set,
} satisfies Appearance & { setColorScheme(colorScheme: ColorScheme): void };
