import { runInAction } from "mobx";
import { ScreenName } from "@/core/enums/ScreenName";
import type { Theme } from "@/core/enums/Theme";
import { reportFailure } from "@/core/utils/reportFailure";
import {
  type ComponentLayout,
  Navigation,
  type NavigationOptions,
  type Opening,
} from "@/platform/navigation";
import type { ActionMenuRecord } from "../dialogs/records/ActionMenuRecord";
import type { SelectionMenuRecord } from "../dialogs/records/SelectionMenuRecord";
import { offerToLoadAgain } from "../messages/offerToLoadAgain";
import type { ObservableLightBox } from "../models/ObservableLightBox";
import { checkToCancelWhenOpenAppDelay } from "../root/checkToCancelWhenOpenAppDelay";
import type { ParamsArguments, ParamsFor, PlainScreenName } from "./ScreenParams";
import type { ScreenType, ShownProps } from "./ScreenProps";

/** How a screen opens others and closes itself. */
export class NavigatorDelegate {
  constructor(
    private readonly componentId: string,
    private readonly screenType: ScreenType,
    private readonly observableLightBox: ObservableLightBox,
    /** Of a screen that looks the same whatever the theme of the app. */
    private readonly theme?: Theme,
  ) {}

  /** The options apply to this showing of the screen only. */
  push<Name extends ScreenName>(
    name: Name,
    ...[passedProps, options]: ParamsArguments<Name, [options?: NavigationOptions]>
  ): void {
    // What a modal opens stays in that modal.
    const screenType = this.screenType === "modal" ? "modal" : "screen";
    const layout = this.layout(name, screenType, passedProps, options);
    this.open(name, () => Navigation.push(this.componentId, layout));
  }

  /**
   * Opens a screen in the place of this one, so that going back leads past it. This one stays until the other's code
   * is there, and for good after `onFailed`.
   */
  replace<Name extends ScreenName>(
    name: Name,
    passedProps: ParamsFor<Name>,
    events: { onFailed(): void; onClosed(): void },
  ): void {
    const layout = this.layout(name, this.screenType, passedProps);
    const { id, shown } = Navigation.replace(this.componentId, layout);
    shown.then(
      () => Navigation.whenClosed(id, events.onClosed),
      (failure) => {
        events.onFailed();
        offerToLoadAgain(failure, name, () => this.replace(name, passedProps, events));
      },
    );
  }

  /** Lays a screen over this one until the answered function is called, also when it has not appeared by then. */
  cover(name: PlainScreenName): () => void {
    const opening = Navigation.push(this.componentId, this.layout(name, "screen"));
    // What it covers goes on without it.
    opening.shown.catch((failure) => reportFailure(failure, name));
    return () => Navigation.dismiss(opening.id);
  }

  showModal<Name extends ScreenName>(name: Name, ...[passedProps]: ParamsArguments<Name, []>): void {
    this.open(name, () => Navigation.showModal(this.layout(name, "modal", passedProps), this.componentId));
  }

  /** Closes this screen, wherever it was shown. */
  dismissScreen(): void {
    Navigation.dismiss(this.componentId);
  }

  showLightBox<Name extends ScreenName>(name: Name, ...params: ParamsArguments<Name, []>): void {
    const opening = Navigation.showLightBox(this.layout(name, "lightBox", params[0]));
    // Known before it is drawn, so that a quick answer can close the dialog that waits for it.
    runInAction(() => {
      this.observableLightBox.componentId = opening.id;
    });
    opening.shown.catch((failure) => {
      const { observableLightBox } = this;
      // The light box below must be the one to close again.
      if (observableLightBox.componentId === opening.id)
        runInAction(() => (observableLightBox.componentId = null));
      const retry = () => this.showLightBox(name, ...params);
      observableLightBox.withdrawRetry = offerToLoadAgain(failure, name, retry);
    });
  }

  /** `then` runs once the light box has gone, and at once when none is open. */
  dismissLightBox(then?: () => void): void {
    const id = this.observableLightBox.componentId ?? Navigation.frontLightBoxId;
    if (id === undefined) {
      this.observableLightBox.withdrawRetry?.();
      then?.();
      return;
    }
    this.withdrawLightBox(id);
    if (then) this.observableLightBox.whenGone(id, then);
  }

  /** Closes that light box, if it is still open, and never another one. */
  withdrawLightBox(id: string): void {
    const { observableLightBox } = this;
    observableLightBox.withdrawRetry?.();
    Navigation.dismiss(id);
    // One that was never drawn does not give up its place by itself.
    if (observableLightBox.componentId === id && !observableLightBox.mountedIds.has(id))
      runInAction(() => (observableLightBox.componentId = null));
  }

  showSelectionMenu(menu: SelectionMenuRecord): void {
    this.observableLightBox.selectionMenu = menu;
    this.showLightBox(ScreenName.LIGHT_BOX_SELECTION_MENU_SCREEN);
  }

  /** Shows what can be done with a thing. The chosen action runs once the menu is gone: it may open what it likes. */
  showActionMenu(menu: ActionMenuRecord): void {
    let isChosen = false;
    const choose = (onPress: () => void) => () => {
      if (isChosen) return;
      isChosen = true;
      this.dismissLightBox(onPress);
    };
    const items = menu.items.map((item) => ({ ...item, onPress: choose(() => item.onPress()) }));
    runInAction(() => (this.observableLightBox.actionMenu = { ...menu, items }));
    this.showLightBox(ScreenName.LIGHT_BOX_ACTION_MENU_SCREEN);
  }

  mergeOptions(options: NavigationOptions): void {
    Navigation.mergeOptions(this.componentId, options);
  }

  /** Replaces the whole stack by the named screen. */
  resetTo<Name extends ScreenName>(name: Name, ...[passedProps]: ParamsArguments<Name, []>): void {
    checkToCancelWhenOpenAppDelay();
    const layout = this.layout(name, "screen", passedProps);
    this.open(name, () => Navigation.setStackRoot(this.componentId, layout), { stays: true });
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
    const theme = screenType === "lightBox" ? this.theme : undefined;
    const passProps: ShownProps = { screenType, passedProps, theme };
    return { name, passProps, options };
  }

  private open(name: ScreenName, show: () => Opening, offer?: { stays: boolean }): void {
    show().shown.catch((failure) =>
      offerToLoadAgain(failure, name, () => this.open(name, show, offer), offer),
    );
  }
}
