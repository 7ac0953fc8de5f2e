import { observable, runInAction } from "mobx";
import type { PayloadOf } from "@/core/actions/ActionPayloads";
import { ActionType } from "@/core/actions/ActionType";
import { ReviewPriority } from "@/core/enums/ReviewPriority";
import { ScreenName } from "@/core/enums/ScreenName";
import { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import { on } from "@/core/events/on";
import { countText } from "@/core/strings/countText";
import { isGoalCheckDue } from "@/gamification/goal-check/getGoalNews";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { showSnackBar } from "@/ui-framework/messages/messages";
import { videoStrings } from "../videoStrings";
import type { ObservableVideoDetailScreen } from "./ObservableVideoDetailScreen";
import type { VideoDetailParams } from "./VideoDetailParams";

type Word = PayloadOf<ActionType.VOCABULARY__EDIT_SUCCEEDED>["vocabulary"];

/** Leads on from a video: to a review of the words that the learner has saved while watching, or to other videos. */
export class EndOfferDelegate {
  private readonly words = observable.map<string, Word>(undefined, { deep: false });

  constructor(private readonly screen: OpenScreen<VideoDetailParams, ObservableVideoDetailScreen>) {}

  /** Who watches a video of a lesson goes on with the lesson, which has an end of its own. */
  start(): void {
    if (this.screen.passedProps.isPreviewInGame) return;
    this.screen.eventBus.subscribe(
      on(ActionType.VOCABULARY__ADD_SUCCEEDED, ({ isNew, storedVocabularyId, vocabulary }) => {
        if (isNew) runInAction(() => this.words.set(storedVocabularyId, vocabulary));
      }),
    );
    this.screen.eventBus.subscribe(
      // A word may be deleted again, or go into another word book.
      on(
        [ActionType.VOCABULARY__EDIT_SUCCEEDED, ActionType.VOCABULARY__EDIT_CATEGORY_SUCCEEDED],
        ({ vocabulary }) => {
          const { vocabularyId } = vocabulary;
          if (this.words.has(vocabularyId)) runInAction(() => this.words.set(vocabularyId, vocabulary));
        },
      ),
    );
    this.screen.eventBus.subscribe(
      // What has been reviewed, wherever the review was left, is not new any more.
      on(ActionType.SPACED_REPETITION__SAVE_RESULT_SUCCEEDED, (saved) =>
        runInAction(() => {
          for (const { vocabularyId } of saved?.terms ?? []) this.words.delete(vocabularyId);
        }),
      ),
    );
  }

  /** How many there are to practise, in words; empty without any. */
  get summary(): string {
    const { length } = this.kept;
    return length > 0 ? countText(length, videoStrings.newWord, videoStrings.newWords) : "";
  }

  readonly practise = (): void => {
    const { navigatorDelegate, observableScreen } = this.screen;
    const names = this.kept.flatMap(({ category }) => category?.categoryName ?? []);
    navigatorDelegate.push(ScreenName.SPACED_REPETITION_SCREEN, {
      selectedCategoryNames: names.length > 0 ? [...new Set(names)] : undefined,
      reviewPriority: ReviewPriority.NEW_TERMS_FIRST,
      // Whoever turns back before is offered them again.
      closeOpener: () => {
        runInAction(() => this.words.clear());
        if (observableScreen.player.isEnded) this.leave();
      },
    });
  };

  /** To other videos, by way of the daily goal when this one has just reached it. */
  readonly goOn = (): void => {
    const { navigatorDelegate, rootStore } = this.screen;
    if (isGoalCheckDue(rootStore.learningInfoStore))
      navigatorDelegate.push(ScreenName.GOAL_CHECK_SCREEN, { onBack: this.leave });
    else this.leave();
  };

  private readonly leave = (): void => {
    this.screen.navigatorDelegate.dismissScreen();
    this.screen.passedProps.goOn?.();
  };

  /** The video is closed: the offer stands over the screen below. */
  offerOnceMore(): void {
    const { summary } = this;
    if (summary)
      showSnackBar({ text: summary, actionText: videoStrings.practiseWords, onAction: this.practise });
  }

  private get kept(): Word[] {
    return [...this.words.values()].filter(
      ({ vocabularyStatus }) => vocabularyStatus === VocabularyStatus.ACTIVE,
    );
  }
}
