/*
 * Connects the look-up card to the state and delegates of a reader screen.
 */
import { observer } from "mobx-react-lite";
import { PopupLookup } from "@/dictionary/popup/PopupLookup";
import type { ReaderProps } from "../ReaderProps";

/** The look-up card over a reader, in the colours that the learner chose. */
export const ReaderLookup = observer(function ReaderLookup({
  observableScreen,
  screenDelegate,
}: ReaderProps) {
  // Closing goes to the selection delegate and not to the popup delegate, because the marks in the
  // text must go together with the card.
  const { popupDelegate, selectionDelegate } = screenDelegate.parts;
  return (
    <PopupLookup
      screenLayout={observableScreen.screenLayout}
      selectedThemeId={observableScreen.popupColor}
      observableScreen={observableScreen.popup}
      observableTranslateScreen={observableScreen.translate}
      screenDelegate={popupDelegate}
      closePopup={selectionDelegate.closePopup}
    />
  );
});
