import { config } from "@/core/config/config";
import { SetExtraDataName } from "@/core/names/SetExtraDataName";
import { SetSettingsDelegate } from "../../framework/settings/SetSettingsDelegate";

export interface QuizSettings {
  /** The terms that quizzes draw from: those learned already, or all of them. */
  vocabularyPool: "learned" | "active";
  /** Questions per quiz. */
  multipleChoiceQuizSize: number;
  writingQuizSize: number;
  writingAutoShowKeyboard: boolean;
  writingHighlightOnError: boolean;
}

/** The current set's settings for quizzes. */
export class QuizSettingsDelegate extends SetSettingsDelegate<QuizSettings> {
  protected readonly names = {
    vocabularyPool: SetExtraDataName.QUIZ_VOCABULARY_POOL,
    multipleChoiceQuizSize: SetExtraDataName.QUIZ_MULTIPLE_CHOICE_MAX_LIMIT,
    writingQuizSize: SetExtraDataName.QUIZ_WRITING_MAX_LIMIT,
    writingAutoShowKeyboard: SetExtraDataName.QUIZ_WRITING_AUTO_SHOW_KEYBOARD,
    writingHighlightOnError: SetExtraDataName.QUIZ_WRITING_HIGHLIGHT_ON_ERROR,
  };
  protected readonly defaults: QuizSettings = {
    vocabularyPool: config.gameCommonSettings.vocabularyPool === "learned" ? "learned" : "active",
    multipleChoiceQuizSize: config.quiz.multipleChoice.defaultQuizSize,
    writingQuizSize: config.quiz.writing.defaultQuizSize,
    writingAutoShowKeyboard: config.gameCommonSettings.autoShowKeyboard,
    writingHighlightOnError: config.gameCommonSettings.highlightOnError,
  };
}
