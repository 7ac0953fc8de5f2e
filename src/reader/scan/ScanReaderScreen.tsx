/*
 * Defines the sheet that turns a photo into a page whose blocks can be looked up. It has two
 * states, told apart by the model's scanned page: without one it offers to take or choose a photo,
 * with one it shows the blocks and a bar that opens them as plain text. The view hands the choice
 * of a photo to the delegate, which fills the model, and the model decides what is shown next.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { createReaderParts } from "../text/createReaderParts";
import { HeaderFrame } from "../text/HeaderFrame";
import { ReadingArea } from "../text/pages/ReadingArea";
import { ReadAsTextBar } from "../text/ReadAsTextBar";
import { ReaderLookup } from "../text/selection/ReaderLookup";
import { ScannedPageView } from "./ScannedPageView";
import { ObservableScanReaderScreen, ScanReaderScreenDelegate } from "./ScanReaderScreenDelegate";
import { ScanStart } from "./ScanStart";
import { scanStrings } from "./scanStrings";

/** The text of a photo, with look-up. */
export const ScanReaderScreenContainer = defineScreen({
  name: ScreenName.SCAN_READER_SCREEN,
  kind: "sheet",
  options: { popGesture: false },
  model: () => new ObservableScanReaderScreen(),
  // The parts are made from the same screen as the delegate, so both work on one model.
  delegate: (screen) => new ScanReaderScreenDelegate(screen, createReaderParts(screen, "scan")),
  onMount: ({ screenDelegate }) => screenDelegate.setUp(),
  // Starting and stopping the time go with appearing and disappearing, which can happen more than
  // once; stop() waits until the screen is unmounted.
  onAppear: ({ screenDelegate }) => screenDelegate.startTime(),
  onDisappear: ({ screenDelegate }) => screenDelegate.stopTime(),
  onUnmount: ({ screenDelegate }) => screenDelegate.stop(),
  onBack: ({ screenDelegate }) => {
    screenDelegate.back();
    // The answer is true in any case, since back() has already dealt with the press.
    return true;
  },
  view: ({ observableScreen, screenDelegate }) => {
    // One value decides about both the page and the bar, so they can't disagree. After a photo
    // without text it is null again, and the start returns with the problem in the model.
    const { scanned } = observableScreen;
    const { pagesDelegate } = screenDelegate.parts;
    const props = { observableScreen, screenDelegate };
    return (
      <Screen testID="SCAN_READER_SCREEN" observableScreen={observableScreen} useSafeAreaView>
        <HeaderFrame {...props} title={scanStrings.title} />
        <ReadingArea pagesDelegate={pagesDelegate}>
          {scanned ? (
            <ScannedPageView {...props} page={scanned} />
          ) : (
            <ScanStart
              observableScreen={observableScreen}
              scan={(from) => void screenDelegate.scanPhoto(from)}
            />
          )}
        </ReadingArea>
        {scanned ? <ReadAsTextBar onPress={screenDelegate.readAsText} /> : null}
        <ReaderLookup {...props} />
      </Screen>
    );
  },
});
