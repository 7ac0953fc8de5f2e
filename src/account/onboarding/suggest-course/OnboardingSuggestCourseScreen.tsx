/*
 * Leads from the progress page to a suggested start and on into the app or to sign-up. The model's
 * isLoading picks the progress page first; once the learner asks to see the result, the level
 * decides between the choice of material and the list of steps. The buttons below belong to both,
 * and each way on stores the first material before it leaves.
 */
import { ButtonSize } from "@/core/enums/ButtonSize";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Button } from "@/ui-framework/controls/Button";
import { TouchRest } from "@/ui-framework/controls/TouchRest";
import { FormPage } from "@/ui-framework/forms/FormPage";
import { LIKES_NEWS } from "../chat/chatScript";
import { onboardingStrings } from "../onboardingStrings";
import { AdvancedPage } from "./AdvancedPage";
import { AnalysingPage } from "./AnalysingPage";
import { BeginnerPage } from "./BeginnerPage";
import {
  ObservableOnboardingSuggestCourseScreen,
  OnboardingSuggestCourseScreenDelegate,
} from "./OnboardingSuggestCourseScreenDelegate";

/** Suggests a start that fits the learner's level. */
export const OnboardingSuggestCourseContainer = defineScreen({
  name: ScreenName.ONBOARDING_SUGGEST_COURSE_SCREEN,
  model: ({ rootStore }) => {
    // An earlier answer for news marks that card beforehand; with another answer, or none, the
    // mark is on videos.
    const { typeLearning } = rootStore.onboardingSettingStore.onboardingSetting ?? {};
    return new ObservableOnboardingSuggestCourseScreen(typeLearning === LIKES_NEWS);
  },
  delegate: (screen) => new OnboardingSuggestCourseScreenDelegate(screen),
  onMount: ({ screenDelegate }) => screenDelegate.startAnimation(),
  // The animation ends itself at 100, so this matters when the learner leaves earlier. Clearing a
  // timer that has ended does nothing.
  onUnmount: ({ screenDelegate }) => screenDelegate.stopAnimation(),
  onBack: ({ screenDelegate }) => screenDelegate.isGenerate,
  view: (screen) => {
    const { observableScreen, screenDelegate } = screen;
    // When an account is asked for, the main button opens sign-up and a second one starts without
    // it. Otherwise the main button starts at once and stands alone. isGenerate disables them
    // during the start, so a second press can't begin it again.
    const { isAdvanced, firstStep, isSignUp, isGenerate } = screenDelegate;
    return (
      <FormPage testID="SETTING_ONBOARDING_SCREEN" observableScreen={observableScreen}>
        {observableScreen.isLoading ? (
          <AnalysingPage {...screen} />
        ) : (
          <>
            {isAdvanced ? <AdvancedPage {...screen} /> : <BeginnerPage firstStep={firstStep} />}
            <Button
              testID="SIGN_UP_BTN"
              size={ButtonSize.X_LARGE}
              text={isSignUp ? strings.createAccToLearn : strings.startNowSuggest}
              disabled={isGenerate}
              onPress={screenDelegate.clickSignup}
            />
            {isSignUp ? (
              <Button
                testID="WITHOUT_ACCOUNT_BTN"
                kind="text"
                text={onboardingStrings.withoutAccount}
                disabled={isGenerate}
                onPress={screenDelegate.start}
              />
            ) : null}
            <TouchRest />
          </>
        )}
      </FormPage>
    );
  },
});
