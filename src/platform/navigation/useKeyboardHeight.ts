import { useSyncExternalStore } from "react";
import { Keyboard, Platform } from "react-native";

let height = 0;
const listeners = new Set<() => void>();

function setHeight(next: number): void {
  height = next;
  for (const listener of listeners) listener();
}

// Only iOS tells beforehand. `Keyboard.metrics()` lags behind that, so a screen that opens meanwhile can't ask it.
const [shows, hides] =
  Platform.OS === "ios"
    ? (["keyboardWillShow", "keyboardWillHide"] as const)
    : (["keyboardDidShow", "keyboardDidHide"] as const);
Keyboard.addListener(shows, ({ endCoordinates }) => setHeight(endCoordinates.height));
Keyboard.addListener(hides, () => setHeight(0));

function subscribe(listener: () => void): () => void {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

/**
 * How far the keyboard reaches up from the display's lower edge, of which the system keeps `bottomInset`. It is 0
 * without a keyboard, and in browsers, which make room by themselves.
 */
export function useKeyboardHeight(bottomInset: number, isWatched = true): number {
  const shown = useSyncExternalStore(subscribe, () => (isWatched ? height : 0));
  // Android measures from the top of its navigation bar.
  return shown > 0 && Platform.OS === "android" ? shown + bottomInset : shown;
}
