import type { DatabaseEventBus } from "../facade/DatabaseEventBus";
import { SpeakingScheduler } from "../schedulers/SpeakingScheduler";
import { WritingScheduler } from "../schedulers/WritingScheduler";
import { CategoryModel } from "./CategoryModel";
import { QuizModel } from "./QuizModel";
import { ReviewModel } from "./ReviewModel";
import { SpacedRepetitionModel } from "./SpacedRepetitionModel";
import { VocabularyLocalDataModel } from "./VocabularyLocalDataModel";
import { VocabularyModel } from "./VocabularyModel";

/** The terms of the word book, their reviews in each skill, and the questions that are drawn from them. */
export function createTermModels(events: DatabaseEventBus) {
  const vocabularyModel = new VocabularyModel(events);
  return {
    vocabularyModel,
    vocabularyLocalDataModel: new VocabularyLocalDataModel(),
    categoryModel: new CategoryModel(),
    spacedRepetitionModel: new SpacedRepetitionModel(vocabularyModel),
    writingModel: new ReviewModel(vocabularyModel, new WritingScheduler(), {
      level: "writingLevel",
      lastDoneAt: "lastWrittenAt",
      disabled: "writingDisabled",
    }),
    speakingModel: new ReviewModel(vocabularyModel, new SpeakingScheduler(), {
      level: "speakingLevel",
      lastDoneAt: "lastSpokenAt",
      disabled: "speakingDisabled",
    }),
    quizModel: new QuizModel(),
  };
}
