/*
 * Works out which sets the management screen shows and which of them are chosen. Both lists are
 * computed from the shared store and the selected status, so a set whose status changes leaves or
 * joins the list by itself.
 */
import { computed, observable } from "mobx";
import { SetStatus } from "@/core/enums/SetStatus";
import { SetType } from "@/core/enums/SetType";
import type { ObservableSet } from "@/state/set/ObservableSet";
import type { ObservableSetStore } from "@/state/set/ObservableSetStore";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";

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
   * Looks only at the sets now listed: a chosen set that moves to another status no longer counts,
   * even if its own flag is still on.
   */
  @computed get selectedSetIds(): string[] {
    return this.setList.filter(({ isSelected }) => isSelected.get()).map(({ setId }) => setId);
  }
}
