import { observable } from "mobx";
import { MAX_SPEED_AUDIO } from "@/core/tables/constants";
import { ObservablePopupLookupScreen } from "@/dictionary/popup/ObservablePopupLookupScreen";
import { ObservableTranslateScreen } from "@/dictionary/translate/ObservableTranslateScreen";
import { ObservableLearningTimer } from "@/gamification/learning/ObservableLearningTimer";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";

/** What the readers of texts and of web pages share: looking up, and reading aloud. */
export class ObservableReaderScreen extends ObservableScreen {
  readonly popup = new ObservablePopupLookupScreen();
  readonly translate = new ObservableTranslateScreen();
  readonly observableLearningTimer = new ObservableLearningTimer();

  @observable accessor autoPronunciation = false;

  @observable accessor isReadAudio = false;
  /** Words can be looked up while the reader reads aloud. */
  @observable accessor popupAudio = true;
  /** `MAX_SPEED_AUDIO` is the voice's own pace. */
  @observable accessor speedAudio = MAX_SPEED_AUDIO;
  @observable accessor openChangeSpeedAudio = false;
}
