/*
 * Checks that starting from the suggestion hands on the learner's answers together with the screen
 * that fits them. The rows cross language, level and liking, and the real start is replaced by a
 * spy.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import {
  ObservableOnboardingSettingStore,
  type OnboardingSetting,
} from "@/state/onboarding/ObservableOnboardingSettingStore";
import { createFakeScreen } from "@/ui-framework/testing/createFakeScreen";
import { StartLearningDelegate } from "../StartLearningDelegate";
import {
  ObservableOnboardingSuggestCourseScreen,
  OnboardingSuggestCourseScreenDelegate,
} from "./OnboardingSuggestCourseScreenDelegate";

// likesNews is a column of its own because the learner can change the choice on the page. An
// advanced learner with no stored liking gets index 0 and so videos, on HOME_SCREEN; with index 1
// it is news, on EXPLORE_SCREEN.
test.each<[OnboardingSetting, likesNews: boolean, firstMaterial: ScreenName | undefined]>([
  [{ languageCode: "en", level: "beginner" }, false, ScreenName.COURSE_ALL_SCREEN],
  [{ languageCode: "en", level: "beginner", typeLearning: "type1" }, false, ScreenName.HOME_SCREEN],
  [{ languageCode: "en", level: "beginner", typeLearning: "type2" }, true, ScreenName.EXPLORE_SCREEN],
  [{ languageCode: "en", level: "advanced" }, false, ScreenName.HOME_SCREEN],
  [{ languageCode: "en", level: "advanced" }, true, ScreenName.EXPLORE_SCREEN],
  // There are no videos for it.
  [{ languageCode: "ja", level: "beginner" }, false, undefined],
])("the app opens where the plan of %j begins", (setting, likesNews, firstMaterial) => {
  const onboardingSettingStore = new ObservableOnboardingSettingStore();
  onboardingSettingStore.onboardingSetting = setting;
  // Set on the prototype because the delegate makes its own StartLearningDelegate, which the test
  // can't reach.
  const start = jest.spyOn(StartLearningDelegate.prototype, "handleLanguageSetting").mockImplementation();
  new OnboardingSuggestCourseScreenDelegate(
    createFakeScreen({
      rootStore: { onboardingSettingStore },
      observableScreen: new ObservableOnboardingSuggestCourseScreen(likesNews),
    }),
  ).start();
  expect(start).toHaveBeenLastCalledWith({ ...setting, firstMaterial });
});
