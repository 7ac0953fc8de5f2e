/*
 * Defines the scan screen from a model, a delegate and a view that live in modules of their own,
 * with the shared reader lifecycle added at the end.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import type { ParamsOf } from "@/ui-framework/containers/ScreenParams";
import { ClipboardReaderScreenFactory } from "../text/ClipboardReaderScreenFactory";
import { readerLifecycle } from "../text/readerLifecycle";
import { ObservableScanReaderScreen } from "./ObservableScanReaderScreen";
import { ScanReaderScreen } from "./ScanReaderScreen";
import { ScanReaderScreenDelegate } from "./ScanReaderScreenDelegate";

export const ScanReaderScreenContainer = defineScreen({
  name: ScreenName.SCAN_READER_SCREEN,
  options: { popGesture: false },
  factory: ClipboardReaderScreenFactory<ParamsOf<ScreenName.SCAN_READER_SCREEN>>,
  model: ({ componentId }) => new ObservableScanReaderScreen(componentId),
  // The parts and the delegate must get the same model, or a look-up would change one that the
  // view doesn't show.
  delegate: ({ screenFactory, observableScreen, navigatorDelegate }) =>
    new ScanReaderScreenDelegate(
      observableScreen,
      screenFactory.createParts(observableScreen, "scan"),
      navigatorDelegate,
    ),
  view: ScanReaderScreen,
  // The lifecycle is spread after this line, so an onMount in it would replace this one.
  onMount: ({ screenDelegate }) => screenDelegate.setUp(),
  ...readerLifecycle,
});
