import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { toFailure } from "@/core/actions/toFailure";
import type { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import type { EventBus } from "@/core/events/EventBus";
import { formatString } from "@/core/strings/formatString";
import { strings } from "@/core/strings/strings";
import type { VocabularyChange } from "@/database/models/writeTerms";
import { delegateStrings } from "@/ui-framework/delegates/delegateStrings";
import { getFailureMessage } from "@/ui-framework/delegates/getFailureMessage";
import { showSnackBar } from "@/ui-framework/messages/messages";
import type { BulkEdit } from "../../sagas/BulkEditor";
import type { FilterCondition } from "../../sagas/selectByCondition";

interface FormerStatus {
  vocabularyId: string;
  vocabularyStatus: VocabularyStatus;
}

/** Most changes are done before anybody could read that they are under way. */
const PATIENCE = 300;

/** Changes many terms at once and says how it went, with a way to undo it where there is one. */
export class VocabularyBulkEditDelegate {
  constructor(private readonly eventBus: EventBus) {}

  /** All terms that meet the condition. `doneText` has a place for their number. */
  bulkEdit(filterCondition: FilterCondition, edit: BulkEdit, doneText: string): Promise<void> {
    return this.run(async () => {
      const { totalCount, formerStatuses } = await this.eventBus.request(ActionType.VOCABULARY__BULK_EDIT, {
        filterCondition,
        edit,
      });
      this.report(doneText, totalCount, edit.type === "changeStatus" ? formerStatuses : undefined);
    });
  }

  /** The given terms, into another set when `setId` is given. */
  editTerms(
    vocabularyList: readonly VocabularyChange[],
    doneText: string,
    { formerStatuses, setId }: { formerStatuses?: readonly FormerStatus[]; setId?: string } = {},
  ): Promise<void> {
    const vocabularyIdSetIdPairs = setId
      ? vocabularyList.map(({ vocabularyId }) => [vocabularyId, setId] as const)
      : undefined;
    return this.run(async () => {
      await this.eventBus.request(ActionType.VOCABULARY__EDIT_MULTIPLE, {
        vocabularyList,
        vocabularyIdSetIdPairs,
      });
      this.report(doneText, vocabularyList.length, formerStatuses);
    });
  }

  private async run(change: () => Promise<void>): Promise<void> {
    const timer = setTimeout(showSnackBar, PATIENCE, { text: delegateStrings.saving });
    try {
      await change();
    } catch (caught) {
      showSnackBar({ text: getFailureMessage(toFailure(caught)) });
    } finally {
      clearTimeout(timer);
    }
  }

  private report(doneText: string, count: number, formerStatuses: readonly FormerStatus[] = []): void {
    const text = formatString(doneText, count);
    if (formerStatuses.length === 0) {
      showSnackBar({ text });
      return;
    }
    const undo = createAction(ActionType.VOCABULARY__EDIT_MULTIPLE, { vocabularyList: formerStatuses });
    showSnackBar({ text, actionText: strings.undo, onAction: () => this.eventBus.publish(undo) });
  }
}
