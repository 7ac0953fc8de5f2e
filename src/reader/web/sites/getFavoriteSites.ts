import { baseConstants } from "@/core/config/baseConstants";
import type { Resolved } from "@/core/validator/AbstractResolver";
import type { ObservableSet } from "@/state/set/ObservableSet";
import type { SavedFavoriteSiteResolver } from "@/validation/settingRecords";

export type FavoriteSite = Resolved<SavedFavoriteSiteResolver>;

const start = new Date(0);
const offered = baseConstants.favoriteSiteDefault.map(
  (site): FavoriteSite => ({ ...site, createdAt: start, updatedAt: start }),
);

/** The learner's own list, also an empty one; until there is one, what the app offers. */
export const getFavoriteSites = (set?: ObservableSet | null): readonly FavoriteSite[] =>
  set?.savedFavoriteSite ?? offered;
