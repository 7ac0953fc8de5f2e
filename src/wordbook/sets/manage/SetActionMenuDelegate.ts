import { ScreenName } from "@/core/enums/ScreenName";
import { SetStatus } from "@/core/enums/SetStatus";
import { strings } from "@/core/strings/strings";
import type { ObservableSet } from "@/state/set/ObservableSet";
import type { ScreenTools } from "@/ui-framework/containers/OpenScreen";
import type { ActionMenuItemRecord } from "@/ui-framework/dialogs/records/ActionMenuItemRecord";
import { setStrings } from "../setStrings";
import type { SetStatusDelegate } from "./SetStatusDelegate";

/** What can be done with one set. */
export class SetActionMenuDelegate {
  constructor(
    private readonly screen: ScreenTools,
    private readonly setStatusDelegate: SetStatusDelegate,
  ) {}

  show(set: ObservableSet): void {
    const { navigatorDelegate, props } = this.screen;
    const entry = (item: ActionMenuItemRecord): ActionMenuItemRecord => ({
      ...item,
      onPress: () => {
        navigatorDelegate.dismissLightBox();
        item.onPress();
      },
    });
    const changeTo = (setStatus: SetStatus) => () => this.setStatusDelegate.change([set], setStatus);
    const use = entry({
      testID: "USE_THIS_SET_BTN",
      icon: "check-circle",
      text: setStrings.useThisSet,
      onPress: () => this.setStatusDelegate.select(set.setId),
    });
    const edit = entry({
      testID: "EDIT_BTN",
      icon: "edit-2",
      text: setStrings.edit,
      onPress: () => navigatorDelegate.push(ScreenName.EDIT_SET_SCREEN, { originalSet: set }),
    });
    const restore = entry({
      testID: "RESTORE_BTN",
      icon: "rotate-ccw",
      text: strings.Restore,
      onPress: changeTo(SetStatus.ACTIVE),
    });
    const archive = entry({
      testID: "ARCHIVE_BTN",
      icon: "archive",
      text: strings.archive,
      onPress: changeTo(SetStatus.ARCHIVED),
    });
    const remove = entry({
      testID: "DELETE_BTN",
      icon: "trash-2",
      text: strings.delete,
      textColor: "red",
      onPress: changeTo(SetStatus.DELETED),
    });
    const items = {
      [SetStatus.ACTIVE]: [use, edit, archive, remove],
      [SetStatus.ARCHIVED]: [edit, restore, remove],
      [SetStatus.DELETED]: [edit, restore, archive],
    }[set.setStatus];
    props.observableLightBox.actionMenu = {
      testID: "SET_ACTION_MENU",
      title: setStrings.action,
      items,
    };
    navigatorDelegate.showLightBox(ScreenName.LIGHT_BOX_ACTION_MENU_SCREEN, {});
  }
}
