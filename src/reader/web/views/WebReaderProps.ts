/*
 * Pairs the state that a reader view draws with the delegate handling its events.
 */
import type { ObservableReaderSearchScreen } from "../ObservableReaderSearchScreen";
import type { ReaderSearchScreenDelegate } from "../ReaderSearchScreenDelegate";

export interface WebReaderProps {
  observableScreen: ObservableReaderSearchScreen;
  screenDelegate: ReaderSearchScreenDelegate;
}
