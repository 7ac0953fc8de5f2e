/*
 * Draws the disc in the middle of the atom with the remaining moves on it, and animates its scale
 * on command. Other code appends commands to the origin's list. An autorun takes them out, plays
 * them, and marks each played one as completed. The disc itself takes no touches.
 */
import { autorun, runInAction } from "mobx";
import { observer } from "mobx-react-lite";
import { useEffect, useState } from "react";
import { Animated, StyleSheet } from "react-native";
import { config } from "@/core/config/config";
import { Platform } from "@/core/config/Platform";
import { countText } from "@/core/strings/countText";
import { elevation } from "@/core/theme/measures";
import type { ObservableElasticScaleCommand } from "@/exercises/commands/ObservableCommandList";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { reducesMotion } from "@/ui-framework/styles/animate";
import { paint } from "@/ui-framework/styles/paint";
import { atomStrings } from "../atomStrings";
import type { ObservableAtomGameStats } from "../board/ObservableAtomPlayScreen";
import type { ObservableOrigin } from "../board/ObservableOrigin";

interface Props {
  origin: ObservableOrigin;
  gameStats: ObservableAtomGameStats;
}

const { originSize, secondaryColor } = config.atom;
/**
 * Milliseconds for the growing part. The spring back has no fixed duration.
 */
const SWELLING = 150;

/** The nucleus, with the moves that are left. It plays the animations that its commands ask for. */
export const AtomOrigin = observer(function AtomOrigin({ origin, gameStats }: Props) {
  // Kept in state so that one animated value lasts through all renders. A new value would put the
  // disc back to scale 1.
  const [scale] = useState(() => new Animated.Value(1));
  useEffect(() => {
    // React Native for the web has no native animation driver.
    const useNativeDriver = Platform.OS !== "web";
    const bounce = (command: ObservableElasticScaleCommand) => {
      // Only the horizontal factors are read, since one value scales the disc evenly in both
      // directions. With reduced motion the first part goes to the resting scale too, so a disc
      // already at rest does not swell.
      const [toValue, back] = [command.scaleTo.scaleX, command.scaleBack.scaleX];
      Animated.sequence([
        Animated.timing(scale, {
          toValue: reducesMotion() ? back : toValue,
          duration: SWELLING,
          useNativeDriver,
        }),
        Animated.spring(scale, { toValue: back, friction: 10, tension: 40, useNativeDriver }),
      ]).start(() =>
        runInAction(() => {
          // Reached when the animation is stopped as well, because the callback ignores whether it
          // finished. A bounce cut short by the next one therefore does not stay open.
          command.state = "completed";
        }),
      );
    };
    const { commands } = origin.commandList;
    // Reading the length makes the autorun run again whenever commands are added. The loop empties
    // the list, so several commands added at once are all taken. Those of another kind are removed
    // without an animation.
    const dispose = autorun(() => {
      while (commands.length > 0) {
        const command = runInAction(() => commands.shift());
        if (command?.kind === "elasticScale") bounce(command);
      }
    });
    // The autorun goes first, so that no new bounce can start once the scale has been stopped.
    return () => {
      dispose();
      scale.stopAnimation();
    };
  }, [origin, scale]);
  // The position is the centre of the disc, while left and top need its corner. Were originSize
  // 80, an x of 200 would give a left of 160.
  const { x, y } = origin.position;
  return (
    <Animated.View
      pointerEvents="none"
      style={[styles.disc, { left: x - originSize / 2, top: y - originSize / 2, transform: [{ scale }] }]}
    >
      <DefaultText
        testID="REMAINING_MOVES"
        kind="display"
        aria-label={countText(gameStats.remainingMoves, atomStrings.moveLeft, atomStrings.movesLeft)}
        style={styles.text}
      >
        {gameStats.remainingMoves}
      </DefaultText>
    </Animated.View>
  );
});

const styles = StyleSheet.create({
  disc: {
    position: "absolute",
    width: originSize,
    height: originSize,
    borderRadius: originSize / 2,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: secondaryColor,
    ...elevation.card,
  },
  text: { color: paint.white },
});
