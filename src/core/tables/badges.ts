/*
 * Lists the level badges and finds one by its id or by experience points. Points are first turned
 * into a level, whose `levelBadge` is then looked up here as an id.
 */
import { getLevelByExp } from "./levelsExp";

export interface LevelBadge {
  id: number;
  /** Also the key of the shared text that the learner reads. */
  name: string;
  /** Also the name of the badge's picture. */
  key: string;
}

export const badges: readonly LevelBadge[] = [
  { id: 1, name: "Meteorite", key: "meteorite" },
  { id: 2, name: "Pluto", key: "pluto" },
  { id: 3, name: "Moon", key: "moon" },
  { id: 4, name: "Mercury", key: "mercury" },
  { id: 5, name: "Mars", key: "mars" },
  { id: 6, name: "Venus", key: "venus" },
  { id: 7, name: "Earth", key: "earth" },
  { id: 8, name: "Neptune", key: "neptune" },
  { id: 9, name: "Uranus", key: "uranus" },
  { id: 10, name: "Saturn", key: "saturn" },
  { id: 11, name: "Jupiter", key: "jupiter" },
  { id: 12, name: "Sun", key: "sun" },
  { id: 13, name: "BlackHole", key: "blackHole" },
];

/**
 * An id that is not in the list gives the second entry, so 0 and 14 both give Pluto and callers
 * need no check for undefined.
 */
export const getBadgeById = (id: number): LevelBadge =>
  badges.find((badge) => badge.id === id) ?? (badges[1] as LevelBadge);

export const getBadgeByExp = (exp: number): LevelBadge => getBadgeById(getLevelByExp(exp).levelBadge);
