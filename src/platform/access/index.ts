import { type ComponentRef, useEffect, useRef } from "react";
import { AccessibilityInfo, type View, type ViewProps } from "react-native";
import type { Access, PressableWord, ViewRef } from "./types";

export type * from "./types";

function useFocusTarget(subject?: unknown): ViewRef {
  const target = useRef<ComponentRef<typeof View>>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each subject takes the focus anew
  useEffect(() => {
    if (target.current) AccessibilityInfo.sendAccessibilityEvent(target.current, "focus");
  }, [subject]);
  return target;
}

/** A screen reader takes a text as a whole, so the words are its actions. */
function getWordActions<Word extends { word: string }>(
  words: readonly Word[],
  choose: (word: Word) => void,
): ViewProps {
  return {
    accessibilityActions: words.map(({ word }, index) => ({ name: String(index), label: word })),
    onAccessibilityAction: ({ nativeEvent }) => {
      const word = words[Number(nativeEvent.actionName)];
      if (word) choose(word);
    },
  };
}

function useWords(words: readonly PressableWord[]) {
  const ref: ViewRef = useRef(null);
  if (words.length === 0) return {};
  const choose = ({ onPress }: PressableWord) =>
    ref.current?.measure((_x, _y, width, height, left, top) =>
      onPress({ nativeEvent: { pageX: left + width / 2, pageY: top + height / 2 } }),
    );
  return { ref, ...getWordActions(words, choose) };
}

export const access: Access = {
  connect: () => () => {},
  useFocusTarget,
  // A phone's screen reader finds its next place by itself.
  useFocusKeeper: () => useRef(null),
  useDialog: ({ subject }) => useFocusTarget(subject),
  useWords,
  wordProps: {},
  getCursorProps: () => ({}),
  getLineProps: (getWords) => getWordActions(getWords(), ({ onPress }) => onPress()),
  getSliderProps: (onStep) => ({
    accessible: true,
    role: "slider",
    accessibilityActions: [{ name: "increment" }, { name: "decrement" }],
    onAccessibilityAction: ({ nativeEvent }) => onStep(nativeEvent.actionName === "increment" ? 1 : -1),
  }),
};
