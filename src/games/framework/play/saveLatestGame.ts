import type { ScreenName } from "@/core/enums/ScreenName";
import { KeyStorage } from "@/core/names/KeyStorage";
import { KeyValueStorage } from "@/core/storage/KeyValueStorage";
import { reportFailure } from "@/core/utils/reportFailure";

/** The Practice tab offers the game that was played last. */
export function saveLatestGame(screenName: ScreenName): void {
  KeyValueStorage.saveString(KeyStorage.KEY_LATEST_GAME, screenName).catch((failure) =>
    reportFailure(failure, "storage of the last game"),
  );
}
