/*
 * Connects a reader's model with the shared `speakingController`: it starts speech, pauses it for
 * a look-up, and saves the learner's choices of speed and look-up. A subclass gathers words and
 * chunks and hands them to `speak`, then hears back through `onWord` and `onFinished`.
 * `setReading` keeps the model's reading state and the device's wakefulness in step, so changes of
 * that state should go through it.
 */
import { runInAction } from "mobx";
import { UserExtraDataName } from "@/core/names/UserExtraDataName";
import { reportFailure } from "@/core/utils/reportFailure";
import { keepAwake } from "@/platform/keep-awake";
import type { SpokenChunk } from "@/state/read-aloud/SpeakEngine";
import { type ReadWord, speakingController } from "@/state/read-aloud/SpeakingController";
import { getLearnedLanguage } from "@/state/set/getLearnedLanguage";
import { saveChoice } from "@/state/settings/saveChoice";
import { VoiceDelegate } from "@/state/settings/VoiceDelegate";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { showSnackBar } from "@/ui-framework/messages/messages";
import type { ObservableReaderScreen } from "./ObservableReaderScreen";
import { readerStrings } from "./readerStrings";
import { toRate } from "./speed/speedScale";

/** The voice of a reader. What is read next, and how a spoken word is marked, is each reader's own. */
export abstract class BaseReadAloudDelegate<Model extends ObservableReaderScreen = ObservableReaderScreen> {
  /**
   * True from `interrupt` until `goOn` or the next `setReading`. It lets `goOn` resume only what
   * `interrupt` has paused.
   */
  private isInterrupted = false;

  constructor(protected readonly screen: OpenScreen<object, Model>) {}

  protected get model(): Model {
    return this.screen.observableScreen;
  }

  /** Falls silent while a word is looked up. */
  readonly interrupt = (): void => {
    // When nothing is read, the flag must stay false, or closing a look-up would call `resume`
    // with nothing paused here. `isReadAudio` stays true during the pause.
    if (!this.model.isReadAudio) return;
    this.isInterrupted = true;
    speakingController.pause();
  };

  readonly goOn = (): void => {
    if (!this.isInterrupted) return;
    this.isInterrupted = false;
    speakingController.resume();
  };

  readonly togglePopupSpeedAudio = (): void =>
    runInAction(() => {
      this.model.openChangeSpeedAudio = !this.model.openChangeSpeedAudio;
    });

  readonly changeAudioSpeed = (speed: number): void => {
    runInAction(() => {
      this.model.speedAudio = speed;
    });
    // Speech under way gets the new rate at once; otherwise `speak` takes it from the model when
    // it next starts.
    if (this.model.isReadAudio) speakingController.setOptions({ rate: toRate(speed) });
    void saveChoice(this.screen, { [UserExtraDataName.READER_SPEED]: speed });
  };

  /**
   * An arrow function in a field, so views can pass it on as a bare `onPress` without losing
   * `this`.
   */
  readonly togglePopupAudio = (): void => {
    const { model, screen } = this;
    runInAction(() => {
      model.popupAudio = !model.popupAudio;
    });
    // Read after the action, so the new value is the one saved.
    void saveChoice(screen, { [UserExtraDataName.SHOW_POPUP_READING]: model.popupAudio });
  };

  /** The word is being spoken; `wordNumber` is its place among the words handed to `speak`. */
  protected abstract onWord(word: ReadWord, wordNumber: number): void;

  /** All that was handed to `speak` has been spoken, and the reader has fallen silent. */
  protected abstract onFinished(): void;

  /** Takes the voice that the learner has chosen. */
  protected initVoice(): void {
    const { setStore } = this.screen.rootStore;
    speakingController.init(
      new VoiceDelegate(setStore).getCurrentSettings(),
      getLearnedLanguage(this.screen),
    );
  }

  protected speak({ words, chunks }: { words: readonly ReadWord[]; chunks: readonly SpokenChunk[] }): void {
    // Comes before the controller is called, so that an end reported at once still has the last
    // word on the state.
    this.setReading(true);
    const options = {
      rate: toRate(this.model.speedAudio),
      isConnected: this.screen.rootStore.networkStore.isConnected,
      onWordIndex: (wordNumber: number) => {
        const word = words[wordNumber];
        // A word reported after the pause must not move the mark while the learner looks something
        // up. A number outside `words` is skipped too.
        if (word && !this.isInterrupted) this.onWord(word, wordNumber);
      },
      // After a complete reading the state is still "reading": `onFinished` has to speak on or
      // call `setReading(false)`, or the device is kept awake.
      onEnd: (isFinished: boolean) => (isFinished ? this.onFinished() : this.setReading(false)),
      onError: (failure: unknown) => {
        reportFailure(failure, "read aloud");
        showSnackBar({ text: readerStrings.cantRead });
      },
    };
    speakingController.speak(words, words[0]?.index ?? 0, options, chunks);
  }

  /**
   * Also forgets an interruption, so a `goOn` that comes after a stop or a new start does nothing.
   */
  protected setReading(isReading: boolean): void {
    this.isInterrupted = false;
    if (isReading) keepAwake.activate();
    else keepAwake.deactivate();
    runInAction(() => {
      this.model.isReadAudio = isReading;
    });
  }
}
