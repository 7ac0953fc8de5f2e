import { observable, runInAction } from "mobx";
import { GameAnswerType } from "@/core/enums/GameAnswerType";
import type { QuestionPlayer } from "../QuestionPlayer";
import type { CourseFlashCard } from "./CourseFlashCard";

const HEARD = [GameAnswerType.FLASH_CARD_AUDIO_TEXT, GameAnswerType.FLASH_CARD_AUDIO_IMAGE];

/** Leads through the cards. Each counts once, however often the learner goes back. */
export class FlashCardDelegate {
  @observable accessor index = 0;
  private furthest = 0;

  constructor(
    readonly cards: readonly CourseFlashCard[],
    private readonly player: QuestionPlayer,
  ) {
    this.playHeardCard();
  }

  get card(): CourseFlashCard | undefined {
    return this.cards[this.index];
  }

  readonly back = (): void => this.show(this.index - 1);

  readonly next = (): void => {
    const { index, cards, player } = this;
    if (player.isChecking) return;
    const isLast = index === cards.length - 1;
    if (index === this.furthest) {
      this.furthest++;
      player.updateIndexFromFlashCard(isLast);
    }
    if (isLast) player.handleAnswerCorrect({ isSilent: true });
    else this.show(index + 1);
  };

  readonly speak = (): void => {
    if (this.card) this.player.speaker.speakTerm({ vocabularyTerm: this.card.wordP });
  };

  readonly openVideo = (): void => {
    if (this.card) this.player.openVideo(this.card.videoId);
  };

  private show(index: number): void {
    this.player.speaker.stop();
    runInAction(() => {
      this.index = Math.max(index, 0);
    });
    this.playHeardCard();
  }

  private playHeardCard(): void {
    const { answerType } = this.card ?? {};
    if (answerType && HEARD.includes(answerType)) this.speak();
  }
}
