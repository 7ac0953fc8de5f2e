/*
 * Runs a spoken conversation turn by turn: the bot posts a line, the learner's speech becomes the
 * answer, and the learner then retries or goes on. Each turn has a speech engine of its own, and
 * turns, engines and message indexes share the same numbering. Whether a turn is answered isn't
 * stored but read from the last message of the conversation. The view starts the talk with
 * startQuestionBot and must call close at the end. After the last turn the talk may be offered for
 * saving before the player is told that the question is done.
 */
import { observable, runInAction } from "mobx";
import type { ReactElement } from "react";
import { strings } from "@/core/strings/strings";
import { Images } from "@/core/theme/Images";
import { PermissionGoSettingDelegate } from "@/exercises/speaking/recorder/PermissionGoSettingDelegate";
import { SpeechEngine } from "@/exercises/speaking/speech/SpeechEngine";
import { Conversation, type CourseChatMessage } from "../chatbot/Conversation";
import type { ObservableSpeakFreeStyleChatBotQuestion } from "../chatbot/createChatTurns";
import { playerStrings } from "../playerStrings";
import type { QuestionPlayer } from "../QuestionPlayer";
import { confirmSkip } from "./confirmSkip";
import type { Talk } from "./createTalk";
import { SaveTalkDelegate } from "./SaveTalkDelegate";

/** How long the bot thinks about what it says next. */
const PAUSE = 800;

/** Leads a conversation in which the learner answers aloud, in words of their own. */
export class SpeakFreeStyleDelegate {
  readonly conversation: Conversation;
  readonly saveTalkDelegate: SaveTalkDelegate;
  /**
   * Picks both the turn and its engine, so changing it switches the microphone to another
   * recording as well.
   */
  @observable accessor currentIndex = 0;
  /** An answer was recorded again. */
  private isModify = false;
  /** One for each turn: it keeps what was said there. */
  private readonly engines: readonly SpeechEngine[];

  constructor(
    private readonly talk: Talk,
    private readonly player: QuestionPlayer,
  ) {
    this.conversation = new Conversation(player);
    const { showSetting } = new PermissionGoSettingDelegate(player.dialogDelegate);
    // The index in the file name keeps the recordings of different turns apart: the second turn
    // records to cache/speech/talk-1. A new try at the same turn uses the same path again.
    this.engines = talk.turns.map(
      (_, index) =>
        new SpeechEngine({
          getLanguageCode: () => player.languageCode,
          isContinuous: true,
          recordTo: `cache/speech/talk-${index}`,
          onSpeechStart: this.stopSpeak,
          // The clock is held once an answer is there, so reading it over or choosing what to do
          // next costs no time. It runs again with tryAgain or the next turn.
          onSpeechResults: (text) => {
            player.holdClock(true);
            this.conversation.answer(index, text);
          },
          onRefused: showSetting,
        }),
    );
    // The save delegate gets the same engines, in turn order, since it pairs each recording with
    // the bot's line by index. It calls finish once the talk is saved or the offer is refused.
    this.saveTalkDelegate = new SaveTalkDelegate(talk, this.engines, player, this.finish);
  }

  get question(): ObservableSpeakFreeStyleChatBotQuestion | undefined {
    return this.talk.turns[this.currentIndex];
  }

  get engine(): SpeechEngine | undefined {
    return this.engines[this.currentIndex];
  }

  /**
   * False while there are no messages, while the bot's line is the last one, and again after the
   * answer is retracted.
   */
  get isAnswered(): boolean {
    return this.conversation.messages.at(-1)?.isOwn === true;
  }

  /**
   * With two turns this is true at index 1. createTalk makes no talk without turns, so there is a
   * last one to reach.
   */
  get isLast(): boolean {
    return this.currentIndex === this.talk.turns.length - 1;
  }

  /** @param delay in milliseconds, before the bot's first line */
  readonly startQuestionBot = (delay: number): void => this.ask(0, delay);

  /**
   * Sound is stopped first, so that a replayed answer doesn't run into the bot's next line. Only a
   * talk in which some answer was tried again brings up the offer to save; otherwise the last turn
   * ends at once.
   */
  readonly next = (): void => {
    const { saveTalkDelegate } = this;
    this.stopSpeak();
    if (!this.isLast) this.ask(this.currentIndex + 1, PAUSE);
    else if (this.isModify && saveTalkDelegate.canSave) saveTalkDelegate.showPopupSaveModify();
    else this.finish();
  };

  /** Asks before the lesson is left: the talk would begin anew. */
  backToMain(onContinue: () => void, onQuit: () => void): void {
    const { dialogDelegate } = this.player;
    this.stopSpeak();
    // An unanswered turn may have a recording under way, which is dropped before the question
    // appears. A finished answer is left alone, as the learner may choose to stay.
    if (!this.isAnswered) this.engine?.clear();
    dialogDelegate.confirm({
      icon: Images.WONDER,
      title: strings.areYouSure,
      message: playerStrings.notSavedProgressQuitDesc,
      answer: strings.Quit,
      onConfirm: onQuit,
      refusal: strings.playContinue,
      onRefuse: onContinue,
      closeOnTouchOutside: false,
      hidesCloseButton: true,
      // A press beside the dialog counts as staying, so the lesson isn't lost by a stray touch.
      onBackgroundPress: () => dialogDelegate.dismiss(onContinue),
    });
  }

  /**
   * The old recording and the old message go together; with the message gone isAnswered is false
   * and the microphone comes back. isModify stays set for the rest of the talk, whichever turn was
   * repeated.
   */
  readonly tryAgain = (): void => {
    this.isModify = true;
    this.player.holdClock(false);
    this.engine?.clear();
    this.conversation.retract(this.currentIndex);
  };

  readonly skip = (): void => confirmSkip(this.player);

  /** The learner hears themselves, where the device has kept what they said. */
  readonly onSpeakEachMessage = (message: CourseChatMessage): void => {
    const { conversation, engines, talk } = this;
    this.stopSpeak();
    // A message carries the index of its turn, so an older line finds its own recording even when
    // the talk has moved on. An own message without a recording is spoken from its text, and a bot
    // line from its turn.
    const [engine, turn] = [engines[message.index], talk.turns[message.index]];
    if (message.isOwn && engine?.hasRecording)
      conversation.follow(message, (done) => void engine.playAgain().then(done));
    else if (message.isOwn || !turn) conversation.speakLine(message, { textBot: message.text, audioBot: "" });
    else conversation.speakLine(message, turn);
  };

  /**
   * Takes the sample of the current turn. Missing text becomes an empty term, while missing audio
   * stays undefined.
   */
  readonly speakSample = (): void => {
    this.stopSpeak();
    const { text: vocabularyTerm = "", audioAnswer: audio_f } = this.question ?? {};
    this.player.speaker.speakTerm({ vocabularyTerm, audio_f });
  };

  /** @param mainElem shows the sample */
  readonly seeSampleAnswer = (mainElem: ReactElement): void => {
    // Closing the dialog by any way that reports onClose also silences the sample.
    const { dialogDelegate, speaker } = this.player;
    dialogDelegate.showInput({
      title: strings.Sample_answer,
      mainElem,
      closeOnTouchOutside: true,
      onClose: speaker.stop,
      buttonList: [{ text: strings.OK, type: "save", onPress: () => dialogDelegate.dismiss() }],
    });
  };

  /**
   * Every engine is disposed of, not just the current one, because all of them were created up
   * front.
   */
  readonly close = (): void => {
    for (const engine of this.engines) engine.dispose();
    this.conversation.close();
  };

  /**
   * A talk isn't judged: reaching its end counts as a correct answer, whatever was said.
   */
  private readonly finish = (): void => this.player.handleAnswerCorrect({ isSilent: true });

  /**
   * A recording of any turn may be playing, so all engines are stopped along with the shared
   * speaker.
   */
  private readonly stopSpeak = (): void => {
    for (const engine of this.engines) engine.stopPlayAgainSound();
    this.player.speaker.stop();
  };

  /**
   * An index without a turn changes nothing. Otherwise the index moves before the line is posted,
   * so that question and engine already belong to the new turn when the bot begins.
   */
  private ask(index: number, delay: number): void {
    const turn = this.talk.turns[index];
    if (!turn) return;
    runInAction(() => {
      this.currentIndex = index;
    });
    this.player.holdClock(false);
    this.conversation.post(turn, index, delay);
  }
}
