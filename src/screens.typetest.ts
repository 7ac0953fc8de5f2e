import { ContactUsFormType } from "@/core/enums/ContactUsFormType";
import { ScreenName } from "@/core/enums/ScreenName";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import type { ScreenContainerTable } from "@/ui-framework/registration/ScreenContainerTable";

// Nothing here runs: the type check fails once one of the marked lines compiles.

export function openScreens(navigator: NavigatorDelegate): void {
  navigator.push(ScreenName.CONTACT_US_SCREEN, { initialFormType: ContactUsFormType.REPORT_AN_ERROR });
  // @ts-expect-error: a parameter of the wrong type
  navigator.push(ScreenName.CONTACT_US_SCREEN, { message: 42 });
  // @ts-expect-error: a parameter that the screen does not know
  navigator.showModal(ScreenName.CONTACT_US_SCREEN, { banana: "" });

  // @ts-expect-error: the parameters are left out
  navigator.push(ScreenName.TERM_DETAIL_SCREEN);

  navigator.push(ScreenName.THEME_SCREEN);
  // @ts-expect-error: a screen without an entry takes none
  navigator.push(ScreenName.THEME_SCREEN, { text: "harbour" });
}

export function openOneOf(
  navigator: NavigatorDelegate,
  name: ScreenName.THEME_SCREEN | ScreenName.CATEGORIZE_SCREEN,
): void {
  // @ts-expect-error: one of the two needs parameters
  navigator.push(name);
  // @ts-expect-error: the other takes none
  navigator.push(name, { onSelect() {} });
}

export function openLightBoxes(navigator: NavigatorDelegate): void {
  const name = ScreenName.CHOOSE_GAME_LIGHT_BOX_SCREEN;
  navigator.showLightBox(name, { games: [], onClick() {} });
  // @ts-expect-error: a parameter of the wrong type
  navigator.showLightBox(name, { games: "banana", onClick() {} });
  // @ts-expect-error: a parameter is missing
  navigator.showLightBox(name, { games: [] });
  // @ts-expect-error: a light box without an entry takes none
  navigator.showLightBox(ScreenName.LIGHT_BOX_DIALOG_SCREEN, { message: "" });
}

const loadTheme = async () => (await import("@/settings/theme/ThemeScreen")).ThemeScreenContainer;
const loadPause = async () => (await import("@/games/boxes/pause/pauseBoxes")).PauseGameContainer;

export const table: ScreenContainerTable = {
  [ScreenName.THEME_SCREEN]: loadTheme,
  [ScreenName.PAUSE_GAME]: loadPause,
  // @ts-expect-error: a screen under the name of another, although one function makes both
  [ScreenName.LEVEL_SCREEN]: loadTheme,
  // @ts-expect-error: the same for a light box
  [ScreenName.REFLEX_PAUSED_SCREEN]: loadPause,
};
