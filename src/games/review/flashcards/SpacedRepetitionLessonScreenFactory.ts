import { config } from "@/core/config/config";
import { SpacedRepetitionScheduler } from "@/database/schedulers/SpacedRepetitionScheduler";
import { AutoArchiveSettingsDelegate } from "@/state/settings/AutoArchiveSettingsDelegate";
import { ReviewFeedbackButtonDelegate } from "../../framework/settings/ReviewFeedbackButtonDelegate";
import {
  type SpacedRepetitionSettings,
  SpacedRepetitionSettingsDelegate,
} from "../../framework/settings/SpacedRepetitionSettingsDelegate";
import { ReviewFeedbackDataDelegate } from "../../framework/skills/ReviewFeedbackDataDelegate";
import { CardLessonFactory } from "../card/CardLessonFactory";
import type { ObservableCardLesson } from "../card/ObservableCardLesson";
import { ReviewFeedbackBarDelegate } from "../card/ReviewFeedbackBarDelegate";
import { SpacedRepetitionLessonScreenDelegate } from "./SpacedRepetitionLessonScreenDelegate";

export class SpacedRepetitionLessonScreenFactory extends CardLessonFactory<SpacedRepetitionSettings> {
  createScreenDelegate(screen: ObservableCardLesson): SpacedRepetitionLessonScreenDelegate {
    const { settingsDelegate, props } = this;
    const dataDelegate = new ReviewFeedbackDataDelegate(
      config.spacedRepetition.maxLevel,
      new SpacedRepetitionScheduler(),
      settingsDelegate,
      new AutoArchiveSettingsDelegate(props.rootStore.userStore),
    );
    return new SpacedRepetitionLessonScreenDelegate(
      screen,
      this.createCardTools(screen),
      settingsDelegate.getCurrentSettings(),
      new ReviewFeedbackBarDelegate(
        screen.reviewFeedbackBarState,
        dataDelegate,
        new ReviewFeedbackButtonDelegate(),
      ),
    );
  }

  protected createSettingsDelegate(): SpacedRepetitionSettingsDelegate {
    return new SpacedRepetitionSettingsDelegate(this.eventBus, this.props.rootStore.setStore);
  }
}
