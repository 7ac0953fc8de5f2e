import type { DatabaseEventBus } from "../facade/DatabaseEventBus";
import { createBaseModels } from "./createBaseModels";
import { createIncompatibleModels } from "./createIncompatibleModels";
import { createTermModels } from "./createTermModels";

/** Every model, built once for the whole run. Each group of models has a table of its own. */
const createModels = (events: DatabaseEventBus) => ({
  ...createBaseModels(events),
  ...createTermModels(events),
  ...createIncompatibleModels(),
});

export type ModelList = ReturnType<typeof createModels>;

export class ModelFactory {
  constructor(private readonly events: DatabaseEventBus) {}

  createAllModels(): ModelList {
    return createModels(this.events);
  }
}
