import { observable, runInAction } from "mobx";

export interface SnackBarRecord {
  text: string;
  /** The one thing to do about it, mostly "Undo". */
  actionText?: string;
  onAction?(): void;
  /** How many milliseconds it stands, in place of the usual time. `Infinity`: until its action is pressed. */
  time?: number;
}

export type Message = ({ kind: "snackBar" } & SnackBarRecord) | { kind: "toast" | "report"; text: string };

/** The one message that is shown; a newer one takes its place. */
export const shownMessage = observable.box<Message | null>(null, { deep: false });

const show = (message: Message | null) => runInAction(() => shownMessage.set(message));

/** Says what was done, with a way to undo it. */
export const showSnackBar = (record: SnackBarRecord): void => show({ kind: "snackBar", ...record });

/** Says in one word that something worked: "Copied". */
export const showToast = (text: string): void => show({ kind: "toast", text });

/** Shows testers what was reported. */
export const showReport = (text: string): void => show({ kind: "report", text });

export const hideMessage = (): void => show(null);
