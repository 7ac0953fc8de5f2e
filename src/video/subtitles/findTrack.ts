import type { SubtitleTrack } from "../catalogue/VideoApi";

const getBase = (code: string) => code.toLowerCase().split("-")[0];

/** The track in a language, whichever country's; one that people wrote comes before one that a machine made. */
export function findTrack(tracks: readonly SubtitleTrack[], languageCode: string): SubtitleTrack | undefined {
  const fitting = tracks.filter(({ lang }) => getBase(lang) === getBase(languageCode));
  return (
    fitting.find(({ lang, auto }) => lang === languageCode && !auto) ??
    fitting.find(({ auto }) => !auto) ??
    fitting[0]
  );
}
