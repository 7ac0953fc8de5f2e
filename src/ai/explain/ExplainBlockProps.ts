/*
 * Gives a block of the explain screen the model it reads and the delegate it calls.
 */
import type { AiExplainScreenDelegate } from "./AiExplainScreenDelegate";
import type { ObservableAiExplainScreen } from "./ObservableAiExplainScreen";

export interface ExplainBlockProps {
  observableScreen: ObservableAiExplainScreen;
  screenDelegate: AiExplainScreenDelegate;
}
