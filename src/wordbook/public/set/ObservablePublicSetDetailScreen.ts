/*
 * Holds what the detail screen of a public word book shows: the set, its words once they are
 * fetched, the state of the fetch, and how many of the words the learner has added.
 */
import { computed, observable, observableRef } from "mobx";
import { ActivityState } from "@/core/enums/ActivityState";
import { ScreenName } from "@/core/enums/ScreenName";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import type { PublicSet } from "../search/createPublicLists";
import type { AddedWords } from "../words/AddedWords";
import type { ObservablePublicVocabulary } from "../words/ObservablePublicVocabulary";

export class ObservablePublicSetDetailScreen extends ObservableScreen {
  /** Null until the words are there. */
  @observableRef accessor vocabularyList: readonly ObservablePublicVocabulary[] | null = null;
  @observable accessor fetchState = ActivityState.INACTIVE;

  constructor(
    componentId: string,
    readonly publicSet: PublicSet,
    readonly addedWords: AddedWords,
  ) {
    super(componentId, ScreenName.PUBLIC_SET_LIBRARY_DETAIL_SCREEN);
  }

  /**
   * Counts the listed words that `addedWords` knows. While the list is null the count is 0. MobX
   * keeps the result until something it was computed from changes.
   */
  @computed get numberOfAdded(): number {
    return (this.vocabularyList ?? []).filter((term) => this.addedWords.hasVocabulary(term)).length;
  }

  /**
   * The check for more than 0 matters for an empty list, where 0 of 0 would otherwise count as all
   * added. With 3 words, 3 added give true and 2 give false.
   */
  get isAddedAll(): boolean {
    return this.numberOfAdded > 0 && this.numberOfAdded === this.vocabularyList?.length;
  }
}
