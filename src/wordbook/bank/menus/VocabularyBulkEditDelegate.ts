import { ActionType } from "@/core/actions/ActionType";
import { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import type { EventBus } from "@/core/events/EventBus";
import { formatString } from "@/core/strings/formatString";
import { strings } from "@/core/strings/strings";
import type { VocabularyChange } from "@/database/models/writeTerms";
import { delegateStrings } from "@/ui-framework/delegates/delegateStrings";
import { showSnackBar } from "@/ui-framework/messages/messages";
import type { BulkEdit } from "../../sagas/BulkEditor";
import type { FilterCondition } from "../../sagas/selectByCondition";
import { bankStrings } from "../bankStrings";
import { showFailure } from "./showFailure";

export interface TermStatus {
  vocabularyId: string;
  vocabularyStatus: VocabularyStatus;
}

/** Most changes are done before anybody could read that they are under way. */
const PATIENCE = 300;

/** With a place for the number of terms. */
function getDoneText(edit: BulkEdit): string {
  if (edit.type === "moveToSet") return strings.Moving_terms_successfully;
  if (edit.type === "recategorize") return strings.Categorizing_terms_successfully;
  const texts: Partial<Record<VocabularyStatus, string>> = {
    [VocabularyStatus.ARCHIVED]: strings.Archived_terms_successfully,
    [VocabularyStatus.DELETED]: bankStrings.termsDeleted,
    [VocabularyStatus.IGNORED]: strings.Ignored_terms_successfully,
  };
  return texts[edit.newVocabularyStatus] ?? bankStrings.termsRestored;
}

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

  /** All terms that meet one of the conditions. */
  bulkEdit(filterConditions: readonly FilterCondition[], edit: BulkEdit): Promise<void> {
    return this.run(async () => {
      const results = await Promise.all(
        filterConditions.map((filterCondition) =>
          this.eventBus.request(ActionType.VOCABULARY__BULK_EDIT, { filterCondition, edit }),
        ),
      );
      const count = results.reduce((sum, { totalCount }) => sum + totalCount, 0);
      this.report(
        edit,
        count,
        results.flatMap(({ formerStatuses }) => formerStatuses),
      );
    });
  }

  /** These terms, given with the status that they have now. */
  editTerms(terms: readonly TermStatus[], edit: BulkEdit): Promise<void> {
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
      this.report(edit, changed.length, changed);
    });
  }

  private undo(formerStatuses: readonly TermStatus[]): Promise<void> {
    return this.run(async () => {
      // The snack bar stays when its screen is left.
      await this.eventBus.request(
        ActionType.VOCABULARY__EDIT_MULTIPLE,
        { vocabularyList: formerStatuses },
        { outlivesScreen: true },
      );
    });
  }

  private async run(change: () => Promise<void>): Promise<void> {
    const timer = setTimeout(showSnackBar, PATIENCE, { text: delegateStrings.saving });
    try {
      await change();
    } catch (caught) {
      showFailure(caught);
    } finally {
      clearTimeout(timer);
    }
  }

  private report(edit: BulkEdit, count: number, formerStatuses: readonly TermStatus[]): void {
    const canUndo = edit.type === "changeStatus" && formerStatuses.length > 0;
    showSnackBar({
      text: formatString(getDoneText(edit), count),
      ...(canUndo && { actionText: strings.undo, onAction: () => this.undo(formerStatuses) }),
    });
  }
}
