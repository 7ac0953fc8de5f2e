/*
 * Narrows a clip to the lines of its cut, with the title and the playing times to match.
 */
import { formatDialogLines } from "@/state/video/formatDialogLines";
import type { Clip } from "../frame/ClipGameParams";
import type { CutClip } from "./CutClip";

/** What the games take of a clip that was cut from a video. */
export function toClip({ video, videoDetail, videoId, source }: Clip, cut: CutClip): Clip {
  // `endSubIndex` is inclusive, hence the 1: from 2 to 4 keeps three lines. The indexes count
  // formatted lines.
  const dialogLines = formatDialogLines(videoDetail.dialogLines).slice(
    cut.startSubIndex,
    cut.endSubIndex + 1,
  );
  // With no lines both are undefined and both times become 0.
  const [first, last] = [dialogLines[0], dialogLines.at(-1)];
  return {
    videoId,
    video,
    source,
    cutClipId: cut._id,
    videoDetail: {
      ...videoDetail,
      title: cut.title,
      dialogLines,
      startSec: (first?.cueStart ?? 0) / 1000,
      stopSec: (last?.cueEnd ?? 0) / 1000,
    },
  };
}
