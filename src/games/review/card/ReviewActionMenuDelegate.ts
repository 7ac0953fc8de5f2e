/*
 * Opens the menu of a card: first the actions the caller passes in, then the statuses its term can
 * move to from the present one. Choosing a status publishes the edit on the event bus and changes
 * the observable term too, so views that watch it follow at once.
 */
import { runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import { strings } from "@/core/strings/strings";
import type { ObservableVocabulary } from "@/state/terms/ObservableVocabulary";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import type { ActionMenuItemRecord } from "@/ui-framework/dialogs/records/ActionMenuItemRecord";
import { reviewStrings } from "../reviewStrings";

const { ACTIVE, STARED, ARCHIVED, DELETED } = VocabularyStatus;

/**
 * For each status, the ones offered from it, in menu order. STARED is never a target: a starred
 * term that is archived and then restored comes back as ACTIVE.
 */
const waysOn: Partial<Record<VocabularyStatus, readonly (keyof typeof items)[]>> = {
  [ACTIVE]: [ARCHIVED, DELETED],
  [STARED]: [ARCHIVED, DELETED],
  [ARCHIVED]: [ACTIVE, DELETED],
  [DELETED]: [ACTIVE, ARCHIVED],
};

/**
 * Texts are functions, so they are looked up when a menu is built and not when the module loads.
 */
const items = {
  [ARCHIVED]: { testID: "ARCHIVE_BTN", icon: "archive", getText: () => strings.ArchiveCard },
  [ACTIVE]: { testID: "RESTORE_BTN", icon: "rotate-ccw", getText: () => strings.Restore },
  [DELETED]: { testID: "DELETE_BTN", icon: "trash-2", getText: () => strings.delete, textColor: "red" },
} as const;

interface Menu {
  vocabulary: ObservableVocabulary;
  /** The card asks for its term. */
  isSecret: boolean;
  /** What the card has no buttons for. */
  actions: readonly ActionMenuItemRecord[];
}

/** Puts the term of a card away, or takes it back. */
export class ReviewActionMenuDelegate {
  constructor(private readonly screen: Pick<OpenScreen, "eventBus" | "navigatorDelegate">) {}

  show({ vocabulary, isSecret, actions }: Menu): void {
    // A status without an entry adds nothing, and the menu then has just the passed actions.
    const statuses = waysOn[vocabulary.vocabularyStatus as VocabularyStatus] ?? [];
    this.screen.navigatorDelegate.showActionMenu({
      testID: "REVIEW_ACTION_MENU",
      title: reviewStrings.action,
      desc: isSecret ? undefined : vocabulary.vocabularyTerm,
      items: [...actions, ...statuses.map((status) => this.createItem(vocabulary, status))],
    });
  }

  private createItem(
    vocabulary: ObservableVocabulary,
    vocabularyStatus: keyof typeof items,
  ): ActionMenuItemRecord {
    // Takes `getText` out, so that only fields of a menu item are spread into the record.
    const { getText, ...item } = items[vocabularyStatus];
    const { vocabularyId } = vocabulary;
    return {
      ...item,
      text: getText(),
      // Bound to the term the menu was opened for, even if another card has come into view since.
      onPress: () => {
        const change = { vocabulary: { vocabularyId, vocabularyStatus }, setId: undefined };
        this.screen.eventBus.publish(createAction(ActionType.VOCABULARY__EDIT, change));
        runInAction(() => {
          vocabulary.vocabularyStatus = vocabularyStatus;
        });
      },
    };
  }
}
