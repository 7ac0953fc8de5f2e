import { observer } from "mobx-react-lite";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { strings } from "@/core/strings/strings";
import { Button } from "@/ui-framework/controls/Button";
import { FormPage } from "@/ui-framework/forms/FormPage";
import { onboardingStrings } from "../onboardingStrings";
import { AdvancedPage } from "./AdvancedPage";
import { AnalysingPage } from "./AnalysingPage";
import { BeginnerPage } from "./BeginnerPage";
import type { SuggestPageProps } from "./SuggestPageProps";

/** Suggests a start that fits the learner's level. */
export const OnboardingSuggestCourseScreen = observer(function OnboardingSuggestCourseScreen(
  props: SuggestPageProps,
) {
  const { observableScreen, screenDelegate } = props;
  const { isAdvanced, learnsTaught, isSignUp, isGenerate } = screenDelegate;
  return (
    <FormPage testID="SETTING_ONBOARDING_SCREEN" observableScreen={observableScreen}>
      {observableScreen.isLoading ? (
        <AnalysingPage {...props} />
      ) : (
        <>
          {isAdvanced ? <AdvancedPage {...props} /> : <BeginnerPage hasVideos={learnsTaught} />}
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
        </>
      )}
    </FormPage>
  );
});
