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
    const canAsk = (terms: QuizTerm[]) =>
      new MultipleChoiceQuestionIterator(terms).getNumberOfQuestions() > 0;
    this.draw(multipleChoiceQuizSize, canAsk, (vocabularyList) =>
      this.tools.navigatorDelegate.push(ScreenName.QUIZ_MULTIPLE_CHOICE_SCREEN, {
        vocabularyList,
        startMultipleChoiceQuiz: this.startMultipleChoiceQuiz,
      }),
    );
  };

  readonly startWritingQuiz = (): void => {
    const { writingQuizSize } = this.tools.quizSettingsDelegate.getCurrentSettings();
    const canAsk = (terms: QuizTerm[]) => terms.length > 0;
    this.draw(writingQuizSize, canAsk, (vocabularyList) =>
      this.tools.navigatorDelegate.push(ScreenName.QUIZ_WRITING_SCREEN, {
        vocabularyList,
        startWritingQuiz: this.startWritingQuiz,
      }),
    );
  };

  private async draw(
    limit: number,
    canAsk: (terms: QuizTerm[]) => boolean,
    open: (terms: QuizTerm[]) => void,
  ): Promise<void> {
    if (this.isDrawing) return;
    this.isDrawing = true;
    const { eventBus, setStore, quizSettingsDelegate, requestDialogs } = this.tools;
    const learnedOnly = quizSettingsDelegate.getCurrentSettings().vocabularyPool === "learned";
    let terms: QuizTerm[];
    try {
      const { vocabularyList } = await eventBus.request(
        ActionType.GAME__FETCH_VOCABULARY,
        {
          setId: setStore.existingCurrentSetId,
          selectedCategoryNames: this.screen.selectedCategoryNames?.slice(),
          limit,
          quiz: { learnedOnly },
        },
        { onProgress: () => requestDialogs.showWaiting(strings.Preparing_wait) },
      );
      terms = formatQuizTerms(vocabularyList);
    } catch (caught) {
      requestDialogs.showFailure(toFailure(caught));
      return;
    } finally {
      this.isDrawing = false;
    }
    if (!canAsk(terms))
      showCantPlayDialog(requestDialogs, learnedOnly ? quizStrings.nothingLearned : undefined);
    else requestDialogs.dismiss(() => open(terms));
  }
}
