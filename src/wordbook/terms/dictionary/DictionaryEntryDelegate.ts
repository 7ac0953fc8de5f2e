/*
 * Looks a term up and puts the outcome into an observable state shared with its owner. The
 * language pair is settled first, and a pair that can't work ends in an error code before any
 * request is sent. Otherwise the event bus is asked, and the answer or the failure is written to
 * the state. Clearing empties the state and cancels the request, whose failure is then ignored.
 */
import { runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { toFailure } from "@/core/actions/toFailure";
import { ActivityState } from "@/core/enums/ActivityState";
import { ErrorCode } from "@/core/enums/ErrorCode";
import {
  type DictionaryEntry,
  ObservableDictionaryDefinition,
  ObservableDictionaryEntry,
} from "@/state/dictionary/ObservableDictionaryEntry";
import { getMeaningLanguage } from "@/state/set/getMeaningLanguage";
import type { ScreenTools } from "@/ui-framework/containers/OpenScreen";
import type { ObservableDictionaryEntryState } from "./ObservableDictionaryEntryState";

/**
 * The definitions are copied and start with isAdded false, so after a new look-up each meaning can
 * be taken again.
 */
const convertToObservableDictionaryEntry = (entry: DictionaryEntry): ObservableDictionaryEntry =>
  new ObservableDictionaryEntry({
    ...entry,
    definitions: entry.definitions.map(
      (definition) => new ObservableDictionaryDefinition({ ...definition, isAdded: false }),
    ),
  });

/**
 * A missing entry becomes null, so that it overwrites the one from an earlier look-up.
 */
const convert = (entry: DictionaryEntry | undefined) =>
  entry ? convertToObservableDictionaryEntry(entry) : null;

/** Looks a term up in the dictionary of the current set. */
export class DictionaryEntryDelegate {
  constructor(
    private readonly screen: ScreenTools,
    private readonly state: ObservableDictionaryEntryState,
  ) {}

  async fetchDictionaryEntry(searchTerm: string): Promise<void> {
    // No current set counts as "any", which the check below turns down: a look-up needs two
    // definite languages.
    const searchTermLanguageCode = this.screen.rootStore.setStore.currentSet?.learningLanguageCode ?? "any";
    const translatedToLanguageCode = getMeaningLanguage(this.screen.rootStore);
    if (searchTermLanguageCode === "any" || translatedToLanguageCode === "any") {
      this.fail(ErrorCode.DICTIONARY__SPECIFIC_LANGUAGE_REQUIRED);
      return;
    }
    const pair = this.screen.rootStore.remoteConfigStore.remoteConfig?.supportedLanguagePairs.find(
      (each) =>
        each.learningLanguageCode === searchTermLanguageCode &&
        each.translatedToLanguageCode === translatedToLanguageCode,
    );
    // Only an explicit false stops the look-up. If the remote config isn't there or doesn't list
    // the pair, `pair` is undefined and the request is still sent.
    if (pair?.builtInDictionary === false) {
      this.fail(ErrorCode.DICTIONARY__UNSUPPORTED);
      return;
    }
    try {
      // The state turns ACTIVE only when progress is reported, not when the request is sent. That
      // callback runs later, so it needs an action of its own.
      const answer = await this.screen.eventBus.request(
        ActionType.DICTIONARY__GET_ENTRY,
        { searchTerm, searchTermLanguageCode, translatedToLanguageCode },
        { onProgress: () => runInAction(() => this.state.fetchState.set(ActivityState.ACTIVE)) },
      );
      // Code after an await is outside any earlier action. Writing everything in one keeps
      // observers from seeing INACTIVE together with old entries.
      runInAction(() => {
        this.state.fetchState.set(ActivityState.INACTIVE);
        this.state.dictionaryEntry = convert(answer.dictionaryEntry);
        this.state.traditionalEntry = convert(answer.traditionalEntry);
        this.state.masculineEntry = convert(answer.masculineEntry);
      });
    } catch (caught) {
      // A failed request ends here and doesn't reject, so callers have to look at the state to
      // learn of it.
      this.fail(toFailure(caught).errorCode as ErrorCode);
    }
  }

  /** Also stops a look-up that is still running. */
  clearDictionaryEntry(): void {
    // The state is emptied here because the cancelled request won't do it: its failure returns
    // early in fail.
    this.state.reset();
    this.screen.eventBus.publish(createAction(ActionType.DICTIONARY__CLEAR_ENTRY));
  }

  private fail(errorCode: ErrorCode): void {
    // Whoever cleared the entry has already emptied the state.
    if (errorCode === ErrorCode.GENERAL__CANCELLED) return;
    // Both are set in one action, so nobody sees ERROR with the code of an earlier failure.
    runInAction(() => {
      this.state.fetchState.set(ActivityState.ERROR);
      this.state.fetchError.set(errorCode);
    });
  }
}
