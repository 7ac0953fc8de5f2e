/*
 * Draws a spinner, a line of text and a picture on a dark ground while a course is being loaded.
 * It has no model or delegate of its own and offers nothing to press, so it can't end by itself.
 */
import { ActivityIndicator, StyleSheet, View } from "react-native";
import { ScreenName } from "@/core/enums/ScreenName";
import { Theme } from "@/core/enums/Theme";
import { strings } from "@/core/strings/strings";
import { Images } from "@/core/theme/Images";
import { Picture } from "@/core/theme/Picture";
import { stage } from "@/exercises/stage/stage";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { controlStrings } from "@/ui-framework/controls/controlStrings";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { getPalette } from "@/ui-framework/styles/getPalette";

/** Fills the time until a course is there. Whoever shows it takes it away. */
export const CourseLoadingScreenContainer = defineScreen({
  name: ScreenName.COURSE_LOADING_SCREEN,
  kind: "night",
  // The colours come from the stage and the dark palette directly, not from the learner's theme,
  // so the text and the spinner stay readable on the dark ground in light mode too.
  view: ({ observableScreen }) => (
    <Screen
      testID="COURSE_LOADING_SCREEN"
      observableScreen={observableScreen}
      useSafeAreaView
      style={styles.screen}
    >
      <View aria-live="polite" style={styles.content}>
        <ActivityIndicator
          aria-label={controlStrings.loading}
          size={40}
          color={getPalette(Theme.DARK).accentText}
        />
        <DefaultText kind="heading" style={styles.text}>
          {strings.loadingCourse}
        </DefaultText>
        <Picture source={Images.BIG_SMILE} width={180} />
      </View>
    </Screen>
  ),
});

/**
 * The content takes 80% of the width up to 294: on a screen 360 wide that is 288, and from 368 on
 * it stays at 294.
 */
const styles = StyleSheet.create({
  screen: { backgroundColor: stage.ground, justifyContent: "center" },
  content: { width: "80%", maxWidth: 294, alignSelf: "center", alignItems: "center", gap: 32 },
  text: { color: stage.text, textAlign: "center" },
});
