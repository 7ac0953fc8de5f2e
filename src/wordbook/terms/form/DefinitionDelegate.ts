import { config } from "@/core/config/config";
import { WordClass } from "@/core/enums/WordClass";
import { DefinitionExtraFieldParser } from "@/database/extra-fields/DefinitionExtraFieldParser";

/** Keeps the word classes of a dictionary in front of a meaning, where the learner can change them. */
export class DefinitionDelegate {
  private readonly parser = new DefinitionExtraFieldParser();

  hasCustomWordClasses(meaning: string): boolean {
    return this.readWordClasses(meaning).length > 0;
  }

  prependBuiltInWordClassesToMeaning(meaning: string, wordClasses: readonly WordClass[]): string {
    if (wordClasses.length === 0 || this.hasCustomWordClasses(meaning)) return meaning;
    return `${wordClasses.map((wordClass) => `[${getAbbreviation(wordClass)}]`).join(" ")} ${meaning}`;
  }

  /** Those of the word classes in front of the meaning that dictionaries know, too. */
  getBuiltInWordClasses(meaning: string): WordClass[] {
    const written = this.readWordClasses(meaning);
    return Object.values(WordClass).filter((wordClass) => written.includes(getAbbreviation(wordClass)));
  }

  private readWordClasses(meaning: string): string[] {
    return this.parser.parse(meaning).extraFields.wordClass.flat();
  }
}

const getAbbreviation = (wordClass: WordClass): string => config.builtInWordClass.map[wordClass].abbr;
