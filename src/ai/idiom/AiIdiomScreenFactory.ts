/*
 * Makes the idiom screen's delegate from the model and the parts that the base factory creates for
 * its active book.
 */
import { AiScreenFactory } from "../shared/AiScreenFactory";
import { AiIdiomScreenDelegate } from "./AiIdiomScreenDelegate";
import type { ObservableAiIdiomScreen } from "./ObservableAiIdiomScreen";

export class AiIdiomScreenFactory<Passed = object> extends AiScreenFactory<Passed> {
  createScreenDelegate(model: ObservableAiIdiomScreen): AiIdiomScreenDelegate {
    return new AiIdiomScreenDelegate(model, this.createParts(model.activeBook));
  }
}
