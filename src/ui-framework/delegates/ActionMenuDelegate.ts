/*
 * Puts a copy of a menu into the light-box model and then opens the menu screen. In the copy, an
 * item's press first dismisses the light box and hands the item's own action over as the callback
 * of that dismissal.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import type { NavigatorDelegate } from "../containers/NavigatorDelegate";
import type { ActionMenuRecord } from "../dialogs/records/ActionMenuRecord";
import type { ObservableLightBox } from "../models/ObservableLightBox";

/** Shows menus whose actions run once the menu is gone, so that they can open dialogs and screens. */
export class ActionMenuDelegate {
  constructor(
    private readonly observableLightBox: ObservableLightBox,
    private readonly navigatorDelegate: NavigatorDelegate,
  ) {}

  show(menu: ActionMenuRecord): void {
    const { observableLightBox, navigatorDelegate } = this;
    let isChosen = false;
    observableLightBox.actionMenu = {
      ...menu,
      items: menu.items.map((item) => ({
        ...item,
        onPress: () => {
          // One flag serves all items of this showing, so a second press, on the same item or
          // another, does nothing while the menu closes.
          if (isChosen) return;
          isChosen = true;
          navigatorDelegate.dismissLightBox(() => item.onPress());
        },
      })),
    };
    navigatorDelegate.showLightBox(ScreenName.LIGHT_BOX_ACTION_MENU_SCREEN);
  }
}
