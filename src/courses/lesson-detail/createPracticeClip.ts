import { formatDialogLines } from "@/state/video/formatDialogLines";
import type { VideoRecord } from "@/state/video/VideoRecord";
import type { CutClip } from "@/video/clip-book/CutClip";

/** The whole video as a clip of the unit's own, which has the same id each time. */
export function createPracticeClip(unitId: string | number, video: VideoRecord) {
  const { _id, title, backdrop, image, duration, dialogLines } = video;
  const lines = formatDialogLines(dialogLines);
  return {
    _id: `course_${unitId}_${_id}`,
    videoId: _id,
    title: title ?? "",
    clipStart: 0,
    clipEnd: 0,
    startTime: 0,
    endTime: 0,
    duration: duration ?? 0,
    firstLine: lines[0]?.transcript ?? "",
    startSubIndex: 0,
    endSubIndex: lines.length - 1,
    image: backdrop || image || "",
    isCutClip: false,
  } satisfies CutClip & Record<string, unknown>;
}
