import { observable, observableRef, runInAction } from "mobx";
import { link } from "@/core/media/link";
import type { QuestionPlayer } from "../QuestionPlayer";
import type { ObservableSpeakFreeStyleChatBotQuestion } from "./createChatTurns";

/** One bubble of a conversation. */
export interface CourseChatMessage {
  id: string;
  /** The turn to which it belongs. */
  index: number;
  text: string;
  isOwn: boolean;
  /** The address of a picture. */
  image?: string;
}

/** What was said so far, and what is being said. */
export class Conversation {
  @observableRef accessor messages: readonly CourseChatMessage[] = [];
  /** The message that is heard; empty when none is. */
  @observable accessor messId = "";
  /** The bot is about to say something. */
  @observable accessor isTyping = true;
  private timer: ReturnType<typeof setTimeout> | undefined;

  constructor(private readonly player: Pick<QuestionPlayer, "speaker">) {}

  /** The bot says its line after so many milliseconds. */
  post(turn: ObservableSpeakFreeStyleChatBotQuestion, index: number, delay: number): void {
    clearTimeout(this.timer);
    runInAction(() => {
      this.isTyping = true;
    });
    this.timer = setTimeout(() => {
      const { textBot: text, imageBot } = turn;
      const message = { id: `bot-${index}`, index, text, isOwn: false, image: link(imageBot) || undefined };
      runInAction(() => {
        this.isTyping = false;
        this.messages = [...this.messages, message];
      });
      this.speakLine(message, turn);
    }, delay);
  }

  /** The learner's answer to a turn. */
  answer(index: number, text: string, image?: string): void {
    const message = { id: `own-${index}`, index, text, isOwn: true, image };
    runInAction(() => {
      this.messages = [...this.messages, message];
    });
  }

  /** The learner takes the answer back. */
  retract(index: number): void {
    runInAction(() => {
      this.messages = this.messages.filter(({ id }) => id !== `own-${index}`);
    });
  }

  speakLine(
    message: CourseChatMessage,
    { textBot, audioBot }: Pick<ObservableSpeakFreeStyleChatBotQuestion, "textBot" | "audioBot">,
  ): void {
    this.follow(message, (done) =>
      this.player.speaker.speakTerm({ vocabularyTerm: textBot, audio_f: audioBot }, done),
    );
  }

  /** Shows that the message is heard, for as long as `play` takes. */
  follow({ id }: CourseChatMessage, play: (done: () => void) => void): void {
    runInAction(() => {
      this.messId = id;
    });
    play(() => {
      // The next message may have taken its place.
      if (this.messId === id)
        runInAction(() => {
          this.messId = "";
        });
    });
  }

  close(): void {
    clearTimeout(this.timer);
    this.player.speaker.stop();
  }
}
