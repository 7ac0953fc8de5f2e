import { observable } from "mobx";
import { ObservableClipQuestionScreen } from "../frame/ObservableClipQuestionScreen";
import type { QuizGameItem } from "../questions/getDataForQuizGame";

export class ObservableQuizVideoGameScreen extends ObservableClipQuestionScreen<QuizGameItem> {
  /** The words in their places, by id, in the order in which they were tapped. */
  readonly placed = observable.array<string>();
  /** The word that was tapped too early, for as long as it shows so. */
  @observable accessor wrongId: string | undefined;

  /** The lines that are complete and left. */
  get rightAnswer(): string[] {
    return this.questions.slice(0, this.gameIdx).map(({ subtitle }) => subtitle);
  }
}
