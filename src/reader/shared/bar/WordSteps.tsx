import type { ReactNode } from "react";
import type { IconPicture } from "@/core/theme/PictureSource";
import { IconButton } from "@/ui-framework/controls/IconButton";
import { readerStrings } from "../readerStrings";

interface Props {
  /** Goes to the next word, or back. */
  onStep(isForward: boolean): void;
  /** Takes one more word in, or leaves the last one out. */
  onResize(isForward: boolean): void;
  /** Stands in the middle. */
  children: ReactNode;
}

/** The tools while words are marked. */
export function WordSteps({ onStep, onResize, children }: Props) {
  const step = (testID: string, icon: IconPicture["icon"], label: string, onPress: () => void) => (
    <IconButton testID={testID} icon={icon} label={label} onPress={onPress} />
  );
  return (
    <>
      {step("PREVIOUS_WORD", "chevron-left", readerStrings.previousWord, () => onStep(false))}
      {step("FEWER_WORDS", "minus", readerStrings.fewerWords, () => onResize(false))}
      {children}
      {step("MORE_WORDS", "plus", readerStrings.moreWords, () => onResize(true))}
      {step("NEXT_WORD", "chevron-right", readerStrings.nextWord, () => onStep(true))}
    </>
  );
}
