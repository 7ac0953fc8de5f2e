/*
 * Draws the message held in `shownMessage` and takes it away when its time is up. A new message
 * fades in and starts a timer; the timer empties the box, which fades the message out before the
 * layer draws nothing at all. The layer spans the width of the screen but lets touches beside the
 * message through.
 */
import { observer } from "mobx-react-lite";
import { useEffect, useState } from "react";
import { AccessibilityInfo, Animated, StyleSheet, View } from "react-native";
import { Platform } from "@/core/config/Platform";
import { Theme } from "@/core/enums/Theme";
import { columnWidths } from "@/core/theme/measures";
import { display } from "@/platform/display";
import { AboveScreens, useKeyboardHeight } from "@/platform/navigation";
import { FailureBoundary } from "../containers/FailureBoundary";
import { DefaultText } from "../controls/DefaultText";
import { animate, reducesMotion } from "../styles/animate";
import { getPalette } from "../styles/getPalette";
import { paint } from "../styles/paint";
import { hideMessage, type Message, shownMessage } from "./messages";
import { SnackBar } from "./SnackBar";
import { Toast } from "./Toast";

function ReportLine({ text }: { text: string }) {
  return (
    <DefaultText role="status" kind="note" numberOfLines={1} style={reportLineStyles.line}>
      {text}
    </DefaultText>
  );
}

const reportLineStyles = StyleSheet.create({
  line: {
    alignSelf: "stretch",
    padding: 12,
    color: getPalette(Theme.DARK).textOnTint,
    backgroundColor: paint.black,
  },
});

/**
 * Milliseconds by kind of message; a snack bar may bring its own `time` instead.
 */
const TIME = { snackBar: 4000, toast: 1500, report: 5000 };
const TIME_TO_LISTEN = 12_000;
const TAB_BAR = 50;

/** Shows snack bars and toasts above all screens. The app mounts it once, inside `AppRoot`. */
export const MessageLayer = observer(function MessageLayer() {
  const message = shownMessage.get();
  // Keeps the message after the box is emptied, so that there is still something to draw while it
  // fades out.
  const [last, setLast] = useState(message);
  const [shown] = useState(() => new Animated.Value(0));
  const keyboard = useKeyboardHeight(display.insets.bottom);

  // Follows the message object and not its text: the same toast shown twice is two objects, so it
  // enters anew and gets its full time again.
  useEffect(() => {
    if (!message) {
      const leaving = animate(shown, 0, "leave");
      // A newer message stops the fade, which then ends unfinished and must not clear `last`.
      leaving.start(({ finished }) => finished && setLast(null));
      return () => leaving.stop();
    }
    setLast(message);
    shown.setValue(0);
    animate(shown, 1, "enter").start();
    // The cleanup stops this message's timer, which could otherwise hide the next one early.
    return hideLater(message);
  }, [message, shown]);

  const drawn = message ?? last;
  if (!drawn) return null;
  // Whichever reaches higher counts, not their sum: with an inset of 34 and no keyboard, 84 + 12 =
  // 96.
  const bottom = Math.max(keyboard, display.insets.bottom + TAB_BAR) + 12;
  const translateY = shown.interpolate({ inputRange: [0, 1], outputRange: [24, 0] });
  return (
    <AboveScreens subject={drawn.text}>
      <View pointerEvents="box-none" style={[styles.layer, { bottom }]}>
        <Animated.View
          pointerEvents="box-none"
          style={[
            styles.message,
            { opacity: shown },
            reducesMotion() ? undefined : { transform: [{ translateY }] },
          ]}
        >
          <FailureBoundary name="Message" subject={drawn}>
            {drawn.kind === "snackBar" ? <SnackBar {...drawn} onDone={hideMessage} /> : null}
            {drawn.kind === "toast" ? <Toast text={drawn.text} /> : null}
            {drawn.kind === "report" ? <ReportLine text={drawn.text} /> : null}
          </FailureBoundary>
        </Animated.View>
      </View>
    </AboveScreens>
  );
});

/**
 * Starts the countdown and returns the function that cancels it.
 */
function hideLater(message: Message): () => void {
  // A toast gives `false` and so takes 1500; a snack bar without a time, or with 0, takes 4000.
  const time = (message.kind === "snackBar" && message.time) || TIME[message.kind];
  if (time === Infinity) return () => {};
  let timer = setTimeout(hideMessage, time);
  let isOver = false;
  // Browsers claim a screen reader always.
  if (message.kind === "snackBar" && Platform.OS !== "web")
    AccessibilityInfo.isScreenReaderEnabled().then((isListening) => {
      // The answer may come after the message has gone; a timer set then would hide whatever is
      // shown next.
      if (isOver || !isListening) return;
      clearTimeout(timer);
      // The wait begins again from here: 4000 becomes 12000, while 15000 stays.
      timer = setTimeout(hideMessage, Math.max(time, TIME_TO_LISTEN));
    });
  return () => {
    isOver = true;
    clearTimeout(timer);
  };
}

const styles = StyleSheet.create({
  layer: { position: "absolute", left: 0, right: 0, alignItems: "center", paddingHorizontal: 16 },
  message: { width: "100%", maxWidth: columnWidths.form, alignItems: "center" },
});
