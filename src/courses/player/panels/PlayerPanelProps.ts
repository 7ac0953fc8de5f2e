/*
 * The props a player panel takes: the screen state it shows, the delegate its buttons call, and
 * the layout.
 */
import type { Layout } from "@/ui-framework/styles/Layout";
import type { CourseGameScreenDelegate } from "../CourseGameScreenDelegate";
import type { ObservableCourseGameScreen } from "../ObservableCourseGameScreen";

export interface PlayerPanelProps {
  screen: ObservableCourseGameScreen;
  delegate: CourseGameScreenDelegate;
  layout: Layout;
}
