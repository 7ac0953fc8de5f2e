import { observableRef } from "mobx";
import type { Voice } from "@/platform/speech/types";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import type { TypeVoice } from "./TypeVoice";

export class ObservableSelectVoiceScreen extends ObservableScreen {
  /** The device's voices for the learning language; undefined until the device has told. */
  @observableRef accessor listVoices: readonly Voice[] | undefined;

  constructor(readonly type: TypeVoice) {
    super();
  }
}
