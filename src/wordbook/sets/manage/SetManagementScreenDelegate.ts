import { action } from "mobx";
import { ScreenName } from "@/core/enums/ScreenName";
import { SetStatus } from "@/core/enums/SetStatus";
import type { ObservableSet } from "@/state/set/ObservableSet";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import type { ObservableSetManagementScreen } from "./ObservableSetManagementScreen";
import type { SetActionMenuDelegate } from "./SetActionMenuDelegate";
import type { SetStatusDelegate } from "./SetStatusDelegate";

export class SetManagementScreenDelegate {
  constructor(
    private readonly model: ObservableSetManagementScreen,
    private readonly setActionMenuDelegate: SetActionMenuDelegate,
    private readonly setStatusDelegate: SetStatusDelegate,
    private readonly navigatorDelegate: NavigatorDelegate,
  ) {}

  readonly selectAndFetchSets = action((setStatus: SetStatus): void => {
    this.clearSelections();
    this.model.selectedSetStatus = setStatus;
  });

  readonly showSetActionMenu = (set: ObservableSet): void => this.setActionMenuDelegate.show(set);

  readonly addSet = (): void => this.navigatorDelegate.push(ScreenName.ADD_SET_SCREEN);

  /** The first one chosen starts the choosing, and the last one taken back ends it. */
  readonly selectItem = action((set: ObservableSet): void => {
    set.toggleSelect();
    this.model.isSelectionModeOn = this.model.selectedSetIds.length > 0;
  });

  readonly clearSelections = action((): void => {
    for (const set of this.model.setList) set.isSelected.set(false);
    this.model.isSelectionModeOn = false;
  });

  readonly clickLeftBulkAction = (): void =>
    this.changeSelected(
      this.model.selectedSetStatus === SetStatus.ACTIVE ? SetStatus.ARCHIVED : SetStatus.ACTIVE,
    );

  readonly clickRightBulkAction = (): void => {
    if (this.model.selectedSetStatus !== SetStatus.DELETED) this.changeSelected(SetStatus.DELETED);
    else this.setStatusDelegate.confirmDeleteWords(this.getSelected(), this.clearSelections);
  };

  private changeSelected(setStatus: SetStatus): void {
    const sets = this.getSelected();
    this.clearSelections();
    this.setStatusDelegate.change(sets, setStatus);
  }

  private getSelected(): ObservableSet[] {
    const { setList, selectedSetIds } = this.model;
    return setList.filter(({ setId }) => selectedSetIds.includes(setId));
  }
}
