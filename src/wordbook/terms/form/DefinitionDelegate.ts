import { config } from "@/core/config/config";
import type { WordClass } from "@/core/enums/WordClass";
import { DefinitionExtraFieldParser } from "@/database/extra-fields/DefinitionExtraFieldParser";

/** Writes the word classes of a dictionary in front of a meaning, where the learner can change them. */
export class DefinitionDelegate {
  private readonly parser = new DefinitionExtraFieldParser();

  hasCustomWordClasses(meaning: string): boolean {
    return this.parser.parse(meaning).extraFields.wordClass.length > 0;
  }

  prependBuiltInWordClassesToMeaning(meaning: string, wordClasses: readonly WordClass[]): string {
    if (wordClasses.length === 0 || this.hasCustomWordClasses(meaning)) return meaning;
    const { map } = config.builtInWordClass;
    return `${wordClasses.map((wordClass) => `[${map[wordClass].abbr}]`).join(" ")} ${meaning}`;
  }
}
