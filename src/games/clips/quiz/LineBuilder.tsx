/*
 * Lets the learner tap chips until the line stands complete. A tap measures the chip, notes that
 * point and hands the chip to the delegate; a right one comes back through screen.placed and is
 * drawn as a FlyingWord that starts from the noted point. Each landing is counted here, and once
 * the question has a result and the count has reached the number of words, AnsweredLine takes
 * over.
 */
import { observer } from "mobx-react-lite";
import { type ComponentRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { strings } from "@/core/strings/strings";
import { isRightToLeft } from "@/core/text/isRightToLeft";
import { corners } from "@/core/theme/measures";
import { StageButton } from "@/exercises/stage/StageButton";
import { stage } from "@/exercises/stage/stage";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { RearrangeItem } from "../../rearrange/RearrangeItem";
import { clipStrings } from "../clipStrings";
import { AnsweredLine } from "../frame/AnsweredLine";
import type { QuizGameItem, WordChip } from "../questions/getDataForQuizGame";
import { FlyingWord, type ScreenPoint } from "./FlyingWord";
import type {
  ObservableQuizVideoGameScreen,
  QuizVideoGameScreenDelegate,
} from "./QuizVideoGameScreenDelegate";

interface Props {
  screen: ObservableQuizVideoGameScreen;
  delegate: QuizVideoGameScreenDelegate;
  question: QuizGameItem;
}

/** The line that is built, over its words. Once the last one has landed, the line can be read and looked up. */
export const LineBuilder = observer(function LineBuilder({ screen, delegate, question }: Props) {
  const { placed, wrongId, result } = screen;
  const { parseWord, parseSub, subtitle } = question;
  // React hands over null when a chip's view goes, hence the null in the type and the optional
  // call in tap.
  const [chips] = useState(() => new Map<string, ComponentRef<typeof View> | null>());
  // Plain maps held in state keep their identity between renders, and writing to them draws
  // nothing anew.
  const [origins] = useState(() => new Map<string, ScreenPoint>());
  // How far the line has landed, not how many words were tapped. Landing at index 2 makes it 3,
  // and the maximum keeps an earlier word that reports late from setting it back.
  const [landed, setLanded] = useState(0);
  // The result is there as soon as the last word is placed, while that word is still in the air.
  // Waiting for the landing as well keeps the flight from being cut off.
  if (result !== undefined && landed === parseWord.length)
    return <AnsweredLine screen={screen} delegate={delegate} index={delegate.lineIndex} />;

  const tap = (chip: WordChip) =>
    chips.get(chip.id)?.measureInWindow((x, y) => {
      // The point has to be noted before the click is passed on: the click places the word, and
      // the render that follows reads the point from this map. Noted later, the word would appear
      // in its place without a flight.
      origins.set(chip.id, { x, y });
      delegate.onClickItem(chip);
    });
  return (
    <View style={styles.builder}>
      <View style={styles.line}>
        <View
          testID="BUILT_LINE"
          aria-live="polite"
          style={[styles.words, styles.built, isRightToLeft(subtitle) ? styles.fromRight : undefined]}
        >
          {placed.length === 0 ? (
            <DefaultText kind="label" style={styles.label}>
              {strings.descGameQuiz}
            </DefaultText>
          ) : null}
          {placed.map((id, index) => (
            <FlyingWord
              key={id}
              text={parseWord[index]?.text ?? ""}
              from={origins.get(id)}
              onLanded={() => setLanded((before) => Math.max(before, index + 1))}
            />
          ))}
        </View>
        <StageButton
          testID="SPEAK_LINE_BTN"
          icon="volume-2"
          label={clipStrings.hearVoice}
          onPress={() => delegate.onSpeak(subtitle)}
        />
      </View>
      <View style={[styles.words, styles.chips]}>
        {parseSub.map((chip) => (
          <View key={chip.id} collapsable={false} ref={(view) => void chips.set(chip.id, view)}>
            <RearrangeItem
              testID={`subItemId${chip.id}`}
              text={chip.text}
              isTaken={placed.includes(chip.id)}
              isRight={wrongId === chip.id ? false : undefined}
              disabled={false}
              onPress={() => tap(chip)}
            />
          </View>
        ))}
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  builder: { gap: 12 },
  line: {
    zIndex: 1,
    minHeight: 76,
    flexDirection: "row",
    alignItems: "center",
    paddingVertical: 8,
    paddingLeft: 12,
    borderWidth: 2,
    borderStyle: "dashed",
    borderColor: stage.control,
    borderRadius: corners.card,
  },
  label: { flexShrink: 1, color: stage.secondaryText },
  words: { flexDirection: "row", flexWrap: "wrap" },
  built: { flex: 1, columnGap: 6 },
  fromRight: { flexDirection: "row-reverse" },
  chips: { justifyContent: "center", gap: 8 },
});
