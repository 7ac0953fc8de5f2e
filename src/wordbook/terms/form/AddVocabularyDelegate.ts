/*
 * Turns the form into a term, sends it as an add action over the event bus and reports the answers
 * through callbacks. `saveAdd` returns at once, and the outcome arrives later by `onSaveSucceeded`
 * or `onSaveFailed`. The preview is built by the same `prepareVocabulary`, so it shows the term as
 * it would be sent.
 */
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import type { EventBus } from "@/core/events/EventBus";
import { group } from "@/core/events/group";
import { on } from "@/core/events/on";
import { once } from "@/core/events/once";
import { VocabularyBuilder } from "@/database/builders/VocabularyBuilder";
import type { ObservableSetStore } from "@/state/set/ObservableSetStore";
import { ObservableVocabulary } from "@/state/terms/ObservableVocabulary";
import type { SavedTerm } from "@/state/terms/SavedTerm";
import type { Failure } from "@/ui-framework/delegates/getFailureMessage";
import type { ObservableVocabularyFormState } from "./ObservableVocabularyFormState";
import type { SaveCallbacks } from "./SaveCallbacks";

/** Adds the term of a form to the set that is current when the learner saves. */
export class AddVocabularyDelegate {
  private readonly builder = new VocabularyBuilder();

  constructor(
    private readonly eventBus: EventBus,
    private readonly setStore: Pick<ObservableSetStore, "currentSetId">,
    private readonly form: ObservableVocabularyFormState,
  ) {}

  prepareVocabulary(): SavedTerm {
    const { vocabularyId, vocabularyText, definitions, categoryName, categoryImage } = this.form;
    // Definitions with an empty meaning are left out: of three with the second one empty, the
    // first and the third are passed on with their own ids. `wordClasses` is copied so that the
    // built term does not share the list of the form. Without a category name the spread adds no
    // `category` key at all.
    return this.builder.build({
      vocabularyId,
      vocabularyText,
      definitions: definitions
        .filter(({ meaning }) => meaning !== "")
        .map(({ definitionId, wordClasses, meaning, source }) => ({
          definitionId,
          wordClasses: [...wordClasses],
          meaning,
          source,
        })),
      ...(categoryName && { category: { categoryName, categoryImage } }),
    });
  }

  createPreview(): ObservableVocabulary {
    return new ObservableVocabulary(this.prepareVocabulary());
  }

  saveAdd(checkDuplicate: boolean, callbacks: SaveCallbacks): void {
    const setId = this.setStore.currentSetId;
    // Without a current set the call ends before anything is sent, so none of the callbacks runs.
    if (!setId) return;
    const vocabulary = this.prepareVocabulary();
    // Progress is followed with `on`, as it may be told more than once, while success and failure
    // use `once`, as either of them ends the save.
    this.eventBus.pubsub(
      createAction(ActionType.VOCABULARY__ADD, { vocabulary, setId, checkDuplicate }),
      group(
        on(ActionType.VOCABULARY__ADDING, () => callbacks.onSaving()),
        once(ActionType.VOCABULARY__ADD_SUCCEEDED, (answer: { vocabulary: SavedTerm }) =>
          callbacks.onSaveSucceeded(answer.vocabulary),
        ),
        once(ActionType.VOCABULARY__ADD_FAILED, (failure: Failure) => callbacks.onSaveFailed(failure)),
      ),
    );
  }
}
