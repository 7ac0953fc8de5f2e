import { observable, observableRef, runInAction } from "mobx";
import { config } from "@/core/config/config";
import { link } from "@/core/media/link";
import { CourseMultiDelegate } from "../multi/CourseMultiDelegate";
import type { QuestionPlayer } from "../QuestionPlayer";
import { Conversation, type CourseChatMessage } from "./Conversation";
import type { ObservableCourseGameChatBotQuestion } from "./createReplyTurns";

/** How long a wrong reply is shown to be wrong. */
const WRONG_DURATION = 700;
/** How long the bot thinks about what it says next. */
const PAUSE = 800;

/** Leads a conversation in which the learner chooses what to reply. */
export class CourseChatBotDelegate {
  readonly conversation: Conversation;
  /** The replies to the line that the bot said last. */
  @observableRef accessor replies: CourseMultiDelegate | undefined;
  @observable accessor currentIndex = 0;
  @observable accessor isComplete = false;
  @observable private accessor isAnswered = false;
  private timer: ReturnType<typeof setTimeout> | undefined;

  constructor(
    private readonly turns: readonly ObservableCourseGameChatBotQuestion[],
    private readonly player: QuestionPlayer,
  ) {
    this.conversation = new Conversation(player);
  }

  get turn(): ObservableCourseGameChatBotQuestion | undefined {
    return this.turns[this.currentIndex];
  }

  /** A reply can't be chosen now. */
  get isChecking(): boolean {
    return this.isAnswered || this.conversation.isTyping || this.player.isChecking;
  }

  /** @param delay in milliseconds, before the bot's first line */
  readonly startQuestionBot = (delay: number): void => this.ask(0, delay);

  readonly onSpeakEachMessage = (message: CourseChatMessage): void => {
    const turn = this.turns[message.index];
    const line = message.isOwn || !turn ? { textBot: message.text, audioBot: "" } : turn;
    this.conversation.speakLine(message, line);
  };

  readonly finish = (): void => this.player.handleAnswerCorrect({ isSilent: true });

  readonly close = (): void => {
    clearTimeout(this.timer);
    this.conversation.close();
  };

  private ask(index: number, delay: number): void {
    const turn = this.turns[index];
    if (!turn) return;
    runInAction(() => {
      this.isAnswered = false;
      this.currentIndex = index;
      this.replies = new CourseMultiDelegate(turn.randomAnswer, this.createJudge(index), WRONG_DURATION);
    });
    this.player.holdClock(false);
    this.conversation.post(turn, index, delay);
  }

  private createJudge(index: number): ConstructorParameters<typeof CourseMultiDelegate>[1] {
    const { player } = this;
    const isChecking = () => this.isChecking;
    return {
      get isChecking() {
        return isChecking();
      },
      handleAnswerCorrect: () => this.goOn(index),
      handleAnswerInCorrect: () => player.setHeartAndCheckOver(),
      holdClock: player.holdClock,
      leaveOut: player.leaveOut,
      showExplain: player.showExplain,
      vote: player.vote,
    };
  }

  /** The right reply is seen to be right before it is sent. */
  private goOn(index: number): void {
    runInAction(() => {
      this.isAnswered = true;
    });
    this.player.holdClock(true);
    this.timer = setTimeout(() => {
      const { text = "", image } =
        this.turns[index]?.randomAnswer.choices.find(({ isCorrect }) => isCorrect) ?? {};
      this.conversation.answer(index, text, link(image) || undefined);
      if (index < this.turns.length - 1) this.ask(index + 1, PAUSE);
      else
        runInAction(() => {
          this.isComplete = true;
        });
    }, config.multi.durationAni);
  }
}
