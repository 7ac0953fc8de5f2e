import type { ObservableCategory } from "@/state/terms/ObservableCategory";

/** How many words of a word book have come how far in a skill. */
export const getLevelCounts = (category: ObservableCategory, skill: "sr" | "wr" | "sk") => ({
  totalCount: category.totalCount,
  level0Count: category[`${skill}Level0Count`],
  level1To3Count: category[`${skill}Level1To3Count`],
  level4To6Count: category[`${skill}Level4To6Count`],
  level7To8Count: category[`${skill}Level7To8Count`],
  level9To10Count: category[`${skill}Level9To10Count`],
});
