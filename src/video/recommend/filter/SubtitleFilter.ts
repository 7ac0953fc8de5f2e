import { config } from "@/core/config/config";
import type { SubType } from "@/core/enums/SubType";

/** What narrows a search outside the catalogue. */
export interface SubtitleFilter {
  /** The language of the subtitles, or "all". */
  langSub: string;
  typeSub: readonly SubType[];
  /** The id of a row of `durList`. */
  typeDuration: number;
}

export const ANY_LANGUAGE = "all";

export const createSubtitleFilter = (): SubtitleFilter => ({
  langSub: ANY_LANGUAGE,
  typeSub: config.video.defaultTypeSubFilter,
  typeDuration: config.video.defaultDurationFilter,
});

export const isNarrowing = ({ langSub, typeSub, typeDuration }: SubtitleFilter): boolean =>
  langSub !== ANY_LANGUAGE ||
  typeSub.length < config.video.defaultTypeSubFilter.length ||
  typeDuration !== config.video.defaultDurationFilter;
