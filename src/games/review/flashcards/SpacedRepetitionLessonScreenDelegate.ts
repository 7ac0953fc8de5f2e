/*
 * Runs a lesson of graded cards on top of CardLessonDelegate. An answer comes in through setGrade,
 * which keeps its points and grade under the term's id and hands over to nextItem; that shows the
 * following card or ends the lesson. prepareCard readies the grade buttons and the timer for the
 * card in view. The fade-out flag and shouldShowResult, both in the model, see to it that a card
 * is answered once.
 */
import { runInAction } from "mobx";
import { get } from "@/core/config/remoteSettings";
import type { Grade } from "@/core/enums/Grade";
import { TypeSkillGame } from "@/core/enums/TypeSkillGame";
import type { SpacedRepetitionSettings } from "@/exercises/settings/SpacedRepetitionSettingsDelegate";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { soundEffects } from "@/ui-framework/sounds/soundEffects";
import { ReviewGradeDataDelegate } from "../../grades/sheet/ReviewGradeDataDelegate";
import { CardLessonDelegate } from "../card/CardLessonDelegate";
import type { CardLessonTools } from "../card/createCardTools";
import type { ObservableSpacedRepetitionLessonScreen } from "../card/ObservableSpacedRepetitionLessonScreen";
import { ReviewGradeBarDelegate } from "../card/ReviewGradeBarDelegate";
import type { ReviewLessonParams } from "../lesson/ObservableReviewLesson";

/** The learner turns each card, and says how well its term was known. */
export class SpacedRepetitionLessonScreenDelegate extends CardLessonDelegate {
  private readonly points: Partial<Record<Grade, number>>;
  private readonly settings: SpacedRepetitionSettings;
  private readonly gradeBarDelegate: ReviewGradeBarDelegate;

  constructor(
    screen: OpenScreen<ReviewLessonParams, ObservableSpacedRepetitionLessonScreen>,
    tools: CardLessonTools<SpacedRepetitionSettings>,
  ) {
    // Held in a local first, because this cannot be used until super has run, and super already
    // needs the highest value.
    const points = get("flashCardPointConfig");
    super(screen, tools, {
      skill: TypeSkillGame.INPUT,
      isOnlyPractice: false,
      pointsPerAnswer: Math.max(...Object.values(points)),
      names: { finish: "anki flashcard", points: "flascard" },
    });
    this.points = points;
    this.settings = tools.settingsDelegate.getCurrentSettings();
    this.gradeBarDelegate = new ReviewGradeBarDelegate(
      this.model.reviewGradeBarState,
      new ReviewGradeDataDelegate(TypeSkillGame.INPUT, screen.rootStore),
    );
  }

  prepareCard(): void {
    const { reviewState, vocabularyList } = this.model;
    const { vocabulary } = reviewState;
    // A hidden term is the answer, so it is not read here; onTurned can read it once the card is
    // turned.
    if (this.settings.autoplayAudioBefore && !this.isTermHidden && this.tools.speaker.readsAloud())
      this.readTerm();
    // Whoever goes back to a card changes its grade, which counts from where the first one did.
    const term = vocabularyList.get(vocabulary.vocabularyId) ?? vocabulary;
    this.gradeBarDelegate.calculateNextReviewData(term, this.settings.feedbackButtons);
    this.tools.learningTimerDelegate.startTimer();
  }

  readonly setGrade = (grade: Grade): void => {
    const { reviewState, shouldShowResult } = this.model;
    const { shouldRunFadeOutAnimation, vocabulary } = reviewState;
    // Both checks are needed: the last card never fades out, so there only the shown result stops
    // a second touch.
    if (shouldRunFadeOutAnimation || shouldShowResult.get()) return;
    soundEffects.playTab();
    // Points and grade are kept before nextItem, which ends the lesson on the last card. A grade
    // without configured points counts 0.
    this.keepPoints(vocabulary.vocabularyId, this.points[grade] ?? 0);
    this.keepAnswer(vocabulary.vocabularyId, grade);
    this.nextItem();
  };

  /** Also leads past a term that was put away, without a grade. */
  readonly nextItem = (): void => {
    const { cards, reviewState } = this.model;
    const next = reviewState.currentIndex + 1;
    // cards.next() waits inside the callback, so that a touch during the fade-out uses up no card.
    if (!cards.isDone()) this.leaveCard(() => this.showCard(cards.next(), next));
    else if (!reviewState.shouldRunFadeOutAnimation) {
      // The last card does not go through leaveCard, so reading has to be stopped here.
      this.stopReading();
      runInAction(() => {
        // One past the last card: with three cards the index becomes 3, equal to the total.
        reviewState.currentIndex = next;
      });
      this.endLesson();
    }
  };

  protected override onTurned(): void {
    if (this.settings.autoplayAudio && this.tools.speaker.readsAloud()) this.readTerm();
  }
}
