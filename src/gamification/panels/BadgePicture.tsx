/*
 * Looks up the image by the badge's key, and renders nothing when there is none for it.
 */
import type { LevelBadge } from "@/core/tables/badges";
import { getImage } from "@/core/theme/getImage";
import { Picture } from "@/core/theme/Picture";

/** The planet of a level badge. */
export function BadgePicture({ badge, size }: { badge: LevelBadge; size: number }) {
  const source = getImage(badge.key);
  return source ? <Picture source={source} width={size} /> : null;
}
