import { ActionType } from "@/core/actions/ActionType";
import { toFailure } from "@/core/actions/toFailure";
import { ScreenName } from "@/core/enums/ScreenName";
import type { EventBus } from "@/core/events/EventBus";
import { strings } from "@/core/strings/strings";
import type { ObservableSetStore } from "@/state/set/ObservableSetStore";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import type { RequestDialogs } from "@/ui-framework/forms/RequestDialogs";
import { chooseWordBook } from "../../framework/play/chooseWordBook";
import { showCantPlayDialog } from "../../framework/play/showCantPlayDialog";
import { formatQuizTerms, type QuizTerm } from "../formatQuizTerms";
import type { ObservableQuizScreen } from "../models/ObservableQuizScreen";
import { MultipleChoiceQuestionIterator } from "../multiple-choice/MultipleChoiceQuestionIterator";
import { quizStrings } from "../quizStrings";
import type { QuizSettingsDelegate } from "../settings/QuizSettingsDelegate";

interface Tools {
  eventBus: EventBus;
  setStore: Pick<ObservableSetStore, "existingCurrentSetId">;
  quizSettingsDelegate: Pick<QuizSettingsDelegate, "getCurrentSettings">;
  requestDialogs: RequestDialogs;
  navigatorDelegate: NavigatorDelegate;
}

/** So many terms of any word book help out with wrong answers: a small one has hardly any. */
const OTHERS = 20;

/** Draws the terms of both quizzes. They come back here for the next ones. */
export class QuizScreenDelegate {
  private isDrawing = false;

  constructor(
    private readonly screen: ObservableQuizScreen,
    private readonly tools: Tools,
  ) {}

  readonly back = (): void => this.tools.navigatorDelegate.dismissScreen();

  readonly selectCategory = (): void => chooseWordBook(this.tools.navigatorDelegate, this.screen);

  readonly showSettings = (): void => this.tools.navigatorDelegate.push(ScreenName.QUIZ_SETTINGS_SCREEN);

  readonly startMultipleChoiceQuiz = (): void => {
    const { multipleChoiceQuizSize } = this.tools.quizSettingsDelegate.getCurrentSettings();
    this.draw(multipleChoiceQuizSize, async (vocabularyList) => {
      const others = vocabularyList.length > 0 ? await this.fetchTerms({ limit: OTHERS }) : [];
      if (new MultipleChoiceQuestionIterator(vocabularyList, others).getNumberOfQuestions() === 0)
        return undefined;
      const { startMultipleChoiceQuiz } = this;
      return () =>
        this.tools.navigatorDelegate.push(ScreenName.QUIZ_MULTIPLE_CHOICE_SCREEN, {
          vocabularyList,
          others,
          startMultipleChoiceQuiz,
        });
    });
  };

  readonly startWritingQuiz = (): void => {
    const { writingQuizSize } = this.tools.quizSettingsDelegate.getCurrentSettings();
    this.draw(writingQuizSize, async (vocabularyList) => {
      if (vocabularyList.length === 0) return undefined;
      const { startWritingQuiz } = this;
      return () =>
        this.tools.navigatorDelegate.push(ScreenName.QUIZ_WRITING_SCREEN, {
          vocabularyList,
          startWritingQuiz,
        });
    });
  };

  /** @param prepare answers how to open the quiz, or nothing where the terms are too few for one */
  private async draw(
    limit: number,
    prepare: (terms: QuizTerm[]) => Promise<(() => void) | undefined>,
  ): Promise<void> {
    if (this.isDrawing) return;
    this.isDrawing = true;
    const { quizSettingsDelegate, requestDialogs } = this.tools;
    const learnedOnly = quizSettingsDelegate.getCurrentSettings().vocabularyPool === "learned";
    const selectedCategoryNames = this.screen.selectedCategoryNames?.slice();
    let open: (() => void) | undefined;
    try {
      open = await prepare(await this.fetchTerms({ limit, selectedCategoryNames }, learnedOnly));
    } catch (caught) {
      requestDialogs.showFailure(toFailure(caught));
      return;
    } finally {
      this.isDrawing = false;
    }
    if (open) requestDialogs.dismiss(open);
    else showCantPlayDialog(requestDialogs, learnedOnly ? quizStrings.nothingLearned : undefined);
  }

  private async fetchTerms(
    choice: { limit: number; selectedCategoryNames?: string[] },
    learnedOnly = false,
  ): Promise<QuizTerm[]> {
    const { eventBus, setStore, requestDialogs } = this.tools;
    const { vocabularyList } = await eventBus.request(
      ActionType.GAME__FETCH_VOCABULARY,
      { setId: setStore.existingCurrentSetId, ...choice, quiz: { learnedOnly } },
      { onProgress: () => requestDialogs.showWaiting(strings.Preparing_wait) },
    );
    return formatQuizTerms(vocabularyList);
  }
}
