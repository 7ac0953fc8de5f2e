import { type IObservableValue, observable, runInAction } from "mobx";
import type { Failure } from "@/core/actions/Failure";
import { ActivityState } from "@/core/enums/ActivityState";
import { urlSpeak } from "@/core/text/urlSpeak";
import { sleep } from "@/core/utils/sleep";
import { SpeakDelegate } from "@/state/speech/SpeakDelegate";
import type { ScreenTools } from "@/ui-framework/containers/OpenScreen";

interface SpokenTerm {
  vocabularyTerm: string;
  audio_f?: string;
  audio_m?: string;
}

interface SpeechOptions {
  /** Of the text, where it is not the language that is learned. */
  languageCode?: string;
  /** 1 is the usual pace. */
  rate?: number;
  /** For a learner who has asked to hear it. `done` follows all the same. */
  onFailed?(failure: Failure): void;
}

/** How long a game waits at most for a sound to begin, and to end. */
const PATIENCE = 1000;
const LONGEST = 6000;

/** Reads aloud for a game. `done` follows also when nothing can be heard: a missing sound never stops a play. */
export class GameSpeaker {
  /** Counts the sounds: one that becomes ready after it was stopped, or after the next, is not heard. */
  private latest = 0;

  /** @param readsAloud whether a game may speak without a press on a speaker button */
  constructor(
    private readonly speakDelegate: SpeakDelegate,
    private readonly setStore: { readonly existingCurrentSet: { readonly learningLanguageCode: string } },
    readonly speakState: IObservableValue<ActivityState> = observable.box(ActivityState.INACTIVE),
    readonly readsAloud = () => true,
  ) {}

  /** With its recording, if it has one. */
  readonly speakTerm = (term: SpokenTerm, done?: () => void, options?: SpeechOptions): void => {
    const recording = urlSpeak(term.audio_f, term.audio_m);
    if (recording) this.prepare("speakCacheFile", recording, done, options);
    else this.speakText(term.vocabularyTerm, done, options);
  };

  /** Says the term of a question that is over. Its answer stays in view for so many milliseconds at least. */
  readonly speakAnswer = (term: SpokenTerm | undefined, shortest: number, done: () => void): void => {
    const spoken = new Promise<void>((resolve) => {
      if (!term || !this.readsAloud()) {
        resolve();
        return;
      }
      this.speakTerm(term, resolve);
      const { latest } = this;
      setTimeout(() => {
        if (latest !== this.latest || this.speakState.get() === ActivityState.ACTIVE) return;
        // It would be heard with the next question.
        this.latest++;
        resolve();
      }, PATIENCE);
    });
    void Promise.all([sleep(shortest), Promise.race([spoken, sleep(LONGEST)])]).then(done);
  };

  readonly speakText = (text: string, done?: () => void, options?: SpeechOptions): void =>
    this.prepare("synthesize", text, done, options);

  readonly stop = (): void => {
    this.latest++;
    this.setState(ActivityState.INACTIVE);
    this.speakDelegate.stop();
  };

  private prepare(
    way: "synthesize" | "speakCacheFile",
    source: string,
    done = () => {},
    { languageCode, rate, onFailed }: SpeechOptions = {},
  ): void {
    const { speakDelegate } = this;
    if (!source) {
      done();
      return;
    }
    const number = ++this.latest;
    const isLatest = () => number === this.latest;
    const end = () => {
      if (isLatest()) this.setState(ActivityState.INACTIVE);
      done();
    };
    speakDelegate[way](source, languageCode ?? this.setStore.existingCurrentSet.learningLanguageCode, {
      onSynthesizeSucceeded: (audio) => {
        if (!isLatest()) {
          end();
          return;
        }
        this.setState(ActivityState.ACTIVE);
        speakDelegate.speak(audio, { onSpeakSucceeded: end, onSpeakFailed: end }, { rate });
      },
      onSynthesizeFailed: (failure) => {
        end();
        onFailed?.(failure);
      },
    });
  }

  private setState(state: ActivityState): void {
    runInAction(() => this.speakState.set(state));
  }
}

/** Speaks unasked only while the learner lets games read aloud. */
export const createGameSpeaker = (
  { rootStore }: Pick<ScreenTools, "rootStore">,
  speakState?: IObservableValue<ActivityState>,
): GameSpeaker =>
  new GameSpeaker(
    new SpeakDelegate(rootStore),
    rootStore.setStore,
    speakState,
    () => rootStore.userStore.settings.gameSettings.playWithSpeak !== false,
  );
