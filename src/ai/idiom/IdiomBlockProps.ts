/*
 * Pairs the model that a block reads with the delegate that acts on it.
 */
import type { AiIdiomScreenDelegate } from "./AiIdiomScreenDelegate";
import type { ObservableAiIdiomScreen } from "./ObservableAiIdiomScreen";

export interface IdiomBlockProps {
  observableScreen: ObservableAiIdiomScreen;
  screenDelegate: AiIdiomScreenDelegate;
}
