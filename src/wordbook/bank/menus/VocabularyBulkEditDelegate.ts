import type { Action } from "@/core/actions/Action";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import type { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import type { EventBus } from "@/core/events/EventBus";
import { group } from "@/core/events/group";
import { once } from "@/core/events/once";
import { formatString } from "@/core/strings/formatString";
import { strings } from "@/core/strings/strings";
import type { VocabularyChange } from "@/database/models/writeTerms";
import { delegateStrings } from "@/ui-framework/delegates/delegateStrings";
import { type Failure, getFailureMessage } from "@/ui-framework/delegates/getFailureMessage";
import { showSnackBar } from "@/ui-framework/messages/messages";
import type { BulkEdit } from "../../sagas/BulkEditor";
import type { FilterCondition } from "../../sagas/selectByCondition";

interface FormerStatus {
  vocabularyId: string;
  vocabularyStatus: VocabularyStatus;
}

interface Done {
  totalCount: number;
  /** Sent back, they undo the change. */
  formerStatuses?: readonly FormerStatus[];
}

/** Most changes are done before anybody could read that they are under way. */
const PATIENCE = 300;

/** Changes many terms at once and says how it went, with a way to undo it where there is one. */
export class VocabularyBulkEditDelegate {
  constructor(private readonly eventBus: EventBus) {}

  /** All terms that meet the condition. `doneText` has a place for their number. */
  bulkEdit(filterCondition: FilterCondition, edit: BulkEdit, doneText: string): void {
    this.run(
      createAction(ActionType.VOCABULARY__BULK_EDIT, { filterCondition, edit }),
      [ActionType.VOCABULARY__BULK_EDIT_SUCCEEDED, ActionType.VOCABULARY__BULK_EDIT_FAILED],
      ({ totalCount, formerStatuses }: Done) =>
        this.report(doneText, totalCount, edit.type === "changeStatus" ? formerStatuses : undefined),
    );
  }

  /** The given terms, into another set when `setId` is given. */
  editTerms(
    vocabularyList: readonly VocabularyChange[],
    doneText: string,
    { formerStatuses, setId }: { formerStatuses?: readonly FormerStatus[]; setId?: string } = {},
  ): void {
    const vocabularyIdSetIdPairs = setId && vocabularyList.map(({ vocabularyId }) => [vocabularyId, setId]);
    this.run(
      createAction(ActionType.VOCABULARY__EDIT_MULTIPLE, { vocabularyList, vocabularyIdSetIdPairs }),
      [ActionType.VOCABULARY__EDIT_MULTIPLE_SUCCEEDED, ActionType.VOCABULARY__EDIT_MULTIPLE_FAILED],
      () => this.report(doneText, vocabularyList.length, formerStatuses),
    );
  }

  private run<Answer>(
    request: Action,
    [succeeded, failed]: readonly [ActionType, ActionType],
    onSucceeded: (answer: Answer) => void,
  ): void {
    const timer = setTimeout(showSnackBar, PATIENCE, { text: delegateStrings.saving });
    this.eventBus.pubsub(
      request,
      group(
        once(succeeded, (answer: Answer) => {
          clearTimeout(timer);
          onSucceeded(answer);
        }),
        once(failed, (failure: Failure) => {
          clearTimeout(timer);
          showSnackBar({ text: getFailureMessage(failure) });
        }),
      ),
    );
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
