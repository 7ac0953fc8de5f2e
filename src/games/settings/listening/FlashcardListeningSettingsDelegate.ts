/*
 * Describes the listening settings of a set: their types, the name each one is stored under and
 * the value each one starts from. Reading and saving are inherited from SetSettingsDelegate, so
 * the class itself consists of two tables. Both have the same ten fields as keys.
 */
import { config } from "@/core/config/config";
import { SetExtraDataName } from "@/core/names/SetExtraDataName";
import { SetSettingsDelegate } from "@/exercises/settings/SetSettingsDelegate";
import type { SpacedRepetitionSettings } from "@/exercises/settings/SpacedRepetitionSettingsDelegate";

/**
 * Adds the pause and two switches to the settings shared with spaced repetition. A new field here
 * also needs an entry in both tables below.
 */
export interface FlashcardListeningSettings extends SpacedRepetitionSettings {
  /** Seconds of silence after each text. */
  breakTime: number;
  autoplayDefinition: boolean;
  autoplayExample: boolean;
}

/** The current set's settings for cards that are read aloud. */
export class FlashcardListeningSettingsDelegate extends SetSettingsDelegate<FlashcardListeningSettings> {
  /**
   * Each field has a stored name of its own, unlike the mixed game, whose settings are kept as one
   * record.
   */
  protected readonly names = {
    initialInterval: SetExtraDataName.FLASHCARD_LISTENING_INITIAL_INTERVAL,
    limit: SetExtraDataName.FLASHCARD_LISTENING_MAX_LIMIT,
    reviewStrategy: SetExtraDataName.FLASHCARD_LISTENING_REVIEW_STRATEGY,
    reviewPriority: SetExtraDataName.FLASHCARD_LISTENING_REVIEW_PRIORITY,
    feedbackButtons: SetExtraDataName.FLASHCARD_LISTENING_FEEDBACK_BUTTONS,
    autoplayAudio: SetExtraDataName.FLASHCARD_LISTENING_AUTOPLAY_AUDIO,
    autoplayAudioBefore: SetExtraDataName.FLASHCARD_LISTENING_AUTOPLAY_AUDIO_BEFORE,
    breakTime: SetExtraDataName.FLASHCARD_LISTENING_BREAK_TIME,
    autoplayDefinition: SetExtraDataName.FLASHCARD_LISTENING_AUTOPLAY_DEFINITION,
    autoplayExample: SetExtraDataName.FLASHCARD_LISTENING_AUTOPLAY_EXAMPLE,
  };
  /**
   * The shared review values come from the config, while those for reading aloud are fixed here.
   * The pause of 2 seconds is one of the choices that the settings screen offers, and a new
   * default should stay among them so that the menu can mark it.
   */
  protected readonly defaults = {
    initialInterval: config.spacedRepetition.defaultInitialInterval,
    limit: config.gameCommonSettings.maxLimit,
    reviewStrategy: config.gameCommonSettings.reviewStrategy,
    reviewPriority: config.gameCommonSettings.reviewPriority,
    feedbackButtons: config.gameCommonSettings.feedbackButtons,
    autoplayAudio: true,
    autoplayAudioBefore: true,
    breakTime: 2,
    autoplayDefinition: true,
    autoplayExample: true,
  };
}
