import type { PayloadOf } from "@/core/actions/ActionPayloads";
import { ActionType } from "@/core/actions/ActionType";
import { toFailure } from "@/core/actions/toFailure";
import { ErrorCode } from "@/core/enums/ErrorCode";
import type { EventBus } from "@/core/events/EventBus";
import { VocabularyBuilder } from "@/database/builders/VocabularyBuilder";
import type { ObservableSetStore } from "@/state/set/ObservableSetStore";
import { ObservableVocabulary } from "@/state/terms/ObservableVocabulary";
import type { SavedTerm } from "@/state/terms/SavedTerm";
import type { SaveCallbacks } from "@/ui-framework/delegates/SaveCallbacks";
import type { ObservableVocabularyFormState } from "./ObservableVocabularyFormState";

export type AddedTerm = PayloadOf<ActionType.VOCABULARY__ADD_SUCCEEDED>;

/** Adds the term of a form to the set that is current when the learner saves. */
export class AddVocabularyFormDelegate {
  private readonly builder = new VocabularyBuilder();
  private isSaving = false;

  constructor(
    private readonly eventBus: EventBus,
    private readonly setStore: Pick<ObservableSetStore, "currentSetId">,
    private readonly form: ObservableVocabularyFormState,
  ) {}

  prepareVocabulary(): SavedTerm {
    const { vocabularyId, writtenText, writtenDefinitions, categoryName, categoryImage } = this.form;
    return this.builder.build({
      vocabularyId,
      vocabularyText: writtenText,
      definitions: writtenDefinitions.map(({ definitionId, wordClasses, meaning, source }) => ({
        definitionId,
        wordClasses,
        meaning,
        source,
      })),
      ...(categoryName && { category: { categoryName, categoryImage } }),
    });
  }

  createPreview(): ObservableVocabulary {
    return new ObservableVocabulary(this.prepareVocabulary());
  }

  /** `keepCategory` leaves a term that the set has already in its word book. */
  async saveAdd(
    checkDuplicate: boolean,
    callbacks: SaveCallbacks<AddedTerm>,
    keepCategory = false,
  ): Promise<void> {
    const setId = this.setStore.currentSetId;
    const { missing, opened } = this.form;
    if (missing || !setId) {
      callbacks.onSaveFailed(missing ?? { errorCode: ErrorCode.GENERAL__UNKNOWN_ERROR });
      return;
    }
    if (this.isSaving) return;
    this.isSaving = true;
    const vocabulary = this.prepareVocabulary();
    let added: AddedTerm;
    try {
      added = await this.eventBus.request(
        ActionType.VOCABULARY__ADD,
        { vocabulary, setId, checkDuplicate, keepCategory, openedText: opened.vocabularyText },
        { onProgress: () => callbacks.onSaving() },
      );
    } catch (caught) {
      callbacks.onSaveFailed(toFailure(caught));
      return;
    } finally {
      this.isSaving = false;
    }
    callbacks.onSaveSucceeded(added);
  }
}
