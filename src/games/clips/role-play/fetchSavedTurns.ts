/*
 * Looks up the audio book of a clip in the library and turns its entries into recorded turns that
 * the game can play.
 */
import { ActionType } from "@/core/actions/ActionType";
import type { EventBus } from "@/core/events/EventBus";
import type { Clip } from "@/video/clip-book/Clip";
import type { RecordedTurn } from "./ObservableRolePlayVideoGameScreen";

/** The turns of the clip's audio book; none when it has been deleted meanwhile. */
export async function fetchSavedTurns(eventBus: EventBus, clip: Clip): Promise<RecordedTurn[]> {
  const { categoryList } = await eventBus.request(ActionType.AUDIO__BOOK_ALL_FETCH, null, {
    failed: ActionType.AUDIO__BOOK_ALL_FAILED,
  });
  // A missing id equals an empty one, so a clip without `cutClipId` finds the book without an id.
  const book = categoryList.find(
    ({ videoId, id }) => videoId === clip.videoId && (id || "") === (clip.cutClipId || ""),
  );
  const turns: readonly Partial<RecordedTurn>[] = book?.pathAudioArr ?? [];
  // Incomplete entries are dropped. The cues are checked by type because a `cueStart` of 0 is
  // valid.
  return turns.flatMap(({ path, cueStart, cueEnd, currentTime = 0 }) =>
    path && typeof cueStart === "number" && typeof cueEnd === "number"
      ? { path, audioPath: "", cueStart, cueEnd, currentTime }
      : [],
  );
}
