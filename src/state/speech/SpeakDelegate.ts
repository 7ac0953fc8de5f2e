import type { EventBus } from "@/core/events/EventBus";
import type { Failure } from "@/ui-framework/delegates/getFailureMessage";

interface SynthesisCallbacks {
  onSynthesizing(): void;
  /** Gets what `speak` plays. */
  onSynthesizeSucceeded(audio: string): void;
  onSynthesizeFailed(failure: Failure): void;
}

interface PlaybackCallbacks {
  onSpeaking(): void;
  onSpeakSucceeded(): void;
  onSpeakFailed(): void;
}

/** Reads texts aloud and plays recordings. The dictionary, whose room stands below, brings it. */
export interface SpeakDelegate {
  synthesize(text: string, languageCode: string, callbacks: SynthesisCallbacks): void;
  /** Makes the recording at this address ready to be played. */
  speakCacheFile(source: string, languageCode: string, callbacks: SynthesisCallbacks): void;
  speak(audio: string, callbacks: PlaybackCallbacks): void;
}

declare module "@/core/store/ServiceRegistry" {
  interface Services {
    /** Start-up registers it once the app can speak; screens hide their speakers until then. */
    createSpeakDelegate?(eventBus: EventBus): SpeakDelegate;
  }
}
