/*
 * Steps through a row of flash cards and reports progress to the player. The view calls `back` and
 * `next`, both of which end in `show`, where the sound stops, the index moves and the new card may
 * be spoken. Two indexes are kept: one for the card in view, one for how far the learner has
 * counted. After the last card the player is told of a silent correct answer.
 */
import { observable, runInAction } from "mobx";
import { GameAnswerType } from "@/core/enums/GameAnswerType";
import { openShare } from "@/ui-framework/utils/openShare";
import { getVideoAddress } from "@/video/links/getVideoAddress";
import type { QuestionPlayer } from "../QuestionPlayer";
import { toPlainText } from "../rich/toPlainText";
import type { CourseFlashCard } from "./createCards";

const HEARD = [GameAnswerType.FLASH_CARD_AUDIO_TEXT, GameAnswerType.FLASH_CARD_AUDIO_IMAGE];

/** Leads through the cards. Each counts once, however often the learner goes back. */
export class FlashCardDelegate {
  @observable accessor currentIndex = 0;
  /** The first card that has not counted yet. */
  private currentIndexMax = 0;

  constructor(
    readonly questionsFlashCards: readonly CourseFlashCard[],
    private readonly player: QuestionPlayer,
  ) {
    // The first card doesn't pass through `show`, so its sound has to start here.
    this.playHeardCard();
  }

  get card(): CourseFlashCard | undefined {
    return this.questionsFlashCards[this.currentIndex];
  }

  /** Of the card in view; empty while there is none. */
  get translation(): string {
    const { translate = "", untranslated = "" } = this.card ?? {};
    // The course's own translation wins; otherwise the player's cache is asked, but not for an
    // empty text.
    return translate || (untranslated && this.player.getTransTextCache(untranslated));
  }

  readonly back = (): void => this.show(this.currentIndex - 1);

  readonly next = (): void => {
    const { currentIndex, questionsFlashCards, player } = this;
    if (player.isChecking) return;
    const isLast = currentIndex === questionsFlashCards.length - 1;
    // Going back from index 1 to 0 leaves the maximum at 1, so `next` on card 0 counts nothing a
    // second time.
    if (currentIndex === this.currentIndexMax) {
      this.currentIndexMax++;
      player.updateIndexFromFlashCard(isLast);
    }
    if (isLast) player.handleAnswerCorrect({ isSilent: true });
    else this.show(currentIndex + 1);
  };

  readonly speak = (): void => {
    const { card, player } = this;
    if (!card) return;
    player.clips.pauseVideo();
    player.speaker.speakTerm({ vocabularyTerm: card.wordP, audio_f: card.audio });
  };

  readonly navigateToVideoDetailScreen = (): void => {
    if (this.card?.clip) this.player.navigateToVideoDetailScreen(this.card.clip);
  };

  /** Sends what the card says, and where its video is. */
  readonly share = (): void => {
    const { card, translation, player } = this;
    if (!card) return;
    // Without a clip there is no record, and the message then has neither title nor address.
    const record = card.clip && (player.clips.video?.record ?? card.clip.videoDetail);
    const texts = [card.wordP, card.def, card.describe, translation, card.context].map(toPlainText);
    const lines = [...texts, record?.title, record && getVideoAddress(record)].filter(Boolean);
    player.clips.pauseVideo();
    void openShare({ message: lines.join("\n") || player.params.lessonName });
  };

  private show(index: number): void {
    this.player.speaker.stop();
    runInAction(() => {
      this.currentIndex = Math.max(index, 0);
    });
    // Must follow the index change, because `card` is read through `currentIndex`.
    this.playHeardCard();
  }

  private playHeardCard(): void {
    const { answerType } = this.card ?? {};
    if (answerType && HEARD.includes(answerType)) this.speak();
  }
}
