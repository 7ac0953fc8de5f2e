import type { ScreenName } from "@/core/enums/ScreenName";
import { Theme } from "@/core/enums/Theme";
import { mergeDeep, type NavigationOptions } from "@/platform/navigation";
import type { ScreenOptionSets } from "../containers/defineScreen";
import { getPalette } from "./getPalette";
import type { ScreenStyle } from "./ScreenStyle";
import { useCustomTopBar } from "./useCustomTopBar";

interface Additions {
  /** Of the top bar. */
  visible?: boolean;
  testID?: string;
  /** Gives the bar and the ground the colour of the page, for screens of cards. The dark theme does so anyway. */
  matchesPage?: boolean;
  /** Options of this screen alone, for both themes, the light and the dark one. */
  base?: NavigationOptions;
  light?: NavigationOptions;
  dark?: NavigationOptions;
}

const { page } = getPalette(Theme.LIGHT);
const pageColors = { topBar: { background: { color: page } }, layout: { componentBackgroundColor: page } };

/**
 * Makes the five option sets of a screen from those of its kind:
 * `export const WordListScreenStyle = createScreenStyles(SecondaryScreenStyle, ScreenName.WORD_LIST_SCREEN)`.
 */
export function createScreenStyles(
  kind: ScreenStyle,
  screenName: ScreenName,
  { base, light, dark, matchesPage, ...bar }: Additions = {},
): ScreenOptionSets & { SCREEN_BASE_STYLES_ONLY: NavigationOptions } {
  const styles = { light: kind.TOP_BAR_LIGHT_STYLES, dark: kind.TOP_BAR_DARK_STYLES };
  // biome-ignore lint/correctness/useHookAtTopLevel: a plain function, whatever its name
  const topBar = useCustomTopBar({ screenName, styles, ...bar });
  const SCREEN_BASE_STYLES_ONLY = mergeDeep(kind.SCREEN_BASE_STYLES_ONLY, { topBar }, base);
  const SCREEN_LIGHT_STYLES_ONLY = mergeDeep(
    kind.SCREEN_LIGHT_STYLES_ONLY,
    matchesPage ? pageColors : undefined,
    light,
  );
  const SCREEN_DARK_STYLES_ONLY = mergeDeep(kind.SCREEN_DARK_STYLES_ONLY, dark);
  return {
    SCREEN_BASE_STYLES_ONLY,
    SCREEN_LIGHT_STYLES_ONLY,
    SCREEN_DARK_STYLES_ONLY,
    SCREEN_FULL_LIGHT_STYLES: mergeDeep(SCREEN_BASE_STYLES_ONLY, SCREEN_LIGHT_STYLES_ONLY),
    SCREEN_FULL_DARK_STYLES: mergeDeep(SCREEN_BASE_STYLES_ONLY, SCREEN_DARK_STYLES_ONLY),
  };
}
