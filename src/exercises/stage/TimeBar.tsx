import { autorun, runInAction, untracked } from "mobx";
import { useEffect, useState } from "react";
import { Animated, Easing, StyleSheet, View } from "react-native";
import { Platform } from "@/core/config/Platform";
import { lifecycle } from "@/platform/lifecycle";
import type { ObservableScaleXCommand } from "../commands/ObservableCommandList";
import type { TimedScreen } from "../play/TimerDelegate";
import { gameViewStrings } from "./gameViewStrings";
import { stage } from "./stage";

interface Props {
  /** Gets the milliseconds that are left, several times a second and whenever the countdown stops. */
  state: TimedScreen["gameState"];
  /** The app was left during a countdown: the place to pause. A game that doesn't goes on when the app is back. */
  onLeave?(): void;
}

const TICK = 200;

/** Runs the countdown of a question as its commands ask, but only while the app is in front. */
export function TimeBar({ state, onLeave }: Props) {
  const [share] = useState(() => new Animated.Value(1));
  useEffect(() => {
    const { timerCommandList: commandList } = state;
    let ticking: ReturnType<typeof setInterval> | undefined;
    let tell = () => {};
    /** Runs, or waits for the app to be back. */
    let current: ObservableScaleXCommand | undefined;
    const halt = () => {
      clearInterval(ticking);
      share.stopAnimation();
      tell();
      tell = () => {};
    };
    const stop = () => {
      halt();
      current = undefined;
    };
    const run = (command: ObservableScaleXCommand, duration = command.duration) => {
      halt();
      current = command;
      if (lifecycle.getState() === "background") {
        untracked(() => onLeave?.());
        return;
      }
      const end = Date.now() + duration;
      tell = () =>
        runInAction(() => {
          state.remainingTime = Math.max(end - Date.now(), 0);
        });
      // The clock decides, not the drawing: a hidden page draws nothing.
      ticking = setInterval(() => {
        tell();
        if (Date.now() < end) return;
        stop();
        runInAction(() => {
          command.state = "completed";
        });
      }, TICK);
      const useNativeDriver = Platform.OS !== "web";
      const toValue = command.scale;
      Animated.timing(share, { toValue, duration, easing: Easing.linear, useNativeDriver }).start();
    };
    const unsubscribe = lifecycle.subscribe((appState) => {
      if (!current) return;
      if (appState === "foreground") run(current, state.remainingTime);
      else {
        halt();
        onLeave?.();
      }
    });
    const dispose = autorun(() => {
      // Reading the length follows the list; the commands are taken out from the front.
      while (commandList.commands.length > 0) {
        const command = runInAction(() => commandList.commands.shift());
        if (command?.kind === "scaleX") run(command);
        else if (command?.kind === "stop") stop();
        else if (command?.kind === "stopAndReset") {
          tell = () => {};
          stop();
          share.setValue(1);
        }
      }
    });
    return () => {
      dispose();
      unsubscribe();
      clearInterval(ticking);
      share.stopAnimation();
    };
  }, [state, share, onLeave]);

  return (
    <View role="timer" aria-label={gameViewStrings.timeLeft} style={styles.track}>
      <Animated.View style={[styles.bar, { transform: [{ scaleX: share }] }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  track: { height: 6, borderRadius: 3, overflow: "hidden", backgroundColor: stage.control },
  bar: { height: 6, borderRadius: 3, backgroundColor: stage.secondaryText, transformOrigin: "left" },
});
