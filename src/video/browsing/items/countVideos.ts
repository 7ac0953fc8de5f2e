/*
 * Puts a count before its noun, singular for 1 only.
 */
import { strings } from "@/core/strings/strings";

export const countVideos = (count: number): string =>
  `${count} ${count === 1 ? strings.video : strings.videos}`;
