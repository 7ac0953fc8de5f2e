import { observableRef } from "mobx";
import { ScreenName } from "@/core/enums/ScreenName";
import type { TypeVoice } from "@/core/enums/TypeVoice";
import type { Voice } from "@/platform/speech/types";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";

export class ObservableSelectVoiceScreen extends ObservableScreen {
  /** The device's voices for the learning language; undefined until the device has told. */
  @observableRef accessor listVoices: readonly Voice[] | undefined;

  constructor(
    componentId: string,
    readonly type: TypeVoice,
  ) {
    super(componentId, ScreenName.SELECT_VOICE_SCREEN);
  }
}
