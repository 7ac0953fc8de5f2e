import { computed, observable, observableRef, runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { toFailure } from "@/core/actions/toFailure";
import { ScreenName } from "@/core/enums/ScreenName";
import { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import type { Observer } from "@/core/observer/Observer";
import { readFieldValues, writeFieldValues } from "@/database/extra-fields/fieldValues";
import { VocabularyExtraFieldDetails } from "@/database/extra-fields/VocabularyExtraFieldDetails";
import { VocabularyExtraFieldParser } from "@/database/extra-fields/VocabularyExtraFieldParser";
import { createTermSpeaker } from "@/state/speech/createTermSpeaker";
import type { TermSpeaker } from "@/state/speech/TermSpeaker";
import type { ObservableVocabulary } from "@/state/terms/ObservableVocabulary";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { RequestDialogs } from "@/ui-framework/forms/RequestDialogs";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { ObservableVocabularyListState } from "../../categories/terms/ObservableVocabularyListState";
import { VocabularyActionMenuDelegate } from "../../categories/terms/VocabularyActionMenuDelegate";
import { VocabularyLiveUpdateDelegate } from "../../categories/terms/VocabularyLiveUpdateDelegate";
import { TermPictureDelegate } from "../pictures/TermPictureDelegate";
import { termStrings } from "../termStrings";
import { createReviewHistory } from "./createReviewHistory";

const parser = new VocabularyExtraFieldParser();

/** The text of a term with this picture in place of the one before. */
export function setTermImage(vocabularyText: string, address: string): string {
  const { vocabularyTerm, extraFields } = parser.parse(vocabularyText);
  const values = readFieldValues(vocabularyText, VocabularyExtraFieldDetails, extraFields);
  values.image[0] = address;
  return writeFieldValues(vocabularyTerm, VocabularyExtraFieldDetails, values);
}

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

export class ObservableTermDetailScreen extends ObservableScreen {
  /** The term that is shown. */
  @observableRef accessor vocabulary: ObservableVocabulary;
  /** Its place in the list. */
  @observable accessor indexVocabulary: number;
  /** The terms to leaf through. */
  readonly vocabularyListState = new ObservableVocabularyListState();

  constructor(
    vocabulary: ObservableVocabulary,
    vocabularyList: readonly ObservableVocabulary[],
    index: number,
  ) {
    super();
    this.vocabulary = vocabulary;
    this.indexVocabulary = index;
    this.vocabularyListState.show(vocabularyList);
  }

  @computed get hasPrevious(): boolean {
    return this.indexVocabulary > 0;
  }

  @computed get hasNext(): boolean {
    return this.indexVocabulary < this.vocabularyListState.terms.length - 1;
  }
}

/** Adds the next page when the last term but one is reached, so that there is always a next one to leaf to. */
export function loadWhileLeafing(
  observer: Observer,
  model: ObservableTermDetailScreen,
  loadMore: () => Promise<readonly ObservableVocabulary[]>,
): void {
  const { vocabularyListState: list } = model;
  const load = async () => {
    if (model.indexVocabulary < list.terms.length - 2) return;
    const terms = await loadMore();
    runInAction(() => {
      for (const term of terms)
        if (!list.byKey?.has(term.vocabularyId)) list.byKey?.set(term.vocabularyId, term);
    });
  };
  observer.reaction(() => model.indexVocabulary, load);
  void load();
}

/** Shows one term of the word book after the other, and changes the one that is shown. */
export class TermDetailScreenDelegate {
  readonly speaker: TermSpeaker;
  private readonly model: ObservableTermDetailScreen;
  private readonly termMenu: VocabularyActionMenuDelegate;

  constructor(private readonly screen: OpenScreen<TermDetailParams, ObservableTermDetailScreen>) {
    this.speaker = createTermSpeaker(screen);
    this.model = screen.observableScreen;
    this.termMenu = new VocabularyActionMenuDelegate(screen);
  }

  /** Every saved change of the shown term reaches the screen, whichever screen it was made on. */
  setup(): void {
    const { model } = this;
    const { eventBus, observer, passedProps, rootStore } = this.screen;
    new VocabularyLiveUpdateDelegate(eventBus, model.vocabularyListState, () => ({
      setId: rootStore.setStore.currentSetId,
    })).autoUpdateEditedVocabulary();
    observer.reaction(
      () => model.vocabularyListState.vocabularyList?.get(model.vocabulary.vocabularyId),
      (saved) => {
        if (saved) this.setVocabulary(saved);
      },
    );
    if (passedProps.loadMore) loadWhileLeafing(observer, model, passedProps.loadMore);
  }

  readonly back = (): void => {
    this.screen.navigatorDelegate.dismissScreen();
    this.screen.passedProps.onBack?.(this.model.vocabularyListState.terms);
  };

  readonly previousVocabulary = (): void => {
    if (this.model.hasPrevious) this.browse(-1);
  };

  readonly nextVocabulary = (): void => {
    if (this.model.hasNext) this.browse(1);
  };

  readonly showMenu = (): void => {
    const { vocabulary } = this.model;
    this.termMenu.show(vocabulary, {
      onDeleted: this.back,
      otherEditors: [
        {
          testID: "EDIT_AS_TEXT_BTN",
          text: termStrings.editAsText,
          icon: "type",
          onPress: () =>
            this.screen.navigatorDelegate.push(ScreenName.EDIT_VOCABULARY_SCREEN, {
              originalVocabulary: vocabulary.toRaw(),
            }),
        },
      ],
    });
  };

  /** The same button takes a status away again. There is nothing left to see of a term that was deleted. */
  readonly toggleStatus = (status: VocabularyStatus): void => {
    const { vocabulary } = this.model;
    const next = vocabulary.vocabularyStatus === status ? VocabularyStatus.ACTIVE : status;
    const closes = status === VocabularyStatus.DELETED;
    this.termMenu.changeStatus(vocabulary, next, closes ? this.back : undefined);
  };

  readonly changeImage = (): void => {
    // The learner may have leafed on before the picture arrives.
    const { vocabulary } = this.model;
    new TermPictureDelegate(this.screen).choose(
      vocabulary.vocabularyTerm,
      vocabulary.vocabularyId,
      (address) => this.setAvatar(vocabulary, address),
    );
  };

  readonly pressViewHistory = (): void =>
    this.screen.navigatorDelegate.showLightBox(
      ScreenName.LIGHT_BOX_REVIEW_HISTORY_CONTAINER,
      createReviewHistory(this.model.vocabulary, this.screen.rootStore.setStore.currentSet),
    );

  private async setAvatar(term: ObservableVocabulary, address: string): Promise<void> {
    const { vocabularyId, vocabularyText } =
      this.model.vocabularyListState.vocabularyList?.get(term.vocabularyId) ?? term;
    const vocabulary = { vocabularyId, vocabularyText: setTermImage(vocabularyText, address) };
    const opened = { vocabularyText, meanings: new Map() };
    try {
      await this.screen.eventBus.request(ActionType.VOCABULARY__EDIT, { vocabulary, opened });
    } catch (caught) {
      const failure = toFailure(caught);
      new RequestDialogs(this.screen.dialogDelegate).showEnd((dialogs) =>
        dialogs.showSaveFailedDialog(failure),
      );
    }
  }

  private browse(step: 1 | -1): void {
    const { model } = this;
    const index = model.indexVocabulary + step;
    const vocabulary = model.vocabularyListState.terms[index];
    if (!vocabulary) return;
    runInAction(() => {
      model.indexVocabulary = index;
    });
    this.setVocabulary(vocabulary);
  }

  private setVocabulary(vocabulary: ObservableVocabulary): void {
    runInAction(() => {
      this.model.vocabulary = vocabulary;
    });
  }
}
