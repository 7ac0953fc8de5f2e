/*
 * Puts the reader page together from a factory, a model, a delegate and a view. The model is made
 * from the passed languages and then handed to the factory, which builds the delegate around that
 * same object. Mounting starts the search for a passed text, and unmounting stops the sound.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { ObservableTransReaderScreen } from "./ObservableTransReaderScreen";
import type { TransReaderParams } from "./TransReaderParams";
import { TransReaderScreen } from "./TransReaderScreen";
import { TransReaderScreenFactory } from "./TransReaderScreenFactory";

export const TransReaderScreenContainer = defineScreen({
  name: ScreenName.TRANS_READER_SCREEN,
  topBarID: "THEME_TOP_BAR",
  title: () => strings.Dictionary,
  factory: TransReaderScreenFactory<TransReaderParams>,
  model: ({ passedProps: { from, to } }) => new ObservableTransReaderScreen(from, to),
  delegate: ({ screenFactory, observableScreen }) => screenFactory.createReaderDelegate(observableScreen),
  onMount: ({ screenDelegate, passedProps }) => screenDelegate.prepare(passedProps.text),
  onUnmount: ({ screenDelegate }) => screenDelegate.translateDelegate.stopSound(),
  view: TransReaderScreen,
});
