import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { config } from "@/core/config/config";
import { corners } from "@/core/theme/measures";
import { QuestionHalves } from "@/exercises/stage/QuestionHalves";
import { stage } from "@/exercises/stage/stage";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { getPalette } from "@/ui-framework/styles/getPalette";
import { paint } from "@/ui-framework/styles/paint";
import { useAppTheme } from "@/ui-framework/styles/ThemeContext";
import type { QuestionViewProps } from "../kinds/QuestionKind";
import { CourseGameQuestionBox } from "../views/CourseGameQuestionBox";
import type { CourseRearrangeDelegate } from "./CourseRearrangeDelegate";

export const RearrangeQuestionView = observer(function RearrangeQuestionView(
  props: QuestionViewProps<CourseRearrangeDelegate>,
) {
  const { delegate, player, layout } = props;
  const { words, placed, wrong, hinted } = delegate;
  const { surface, text } = getPalette(useAppTheme());
  return (
    <QuestionHalves
      layout={layout}
      question={
        <CourseGameQuestionBox {...props}>
          <View testID="SENTENCE" aria-live="polite" style={styles.sentence}>
            <DefaultText kind="heading" style={{ color: text, textAlign: "center" }}>
              {placed.map((index) => words[index]).join(" ") || "…"}
            </DefaultText>
          </View>
        </CourseGameQuestionBox>
      }
      answer={
        <View style={styles.words}>
          {words.map((word, index) => {
            const isPlaced = placed.includes(index);
            return (
              <Touchable
                // biome-ignore lint/suspicious/noArrayIndexKey: a word may come twice in a sentence
                key={index}
                testID={`WORD_${word}`}
                shrinks
                disabled={isPlaced || player.isChecking}
                style={[
                  styles.word,
                  { backgroundColor: surface },
                  isPlaced ? styles.placed : undefined,
                  index === hinted ? styles.hinted : undefined,
                  index === wrong ? styles.wrong : undefined,
                ]}
                onPress={() => delegate.onPressQuestion(index)}
              >
                <DefaultText kind="listTitle" style={{ color: index === wrong ? paint.white : text }}>
                  {word}
                </DefaultText>
              </Touchable>
            );
          })}
        </View>
      }
    />
  );
});

const styles = StyleSheet.create({
  sentence: { minHeight: 56, justifyContent: "center", alignSelf: "stretch" },
  words: { flexDirection: "row", flexWrap: "wrap", justifyContent: "center", gap: 8 },
  word: {
    minHeight: 48,
    justifyContent: "center",
    paddingHorizontal: 14,
    borderRadius: corners.field,
    borderWidth: 3,
    borderColor: "transparent",
  },
  // Its place stays, so that the others don't move under the finger.
  placed: { opacity: 0.2 },
  hinted: { borderColor: stage.accent },
  wrong: { backgroundColor: config.multi.colorFalse },
});
