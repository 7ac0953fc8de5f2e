/*
 * Builds the menu of actions for a single set and shows it. The status of the set decides which
 * actions appear and in what order. Status changes and the choice of the current set go to the
 * SetStatusDelegate passed in, while editing opens a screen of its own.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { SetStatus } from "@/core/enums/SetStatus";
import { nameSet } from "@/core/strings/nameLanguage";
import { strings } from "@/core/strings/strings";
import type { ObservableSet } from "@/state/set/ObservableSet";
import type { ScreenTools } from "@/ui-framework/containers/OpenScreen";
import { setStrings } from "../setStrings";
import type { SetStatusDelegate } from "./SetStatusDelegate";

/** What can be done with one set. */
export class SetActionMenuDelegate {
  constructor(
    private readonly screen: ScreenTools,
    private readonly setStatusDelegate: SetStatusDelegate,
  ) {}

  show(set: ObservableSet): void {
    const { navigatorDelegate } = this.screen;
    // Returns a handler rather than running the change, so that nothing happens until the item is
    // pressed. The set is wrapped in an array because change also serves several sets at once.
    const changeTo = (setStatus: SetStatus) => () => this.setStatusDelegate.change([set], setStatus);
    const use = {
      testID: "USE_THIS_SET_BTN",
      icon: "check-circle",
      text: setStrings.useThisSet,
      onPress: () => this.setStatusDelegate.select(set.setId),
    } as const;
    const edit = {
      testID: "EDIT_BTN",
      icon: "edit-2",
      text: setStrings.edit,
      // Hands over the set object itself, against which the edit screen compares what is typed.
      onPress: () => navigatorDelegate.push(ScreenName.EDIT_SET_SCREEN, { originalSet: set }),
    } as const;
    const restore = {
      testID: "RESTORE_BTN",
      icon: "rotate-ccw",
      text: strings.Restore,
      onPress: changeTo(SetStatus.ACTIVE),
    } as const;
    const archive = {
      testID: "ARCHIVE_BTN",
      icon: "archive",
      text: strings.archive,
      onPress: changeTo(SetStatus.ARCHIVED),
    } as const;
    const remove = {
      testID: "DELETE_BTN",
      icon: "trash-2",
      text: strings.delete,
      textColor: "red",
      onPress: changeTo(SetStatus.DELETED),
    } as const;
    // Leaves out the move to the status that the set already has: an archived one gets edit,
    // restore and remove, but no archive. Only an active set can be put to use. A new status needs
    // an entry here, or items would be undefined.
    const items = {
      [SetStatus.ACTIVE]: [use, edit, archive, remove],
      [SetStatus.ARCHIVED]: [edit, restore, remove],
      [SetStatus.DELETED]: [edit, restore, archive],
    }[set.setStatus];
    navigatorDelegate.showActionMenu({
      testID: "SET_ACTION_MENU",
      title: setStrings.action,
      desc: nameSet(set),
      items,
    });
  }
}
