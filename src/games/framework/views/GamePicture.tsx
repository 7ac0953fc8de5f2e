import { scenes } from "@/core/theme/Images";
import { corners } from "@/core/theme/measures";
import { Picture } from "@/core/theme/Picture";
import type { PictureSource } from "@/core/theme/PictureSource";

interface Props {
  source: PictureSource;
  /** Its width. */
  size: number;
}

/** The picture of a game: a figure that stands free, or a whole scene with rounded corners. */
export function GamePicture({ source, size }: Props) {
  if (!Object.values<PictureSource>(scenes).includes(source)) return <Picture source={source} width={size} />;
  const borderRadius = size > 100 ? corners.card : corners.thumbnail;
  return <Picture source={source} width={size} height={(size * 9) / 16} style={{ borderRadius }} />;
}
