import { autorun, runInAction } from "mobx";
import { type ComponentRef, useEffect, useRef, useState } from "react";
import type { TextInput } from "react-native";

/** What the form wants of one of its inputs. Each wish is taken once. */
export interface CaretWishes {
  takeFocus(): boolean;
  takePosition(): number | null;
}

/** Lets a form give the focus to an input and put its caret somewhere. The result goes to the input. */
export function useCaret(wishes: CaretWishes) {
  const ref = useRef<ComponentRef<typeof TextInput>>(null);
  const [selection, setSelection] = useState<{ start: number; end: number }>();
  const latest = useRef(wishes);
  latest.current = wishes;
  useEffect(() => {
    const stopFocus = autorun(() => {
      if (latest.current.takeFocus()) ref.current?.focus();
    });
    const stopPosition = autorun(() => {
      const position = latest.current.takePosition();
      if (position !== null) setSelection({ start: position, end: position });
    });
    return () => {
      stopFocus();
      stopPosition();
    };
  }, []);
  // The learner moves the caret again as soon as it has arrived.
  return { ref, selection, onSelectionChange: () => setSelection(undefined) };
}

/** Reads a wish and takes it back. */
export function takeWish<Value>(value: Value, empty: Value, clear: () => void): Value {
  if (value !== empty) runInAction(clear);
  return value;
}

export const takeTermFocus = (form: { shouldFocusVocabularyInput: boolean }): boolean =>
  takeWish(form.shouldFocusVocabularyInput, false, () => {
    form.shouldFocusVocabularyInput = false;
  });
