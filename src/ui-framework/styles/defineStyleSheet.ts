import type { Layout } from "./Layout";
import {
  type ByBreakpoints,
  ResponsiveStyleSheet,
  type Scale,
  type StyleRecord,
} from "./ResponsiveStyleSheet";

type Make<Name extends string, Extra> = (
  scale: Scale,
  byBreakpoints: ByBreakpoints,
  size: Layout,
  extra: Extra,
) => StyleRecord<Name>;

/**
 * Makes the style sheet of a dialog, which grows a little with the window. Other views use `StyleSheet.create`.
 * `const styles = defineStyleSheet({ baseStyles: (scale) => ({ title: { fontSize: scale(16, true) } }) })`.
 * While drawing, `styles.compile(screenLayout, theme)` gives the entries.
 */
export function defineStyleSheet<
  Base extends string,
  Light extends string = never,
  Dark extends string = never,
  Extra = undefined,
>(sheet: {
  baseStyles: Make<Base, Extra>;
  lightStyles?: Make<Light, Extra>;
  darkStyles?: Make<Dark, Extra>;
}): ResponsiveStyleSheet<Base | Light | Dark, Extra> {
  return Object.assign(new ResponsiveStyleSheet<Base | Light | Dark, Extra>(), sheet);
}
