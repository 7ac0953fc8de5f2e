/**
 * Holds the fixed table of word book covers and an index of it by id. The rows are built by
 * `cover` when the module loads, and the map is then made from the finished array, so both share
 * the same objects. Ids and picture names do not always match: `cover0` shows `default_wordbook`,
 * and the last row has the id `default_cover` instead of a number.
 */
export interface CoverImage {
  /**
   * Must be unique: with a repeated id the map would keep only the later row.
   */
  readonly id: string;
  readonly name: string;
  /** Name of the picture in the app's picture table: `getImage(cover.image)`. */
  readonly image: string;
}

/**
 * All three arguments are strings, so the compiler does not notice when two are swapped.
 */
const cover = (id: string, name: string, image: string): CoverImage => ({ id, name, image });

/** The built-in covers of word books, in the order in which they are offered. */
export const coverImages: readonly CoverImage[] = [
  cover("cover0", "Tovi Cover", "default_wordbook"),
  cover("cover1", "cover Go 1", "cover1"),
  cover("cover2", "cover Go 2", "cover2"),
  cover("cover3", "cover Go 3", "cover3"),
  cover("cover4", "cover Go 4", "cover4"),
  cover("cover5", "cover Go 5", "cover5"),
  cover("cover6", "Education", "education"),
  cover("cover7", "Entertainment", "entertainment"),
  cover("cover8", "Art & Culture", "artCulture"),
  cover("cover9", "Travel & Events", "travelEvents"),
  cover("cover10", "Kids' movies", "kidsMovies"),
  cover("cover11", "English skills", "englishSkills"),
  cover("cover12", "Music Videos", "musicVideos"),
  cover("cover13", "Health", "health"),
  cover("cover14", "Movies", "movies"),
  cover("cover15", "Nature", "nature"),
  cover("cover16", "News & Politics", "newsPolitics"),
  cover("cover17", "Science & Technology", "scienceTechnology"),
  cover("cover18", "Sports", "sports"),
  cover("cover19", "Test preparation", "testPreparation"),
  cover("cover20", "TV Shows", "tvShows"),
  cover("cover21", "Food & Drink", "foodDrink"),
  cover("cover22", "Business & Finance", "businessFinance"),
  cover("default_cover", "cover Go 0", "default_cover"),
];

/** The covers by id. */
export const coverObj: ReadonlyMap<string, CoverImage> = new Map(
  coverImages.map((entry) => [entry.id, entry]),
);
