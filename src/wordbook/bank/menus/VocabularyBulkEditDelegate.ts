/*
 * Sends one edit to many terms and shows in a snack bar how it went. The terms are named either by
 * filter conditions, which the receiver resolves, or by a list of ids that the caller already
 * holds. Both ways, and the undo, run inside the same wrapper, which shows a waiting notice if the
 * work takes long, turns a throw into a failure message and resolves to whether it succeeded. The
 * statuses from before the change travel with the report, because the undo action sends exactly
 * those back.
 */
import { ActionType } from "@/core/actions/ActionType";
import { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import type { EventBus } from "@/core/events/EventBus";
import { formatNumber } from "@/core/strings/formatNumber";
import { formatString } from "@/core/strings/formatString";
import { strings } from "@/core/strings/strings";
import type { VocabularyChange } from "@/database/models/writeTerms";
import { delegateStrings } from "@/ui-framework/delegates/delegateStrings";
import { showSnackBar } from "@/ui-framework/messages/messages";
import type { BulkEdit } from "../../sagas/BulkEditor";
import type { FilterCondition } from "../../sagas/selectByCondition";
import { bankStrings } from "../bankStrings";
import { showFailure } from "./showFailure";

/**
 * Holds the status from before an edit, so the same pairs can be sent back as they are to undo it.
 */
export interface TermStatus {
  vocabularyId: string;
  vocabularyStatus: VocabularyStatus;
}

/** Most changes are done before anybody could read that they are under way. */
const PATIENCE = 300;

const { ARCHIVED, DELETED, IGNORED } = VocabularyStatus;

type Kind = "words" | "clips" | "emptyBooks";
/**
 * Only the restored text is required, because it is the fallback for a lookup that finds nothing.
 */
type Texts = { restored: string } & Partial<Record<VocabularyStatus | BulkEdit["type"], string>>;

/** Each with a place for the number. */
const getDoneTexts = (): Record<Kind, Texts> => ({
  words: {
    moveToSet: strings.Moving_terms_successfully,
    recategorize: strings.Categorizing_terms_successfully,
    [ARCHIVED]: strings.Archived_terms_successfully,
    [IGNORED]: strings.Ignored_terms_successfully,
    [DELETED]: bankStrings.termsDeleted,
    restored: bankStrings.termsRestored,
  },
  clips: {
    moveToSet: bankStrings.clipsMoved,
    [ARCHIVED]: bankStrings.clipsArchived,
    [IGNORED]: bankStrings.clipsIgnored,
    [DELETED]: bankStrings.clipsDeleted,
    restored: bankStrings.clipsRestored,
  },
  emptyBooks: {
    [ARCHIVED]: bankStrings.booksArchived,
    [IGNORED]: bankStrings.booksIgnored,
    [DELETED]: bankStrings.booksDeleted,
    restored: bankStrings.booksRestored,
  },
});

/**
 * The count need not equal the number of former statuses: for a bulk edit it is the sum of the
 * totals in the replies.
 */
interface Done {
  edit: BulkEdit;
  of: Kind;
  count: number;
  formerStatuses: readonly TermStatus[];
}

/**
 * Looks the text up by the new status, or by the edit type if the status stays. ACTIVE has no
 * entry, so setting 5 words to ACTIVE gives the restored text with 5.
 */
function getDoneText({ edit, of, count }: Done): string {
  const texts = getDoneTexts()[of];
  const text = texts[edit.type === "changeStatus" ? edit.newVocabularyStatus : edit.type];
  return formatString(text ?? texts.restored, formatNumber(count));
}

/**
 * Spreading false adds no key, so a change carries just the field that the edit touches. For
 * moveToSet the entries hold nothing but ids; the target set travels separately as pairs.
 */
function toChanges(terms: readonly TermStatus[], edit: BulkEdit): VocabularyChange[] {
  const change = {
    ...(edit.type === "changeStatus" && { vocabularyStatus: edit.newVocabularyStatus }),
    ...(edit.type === "recategorize" && {
      category: { categoryName: edit.newCategoryName, categoryImage: edit.newCategoryImage ?? null },
    }),
  };
  return terms.map(({ vocabularyId }) => ({ vocabularyId, ...change }));
}

/** Changes many terms at once and says how it went, with a way to undo it where there is one. */
export class VocabularyBulkEditDelegate {
  constructor(private readonly eventBus: EventBus) {}

  /** All terms that meet one of the conditions. Tells whether it was done. */
  bulkEdit(
    filterConditions: readonly FilterCondition[],
    edit: BulkEdit,
    isClipbank = false,
  ): Promise<boolean> {
    return this.run(async () => {
      // The requests run side by side, one for each condition. If one rejects, nothing is reported
      // as done, though the others are not called off.
      const results = await Promise.all(
        filterConditions.map((filterCondition) =>
          this.eventBus.request(ActionType.VOCABULARY__BULK_EDIT, { filterCondition, edit }),
        ),
      );
      // Two clip books with totals of 3 and 5 are reported once, as 8.
      const count = results.reduce((sum, { totalCount }) => sum + totalCount, 0);
      const formerStatuses = results.flatMap((result) => result.formerStatuses);
      // What has changed beside the words are the word books themselves.
      if (count === 0 && formerStatuses.length > 0)
        this.report({ edit, of: "emptyBooks", count: formerStatuses.length, formerStatuses });
      else this.report({ edit, of: isClipbank ? "clips" : "words", count, formerStatuses });
    });
  }

  /** These terms, given with the status that they have now. */
  editTerms(terms: readonly TermStatus[], edit: BulkEdit, isClipbank = false): Promise<boolean> {
    // Terms that already have the new status are dropped, so they are neither counted nor touched
    // by the undo: archiving three terms of which one is archived reports 2. Other edits keep the
    // whole list.
    const changed = terms.filter(
      ({ vocabularyStatus }) => edit.type !== "changeStatus" || vocabularyStatus !== edit.newVocabularyStatus,
    );
    const vocabularyIdSetIdPairs =
      edit.type === "moveToSet"
        ? changed.map(({ vocabularyId }) => [vocabularyId, edit.newSetId] as const)
        : undefined;
    return this.run(async () => {
      await this.eventBus.request(ActionType.VOCABULARY__EDIT_MULTIPLE, {
        vocabularyList: toChanges(changed, edit),
        vocabularyIdSetIdPairs,
      });
      const of = isClipbank ? "clips" : "words";
      // These are the caller's own objects, not copies, so they must still hold the old status
      // when the learner taps undo.
      this.report({ edit, of, count: changed.length, formerStatuses: changed });
    });
  }

  /**
   * Reports nothing on success, so an undo offers no undo of its own; a failure is still shown by
   * the wrapper.
   */
  private undo(formerStatuses: readonly TermStatus[]): Promise<boolean> {
    return this.run(async () => {
      // The snack bar stays when its screen is left.
      await this.eventBus.request(
        ActionType.VOCABULARY__EDIT_MULTIPLE,
        { vocabularyList: formerStatuses },
        { outlivesScreen: true },
      );
    });
  }

  private async run(change: () => Promise<void>): Promise<boolean> {
    const timer = setTimeout(showSnackBar, PATIENCE, { text: delegateStrings.saving });
    try {
      await change();
      return true;
    } catch (caught) {
      showFailure(caught);
      return false;
    } finally {
      // Runs on success and on failure alike, so a late waiting notice cannot cover the result.
      clearTimeout(timer);
    }
  }

  private report(done: Done): void {
    const { edit, formerStatuses } = done;
    // Former statuses can bring back a status but not a former set or category, so moves and
    // recategorizing get no undo.
    const canUndo = edit.type === "changeStatus" && formerStatuses.length > 0;
    showSnackBar({
      text: getDoneText(done),
      ...(canUndo && { actionText: strings.undo, onAction: () => this.undo(formerStatuses) }),
    });
  }
}
