import { languageTable } from "@/core/config/languageTable";
import type { RemoteConfig } from "@/core/saga/RemoteConfig";

/** What holds until the server's configuration has been fetched. */
export const DefaultRemoteConfig: RemoteConfig = {
  languages: languageTable.map(({ code, name, countryCodes }) => ({
    languageCode: code,
    fullName: name,
    countryCode: countryCodes[0] ?? "",
  })),
  supportedLanguagePairs: ["vi", "zh", "en"].map((translatedToLanguageCode, index) => ({
    learningLanguageCode: "en",
    translatedToLanguageCode,
    builtInDictionary: true,
    showPremadeFlashcards: true,
    priority: index + 1,
  })),
  app: {},
  ad: { isEnabled: false, termsBetweenAds: 50 },
  sync: {
    uploadLimit: 100,
    downloadLimit: 500,
    minDelay: 500,
    maxDelay: 60_000,
    incrementDelayOnError: 5000,
  },
};
