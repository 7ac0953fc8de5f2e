import { ScreenName } from "@/core/enums/ScreenName";
import type { ObservableThemeStore } from "@/core/store/ObservableThemeStore";
import { type BottomTabsOptions, Navigation } from "@/platform/navigation";
import type { ParamsArguments } from "../containers/ScreenParams";
import type { ShownProps } from "../containers/ScreenProps";
import { offerToLoadAgain } from "../messages/offerToLoadAgain";
import { bottomTabsStyles } from "./bottomTabsStyles";
import { checkToCancelWhenOpenAppDelay } from "./checkToCancelWhenOpenAppDelay";

/** The labels are the same in every display language. */
const TABS = [
  { name: ScreenName.COURSE_ALL_SCREEN, testID: "COURSE_BTN", text: "Course", icon: "COURSE" },
  { name: ScreenName.MATERIAL_SCREEN, testID: "MANAGE_BTN", text: "Material", icon: "MATERIAL" },
  {
    name: ScreenName.MY_LIBRARY_SCREEN,
    testID: "LEARN_BTN",
    text: "Practice",
    icon: "MY_LIBRARY",
  },
  { name: ScreenName.TRACKING_SCREEN, testID: "TRACKING_BTN", text: "Tracking", icon: "TRACKING" },
  { name: ScreenName.MORE_SCREEN, testID: "MORE_BTN", text: "Profile", icon: "MORE" },
] as const;

/** Replaces everything that is shown: by one screen, or by the five tabs. */
export class RootScreenDelegate {
  constructor(private readonly themeStore: ObservableThemeStore) {}

  setRootToSingleScreen<Name extends ScreenName>(
    name: Name,
    ...[passedProps]: ParamsArguments<Name, []>
  ): void {
    checkToCancelWhenOpenAppDelay();
    this.setRoot(name, { stack: { name, passProps: shownProps(passedProps ?? {}) } });
  }

  /** `screenNameGo` is the screen that the Material tab opens by itself. */
  setRootToTabBasedScreen(screenNameGo?: ScreenName): void {
    const children = TABS.map(({ name, testID, text, icon }) => ({
      component: {
        name,
        passProps: shownProps(name === ScreenName.MATERIAL_SCREEN ? { screenNameGo } : {}),
      },
      options: {
        bottomTab: {
          testID,
          text,
          icon,
          selectedIcon: `${icon}_ACTIVE`,
          // It loads its feed ahead, and takes documents from other apps.
          startsHidden: name === ScreenName.MATERIAL_SCREEN,
        },
      },
    }));
    const options = { bottomTabs: bottomTabsStyles.getOptions(this.themeStore.theme) };
    this.setRoot("BOTTOM_BAR_CONTAINER", { bottomTabs: { id: "BOTTOM_BAR_CONTAINER", children, options } });
  }

  mergeBottomTabsOptions(options: BottomTabsOptions): void {
    Navigation.mergeOptions("BOTTOM_BAR_CONTAINER", { bottomTabs: options });
  }

  private setRoot(name: string, root: Parameters<typeof Navigation.setRoot>[0]): void {
    Navigation.setRoot(root).catch((failure) =>
      offerToLoadAgain(failure, name, () => this.setRoot(name, root), { stays: true }),
    );
  }
}

const shownProps = (passedProps: object): ShownProps => ({ screenType: "screen", passedProps });
