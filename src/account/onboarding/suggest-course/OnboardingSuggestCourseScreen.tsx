import { observer } from "mobx-react-lite";
import { ButtonSize } from "@/core/enums/ButtonSize";
import type { Theme } from "@/core/enums/Theme";
import { strings } from "@/core/strings/strings";
import { Button } from "@/ui-framework/controls/Button";
import { FormPage } from "@/ui-framework/forms/FormPage";
import { onboardingStrings } from "../onboardingStrings";
import { SettingOnboardingScreenIds } from "../SettingOnboardingScreenIds";
import { AdvancedPage } from "./AdvancedPage";
import { AnalysingPage } from "./AnalysingPage";
import { BeginnerPage } from "./BeginnerPage";
import type { ObservableOnboardingSuggestCourseScreen } from "./ObservableOnboardingSuggestCourseScreen";
import type { OnboardingSuggestCourseScreenDelegate } from "./OnboardingSuggestCourseScreenDelegate";

export interface SuggestPageProps {
  theme: Theme;
  observableScreen: ObservableOnboardingSuggestCourseScreen;
  screenDelegate: OnboardingSuggestCourseScreenDelegate;
}

/** Suggests a start that fits the learner's level. */
export const OnboardingSuggestCourseScreen = observer(function OnboardingSuggestCourseScreen(
  props: SuggestPageProps,
) {
  const { theme, observableScreen, screenDelegate } = props;
  const { isAdvanced, isSignUp, isGenerate } = screenDelegate;
  return (
    <FormPage testID={SettingOnboardingScreenIds.SCREEN} theme={theme} observableScreen={observableScreen}>
      {observableScreen.isLoading ? (
        <AnalysingPage {...props} />
      ) : (
        <>
          {isAdvanced ? <AdvancedPage {...props} /> : <BeginnerPage theme={theme} />}
          <Button
            testID="SIGN_UP_BTN"
            theme={theme}
            size={ButtonSize.X_LARGE}
            text={isSignUp ? strings.createAccToLearn : strings.startNowSuggest}
            disabled={isGenerate}
            onPress={screenDelegate.clickSignup}
          />
          {isSignUp ? (
            <Button
              testID="WITHOUT_ACCOUNT_BTN"
              theme={theme}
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
