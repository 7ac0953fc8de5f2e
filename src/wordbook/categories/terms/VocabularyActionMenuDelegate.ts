/*
 * Builds the action menu of one term and carries out what is picked in it. The term's status
 * selects a row of items, which are turned into menu records; clips lose the ones for editing and
 * moving. Status changes and moves to another word book end in one request over the event bus,
 * whose failure is shown to the learner and whose success may run a follow-up. No menu is kept: it
 * is built anew from the term whenever it is shown.
 */
import { ActionType } from "@/core/actions/ActionType";
import { baseConstants } from "@/core/config/baseConstants";
import { ScreenName } from "@/core/enums/ScreenName";
import { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import { strings } from "@/core/strings/strings";
import type { VocabularyChange } from "@/database/models/writeTerms";
import type { ObservableVocabulary } from "@/state/terms/ObservableVocabulary";
import { readVideoFacts } from "@/state/video/readVideoFacts";
import type { ScreenTools } from "@/ui-framework/containers/OpenScreen";
import type { ActionMenuItemRecord } from "@/ui-framework/dialogs/records/ActionMenuItemRecord";
import { showSnackBar } from "@/ui-framework/messages/messages";
import { categoryStrings } from "../categoryStrings";
import { showFailure } from "../menus/showFailure";
import type { VocabularySelectionDelegate } from "./VocabularySelectionDelegate";

const { ACTIVE, ARCHIVED, DELETED, IGNORED, STARED } = VocabularyStatus;

type Item = "edit" | "categorize" | VocabularyStatus;

/** What is offered for a term, by its status. */
const ITEMS: Readonly<Record<VocabularyStatus, readonly Item[]>> = {
  [ACTIVE]: ["edit", "categorize", STARED, IGNORED, ARCHIVED, DELETED],
  [ARCHIVED]: ["edit", ACTIVE, "categorize", STARED, IGNORED, DELETED],
  [DELETED]: ["edit", ACTIVE, "categorize", STARED, ARCHIVED, IGNORED],
  [IGNORED]: ["edit", ACTIVE, "categorize", STARED, ARCHIVED, DELETED],
  [STARED]: ["edit", ACTIVE, "categorize", ARCHIVED, DELETED],
};

/**
 * Restoring a term and taking away its star are the same change to ACTIVE; only the text differs,
 * by the term's present status.
 */
const getStatusItem = (status: VocabularyStatus, isStarred: boolean) =>
  ({
    [ACTIVE]: {
      testID: "RESTORE_BTN",
      text: isStarred ? categoryStrings.unstar : categoryStrings.restore,
      icon: "rotate-ccw",
    },
    [STARED]: { testID: "STAR_BTN", text: strings.starCard, icon: "star" },
    [IGNORED]: { testID: "IGNORE_BTN", text: strings.ignoreCard, icon: "eye-off" },
    [ARCHIVED]: { testID: "ARCHIVE_BTN", text: strings.ArchiveCard, icon: "archive" },
    [DELETED]: { testID: "DELETE_BTN", text: strings.deleteCard, icon: "trash", textColor: "red" },
  })[status] as Omit<ActionMenuItemRecord, "onPress">;

const getDoneText = (status: VocabularyStatus) =>
  ({
    [ACTIVE]: strings.active,
    [STARED]: strings.stared,
    [IGNORED]: categoryStrings.ignored,
    [ARCHIVED]: strings.archived,
    [DELETED]: strings.deleted,
  })[status];

interface ShownTerm {
  isClip?: boolean;
  /** For screens that show nothing but this term. */
  onDeleted?(): void;
  /**
   * Placed where the edit item stands, even for a clip, which has no edit item itself.
   */
  otherEditors?: readonly ActionMenuItemRecord[];
}

/** The menu of a single term. */
export class VocabularyActionMenuDelegate {
  constructor(
    private readonly screen: ScreenTools,
    /** Only of lists. */
    private readonly selectionDelegate?: VocabularySelectionDelegate,
  ) {}

  readonly show = (vocabulary: ObservableVocabulary, shown: ShownTerm = {}): void => {
    const { isClip = false, otherEditors = [] } = shown;
    const { vocabularyId, vocabularyStatus } = vocabulary;
    const { selectionDelegate, screen } = this;
    // A name may give no record, one or several, hence flatMap. An active clip without other
    // editors gets four: star, ignore, archive and delete.
    const items = ITEMS[vocabularyStatus].flatMap((item) => [
      ...this.createItem(item, vocabulary, shown),
      ...(item === "edit" ? otherEditors : []),
    ]);
    // Selecting needs a list, so the item comes first there and is absent elsewhere.
    if (selectionDelegate)
      items.unshift({
        testID: "TOGGLE_SELECT_BTN",
        text: strings.selectCard,
        icon: "check-square",
        onPress: () => selectionDelegate.toggleSelection(vocabularyId),
      });
    screen.navigatorDelegate.showActionMenu({
      testID: "VOCABULARY_ACTION_MENU",
      title: isClip ? strings.clipOptions : strings.wordCardSettings,
      // The term of a clip is only its id.
      desc: isClip ? readVideoFacts(vocabulary.vocabularyText).title : vocabulary.vocabularyTerm,
      items,
    });
  };

  /** Says what was done only once it is, and how to undo it. */
  changeStatus(
    {
      vocabularyId,
      vocabularyStatus: former,
    }: Pick<ObservableVocabulary, "vocabularyId" | "vocabularyStatus">,
    vocabularyStatus: VocabularyStatus,
    onDone?: () => void,
  ): void {
    // The former status is taken before the request, so undo restores it even after the term has
    // changed: a starred term that was archived goes back to STARED. Undo passes no follow-up, so
    // its success shows no second message.
    const undo = () => this.edit(ActionType.VOCABULARY__EDIT, { vocabularyId, vocabularyStatus: former });
    this.edit(ActionType.VOCABULARY__EDIT, { vocabularyId, vocabularyStatus }, () => {
      showSnackBar({ text: getDoneText(vocabularyStatus), actionText: strings.undo, onAction: undo });
      onDone?.();
    });
  }

  private createItem(
    item: Item,
    vocabulary: ObservableVocabulary,
    { isClip, onDeleted }: ShownTerm,
  ): ActionMenuItemRecord[] {
    if (item === "edit")
      return isClip
        ? []
        : [
            {
              testID: "EDIT_BTN",
              text: strings.editCard,
              icon: "edit-2",
              onPress: () =>
                this.screen.navigatorDelegate.push(ScreenName.EDIT_TERM_SCREEN, {
                  originalVocabulary: vocabulary.toRaw(),
                }),
            },
          ];
    if (item === "categorize")
      return isClip
        ? []
        : [
            {
              testID: "CATEGORIZE_BTN",
              text: strings.MoveCard,
              icon: "move",
              onPress: () => this.showWordBook(vocabulary),
            },
          ];
    // What is neither "edit" nor "categorize" is a status, so the item itself is the new status to
    // send.
    return [
      {
        ...getStatusItem(item, vocabulary.vocabularyStatus === STARED),
        // Only a deletion passes on onDeleted; archiving must not tell a screen that its term is
        // gone.
        onPress: () => this.changeStatus(vocabulary, item, item === DELETED ? onDeleted : undefined),
      },
    ];
  }

  /**
   * Both a missing and an empty word book name fall back to the default one. The edit and the way
   * to a new word book are handed over as callbacks of closing the box, and an empty image is sent
   * as null.
   */
  private showWordBook(vocabulary: ObservableVocabulary): void {
    const { navigatorDelegate } = this.screen;
    const { vocabularyId, category } = vocabulary;
    navigatorDelegate.showLightBox(ScreenName.WORD_BOOK_SELECT_CONTAINER, {
      selectedCategoryName: category?.categoryName || baseConstants.defaultCategoryName,
      selectCategory: (categoryName, image) =>
        navigatorDelegate.dismissLightBox(() =>
          this.edit(ActionType.VOCABULARY__EDIT_CATEGORY, {
            vocabularyId,
            category: { categoryName, categoryImage: image || null },
          }),
        ),
      createCategory: () => navigatorDelegate.dismissLightBox(() => this.showCreateWordbookMenu(vocabulary)),
    });
  }

  /**
   * When the new word book is finished, the choice opens again for the same term; creating one
   * does not move the term by itself.
   */
  private showCreateWordbookMenu(vocabulary: ObservableVocabulary): void {
    this.screen.navigatorDelegate.push(ScreenName.ADD_WORDBOOK_CONTAINER, {
      finishCreateCategory: () => this.showWordBook(vocabulary),
    });
  }

  /**
   * A failed request ends here in a message, so callers need not await it. The follow-up runs only
   * after success, and stands outside the try so that an error of its own is not shown as a failed
   * edit.
   */
  private async edit(
    request: ActionType.VOCABULARY__EDIT | ActionType.VOCABULARY__EDIT_CATEGORY,
    vocabulary: VocabularyChange,
    onDone?: () => void,
  ): Promise<void> {
    try {
      await this.screen.eventBus.request(request, { vocabulary });
    } catch (caught) {
      showFailure(caught);
      return;
    }
    onDone?.();
  }
}
