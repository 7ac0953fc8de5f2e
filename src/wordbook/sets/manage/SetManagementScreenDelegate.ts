/*
 * Holds the state of the management screen and turns taps into changes of it. The chosen flags sit
 * on the sets in the shared store, while the tab and the selection mode sit in the model. Bulk
 * actions collect the chosen sets from the listed ones and pass them to one SetStatusDelegate,
 * which the menu of a single set uses too.
 */
import { action, computed, observable } from "mobx";
import { ScreenName } from "@/core/enums/ScreenName";
import { SetStatus } from "@/core/enums/SetStatus";
import { SetType } from "@/core/enums/SetType";
import type { ObservableSet } from "@/state/set/ObservableSet";
import type { ObservableSetStore } from "@/state/set/ObservableSetStore";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { SetActionMenuDelegate } from "./SetActionMenuDelegate";
import { SetStatusDelegate } from "./SetStatusDelegate";

export class ObservableSetManagementScreen extends ObservableScreen {
  @observable accessor selectedSetStatus = SetStatus.ACTIVE;
  /** The learner is choosing several sets. */
  @observable accessor isSelectionModeOn = false;

  constructor(private readonly setStore: ObservableSetStore) {
    super();
  }

  /** The store knows every set, and hears of every change. */
  @computed get setList(): ObservableSet[] {
    return [...this.setStore.sets.values()].filter(
      ({ setType, setStatus }) => setType === SetType.LANGUAGE && setStatus === this.selectedSetStatus,
    );
  }

  /**
   * Limited to the listed tab, as it starts from setList and not from the whole store.
   */
  @computed get selectedSetIds(): string[] {
    return this.setList.filter(({ isSelected }) => isSelected.get()).map(({ setId }) => setId);
  }
}

export class SetManagementScreenDelegate {
  private readonly model: ObservableSetManagementScreen;
  private readonly setStatusDelegate: SetStatusDelegate;

  constructor(private readonly screen: OpenScreen<object, ObservableSetManagementScreen>) {
    this.model = screen.observableScreen;
    this.setStatusDelegate = new SetStatusDelegate(screen);
  }

  /**
   * Clears first, because clearSelections walks the list of the tab still selected. The other way
   * round, the sets of the old tab would stay chosen. Nothing is fetched: setList is computed anew
   * from the store.
   */
  readonly selectAndFetchSets = action((setStatus: SetStatus): void => {
    this.clearSelections();
    this.model.selectedSetStatus = setStatus;
  });

  readonly showSetActionMenu = (set: ObservableSet): void =>
    new SetActionMenuDelegate(this.screen, this.setStatusDelegate).show(set);

  readonly addSet = (): void => this.screen.navigatorDelegate.push(ScreenName.ADD_SET_SCREEN);

  /** The first one chosen starts the choosing, and the last one taken back ends it. */
  readonly selectItem = action((set: ObservableSet): void => {
    set.toggleSelect();
    // A computed value is up to date even within an action, so this already counts the toggle.
    // Choosing two sets gives 1 and then 2, and taking both back gives 1 and then 0, which ends
    // the mode.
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
    // On the deleted tab the choice isn't cleared here. The clearing goes along as a callback,
    // together with the chosen sets.
    if (this.model.selectedSetStatus !== SetStatus.DELETED) this.changeSelected(SetStatus.DELETED);
    else this.setStatusDelegate.confirmDeleteWords(this.getSelected(), this.clearSelections);
  };

  private changeSelected(setStatus: SetStatus): void {
    // Collected before clearing, which empties selectedSetIds; afterwards there would be no sets
    // left to change.
    const sets = this.getSelected();
    this.clearSelections();
    this.setStatusDelegate.change(sets, setStatus);
  }

  private getSelected(): ObservableSet[] {
    const { setList, selectedSetIds } = this.model;
    return setList.filter(({ setId }) => selectedSetIds.includes(setId));
  }
}
