/*
 * Defines the scan screen as a plain text reader with a different beginning. The delegate is the
 * one the factory makes for texts, and the frame is the shared TextReaderScreen; what is special
 * is the model, which knows about the photo, and the ScanStart given as a child. Choosing a photo
 * calls scanPhoto with both model and delegate.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import type { ParamsOf } from "@/ui-framework/containers/ScreenParams";
import { ClipboardReaderScreenFactory } from "../text/ClipboardReaderScreenFactory";
import { createReaderStyles } from "../text/createReaderStyles";
import { TextReaderScreen } from "../text/TextReaderScreen";
import { ObservableScanReaderScreen } from "./ObservableScanReaderScreen";
import { ScanStart } from "./ScanStart";
import { scanPhoto } from "./scanPhoto";
import { scanStrings } from "./scanStrings";

/** Reads the text of a photo like any other text. */
export const ScanReaderScreenContainer = defineScreen({
  name: ScreenName.SCAN_READER_SCREEN,
  styles: createReaderStyles(ScreenName.SCAN_READER_SCREEN, "SCAN_READER_TOP_BAR"),
  factory: ClipboardReaderScreenFactory<ParamsOf<ScreenName.SCAN_READER_SCREEN>>,
  model: ({ componentId }) => new ObservableScanReaderScreen(componentId),
  // The factory gets the model made above, so the view and the delegate share it.
  delegate: ({ screenFactory, observableScreen }) =>
    screenFactory.createScreenDelegate(observableScreen, "scan"),
  // The child is a function because ScanStart needs the theme that TextReaderScreen passes to it.
  // The promise of scanPhoto is dropped with void, so nothing here waits for the photo or catches
  // its failure.
  view: ({ observableScreen, screenDelegate, navigatorDelegate }) => (
    <TextReaderScreen
      testID={ScreenName.SCAN_READER_SCREEN}
      title={scanStrings.title}
      observableScreen={observableScreen}
      screenDelegate={screenDelegate}
      navigatorDelegate={navigatorDelegate}
    >
      {(theme) => (
        <ScanStart
          theme={theme}
          observableScreen={observableScreen}
          scan={(from) => void scanPhoto(from, observableScreen, screenDelegate)}
        />
      )}
    </TextReaderScreen>
  ),
  onAppear: ({ screenDelegate }) => screenDelegate.startTime(),
  // Undoes what onAppear began, so the time doesn't run on while the screen is out of sight.
  onDisappear: ({ screenDelegate }) => screenDelegate.stopTime(),
  onUnmount: ({ screenDelegate }) => screenDelegate.stop(),
  onBack: ({ screenDelegate }) => {
    // The delegate handles the way back itself, and true is returned whatever it did.
    screenDelegate.back();
    return true;
  },
});
