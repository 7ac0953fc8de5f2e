/*
 * Shows the term as rows of boxes, one per letter, with the other characters printed between them.
 * The term is cut into words and characters on each render, and its letters are numbered in
 * reading order; that number is the slot through which the game state gives the chosen letter, the
 * hint mark and the verdict. A touch on a filled box passes the slot to the caller, which changes
 * the state, and the observer draws again.
 */
import { observer } from "mobx-react-lite";
import { StyleSheet, useWindowDimensions, View } from "react-native";
import { config } from "@/core/config/config";
import { strings } from "@/core/strings/strings";
import { isRightToLeft } from "@/core/text/isRightToLeft";
import { getPageMargin } from "@/core/theme/measures";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { stage } from "../stage/stage";
import type { BuiltTerm, ObservableWordConstructorGameState } from "./ObservableWordConstructorGameState";
import { splitLetters } from "./splitLetters";

/**
 * Also used to work out whether the longest word fits, so the drawn size and the calculation can't
 * drift apart.
 */
const LARGE_BOX = 36;
const GAP = 4;

interface AnswerBoxProps {
  /** The letter in it, if any. */
  value: string | undefined;
  isSmall: boolean;
  isHint: boolean;
  /** Once the answer is judged. */
  isRight: boolean | undefined;
  onPress(): void;
}

/** The place of one letter. A touch gives the letter back. */
function AnswerBox({ value, isSmall, isHint, isRight, onPress }: AnswerBoxProps) {
  const size = isSmall ? 26 : LARGE_BOX;
  const { colorTrue, colorFalse } = config.multi;
  // Judged boxes take the colour of the verdict, even hinted ones. Before that a hint goes before
  // a filled box, and a filled box before an empty one.
  const borderColor =
    isRight === undefined
      ? isHint
        ? stage.accent
        : value
          ? stage.text
          : stage.secondaryText
      : isRight
        ? colorTrue
        : colorFalse;
  return (
    <Touchable
      aria-label={value ?? strings.Answer}
      disabled={!value || isHint || isRight !== undefined}
      style={[
        styles.box,
        { width: size, height: size + 8, borderColor },
        isRight === undefined ? undefined : { backgroundColor: borderColor },
      ]}
      onPress={onPress}
    >
      <DefaultText
        style={[
          styles.letter,
          { fontSize: isSmall ? 18 : 23, lineHeight: size },
          isHint && isRight === undefined ? styles.hint : undefined,
        ]}
      >
        {value ?? ""}
      </DefaultText>
    </Touchable>
  );
}

interface Props {
  gameState: ObservableWordConstructorGameState<BuiltTerm>;
  /**
   * Gets the slot in the term, not the place of the letter in `words`.
   */
  onRemoveSelectChoice(slot: number): void;
}

/** The term as it grows. What is no letter is there from the start, and a word stays on one line if it fits. */
export const AnswerSlots = observer(function AnswerSlots({ gameState, onRemoveSelectChoice }: Props) {
  const { currentQuestion, slots, words, hintedSlots, checking } = gameState;
  const { width } = useWindowDimensions();
  // Starts at 0 on each render and runs on across the words, since the state counts the letters of
  // the whole term.
  let slot = 0;
  // Only letters use up a number. If the apostrophe counts as no letter, "it's ok" gives i 0, t 1,
  // s 2, o 3, k 4, and the apostrophe has no slot. This order must match `letters` in the game
  // state, or boxes would show and judge the wrong letters.
  const parts = (currentQuestion?.vocabularyTerm ?? "")
    .split(/\s+/)
    .map((part) =>
      splitLetters(part).map(({ text, isLetter }) => (isLetter ? { text, slot: slot++ } : { text })),
    );
  // Signs count here as well, since they take up room. Splitting gives at least one part even for
  // an empty term, so the maximum is never taken of nothing.
  const longest = Math.max(...parts.map(({ length }) => length));
  // Ten letters or more always get small boxes. Otherwise each character is reckoned at 36 + 4 =
  // 40: a word of 9 needs 360, so on a width of 390 with margins of 16, which leaves 358, the
  // boxes turn small.
  const isSmall = slots.length > 9 || longest * (LARGE_BOX + GAP) > width - 2 * getPageMargin(width);
  // Set on the term and on each word, so that both the words and the letters in them run from the
  // right.
  const direction = isRightToLeft(currentQuestion?.vocabularyTerm ?? "") ? styles.fromRight : undefined;
  return (
    <View testID="ANSWER_SLOTS" style={[styles.term, direction]}>
      {parts.map((characters) => (
        <View key={characters[0]?.slot ?? characters[0]?.text} style={[styles.word, direction]}>
          {characters.map(({ text, slot: place }, index) => {
            // biome-ignore lint/suspicious/noArrayIndexKey: characters have nothing but their place
            if (place === undefined) return <Sign key={index} text={text} />;
            // The place in `words`, or undefined while the slot is empty. 0 is a valid place, so
            // the test must be against undefined and not for truth.
            const key = slots[place];
            return (
              <AnswerBox
                // biome-ignore lint/suspicious/noArrayIndexKey: as above
                key={index}
                isSmall={isSmall}
                value={key === undefined ? undefined : words[key]}
                isHint={hintedSlots.has(place)}
                isRight={checking ? gameState.isSlotCorrect(place) : undefined}
                onPress={() => onRemoveSelectChoice(place)}
              />
            );
          })}
        </View>
      ))}
    </View>
  );
});

const Sign = ({ text }: { text: string }) => (
  <DefaultText kind="heading" style={styles.sign}>
    {text}
  </DefaultText>
);

/**
 * A word may shrink and wrap, so one that is wider than the line breaks between its boxes instead
 * of running over the edge.
 */
const styles = StyleSheet.create({
  term: { flexDirection: "row", flexWrap: "wrap", justifyContent: "center", columnGap: 20, rowGap: 8 },
  word: {
    flexDirection: "row",
    flexWrap: "wrap",
    justifyContent: "center",
    alignItems: "center",
    gap: GAP,
    flexShrink: 1,
  },
  fromRight: { flexDirection: "row-reverse" },
  sign: { color: stage.text },
  box: { alignItems: "center", justifyContent: "center", borderRadius: 8, borderWidth: 2 },
  letter: { color: stage.text, fontWeight: "700" },
  hint: { color: stage.accent },
});
