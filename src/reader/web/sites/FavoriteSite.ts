/*
 * The type of one saved site, taken from its validation resolver so that the two cannot drift
 * apart.
 */
import type { Resolved } from "@/core/validator/AbstractResolver";
import type { SavedFavoriteSiteResolver } from "@/validation/settingRecords";

export type FavoriteSite = Resolved<SavedFavoriteSiteResolver>;
