import type { SubtitleTrack } from "../catalogue/VideoApi";
import { isSameLanguage } from "./isSameLanguage";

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
