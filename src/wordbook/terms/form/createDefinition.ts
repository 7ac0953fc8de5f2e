import { DefinitionBuilder } from "@/database/builders/DefinitionBuilder";
import { ObservableDefinition } from "@/state/terms/ObservableDefinition";

const builder = new DefinitionBuilder();

/** A definition of a form; without fields an empty slot. */
export const createDefinition = (fields?: Parameters<DefinitionBuilder["build"]>[0]): ObservableDefinition =>
  new ObservableDefinition(builder.build(fields));
