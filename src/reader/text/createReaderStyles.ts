import type { ScreenName } from "@/core/enums/ScreenName";
import { createScreenStyles } from "@/ui-framework/styles/createScreenStyles";
import { SecondaryScreenStyle } from "@/ui-framework/styles/SecondaryScreenStyle";

/** Readers draw a bar of their own. */
export const createReaderStyles = (name: ScreenName, testID: string) =>
  createScreenStyles(SecondaryScreenStyle, name, {
    visible: false,
    testID,
    // A swipe that turns a page must not close the reader.
    base: { popGesture: false },
  });
