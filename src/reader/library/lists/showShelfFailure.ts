import type { Failure } from "@/core/actions/Failure";
import type { ShelfScreen } from "@/wordbook/library/LibraryShelf";

/** Tells that what the learner wanted to do to a thing of the library has not happened. */
export const showShelfFailure = ({ screenFactory }: ShelfScreen, failure: Failure): void =>
  screenFactory.createDialogDelegate().showFailedDialog(failure);
