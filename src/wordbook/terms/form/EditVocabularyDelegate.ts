import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { DefinitionStatus } from "@/core/enums/DefinitionStatus";
import { ErrorCode } from "@/core/enums/ErrorCode";
import type { EventBus } from "@/core/events/EventBus";
import { group } from "@/core/events/group";
import { on } from "@/core/events/on";
import { once } from "@/core/events/once";
import type { VocabularyChange } from "@/database/models/writeTerms";
import { getShownDefinitions } from "@/state/terms/definitionOrder";
import { ObservableVocabulary } from "@/state/terms/ObservableVocabulary";
import type { SavedTerm } from "@/state/terms/SavedTerm";
import type { Failure } from "@/ui-framework/delegates/getFailureMessage";
import type { ObservableVocabularyFormState } from "./ObservableVocabularyFormState";
import type { SaveCallbacks } from "./SaveCallbacks";

/** Stores a form over the term that it was opened with. */
export class EditVocabularyDelegate {
  constructor(
    private readonly eventBus: EventBus,
    private readonly original: SavedTerm,
    private readonly form: ObservableVocabularyFormState,
  ) {}

  createPreview(): ObservableVocabulary {
    const { vocabularyText, categoryName, categoryImage } = this.form;
    const { category, ...term } = this.original;
    return new ObservableVocabulary({
      ...term,
      vocabularyText,
      definitions: this.getWrittenDefinitions(),
      ...(category && { category: { ...category, categoryName, categoryImage } }),
    });
  }

  saveEdit(callbacks: SaveCallbacks): void {
    const written = this.getWrittenDefinitions();
    if (written.length === 0) {
      const errorCode = ErrorCode.VOCABULARY__NO_DEFINITIONS;
      callbacks.onSaveFailed({ errorCode, error: errorCode });
      return;
    }
    const vocabulary = this.createChange(written);
    this.eventBus.pubsub(
      createAction(ActionType.VOCABULARY__EDIT, { vocabulary }),
      group(
        on(ActionType.VOCABULARY__EDITING, () => callbacks.onSaving()),
        once(ActionType.VOCABULARY__EDIT_SUCCEEDED, (answer: { vocabulary: SavedTerm }) =>
          callbacks.onSaveSucceeded(answer.vocabulary),
        ),
        once(ActionType.VOCABULARY__EDIT_FAILED, (failure: Failure) => callbacks.onSaveFailed(failure)),
      ),
    );
  }

  /** Only what the form knows: reviews that are saved meanwhile keep their levels. */
  private createChange(written: SavedTerm["definitions"]): VocabularyChange {
    const { vocabularyId, category } = this.original;
    const { vocabularyText, categoryName, categoryImage } = this.form;
    const updatedAt = new Date();
    const kept = new Set(written.map(({ definitionId }) => definitionId));
    const removed = getShownDefinitions(this.original)
      .filter(({ definitionId }) => !kept.has(definitionId))
      .map(({ definitionId }) => ({
        definitionId,
        definitionStatus: DefinitionStatus.DELETED,
        updatedStatusAt: updatedAt,
        updatedAt,
      }));
    return {
      vocabularyId,
      vocabularyText,
      definitions: [...written.map((definition) => ({ ...definition, updatedAt })), ...removed],
      ...(categoryName &&
        categoryName !== category?.categoryName && { category: { categoryName, categoryImage } }),
    };
  }

  private getWrittenDefinitions(): SavedTerm["definitions"] {
    return this.form.definitions
      .filter(({ meaning }) => meaning.trim() !== "")
      .map((definition) => definition.toRaw());
  }
}
