import { ActionType } from "@/core/actions/ActionType";
import { Platform } from "@/core/config/Platform";
import { get } from "@/core/config/remoteSettings";
import type { EventBus } from "@/core/events/EventBus";
import type { LocalSettings } from "@/core/store/ObservableSettingLocalStore";
import { RecognitionFailure } from "@/platform/speech-recognition/RecognitionFailure";
import type { SpeechService } from "@/platform/speech-service";

declare module "@/core/store/ObservableSettingLocalStore" {
  interface LocalSettings {
    /** Not empty: this device's own recogniser listens, whatever the remote settings say. */
    nativeRecognize?: string;
  }
}

interface Surroundings {
  eventBus: Pick<EventBus, "request">;
  getLocalSettings(): LocalSettings;
  isOffline(): boolean;
}

let surroundings: Surroundings | undefined;

/** Until this is called, the device's recogniser listens. */
export function setUpSpeechService(given: Surroundings | undefined): void {
  surroundings = given;
}

/** The recogniser in the cloud that the settings name; none where the device's own is to listen. */
export function getSpeechService(): SpeechService | undefined {
  if (!surroundings) return undefined;
  const { eventBus, getLocalSettings, isOffline } = surroundings;
  if (getLocalSettings().nativeRecognize || get("native_recognition")) return undefined;
  const name = get(Platform.OS === "ios" ? "speech_to_text_api_ios" : "speech_to_text_api_android");
  const address = get("speechServices")[name];
  if (!address) return undefined;
  return {
    async recognise(request) {
      if (isOffline()) throw new RecognitionFailure("offline");
      try {
        return await eventBus.request(ActionType.AUDIO__RECOGNISE, { ...request, address });
      } catch {
        throw new RecognitionFailure(isOffline() ? "offline" : "serviceFailed");
      }
    },
  };
}
