import { ScreenName } from "@/core/enums/ScreenName";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import type { ParamsOf } from "@/ui-framework/containers/ScreenParams";
import { ClipboardReaderScreenFactory } from "../text/ClipboardReaderScreenFactory";
import { createReaderStyles } from "../text/createReaderStyles";
import { readerLifecycle } from "../text/readerLifecycle";
import { ObservableScanReaderScreen } from "./ObservableScanReaderScreen";
import { ScanReaderScreen } from "./ScanReaderScreen";
import { ScanReaderScreenDelegate } from "./ScanReaderScreenDelegate";

export const ScanReaderScreenContainer = defineScreen({
  name: ScreenName.SCAN_READER_SCREEN,
  styles: createReaderStyles(ScreenName.SCAN_READER_SCREEN, "SCAN_READER_TOP_BAR"),
  factory: ClipboardReaderScreenFactory<ParamsOf<ScreenName.SCAN_READER_SCREEN>>,
  model: ({ componentId }) => new ObservableScanReaderScreen(componentId),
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
