/*
 * Puts the text reader together for the navigator: a factory creates the parts, the delegate joins
 * them to the model, and the view draws that model. Mounting starts loading the text, and the
 * shared lifecycle adds the remaining hooks.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { reportFailure } from "@/core/utils/reportFailure";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { ClipboardReaderScreen } from "./ClipboardReaderScreen";
import { ClipboardReaderScreenDelegate } from "./ClipboardReaderScreenDelegate";
import { ClipboardReaderScreenFactory } from "./ClipboardReaderScreenFactory";
import { ObservableClipboardReaderScreen } from "./ObservableClipboardReaderScreen";
import { readerLifecycle } from "./readerLifecycle";
import type { TextReaderParams } from "./TextReaderParams";

/**
 * The shared lifecycle is spread last, so a hook in it would replace one of the same name written
 * here.
 */
export const ClipboardReaderScreenContainer = defineScreen({
  name: ScreenName.CLIP_BOARD_READER_SCREEN,
  options: { popGesture: false },
  factory: ClipboardReaderScreenFactory<TextReaderParams>,
  model: ({ componentId }) => new ObservableClipboardReaderScreen(componentId),
  // Parts and delegate must receive the same observableScreen, or one would change a model that
  // the other does not see.
  delegate: ({ screenFactory, observableScreen, passedProps }) =>
    new ClipboardReaderScreenDelegate(
      observableScreen,
      screenFactory.createParts(observableScreen, passedProps.source),
    ),
  view: ClipboardReaderScreen,
  onMount: ({ screenDelegate, passedProps }) => {
    screenDelegate.init(passedProps).catch((failure) => reportFailure(failure, "reader"));
  },
  ...readerLifecycle,
});
