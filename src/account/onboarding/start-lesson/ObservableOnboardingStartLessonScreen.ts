import { observable } from "mobx";
import { ScreenName } from "@/core/enums/ScreenName";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";

export class ObservableOnboardingStartLessonScreen extends ObservableScreen {
  @observable accessor step: "offer" | "result" = "offer";
  @observable accessor stars = 0;

  constructor(componentId: string) {
    super(componentId, ScreenName.ONBOARDING_STAR_LESSON_SCREEN);
  }
}
