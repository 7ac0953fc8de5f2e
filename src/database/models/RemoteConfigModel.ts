/*
 * Keeps the fetched configuration and the time of its fetch as two text values in the session
 * table. Writing stores what it is given; the checks happen on reading, where the built-in
 * configuration fills what is missing.
 */
import { languageTable } from "@/core/config/languageTable";
import type { RemoteConfig } from "@/core/saga/RemoteConfig";
import type { DatabaseHandle, DatabaseTransaction } from "@/platform/database/types";
import { defaultSyncConfig, RemoteConfigResolver } from "@/validation/serviceRecords";
import { getValueFromSession, upsertSession } from "./sessionValues";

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
  sync: defaultSyncConfig,
};

/** The server's configuration as it was last fetched. */
export class RemoteConfigModel {
  private readonly resolver = new RemoteConfigResolver();

  /** Never rejects: without a usable copy, the built-in configuration holds. */
  async getRemoteConfig(database: DatabaseHandle, allowUnknownKeys = true): Promise<RemoteConfig> {
    try {
      const stored = await getValueFromSession(database, "remoteConfig");
      if (!stored) return DefaultRemoteConfig;
      const { languages } = DefaultRemoteConfig;
      // Later parts win: stored values replace the built-in ones, but the built-in languages come
      // last and so always hold. The merge is shallow, so a stored `ad` replaces the whole
      // built-in `ad`, not single fields of it.
      const config = { ...DefaultRemoteConfig, ...JSON.parse(stored), languages };
      return this.resolver.resolve(config, allowUnknownKeys);
    } catch {
      // Also reached when the session cannot be read or the stored text is not JSON.
      return DefaultRemoteConfig;
    }
  }

  /** In seconds since 1970. */
  async getLastFetchTime(database: DatabaseHandle): Promise<number | null> {
    const stored = await getValueFromSession(database, "remoteConfigLastFetchedAt");
    if (stored === null) return null;
    // Drops fractions: "1700000000.9" gives 1700000000.
    const time = Math.floor(Number(stored));
    // Unlike the configuration, a broken time has no fallback, so callers must expect a rejection.
    if (!Number.isFinite(time)) throw new Error("The time of the last fetch is not a number.");
    return time;
  }

  insertRemoteConfig(transaction: DatabaseTransaction, config: RemoteConfig): void {
    upsertSession(transaction, "remoteConfig", JSON.stringify(config));
  }

  insertLastFetchTime(transaction: DatabaseTransaction, time: number): void {
    upsertSession(transaction, "remoteConfigLastFetchedAt", String(time));
  }
}
