import { useState } from "react";
import { type StyleProp, StyleSheet, type TextInputProps, View, type ViewStyle } from "react-native";
import { config } from "@/core/config/config";
import { Theme } from "@/core/enums/Theme";
import { strings } from "@/core/strings/strings";
import { compareTextWriting } from "@/core/text/compareTextWriting";
import { corners } from "@/core/theme/measures";
import { DefaultTextInput } from "@/ui-framework/controls/DefaultTextInput";
import { getPalette } from "@/ui-framework/styles/getPalette";
import { AnswerDiffText } from "./AnswerDiffText";

interface Props extends Pick<TextInputProps, "autoFocus" | "returnKeyType"> {
  testID?: string;
  theme: Theme;
  textCorrect: string;
  /** How answers are compared. */
  langCode: string;
  /** The learner has handed in an answer. */
  onSubmit(isCorrect: boolean, text: string): void;
  onPlaySound?(isCorrect: boolean): void;
  /** Whether the answer has grown to several lines. */
  onMultiLine?(isMultiLine: boolean): void;
  style?: StyleProp<ViewStyle>;
}

const LINE = 28;

/** Where a term is typed. An answer that is handed in shows whether it is right, and where it is not. */
export function TermAnswerInput(props: Props) {
  const { testID, theme, textCorrect, langCode, autoFocus = true, returnKeyType = "done", style } = props;
  const [text, setText] = useState("");
  const [isCorrect, setIsCorrect] = useState<boolean>();
  const { surface, outline, text: color, success, error } = getPalette(theme);
  const borderColor = isCorrect === undefined ? outline : isCorrect ? success : error;
  const submit = () => {
    if (!text.trim()) return;
    const next = compareTextWriting(text, textCorrect, langCode);
    setIsCorrect(next);
    props.onPlaySound?.(next);
    props.onSubmit(next, text);
  };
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
          setText(next);
          setIsCorrect(undefined);
        }}
        onContentSizeChange={({ nativeEvent }) =>
          props.onMultiLine?.(nativeEvent.contentSize.height > 2 * LINE)
        }
        onSubmitEditing={submit}
      />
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

const styles = StyleSheet.create({
  field: { width: "100%", gap: 8 },
  input: {
    minHeight: 56,
    borderWidth: 2,
    borderRadius: corners.field,
    paddingHorizontal: 16,
    paddingVertical: 12,
    fontSize: 18,
    lineHeight: LINE,
    textAlign: "center",
  },
  judged: { textAlign: "center" },
});
