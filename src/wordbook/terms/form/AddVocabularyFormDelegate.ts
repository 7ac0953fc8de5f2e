/*
 * Adds a term by a request whose answer comes as a promise. `saveAdd` first makes sure that the
 * form is complete and a set is current, then builds the term from the written values and sends
 * it. Obstacles are thrown as `RequestError`, so a caller has one place to catch them along with a
 * failed request. The preview uses the same built term but skips those checks.
 */
import type { PayloadOf } from "@/core/actions/ActionPayloads";
import { ActionType } from "@/core/actions/ActionType";
import { RequestError } from "@/core/actions/RequestError";
import { ErrorCode } from "@/core/enums/ErrorCode";
import { VocabularyBuilder } from "@/database/builders/VocabularyBuilder";
import { ObservableVocabulary } from "@/state/terms/ObservableVocabulary";
import type { SavedTerm } from "@/state/terms/SavedTerm";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import type { ObservableAddEditVocabularyScreen } from "./ObservableAddEditVocabularyScreen";
import type { ObservableVocabularyFormState } from "./ObservableVocabularyFormState";

/**
 * Follows the payload of the success action, so a change to that payload shows up at the callers
 * when types are checked.
 */
export type AddedTerm = PayloadOf<ActionType.VOCABULARY__ADD_SUCCEEDED>;

interface AddOptions {
  /**
   * Counts as true when left out; a caller has to pass `false` to add a term regardless of
   * duplicates.
   */
  checkDuplicate?: boolean;
  /** Leaves a term that the set has already in its word book. */
  keepCategory?: boolean;
  onProgress?(): void;
}

/** Adds the term of a form to the set that is current when the learner saves. */
export class AddVocabularyFormDelegate {
  private readonly builder = new VocabularyBuilder();
  private readonly form: ObservableVocabularyFormState;

  constructor(private readonly screen: OpenScreen<object, ObservableAddEditVocabularyScreen>) {
    // A reference to the state of the screen and not a snapshot, so each save reads what the
    // learner has written by then.
    this.form = screen.observableScreen.vocabularyFormState;
  }

  prepareVocabulary(): SavedTerm {
    // Reads the written values that the form derives, so no definition is filtered out here.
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

  async saveAdd({
    checkDuplicate = true,
    keepCategory = false,
    onProgress,
  }: AddOptions = {}): Promise<AddedTerm> {
    const { eventBus, rootStore } = this.screen;
    const setId = rootStore.setStore.currentSetId;
    const { missing, opened } = this.form;
    // Both checks come before the term is built, and what the form lacks is reported ahead of a
    // lacking set. As the method is async, these throws reach the caller as a rejected promise.
    if (missing) throw new RequestError(missing);
    if (!setId) throw new RequestError({ errorCode: ErrorCode.GENERAL__UNKNOWN_ERROR });
    const vocabulary = this.prepareVocabulary();
    // `openedText` goes along with the present text of the term: opened as "go" and rewritten as
    // "went", the request carries both words.
    return eventBus.request(
      ActionType.VOCABULARY__ADD,
      { vocabulary, setId, checkDuplicate, keepCategory, openedText: opened.vocabularyText },
      { onProgress },
    );
  }
}
