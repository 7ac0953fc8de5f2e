/*
 * Ties each kind of lesson to its scheduler, its highest level, its settings and the class that
 * stores its results. Code that has a lesson type looks up one row and builds what it needs from
 * it, without branching on the type. The rows hold classes and factory functions, not instances,
 * so each caller makes its own.
 */
import { config } from "@/core/config/config";
import type { EventBus } from "@/core/events/EventBus";
import { SpacedRepetitionScheduler } from "@/database/schedulers/SpacedRepetitionScheduler";
import { SpeakingScheduler } from "@/database/schedulers/SpeakingScheduler";
import { WritingScheduler } from "@/database/schedulers/WritingScheduler";
import { GameCommonSettingsDelegate } from "@/exercises/settings/GameCommonSettingsDelegate";
import { SpacedRepetitionSettingsDelegate } from "@/exercises/settings/SpacedRepetitionSettingsDelegate";
import { SpacedRepetitionSaveResultDelegate } from "@/exercises/skills/SpacedRepetitionSaveResultDelegate";
import { SpeakingSaveResultDelegate } from "@/exercises/skills/SpeakingSaveResultDelegate";
import { WritingSaveResultDelegate } from "@/exercises/skills/WritingSaveResultDelegate";
import type { ObservableSetStore } from "@/state/set/ObservableSetStore";

/**
 * These names are the keys of the table below. The table is not typed by this union, so a new name
 * needs a row added by hand.
 */
export type LessonType = "spaced-repetition" | "writing" | "speaking";

/**
 * The event bus goes unused here; it is taken so that the settings of every row can be created
 * with the same two arguments.
 */
const createCommonSettings = (_: EventBus, setStore: ObservableSetStore) =>
  new GameCommonSettingsDelegate(setStore);

/** How the terms of each kind of lesson are scheduled, and where its grades are stored. */
export const lessonTypeTable = {
  "spaced-repetition": {
    Scheduler: SpacedRepetitionScheduler,
    maxLevel: config.spacedRepetition.maxLevel,
    // This row alone passes the event bus on to its settings.
    createSettings: (eventBus: EventBus, setStore: ObservableSetStore) =>
      new SpacedRepetitionSettingsDelegate(eventBus, setStore),
    SaveResultDelegate: SpacedRepetitionSaveResultDelegate,
  },
  writing: {
    Scheduler: WritingScheduler,
    maxLevel: config.writing.maxLevel,
    createSettings: createCommonSettings,
    SaveResultDelegate: WritingSaveResultDelegate,
  },
  speaking: {
    Scheduler: SpeakingScheduler,
    // Speaking goes as far as writing does.
    maxLevel: config.writing.maxLevel,
    createSettings: createCommonSettings,
    SaveResultDelegate: SpeakingSaveResultDelegate,
  },
} as const;
