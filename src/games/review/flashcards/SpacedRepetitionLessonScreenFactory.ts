/*
 * Makes the delegate of a graded card lesson from what the base factory provides: the card tools,
 * the current settings, and a grade bar set up with the spaced repetition scheduler and the
 * configured highest level.
 */
import { config } from "@/core/config/config";
import { SpacedRepetitionScheduler } from "@/database/schedulers/SpacedRepetitionScheduler";
import {
  type SpacedRepetitionSettings,
  SpacedRepetitionSettingsDelegate,
} from "@/exercises/settings/SpacedRepetitionSettingsDelegate";
import { CardLessonFactory } from "../card/CardLessonFactory";
import type { ObservableSpacedRepetitionLessonScreen } from "../card/ObservableSpacedRepetitionLessonScreen";
import { SpacedRepetitionLessonScreenDelegate } from "./SpacedRepetitionLessonScreenDelegate";

export class SpacedRepetitionLessonScreenFactory extends CardLessonFactory<SpacedRepetitionSettings> {
  /**
   * Tools and grade bar are both made for the screen passed in, so they share one model with the
   * delegate.
   */
  createScreenDelegate(screen: ObservableSpacedRepetitionLessonScreen): SpacedRepetitionLessonScreenDelegate {
    const { settingsDelegate } = this;
    return new SpacedRepetitionLessonScreenDelegate(
      screen,
      this.createCardTools(screen),
      settingsDelegate.getCurrentSettings(),
      this.createGradeBarDelegate(
        screen,
        config.spacedRepetition.maxLevel,
        new SpacedRepetitionScheduler(),
        settingsDelegate,
      ),
    );
  }

  /**
   * Reads eventBus and props, so both have to be set before this is called.
   */
  protected createSettingsDelegate(): SpacedRepetitionSettingsDelegate {
    return new SpacedRepetitionSettingsDelegate(this.eventBus, this.props.rootStore.setStore);
  }
}
