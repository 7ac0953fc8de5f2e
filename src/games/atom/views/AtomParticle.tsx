/*
 * Shows one letter and turns gestures into calls on the board's delegate. While it is dragged, the
 * letter follows the finger and newPosition is set, but particle.position stays its home. Letting
 * go clears newPosition, asks the delegate for a transfer if a shell takes the letter, and then
 * flies to whatever position the model holds. An autorun starts the same flight when the position
 * changes for other reasons. A touch without a drag picks the letter.
 */
import { autorun, runInAction } from "mobx";
import { observer } from "mobx-react-lite";
import { useEffect, useState } from "react";
import { Animated, Easing, type GestureResponderEvent, PanResponder, StyleSheet } from "react-native";
import { config } from "@/core/config/config";
import { Platform } from "@/core/config/Platform";
import { stage } from "@/exercises/stage/stage";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { reducesMotion } from "@/ui-framework/styles/animate";
import { paint } from "@/ui-framework/styles/paint";
import type { AtomBoardDelegate } from "../board/AtomBoardDelegate";
import { flightTime } from "../board/AtomParticleDelegate";
import type { ObservableParticle } from "../board/ObservableAtomPlayScreen";
import type { Point } from "../board/ObservableOrigin";

interface Props {
  particle: ObservableParticle;
  /** Where it comes from. */
  start: Point;
  delegate: AtomBoardDelegate;
}

const { particleSize, primaryColor } = config.atom;
/** Fingers tremble: a shorter way is a touch. */
const SHORTEST_DRAG = 4;
/** Browsers report a click when the mouse lets go of what it has dragged. */
const CLICK = 100;

/** A letter that can be dragged, or picked by a touch. It flies to wherever its model says. */
export const AtomParticle = observer(function AtomParticle({ particle, start, delegate }: Props) {
  // The start counts for the first render alone. Afterwards only drags and flights move this
  // value.
  const [place] = useState(() => new Animated.ValueXY(start));
  // Built once, so the gesture state lasts through renders. The closures keep the particle and
  // delegate of the first render, so another particle needs another component, which a key by
  // particle id provides.
  const [handlers] = useState(() => {
    // Minus infinity makes the first press pass the time check in press, as nothing has been
    // dropped yet.
    let droppedAt = Number.NEGATIVE_INFINITY;
    /** Where the finger came down. The gesture's own distances begin only where it was recognised as a drag. */
    let touched: Point = { x: 0, y: 0 };
    // Reads particle.position when called. Inside the autorun that makes it a dependency, and
    // after a drop it gives the place the transfer has settled on.
    const fly = () => {
      const easing = Easing.out(Easing.cubic);
      const useNativeDriver = Platform.OS !== "web";
      Animated.timing(place, {
        toValue: particle.position,
        duration: reducesMotion() ? 0 : flightTime,
        easing,
        useNativeDriver,
      }).start();
    };
    const setDragged = (position: Point | undefined) =>
      runInAction(() => {
        particle.newPosition = position;
      });
    const transfer = (position: Point) => {
      // The position is the letter's top left corner, as in particle.position, not the place of
      // the finger. Outside the shells, or over another shell that is full, nothing is transferred
      // and the letter flies home.
      const shell = delegate.getShellByPosition(position);
      if (shell?.shellType === particle.shellType) delegate.transferParticleToSameShell(particle, position);
      else if (shell && !delegate.isMaxReached(shell))
        delegate.transferParticleToAnotherShell(particle, shell, position);
    };
    // Adds the finger's whole way since the touch to the letter's home. With home (100, 200), a
    // touch at (110, 215) and the finger now at (140, 205), the letter is drawn at (130, 190).
    const follow = ({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) => {
      const position = {
        x: particle.position.x + pageX - touched.x,
        y: particle.position.y + pageY - touched.y,
      };
      // Set at once rather than animated, which also stops a flight that is still under way.
      place.setValue(position);
      setDragged(position);
    };
    // The position has to be read before it is cleared. The flight is started here because a
    // refused transfer leaves particle.position unchanged, and then the autorun would not bring
    // the letter back.
    const drop = () => {
      const position = particle.newPosition;
      droppedAt = Date.now();
      setDragged(undefined);
      if (position) transfer(position);
      fly();
    };
    const { panHandlers } = PanResponder.create({
      // Notes where the touch begins but declines the gesture, so that the Touchable inside can
      // still get a press.
      onStartShouldSetPanResponderCapture: ({ nativeEvent: { pageX, pageY } }) => {
        touched = { x: pageX, y: pageY };
        return false;
      },
      // Takes the gesture over from the Touchable once it has gone far enough. A way of (3, 3) is
      // about 4.24 and counts as a drag, while (4, 0) is exactly 4 and does not. A disabled letter
      // cannot be dragged.
      onMoveShouldSetPanResponderCapture: (_, { dx, dy }) =>
        particle.enabled && Math.hypot(dx, dy) > SHORTEST_DRAG,
      // Refuses to hand a running drag to another responder that asks for it.
      onPanResponderTerminationRequest: () => false,
      onPanResponderGrant: follow,
      onPanResponderMove: follow,
      onPanResponderRelease: drop,
      // A drag that is taken away transfers nothing: the letter just returns to its home.
      onPanResponderTerminate: () => {
        setDragged(undefined);
        fly();
      },
    });
    const press = () => {
      // Ignores a press within 100 milliseconds of a drop, or a dragged letter would also be
      // picked.
      if (Date.now() - droppedAt > CLICK) delegate.pickParticle(particle);
    };
    return { fly, press, panHandlers };
  });
  // The first run flies the letter from its start to its place. The disposer that autorun returns
  // serves as the effect's cleanup, so flights stop being started after unmounting.
  useEffect(() => autorun(() => handlers.fly()), [handlers]);
  const isPicked = particle.color === "picked";
  return (
    <Animated.View
      {...handlers.panHandlers}
      style={[
        styles.place,
        particle.newPosition ? styles.dragged : undefined,
        { transform: place.getTranslateTransform() },
      ]}
    >
      <Touchable
        testID={`PARTICLE_${particle.character}`}
        aria-label={particle.character}
        aria-pressed={isPicked}
        disabled={!particle.enabled}
        style={[styles.disc, keepsTouch, isPicked ? styles.picked : undefined]}
        onPress={handlers.press}
      >
        <DefaultText kind="heading" style={styles.text}>
          {particle.character}
        </DefaultText>
      </Touchable>
    </Animated.View>
  );
});

/** A browser would take a drag to the side for its own swipe back. */
const keepsTouch: object = Platform.OS === "web" ? { touchAction: "none" } : {};

const styles = StyleSheet.create({
  place: { position: "absolute", left: 0, top: 0, width: particleSize, height: particleSize },
  dragged: { zIndex: 1 },
  disc: {
    width: particleSize,
    height: particleSize,
    borderRadius: particleSize / 2,
    borderWidth: 3,
    borderColor: primaryColor,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: primaryColor,
  },
  picked: { borderColor: stage.accent },
  text: { color: paint.white },
});
