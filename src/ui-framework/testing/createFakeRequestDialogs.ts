import { createFake } from "@/core/testing/createFake";
import { RequestDialogs } from "../forms/RequestDialogs";
import { createFakeDialogs } from "./createFakeDialogs";

/** For tests: notes what is shown about a request. A dialog is gone as soon as it is dismissed. */
export function createFakeRequestDialogs(
  behaviour: Partial<RequestDialogs> = {},
  dialogs = createFakeDialogs(),
) {
  return createFake(RequestDialogs, {
    dismiss: (then) => then?.(),
    showEnd: (show) => show(dialogs),
    ...behaviour,
  });
}
