/*
 * Makes the explain screen's delegate out of its model and of parts created around the active book
 * state which that model holds.
 */
import { AiScreenFactory } from "../shared/AiScreenFactory";
import { AiExplainScreenDelegate } from "./AiExplainScreenDelegate";
import type { ObservableAiExplainScreen } from "./ObservableAiExplainScreen";

export class AiExplainScreenFactory<Passed = object> extends AiScreenFactory<Passed> {
  createScreenDelegate(model: ObservableAiExplainScreen): AiExplainScreenDelegate {
    return new AiExplainScreenDelegate(model, this.createParts(model.activeBook));
  }
}
