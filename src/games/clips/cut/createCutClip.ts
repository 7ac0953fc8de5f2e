/*
 * Builds the record of a clip from a video, a range of its lines and a typed title, which gives
 * way to the first line's text when it is blank.
 */
import { random } from "@/platform/random";
import { formatDialogLines } from "@/state/video/formatDialogLines";
import type { VideoRecord } from "@/state/video/VideoRecord";
import type { CutClip } from "@/video/clip-book/CutClip";
import type { LineRange } from "./cutRange";

/** What is stored of a clip. */
export function createCutClip(video: VideoRecord, range: LineRange, title: string) {
  const { _id, startSec, backdrop, image, dialogLines, duration } = video;
  // Formatted in the same way as in the screen's model, since the indexes of the range only fit
  // that list.
  const lines = formatDialogLines(dialogLines);
  const [first, last] = [lines[range.start], lines[range.end]];
  // A cueStart of 95400 with startSec 90 gives 95 - 90 = 5.
  const toSeconds = (time = 0) => Math.round(time / 1000) - (startSec ?? 0);
  const startTime = toSeconds(first?.cueStart);
  const endTime = toSeconds(last?.cueEnd);
  return {
    _id: random.uuid(),
    videoId: _id,
    title: title.trim() || first?.transcript || video.title || "",
    clipStart: startTime,
    clipEnd: endTime,
    startTime,
    endTime,
    duration: endTime - startTime || (duration ?? 0),
    firstLine: first?.transcript ?? "",
    startSubIndex: range.start,
    endSubIndex: range.end,
    image: backdrop || image || "",
    isCutClip: range.start > 0 || range.end < lines.length - 1,
  } satisfies CutClip & Record<string, unknown>;
}
