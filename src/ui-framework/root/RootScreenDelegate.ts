/*
 * Builds the root that the navigator shows, either a stack with one screen or the bottom tabs, and
 * hands it over through setRoot, which offers another try on failure. TABS holds the tabs in their
 * order on the bar, and a tab's place in it is the index by which the navigator selects it. The
 * tabs get their colours from the theme at the time of the call; later changes go through
 * mergeBottomTabsOptions to the same id.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import type { ObservableThemeStore } from "@/core/store/ObservableThemeStore";
import { defineStrings } from "@/core/strings/defineStrings";
import { type BottomTabsOptions, Navigation } from "@/platform/navigation";
import type { ParamsArguments } from "../containers/ScreenParams";
import type { ShownProps } from "../containers/ScreenProps";
import { offerToLoadAgain } from "../messages/offerToLoadAgain";
import { bottomTabsStyles } from "./bottomTabsStyles";
import { checkToCancelWhenOpenAppDelay } from "./checkToCancelWhenOpenAppDelay";

/**
 * The keys are those that TABS uses as `label`, so a new tab needs its word in each of the three
 * languages.
 */
const tabStrings = defineStrings({
  en: {
    course: "Course",
    material: "Material",
    practice: "Practice",
    tracking: "Tracking",
    profile: "Profile",
  },
  vi: {
    course: "Khóa học",
    material: "Khám phá",
    practice: "Luyện tập",
    tracking: "Tiến độ",
    profile: "Hồ sơ",
  },
  zh: { course: "课程", material: "发现", practice: "练习", tracking: "进度", profile: "我的" },
});

/**
 * The order counts: openTab and setRootToTabBasedScreen both look up an index here. `as const`
 * keeps the names literal, so that openTab accepts these five and no other. From `icon` come two
 * view names, such as COURSE and COURSE_ACTIVE, and tabIcons must have both.
 */
export const TABS = [
  { name: ScreenName.COURSE_ALL_SCREEN, testID: "COURSE_BTN", label: "course", icon: "COURSE" },
  { name: ScreenName.MATERIAL_SCREEN, testID: "MANAGE_BTN", label: "material", icon: "MATERIAL" },
  { name: ScreenName.MY_LIBRARY_SCREEN, testID: "LEARN_BTN", label: "practice", icon: "MY_LIBRARY" },
  { name: ScreenName.TRACKING_SCREEN, testID: "TRACKING_BTN", label: "tracking", icon: "TRACKING" },
  { name: ScreenName.MORE_SCREEN, testID: "MORE_BTN", label: "profile", icon: "MORE" },
] as const;

/** Replaces everything that is shown: by one screen, or by the five tabs. */
export class RootScreenDelegate {
  constructor(private readonly themeStore: ObservableThemeStore) {}

  setRootToSingleScreen<Name extends ScreenName>(
    name: Name,
    ...[passedProps]: ParamsArguments<Name, []>
  ): void {
    // This comes before the new root is set, so that an opening still under way is dropped first.
    checkToCancelWhenOpenAppDelay();
    this.setRoot(name, { stack: { name, passProps: shownProps(passedProps ?? {}) } });
  }

  /** With `screenNameGo`, the app begins in the tab of that name, or in the Material tab at such a feed. */
  setRootToTabBasedScreen(screenNameGo?: ScreenName): void {
    // Only the Material tab is told of screenNameGo; the others get empty properties.
    const children = TABS.map(({ name, testID, label, icon }) => ({
      component: {
        name,
        passProps: shownProps(name === ScreenName.MATERIAL_SCREEN ? { screenNameGo } : {}),
      },
      options: {
        bottomTab: {
          testID,
          // A function, so the word is looked up when the bar asks for it and can follow a change
          // of language.
          text: () => tabStrings[label],
          icon,
          selectedIcon: `${icon}_ACTIVE`,
          // It loads its feed ahead, and takes documents from other apps.
          startsHidden: name === ScreenName.MATERIAL_SCREEN,
        },
      },
    }));
    // Without a name the Course tab is first, at index 0. TRACKING_SCREEN is a tab itself and
    // gives index 3. A name that is not in TABS gives the Material tab, index 1, which finds the
    // name in its screenNameGo.
    const isTab = !screenNameGo || TABS.some(({ name }) => name === screenNameGo);
    const firstTab = isTab ? (screenNameGo ?? ScreenName.COURSE_ALL_SCREEN) : ScreenName.MATERIAL_SCREEN;
    const currentTabIndex = TABS.findIndex(({ name }) => name === firstTab);
    const options = {
      bottomTabs: { ...bottomTabsStyles.getOptions(this.themeStore.theme), currentTabIndex },
    };
    // The id must stay the same as in mergeBottomTabsOptions, openTab and AppRoot, which change
    // the bar by it.
    this.setRoot("BOTTOM_BAR_CONTAINER", { bottomTabs: { id: "BOTTOM_BAR_CONTAINER", children, options } });
  }

  mergeBottomTabsOptions(options: BottomTabsOptions): void {
    Navigation.mergeOptions("BOTTOM_BAR_CONTAINER", { bottomTabs: options });
  }

  private setRoot(name: string, root: Parameters<typeof Navigation.setRoot>[0]): void {
    // The retry comes back here with the same root, so a second failure makes the offer again. The
    // name serves only to say what failed.
    Navigation.setRoot(root).catch((failure) =>
      offerToLoadAgain(failure, name, () => this.setRoot(name, root), { stays: true }),
    );
  }
}

const shownProps = (passedProps: object): ShownProps => ({ screenType: "screen", passedProps });
