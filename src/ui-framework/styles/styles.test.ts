/*
 * Pins down how a sheet from `defineStyleSheet` compiles: sizes by width, margins by breakpoint,
 * theme entries laid over the base, and results reused.
 */
import { Theme } from "@/core/enums/Theme";
import { defineStyleSheet } from "./defineStyleSheet";

const sheet = defineStyleSheet({
  baseStyles: (scale, byBreakpoints, _size, extra: { color: string } | undefined) => ({
    title: { width: scale(100), height: scale(100, false, 1), margin: byBreakpoints([16, 56, 106, 196]) },
    note: { color: extra?.color },
  }),
  lightStyles: () => ({ title: { height: 1 } }),
});

/**
 * Dark by default, because the light sheet's height of 1 would hide the scaled one.
 */
const at = (width: number, theme = Theme.DARK) => sheet.compile({ width, height: 800 }, theme);

test("sizes grow with the width, and margins by its class", () => {
  const widths = [320, 350, 375, 768, 1024];
  expect(widths.map((width) => at(width).title.width)).toEqual([99, 100, 101, 112, 119]);
  // With 1 as its third argument the size follows the width fully: 100 × 375 / 350 = 107.1, so
  // 107, where the plain `scale(100)` gives 101.
  expect(at(375).title.height).toBe(107);
  const edges = [575, 576, 767, 768, 991, 992];
  expect(edges.map((width) => at(width).title.margin)).toEqual([16, 56, 56, 106, 106, 196]);
});

test("a theme changes single properties, and each kind of sheet is built once", () => {
  expect(at(350, Theme.LIGHT).title).toEqual({ width: 100, height: 1, margin: 16 });
  expect(at(350, Theme.LIGHT)).toBe(at(350, Theme.LIGHT));
  const colored = (color: string) => sheet.compile({ width: 350, height: 800 }, Theme.DARK, { color });
  // Each call passes a new `extra` object, so reuse must go by its content, not its identity.
  expect(colored("red")).toBe(colored("red"));
  expect([colored("red").note.color, colored("blue").note.color]).toEqual(["red", "blue"]);
});
