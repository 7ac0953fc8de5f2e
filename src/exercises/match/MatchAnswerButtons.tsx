import Feather from "@expo/vector-icons/Feather";
import { observer } from "mobx-react-lite";
import { useEffect, useState } from "react";
import { Animated, ScrollView, StyleSheet, useWindowDimensions, View } from "react-native";
import { columnWidths, TOUCH_TARGET } from "@/core/theme/measures";
import { FallbackImage } from "@/ui-framework/controls/FallbackImage";
import { animate, reducesMotion } from "@/ui-framework/styles/animate";
import { isLowScreen } from "@/ui-framework/styles/isLowScreen";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { AnswerButton } from "../stage/AnswerButton";
import { gameViewStrings } from "../stage/gameViewStrings";
import { HintPointsHeader } from "../stage/HintPointsHeader";
import { onPaper } from "../stage/onPaper";
import type { MatchDelegate } from "./MatchDelegate";
import type { MatchPair, MatchSide, ObservableMatchGameState } from "./ObservableMatchGameState";

interface MatchItemButtonProps {
  gameState: ObservableMatchGameState;
  side: MatchSide;
  pair: MatchPair;
  isCrowded: boolean;
  minHeight: number | undefined;
  choose(side: MatchSide, pair: MatchPair): void;
}

/** The found pair is seen before it goes. */
const STAY = 500;

/** An item of a column. Once its partner is found, it leaves to its side. */
const MatchItemButton = onPaper(
  observer(function MatchItemButton(props: MatchItemButtonProps) {
    const { gameState, side, pair, isCrowded, minHeight, choose } = props;
    const { accentText } = usePalette();
    const { questionId } = pair;
    const { text = "", image, isHeard } = pair[side];
    const { width } = useWindowDimensions();
    const [gone] = useState(() => new Animated.Value(0));
    const isMatched = gameState.isMatched(side, questionId);
    useEffect(() => {
      if (!isMatched) return;
      const leaving = setTimeout(() => animate(gone, 1, "leave").start(), STAY);
      return () => clearTimeout(leaving);
    }, [isMatched, gone]);
    const opacity = gone.interpolate({ inputRange: [0, 1], outputRange: [1, 0] });
    const translateX = gone.interpolate({
      inputRange: [0, 1],
      outputRange: [0, reducesMotion() ? 0 : side === "source" ? -width : width],
    });
    return (
      <Animated.View style={{ opacity, transform: [{ translateX }] }}>
        <AnswerButton
          testID={`${side}_${pair.vocabularyTerm}`}
          text={isHeard ? "" : text}
          label={isHeard ? gameViewStrings.listen : image ? pair.vocabularyTerm : undefined}
          mark={gameState.marks[side].get(questionId)}
          highlight={
            gameState.hintId === questionId
              ? "hint"
              : gameState.isChosen(side, questionId)
                ? "chosen"
                : undefined
          }
          isNarrow
          isCrowded={isCrowded}
          minHeight={minHeight}
          disabled={isMatched || gameState.checking}
          onPress={() => choose(side, pair)}
        >
          {isHeard ? <Feather name="volume-2" size={24} color={accentText} /> : null}
          {image ? <FallbackImage uri={image} style={styles.image} /> : null}
        </AnswerButton>
      </Animated.View>
    );
  }),
);

interface Props {
  gameState: ObservableMatchGameState;
  board: Pick<MatchDelegate, "choose" | "onChooseHint">;
}

const LONG_TEXT = 24;

/** Such a column gets more of the width, and the turn smaller type, so that it fits a small screen. */
const hasSentences = (side: MatchSide, pairs: readonly MatchPair[]): boolean =>
  pairs.some((pair) => (pair[side].text ?? "").length > LONG_TEXT);

const GAP = 12;
/** What a lying phone has above and below the columns, and where they keep less apart. */
const LOW = { others: 138, gap: 6 };
/** On a standing phone below this, sentences need the room that their cards leave empty. */
const SMALL = 640;

/**
 * The two columns of a turn, and the way to a hint, which stays in view. Pairs that have to be scrolled for would cost
 * time: only long sentences on a small phone are.
 */
export const MatchAnswerButtons = observer(function MatchAnswerButtons({ gameState, board }: Props) {
  const { words, hint, checking } = gameState;
  const columns = [
    ["source", words.answerArr],
    ["target", words.descArr],
  ] as const;
  const isCrowded = columns.some(([side, pairs]) => hasSentences(side, pairs));
  const { height } = useWindowDimensions();
  const isLow = isLowScreen({ height });
  const isTight = isLow || (isCrowded && height < SMALL);
  const lowHeight = (height - LOW.others) / words.answerArr.length - LOW.gap;
  const minHeight = isLow ? Math.min(lowHeight, 56) : isTight ? TOUCH_TARGET : undefined;
  const gap = isTight ? LOW.gap : GAP;
  return (
    <View style={isLow ? styles.low : styles.board}>
      <ScrollView
        // Every turn starts at its top.
        key={words.answerArr[0]?.questionId}
        contentContainerStyle={styles.scroll}
      >
        <View style={styles.columns}>
          {columns.map(([side, pairs]) => (
            <View key={side} style={{ gap, flex: hasSentences(side, pairs) ? 3 : 2 }}>
              {pairs.map((pair) => (
                <MatchItemButton
                  key={pair.questionId}
                  gameState={gameState}
                  side={side}
                  pair={pair}
                  isCrowded={isCrowded}
                  minHeight={minHeight}
                  choose={board.choose}
                />
              ))}
            </View>
          ))}
        </View>
      </ScrollView>
      <HintPointsHeader hint={hint} disabled={checking} chooseHint={board.onChooseHint} />
    </View>
  );
});

const styles = StyleSheet.create({
  board: { flex: 1, gap: 16, paddingVertical: 8 },
  low: { flex: 1, flexDirection: "row", alignItems: "center", gap: GAP, paddingVertical: 8 },
  scroll: { flexGrow: 1, justifyContent: "center" },
  columns: {
    flexDirection: "row",
    gap: GAP,
    width: "100%",
    maxWidth: columnWidths.reading,
    alignSelf: "center",
  },
  image: { width: "100%", height: 64, borderRadius: 8 },
});
