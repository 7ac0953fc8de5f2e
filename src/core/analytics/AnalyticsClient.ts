import { device } from "@/platform/device";
import { lifecycle } from "@/platform/lifecycle";
import { random } from "@/platform/random";
import { httpClient } from "../request/httpClient";

export type EventData = Readonly<Record<string, string | number | boolean | readonly string[] | undefined>>;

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

const FLUSH_INTERVAL = 60_000;
const MAX_WAITING = 500;

/**
 * Collects events and sends them in batches. Until it is told whether it may, they wait in memory; once it may
 * not, they are dropped.
 */
export class AnalyticsClient {
  private waiting: AnalyticsRecord[] = [];
  private timer?: ReturnType<typeof setTimeout>;
  private isEnabled: boolean | undefined;
  private isListening = false;

  constructor(private readonly settings: Settings) {}

  track(event: string, properties: EventData = {}): void {
    this.add({ type: "track", event, properties });
  }

  identify(userId: string, traits: EventData = {}): void {
    this.add({ type: "identify", userId, traits });
  }

  /** Undefined while it is not known who is learning, or what they have chosen. */
  setCollectionEnabled(isEnabled: boolean | undefined): void {
    // What a learner has allowed leaves with them, and is not left to the next one's choice.
    if (isEnabled === undefined) void this.flush();
    this.isEnabled = isEnabled;
    if (isEnabled === false) this.waiting = [];
    else if (this.waiting.length > 0) this.flushLater();
  }

  /** Sends what may be sent, and drops the rest: nobody else can allow it for the learner who leaves. */
  endSession(): void {
    void this.flush();
    this.waiting = [];
  }

  /** What cannot be sent waits for the next time. */
  async flush(): Promise<void> {
    clearTimeout(this.timer);
    this.timer = undefined;
    const { url, writeKey } = this.settings;
    if (!this.isEnabled || this.waiting.length === 0 || !url) return;
    const batch = this.waiting.splice(0);
    try {
      const anonymousId = await device.getInstallationId();
      const records = batch.map((record) => ({ ...record, anonymousId }));
      await httpClient.request({ method: "post", url, data: { writeKey, batch: records } });
    } catch {
      if (!this.isEnabled) return;
      this.waiting = [...batch, ...this.waiting].slice(-MAX_WAITING);
    }
  }

  private flushLater(): void {
    this.timer ??= setTimeout(() => this.flush(), FLUSH_INTERVAL);
  }

  private add(record: Pick<AnalyticsRecord, "type"> & Partial<AnalyticsRecord>): void {
    const { url, writeKey } = this.settings;
    if (!url || !writeKey || this.isEnabled === false) return;
    this.waiting.push({ messageId: random.uuid(), timestamp: new Date().toISOString(), ...record });
    this.waiting = this.waiting.slice(-MAX_WAITING);
    this.flushLater();
    if (this.isListening) return;
    this.isListening = true;
    // An app in the background may be ended at any moment.
    lifecycle.subscribe((state) => {
      if (state === "background") this.flush();
    });
  }
}
