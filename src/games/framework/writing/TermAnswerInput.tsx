/*
 * Takes a typed answer, compares it with the right one and shows the verdict by the border and,
 * for a wrong answer, by a marked comparison. The text and its verdict are local state; the parent
 * hears of an answer through `onSubmit` and can freeze the field with `isLocked`. Typing after a
 * verdict clears it, so a verdict belongs to the text in view.
 */
import { useState } from "react";
import { type StyleProp, StyleSheet, type TextInputProps, View, type ViewStyle } from "react-native";
import { config } from "@/core/config/config";
import { Theme } from "@/core/enums/Theme";
import { strings } from "@/core/strings/strings";
import { compareTextWriting } from "@/core/text/compareTextWriting";
import { corners } from "@/core/theme/measures";
import { DefaultTextInput } from "@/ui-framework/controls/DefaultTextInput";
import { IconButton } from "@/ui-framework/controls/IconButton";
import { getPalette } from "@/ui-framework/styles/getPalette";
import { gameViewStrings } from "../views/gameViewStrings";
import { AnswerDiffText } from "./AnswerDiffText";

interface Props extends Pick<TextInputProps, "autoFocus" | "returnKeyType"> {
  testID?: string;
  /**
   * Given by the caller, and the colours are looked up from it and not from the theme context.
   */
  theme: Theme;
  textCorrect: string;
  /** How answers are compared. */
  langCode: string;
  /** Keeps the answer as it is, without closing the keyboard. */
  isLocked?: boolean;
  /** The learner has handed in an answer. */
  onSubmit(isCorrect: boolean, text: string): void;
  /**
   * Called with the verdict just before `onSubmit`.
   */
  onPlaySound?(isCorrect: boolean): void;
  /** Whether the answer has grown to several lines. */
  onMultiLine?(isMultiLine: boolean): void;
  style?: StyleProp<ViewStyle>;
}

/**
 * Line height of the input, and the measure for `onMultiLine`: a content height of 56 is not yet
 * more than two lines, 57 is.
 */
const LINE = 28;

/** Where a term is typed. An answer that is handed in shows whether it is right, and where it is not. */
export function TermAnswerInput(props: Props) {
  const { testID, theme, textCorrect, langCode, isLocked = false, style } = props;
  const { autoFocus = true, returnKeyType = "done" } = props;
  const [text, setText] = useState("");
  // Has three states: undefined before an answer is judged, then true or false. Test for `false`
  // where only a wrong answer is meant.
  const [isCorrect, setIsCorrect] = useState<boolean>();
  const { surface, outline, text: color, success, error } = getPalette(theme);
  const borderColor = isCorrect === undefined ? outline : isCorrect ? success : error;
  // Reached from both the keyboard and the check button, so the guard stands here and not only in
  // the button's condition.
  const submit = () => {
    // An answer of nothing but spaces is not judged. Other answers are compared and handed on with
    // their spaces, as `text` is not trimmed.
    if (isLocked || !text.trim()) return;
    const next = compareTextWriting(text, textCorrect, langCode);
    setIsCorrect(next);
    props.onPlaySound?.(next);
    props.onSubmit(next, text);
  };
  // The input is multiline so that long answers wrap, while `submitBehavior` makes the return key
  // hand in the answer without adding a line or closing the keyboard.
  return (
    <View style={[styles.field, style]}>
      <DefaultTextInput
        testID={testID}
        aria-label={strings.Answer}
        value={text}
        multiline
        submitBehavior="submit"
        autoFocus={autoFocus}
        autoCapitalize="none"
        autoCorrect={false}
        spellCheck={false}
        keyboardAppearance={theme === Theme.DARK ? "dark" : "light"}
        returnKeyType={returnKeyType}
        selectionColor={config.styles.primaryColor}
        style={[styles.input, { color, backgroundColor: surface, borderColor }]}
        onChangeText={(next) => {
          // The input stays editable while locked, which keeps the keyboard open. Dropping the
          // change leaves `value` as it was.
          if (isLocked) return;
          setText(next);
          setIsCorrect(undefined);
        }}
        onContentSizeChange={({ nativeEvent }) =>
          props.onMultiLine?.(nativeEvent.contentSize.height > 2 * LINE)
        }
        onSubmitEditing={submit}
      />
      {text.trim() && !isLocked ? (
        <View style={styles.check}>
          <IconButton
            testID="CHECK_BTN"
            theme={theme}
            kind="tinted"
            icon="arrow-right"
            label={gameViewStrings.check}
            onPress={submit}
          />
        </View>
      ) : null}
      {isCorrect === false ? (
        <AnswerDiffText
          text={text}
          textCorrect={textCorrect}
          color={color}
          colorFalse={error}
          style={styles.judged}
        />
      ) : null}
    </View>
  );
}

/**
 * The side padding leaves room for the check button, which is laid over the right edge; the same
 * padding on the left keeps the text centred.
 */
const styles = StyleSheet.create({
  field: { width: "100%", gap: 8 },
  input: {
    minHeight: 56,
    borderWidth: 2,
    borderRadius: corners.field,
    paddingHorizontal: 56,
    paddingVertical: 12,
    fontSize: 18,
    lineHeight: LINE,
    textAlign: "center",
  },
  check: { position: "absolute", top: 6, right: 6 },
  judged: { textAlign: "center" },
});
