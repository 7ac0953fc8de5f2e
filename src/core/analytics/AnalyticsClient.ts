import { device } from "@/platform/device";
import { lifecycle } from "@/platform/lifecycle";
import { random } from "@/platform/random";
import { KeyStorage } from "../names/KeyStorage";
import { isRefused } from "../request/getStatus";
import { httpClient } from "../request/httpClient";
import { KeyValueStorage } from "../storage/KeyValueStorage";
import type { Collector } from "./Collector";

export type EventData = Readonly<Record<string, string | number | boolean | readonly string[] | undefined>>;

interface Settings {
  /** Where batches go. Without an address or a key nothing is collected. */
  url: string | undefined;
  writeKey: string;
}

interface AnalyticsRecord {
  type: "track" | "identify" | "screen";
  messageId: string;
  timestamp: string;
  event?: string;
  /** Of a screen. */
  name?: string;
  properties?: EventData;
  userId?: string;
  traits?: EventData;
}

type RecordContent = Omit<AnalyticsRecord, "messageId" | "timestamp">;

const stamp = (content: RecordContent): AnalyticsRecord => ({
  messageId: random.uuid(),
  timestamp: new Date().toISOString(),
  ...content,
});

const FLUSH_INTERVAL = 60_000;
const MAX_WAITING = 500;

/**
 * Collects events and sends them in batches. Until it is told whether it may, they wait in memory; once it may
 * not, they are dropped. What it has tried to send stays on the device until the server has it.
 */
export class AnalyticsClient implements Collector {
  private waiting: AnalyticsRecord[] = [];
  private readonly unanswered = new Set<AnalyticsRecord>();
  private timer?: ReturnType<typeof setTimeout>;
  private isEnabled: boolean | undefined;
  /** Kept apart, so that it is not dropped while the learner has yet to agree. */
  private opening?: AnalyticsRecord;

  constructor(private readonly settings: Settings) {}

  /** Once per run: from here on the client notes by itself how the app is opened and left. */
  setUp(): void {
    if (!this.hasService) return;
    this.opening = stamp({ type: "track", event: "kest_app_open", properties: {} });
    void this.restore();
    lifecycle.subscribe((state) => {
      this.track(state === "background" ? "app_backgrounded" : "app_foregrounded");
      // An app in the background may be ended at any moment.
      if (state === "background") void this.flush();
    });
  }

  /** Without what follows the path, which can hold a token. */
  link(address: string): void {
    if (device.platform === "ios") this.track("app_link_opened", { url: address.split(/[?#]/, 1)[0] });
  }

  screen(name: string): void {
    this.add({ type: "screen", name });
  }

  track(event: string, properties: EventData = {}): void {
    this.add({ type: "track", event, properties });
  }

  identify(userId: string, traits: EventData = {}): void {
    this.add({ type: "identify", userId, traits });
  }

  setCollectionEnabled(isEnabled: boolean | undefined): void {
    // What a learner has allowed leaves with them, and is not left to the next one's choice.
    if (isEnabled === undefined) void this.flush();
    this.isEnabled = isEnabled;
    if (isEnabled === false) this.dropAll();
    if (isEnabled && this.opening) {
      this.waiting.unshift(this.opening);
      this.opening = undefined;
      void this.flush();
    } else this.flushLater();
  }

  /** Sends what may be sent, and drops the rest: nobody else can allow it for the learner who leaves. */
  endSession(): void {
    void this.flush();
    this.dropAll();
  }

  /** What cannot be sent waits for the next time. */
  async flush(): Promise<void> {
    clearTimeout(this.timer);
    this.timer = undefined;
    const { url, writeKey } = this.settings;
    if (!this.isEnabled || this.waiting.length === 0 || !url) return;
    const batch = this.waiting.splice(0);
    for (const record of batch) this.unanswered.add(record);
    this.store();
    try {
      const anonymousId = await device.getInstallationId();
      const records = batch.map((record) => ({ ...record, anonymousId }));
      await httpClient.request({ method: "post", url, data: { writeKey, batch: records } });
    } catch (failure) {
      // What the server will never take must not stand in the way of later events.
      if (!isRefused(failure)) this.putBack(batch.filter((record) => this.unanswered.has(record)));
    }
    for (const record of batch) this.unanswered.delete(record);
    this.store();
  }

  /** The run may end before the answer comes. The server knows a record that comes twice by its id. */
  private store(): void {
    const unsent = this.isEnabled ? [...this.unanswered, ...this.waiting] : [];
    void KeyValueStorage.saveObj(KeyStorage.UNSENT_EVENTS, unsent);
  }

  private async restore(): Promise<void> {
    const stored = await KeyValueStorage.getObject(KeyStorage.UNSENT_EVENTS).catch(() => undefined);
    if (Array.isArray(stored) && this.isEnabled !== false) this.putBack(stored);
  }

  private putBack(records: AnalyticsRecord[]): void {
    this.waiting = [...records, ...this.waiting].slice(-MAX_WAITING);
    this.flushLater();
  }

  private dropAll(): void {
    this.waiting = [];
    this.unanswered.clear();
    this.store();
  }

  private get hasService(): boolean {
    return Boolean(this.settings.url && this.settings.writeKey);
  }

  private flushLater(): void {
    if (this.isEnabled && this.waiting.length > 0)
      this.timer ??= setTimeout(() => this.flush(), FLUSH_INTERVAL);
  }

  private add(content: RecordContent): void {
    if (!this.hasService || this.isEnabled === false) return;
    this.waiting = [...this.waiting, stamp(content)].slice(-MAX_WAITING);
    this.flushLater();
  }
}
