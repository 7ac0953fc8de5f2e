import { observableRef, runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { languageTable } from "@/core/config/languageTable";
import type { EventBus } from "@/core/events/EventBus";
import { strings } from "@/core/strings/strings";
import { speech } from "@/platform/speech";
import type { Voice } from "@/platform/speech/types";
import type { ObservableSetStore } from "@/state/set/ObservableSetStore";
import { ONLINE_VOICE, VoiceDelegate } from "@/state/settings/VoiceDelegate";
import type { SpeakDelegate } from "@/state/speech/SpeakDelegate";
import { showSnackBar } from "@/ui-framework/messages/messages";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { showCannotPlay, showNoVoice } from "@/ui-framework/sounds/speechFailures";
import type { TypeVoice } from "./TypeVoice";
import { voiceGroups } from "./voiceGroups";

export class ObservableSelectVoiceScreen extends ObservableScreen {
  /** The device's voices for the learning language; undefined until the device has told. */
  @observableRef accessor listVoices: readonly Voice[] | undefined;

  constructor(readonly type: TypeVoice) {
    super();
  }
}

export class SelectVoiceScreenDelegate {
  constructor(
    private readonly eventBus: EventBus,
    private readonly observableScreen: ObservableSelectVoiceScreen,
    private readonly setStore: Pick<ObservableSetStore, "currentSet">,
    private readonly speakDelegate: SpeakDelegate,
  ) {}

  loadVoiceList = async (): Promise<void> => {
    const voices = await speech.getVoices(this.languageCode);
    runInAction(() => {
      this.observableScreen.listVoices = voices;
    });
  };

  get current(): string {
    return voiceGroups[this.observableScreen.type].getCurrent(new VoiceDelegate(this.setStore));
  }

  /** Lets the learner hear the voice, and keeps it at once. */
  choose = async (voice: string): Promise<void> => {
    this.speakSample(voice);
    const { currentSet } = this.setStore;
    if (!currentSet || voice === this.current) return;
    const { dataName } = voiceGroups[this.observableScreen.type];
    try {
      await this.eventBus.request(ActionType.SET__EDIT, {
        set: { setId: currentSet.setId, extraData: [{ dataName, dataValue: voice }] },
      });
    } catch {
      showSnackBar({ text: strings.SAVE_FAILED });
    }
  };

  stop = (): void => this.speakDelegate.stop();

  private get languageCode(): string {
    return this.setStore.currentSet?.learningLanguageCode ?? "en";
  }

  /** Every voice can say the name of its own language. */
  private speakSample(voice: string): void {
    const { languageCode, speakDelegate } = this;
    const sample = languageTable.find(({ code }) => code === languageCode)?.globalName ?? "Tovi";
    speakDelegate.synthesize(sample, languageCode, {
      onSynthesizeSucceeded: (audio) =>
        speakDelegate.speak(
          audio,
          { onSpeakFailed: showCannotPlay },
          { voice: voice === ONLINE_VOICE ? "" : voice },
        ),
      onSynthesizeFailed: showNoVoice,
    });
  }
}
