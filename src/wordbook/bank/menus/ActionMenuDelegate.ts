/*
 * Puts a menu record into the shared light box model and then opens the light box screen. Each
 * item's press is wrapped: it dismisses the light box, waits for the observed state to become
 * unmounted and only then runs the original action.
 */
import { LightBoxState } from "@/core/enums/LightBoxState";
import { ScreenName } from "@/core/enums/ScreenName";
import type { Observer } from "@/core/observer/Observer";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import type { ThemedOptions } from "@/ui-framework/containers/ScreenProps";
import type { ActionMenuRecord } from "@/ui-framework/dialogs/records/ActionMenuRecord";
import type { ObservableLightBox } from "@/ui-framework/models/ObservableLightBox";

/** Shows menus whose actions run once the menu is gone, so that they can open dialogs and screens. */
export class ActionMenuDelegate {
  constructor(
    private readonly observer: Observer,
    private readonly observableLightBox: ObservableLightBox,
    private readonly navigatorDelegate: NavigatorDelegate,
    private readonly styles: ThemedOptions,
  ) {}

  show(menu: ActionMenuRecord): void {
    const { observableLightBox, navigatorDelegate } = this;
    // The screen is opened with empty props, so the menu has to be in the model beforehand. The
    // items are copied, which leaves the caller's record unchanged.
    observableLightBox.actionMenu = {
      ...menu,
      items: menu.items.map((item) => ({
        ...item,
        onPress: () => {
          navigatorDelegate.dismissLightBox();
          // Running the action straight after the dismissal could open a dialog while the light
          // box is still mounted.
          this.observer.when(
            () => observableLightBox.state === LightBoxState.UNMOUNTED,
            () => item.onPress(),
          );
        },
      })),
    };
    navigatorDelegate.showLightBox(ScreenName.LIGHT_BOX_ACTION_MENU_SCREEN, {}, this.styles);
  }
}
