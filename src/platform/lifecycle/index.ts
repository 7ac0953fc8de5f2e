import { AppState } from "react-native";
import type { Lifecycle, LifecycleState } from "./types";

// "inactive" is a glance at notifications or a call coming in: the app is still in view.
const toState = (state: unknown): LifecycleState => (state === "background" ? "background" : "foreground");

export const lifecycle = {
  getState: () => toState(AppState.currentState),
  subscribe(listener) {
    let last = toState(AppState.currentState);
    const subscription = AppState.addEventListener("change", (appState) => {
      const state = toState(appState);
      if (state === last) return;
      last = state;
      listener(state);
    });
    return () => subscription.remove();
  },
} satisfies Lifecycle;
