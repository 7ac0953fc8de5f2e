import { z } from "zod";
import { httpClient } from "../request/httpClient";
import { KeyValueStorage } from "../storage/KeyValueStorage";
import { isRecord } from "../utils/isRecord";
import { anyText, text } from "../validator/rules";
import { baseConstants } from "./baseConstants";
import { Platform } from "./Platform";
import { type SuggestedSite, webPage } from "./remoteSettingRules";
import { type RemoteSettingKey, type RemoteSettings, remoteSettingsTable } from "./remoteSettingsTable";

const offer = z
  .object({ name: text, previewUrl: anyText, url: webPage })
  .transform(({ name, previewUrl, url }): SuggestedSite => {
    return { alias: name.replace(/\s/g, ""), image: previewUrl, title: name, url };
  });

/** The sites that the content service offers to readers of a language. Never rejects. */
async function getFavoriteSiteByLang(languageCode: string): Promise<SuggestedSite[] | { error: true }> {
  try {
    const { data } = await httpClient.request<unknown>({
      method: "get",
      url: baseConstants.favoritedSiteUrl,
      params: { lang: languageCode, _limit: baseConstants.favoritedSiteLimit },
      timeout: 5000,
    });
    // One wrong entry does not take the others with it.
    return z
      .array(z.unknown())
      .parse(data)
      .flatMap((entry) => offer.safeParse(entry).data ?? []);
  } catch {
    return { error: true };
  }
}

const CACHE_KEY = "devConfigWend";
const TIME_LIMIT = 5000;

const entries = Object.entries(remoteSettingsTable) as [
  RemoteSettingKey,
  { rule: z.ZodType; initial: unknown },
][];

const defaults = Object.fromEntries(entries.map(([key, { initial }]) => [key, initial])) as RemoteSettings;
let loaded: Partial<RemoteSettings> | undefined;
let isFetched = false;

/** Keeps what the table knows and finds right; for everything else the default goes on serving. */
function check(settings: object): Partial<RemoteSettings> {
  const values = new Map(Object.entries(settings));
  const checked = entries.flatMap(([key, { rule }]) => {
    if (!values.has(key)) return [];
    const result = rule.safeParse(values.get(key));
    return result.success ? [[key, result.data]] : [];
  });
  return Object.fromEntries(checked);
}

async function fetchSettings(): Promise<object> {
  const { data } = await httpClient.request<unknown>({
    method: "get",
    url: baseConstants.settings_api,
    timeout: TIME_LIMIT,
  });
  // The log-in page of a public network also comes with status 200.
  if (!isRecord(data) || "error" in data) throw new Error("The answer is no record of settings");
  return data;
}

/** The fetched value of a setting, else its built-in default. */
export function get<Key extends RemoteSettingKey>(key: Key): RemoteSettings[Key] {
  const value = loaded?.[key];
  return value === undefined ? defaults[key] : (value as RemoteSettings[Key]);
}

/** The built-in default, whatever is loaded. */
export const getDefault = <Key extends RemoteSettingKey>(key: Key): RemoteSettings[Key] => defaults[key];

/** Changes a built-in default for this run. @internal Only tests do that. */
export function set<Key extends RemoteSettingKey>(key: Key, value: RemoteSettings[Key]): void {
  if (key && value) defaults[key] = value;
}

/** Whether features that are not yet released for this version stay hidden. */
export function isReviewMode(): boolean {
  return get("lv").includes(Platform.isAndroid ? baseConstants.lv_android_review_mode : baseConstants.lv);
}

/** Takes the settings of last time, unless newer ones have come. Never rejects. */
export async function restoreRemoteConfig(): Promise<void> {
  const cached = await KeyValueStorage.getObject(CACHE_KEY).catch(() => undefined);
  if (isRecord(cached)) loaded ??= check(cached);
}

/** Fetches the settings. When that fails, those that are loaded go on serving. Never rejects. */
export async function loadRemoteConfig(): Promise<Partial<RemoteSettings> | undefined> {
  try {
    const settings = await fetchSettings();
    loaded = check(settings);
    isFetched = true;
    KeyValueStorage.saveObj(CACHE_KEY, settings);
  } catch {
    await restoreRemoteConfig();
  }
  return loaded;
}

/** Whether the server has given its settings in this run. */
export const hasFetchedRemoteConfig = (): boolean => isFetched;

/** Adds the sites that the content service offers to readers of a language, unless they are there. */
export async function loadRemoteFavoritedSite(
  languageCode?: string | null,
  done?: () => void,
): Promise<void> {
  const code = (languageCode || "en").toLowerCase();
  if (!get("favoriteSite")[code]) {
    const sites = await getFavoriteSiteByLang(code);
    if (Array.isArray(sites) && sites.length > 0) {
      loaded = { ...loaded, favoriteSite: { ...get("favoriteSite"), [code]: sites } };
    }
  }
  done?.();
}
