import { KeyLearningType } from "@/core/enums/KeyLearningType";
import { openActivity } from "@/state/learning-info/openActivity";

/** To the videos, from wherever the list was opened. */
export const findVideos = (screen: Parameters<typeof openActivity>[0]): void =>
  openActivity(screen, KeyLearningType.numVideos);
