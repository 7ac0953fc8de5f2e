import type { MultiModel } from "../multi/createCourseMultiModel";
import type { ObservableSpeakFreeStyleChatBotQuestion } from "./ObservableSpeakFreeStyleChatBotQuestion";

/** A turn that is answered by choosing a reply. */
export interface ObservableCourseGameChatBotQuestion extends ObservableSpeakFreeStyleChatBotQuestion {
  randomAnswer: MultiModel;
}
