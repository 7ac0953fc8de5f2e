import { ScreenName } from "@/core/enums/ScreenName";
import type { ObservableThemeStore } from "@/core/stores/ObservableThemeStore";
import { type BottomTabsOptions, Navigation } from "@/platform/navigation";
import type { ParamsArguments } from "../containers/ScreenParams";
import type { ShownProps } from "../containers/ScreenProps";
import { offerToLoadAgain } from "../messages/offerToLoadAgain";
import { BottomTabIds } from "./BottomTabIds";
import { bottomTabsStyles } from "./bottomTabsStyles";
import type { RegisterDynamicScreenDelegate } from "./RegisterDynamicScreenDelegate";

/** The labels are the same in every display language. */
const TABS = [
  { name: ScreenName.COURSE_ALL_SCREEN, testID: BottomTabIds.COURSE_BTN, text: "Course", icon: "COURSE" },
  { name: ScreenName.MATERIAL_SCREEN, testID: BottomTabIds.MANAGE_BTN, text: "Material", icon: "MATERIAL" },
  {
    name: ScreenName.MY_LIBRARY_SCREEN,
    testID: BottomTabIds.LEARN_BTN,
    text: "Practice",
    icon: "MY_LIBRARY",
  },
  { name: ScreenName.TRACKING_SCREEN, testID: BottomTabIds.TRACKING_BTN, text: "Tracking", icon: "TRACKING" },
  { name: ScreenName.MORE_SCREEN, testID: BottomTabIds.MORE_BTN, text: "Profile", icon: "MORE" },
] as const;

/** Replaces everything that is shown: by one screen, or by the five tabs. */
export class RootScreenDelegate {
  constructor(
    private readonly themeStore: ObservableThemeStore,
    private readonly registerDynamicScreenDelegate: RegisterDynamicScreenDelegate,
  ) {}

  setRootToSingleScreen<Name extends ScreenName>(
    name: Name,
    ...[passedProps]: ParamsArguments<Name, []>
  ): void {
    this.registerDynamicScreenDelegate.checkRegCom(name, () => {
      this.setRoot(name, { stack: { name, passProps: this.shownProps(passedProps ?? {}) } });
    });
  }

  /** `screenNameGo` is the screen that the Material tab opens by itself. */
  setRootToTabBasedScreen(screenNameGo?: ScreenName): void {
    const children = TABS.map(({ name, testID, text, icon }) => ({
      component: {
        name,
        passProps: this.shownProps(name === ScreenName.MATERIAL_SCREEN ? { screenNameGo } : {}),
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
    this.setRoot(BottomTabIds.CONTAINER, { bottomTabs: { id: BottomTabIds.CONTAINER, children, options } });
  }

  mergeBottomTabsOptions(options: BottomTabsOptions): void {
    Navigation.mergeOptions(BottomTabIds.CONTAINER, { bottomTabs: options });
  }

  private setRoot(name: string, root: Parameters<typeof Navigation.setRoot>[0]): void {
    Navigation.setRoot(root).catch((failure) =>
      offerToLoadAgain(failure, name, () => this.setRoot(name, root), { stays: true }),
    );
  }

  private shownProps(passedProps: object): ShownProps {
    const { themeStore } = this;
    return {
      // A tab may be opened for the first time long after the theme has changed.
      get theme() {
        return themeStore.theme;
      },
      screenType: "screen",
      passedProps,
    };
  }
}
