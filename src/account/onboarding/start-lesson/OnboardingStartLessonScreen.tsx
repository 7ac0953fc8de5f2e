/*
 * Shows one page in two states: the offer of a lesson, and its result with the stars. The model's
 * step decides between them, and with it the title, the picture and what the main button does.
 * Starting the lesson opens the game; when that reports its stars, the delegate changes the step
 * and this page draws the result. Skipping the lesson and leaving the result both end in the
 * delegate's openTabs.
 */
import { StyleSheet, View } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { Images, tovi } from "@/core/theme/Images";
import { Picture } from "@/core/theme/Picture";
import { LESSON_WORDS } from "@/state/onboarding/lessonWords";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Button } from "@/ui-framework/controls/Button";
import { FormPage } from "@/ui-framework/forms/FormPage";
import { onboardingStrings } from "../onboardingStrings";
import {
  ObservableOnboardingStartLessonScreen,
  OnboardingStartLessonScreenDelegate,
} from "./OnboardingStartLessonScreenDelegate";

/**
 * Adds this screen's parameters to the shared interface by declaration merging, so whoever opens
 * it by this name is typed to hand over the callback.
 */
declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.ONBOARDING_STAR_LESSON_SCREEN]: {
      /** Takes the stars of the lesson. */
      onBackFromLesson(stars: number): void;
    };
  }
}

/** Offers a first short lesson, and leads on to the tabs. */
export const OnboardingStartLessonScreenContainer = defineScreen({
  name: ScreenName.ONBOARDING_STAR_LESSON_SCREEN,
  model: () => new ObservableOnboardingStartLessonScreen(),
  delegate: (screen) => new OnboardingStartLessonScreenDelegate(screen),
  // The answer is true while the start is under way, which keeps the learner here until it is
  // done.
  onBack: ({ screenDelegate }) => screenDelegate.onBack(),
  view: ({ observableScreen, screenDelegate }) => {
    const { step, stars } = observableScreen;
    // The methods can be taken off the delegate because they are arrow functions, bound to it.
    // `isLoading` is a getter, so this is its value at this render.
    const { isLoading, startLesson, skipLesson, openTabs } = screenDelegate;
    const isOver = step === "result";
    // The stars fill from the left and don't tell which words were found: with 2 stars, places 0
    // and 1 are bright and the later ones are faded. The label gives the same result to screen
    // readers, as "2 / " and the number of words.
    return (
      <FormPage
        testID="SETTING_ONBOARDING_SCREEN"
        observableScreen={observableScreen}
        title={isOver ? onboardingStrings.wellDone : strings.creativeLesson}
        description={isOver ? undefined : strings.learnEnglishFunWay}
      >
        <View style={styles.middle}>
          <Picture source={isOver ? tovi.joy : Images.QUICK_LESSON} width={200} />
          {isOver ? (
            <View role="img" aria-label={`${stars} / ${LESSON_WORDS.length}`} style={styles.stars}>
              {LESSON_WORDS.map(({ word }, place) => (
                <View key={word} style={place < stars ? undefined : styles.missed}>
                  <Picture source={Images.STAR} width={40} />
                </View>
              ))}
            </View>
          ) : null}
        </View>
        <Button
          testID="START_LESSON_BTN"
          size={ButtonSize.X_LARGE}
          text={isOver ? onboardingStrings.startLearning : strings.startNow}
          busy={isLoading}
          onPress={isOver ? openTabs : startLesson}
        />
        {isOver ? null : (
          <Button
            testID="SKIP_LESSON_BTN"
            kind="text"
            text={strings.Skip}
            disabled={isLoading}
            onPress={skipLesson}
          />
        )}
      </FormPage>
    );
  },
});

const styles = StyleSheet.create({
  middle: { flexGrow: 1, alignItems: "center", justifyContent: "center", gap: 24 },
  stars: { flexDirection: "row", gap: 8 },
  missed: { opacity: 0.25 },
});
