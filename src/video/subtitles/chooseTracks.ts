import type { RootStores } from "@/core/store/RootStores";
import { NativeLanguageSettingDelegate } from "@/state/settings/NativeLanguageSettingDelegate";
import type { SubtitleTrack } from "../catalogue/VideoApi";

/** "en" of "en-GB". */
export const getBaseLanguage = (code: string): string => code.toLowerCase().split("-")[0] ?? "";

export const isSameLanguage = (first: string, second: string): boolean =>
  getBaseLanguage(first) === getBaseLanguage(second);

/** The track in a language, whichever country's; one that people wrote comes before one that a machine made. */
export function findTrack(
  tracks: readonly SubtitleTrack[],
  languageCode: string,
  prefersAuto = false,
): SubtitleTrack | undefined {
  const fitting = tracks.filter(({ lang }) => isSameLanguage(lang, languageCode));
  const preferred = fitting.filter(({ auto }) => auto === prefersAuto);
  return preferred.find(({ lang }) => lang === languageCode) ?? preferred[0] ?? fitting[0];
}

/** The setting that leaves the translation out. */
export const NO_TRANSLATION = "off";

/** As the settings keep a track: `languageAuto` names one that a machine made. Both empty: nothing was chosen. */
export interface TrackChoice {
  language: string;
  languageAuto: string;
}

export interface WantedTracks {
  mainSub: TrackChoice;
  transSub: TrackChoice;
  learningLanguage: string;
  nativeLanguage: string;
}

export interface ChosenTracks {
  main: SubtitleTrack | undefined;
  /** Of the lines, also where no track tells it. */
  language: string;
  /** Without one, a machine translates into `translationLanguage`. */
  translation: SubtitleTrack | undefined;
  /** Empty: no second line. */
  translationLanguage: string;
}

export const toChoice = ({ lang, auto }: Pick<SubtitleTrack, "lang" | "auto">): TrackChoice =>
  auto ? { language: "", languageAuto: lang } : { language: lang, languageAuto: "" };

/** What comes closest to the learner's wishes among the tracks of one video. */
export function chooseTracks(tracks: readonly SubtitleTrack[], wanted: WantedTracks): ChosenTracks {
  const { mainSub, transSub, learningLanguage, nativeLanguage } = wanted;
  const main =
    findTrack(tracks, mainSub.languageAuto || mainSub.language, mainSub.languageAuto !== "") ??
    findTrack(tracks, learningLanguage) ??
    tracks[0];
  const language = main?.lang ?? learningLanguage;
  const other = transSub.languageAuto || transSub.language || nativeLanguage;
  if (other === NO_TRANSLATION || isSameLanguage(other, language))
    return { main, language, translation: undefined, translationLanguage: "" };
  const translation = findTrack(tracks, other, transSub.languageAuto !== "");
  return { main, language, translation, translationLanguage: translation?.lang ?? other };
}

export type LanguageStores = Pick<RootStores, "userStore" | "networkStore" | "setStore">;

export const getWantedTracks = (
  stores: LanguageStores,
  { mainSub, transSub }: Pick<WantedTracks, "mainSub" | "transSub">,
): WantedTracks => ({
  mainSub,
  transSub,
  learningLanguage: stores.setStore.currentSet?.learningLanguageCode ?? "en",
  nativeLanguage: new NativeLanguageSettingDelegate(stores).getCurrentSettings(),
});
