/*
 * Holds whether the lesson is still offered or already over, and its stars.
 */
import { observable } from "mobx";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";

export class ObservableOnboardingStartLessonScreen extends ObservableScreen {
  @observable accessor step: "offer" | "result" = "offer";
  @observable accessor stars = 0;
}
