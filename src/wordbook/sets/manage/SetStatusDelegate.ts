/*
 * Changes the status of sets through requests on the event bus, one set after another, and then
 * shows a snack bar that can undo it. A change notes the former statuses, saves the new ones and
 * moves the selection if the current set is put away; undoing sends the noted statuses through the
 * same saving method. Deleting the words of sets is a path of its own, which starts with a
 * question. A failed request on either path ends in the save-failed dialog.
 */
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { toFailure } from "@/core/actions/toFailure";
import { ScreenName } from "@/core/enums/ScreenName";
import { SetStatus } from "@/core/enums/SetStatus";
import { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import { formatString } from "@/core/strings/formatString";
import { joinTexts } from "@/core/strings/joinTexts";
import { nameSet } from "@/core/strings/nameLanguage";
import { strings } from "@/core/strings/strings";
import type { ObservableSet } from "@/state/set/ObservableSet";
import type { ScreenTools } from "@/ui-framework/containers/OpenScreen";
import { showSnackBar } from "@/ui-framework/messages/messages";
import { RootScreenDelegate } from "@/ui-framework/root/RootScreenDelegate";
import { setStrings } from "../setStrings";

/**
 * Keys into setStrings by new status and number of sets: archiving three sets takes areArchived,
 * archiving one takes isArchived.
 */
const DONE = {
  [SetStatus.ACTIVE]: { one: "isActive", several: "areActive" },
  [SetStatus.ARCHIVED]: { one: "isArchived", several: "areArchived" },
  [SetStatus.DELETED]: { one: "isDeleted", several: "areDeleted" },
} as const;

const listNames = (sets: readonly ObservableSet[]) => joinTexts(sets.map(nameSet));

/** Archives, deletes and restores sets at once, and offers to undo it. */
export class SetStatusDelegate {
  constructor(private readonly screen: ScreenTools) {}

  async change(chosen: readonly ObservableSet[], setStatus: SetStatus): Promise<void> {
    const { dialogDelegate, rootStore } = this.screen;
    // Read before the first await, so that undoing still knows which set was current when the
    // change began, whatever has been selected since.
    const { currentSetId } = rootStore.setStore;
    // Must be noted before saveAll() runs, as the sets may carry the new status afterwards. Each
    // set keeps its own entry, so a mixed choice goes back to mixed statuses.
    const earlier = new Map(chosen.map((set) => [set, set.setStatus]));
    // Holds the saved sets alone. If the second of three fails, only the first is here, and the
    // selection and the message below deal with that one.
    const sets = await this.saveAll(new Map(chosen.map((set) => [set, setStatus])));
    if (sets.length === 0) return;
    // Making sets active doesn't take the current one away, so the selection is left alone then.
    const isLeaving = setStatus !== SetStatus.ACTIVE && sets.some(({ setId }) => setId === currentSetId);
    // selectOther() also publishes the new selection, so it must run only when the current set is
    // leaving.
    if (isLeaving && !this.selectOther(sets)) {
      // The tabs can't do without a set.
      dialogDelegate.dismiss(() =>
        new RootScreenDelegate(rootStore.themeStore).setRootToSingleScreen(
          ScreenName.CREATE_FIRST_SET_SCREEN,
        ),
      );
      // No snack bar follows on this way, and so no undo.
      return;
    }
    showSnackBar({
      text: formatString(setStrings[DONE[setStatus][sets.length > 1 ? "several" : "one"]], listNames(sets)),
      actionText: strings.undo,
      onAction: async () => {
        // Sends the former status of all the chosen sets, including those that the change did not
        // reach.
        const restored = await this.saveAll(earlier);
        // The former set is selected again only once its own status has been restored.
        if (isLeaving && currentSetId && restored.some(({ setId }) => setId === currentSetId))
          this.select(currentSetId);
      },
    });
  }

  /** A deleted set stays, so that other devices learn of it. What is left to delete are its words. */
  confirmDeleteWords(sets: readonly ObservableSet[], onConfirm: () => void): void {
    this.screen.dialogDelegate.confirm({
      message: formatString(setStrings.confirmDeleteWords, listNames(sets)),
      answer: strings.deleteAll,
      isDestructive: true,
      // The caller's callback runs before the first request and doesn't wait for the words. The
      // promise can be dropped because deleteWords() catches failed requests itself.
      onConfirm: () => {
        onConfirm();
        void this.deleteWords(sets);
      },
    });
  }

  select(setId: string): void {
    this.screen.eventBus.publish(createAction(ActionType.SET__SELECT, { setId }));
  }

  private async deleteWords(sets: readonly ObservableSet[]): Promise<void> {
    const { ACTIVE, ARCHIVED, IGNORED, DELETED } = VocabularyStatus;
    let count = 0;
    try {
      // One request for each set and status, each awaited before the next: two sets make six
      // requests. Words that are deleted already are not asked for, so they don't add to the
      // count.
      for (const { setId } of sets)
        for (const vocabularyStatus of [ACTIVE, ARCHIVED, IGNORED]) {
          const { totalCount } = await this.screen.eventBus.request(
            ActionType.VOCABULARY__BULK_EDIT,
            {
              filterCondition: { filterBy: "VocabularyStatus", setId, vocabularyStatus },
              edit: { type: "changeStatus", newVocabularyStatus: DELETED },
            },
            { outlivesScreen: true },
          );
          count += totalCount;
        }
    } catch (caught) {
      this.screen.dialogDelegate.showSaveFailedDialog(toFailure(caught));
      // Leaves out the message with the count. Nothing here takes back the requests that went
      // through before the failure.
      return;
    }
    showSnackBar({ text: formatString(setStrings.wordsDeleted, count) });
  }

  private selectOther(sets: readonly ObservableSet[]): boolean {
    // The sets are left out by id, so the choice doesn't depend on whether the store still lists
    // them as active.
    const left = new Set(sets.map(({ setId }) => setId));
    // Takes the first by name: of French and Chinese it is Chinese. With none left, other is
    // undefined and the caller learns of it by false.
    const [other] = [...this.screen.rootStore.setStore.existingActiveSetList.values()]
      .filter(({ setId }) => !left.has(setId))
      .sort((a, b) => a.setName.localeCompare(b.setName));
    if (other) this.select(other.setId);
    return other !== undefined;
  }

  /** Gives those that have got their status. It stops at the first failure, and shows it. */
  private async saveAll(statuses: ReadonlyMap<ObservableSet, SetStatus>): Promise<ObservableSet[]> {
    const saved: ObservableSet[] = [];
    try {
      for (const [set, setStatus] of statuses) {
        // The offer to undo stays when its screen is left.
        await this.screen.eventBus.request(
          ActionType.SET__EDIT,
          { set: { setId: set.setId, setStatus } },
          { outlivesScreen: true },
        );
        // Reached only after the request has succeeded, so a set that failed is never reported as
        // saved.
        saved.push(set);
      }
    } catch (caught) {
      this.screen.dialogDelegate.showSaveFailedDialog(toFailure(caught));
    }
    return saved;
  }
}
