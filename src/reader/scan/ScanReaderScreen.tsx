import { observer } from "mobx-react-lite";
import { ScreenName } from "@/core/enums/ScreenName";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import { HeaderFrame } from "../text/HeaderFrame";
import { ReadingArea } from "../text/pages/ReadingArea";
import { ReadAsTextBar } from "../text/ReadAsTextBar";
import { ReaderFrame } from "../text/ReaderFrame";
import { ReaderLookup } from "../text/selection/ReaderLookup";
import type { ObservableScanReaderScreen } from "./ObservableScanReaderScreen";
import { ScannedPageView } from "./ScannedPageView";
import type { ScanReaderScreenDelegate } from "./ScanReaderScreenDelegate";
import { ScanStart } from "./ScanStart";
import { scanStrings } from "./scanStrings";

interface Props {
  observableScreen: ObservableScanReaderScreen;
  screenDelegate: ScanReaderScreenDelegate;
  navigatorDelegate: NavigatorDelegate;
}

/** The text of a photo, with look-up. */
export const ScanReaderScreen = observer(function ScanReaderScreen({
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
