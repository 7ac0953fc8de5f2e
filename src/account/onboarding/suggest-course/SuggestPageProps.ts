/*
 * Pairs the state that a suggest-course page reads with the delegate it calls, both handed in
 * together.
 */
import type { ObservableOnboardingSuggestCourseScreen } from "./ObservableOnboardingSuggestCourseScreen";
import type { OnboardingSuggestCourseScreenDelegate } from "./OnboardingSuggestCourseScreenDelegate";

export interface SuggestPageProps {
  observableScreen: ObservableOnboardingSuggestCourseScreen;
  screenDelegate: OnboardingSuggestCourseScreenDelegate;
}
