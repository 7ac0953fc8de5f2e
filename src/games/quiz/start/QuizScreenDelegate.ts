/*
 * Starts both quizzes from one screen. The start methods read a quiz size and hand draw a prepare
 * callback, which answers with a function that opens the quiz, or with undefined where the terms
 * don't suffice. draw fetches the terms, runs prepare, and then opens the quiz or explains why
 * none can be played. The start methods also travel along as navigation params, so a finished quiz
 * draws its next terms through this same delegate, with the settings and categories that hold by
 * then.
 */
import { observableRef } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { toFailure } from "@/core/actions/toFailure";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { RequestDialogs } from "@/ui-framework/forms/RequestDialogs";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { chooseWordBook } from "../../framework/play/chooseWordBook";
import { explainTooFew, showCantPlayDialog } from "../../framework/play/showCantPlayDialog";
import { formatQuizTerms, type QuizTerm } from "../formatQuizTerms";
import { MultipleChoiceQuestionIterator } from "../multiple-choice/MultipleChoiceQuestionIterator";
import { quizStrings } from "../quizStrings";
import { QuizSettingsDelegate } from "../settings/QuizSettingsDelegate";

/** Where the quizzes start. */
export class ObservableQuizScreen extends ObservableScreen {
  /** Undefined: the whole word book. */
  @observableRef accessor selectedCategoryNames: readonly string[] | undefined;

  constructor(selectedCategoryNames?: readonly string[]) {
    super();
    this.selectedCategoryNames = selectedCategoryNames;
  }
}

/** So many terms of any word book help out with wrong answers: a small one has hardly any. */
const OTHERS = 20;

/** Draws the terms of both quizzes. They come back here for the next ones. */
export class QuizScreenDelegate {
  /**
   * True from the start of a draw until its fetching and preparing have ended, so that a second
   * tap neither fetches again nor pushes a second quiz. Both start methods share it.
   */
  private isDrawing = false;

  private readonly requestDialogs: RequestDialogs;
  private readonly quizSettingsDelegate: QuizSettingsDelegate;

  constructor(private readonly screen: OpenScreen<object, ObservableQuizScreen>) {
    const { dialogDelegate, eventBus, rootStore } = screen;
    this.requestDialogs = new RequestDialogs(dialogDelegate);
    this.quizSettingsDelegate = new QuizSettingsDelegate(eventBus, rootStore.setStore);
  }

  readonly back = (): void => this.screen.navigatorDelegate.dismissScreen();

  readonly selectCategory = (): void => chooseWordBook(this.screen);

  readonly showSettings = (): void => this.screen.navigatorDelegate.push(ScreenName.QUIZ_SETTINGS_SCREEN);

  readonly startMultipleChoiceQuiz = (): void => {
    const { multipleChoiceQuizSize } = this.quizSettingsDelegate.getCurrentSettings();
    this.draw(multipleChoiceQuizSize, async (vocabularyList) => {
      // Fetched without categories and without the learned filter, so wrong answers can come from
      // terms the quiz itself would not ask. With nothing to ask, the second request is spared.
      const others = vocabularyList.length > 0 ? await this.fetchTerms({ limit: OTHERS }) : [];
      // Terms alone don't make a quiz, so the iterator is built here just to count its questions.
      // The quiz screen gets the two lists, not this iterator.
      if (new MultipleChoiceQuestionIterator(vocabularyList, others).getNumberOfQuestions() === 0)
        return undefined;
      const { startMultipleChoiceQuiz } = this;
      return () =>
        this.screen.navigatorDelegate.push(ScreenName.QUIZ_MULTIPLE_CHOICE_SCREEN, {
          vocabularyList,
          others,
          startMultipleChoiceQuiz,
        });
    });
  };

  readonly startWritingQuiz = (): void => {
    const { writingQuizSize } = this.quizSettingsDelegate.getCurrentSettings();
    this.draw(writingQuizSize, async (vocabularyList) => {
      // One term is enough here, since writing needs no wrong answers: 1 term opens the quiz, 0
      // leads to the explanation in draw.
      if (vocabularyList.length === 0) return undefined;
      const { startWritingQuiz } = this;
      return () =>
        this.screen.navigatorDelegate.push(ScreenName.QUIZ_WRITING_SCREEN, {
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
    const { quizSettingsDelegate, requestDialogs } = this;
    const learnedOnly = quizSettingsDelegate.getCurrentSettings().vocabularyPool === "learned";
    // The copy fits the mutable array type of the request, and the explanation below then speaks
    // of the same categories as the fetch, even if the selection changes while it runs. Undefined
    // stays undefined.
    const selectedCategoryNames = this.screen.observableScreen.selectedCategoryNames?.slice();
    let open: (() => void) | undefined;
    try {
      // prepare is awaited inside the try, so a failure of its own fetch for wrong answers is
      // shown like one of the first fetch.
      open = await prepare(await this.fetchTerms({ limit, selectedCategoryNames }, learnedOnly));
    } catch (caught) {
      requestDialogs.showFailure(toFailure(caught));
      return;
    } finally {
      this.isDrawing = false;
    }
    // The push is handed to dismiss instead of being called beside it, because the waiting dialog
    // may still be up. Without a quiz, the learned pool gets its own message, as there the setting
    // can be the cause.
    if (open) requestDialogs.dismiss(open);
    else if (learnedOnly) showCantPlayDialog(requestDialogs, quizStrings.nothingLearned);
    else void explainTooFew(this.screen, requestDialogs, selectedCategoryNames);
  }

  private async fetchTerms(
    choice: { limit: number; selectedCategoryNames?: string[] },
    learnedOnly = false,
  ): Promise<QuizTerm[]> {
    const { eventBus, rootStore } = this.screen;
    // choice is spread into the request, so a call without selectedCategoryNames sends no category
    // filter at all.
    const { vocabularyList } = await eventBus.request(
      ActionType.GAME__FETCH_VOCABULARY,
      { setId: rootStore.setStore.existingCurrentSetId, ...choice, quiz: { learnedOnly } },
      { onProgress: () => this.requestDialogs.showWaiting(strings.Preparing_wait) },
    );
    return formatQuizTerms(vocabularyList);
  }
}
