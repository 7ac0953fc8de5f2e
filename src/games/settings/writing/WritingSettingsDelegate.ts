/*
 * Ties the settings for writing reviews to the names they are stored under and to their default
 * values. The base class SetSettingsDelegate takes both from here, as names and defaults, keyed
 * like WritingSettings. The interval's default depends on the current set, the other defaults come
 * from the config.
 */
import { config } from "@/core/config/config";
import type { ReviewPriority } from "@/core/enums/ReviewPriority";
import { SetExtraDataName } from "@/core/names/SetExtraDataName";
import { SetSettingsDelegate } from "@/exercises/settings/SetSettingsDelegate";
import { getInitialIntervals } from "@/state/set/getInitialIntervals";

export interface WritingSettings {
  /** The hours that level 1 waits. */
  initialInterval: number;
  /** Terms per lesson. */
  limit: number;
  /** 3, 4 or 5. */
  feedbackButtons: number;
  /** The term is read aloud once it is written. */
  autoplayAudio: boolean;
  autoShowKeyboard: boolean;
  highlightOnError: boolean;
  reviewPriority: ReviewPriority;
}

/**
 * Copied from the config once, when the module loads. The interval is missing because it can't be
 * known before there is a set.
 */
const constants = {
  limit: config.gameCommonSettings.maxLimit,
  feedbackButtons: config.gameCommonSettings.feedbackButtons,
  autoplayAudio: config.gameCommonSettings.autoplayAudio,
  autoShowKeyboard: config.gameCommonSettings.autoShowKeyboard,
  highlightOnError: config.gameCommonSettings.highlightOnError,
  reviewPriority: config.gameCommonSettings.reviewPriority,
};

/** The current set's settings for reviews in writing. */
export class WritingSettingsDelegate extends SetSettingsDelegate<WritingSettings> {
  protected readonly names = {
    initialInterval: SetExtraDataName.WRITING_INITIAL_INTERVAL,
    limit: SetExtraDataName.WRITING_MAX_LIMIT,
    feedbackButtons: SetExtraDataName.WRITING_FEEDBACK_BUTTONS,
    autoplayAudio: SetExtraDataName.WRITING_AUTOPLAY_AUDIO,
    autoShowKeyboard: SetExtraDataName.WRITING_AUTO_SHOW_KEYBOARD,
    highlightOnError: SetExtraDataName.WRITING_HIGHLIGHT_ON_ERROR,
    reviewPriority: SetExtraDataName.WRITING_REVIEW_PRIORITY,
  };

  /**
   * A getter, so that the interval is worked out from the set that is current at the time of
   * reading, not at construction.
   */
  protected get defaults(): WritingSettings {
    return { ...constants, initialInterval: getInitialIntervals(this.setStore.existingCurrentSet).WRITING };
  }
}
