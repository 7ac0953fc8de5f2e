import { when } from "mobx";
import { ScreenName } from "@/core/enums/ScreenName";
import type { RootStores } from "@/core/store/RootStores";
import { sleep } from "@/core/utils/sleep";
import { installation } from "@/platform/installation";
import type { ObservableScreenRegistry } from "@/ui-framework/models/ObservableScreenRegistry";

/** The first screen is still fetching what it shows. */
const HEAD_START = 3000;
const FIRST_PAUSE = 5000;
const LONGEST_PAUSE = 10 * 60_000;

/** Sees to it that the app and the learner's data are there without a connection, and stay. */
export async function keepOnDevice(
  { userStore, networkStore }: Pick<RootStores, "userStore" | "networkStore">,
  screens: ObservableScreenRegistry,
): Promise<void> {
  // Some browsers put the question to the learner, who has nothing to lose before.
  when(() => Boolean(userStore.currentUser), installation.protectData);

  await when(() => screens.screenList.some(({ screenName }) => screenName !== ScreenName.PRELOAD_SCREEN));
  await sleep(HEAD_START);
  for (let pause = FIRST_PAUSE; ; pause = Math.min(2 * pause, LONGEST_PAUSE)) {
    await when(() => networkStore.isConnected !== false);
    try {
      return await installation.complete();
    } catch {
      // A lost connection or a full device is no fault of the app, and a screen that is missing says so itself.
      await sleep(pause);
    }
  }
}
