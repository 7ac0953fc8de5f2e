import type { ScreenTools } from "@/ui-framework/containers/OpenScreen";
import { LearningInfoDelegate } from "./LearningInfoDelegate";
import { LearningTimerDelegate } from "./LearningTimerDelegate";
import type { ObservableLearningTimer } from "./ObservableLearningTimer";

/** Takes the time of a game, lesson or text, and brings it and the points into the day's record. */
export const createLearningTimer = (
  {
    dialogDelegate,
    eventBus,
    observer,
    rootStore,
  }: Pick<ScreenTools, "dialogDelegate" | "eventBus" | "observer" | "rootStore">,
  timer: ObservableLearningTimer,
): LearningTimerDelegate =>
  new LearningTimerDelegate(
    observer,
    timer,
    new LearningInfoDelegate({ dialogDelegate, eventBus, rootStore }),
  );
