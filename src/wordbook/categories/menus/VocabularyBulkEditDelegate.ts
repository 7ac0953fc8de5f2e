/*
 * Sends one edit for many terms over the event bus and tells the outcome in a snack bar. Terms are
 * chosen by conditions or by ids, and both ways work inside run, which shows a saving text when it
 * takes long and turns an error into a message and false. After success, report words the result
 * by kind and number and offers an undo where former states came back. The delegate keeps nothing
 * between calls: what an undo needs travels in Done.
 */
import { ActionType } from "@/core/actions/ActionType";
import { baseConstants } from "@/core/config/baseConstants";
import { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import type { EventBus } from "@/core/events/EventBus";
import { formatNumber } from "@/core/strings/formatNumber";
import { formatString } from "@/core/strings/formatString";
import { strings } from "@/core/strings/strings";
import type { VocabularyState } from "@/database/models/VocabularyModel";
import { delegateStrings } from "@/ui-framework/delegates/delegateStrings";
import { showSnackBar } from "@/ui-framework/messages/messages";
import type { BulkEdit } from "../../sagas/BulkEditor";
import type { FilterCondition } from "../../sagas/selectByCondition";
import { categoryStrings } from "../categoryStrings";
import { showFailure } from "./showFailure";

export interface TermStatus {
  vocabularyId: string;
  vocabularyStatus: VocabularyStatus;
}

/** Most changes are done before anybody could read that they are under way. */
const PATIENCE = 300;

const { ARCHIVED, DELETED, IGNORED } = VocabularyStatus;

/**
 * With emptyBooks the number counts books, as the edit met no terms in them.
 */
type Kind = "words" | "clips" | "emptyBooks";
type Texts = { restored: string } & Partial<Record<VocabularyStatus | BulkEdit["type"], string>>;

/** Each with a place for the number. */
const getDoneTexts = (): Record<Kind, Texts> => ({
  words: {
    moveToSet: strings.Moving_terms_successfully,
    recategorize: strings.Categorizing_terms_successfully,
    [ARCHIVED]: strings.Archived_terms_successfully,
    [IGNORED]: strings.Ignored_terms_successfully,
    [DELETED]: categoryStrings.termsDeleted,
    restored: categoryStrings.termsRestored,
  },
  clips: {
    moveToSet: categoryStrings.clipsMoved,
    [ARCHIVED]: categoryStrings.clipsArchived,
    [IGNORED]: categoryStrings.clipsIgnored,
    [DELETED]: categoryStrings.clipsDeleted,
    restored: categoryStrings.clipsRestored,
  },
  emptyBooks: {
    [ARCHIVED]: categoryStrings.booksArchived,
    [IGNORED]: categoryStrings.booksIgnored,
    [DELETED]: categoryStrings.booksDeleted,
    restored: categoryStrings.booksRestored,
  },
});

interface Done {
  /**
   * Also decides what an undo sends back: after a change of status that is the status alone, so a
   * word that has moved to another book since then stays there.
   */
  edit: BulkEdit;
  of: Kind;
  count: number;
  formerStates: readonly VocabularyState[];
}

function getDoneText({ edit, of, count }: Done): string {
  const texts = getDoneTexts()[of];
  // A change of status is looked up by the new status, other edits by their type. ACTIVE has no
  // text of its own and so falls back to the restored one.
  const text = texts[edit.type === "changeStatus" ? edit.newVocabularyStatus : edit.type];
  return formatString(text ?? texts.restored, formatNumber(count));
}

/** Gives back what the edit has taken, and leaves alone what has changed since then. */
const createUndo = ({ type }: BulkEdit, formerStates: readonly VocabularyState[]) => ({
  vocabularyList: formerStates.map(({ vocabularyId, vocabularyStatus, categoryName, categoryImage }) => ({
    vocabularyId,
    ...(type === "changeStatus" && { vocabularyStatus }),
    ...(type === "recategorize" && {
      category: { categoryName: categoryName ?? baseConstants.defaultCategoryName, categoryImage },
    }),
  })),
  vocabularyIdSetIdPairs:
    type === "moveToSet"
      ? formerStates.map(({ vocabularyId, setId }) => [vocabularyId, setId] as const)
      : undefined,
});

/** Changes many terms at once and says how it went, with a way to undo it. */
export class VocabularyBulkEditDelegate {
  constructor(private readonly eventBus: EventBus) {}

  /** All terms that meet one of the conditions. Tells whether it was done. */
  bulkEdit(
    filterConditions: readonly FilterCondition[],
    edit: BulkEdit,
    isClipBank: boolean,
  ): Promise<boolean> {
    return this.run(async () => {
      // The requests run side by side. If one is rejected, run shows the failure and no result is
      // reported.
      const results = await Promise.all(
        filterConditions.map((filterCondition) =>
          this.eventBus.request(ActionType.VOCABULARY__BULK_EDIT, { filterCondition, edit }),
        ),
      );
      // Two clip books with 2 and 1 changed clips give 3.
      const count = results.reduce((sum, { totalCount }) => sum + totalCount, 0);
      // Joined into one list, so that a single undo covers all the conditions. For one empty word
      // book the count is 0 while one former state comes back, and the text then tells of 1 word
      // book.
      const formerStates = results.flatMap((result) => result.formerStates);
      // What has changed beside the words are the word books themselves.
      if (count === 0 && formerStates.length > 0)
        this.report({ edit, of: "emptyBooks", count: formerStates.length, formerStates });
      else this.report({ edit, of: isClipBank ? "clips" : "words", count, formerStates });
    });
  }

  /** These terms alone. */
  editTerms(terms: readonly TermStatus[], edit: BulkEdit, isClipBank: boolean): Promise<boolean> {
    const vocabularyIds = terms.map(({ vocabularyId }) => vocabularyId);
    return this.run(async () => {
      const { totalCount: count, formerStates } = await this.eventBus.request(
        ActionType.VOCABULARY__BULK_EDIT,
        { vocabularyIds, edit },
      );
      this.report({ edit, of: isClipBank ? "clips" : "words", count, formerStates });
    });
  }

  /**
   * Says nothing when it succeeds; run shows a failure.
   */
  private undo({ edit, formerStates }: Done): Promise<boolean> {
    return this.run(async () => {
      // The snack bar stays when its screen is left.
      await this.eventBus.request(ActionType.VOCABULARY__EDIT_MULTIPLE, createUndo(edit, formerStates), {
        outlivesScreen: true,
      });
    });
  }

  /**
   * Resolves after a failure too, so a caller has to look at the result to know whether the change
   * was made.
   */
  private async run(change: () => Promise<void>): Promise<boolean> {
    // A change that takes 120 ms shows no saving text; one that takes 2 seconds shows it after 300
    // ms.
    const timer = setTimeout(showSnackBar, PATIENCE, { text: delegateStrings.saving });
    try {
      await change();
      return true;
    } catch (caught) {
      showFailure(caught);
      return false;
    } finally {
      // Needed after success as well: otherwise the saving text would still come up at 300 ms,
      // after the result of a quicker change.
      clearTimeout(timer);
    }
  }

  private report(done: Done): void {
    // Without former states there is nothing to send back, so the snack bar gets no button.
    const canUndo = done.formerStates.length > 0;
    showSnackBar({
      text: getDoneText(done),
      ...(canUndo && { actionText: strings.undo, onAction: () => this.undo(done) }),
    });
  }
}
