import { runInAction } from "mobx";
import { ScreenName } from "@/core/enums/ScreenName";
import type { ObservableThemeStore } from "@/core/stores/ObservableThemeStore";
import { reportFailure } from "@/core/utils/reportFailure";
import {
  type ComponentLayout,
  Navigation,
  type NavigationOptions,
  type Opening,
} from "@/platform/navigation";
import type { ObservableLightBox } from "../models/ObservableLightBox";
import type { RegisterDynamicScreenDelegate } from "../root/RegisterDynamicScreenDelegate";
import type { ParamsArguments, ParamsFor, PlainScreenName } from "./ScreenParams";
import type { ScreenType, ShownProps, ThemedOptions } from "./ScreenProps";

/** How a screen opens others and closes itself. */
export class NavigatorDelegate {
  constructor(
    private readonly componentId: string,
    private readonly screenType: ScreenType,
    private readonly observableLightBox: ObservableLightBox,
    private readonly themeStore: ObservableThemeStore,
    private readonly registerDynamicScreenDelegate: RegisterDynamicScreenDelegate,
  ) {}

  /** The options apply to this showing of the screen only. */
  push<Name extends ScreenName>(
    name: Name,
    ...[passedProps, options]: ParamsArguments<Name, [options?: NavigationOptions]>
  ): void {
    // What a modal opens stays in that modal.
    const screenType = this.screenType === "modal" ? "modal" : "screen";
    this.report(name, Navigation.push(this.componentId, this.layout(name, screenType, passedProps, options)));
  }

  /** Lays a screen over this one until the answered function is called, also when it has not appeared by then. */
  cover(name: PlainScreenName): () => void {
    const opening = Navigation.push(this.componentId, this.layout(name, "screen"));
    this.report(name, opening);
    return () => Navigation.dismiss(opening.id);
  }

  showModal<Name extends ScreenName>(name: Name, ...[passedProps]: ParamsArguments<Name, []>): void {
    this.report(name, Navigation.showModal(this.layout(name, "modal", passedProps), this.componentId));
  }

  /** Closes this screen, wherever it was shown. */
  dismissScreen(): void {
    Navigation.dismiss(this.componentId);
  }

  showLightBox<Name extends ScreenName>(
    name: Name,
    passedProps: ParamsFor<Name>,
    styles?: ThemedOptions,
  ): void {
    const layout = this.layout(name, "lightBox", passedProps);
    const opening = Navigation.showLightBox({ ...layout, passProps: { ...layout.passProps, styles } });
    // Known before it is drawn, so that a quick answer can close the dialog that waits for it.
    runInAction(() => {
      this.observableLightBox.componentId = opening.id;
    });
    this.report(name, opening);
  }

  /** `then` runs once the light box has gone, and at once when none is open. */
  dismissLightBox(then?: () => void): void {
    const id = this.observableLightBox.componentId ?? Navigation.frontLightBoxId;
    if (id === undefined) {
      then?.();
      return;
    }
    Navigation.dismiss(id);
    if (then) this.observableLightBox.whenGone(id, then);
  }

  showSelectionMenu(menu: NonNullable<ObservableLightBox["selectionMenu"]>, styles?: ThemedOptions): void {
    this.observableLightBox.selectionMenu = menu;
    this.showLightBox(ScreenName.LIGHT_BOX_SELECTION_MENU_SCREEN, {}, styles);
  }

  mergeOptions(options: NavigationOptions): void {
    Navigation.mergeOptions(this.componentId, options);
  }

  /** Replaces the whole stack by the named screen. */
  resetTo<Name extends ScreenName>(name: Name, ...[passedProps]: ParamsArguments<Name, []>): void {
    this.registerDynamicScreenDelegate.checkRegCom(name, () => {
      const layout = this.layout(name, "screen", passedProps);
      this.report(name, Navigation.setStackRoot(this.componentId, layout));
    });
  }

  resetToRoot(): void {
    Navigation.popToRoot(this.componentId);
  }

  private layout(
    name: ScreenName,
    screenType: ScreenType,
    passedProps: object = {},
    options?: NavigationOptions,
  ): ComponentLayout {
    const passProps: ShownProps = { theme: this.themeStore.theme, screenType, passedProps };
    return { name, passProps, options };
  }

  private report(name: ScreenName, opening: Opening): void {
    opening.shown.catch((error) => reportFailure(error, name));
  }
}
