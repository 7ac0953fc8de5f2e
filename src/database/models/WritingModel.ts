/*
 * Configures ReviewModel for writing: the constructor supplies the scheduler and the names of the
 * level, last-done and disabled fields, and nothing is overridden.
 */
import { WritingScheduler } from "../schedulers/WritingScheduler";
import { ReviewModel } from "./ReviewModel";
import type { VocabularyModel } from "./VocabularyModel";

/** The reviews by writing. */
export class WritingModel extends ReviewModel {
  constructor(vocabularyModel: VocabularyModel) {
    super(vocabularyModel, new WritingScheduler(), {
      level: "writingLevel",
      lastDoneAt: "lastWrittenAt",
      disabled: "writingDisabled",
    });
  }
}
