import { observable } from "mobx";
import type { QuizGameItem } from "../../framework/clips/getDataForQuizGame";
import { ObservableClipQuestionScreen } from "../frame/ObservableClipQuestionScreen";

export class ObservableClipQuizScreen extends ObservableClipQuestionScreen<QuizGameItem> {
  /** The words in their places, by id, in the order in which they were tapped. */
  readonly placed = observable.array<string>();
  /** The word that was tapped too early. */
  @observable accessor wrongId: string | undefined;
}
