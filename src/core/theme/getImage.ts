/*
 * Finds a drawing by a name that comes from data. The table is built once, when the module loads,
 * with its keys in lower case; a lookup brings the wanted name into the same form and takes the
 * first equal entry. Several names may share one scene, as `nature` and `inspiration` share the
 * hills.
 */
import { drawings } from "./drawings";
import { scenes } from "./Images";
import type { Drawing } from "./PictureSource";

/**
 * These keys are spread into `pictures` and lowered there, so `blackHole` is stored as
 * "blackhole". Keys that differ only in capitals would collide, and the earlier one would win.
 */
const badges = drawings({
  meteorite: require("../../assets/art/badge-meteorite.svg"),
  pluto: require("../../assets/art/badge-pluto.svg"),
  moon: require("../../assets/art/badge-moon.svg"),
  mercury: require("../../assets/art/badge-mercury.svg"),
  mars: require("../../assets/art/badge-mars.svg"),
  venus: require("../../assets/art/badge-venus.svg"),
  earth: require("../../assets/art/badge-earth.svg"),
  neptune: require("../../assets/art/badge-neptune.svg"),
  uranus: require("../../assets/art/badge-uranus.svg"),
  saturn: require("../../assets/art/badge-saturn.svg"),
  jupiter: require("../../assets/art/badge-jupiter.svg"),
  sun: require("../../assets/art/badge-sun.svg"),
  blackHole: require("../../assets/art/badge-blackHole.svg"),
});

/** Pictures that data names: level badges, topics and covers of word books. */
const pictures = Object.entries({
  ...badges,
  businessFinance: scenes.job,
  education: scenes.books,
  entertainment: scenes.stage,
  artCulture: scenes.rain,
  travelEvents: scenes.plane,
  kidsMovies: scenes.whale,
  englishSkills: scenes.talk,
  musicVideos: scenes.vinyl,
  health: scenes.plant,
  movies: scenes.train,
  nature: scenes.hills,
  newsPolitics: scenes.city,
  scienceTechnology: scenes.saturn,
  sports: scenes.map,
  testPreparation: scenes.exam,
  tvShows: scenes.television,
  foodDrink: scenes.noodles,
  inspiration: scenes.hills,
  "tv-series": scenes.train,
  default_wordbook: scenes.notebook,
  default_cover: scenes.cafe,
  cover1: scenes.balloon,
  cover2: scenes.lanterns,
  cover3: scenes.bicycle,
  cover4: scenes.tea,
  cover5: scenes.lighthouse,
}).map(([id, img]) => ({ _id: id.toLowerCase(), img }));

/** The picture that data names, whatever its capitals; an empty text when there is none. */
export function getImage(id: string): Drawing | "" {
  // Only the ends are trimmed: " TV-Series " finds "tv-series", but "tv series" finds nothing and
  // gives "".
  const wanted = id.trim().toLowerCase();
  return pictures.find(({ _id }) => _id === wanted)?.img ?? "";
}
