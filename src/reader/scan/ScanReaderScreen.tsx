import { ScreenName } from "@/core/enums/ScreenName";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { createReaderParts } from "../text/createReaderParts";
import { HeaderFrame } from "../text/HeaderFrame";
import { ReadingArea } from "../text/pages/ReadingArea";
import { ReadAsTextBar } from "../text/ReadAsTextBar";
import { ReaderFrame } from "../text/ReaderFrame";
import { ReaderLookup } from "../text/selection/ReaderLookup";
import { ScannedPageView } from "./ScannedPageView";
import { ObservableScanReaderScreen, ScanReaderScreenDelegate } from "./ScanReaderScreenDelegate";
import { ScanStart } from "./ScanStart";
import { scanStrings } from "./scanStrings";

/** The text of a photo, with look-up. */
export const ScanReaderScreenContainer = defineScreen({
  name: ScreenName.SCAN_READER_SCREEN,
  options: { popGesture: false },
  model: () => new ObservableScanReaderScreen(),
  delegate: (screen) => new ScanReaderScreenDelegate(screen, createReaderParts(screen, "scan")),
  onMount: ({ screenDelegate }) => screenDelegate.setUp(),
  onAppear: ({ screenDelegate }) => screenDelegate.startTime(),
  onDisappear: ({ screenDelegate }) => screenDelegate.stopTime(),
  onUnmount: ({ screenDelegate }) => screenDelegate.stop(),
  onBack: ({ screenDelegate }) => {
    screenDelegate.back();
    return true;
  },
  view: ({ observableScreen, screenDelegate, navigatorDelegate }) => {
    const { scanned } = observableScreen;
    const { pagesDelegate, settingsDelegate } = screenDelegate.parts;
    const { theme } = settingsDelegate;
    const props = { observableScreen, screenDelegate };
    return (
      <ReaderFrame testID={ScreenName.SCAN_READER_SCREEN} {...{ theme, observableScreen, navigatorDelegate }}>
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
      </ReaderFrame>
    );
  },
});
