import type { ComponentType } from "react";
import type { PlayPhase } from "../ObservableCourseGameScreen";
import { CourseLessonRatingView } from "./CourseLessonRatingView";
import { CourseMilestonePanel } from "./CourseMilestonePanel";
import type { PlayerPanelProps } from "./PlayerPanelProps";
import { ShortCutFinishPanel } from "./ShortCutFinishPanel";
import { ShortCutStartPanel } from "./ShortCutStartPanel";

/** What fills the player while no question does. */
export const playerPanels: Partial<Record<PlayPhase, ComponentType<PlayerPanelProps>>> = {
  start: ShortCutStartPanel,
  result: CourseLessonRatingView,
  milestone: CourseMilestonePanel,
  stopped: ShortCutFinishPanel,
  passed: ShortCutFinishPanel,
};
