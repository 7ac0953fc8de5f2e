/*
 * Holds the table of topics and two ways to look into it by id: an index of all entries, and the
 * picture name of one. Both read the same list.
 */
import { GoCategoryType } from "../enums/GoCategoryType";

export interface FavoriteTopic {
  id: string;
  name: string;
  type: GoCategoryType;
  /** Name of the picture in the app's picture table. */
  image: string;
}

/**
 * The picture comes before the type, unlike in the interface, so that the type can be left out: it
 * is then BROWSER, as for every entry but "Entertainment".
 */
const topic = (id: string, name: string, image: string, type = GoCategoryType.BROWSER): FavoriteTopic => ({
  id,
  name,
  type,
  image,
});

/**
 * Ids have gaps ("21" follows "17"), so an entry's place does not give its id. The first entry
 * lends its picture to unknown ids, so moving it changes that fallback.
 */
export const favorite: readonly FavoriteTopic[] = [
  topic("1", "Business & Finance", "businessFinance"),
  topic("2", "Education", "education"),
  topic("3", "Entertainment", "entertainment", GoCategoryType.BOTH),
  topic("4", "Art & Culture", "artCulture"),
  topic("5", "Travel & Events", "travelEvents"),
  topic("6", "Kids' movies", "kidsMovies"),
  topic("7", "English skills", "englishSkills"),
  topic("8", "Music Videos", "musicVideos"),
  topic("9", "Health", "health"),
  topic("10", "Movies", "movies"),
  topic("11", "Nature", "nature"),
  topic("12", "News & Politics", "newsPolitics"),
  topic("13", "Science & Technology", "scienceTechnology"),
  topic("14", "Sports", "sports"),
  topic("15", "Test preparation", "testPreparation"),
  topic("16", "TV Shows", "tvShows"),
  topic("17", "Food & Drink", "foodDrink"),
  topic("21", "Inspiration", "inspiration"),
  topic("100001", "TV Show", "tv-series"),
];

let byId: Readonly<Record<string, FavoriteTopic>> | undefined;

/**
 * The index is built at the first call and kept. Later calls give the same object, so a change
 * made by one caller would reach the others.
 */
export function favoriteObj(): Readonly<Record<string, FavoriteTopic>> {
  byId ??= Object.fromEntries(favorite.map((entry) => [entry.id, entry]));
  return byId;
}

/** A topic that the server knows and this version does not still gets a picture. */
export const getImageFavorite = (id: string): string =>
  (favorite.find((entry) => entry.id === id) ?? (favorite[0] as FavoriteTopic)).image;
