import { KeyStorage } from "@/core/names/KeyStorage";
import { KeyValueStorage } from "@/core/storage/KeyValueStorage";
import { createTurns } from "@/core/utils/createTurns";
import { reportFailure } from "@/core/utils/reportFailure";

interface AdEvent {
  event: "loaded" | "failed" | "closed";
  errorCode?: string;
}

const MAX_EVENTS = 20;

/** What happened to the last ads, kept on the device for whoever looks into a complaint. */
export class LogAd {
  private readonly logArr: (AdEvent & { date: string })[] = [];
  private readonly inTurn = createTurns();

  logEvent(record: AdEvent): void {
    this.logArr.push({ ...record, date: new Date().toISOString() });
  }

  /** Nobody has to wait for it. Events stay pending while the saved ones cannot be read. */
  saveEvent(): Promise<void> {
    return this.inTurn(async () => {
      const saved = await KeyValueStorage.getObject(KeyStorage.KEY_LOG_AD);
      const events = [...(Array.isArray(saved) ? saved : []), ...this.logArr.splice(0)];
      await KeyValueStorage.saveObj(KeyStorage.KEY_LOG_AD, events.slice(-MAX_EVENTS));
    }).catch((failure) => reportFailure(failure, "The log of ads"));
  }
}
