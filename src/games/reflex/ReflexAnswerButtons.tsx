import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import type { Theme } from "@/core/enums/Theme";
import { strings } from "@/core/strings/strings";
import { corners } from "@/core/theme/measures";
import { gameIds } from "@/exercises/stage/gameIds";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { getPalette } from "@/ui-framework/styles/getPalette";
import type { ObservableReflexQuestion } from "./ObservableReflexQuestion";
import { isReflexAnswerCorrect, type ReflexAnswer } from "./ReflexScreenDelegate";

interface Props {
  theme: Theme;
  question: ObservableReflexQuestion;
  onAnswerPressed(answer: ReflexAnswer): void;
}

const ANSWERS: readonly ReflexAnswer[] = ["NO", "YES"];

export const ReflexAnswerButtons = observer(function ReflexAnswerButtons(props: Props) {
  const { theme, question, onAnswerPressed } = props;
  const { surface, error, accentText } = getPalette(theme);
  return (
    <View style={styles.row}>
      {ANSWERS.map((answer) => (
        <Touchable
          key={answer}
          testID={isReflexAnswerCorrect(question, answer) ? gameIds.CORRECT_BTN : gameIds.INCORRECT_BTN}
          shrinks
          style={[styles.button, { backgroundColor: surface }]}
          onPress={() => onAnswerPressed(answer)}
        >
          <DefaultText kind="title" style={{ color: answer === "YES" ? accentText : error }}>
            {strings[answer]}
          </DefaultText>
        </Touchable>
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: "row", gap: 12 },
  button: {
    flex: 1,
    minHeight: 72,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: corners.card,
  },
});
