import { device } from "@/platform/device";
import { lifecycle } from "@/platform/lifecycle";
import { random } from "@/platform/random";
import { httpClient } from "../request/httpClient";
import { KeyValueStorage } from "../storage/KeyValueStorage";

export type EventData = Readonly<Record<string, string | number | boolean | undefined>>;

interface Settings {
  /** Where batches go. Without an address or a key nothing is collected. */
  url: string | undefined;
  writeKey: string;
}

interface AnalyticsRecord {
  type: "track" | "identify";
  messageId: string;
  timestamp: string;
  event?: string;
  properties?: EventData;
  userId?: string;
  traits?: EventData;
}

const OPT_OUT_KEY = "analyticsOptOut";
const FLUSH_INTERVAL = 60_000;
const MAX_WAITING = 500;

/** Collects events and sends them in batches. After an opt-out, which outlives the run, it drops them. */
export class AnalyticsClient {
  private waiting: AnalyticsRecord[] = [];
  private timer?: ReturnType<typeof setTimeout>;
  private isOptedOut?: Promise<boolean>;
  private isListening = false;

  constructor(private readonly settings: Settings) {}

  track(event: string, properties: EventData = {}): void {
    this.add({ type: "track", event, properties });
  }

  identify(userId: string, traits: EventData = {}): void {
    this.add({ type: "identify", userId, traits });
  }

  async setCollectionEnabled(isEnabled: boolean): Promise<void> {
    this.isOptedOut = Promise.resolve(!isEnabled);
    if (isEnabled) {
      await KeyValueStorage.delete(OPT_OUT_KEY);
    } else {
      this.waiting = [];
      await KeyValueStorage.saveString(OPT_OUT_KEY, "true");
    }
  }

  /** What cannot be sent waits for the next time. */
  async flush(): Promise<void> {
    clearTimeout(this.timer);
    this.timer = undefined;
    const { url, writeKey } = this.settings;
    this.isOptedOut ??= KeyValueStorage.getString(OPT_OUT_KEY).then(Boolean);
    const isOptedOut = await this.isOptedOut.catch(() => true);
    const batch = this.waiting.splice(0);
    if (isOptedOut || batch.length === 0 || !url) return;
    try {
      const anonymousId = await device.getInstallationId();
      const records = batch.map((record) => ({ ...record, anonymousId }));
      await httpClient.request({ method: "post", url, data: { writeKey, batch: records } });
    } catch {
      if (await this.isOptedOut) return;
      this.waiting = [...batch, ...this.waiting].slice(-MAX_WAITING);
    }
  }

  private add(record: Pick<AnalyticsRecord, "type"> & Partial<AnalyticsRecord>): void {
    const { url, writeKey } = this.settings;
    if (!url || !writeKey) return;
    this.waiting.push({ messageId: random.uuid(), timestamp: new Date().toISOString(), ...record });
    this.timer ??= setTimeout(() => this.flush(), FLUSH_INTERVAL);
    if (this.isListening) return;
    this.isListening = true;
    // An app in the background may be ended at any moment.
    lifecycle.subscribe((state) => {
      if (state === "background") this.flush();
    });
  }
}
