import {
  hideMessage,
  type Message,
  type SnackBarRecord,
  shownMessage,
  showSnackBar,
} from "@/ui-framework/messages/messages";

let own: Message | null = null;

/** What is said about the path of a course goes with it: it would cover the buttons of the next screen. */
export const pathMessage = {
  show(record: SnackBarRecord): void {
    showSnackBar(record);
    own = shownMessage.get();
  },
  hide(): void {
    if (own && shownMessage.get() === own) hideMessage();
  },
};
