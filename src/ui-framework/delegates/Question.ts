import type { DialogRecord } from "../dialogs/records/DialogRecord";

type Shown = Pick<
  DialogRecord,
  | "testID"
  | "icon"
  | "title"
  | "message"
  | "mainElem"
  | "verticalBtn"
  | "closeOnTouchOutside"
  | "hidesCloseButton"
  | "onBackgroundPress"
  | "onClose"
>;

/** A question with two answers: to do something, or to leave it. */
export interface Question extends Shown {
  /** What the button says that does it. */
  answer: string;
  answerID?: string;
  /** Runs once the question has gone. */
  onConfirm(): void;
  /** It takes away what does not come back. */
  isDestructive?: boolean;
  /** The other button is the one that stands out. */
  isDiscouraged?: boolean;
  /** What the other button says, if not "Cancel". */
  refusal?: string;
  refusalID?: string;
  /** Runs once the question has gone. Closing it without an answer is no refusal. */
  onRefuse?(): void;
}
