/*
 * Makes the parts of a writing lesson from the props of its screen. Settings and questions are
 * ready as soon as the factory exists, because the model is built from them. The delegate follows
 * in a second step, as it needs that model. Both then work with the same question iterator, so the
 * place in the lesson is kept only once.
 */
import { config } from "@/core/config/config";
import { TypeSkillGame } from "@/core/enums/TypeSkillGame";
import { WritingScheduler } from "@/database/schedulers/WritingScheduler";
import { GameCommonSettingsDelegate } from "@/exercises/settings/GameCommonSettingsDelegate";
import { fetchSynonyms } from "../../framework/fetching/fetchSynonyms";
import { formatQuizTerms } from "../../quiz/formatQuizTerms";
import { WritingFormDelegate } from "../../quiz/writing/WritingFormDelegate";
import { WritingQuestionIterator } from "../../quiz/writing/WritingQuestionIterator";
import { WritingSettingsDelegate } from "../../settings/writing/WritingSettingsDelegate";
import { ReviewLessonFactory } from "../lesson/ReviewLessonFactory";
import type { ObservableWritingLessonScreen } from "./ObservableWritingLessonScreen";
import { WritingLessonScreenDelegate } from "./WritingLessonScreenDelegate";

export class WritingLessonScreenFactory extends ReviewLessonFactory {
  /**
   * Fields are set in the order they are written, after the base constructor has run. This one
   * uses eventBus and props from there and has to stand above settings, which reads from it.
   */
  private readonly settingsDelegate = new WritingSettingsDelegate(
    this.eventBus,
    this.props.rootStore.setStore,
  );
  readonly settings = this.settingsDelegate.getCurrentSettings();
  /** The model starts with the first of them, the delegate goes on. */
  readonly questions = new WritingQuestionIterator(formatQuizTerms(this.props.passedProps.vocabularyList));

  createScreenDelegate(screen: ObservableWritingLessonScreen): WritingLessonScreenDelegate {
    const { observer, props, questions, settings } = this;
    // The tools shared by review lessons get the common settings, while those of writing are
    // passed on their own.
    const commonSettingsDelegate = new GameCommonSettingsDelegate(props.rootStore.setStore);
    // The entries after the spread win over tools of the same name. The form delegate gets the
    // form state and result of the very model that is on screen, so what it records is what the
    // view and the lesson delegate read.
    return new WritingLessonScreenDelegate(
      screen,
      {
        ...this.createTools(screen, TypeSkillGame.WRITING, commonSettingsDelegate),
        settingsDelegate: this.settingsDelegate,
        questions,
        formDelegate: new WritingFormDelegate(
          observer,
          screen.writingFormState,
          screen.writingResult,
          (term, meanings) =>
            fetchSynonyms(this.eventBus, props.rootStore.setStore.existingCurrentSetId, term, meanings),
        ),
        timerDelegate: this.createTimerDelegate(screen),
        gradeBarDelegate: this.createGradeBarDelegate(
          screen,
          config.writing.maxLevel,
          new WritingScheduler(),
          this.settingsDelegate,
        ),
      },
      settings.autoplayAudio,
      settings.feedbackButtons,
    );
  }
}
