/*
 * Makes complete definition records from the few fields that a caller cares about.
 */
import { DefinitionStatus } from "@/core/enums/DefinitionStatus";
import type { Resolved } from "@/core/validator/AbstractResolver";
import { random } from "@/platform/random";
import type { DefinitionResolver } from "@/validation/entities";
import { createSyncTimes, withDefaults } from "./withDefaults";

type Definition = Resolved<DefinitionResolver>;

export class DefinitionBuilder {
  /**
   * The defaults are made anew at each call, so two definitions share neither id nor lists unless
   * the caller passes the same ones. Sync times come from the helper that `SetBuilder` uses too.
   */
  build(fields: Partial<Definition> = {}): Definition {
    return withDefaults<Definition>(
      {
        definitionId: random.uuid(),
        wordClasses: [],
        meaning: "",
        source: "",
        definitionStatus: DefinitionStatus.ACTIVE,
        updatedStatusAt: new Date(),
        ...createSyncTimes(),
        extraData: [],
      },
      fields,
    );
  }
}
