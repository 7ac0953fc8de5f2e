import type { ViewProps } from "react-native";
import { useDialog, useFocusKeeper, useFocusTarget } from "./focus.web";
import type { Access } from "./types";

export type * from "./types";

/** React Native for the web presses buttons with both keys, links with neither, and all else only with Enter. */
const PRESSED_BY: Record<string, RegExp> = {
  " ": /^(switch|checkbox|radio|tab|menuitem|option)$/,
  Enter: /^link$/,
};

function pressByKey(event: KeyboardEvent): void {
  const { target, key } = event;
  if (!(target instanceof HTMLElement) || target.matches("a, input")) return;
  if (!PRESSED_BY[key]?.test(target.getAttribute("role") ?? "")) return;
  event.preventDefault();
  if (!event.repeat) target.click();
}

/**
 * A mouse that presses within the focused page may move the focus further in. React Native for the web would take
 * that for the end of the press or drag.
 */
function keepPressAlive(event: FocusEvent): void {
  const { target, relatedTarget } = event;
  if (target instanceof Node && relatedTarget instanceof Node && target.contains(relatedTarget))
    event.stopPropagation();
}

/** With a modifier, a key belongs to the browser: Alt and the left arrow go back. */
const getPlainKey = (event: KeyboardEvent) =>
  event.altKey || event.ctrlKey || event.metaKey ? "" : event.key;

const asHandler = (handle: (event: KeyboardEvent) => void) => handle as unknown as ViewProps["onKeyDown"];

const WORD_STEPS: Record<string, number> = { ArrowRight: 1, ArrowDown: 1, ArrowLeft: -1, ArrowUp: -1 };
const SLIDER_STEPS: Record<string, 1 | -1> = { ArrowRight: 1, ArrowUp: 1, ArrowLeft: -1, ArrowDown: -1 };

function onKeyInText(event: KeyboardEvent): void {
  const text = event.currentTarget as HTMLElement;
  const words = [...text.querySelectorAll<HTMLElement>("[data-word]")];
  const place = words.indexOf(event.target as HTMLElement);
  if (place < 0 && event.target !== text) return;
  const key = getPlainKey(event);
  // The text and its words are one stop, also on the way back.
  if (key === "Tab" && event.shiftKey) text.focus({ preventScroll: true });
  const step = WORD_STEPS[key];
  if (step === undefined && key !== "Enter") return;
  event.preventDefault();
  event.stopPropagation();
  const word = words[Math.min(Math.max(place + (step ?? 0), 0), words.length - 1)];
  word?.focus();
  if (!word || step !== undefined) return;
  const { left, top, width, height } = word.getBoundingClientRect();
  word.dispatchEvent(
    new MouseEvent("click", { bubbles: true, clientX: left + width / 2, clientY: top + height / 2 }),
  );
}

export const access: Access = {
  connect() {
    // On the way down: a pressable keeps Enter from rising.
    window.addEventListener("keydown", pressByKey, true);
    window.addEventListener("blur", keepPressAlive, true);
    return () => {
      window.removeEventListener("keydown", pressByKey, true);
      window.removeEventListener("blur", keepPressAlive, true);
    };
  },
  useFocusTarget,
  useFocusKeeper,
  useDialog,
  useWords: (words) => (words.length > 0 ? { tabIndex: 0, onKeyDown: onKeyInText } : {}),
  wordProps: { tabIndex: -1, dataSet: { word: "" } },
  getCursorProps: (onStep, onChoose) => ({
    tabIndex: -1,
    onKeyDown: asHandler((event) => {
      const key = getPlainKey(event);
      // Up and down are left to scrolling.
      if (key !== "Enter" && key !== "ArrowRight" && key !== "ArrowLeft") return;
      event.preventDefault();
      // What lies inside may be drawn anew when the mark reaches another page.
      (event.currentTarget as HTMLElement).focus({ preventScroll: true });
      if (key === "Enter") onChoose();
      else onStep(key === "ArrowRight" ? 1 : -1);
    }),
  }),
  getLineProps: () => ({}),
  getSliderProps: (onStep) => ({
    role: "slider",
    tabIndex: 0,
    onKeyDown: asHandler((event) => {
      const step = SLIDER_STEPS[getPlainKey(event)];
      if (step === undefined) return;
      event.preventDefault();
      onStep(step);
    }),
  }),
};
