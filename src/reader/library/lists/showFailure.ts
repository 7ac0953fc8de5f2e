import type { Failure } from "@/core/actions/Failure";
import { SecondaryScreenStyle } from "@/ui-framework/styles/SecondaryScreenStyle";
import type { ShelfScreen } from "@/wordbook/library/LibraryShelf";

/** Tells that what the learner wanted to do to a thing of the library has not happened. */
export const showFailure = ({ screenFactory }: ShelfScreen, failure: Failure): void =>
  screenFactory.createDialogDelegate(SecondaryScreenStyle.LIGHT_BOX_SCREEN_STYLES).showFailedDialog(failure);
