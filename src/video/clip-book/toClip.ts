/*
 * Narrows a whole video to the lines of a cut and takes its start and end from those lines, not
 * from the times stored in the cut.
 */
import { formatDialogLines } from "@/state/video/formatDialogLines";
import type { Clip } from "./Clip";
import type { CutClip } from "./CutClip";

/** What the games take of a clip that was cut from a video. */
export function toClip({ video, videoDetail, videoId, source }: Clip, cut: CutClip): Clip {
  // `endSubIndex` is inclusive, hence the 1: a cut from 2 to 4 takes `slice(2, 5)`, three lines.
  const dialogLines = formatDialogLines(videoDetail.dialogLines).slice(
    cut.startSubIndex,
    cut.endSubIndex + 1,
  );
  // Both are undefined when no line is left, and the times below are then 0. Otherwise thousandths
  // become seconds, 61500 giving 61.5.
  const [first, last] = [dialogLines[0], dialogLines.at(-1)];
  return {
    videoId,
    video,
    source,
    cutClipId: cut._id,
    videoDetail: {
      ...videoDetail,
      title: cut.title,
      duration: cut.duration,
      startSubIndex: cut.startSubIndex,
      endSubIndex: cut.endSubIndex,
      dialogLines,
      startSec: (first?.cueStart ?? 0) / 1000,
      stopSec: (last?.cueEnd ?? 0) / 1000,
    },
  };
}
