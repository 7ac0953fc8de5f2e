import { observer } from "mobx-react-lite";
import { ScreenName } from "@/core/enums/ScreenName";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import type { ParamsOf } from "@/ui-framework/containers/ScreenParams";
import { ClipboardReaderScreenFactory } from "../text/ClipboardReaderScreenFactory";
import { HeaderFrame } from "../text/HeaderFrame";
import { ReadingArea } from "../text/pages/ReadingArea";
import { ReadAsTextBar } from "../text/ReadAsTextBar";
import { ReaderFrame } from "../text/ReaderFrame";
import { readerLifecycle } from "../text/readerLifecycle";
import { ReaderLookup } from "../text/selection/ReaderLookup";
import { ScannedPageView } from "./ScannedPageView";
import { ObservableScanReaderScreen, ScanReaderScreenDelegate } from "./ScanReaderScreenDelegate";
import { ScanStart } from "./ScanStart";
import { scanStrings } from "./scanStrings";

interface Props {
  observableScreen: ObservableScanReaderScreen;
  screenDelegate: ScanReaderScreenDelegate;
  navigatorDelegate: NavigatorDelegate;
}

/** The text of a photo, with look-up. */
const ScanReaderScreen = observer(function ScanReaderScreen({
  observableScreen,
  screenDelegate,
  navigatorDelegate,
}: Props) {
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
});

export const ScanReaderScreenContainer = defineScreen({
  name: ScreenName.SCAN_READER_SCREEN,
  options: { popGesture: false },
  factory: ClipboardReaderScreenFactory<ParamsOf<ScreenName.SCAN_READER_SCREEN>>,
  model: () => new ObservableScanReaderScreen(),
  delegate: ({ screenFactory, observableScreen, navigatorDelegate }) =>
    new ScanReaderScreenDelegate(
      observableScreen,
      screenFactory.createParts(observableScreen, "scan"),
      navigatorDelegate,
    ),
  view: ScanReaderScreen,
  onMount: ({ screenDelegate }) => screenDelegate.setUp(),
  ...readerLifecycle,
});
