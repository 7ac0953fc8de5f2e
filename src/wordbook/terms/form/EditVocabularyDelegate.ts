import { ActionType } from "@/core/actions/ActionType";
import { toFailure } from "@/core/actions/toFailure";
import { DefinitionStatus } from "@/core/enums/DefinitionStatus";
import type { EventBus } from "@/core/events/EventBus";
import type { VocabularyChange } from "@/database/models/writeTerms";
import { getShownDefinitions } from "@/state/terms/definitionOrder";
import { ObservableVocabulary } from "@/state/terms/ObservableVocabulary";
import type { SavedTerm } from "@/state/terms/SavedTerm";
import type { SaveCallbacks } from "@/ui-framework/delegates/SaveCallbacks";
import type { ObservableVocabularyFormState } from "./ObservableVocabularyFormState";

/** Stores a form over the term that it was opened with. */
export class EditVocabularyDelegate {
  constructor(
    private readonly eventBus: EventBus,
    private readonly originalEditingVocabulary: SavedTerm,
    private readonly form: ObservableVocabularyFormState,
  ) {}

  createPreview(): ObservableVocabulary {
    const { vocabularyText, categoryName, categoryImage } = this.form;
    const { category, ...term } = this.originalEditingVocabulary;
    return new ObservableVocabulary({
      ...term,
      vocabularyText,
      definitions: this.getWrittenDefinitions(),
      ...(category && { category: { ...category, categoryName, categoryImage } }),
    });
  }

  async saveEdit(callbacks: SaveCallbacks<SavedTerm>): Promise<void> {
    const errorCode = this.form.missing;
    if (errorCode) {
      callbacks.onSaveFailed({ errorCode, error: errorCode });
      return;
    }
    const vocabulary = this.createChange(this.getWrittenDefinitions());
    let saved: SavedTerm;
    try {
      ({ vocabulary: saved } = await this.eventBus.request(
        ActionType.VOCABULARY__EDIT,
        { vocabulary },
        { onProgress: () => callbacks.onSaving() },
      ));
    } catch (caught) {
      callbacks.onSaveFailed(toFailure(caught));
      return;
    }
    callbacks.onSaveSucceeded(saved);
  }

  /** Only what the form knows: reviews that are saved meanwhile keep their levels. */
  private createChange(written: SavedTerm["definitions"]): VocabularyChange {
    const { vocabularyId, category } = this.originalEditingVocabulary;
    const { vocabularyText, categoryName, categoryImage } = this.form;
    const updatedAt = new Date();
    const kept = new Set(written.map(({ definitionId }) => definitionId));
    const removed = getShownDefinitions(this.originalEditingVocabulary)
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
    return this.form.writtenDefinitions.map((definition) => definition.toRaw());
  }
}
