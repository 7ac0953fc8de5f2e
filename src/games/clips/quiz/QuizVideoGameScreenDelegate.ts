import { observable, runInAction } from "mobx";
import type { DialogLine } from "@/state/video/VideoRecord";
import { soundEffects } from "@/ui-framework/sounds/soundEffects";
import { ClipQuestionDelegate } from "../frame/ClipQuestionDelegate";
import { cleanLines } from "../frame/cleanLines";
import { ObservableClipQuestionScreen } from "../frame/ObservableClipGameScreen";
import { getDataForQuizGame, type QuizGameItem, type WordChip } from "../questions/getDataForQuizGame";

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

const MIN_WORDS = 2;
/** Milliseconds. */
const WRONG_EFFECT = 500;

/** The learner builds each line from its words. */
export class QuizVideoGameScreenDelegate extends ClipQuestionDelegate<
  QuizGameItem,
  ObservableQuizVideoGameScreen
> {
  private wrongEffect: ReturnType<typeof setTimeout> | undefined;

  protected createQuestions(lines: readonly DialogLine[]): QuizGameItem[] {
    return getDataForQuizGame(cleanLines(lines, MIN_WORDS));
  }

  protected getSeq({ seq }: QuizGameItem): number {
    return seq;
  }

  protected override ask(): void {
    runInAction(() => {
      this.model.placed.clear();
      this.model.wrongId = undefined;
    });
    super.ask();
  }

  /**
   * A right word is in its place at once, however long the view lets it fly.
   * A word that comes twice may be taken from either place.
   */
  readonly onClickItem = ({ id, text }: WordChip): void => {
    const { placed, question } = this.model;
    if (!question || placed.includes(id)) return;
    const isRight = question.parseWord[placed.length]?.text === text;
    clearTimeout(this.wrongEffect);
    runInAction(() => {
      this.model.wrongId = isRight ? undefined : id;
      if (isRight) placed.push(id);
    });
    if (isRight) {
      soundEffects.playCorrect();
      if (placed.length === question.parseWord.length) this.answer(true);
    } else {
      soundEffects.playInCorrect();
      this.countRetry();
      this.wrongEffect = setTimeout(this.endWrongEffect, WRONG_EFFECT);
    }
  };

  private readonly endWrongEffect = (): void =>
    runInAction(() => {
      this.model.wrongId = undefined;
    });

  override stop(): void {
    clearTimeout(this.wrongEffect);
    super.stop();
  }
}
