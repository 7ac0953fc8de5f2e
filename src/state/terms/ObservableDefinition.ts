import { computed } from "mobx";
import type { Resolved } from "@/core/validator/AbstractResolver";
import type { DefinitionExtraFieldKey } from "@/database/extra-fields/DefinitionExtraFieldDetails";
import { DefinitionExtraFieldParser } from "@/database/extra-fields/DefinitionExtraFieldParser";
import type { ExtraFields } from "@/database/extra-fields/ExtraFieldParser";
import type { DefinitionResolver } from "@/validation/entities";
import { observableRecordOf } from "../observableRecordOf";

const parser = new DefinitionExtraFieldParser();

/** A definition of a term, in a list or in a form. */
export class ObservableDefinition extends observableRecordOf<Resolved<DefinitionResolver>>() {
  /** The meaning without word classes and extra fields. */
  get plainMeaning(): string {
    return this.parsed.plainMeaning;
  }

  get extraFields(): ExtraFields<DefinitionExtraFieldKey> {
    return this.parsed.extraFields;
  }

  @computed private get parsed() {
    return parser.parse(this.meaning);
  }
}
