/*
 * Draws the tour as one screen with two states: an introduction with a picture and text, then a
 * carousel of slides. `isStartCarousel` picks the state, and the single button below changes its
 * label, test ID and handler with it. Presses and slide changes go to the delegate, which updates
 * the model, and the new values come back here as the next render.
 */
import { StyleSheet, View } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { tovi } from "@/core/theme/Images";
import { getPageMargin } from "@/core/theme/measures";
import { Picture } from "@/core/theme/Picture";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { Button } from "@/ui-framework/controls/Button";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { isLowScreen } from "@/ui-framework/styles/isLowScreen";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { BackButton } from "@/ui-framework/top-bar/BackButton";
import { ScreenBar } from "@/ui-framework/top-bar/ScreenBar";
import { onboardingStrings } from "../onboardingStrings";
import { Slides } from "../Slides";
import { ObservableQuickTutorialScreen, QuickTutorialScreenDelegate } from "./QuickTutorialScreenDelegate";

/**
 * Merges this screen's entry into the shared `ScreenParams`, so that the type of `passedProps` is
 * known when the screen is defined.
 */
declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.QUICK_TUTORIAL_SCREEN]: {
      /** Starts with the pictures at once. */
      isPassFirstScreen?: boolean;
    };
  }
}

/** A short tour of the app in pictures. */
export const QuickTutorialScreenContainer = defineScreen({
  name: ScreenName.QUICK_TUTORIAL_SCREEN,
  // A missing `isPassFirstScreen` arrives as `undefined` and takes the constructor's default of
  // `false`, so the introduction is shown first.
  model: ({ passedProps }) => new ObservableQuickTutorialScreen(passedProps.isPassFirstScreen),
  delegate: (screen) => new QuickTutorialScreenDelegate(screen),
  view: ({ observableScreen, screenDelegate }) => {
    // With four slides the button reads "next" at indexes 0 to 2 and "Done" at 3. The comparison
    // with `slides.length - 1` mirrors the one in the delegate's `next`, so label and action have
    // to change together.
    const { slides, currentIndex, isStartCarousel, screenLayout } = observableScreen;
    const { page, text, secondaryText } = usePalette();
    return (
      <Screen
        testID="QUICK_TUTORIAL_SCREEN"
        observableScreen={observableScreen}
        style={{ backgroundColor: page }}
      >
        <ScreenBar left={<BackButton onPress={screenDelegate.back} />} />
        <View style={[styles.page, { paddingHorizontal: getPageMargin(screenLayout.width) }]}>
          {isStartCarousel ? (
            <Slides slides={slides} index={currentIndex} onIndexChange={screenDelegate.setSlideIndex} />
          ) : (
            <View style={styles.first}>
              <Picture source={tovi.happy} width={isLowScreen(screenLayout) ? 96 : 160} />
              <DefaultText role="heading" kind="title" style={{ color: text }}>
                {onboardingStrings.tutorial}
              </DefaultText>
              <DefaultText style={[styles.text, { color: secondaryText }]}>
                {onboardingStrings.tutorialText}
              </DefaultText>
            </View>
          )}
          <Button
            testID={isStartCarousel ? "NEXT_BTN" : "START_TUTORIAL_BTN"}
            size={ButtonSize.X_LARGE}
            text={
              isStartCarousel
                ? currentIndex < slides.length - 1
                  ? onboardingStrings.next
                  : strings.Done
                : onboardingStrings.tutorialStart
            }
            onPress={isStartCarousel ? screenDelegate.next : screenDelegate.startTutorial}
          />
        </View>
      </Screen>
    );
  },
});

/**
 * `first` takes the free height with `flex: 1`, which centres the introduction and keeps the
 * button at the bottom of the page.
 */
const styles = StyleSheet.create({
  page: { flex: 1, gap: 16, paddingBottom: 24 },
  first: { flex: 1, alignItems: "center", justifyContent: "center", gap: 16 },
  text: { textAlign: "center" },
});
