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

/** Stores what was changed in a form that was opened with a term. */
export class EditVocabularyDelegate {
  private isSaving = false;

  constructor(
    private readonly eventBus: EventBus,
    private readonly originalEditingVocabulary: SavedTerm,
    private readonly form: ObservableVocabularyFormState,
  ) {}

  createPreview(): ObservableVocabulary {
    const { writtenText, writtenDefinitions, categoryName, categoryImage } = this.form;
    const { category, ...term } = this.originalEditingVocabulary;
    return new ObservableVocabulary({
      ...term,
      vocabularyText: writtenText,
      definitions: writtenDefinitions,
      ...(category && { category: { ...category, categoryName, categoryImage } }),
    });
  }

  async saveEdit(callbacks: SaveCallbacks<SavedTerm>): Promise<void> {
    const { missing, opened } = this.form;
    if (missing) {
      callbacks.onSaveFailed(missing);
      return;
    }
    if (this.isSaving) return;
    this.isSaving = true;
    let saved: SavedTerm;
    try {
      ({ vocabulary: saved } = await this.eventBus.request(
        ActionType.VOCABULARY__EDIT,
        { vocabulary: this.createChange(), opened },
        { onProgress: () => callbacks.onSaving() },
      ));
    } catch (caught) {
      callbacks.onSaveFailed(toFailure(caught));
      return;
    } finally {
      this.isSaving = false;
    }
    callbacks.onSaveSucceeded(saved);
  }

  /** Only what the learner has changed: their reviews and other devices may change the rest meanwhile. */
  private createChange(): VocabularyChange {
    const { originalEditingVocabulary: original, form } = this;
    const { opened, writtenText, writtenDefinitions, categoryName, categoryImage } = form;
    const updatedAt = new Date();
    const stored = new Set(getShownDefinitions(original).map(({ definitionId }) => definitionId));
    const changed = writtenDefinitions
      .filter(({ definitionId, meaning }) => meaning !== opened.meanings.get(definitionId))
      .map((definition) => {
        const { definitionId, meaning, wordClasses, source } = definition;
        const change = stored.has(definitionId) ? { definitionId, meaning, wordClasses, source } : definition;
        return { ...change, updatedAt };
      });
    const written = new Set(writtenDefinitions.map(({ definitionId }) => definitionId));
    const removed = [...stored]
      .filter((definitionId) => !written.has(definitionId))
      .map((definitionId) => ({
        definitionId,
        definitionStatus: DefinitionStatus.DELETED,
        updatedStatusAt: updatedAt,
        updatedAt,
      }));
    return {
      vocabularyId: original.vocabularyId,
      ...(writtenText !== opened.vocabularyText && { vocabularyText: writtenText }),
      definitions: [...changed, ...removed],
      ...(categoryName &&
        categoryName !== original.category?.categoryName && { category: { categoryName, categoryImage } }),
    };
  }
}
