/** The server's settings, as every signed-in feature receives them. */
export interface RemoteConfig {
  languages: { languageCode: string; fullName: string; countryCode: string }[];
  supportedLanguagePairs: {
    learningLanguageCode: string;
    translatedToLanguageCode: string;
    builtInDictionary: boolean;
    showPremadeFlashcards?: boolean;
    disabled?: boolean;
    priority?: number;
  }[];
  app: Record<string, unknown>;
  /** There are no ads unless both are given. */
  ad: { isEnabled?: boolean; termsBetweenAds?: number };
  sync: {
    uploadLimit: number;
    downloadLimit: number;
    minDelay: number;
    maxDelay: number;
    incrementDelayOnError: number;
  };
}
