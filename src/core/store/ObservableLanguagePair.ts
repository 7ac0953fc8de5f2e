import type { RemoteConfig } from "../saga/RemoteConfig";
import { assertExists } from "../utils/assertExists";

type LanguageRecord = RemoteConfig["languages"][number];
type PairRecord = RemoteConfig["supportedLanguagePairs"][number];

export interface ObservableLanguagePair extends Readonly<PairRecord> {}

/** A language that can be learned, and the one that it is explained in. */
// biome-ignore lint/suspicious/noUnsafeDeclarationMerging: the constructor takes over every field
export class ObservableLanguagePair {
  constructor(
    pair: PairRecord,
    private readonly languages: readonly LanguageRecord[],
  ) {
    Object.assign(this, pair);
  }

  get learningLanguage(): LanguageRecord {
    return assertExists(this.find(this.learningLanguageCode), "language must not be null or undefined");
  }

  get translatedToLanguage(): LanguageRecord | undefined {
    return this.find(this.translatedToLanguageCode);
  }

  private find(code: string): LanguageRecord | undefined {
    return this.languages.find(({ languageCode }) => languageCode === code);
  }
}
