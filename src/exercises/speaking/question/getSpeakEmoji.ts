import { tovi } from "@/core/theme/Images";
import type { PictureSource } from "@/core/theme/PictureSource";

const { joy, happy, listening, studying, look, reading, sad, sleep, wink, surprised } = tovi;

/** In the order of the notes' icon types. */
const emoji = [joy, happy, listening, studying, look, reading, sad, sleep, wink, surprised];

/** The picture of a note by its icon type, as "iconType2". */
export const getSpeakEmoji = (iconType: string): PictureSource | undefined =>
  iconType ? (emoji[Number(/^iconType(\d+)$/.exec(iconType)?.[1]) - 1] ?? joy) : undefined;
