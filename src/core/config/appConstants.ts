/*
 * Merges the build's constants with language tables, levels, badges and screen helpers into one
 * object. The base constants are spread first, so a key of the same name listed after them would
 * win.
 */
import { ProgressGameType } from "../enums/ProgressGameType";
import { getByValue, languages } from "../media/languages";
import { link } from "../media/link";
import { ScreenFunc } from "../screen/ScreenFunc";
import * as badges from "../tables/badges";
import { constants } from "../tables/constants";
import * as favoriteObj from "../tables/favorite";
import { levels } from "../tables/levels";
import * as levelsExp from "../tables/levelsExp";
import { ScreenSize } from "../theme/ScreenSize";
import { baseConstants } from "./baseConstants";
import { config } from "./config";
import { languageTable, mapLangCodeToGetApi, mapLangGgToWend } from "./languageTable";

/**
 * `satisfies` below holds each game to exactly four numbers, and `Partial` lets a game be left
 * out.
 */
type GamePoints = readonly [number, number, number, number];

/** The listening game pays no points. */
const videoGamePoint = {
  [ProgressGameType.QUIZ]: [30, 15, 0, 0],
  [ProgressGameType.SHADOW]: [50, 30, 15, 100],
  [ProgressGameType.WRITE]: [50, 25, 10, 100],
  [ProgressGameType.ROLE_PLAY]: [100, 80, 50, 200],
} as const satisfies Partial<Record<ProgressGameType, GamePoints>>;

/**
 * `config` has already checked that this address ends with a slash, so paths can be joined to it
 * directly.
 */
const { urlHi } = config.general;

/** Everything fixed that screens read, in one place. */
export const appConstants = {
  ...baseConstants,
  lang: languages,
  langByCode: getByValue(),
  link,
  imgUrl: { link, urlHi },
  screenFunc: ScreenFunc,
  screen: ScreenSize,
  langs: languageTable,
  levels,
  favoriteObj,
  constants,
  levelsExp,
  badges,
  videoGamePoint,
  mapLangCodeToGetApi,
  mapLangGgToWend,
};
