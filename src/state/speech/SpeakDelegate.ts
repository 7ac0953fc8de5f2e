import type { Failure } from "@/core/actions/Failure";
import { ErrorCode } from "@/core/enums/ErrorCode";
import { errorConverter } from "@/core/request/ErrorConverter";
import { networkError } from "@/core/request/networkError";
import type { ObservableNetworkStore } from "@/core/store/ObservableNetworkStore";
import { CodedError } from "@/core/utils/CodedError";
import { sound } from "@/platform/sound";
import { speech } from "@/platform/speech";
import type { ObservableSetStore } from "../set/ObservableSetStore";
import { VoiceDelegate } from "../settings/VoiceDelegate";
import { buildWebSpeechUrl } from "./buildWebSpeechUrl";
import { cacheAudioFile } from "./cacheAudioFile";

export interface SynthesisCallbacks {
  onSynthesizing?(): void;
  /** Gets what `speak` plays. */
  onSynthesizeSucceeded(audio: string): void;
  onSynthesizeFailed(failure: Failure): void;
}

export interface PlaybackCallbacks {
  onSpeaking?(): void;
  /** The recording has ended, or another one took its place. */
  onSpeakSucceeded?(): void;
  /** Comes before `onSpeakSucceeded` when it was not heard to its end. */
  onInterrupted?(): void;
  onSpeakFailed?(): void;
}

interface SpeakOptions {
  /** 1 is the usual pace. */
  rate?: number;
  /** The id of a voice of the device, in place of the one that the learner has chosen. */
  voice?: string;
}

interface StopCallbacks {
  onStopping?(): void;
  onStopSucceeded?(): void;
  onStopFailed?(): void;
}

/** A text for the device's own voice, written like the address of a recording. */
const VOICE = /^voice:([^:]*):(.*)$/s;

/** Only one sound of all screens is heard at a time. */
let current: AbortController | undefined;

interface Stores {
  networkStore: Pick<ObservableNetworkStore, "isConnected">;
  setStore: Pick<ObservableSetStore, "currentSet">;
}

/** Reads texts aloud with the voices that the learner has chosen, and plays recordings. */
export class SpeakDelegate {
  constructor(private readonly stores: Stores) {}

  synthesize(text: string, languageCode: string, callbacks: SynthesisCallbacks): void {
    void this.prepare(callbacks, async () => {
      if (!text.trim()) throw new CodedError(ErrorCode.GENERAL__INVALID_DATA, "There is nothing to say.");
      if (await speech.canSpeak(languageCode)) return `voice:${languageCode}:${text}`;
      if (this.stores.networkStore.isConnected === false) throw networkError();
      return cacheAudioFile(buildWebSpeechUrl(text, languageCode));
    });
  }

  /** Makes the recording at this address ready to be played, also without a connection the next time. */
  speakCacheFile(source: string, languageCode: string, callbacks: SynthesisCallbacks): void {
    if (!/^\w+:/.test(source)) this.synthesize(source, languageCode, callbacks);
    else void this.prepare(callbacks, () => cacheAudioFile(source));
  }

  speak(audio: string, callbacks: PlaybackCallbacks, { rate, voice }: SpeakOptions = {}): void {
    current?.abort();
    const controller = new AbortController();
    current = controller;
    const options = { rate, signal: controller.signal, onStart: callbacks.onSpeaking };
    const [, languageCode, text] = VOICE.exec(audio) ?? [];
    const playing =
      languageCode === undefined || text === undefined
        ? sound.play(audio, options)
        : speech.speak(text, languageCode, {
            ...options,
            voice: voice ?? new VoiceDelegate(this.stores.setStore).getVoiceFor(text),
          });
    playing.then(() => {
      if (controller.signal.aborted) callbacks.onInterrupted?.();
      callbacks.onSpeakSucceeded?.();
    }, callbacks.onSpeakFailed);
  }

  stop(callbacks: StopCallbacks = {}): void {
    callbacks.onStopping?.();
    current?.abort();
    callbacks.onStopSucceeded?.();
  }

  private async prepare(callbacks: SynthesisCallbacks, work: () => Promise<string>): Promise<void> {
    callbacks.onSynthesizing?.();
    let audio: string;
    try {
      audio = await work();
    } catch (error) {
      callbacks.onSynthesizeFailed({ errorCode: errorConverter.getErrorCode(error), error });
      return;
    }
    callbacks.onSynthesizeSucceeded(audio);
  }
}
