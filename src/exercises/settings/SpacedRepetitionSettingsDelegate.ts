/*
 * Supplies the two tables from which the base class reads and saves the review settings of a set:
 * where each field is stored, and what counts when nothing is stored there. Both are filled after
 * the base constructor has run, so that constructor must not read them.
 */
import { config } from "@/core/config/config";
import type { ReviewPriority } from "@/core/enums/ReviewPriority";
import { ReviewStrategy } from "@/core/enums/ReviewStrategy";
import { SetExtraDataName } from "@/core/names/SetExtraDataName";
import { SetSettingsDelegate } from "./SetSettingsDelegate";

export interface SpacedRepetitionSettings {
  /** The hours that level 1 waits. */
  initialInterval: number;
  /** Terms per lesson. */
  limit: number;
  reviewStrategy: ReviewStrategy;
  reviewPriority: ReviewPriority;
  /** 3, 4 or 5. */
  feedbackButtons: number;
  /** The term is read aloud once the card is turned. */
  autoplayAudio: boolean;
  /** It is read aloud before. */
  autoplayAudioBefore: boolean;
}

/** The current set's settings for reviews with cards. */
export class SpacedRepetitionSettingsDelegate extends SetSettingsDelegate<SpacedRepetitionSettings> {
  /**
   * These keys drive both reading and saving, and their order is the order in which changed
   * settings are sent.
   */
  protected readonly names = {
    initialInterval: SetExtraDataName.SPACED_REPETITION_INITIAL_INTERVAL,
    limit: SetExtraDataName.SPACED_REPETITION_MAX_LIMIT,
    reviewStrategy: SetExtraDataName.SPACED_REPETITION_REVIEW_STRATEGY,
    reviewPriority: SetExtraDataName.SPACED_REPETITION_REVIEW_PRIORITY,
    feedbackButtons: SetExtraDataName.SPACED_REPETITION_FEEDBACK_BUTTONS,
    autoplayAudio: SetExtraDataName.SPACED_REPETITION_AUTOPLAY_AUDIO,
    autoplayAudioBefore: SetExtraDataName.SPACED_REPETITION_AUTOPLAY_AUDIO_BEFORE,
  };
  /**
   * A default steps in only for null or undefined, so a stored `false` for `autoplayAudio` stays.
   * Several come from the settings that games share, so a change there also reaches sets without a
   * choice of their own.
   */
  protected readonly defaults = {
    initialInterval: config.spacedRepetition.defaultInitialInterval,
    limit: config.gameCommonSettings.maxLimit,
    reviewStrategy: ReviewStrategy.FORWARD,
    reviewPriority: config.gameCommonSettings.reviewPriority,
    feedbackButtons: config.gameCommonSettings.feedbackButtons,
    autoplayAudio: config.gameCommonSettings.autoplayAudio,
    autoplayAudioBefore: false,
  };
}
