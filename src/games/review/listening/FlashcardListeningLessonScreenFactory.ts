/*
 * Builds the delegate that runs a listening lesson. It joins the card tools made for the screen
 * with the current settings and the language of the meanings.
 */
import { getMeaningLanguage } from "@/state/set/getMeaningLanguage";
import {
  type FlashcardListeningSettings,
  FlashcardListeningSettingsDelegate,
} from "../../settings/listening/FlashcardListeningSettingsDelegate";
import { CardLessonFactory } from "../card/CardLessonFactory";
import { FlashcardListeningLessonScreenDelegate } from "./FlashcardListeningLessonScreenDelegate";
import type { ObservableFlashcardListeningLessonScreen } from "./ObservableFlashcardListeningLessonScreen";

export class FlashcardListeningLessonScreenFactory extends CardLessonFactory<FlashcardListeningSettings> {
  createScreenDelegate(
    screen: ObservableFlashcardListeningLessonScreen,
  ): FlashcardListeningLessonScreenDelegate {
    // The settings are asked for while the delegate is being built, once for each delegate, so a
    // new lesson screen asks again.
    return new FlashcardListeningLessonScreenDelegate(
      screen,
      this.createCardTools(screen),
      this.settingsDelegate.getCurrentSettings(),
      getMeaningLanguage(this.props.rootStore),
    );
  }

  /**
   * What is made here is what createScreenDelegate reads through settingsDelegate.
   */
  protected createSettingsDelegate(): FlashcardListeningSettingsDelegate {
    return new FlashcardListeningSettingsDelegate(this.eventBus, this.props.rootStore.setStore);
  }
}
