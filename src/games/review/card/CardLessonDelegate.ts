import { computed, runInAction } from "mobx";
import type { Failure } from "@/core/actions/Failure";
import { ActivityState } from "@/core/enums/ActivityState";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { urlSpeak } from "@/core/text/urlSpeak";
import type { IconPicture } from "@/core/theme/PictureSource";
import { letLeave } from "@/exercises/play/letLeave";
import { gameViewStrings } from "@/exercises/stage/gameViewStrings";
import { ObservableVocabulary } from "@/state/terms/ObservableVocabulary";
import type { SavedTerm } from "@/state/terms/SavedTerm";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import type { ReviewLessonParams } from "../lesson/ObservableReviewLesson";
import { ReviewLessonDelegate, type ReviewLessonRules } from "../lesson/ReviewLessonDelegate";
import { reviewStrings } from "../reviewStrings";
import type { CardLessonTools } from "./createCardTools";
import { getCardExample } from "./getCardExample";
import type { ObservableSpacedRepetitionLessonScreen } from "./ObservableSpacedRepetitionLessonScreen";
import { ReviewActionMenuDelegate } from "./ReviewActionMenuDelegate";
import type { ReviewQuestion } from "./ReviewIterator";

const SMALL_HEIGHT = 640;

/** A button below a card. */
export interface ObservableReviewActionButton {
  testID: string;
  title: string;
  /** Where it stands in a menu, if the title alone would not say enough. */
  menuTitle?: string;
  /** What it does it to, for screen readers; absent while that is the answer. */
  subtitle?: string;
  icon: IconPicture["icon"];
  disabled?: boolean;
  /** It can be heard. */
  loading?: boolean;
  onPress(): void;
}

/** Turns the cards of a lesson, and reads them aloud. */
export abstract class CardLessonDelegate<
  Model extends ObservableSpacedRepetitionLessonScreen = ObservableSpacedRepetitionLessonScreen,
> extends ReviewLessonDelegate<Model> {
  private readonly actionMenuDelegate: ReviewActionMenuDelegate;

  constructor(
    screen: OpenScreen<ReviewLessonParams, Model>,
    protected override readonly tools: CardLessonTools,
    rules: ReviewLessonRules,
  ) {
    super(screen, tools, rules);
    this.actionMenuDelegate = new ReviewActionMenuDelegate(screen);
  }

  /** On a small phone the card needs the room of the buttons: its menu has them there. */
  get hasActionBar(): boolean {
    const { width, height } = this.model.screenLayout;
    return width > height || height >= SMALL_HEIGHT;
  }

  @computed get actionButtons(): readonly ObservableReviewActionButton[] {
    const { reviewState, speakState, speakExamState } = this.model;
    const { currentIndex, shouldRunFadeOutAnimation: isLeaving, vocabulary } = reviewState;
    const isSpeaking = speakState.get() === ActivityState.ACTIVE;
    const isSpeakingExample = speakExamState.get() === ActivityState.ACTIVE;
    // To hear the term would be the answer.
    const isSecret = this.isTermHidden;
    const subtitle = isSecret ? undefined : vocabulary.vocabularyTerm;
    return [
      {
        testID: "PREVIOUS_BTN",
        title: strings.Previous,
        menuTitle: gameViewStrings.previousWord,
        icon: "arrow-left",
        disabled: isLeaving || currentIndex === 0,
        onPress: this.previousItem,
      },
      {
        testID: "PLAY_AUDIO_BTN",
        title: reviewStrings.word,
        menuTitle: reviewStrings.hearWord,
        subtitle,
        icon: "volume-2",
        disabled: isLeaving || isSecret || isSpeaking,
        loading: isSpeaking,
        onPress: this.speakTerm,
      },
      {
        testID: "PLAY_EXAM_BTN",
        title: reviewStrings.example,
        menuTitle: reviewStrings.hearExample,
        subtitle,
        icon: "message-square",
        disabled: isLeaving || isSecret || isSpeakingExample || !this.example,
        loading: isSpeakingExample,
        onPress: this.synthesizeExam,
      },
      {
        testID: "EDIT_BTN",
        title: reviewStrings.edit,
        icon: "edit-2",
        disabled: isLeaving || isSecret,
        onPress: this.editTerm,
      },
    ];
  }

  readonly showAnswer = (): void => {
    const { reviewState } = this.model;
    if (reviewState.shouldShowAnswer || reviewState.shouldRunFadeOutAnimation) return;
    runInAction(() => {
      reviewState.shouldShowAnswer = true;
    });
    this.onTurned();
  };

  readonly previousItem = (): void => {
    const { reviewState } = this.model;
    const { currentIndex } = reviewState;
    if (currentIndex === 0) return;
    this.leaveCard(() => this.showCard(this.model.cards.previous(), currentIndex - 1));
  };

  readonly showMenu = (): void => {
    const buttons = this.hasActionBar
      ? []
      : this.actionButtons.filter(({ disabled, loading }) => loading || !disabled);
    this.actionMenuDelegate.show({
      vocabulary: this.model.reviewState.vocabulary,
      isSecret: this.isTermHidden,
      actions: buttons.map(({ testID, icon, title, menuTitle = title, onPress }) => ({
        testID,
        icon,
        text: menuTitle,
        onPress,
      })),
    });
  };

  readonly speakTerm = (): void => this.readTerm(this.showSpeechFailure);

  readonly synthesizeExam = (): void =>
    this.tools.exampleSpeaker.speakText(this.example, undefined, { onFailed: this.showSpeechFailure });

  /** The card is new in view. */
  abstract prepareCard(): void;
  protected onTurned(): void {}

  /** An example that is still being fetched must not be heard later either. */
  protected override stopReading(): void {
    super.stopReading();
    this.tools.exampleSpeaker.stop();
  }

  protected get isTermHidden(): boolean {
    const { shouldShowAnswer, currentQuestionType } = this.model.reviewState;
    return !shouldShowAnswer && currentQuestionType === "reversed";
  }

  protected get example(): string {
    const { definitions } = this.model.reviewState.vocabulary;
    return definitions.map(getCardExample).find((text) => text) ?? "";
  }

  /** Without `onFailed` a term that cannot be heard is passed over in silence. */
  protected readTerm(onFailed?: (failure: Failure) => void, done?: () => void): void {
    const { vocabularyTerm, vocabularyExtraFields } = this.model.reviewState.vocabulary;
    const { audio_f, audio_m } = vocabularyExtraFields;
    const recording = urlSpeak(audio_f[0]?.[0], audio_m[0]?.[0]);
    // Not every phone plays ogg files, but every one has a voice.
    const playable = recording.endsWith("ogg") ? "" : recording;
    this.tools.speaker.speakTerm({ vocabularyTerm, audio_f: playable }, done, { onFailed });
  }

  /** Goes on when the card has left. Until then nothing else moves: two quick touches are one. */
  protected leaveCard(goOn: () => void): void {
    const { reviewState } = this.model;
    if (reviewState.shouldRunFadeOutAnimation) return;
    this.stopReading();
    letLeave(reviewState);
    this.screen.observer.when(() => !reviewState.shouldRunFadeOutAnimation, goOn);
  }

  protected showCard(item: ReviewQuestion, index: number): void {
    this.model.reviewState.setUpItem(item, index);
    this.prepareCard();
  }

  private readonly editTerm = (): void =>
    this.screen.navigatorDelegate.push(ScreenName.EDIT_TERM_SCREEN, {
      originalVocabulary: this.model.reviewState.vocabulary.toRaw(),
      onSave: this.takeEditedTerm,
    });

  private readonly takeEditedTerm = (saved: SavedTerm): void => {
    const { vocabularyList, reviewState } = this.model;
    const before = vocabularyList.get(saved.vocabularyId);
    if (!before) return;
    // The saved term may have the level of its new grade already, which would then count twice.
    const { level, lastLearnedAt, reviewedCount, writing, speaking, challengePoint } = before;
    const edited = { ...saved, level, lastLearnedAt, reviewedCount, writing, speaking, challengePoint };
    const { vocabulary } = this.model.cards.replaceCurrent(new ObservableVocabulary(edited));
    runInAction(() => {
      vocabularyList.set(saved.vocabularyId, edited);
      reviewState.vocabulary = vocabulary;
    });
  };

  private readonly showSpeechFailure = (failure: Failure): void =>
    this.screen.dialogDelegate.showFailedDialog(failure);
}
