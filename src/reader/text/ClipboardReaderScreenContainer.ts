import { ScreenName } from "@/core/enums/ScreenName";
import { reportFailure } from "@/core/utils/reportFailure";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { ClipboardReaderScreen } from "./ClipboardReaderScreen";
import { ClipboardReaderScreenFactory } from "./ClipboardReaderScreenFactory";
import { createReaderStyles } from "./createReaderStyles";
import { ObservableClipboardReaderScreen } from "./ObservableClipboardReaderScreen";
import type { TextReaderParams } from "./TextReaderParams";

export const ClipboardReaderScreenContainer = defineScreen({
  name: ScreenName.CLIP_BOARD_REDADER_SCREEN,
  styles: createReaderStyles(ScreenName.CLIP_BOARD_REDADER_SCREEN, "CLIP_BOARD_READER_TOP_BAR"),
  factory: ClipboardReaderScreenFactory<TextReaderParams>,
  model: ({ componentId }) =>
    new ObservableClipboardReaderScreen(componentId, ScreenName.CLIP_BOARD_REDADER_SCREEN),
  delegate: ({ screenFactory, observableScreen }) => screenFactory.createScreenDelegate(observableScreen),
  view: ClipboardReaderScreen,
  onMount: ({ screenDelegate, passedProps }) => {
    screenDelegate.init(passedProps).catch((failure) => reportFailure(failure, "reader"));
  },
  onAppear: ({ screenDelegate }) => screenDelegate.startTime(),
  onDisappear: ({ screenDelegate }) => screenDelegate.stopTime(),
  onUnmount: ({ screenDelegate }) => screenDelegate.stop(),
  onBack: ({ screenDelegate }) => {
    screenDelegate.back();
    return true;
  },
});
