import { getByValue, languages } from "../media/languages";
import { link } from "../media/link";
import { ScreenFunc } from "../screen/ScreenFunc";
import * as badges from "../tables/badges";
import { constants } from "../tables/constants";
import * as favoriteObj from "../tables/favorite";
import { levels } from "../tables/levels";
import * as levelsExp from "../tables/levelsExp";
import { videoGamePoint } from "../tables/videoGamePoint";
import { ScreenSize } from "../theme/ScreenSize";
import { baseConstants } from "./baseConstants";
import { config } from "./config";
import { languageTable, mapLangCodeToGetApi, mapLangGgToWend } from "./languageTable";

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
