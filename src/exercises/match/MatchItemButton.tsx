/*
 * Draws one item of a match column and moves it out once it is matched. What it shows comes from
 * the observable game state, so a new mark, hint or choice renders it again, and a touch goes back
 * through `choose`. A right mark starts a delay and then one animated value, from which both
 * fading and sliding are derived.
 */
import Feather from "@expo/vector-icons/Feather";
import { observer } from "mobx-react-lite";
import { useEffect, useState } from "react";
import { Animated, StyleSheet, useWindowDimensions } from "react-native";
import { FallbackImage } from "@/ui-framework/controls/FallbackImage";
import { animate, reducesMotion } from "@/ui-framework/styles/animate";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { AnswerButton } from "../stage/AnswerButton";
import { gameViewStrings } from "../stage/gameViewStrings";
import { onPaper } from "../stage/onPaper";
import type { MatchPair } from "./MatchPair";
import type { MatchSide, ObservableMatchGameState } from "./ObservableMatchGameState";

interface Props {
  gameState: ObservableMatchGameState;
  side: MatchSide;
  pair: MatchPair;
  isCrowded: boolean;
  minHeight: number | undefined;
  /**
   * Called without its object, so what is passed here must not rely on `this`.
   */
  choose(side: MatchSide, pair: MatchPair): void;
}

/** The found pair is seen before it goes. */
const STAY = 500;

/** An item of a column. Once its partner is found, it leaves to its side. */
export const MatchItemButton = onPaper(
  observer(function MatchItemButton(props: Props) {
    const { gameState, side, pair, isCrowded, minHeight, choose } = props;
    const { accentText } = usePalette();
    const { questionId } = pair;
    const { text = "", image, isHeard } = pair[side];
    const { width } = useWindowDimensions();
    // Kept in state so that the same value lives through every render; a new one would put the
    // item back in its place.
    const [gone] = useState(() => new Animated.Value(0));
    const isMatched = gameState.isMatched(side, questionId);
    // The wait is dropped if the item unmounts before it ends, so no animation starts for an item
    // that is gone.
    useEffect(() => {
      if (!isMatched) return;
      const leaving = setTimeout(() => animate(gone, 1, "leave").start(), STAY);
      return () => clearTimeout(leaving);
    }, [isMatched, gone]);
    const opacity = gone.interpolate({ inputRange: [0, 1], outputRange: [1, 0] });
    // On a window 400 wide, a left item halfway through is at -200 and a right one at 200, both at
    // half opacity. With reduced motion the item only fades.
    const translateX = gone.interpolate({
      inputRange: [0, 1],
      outputRange: [0, reducesMotion() ? 0 : side === "source" ? -width : width],
    });
    // Opacity and transform leave the layout alone, so a gone item keeps its room and the others
    // do not jump. It stays mounted, hence `disabled` once matched. A hint is shown in preference
    // to a choice.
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

/**
 * The height is fixed, so a picture takes the same room whatever its own proportions.
 */
const styles = StyleSheet.create({ image: { width: "100%", height: 64, borderRadius: 8 } });
