/*
 * Turns a saved term into a cut, fetches the clip for it and pushes the progress game screen with
 * the result. A failed fetch ends in a snack bar. The function returns before the fetch is done,
 * so its caller hears of neither outcome.
 */
import { toFailure } from "@/core/actions/toFailure";
import { ProgressGameType } from "@/core/enums/ProgressGameType";
import { ScreenName } from "@/core/enums/ScreenName";
import type { EventBus } from "@/core/events/EventBus";
import type { SavedTerm } from "@/state/terms/SavedTerm";
import { convertVocabularyToCutClip } from "@/state/video/convertVocabularyToCutClip";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import { getFailureMessage } from "@/ui-framework/delegates/getFailureMessage";
import { showSnackBar } from "@/ui-framework/messages/messages";
import type { VideoStores } from "@/video/catalogue/VideoDetailDelegate";
import { fetchClip } from "@/video/clip-book/fetchClip";

/** Opens the games of a clip out of its book. */
export function openClip(
  term: SavedTerm,
  eventBus: EventBus,
  navigatorDelegate: Pick<NavigatorDelegate, "push">,
  stores: VideoStores,
): void {
  const cut = convertVocabularyToCutClip(term);
  // Both handlers sit in one `then`, so the second hears of a failed fetch but not of an error
  // thrown while pushing the screen.
  fetchClip(eventBus, stores, cut, cut).then(
    (clip) =>
      navigatorDelegate.push(ScreenName.PROGRESS_GAME_SCREEN, {
        ...clip,
        type: ProgressGameType.LISTEN,
        isCut: true,
      }),
    (caught) => showSnackBar({ text: getFailureMessage(toFailure(caught)) }),
  );
}
