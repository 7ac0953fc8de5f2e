import type { DatabaseEventBus } from "../facade/DatabaseEventBus";
import { CategoryModel } from "./CategoryModel";
import { QuizModel } from "./QuizModel";
import { SpacedRepetitionModel } from "./SpacedRepetitionModel";
import { SpeakingModel } from "./SpeakingModel";
import { VocabularyLocalDataModel } from "./VocabularyLocalDataModel";
import { VocabularyModel } from "./VocabularyModel";
import { WritingModel } from "./WritingModel";

/** The terms of the word book, their reviews in each skill, and the questions that are drawn from them. */
export function createTermModels(events: DatabaseEventBus) {
  const vocabularyModel = new VocabularyModel(events);
  return {
    vocabularyModel,
    vocabularyLocalDataModel: new VocabularyLocalDataModel(),
    categoryModel: new CategoryModel(),
    spacedRepetitionModel: new SpacedRepetitionModel(vocabularyModel),
    writingModel: new WritingModel(vocabularyModel),
    speakingModel: new SpeakingModel(vocabularyModel),
    quizModel: new QuizModel(),
  };
}
