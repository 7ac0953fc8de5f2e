import { Platform } from "@/core/config/Platform";
import { get } from "@/core/config/remoteSettings";
import { reportFailure } from "@/core/utils/reportFailure";
import { lifecycle } from "@/platform/lifecycle";
import { updates } from "@/platform/updates";
import { developerMode } from "@/state/settings/developerMode";

/** The channel that this device takes its updates from: in developer mode, those that are still being tried out. */
async function getKeyCodePush(): Promise<string> {
  const mode = (await developerMode.isOn()) ? "dev" : "pro";
  return get(`${mode}KeyCodePush${Platform.isIos ? "Ios" : "Android"}`);
}

/** Who was away this long is no longer in the middle of something. */
const TIME_AWAY = 300_000;
/** The app starts as it is when the answer takes longer. */
const CHECK_LIMIT = 3000;

/** Brings newer versions of the app's code. Its silent work goes on for as long as the app runs. */
export class UpdateDelegate {
  private stopWatching?: () => void;
  private isFetching = false;
  private isDownloaded = false;
  private leftAt: number | undefined;

  /** Whether there is an update to offer the learner. The remote settings must have been restored. */
  async checkCodePush(): Promise<boolean> {
    if (get((await developerMode.isOn()) ? "silent_update_dev" : "silent_update")) {
      this.updateSilently();
      return false;
    }
    return new Promise((resolve) => {
      const timer = setTimeout(resolve, CHECK_LIMIT, false);
      void this.check().then((hasUpdate) => {
        clearTimeout(timer);
        resolve(hasUpdate);
      });
    });
  }

  /** Looks now and at each return to the app. What was downloaded runs after a long absence, or the next start. */
  updateSilently(): void {
    this.stopWatching ??= lifecycle.subscribe((state) => {
      if (state === "background") this.leftAt ??= Date.now();
      else this.onReturn();
    });
    void this.fetch();
  }

  private onReturn(): void {
    const wasAway = this.leftAt !== undefined && Date.now() - this.leftAt >= TIME_AWAY;
    this.leftAt = undefined;
    if (this.isDownloaded && wasAway) updates.restart().catch((failure) => reportFailure(failure, "Update"));
    else void this.fetch();
  }

  private async fetch(): Promise<void> {
    if (this.isFetching || this.isDownloaded) return;
    this.isFetching = true;
    try {
      if (!(await this.check())) return;
      await updates.download(() => {});
      this.isDownloaded = true;
    } catch (failure) {
      reportFailure(failure, "Update");
    } finally {
      this.isFetching = false;
    }
  }

  /** A check that fails, as it does without a network, has found nothing. */
  private async check(): Promise<boolean> {
    return updates.check(await getKeyCodePush()).catch(() => false);
  }
}
