import { formatString } from "@/core/strings/formatString";
import { getStrings } from "@/core/strings/getStrings";
import { getBadgeByExp } from "@/core/tables/badges";
import { getLevelByExp } from "@/core/tables/levelsExp";
import { gamificationStrings } from "../gamificationStrings";

/** "Level 3: Meteorite", for all the points of a learner. */
export const describeLevel = (totalPoint: number): string =>
  formatString(
    gamificationStrings.levelName,
    getLevelByExp(totalPoint).id,
    getStrings(getBadgeByExp(totalPoint).name),
  );
