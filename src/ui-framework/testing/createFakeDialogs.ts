import { createFake } from "@/core/testing/createFake";
import { DialogDelegate } from "../delegates/DialogDelegate";

/** For tests: notes what a screen wants to show. A dialog is gone as soon as it is dismissed. */
export function createFakeDialogs(behaviour: Partial<DialogDelegate> = {}) {
  return createFake(DialogDelegate, {
    dismiss: (then) => then?.(),
    endWaiting: (then) => then?.(),
    ...behaviour,
  });
}
