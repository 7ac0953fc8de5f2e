import { strings } from "@/core/strings/strings";
import type { DialogDelegate } from "@/ui-framework/delegates/DialogDelegate";
import { CutClipTimeSelector } from "./CutClipTimeSelector";

interface Asking {
  title: string;
  /** Milliseconds. */
  time: number;
  onPicked(time: number): void;
}

export function askForTime(dialogDelegate: Pick<DialogDelegate, "confirm">, asking: Asking): void {
  const { title, time, onPicked } = asking;
  let picked = time;
  const onDateChange = (changed: number) => {
    picked = changed;
  };
  dialogDelegate.confirm({
    title,
    mainElem: <CutClipTimeSelector time={time} onDateChange={onDateChange} />,
    answer: strings.Done,
    answerID: "PICK_TIME_BTN",
    onConfirm: () => onPicked(picked),
  });
}
