/*
 * Shows a wrong answer in a sheet that leads on to another try or to a skip. The title is worked
 * out from the typed text and the right one, and the body shows the typed text with its mistakes
 * marked or plain, as the opener asks. The buttons and the back action leave by dismissing the
 * light box and passing the follow-up along, so the sheet itself changes nothing in the quiz.
 */
import { ScrollView, StyleSheet, View } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { ShowText } from "@/exercises/writing/ShowText";
import { getMistakeText } from "@/exercises/writing/WrongAnswerNote";
import { defineLightBox } from "@/ui-framework/containers/defineScreen";
import { Button } from "@/ui-framework/controls/Button";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { SheetFrame } from "@/ui-framework/dialogs/frame/SheetFrame";
import { usePalette } from "@/ui-framework/styles/ThemeContext";

interface AnswerResultParams {
  /** What the learner typed. */
  text: string;
  /**
   * The quiz passes the form that findNearestForm picks for the typed text, so this need not equal
   * the stored term.
   */
  textCorrect: string;
  marksMistakes: boolean;
  onTryAgain(): void;
  onSkip(): void;
}

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.LIGHT_BOX_ANSWER_RESULT_SHEET]: AnswerResultParams;
  }
}

/** Shows a wrong answer that is too long to be read in its field. */
export const AnswerResultSheet = defineLightBox({
  name: ScreenName.LIGHT_BOX_ANSWER_RESULT_SHEET,
  view: (screen) => {
    const { text: color, error } = usePalette();
    const { text, textCorrect, marksMistakes, onTryAgain, onSkip } = screen.passedProps;
    const title = getMistakeText({ text, textCorrect });
    // Builds a press handler. The follow-up goes to dismissLightBox and is not run here, so it
    // can't start while the sheet is still being told to close.
    const closeThen = (then: () => void) => () => screen.navigatorDelegate.dismissLightBox(then);
    return (
      <SheetFrame {...screen} testID="ANSWER_RESULT_SHEET" label={title}>
        <View style={styles.sheet}>
          <DefaultText kind="heading" role="heading" style={{ color }}>
            {title}
          </DefaultText>
          <ScrollView style={styles.answer}>
            {marksMistakes ? (
              <ShowText text={text} textCorrect={textCorrect} color={color} colorFalse={error} />
            ) : (
              <DefaultText style={{ color }}>{text}</DefaultText>
            )}
          </ScrollView>
          <Button
            testID="TRY_AGAIN_BTN"
            size={ButtonSize.LARGE}
            text={strings.tryAgain}
            onPress={closeThen(onTryAgain)}
          />
          <Button
            testID="SKIP_ANSWER_BTN"
            kind="text"
            size={ButtonSize.LARGE}
            text={strings.Skip}
            onPress={closeThen(onSkip)}
          />
        </View>
      </SheetFrame>
    );
  },
  // Going back counts as trying again: the question stays open and the term is not skipped.
  onBack: ({ navigatorDelegate, passedProps }) => {
    navigatorDelegate.dismissLightBox(passedProps.onTryAgain);
    return true;
  },
});

/**
 * Sheet and answer may both shrink, so a long answer scrolls and leaves room for the buttons.
 * Without growth, a short one takes no more height than it needs.
 */
const styles = StyleSheet.create({
  sheet: { flexShrink: 1, gap: 12 },
  answer: { flexGrow: 0, flexShrink: 1 },
});
