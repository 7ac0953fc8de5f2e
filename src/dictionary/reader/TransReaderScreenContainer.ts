import { ScreenName } from "@/core/enums/ScreenName";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { createScreenStyles } from "@/ui-framework/styles/createScreenStyles";
import { SecondaryScreenStyle } from "@/ui-framework/styles/SecondaryScreenStyle";
import { ObservableTransReaderScreen } from "./ObservableTransReaderScreen";
import type { TransReaderParams } from "./TransReaderParams";
import { TransReaderScreen } from "./TransReaderScreen";
import { TransReaderScreenFactory } from "./TransReaderScreenFactory";

export const TransReaderScreenContainer = defineScreen({
  name: ScreenName.TRANS_READER_SCREEN,
  styles: createScreenStyles(SecondaryScreenStyle, ScreenName.TRANS_READER_SCREEN, {
    testID: "THEME_TOP_BAR",
  }),
  title: "Dictionary",
  factory: TransReaderScreenFactory<TransReaderParams>,
  model: ({ componentId, passedProps: { from, to } }) =>
    new ObservableTransReaderScreen(componentId, from, to),
  delegate: ({ screenFactory, observableScreen }) => screenFactory.createReaderDelegate(observableScreen),
  onMount: ({ screenDelegate, passedProps }) => screenDelegate.prepare(passedProps.text),
  onUnmount: ({ screenDelegate }) => screenDelegate.translateDelegate.stopSound(),
  view: TransReaderScreen,
});
