import { useState } from "react";
import { Button } from "@/ui-framework/controls/Button";
import { dictionaryStrings } from "../dictionaryStrings";

interface Props {
  isAdded: boolean;
  disabled: boolean;
  /** Leaves out the plus sign, where room is short. */
  isNarrow?: boolean;
  add(): Promise<unknown>;
}

/** Saves the meaning in view, and says when it is in the word book. */
export function AddWordButton({ isAdded, disabled, isNarrow, add }: Props) {
  const [isSaving, setIsSaving] = useState(false);
  const save = () => {
    setIsSaving(true);
    void add().finally(() => setIsSaving(false));
  };
  return (
    <Button
      testID="ADD_WORD_BTN"
      kind={isAdded ? "tinted" : "solid"}
      icon={isNarrow ? undefined : isAdded ? "check" : "plus"}
      text={isAdded ? dictionaryStrings.added : dictionaryStrings.addWord}
      disabled={disabled}
      busy={isSaving}
      onPress={isAdded ? undefined : save}
    />
  );
}
