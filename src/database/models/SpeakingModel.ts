/*
 * Binds the shared review logic of ReviewModel to speaking by passing it a scheduler and three
 * speaking field names, adding no methods itself.
 */
import { SpeakingScheduler } from "../schedulers/SpeakingScheduler";
import { ReviewModel } from "./ReviewModel";
import type { VocabularyModel } from "./VocabularyModel";

/** The reviews by speaking. */
export class SpeakingModel extends ReviewModel {
  constructor(vocabularyModel: VocabularyModel) {
    super(vocabularyModel, new SpeakingScheduler(), {
      level: "speakingLevel",
      lastDoneAt: "lastSpokenAt",
      disabled: "speakingDisabled",
    });
  }
}
