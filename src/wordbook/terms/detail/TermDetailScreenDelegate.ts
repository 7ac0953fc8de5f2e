import { runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import type { Failure } from "@/core/actions/Failure";
import { toFailure } from "@/core/actions/toFailure";
import { ScreenName } from "@/core/enums/ScreenName";
import { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import type { EventBus } from "@/core/events/EventBus";
import type { Observer } from "@/core/observer/Observer";
import { readFieldValues, writeFieldValues } from "@/database/extra-fields/fieldValues";
import { VocabularyExtraFieldDetails } from "@/database/extra-fields/VocabularyExtraFieldDetails";
import { VocabularyExtraFieldParser } from "@/database/extra-fields/VocabularyExtraFieldParser";
import type { ObservableSetStore } from "@/state/set/ObservableSetStore";
import type { ObservableVocabulary } from "@/state/terms/ObservableVocabulary";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import type { VocabularyActionMenuDelegate } from "../../categories/terms/VocabularyActionMenuDelegate";
import type { VocabularyLiveUpdateDelegate } from "../../categories/terms/VocabularyLiveUpdateDelegate";
import type { TermPictureDelegate } from "../pictures/TermPictureDelegate";
import { termStrings } from "../termStrings";
import { createReviewHistory } from "./createReviewHistory";
import type { ObservableTermDetailScreen } from "./ObservableTermDetailScreen";

const parser = new VocabularyExtraFieldParser();

/** The text of a term with this picture in place of the one before. */
export function setTermImage(vocabularyText: string, address: string): string {
  const { vocabularyTerm, extraFields } = parser.parse(vocabularyText);
  const values = readFieldValues(vocabularyText, VocabularyExtraFieldDetails, extraFields);
  values.image[0] = address;
  return writeFieldValues(vocabularyTerm, VocabularyExtraFieldDetails, values);
}

/** Shows one term of the word book after the other, and changes the one that is shown. */
export class TermDetailScreenDelegate {
  constructor(
    private readonly eventBus: EventBus,
    private readonly observer: Observer,
    private readonly model: ObservableTermDetailScreen,
    private readonly setStore: Pick<ObservableSetStore, "currentSet">,
    private readonly termMenu: VocabularyActionMenuDelegate,
    private readonly liveUpdate: VocabularyLiveUpdateDelegate,
    private readonly pictures: TermPictureDelegate,
    private readonly showSaveFailed: (failure: Failure) => void,
    private readonly navigatorDelegate: NavigatorDelegate,
    private readonly onBack?: (vocabularyList: readonly ObservableVocabulary[]) => void,
  ) {}

  /** Every saved change of the shown term reaches the screen, whichever screen it was made on. */
  setup(): void {
    const { model } = this;
    this.liveUpdate.autoUpdateEditedVocabulary();
    this.observer.reaction(
      () => model.vocabularyListState.vocabularyList?.get(model.vocabulary.vocabularyId),
      (saved) => {
        if (saved) this.setVocabulary(saved);
      },
    );
  }

  readonly back = (): void => {
    this.navigatorDelegate.dismissScreen();
    this.onBack?.(this.model.vocabularyListState.terms);
  };

  readonly previousVocabulary = (): void => {
    if (this.model.hasPrevious) this.browse(-1);
  };

  readonly nextVocabulary = (): void => {
    if (this.model.hasNext) this.browse(1);
  };

  readonly showMenu = (): void => {
    const { vocabulary } = this.model;
    this.termMenu.show(vocabulary, false, this.back, [
      {
        testID: "EDIT_AS_TEXT_BTN",
        text: termStrings.editAsText,
        icon: "type",
        onPress: () =>
          this.navigatorDelegate.push(ScreenName.EDIT_VOCABULARY_SCREEN, {
            originalVocabulary: vocabulary.toRaw(),
          }),
      },
    ]);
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
    this.pictures.choose(vocabulary.vocabularyTerm, vocabulary.vocabularyId, (address) =>
      this.setAvatar(vocabulary, address),
    );
  };

  readonly pressViewHistory = (): void =>
    this.navigatorDelegate.showLightBox(
      ScreenName.LIGHT_BOX_REVIEW_HISTORY_CONTAINER,
      createReviewHistory(this.model.vocabulary, this.setStore.currentSet),
    );

  private async setAvatar(term: ObservableVocabulary, address: string): Promise<void> {
    const { vocabularyId, vocabularyText } =
      this.model.vocabularyListState.vocabularyList?.get(term.vocabularyId) ?? term;
    const vocabulary = { vocabularyId, vocabularyText: setTermImage(vocabularyText, address) };
    const opened = { vocabularyText, meanings: new Map() };
    try {
      await this.eventBus.request(ActionType.VOCABULARY__EDIT, { vocabulary, opened });
    } catch (caught) {
      this.showSaveFailed(toFailure(caught));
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
