import { observable } from "mobx";
import { ScreenName } from "@/core/enums/ScreenName";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import type { ObservablePublicVocabulary } from "../words/ObservablePublicVocabulary";

export class ObservablePublicTermDetailScreen extends ObservableScreen {
  @observable accessor indexVocabulary: number;

  constructor(
    componentId: string,
    /** The terms to leaf through. */
    readonly vocabularyList: readonly ObservablePublicVocabulary[],
    index: number,
  ) {
    super(componentId, ScreenName.PUBLIC_TERM_DETAIL_SCREEN);
    this.indexVocabulary = index;
  }

  /** The term that is shown. */
  get vocabulary(): ObservablePublicVocabulary | undefined {
    return this.vocabularyList[this.indexVocabulary];
  }
}
