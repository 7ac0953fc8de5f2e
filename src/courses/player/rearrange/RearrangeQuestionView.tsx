/*
 * Shows a question in which shuffled words are tapped to build a sentence. The delegate holds the
 * state: `placed`, `wrong` and `hinted` are places in `words`, and a tap only passes such a place
 * to `onPressQuestion`; the observer then draws what changed. The question, the built sentence and
 * the words are prepared first and then arranged in one of two ways, side by side or one above the
 * other, by the shape of the layout.
 */
import Feather from "@expo/vector-icons/Feather";
import { observer } from "mobx-react-lite";
import { type ComponentRef, useRef } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { config } from "@/core/config/config";
import { columnWidths, corners } from "@/core/theme/measures";
import { stage } from "@/exercises/stage/stage";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { getCardPalette } from "@/ui-framework/styles/getPalette";
import type { Layout } from "@/ui-framework/styles/Layout";
import { paint } from "@/ui-framework/styles/paint";
import { useAppTheme } from "@/ui-framework/styles/ThemeContext";
import type { QuestionViewProps } from "../kinds/QuestionKind";
import { CourseGameQuestionBox } from "../views/CourseGameQuestionBox";
import type { CourseRearrangeDelegate } from "./CourseRearrangeDelegate";

interface Props {
  layout: Layout;
  /** As far as it is built. */
  text: string;
  sentence: string;
  /**
   * Set once as many words are placed as the sentence has; it gives the frame the colour of a
   * right answer and adds the check sign.
   */
  isRight: boolean;
}

/** The sentence that is being built, with room for all its lines: nothing moves when it grows. */
function BuiltSentence({ layout, text, sentence, isRight }: Props) {
  const scroll = useRef<ComponentRef<typeof ScrollView>>(null);
  const { surface, text: color } = getCardPalette(useAppTheme());
  // Of a layout 600 high this is 210. Anything longer scrolls, and the scroll after each layout of
  // the built text keeps its last line at the lower edge.
  const maxHeight = Math.round(layout.height * 0.35);
  // One style for the hidden and the shown copy, so that both wrap alike and the hidden one
  // reserves the true height.
  const style = [styles.text, { color: isRight ? paint.white : color }];
  return (
    <ScrollView
      ref={scroll}
      testID="SENTENCE"
      aria-live="polite"
      style={[styles.frame, { maxHeight, backgroundColor: isRight ? colorTrue : surface }]}
      contentContainerStyle={styles.content}
    >
      <DefaultText aria-hidden kind="listTitle" style={[style, styles.room]}>
        {sentence}
      </DefaultText>
      <View style={styles.built}>
        <DefaultText
          kind="listTitle"
          style={style}
          onLayout={({ nativeEvent }) =>
            // Of a very long one, the line that grows is in view.
            scroll.current?.scrollTo({
              y: nativeEvent.layout.height + 2 * PADDING - maxHeight,
              animated: false,
            })
          }
        >
          {text || "…"}
        </DefaultText>
      </View>
      {isRight ? <Feather name="check" size={SIGN} color={paint.white} style={styles.check} /> : null}
    </ScrollView>
  );
}

const PADDING = 12;
/** The sign of a right sentence has room beside it. */
const SIDE = 28;
/**
 * With 8 to its right it takes 24 of the 28 in `SIDE`, so it doesn't touch the text.
 */
const SIGN = 16;
const { colorTrue, colorFalse } = config.multi;

export const RearrangeQuestionView = observer(function RearrangeQuestionView(
  props: QuestionViewProps<CourseRearrangeDelegate>,
) {
  const { delegate, player, layout } = props;
  // With `words` as on, the, cat and `placed` as [1, 2], the sentence so far reads "the cat".
  const { words, placed, wrong, hinted, correctAnswerOrder } = delegate;
  const { surface, text } = getCardPalette(useAppTheme());
  const question = <CourseGameQuestionBox {...props} />;
  const sentence = (
    <BuiltSentence
      layout={layout}
      text={placed.map((index) => words[index]).join(" ")}
      sentence={correctAnswerOrder.join(" ")}
      isRight={placed.length === words.length}
    />
  );
  // Later styles win: a wrong word takes its background over the common surface, while the hint
  // colours only the border, so both can show at once.
  const choice = (
    <View style={styles.words}>
      {words.map((word, index) => {
        // Compared by place and not by word, so of two equal words only the one that was placed
        // fades and is disabled.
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
  );
  // Lying: question and sentence share the left half, and the words scroll by themselves on the
  // right. A square layout falls through to the upright form, where index 1 of the sticky headers
  // is the sentence; a child put before it would shift that number.
  if (layout.width > layout.height)
    return (
      <View style={styles.lying}>
        <View style={[styles.half, styles.beside]}>
          <ScrollView style={styles.shrinking}>{question}</ScrollView>
          {sentence}
        </View>
        <ScrollView style={styles.half} contentContainerStyle={styles.beside}>
          {choice}
        </ScrollView>
      </View>
    );
  // The sentence stays in view, whichever word is looked for.
  return (
    <ScrollView stickyHeaderIndices={[1]} contentContainerStyle={styles.upright}>
      <View style={styles.question}>{question}</View>
      <View style={styles.stuck}>{sentence}</View>
      {choice}
    </ScrollView>
  );
});

const styles = StyleSheet.create({
  frame: { flexGrow: 0, flexShrink: 0, borderRadius: corners.lessonCard },
  content: { paddingVertical: PADDING, paddingHorizontal: SIDE },
  text: { textAlign: "center" },
  room: { opacity: 0 },
  built: { position: "absolute", top: PADDING, left: SIDE, right: SIDE },
  check: { position: "absolute", top: "50%", right: 8, marginTop: -SIGN / 2 },
  lying: { flex: 1, flexDirection: "row", gap: 16 },
  half: { flex: 1 },
  shrinking: { flexGrow: 0 },
  beside: { flexGrow: 1, justifyContent: "center", gap: 8, paddingVertical: 8 },
  upright: {
    flexGrow: 1,
    width: "100%",
    maxWidth: columnWidths.reading,
    alignSelf: "center",
    paddingTop: 8,
  },
  question: { flexGrow: 1 },
  stuck: { paddingVertical: 8, backgroundColor: stage.ground },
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
  wrong: { backgroundColor: colorFalse },
});
