import { config } from "@/core/config/config";
import { SetExtraDataName } from "@/core/names/SetExtraDataName";
import { GameCommonSettingsDelegate } from "@/exercises/settings/GameCommonSettingsDelegate";
import { SetSettingsDelegate } from "@/exercises/settings/SetSettingsDelegate";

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
  /** Until the quiz has a choice of its own, it goes by what all games of the set have in common. */
  protected get defaults(): QuizSettings {
    const common = new GameCommonSettingsDelegate(this.setStore).getCurrentSettings();
    return {
      vocabularyPool: common.vocabularyPool === "learned" ? "learned" : "active",
      multipleChoiceQuizSize: config.quiz.multipleChoice.defaultQuizSize,
      writingQuizSize: config.quiz.writing.defaultQuizSize,
      writingAutoShowKeyboard: common.autoShowKeyboard,
      writingHighlightOnError: common.highlightOnError,
    };
  }
}
