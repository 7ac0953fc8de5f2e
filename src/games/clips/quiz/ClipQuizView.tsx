/*
 * Draws the quiz question: the line built so far above the chips to choose from. Taps go to the
 * delegate, which updates placed and wrongId in the screen model, and this observer renders again
 * from them. Once there is a result, the answered line takes the place of the puzzle and leads on
 * to the next question.
 */
import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { Theme } from "@/core/enums/Theme";
import { strings } from "@/core/strings/strings";
import { corners } from "@/core/theme/measures";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { StageButton } from "../../framework/views/StageButton";
import { stage } from "../../framework/views/stage";
import { RearrangeItem } from "../../rearrange/RearrangeItem";
import { clipStrings } from "../clipStrings";
import { AnsweredLine } from "../frame/AnsweredLine";
import type { ClipPlayProps } from "../frame/defineClipGame";
import type { ClipQuizDelegate } from "./ClipQuizDelegate";
import type { ObservableClipQuizScreen } from "./ObservableClipQuizScreen";

export const ClipQuizView = observer(function ClipQuizView({
  screen,
  delegate,
}: ClipPlayProps<ObservableClipQuizScreen, ClipQuizDelegate>) {
  const { question, placed, wrongId, result } = screen;
  if (!question) return null;
  const { parseWord, parseSub, subtitle } = question;
  // Compared with undefined and not tested for truth, so that a result of false would count as
  // answered too.
  if (result !== undefined)
    return (
      <AnsweredLine
        screen={screen}
        delegate={delegate}
        index={delegate.lineIndex}
        goOn={delegate.nextQuestion}
      />
    );
  // The built line takes its words from parseWord by the number placed, not by their ids: with two
  // placed, the first two words appear. This holds because the delegate accepts only the word that
  // is next. Among the chips, the one last tapped wrongly gets isRight false and the others
  // undefined.
  return (
    <>
      <View style={styles.head}>
        <DefaultText kind="label" style={styles.label}>
          {strings.descGameQuiz}
        </DefaultText>
        <StageButton
          testID="SPEAK_LINE_BTN"
          icon="volume-2"
          label={clipStrings.hearVoice}
          onPress={() => delegate.onSpeak(subtitle)}
        />
      </View>
      <View testID="BUILT_LINE" aria-live="polite" style={styles.line}>
        <DefaultText kind="heading" style={styles.text}>
          {parseWord
            .slice(0, placed.length)
            .map(({ text }) => text)
            .join(" ")}
        </DefaultText>
      </View>
      <View style={styles.words}>
        {parseSub.map((chip) => (
          <RearrangeItem
            key={chip.id}
            testID={`subItemId${chip.id}`}
            theme={Theme.LIGHT}
            text={chip.text}
            isTaken={placed.includes(chip.id)}
            isRight={wrongId === chip.id ? false : undefined}
            disabled={false}
            onPress={() => delegate.onClickItem(chip)}
          />
        ))}
      </View>
    </>
  );
});

const styles = StyleSheet.create({
  head: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
  label: { flexShrink: 1, color: stage.secondaryText },
  line: {
    minHeight: 84,
    justifyContent: "center",
    padding: 12,
    borderWidth: 2,
    borderStyle: "dashed",
    borderColor: stage.control,
    borderRadius: corners.card,
  },
  text: { color: stage.text, textAlign: "center" },
  words: { flexDirection: "row", flexWrap: "wrap", justifyContent: "center", gap: 8 },
});
