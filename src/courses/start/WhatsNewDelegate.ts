import { getNativeUpdate } from "@/core/config/getNativeUpdate";
import { get } from "@/core/config/remoteSettings";
import { ScreenName } from "@/core/enums/ScreenName";
import { KeyValueStorage } from "@/core/storage/KeyValueStorage";
import { sleep } from "@/core/utils/sleep";
import { Navigation } from "@/platform/navigation";
import type { ScreenTools } from "@/ui-framework/containers/OpenScreen";

const SEEN = "keyWhatNewd1213111_";
const NEW_USER_TIME = 60_000;
/** Lets the tabs settle first. */
const DELAY = 1000;

/** Tells learners who know the app already what a new version has brought. */
export class WhatsNewDelegate {
  constructor(private readonly screen: Pick<ScreenTools, "navigatorDelegate" | "rootStore">) {}

  /** Shows it once for each version. */
  checkUpdateNative = async (): Promise<void> => {
    const { userStore } = this.screen.rootStore;
    if (!userStore.currentUser || !get("whatsNew").isShow) return;
    const { isCanUpdate, newVersion } = getNativeUpdate();
    // Who still runs an older version does not have the news yet.
    if (!newVersion || isCanUpdate || (await KeyValueStorage.getString(SEEN + newVersion))) return;
    await sleep(DELAY);
    if (!userStore.currentUser) return;
    if (!this.checkIsNewUser()) {
      // It can wait for the next start, and a lesson or other news can't.
      if (Navigation.depth > 0) return;
      this.showWhatsNew();
    }
    await KeyValueStorage.saveString(SEEN + newVersion, "true");
  };

  /** To somebody who has just signed up, everything is new. */
  checkIsNewUser(): boolean {
    const createdAt = this.screen.rootStore.userStore.currentUser?.createdAt;
    return Boolean(createdAt) && Date.now() - Number(createdAt) <= NEW_USER_TIME;
  }

  showWhatsNew(): void {
    this.screen.navigatorDelegate.showLightBox(ScreenName.WHATS_NEW_SCREEN, {});
  }
}
