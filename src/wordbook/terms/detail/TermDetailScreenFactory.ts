import type { ObservableVocabulary } from "@/state/terms/ObservableVocabulary";
import { RequestDialogs } from "@/ui-framework/forms/RequestDialogs";
import { CategoryScreenFactory } from "../../categories/CategoryScreenFactory";
import { VocabularyActionMenuDelegate } from "../../categories/terms/VocabularyActionMenuDelegate";
import { VocabularyLiveUpdateDelegate } from "../../categories/terms/VocabularyLiveUpdateDelegate";
import { TermPictureDelegate } from "../pictures/TermPictureDelegate";
import type { ObservableTermDetailScreen } from "./ObservableTermDetailScreen";
import { TermDetailScreenDelegate } from "./TermDetailScreenDelegate";

export interface TermDetailParams {
  vocabulary: ObservableVocabulary;
  /** The terms to leaf through, and the place of this one among them. */
  vocabularyList: readonly ObservableVocabulary[];
  index: number;
  /** Loads the next page of the list that they are from, and gives all of it. */
  loadMore?(): Promise<readonly ObservableVocabulary[]>;
  /** Gets the terms as they are when the learner leaves. */
  onBack?(vocabularyList: readonly ObservableVocabulary[]): void;
  /** For games: there is no leafing to other terms. */
  hiddenControlButton?: boolean;
}

export class TermDetailScreenFactory extends CategoryScreenFactory {
  createScreenDelegate(
    model: ObservableTermDetailScreen,
    onBack?: TermDetailParams["onBack"],
  ): TermDetailScreenDelegate {
    const { eventBus, observer } = this;
    const { rootStore } = this.props;
    const { setStore, userStore } = rootStore;
    const menu = this.createActionMenuDelegate();
    const navigatorDelegate = this.createNavigatorDelegate();
    const requestDialogs = new RequestDialogs(this.createDialogDelegate());
    return new TermDetailScreenDelegate(
      eventBus,
      observer,
      model,
      setStore,
      new VocabularyActionMenuDelegate(eventBus, menu, navigatorDelegate),
      new VocabularyLiveUpdateDelegate(eventBus, model.vocabularyListState, () => ({
        setId: setStore.currentSetId,
      })),
      new TermPictureDelegate(eventBus, userStore, menu, requestDialogs, navigatorDelegate),
      (failure) => requestDialogs.showEnd((dialogs) => dialogs.showSaveFailedDialog(failure)),
      navigatorDelegate,
      onBack,
    );
  }
}
