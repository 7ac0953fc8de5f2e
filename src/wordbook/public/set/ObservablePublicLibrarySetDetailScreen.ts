import { computed, observable, observableRef } from "mobx";
import { ActivityState } from "@/core/enums/ActivityState";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import type { PublicSet } from "../sagas/libraryAnswers";
import type { AddedWords } from "../words/AddedWords";
import type { ObservablePublicVocabulary } from "../words/ObservablePublicVocabulary";

export class ObservablePublicLibrarySetDetailScreen extends ObservableScreen {
  /** Null until the words are there. */
  @observableRef accessor vocabularyList: readonly ObservablePublicVocabulary[] | null = null;
  @observable accessor fetchState = ActivityState.INACTIVE;
  /** The word book of the same name has words. Those that the learner had before are in other ones. */
  @observable accessor canPractise = false;
  /** The screen stands still in front, and its add button has never been explained on this device. */
  @observable accessor isTutorialDue = false;

  constructor(
    readonly publicSet: PublicSet,
    readonly addedWords: AddedWords,
  ) {
    super();
  }

  @computed get numberOfAdded(): number {
    return (this.vocabularyList ?? []).filter((term) => this.addedWords.has(term.vocabularyTerm)).length;
  }

  get isAddedAll(): boolean {
    return this.numberOfAdded > 0 && this.numberOfAdded === this.vocabularyList?.length;
  }
}
