import { runInAction } from "mobx";
import { get } from "@/core/config/remoteSettings";
import type { Grade } from "@/core/enums/Grade";
import type { SpacedRepetitionSettings } from "@/exercises/settings/SpacedRepetitionSettingsDelegate";
import { soundEffects } from "@/ui-framework/sounds/soundEffects";
import { CardLessonDelegate } from "../card/CardLessonDelegate";
import type { CardLessonTools } from "../card/CardLessonTools";
import type { ObservableSpacedRepetitionLessonScreen } from "../card/ObservableSpacedRepetitionLessonScreen";
import type { ReviewGradeBarDelegate } from "../card/ReviewGradeBarDelegate";

/** The learner turns each card, and says how well its term was known. */
export class SpacedRepetitionLessonScreenDelegate extends CardLessonDelegate {
  private readonly points: Partial<Record<Grade, number>>;

  constructor(
    screen: ObservableSpacedRepetitionLessonScreen,
    tools: CardLessonTools,
    private readonly settings: SpacedRepetitionSettings,
    private readonly gradeBarDelegate: ReviewGradeBarDelegate,
  ) {
    const points = get("flashCardPointConfig");
    super(screen, tools, {
      lessonType: "spaced-repetition",
      isOnlyPractice: false,
      pointsPerAnswer: Math.max(...Object.values(points)),
      names: { finish: "anki flashcard", points: "flascard" },
    });
    this.points = points;
  }

  prepareCard(): void {
    const { reviewState, vocabularyList } = this.screen;
    const { vocabulary } = reviewState;
    if (this.settings.autoplayAudioBefore && !this.isTermHidden && this.tools.speaker.readsAloud())
      this.readTerm();
    // Whoever goes back to a card changes its grade, which counts from where the first one did.
    const term = vocabularyList.get(vocabulary.vocabularyId) ?? vocabulary;
    this.gradeBarDelegate.calculateNextReviewData(term, this.settings.feedbackButtons);
    this.tools.learningTimerDelegate.startTimer();
  }

  readonly setGrade = (grade: Grade): void => {
    const { screen } = this;
    const { shouldRunFadeOutAnimation, vocabulary } = screen.reviewState;
    if (shouldRunFadeOutAnimation || screen.shouldShowResult.get()) return;
    soundEffects.playTab();
    this.keepPoints(vocabulary.vocabularyId, this.points[grade] ?? 0);
    this.keepAnswer(vocabulary.vocabularyId, grade);
    this.nextItem();
  };

  /** Also leads past a term that was put away, without a grade. */
  readonly nextItem = (): void => {
    const { reviewState } = this.screen;
    const { cards } = this.tools;
    const next = reviewState.currentIndex + 1;
    if (!cards.isDone()) this.leaveCard(() => this.showCard(cards.next(), next));
    else if (!reviewState.shouldRunFadeOutAnimation) {
      this.stopReading();
      runInAction(() => {
        reviewState.currentIndex = next;
      });
      this.endLesson();
    }
  };

  protected override onTurned(): void {
    if (this.settings.autoplayAudio && this.tools.speaker.readsAloud()) this.readTerm();
  }
}
