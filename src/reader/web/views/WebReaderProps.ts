import type { Theme } from "@/core/enums/Theme";
import type { ObservableReaderSearchScreen } from "../ObservableReaderSearchScreen";
import type { ReaderSearchScreenDelegate } from "../ReaderSearchScreenDelegate";

export interface WebReaderProps {
  theme: Theme;
  observableScreen: ObservableReaderSearchScreen;
  screenDelegate: ReaderSearchScreenDelegate;
}
