import { runInAction } from "mobx";
import { motion } from "@/core/theme/motion";

interface Shown {
  /** Asks the view to let what it shows leave. */
  shouldRunFadeOutAnimation: boolean;
}

/** Lets what is in view leave. `goOn` puts the next in its place. */
export function letLeave(shown: Shown, goOn?: () => void): void {
  runInAction(() => {
    shown.shouldRunFadeOutAnimation = true;
  });
  // The clock decides, not the drawing: a hidden page draws nothing.
  setTimeout(
    () =>
      // In one step, or the old one would enter again.
      runInAction(() => {
        shown.shouldRunFadeOutAnimation = false;
        goOn?.();
      }),
    motion.leave.duration,
  );
}
