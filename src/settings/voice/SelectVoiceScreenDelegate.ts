/*
 * Holds the state and the actions of the voice picker. The delegate loads the voices into the
 * screen's model, reads the current choice through voiceGroups, and on a new choice plays a sample
 * and requests an edit of the open set. The group kept in the model selects the setting for both
 * reading and writing.
 */
import { observableRef, runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { languageTable } from "@/core/config/languageTable";
import { strings } from "@/core/strings/strings";
import type { Voice } from "@/platform/speech/types";
import { loadVoices, ONLINE_VOICE, VoiceDelegate } from "@/state/settings/VoiceDelegate";
import { SpeakDelegate } from "@/state/speech/SpeakDelegate";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { showSnackBar } from "@/ui-framework/messages/messages";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { showCannotPlay, showNoVoice } from "@/ui-framework/sounds/speechFailures";
import { type TypeVoice, voiceGroups } from "./voiceGroups";

export class ObservableSelectVoiceScreen extends ObservableScreen {
  /** The device's voices for the learning language; undefined until the device has told. */
  @observableRef accessor listVoices: readonly Voice[] | undefined;

  /**
   * The group is fixed for the life of the screen.
   */
  constructor(readonly type: TypeVoice) {
    super();
  }
}

export class SelectVoiceScreenDelegate {
  private readonly speakDelegate: SpeakDelegate;

  constructor(private readonly screen: OpenScreen<object, ObservableSelectVoiceScreen>) {
    this.speakDelegate = new SpeakDelegate(screen.rootStore);
  }

  loadVoiceList = async (): Promise<void> => {
    const voices = await loadVoices(this.languageCode);
    // Code after an await no longer runs inside a MobX action, so the observable is changed in one
    // of its own.
    runInAction(() => {
      this.screen.observableScreen.listVoices = voices;
    });
  };

  /**
   * Asks the store at each call instead of keeping a copy, so choose compares with what is set at
   * that moment.
   */
  get current(): string {
    return voiceGroups[this.screen.observableScreen.type].getCurrent(
      new VoiceDelegate(this.screen.rootStore.setStore),
    );
  }

  /** Lets the learner hear the voice, and keeps it at once. */
  choose = async (voice: string): Promise<void> => {
    // The sample comes before the checks: pressing the current voice plays it again without
    // saving, and with no open set a voice can still be heard.
    this.speakSample(voice);
    const { currentSet } = this.screen.rootStore.setStore;
    if (!currentSet || voice === this.current) return;
    const { dataName } = voiceGroups[this.screen.observableScreen.type];
    try {
      await this.screen.eventBus.request(ActionType.SET__EDIT, {
        set: { setId: currentSet.setId, extraData: [{ dataName, dataValue: voice }] },
      });
    } catch {
      // The sample isn't undone by a failed save; the learner is told with a message.
      showSnackBar({ text: strings.SAVE_FAILED });
    }
  };

  stop = (): void => this.speakDelegate.stop();

  private get languageCode(): string {
    // Without an open set, voices and sample are for English.
    return this.screen.rootStore.setStore.currentSet?.learningLanguageCode ?? "en";
  }

  /** Every voice can say the name of its own language. */
  private speakSample(voice: string): void {
    const { languageCode, speakDelegate } = this;
    const sample = languageTable.find(({ code }) => code === languageCode)?.globalName ?? "Tovi";
    // Two steps, each with its own failure message: the sample is synthesized first, and the
    // resulting audio is then spoken in the chosen voice.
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
