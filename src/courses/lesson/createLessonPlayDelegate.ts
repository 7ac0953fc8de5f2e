/*
 * Builds the play delegate of a lesson out of a screen that is starting. The two stores come from
 * the root store in the props, the dialog delegate is made anew on each call, and the passed
 * params and the navigator go through as they are.
 */
import type { StartingScreen } from "@/ui-framework/containers/OpenScreen";
import type { ScreenFactory } from "@/ui-framework/containers/ScreenFactory";
import type { LessonParams } from "./LessonParams";
import { LessonPlayDelegate } from "./LessonPlayDelegate";

/**
 * Narrowed to the four parts that are read below, so a caller need not supply a whole starting
 * screen.
 */
type LessonStart = Pick<
  StartingScreen<LessonParams, ScreenFactory>,
  "props" | "passedProps" | "navigatorDelegate" | "screenFactory"
>;

export function createLessonPlayDelegate(screen: LessonStart): LessonPlayDelegate {
  const { props, passedProps, navigatorDelegate, screenFactory } = screen;
  const { courseStore, userStore } = props.rootStore;
  const dialogDelegate = screenFactory.createDialogDelegate();
  return new LessonPlayDelegate(passedProps, courseStore, userStore, navigatorDelegate, dialogDelegate);
}
