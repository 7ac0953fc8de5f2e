/*
 * Turns a form that was opened with a stored term into the smallest change to save, and into a
 * preview of the whole term. Creating it takes the form from the screen and publishes a task to
 * download the vocabulary. Saving first asks the form what is missing, then compares its texts
 * with those it began with and requests the edit. Preview and change read the same written texts
 * of the form, so both leave out empty slots.
 */
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { RequestError } from "@/core/actions/RequestError";
import { DefinitionStatus } from "@/core/enums/DefinitionStatus";
import { SyncTask } from "@/core/enums/SyncTask";
import type { VocabularyChange } from "@/database/models/writeTerms";
import { getShownDefinitions } from "@/state/terms/definitionOrder";
import { ObservableVocabulary } from "@/state/terms/ObservableVocabulary";
import type { SavedTerm } from "@/state/terms/SavedTerm";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import type { ObservableAddEditVocabularyScreen } from "./ObservableAddEditVocabularyScreen";
import type { ObservableVocabularyFormState } from "./ObservableVocabularyFormState";

export interface EditVocabularyParams {
  originalVocabulary: SavedTerm;
}

/** Stores what was changed in a form that was opened with a term. */
export class EditVocabularyDelegate {
  private readonly form: ObservableVocabularyFormState;

  constructor(private readonly screen: OpenScreen<EditVocabularyParams, ObservableAddEditVocabularyScreen>) {
    this.form = screen.observableScreen.vocabularyFormState;
    // What was changed on another device is joined with what is saved here, but only once this one has it.
    const syncTask = SyncTask.DOWNLOAD_VOCABULARY;
    screen.eventBus.publish(createAction(ActionType.SYNC__ADD_SYNC_TASK, { syncTask }));
  }

  createPreview(): ObservableVocabulary {
    const { writtenText, writtenDefinitions, categoryName, categoryImage } = this.form;
    // The rest of the stored category stays as it is; only its name and image come from the form.
    const { category, ...term } = this.screen.passedProps.originalVocabulary;
    return new ObservableVocabulary({
      ...term,
      vocabularyText: writtenText,
      definitions: writtenDefinitions,
      ...(category && { category: { ...category, categoryName, categoryImage } }),
    });
  }

  async saveEdit(onProgress?: () => void): Promise<SavedTerm> {
    const { missing, opened } = this.form;
    // Stops before anything is sent, for instance when the term has no word or a meaning was
    // emptied but still has an example.
    if (missing) throw new RequestError(missing);
    const request = { vocabulary: this.createChange(), opened };
    const { eventBus } = this.screen;
    return (await eventBus.request(ActionType.VOCABULARY__EDIT, request, { onProgress })).vocabulary;
  }

  /** Only what the learner has changed: their reviews and other devices may change the rest meanwhile. */
  private createChange(): VocabularyChange {
    const { originalVocabulary: original } = this.screen.passedProps;
    const { opened, writtenText, writtenDefinitions, categoryName, categoryImage } = this.form;
    // One time for the whole save, so that changed and removed definitions carry the same stamp.
    const updatedAt = new Date();
    const stored = new Set(getShownDefinitions(original).map(({ definitionId }) => definitionId));
    // A definition that was added has no opened meaning, so it differs from undefined and counts
    // as changed. Opened with A "x" and B "y", then written as A "x", B "z" and C "new", this
    // gives B and C.
    const changed = writtenDefinitions
      .filter(({ definitionId, meaning }) => meaning !== opened.meanings.get(definitionId))
      .map((definition) => {
        const { definitionId, meaning, wordClasses, source } = definition;
        // A stored definition sends just these fields, so its others are not overwritten. A new
        // one has to be sent whole.
        const change = stored.has(definitionId) ? { definitionId, meaning, wordClasses, source } : definition;
        return { ...change, updatedAt };
      });
    const written = new Set(writtenDefinitions.map(({ definitionId }) => definitionId));
    // An emptied definition is not among the written ones either, so it is marked as deleted just
    // like one that was taken off the form.
    const removed = [...stored]
      .filter((definitionId) => !written.has(definitionId))
      .map((definitionId) => ({
        definitionId,
        definitionStatus: DefinitionStatus.DELETED,
        updatedStatusAt: updatedAt,
        updatedAt,
      }));
    // An unchanged text and an empty or unchanged word book name are left out of the object
    // altogether, rather than sent as undefined.
    return {
      vocabularyId: original.vocabularyId,
      ...(writtenText !== opened.vocabularyText && { vocabularyText: writtenText }),
      definitions: [...changed, ...removed],
      ...(categoryName &&
        categoryName !== original.category?.categoryName && { category: { categoryName, categoryImage } }),
    };
  }
}
