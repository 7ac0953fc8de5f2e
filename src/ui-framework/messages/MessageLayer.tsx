import { observer } from "mobx-react-lite";
import { useEffect, useState } from "react";
import { AccessibilityInfo, Animated, StyleSheet, View } from "react-native";
import { Platform } from "@/core/config/Platform";
import { display } from "@/platform/display";
import { animate, reducesMotion } from "../styles/animate";
import { hideMessage, type Message, shownMessage } from "./messages";
import { SnackBar } from "./SnackBar";
import { Toast } from "./Toast";

const TIME = { snackBar: 4000, toast: 1500 };
const TIME_TO_LISTEN = 12_000;
const TAB_BAR = 50;

/** Shows snack bars and toasts above all screens. The app mounts it once, inside `AppRoot`. */
export const MessageLayer = observer(function MessageLayer() {
  const message = shownMessage.get();
  const [last, setLast] = useState(message);
  const [shown] = useState(() => new Animated.Value(0));

  useEffect(() => {
    if (!message) {
      const leaving = animate(shown, 0, "leave");
      leaving.start(({ finished }) => finished && setLast(null));
      return () => leaving.stop();
    }
    setLast(message);
    shown.setValue(0);
    animate(shown, 1, "enter").start();
    return hideLater(message);
  }, [message, shown]);

  if (!last) return null;
  const translateY = shown.interpolate({ inputRange: [0, 1], outputRange: [24, 0] });
  return (
    <View pointerEvents="box-none" style={[styles.layer, { bottom: display.insets.bottom + TAB_BAR + 12 }]}>
      <Animated.View
        pointerEvents="box-none"
        style={[
          styles.message,
          { opacity: shown },
          reducesMotion() ? undefined : { transform: [{ translateY }] },
        ]}
      >
        {last.kind === "toast" ? <Toast text={last.text} /> : <SnackBar {...last} onDone={hideMessage} />}
      </Animated.View>
    </View>
  );
});

function hideLater(message: Message): () => void {
  let timer = setTimeout(hideMessage, TIME[message.kind]);
  let isOver = false;
  // Browsers claim a screen reader always.
  if (message.kind === "snackBar" && Platform.OS !== "web")
    AccessibilityInfo.isScreenReaderEnabled().then((isListening) => {
      if (isOver || !isListening) return;
      clearTimeout(timer);
      timer = setTimeout(hideMessage, TIME_TO_LISTEN);
    });
  return () => {
    isOver = true;
    clearTimeout(timer);
  };
}

const styles = StyleSheet.create({
  layer: { position: "absolute", left: 0, right: 0, alignItems: "center", paddingHorizontal: 16 },
  message: { width: "100%", maxWidth: 480, alignItems: "center" },
});
