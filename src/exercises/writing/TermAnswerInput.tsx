import { type ComponentRef, useEffect, useRef, useState } from "react";
import { StyleSheet, type TextInput, type TextInputProps, View } from "react-native";
import { Platform } from "@/core/config/Platform";
import { Theme } from "@/core/enums/Theme";
import { formatString } from "@/core/strings/formatString";
import { strings } from "@/core/strings/strings";
import { corners } from "@/core/theme/measures";
import { isSameWriting, isWrittenAnswer } from "@/state/terms/writtenAnswers";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { DefaultTextInput } from "@/ui-framework/controls/DefaultTextInput";
import { IconButton } from "@/ui-framework/controls/IconButton";
import { paint } from "@/ui-framework/styles/paint";
import { usePalette, useTheme } from "@/ui-framework/styles/ThemeContext";
import { gameViewStrings } from "../stage/gameViewStrings";
import { onPaper } from "../stage/onPaper";
import { stage } from "../stage/stage";
import { findNearestForm } from "./findNearestForm";
import { ShowText } from "./ShowText";
import { lacksOnly, WrongAnswerNote } from "./WrongAnswerNote";

interface Props extends Pick<TextInputProps, "autoFocus" | "returnKeyType"> {
  testID?: string;
  textCorrect: string;
  /** A part of a sentence, every word of which is to be written. */
  isExcerpt?: boolean;
  /** How answers are compared. */
  langCode: string;
  /** Keeps the answer as it is, without closing the keyboard. */
  isLocked?: boolean;
  /** False: a wrong answer does not show where it is wrong. */
  marksMistakes?: boolean;
  /** Other words that would do. They are not judged: the learner is told, and tries again. */
  synonyms?: readonly string[];
  /** A game that keeps the answer judges it too. Otherwise it is compared with `textCorrect`. */
  checkAnswer?(text: string): boolean;
  /** Each change of this number gives the field the focus. */
  focusRequests?: number;
  /** Follows what is typed, before it is handed in. */
  onType?(text: string, isCorrect: boolean): void;
  /** The learner has handed in an answer. */
  onSubmit?(isCorrect: boolean, text: string): void;
  /** Whether the answer has grown to several lines. */
  onMultiLine?(isMultiLine: boolean): void;
}

const LINE = 28;
/** Longer answers may need a second line. */
const SHORT = 24;
const isWeb = Platform.OS === "web";
/** A browser's field of several lines is two lines high, whatever it holds, unless it is told to grow. */
const grows: object = isWeb ? { fieldSizing: "content" } : {};

/** Where a term is typed. An answer that is handed in shows whether it is right, and else what is wrong with it. */
export const TermAnswerInput = onPaper(function TermAnswerInput(props: Props) {
  const { testID, textCorrect, isExcerpt = false, langCode, isLocked = false, marksMistakes = true } = props;
  const theme = useTheme();
  const { autoFocus = true, returnKeyType = "done", focusRequests = 0, onMultiLine, synonyms = [] } = props;
  const input = useRef<ComponentRef<typeof TextInput>>(null);
  const [text, setText] = useState("");
  const [judged, setJudged] = useState<boolean>();
  const [isSynonym, setIsSynonym] = useState(false);
  const [isMultiLine, setIsMultiLine] = useState(false);
  const { surface, outline, text: color, success, error } = usePalette();
  const isRight = (answer: string) =>
    (isExcerpt ? isSameWriting : isWrittenAnswer)(answer, textCorrect, langCode);
  // The time may have run out before it was handed in.
  const isCorrect = judged ?? (isLocked && isRight(text) ? true : undefined);
  const nearest =
    isCorrect === false && !isExcerpt ? findNearestForm(text, textCorrect, langCode) : textCorrect;
  const borderColor = isCorrect === undefined ? outline : isCorrect ? success : error;
  useEffect(() => {
    if (focusRequests > 0) input.current?.focus();
  }, [focusRequests]);

  // Told after drawing: the line that a browser's return key adds must not count for the answer that it hands in.
  useEffect(() => onMultiLine?.(isMultiLine), [onMultiLine, isMultiLine]);

  const submit = () => {
    // The same answer is not judged twice.
    if (isLocked || isCorrect !== undefined || !text.trim()) return;
    if (!isRight(text) && synonyms.some((synonym) => isWrittenAnswer(text, synonym, langCode))) {
      setIsSynonym(true);
      return;
    }
    const next = props.checkAnswer?.(text) ?? isRight(text);
    setJudged(next);
    props.onSubmit?.(next, text);
  };
  return (
    <View style={styles.answer}>
      <View style={[styles.field, { backgroundColor: surface, borderColor }]}>
        <DefaultTextInput
          ref={input}
          testID={testID}
          aria-label={strings.Answer}
          value={text}
          multiline={textCorrect.length > SHORT}
          rows={isWeb ? 1 : undefined}
          submitBehavior="submit"
          // Browsers know only this older name.
          blurOnSubmit={false}
          autoFocus={autoFocus}
          autoCapitalize="none"
          autoCorrect={false}
          spellCheck={false}
          keyboardAppearance={theme === Theme.DARK ? "dark" : "light"}
          returnKeyType={returnKeyType}
          selectionColor={paint.accent}
          style={[styles.input, grows, { color }]}
          onChangeText={(next) => {
            if (isLocked) return;
            // Where the return key starts a new line, that line hands the answer in.
            if (next.includes("\n")) {
              submit();
              return;
            }
            setText(next);
            setJudged(undefined);
            setIsSynonym(false);
            props.onType?.(next, isRight(next));
          }}
          onContentSizeChange={({ nativeEvent }) =>
            setIsMultiLine(nativeEvent.contentSize.height >= 2 * LINE)
          }
          onSubmitEditing={submit}
        />
        {text.trim() && !isLocked ? (
          <View style={styles.check}>
            <IconButton
              testID="CHECK_BTN"
              kind="tinted"
              icon="arrow-right"
              label={gameViewStrings.check}
              onPress={() => {
                submit();
                // A mistake is mended at once.
                input.current?.focus();
              }}
            />
          </View>
        ) : null}
        {isCorrect === false && marksMistakes && !lacksOnly(text, nearest) ? (
          <View style={styles.judged}>
            <ShowText text={text} textCorrect={nearest} color={color} colorFalse={error} />
          </View>
        ) : null}
      </View>
      {isLocked ? null : isSynonym ? (
        <DefaultText testID="ANSWER_IS_SYNONYM" aria-live="polite" style={styles.note}>
          {formatString(gameViewStrings.synonym, text.trim(), getBeginning(textCorrect, text.trim()))}
        </DefaultText>
      ) : isCorrect === false ? (
        <WrongAnswerNote text={text} textCorrect={nearest} />
      ) : null}
    </View>
  );
});

/** As much of the term as tells it apart from another word. */
function getBeginning(term: string, other: string): string {
  const letters = Array.from(term);
  const others = Array.from(other.toLowerCase());
  const first = letters.findIndex((letter, index) => letter.toLowerCase() !== others[index]);
  return first < 0 ? term : letters.slice(0, first + 1).join("");
}

const styles = StyleSheet.create({
  answer: { width: "100%", gap: 12 },
  note: { color: stage.text, textAlign: "center" },
  field: { borderWidth: 2, borderRadius: corners.field },
  input: {
    minHeight: 52,
    paddingHorizontal: 56,
    paddingVertical: 12,
    fontSize: 18,
    lineHeight: LINE,
    textAlign: "center",
  },
  check: { position: "absolute", top: 4, right: 4 },
  judged: { alignItems: "center", paddingHorizontal: 12, paddingBottom: 12 },
});
