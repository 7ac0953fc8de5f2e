/*
 * Checks that the choices of a new learner outlive a restart of the app and don't reach another
 * user. Each call of open makes a new store, model and delegate, so only what firstChoices has
 * kept under the user's id can pass from one to the next. The result is read from the arguments of
 * setUpAccount, which is mocked.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { whenIdle } from "@/core/testing/whenIdle";
import {
  ObservableOnboardingSettingStore,
  type OnboardingSetting,
} from "@/state/onboarding/ObservableOnboardingSettingStore";
import { createFakeScreen } from "@/ui-framework/testing/createFakeScreen";
import { StartLearningDelegate } from "../StartLearningDelegate";
import {
  ObservableSettingOnboardingScreen,
  OnboardingSettingScreenDelegate,
} from "./OnboardingSettingScreenDelegate";

test("an app that is closed before the first word book goes on with all answers, and for their learner only", async () => {
  // Mocked on the prototype, because the delegate makes its own StartLearningDelegate. The empty
  // implementation keeps the real setup from running.
  const setUp = jest.spyOn(StartLearningDelegate.prototype, "setUpAccount").mockImplementation();
  /** The screen after a start of the app. */
  const open = async (userId: string, answers?: OnboardingSetting) => {
    const onboardingSettingStore = new ObservableOnboardingSettingStore();
    onboardingSettingStore.onboardingSetting = answers;
    const delegate = new OnboardingSettingScreenDelegate(
      createFakeScreen({
        rootStore: { onboardingSettingStore, userStore: { existingCurrentUser: { userId } } },
        observableScreen: new ObservableSettingOnboardingScreen({}, answers),
      }),
    );
    delegate.restore();
    // Without answers, restore reads the kept choices asynchronously: they must have arrived
    // before the test chooses or saves.
    await whenIdle();
    return delegate;
  };
  const answers = {
    languageCode: "en",
    translationCode: "vi",
    level: "advanced",
    reminded: "8:30 AM",
    firstMaterial: ScreenName.EXPLORE_SCREEN,
  };
  (await open("ann", answers)).choose({ goalId: 2 });
  // This start has no answers, so all of them come from what choose kept, even reminded and
  // firstMaterial, which the model has no fields for.
  (await open("ann")).save();
  expect(setUp).toHaveBeenLastCalledWith({ ...answers, goalId: 2 });

  // Taken from a fresh model, so the test holds whatever the default level is.
  const { level } = new ObservableSettingOnboardingScreen({});
  // Nothing is kept under this id, so apart from the language chosen below the defaults are saved,
  // with goal 0.
  const other = await open("ben");
  other.choose({ translationCode: "zh" });
  other.save();
  expect(setUp).toHaveBeenLastCalledWith({ languageCode: "en", translationCode: "zh", level, goalId: 0 });
});
