import { device } from "@/platform/device";
import { lifecycle } from "@/platform/lifecycle";
import { random } from "@/platform/random";
import { storage } from "@/platform/storage";
import { updates } from "@/platform/updates";
import type { Collector } from "../analytics/Collector";
import { KeyStorage } from "../names/KeyStorage";
import { appNetwork } from "../request/appNetwork";
import { isRefused } from "../request/getStatus";
import { httpClient } from "../request/httpClient";
import { createTurns } from "../utils/createTurns";
import { redact } from "../utils/redact";

const MAX_LENGTH = 8000;
const EMAIL = /[\w.+-]{1,64}@[\w-]+(\.[\w-]+)+/g;
/** Ids of learners and installations, which also stand in the names of files and stored values. */
const ID = /[\da-f]{8}(-[\da-f]{4}){3}-[\da-f]{12}|(?<![\da-f])[\da-f]{24}(?![\da-f])/gi;

const clean = (text: string) =>
  redact(text.slice(0, MAX_LENGTH)).replace(EMAIL, "[removed]").replace(ID, "[removed]");

/** What went wrong and where, without anything that tells who met it. */
function describeFailure(failure: unknown, place: string) {
  const isError = failure instanceof Error;
  const isRecord = !isError && typeof failure === "object";
  return {
    message: clean(isRecord ? JSON.stringify(redact(failure), skipRepeats()) : String(failure)),
    stack: clean((isError && failure.stack) || ""),
    place: clean(place),
  };
}

/** What is thrown may contain itself. */
function skipRepeats() {
  const seen = new Set<unknown>();
  return (_: string, value: unknown) => {
    if (typeof value !== "object" || value === null) return value;
    if (seen.has(value)) return undefined;
    seen.add(value);
    return value;
  };
}

interface Settings {
  /** Without it nothing is collected. */
  url: string | undefined;
  updatesTag: string | undefined;
  /** The least time between two sendings, in milliseconds: what fails in a row goes out together. */
  interval: number;
}

export interface CrashReport extends ReturnType<typeof describeFailure> {
  /** Of this report alone: the server knows it again when its answer was lost. */
  id: string;
  time: string;
  system: string;
  version: string;
  /** How often it has happened, from its time on. */
  count: number;
  /** Whose source map translates the stack. */
  build: string | undefined;
}

interface Outbox {
  /** Kept with the reports, because a run that fails at its start never learns it. */
  isEnabled?: boolean;
  reports: CrashReport[];
  /** Begun and not yet told: they say how rare the failures are. */
  sessions: number;
}

const MAX_REPORTS = 50;
const SESSION_INTERVAL = 10_000;
const EMPTY: Outbox = { reports: [], sessions: 0 };

/**
 * Stores failures, and sends them once the learner allows it. It needs nothing of the app to have started, and keeps
 * its own failures to itself: reporting them would have no end.
 */
export class CrashReportClient implements Collector {
  private readonly inStorageTurn = createTurns();
  private readonly inSendingTurn = createTurns();

  /** Runs until the next sending may begin. */
  private pause?: ReturnType<typeof setTimeout>;
  /** Something was added while the pause ran. */
  private hasMore = false;

  constructor(private readonly settings: Settings) {}

  /** Once per run. Also sends what the last run has left. */
  start(): void {
    if (!this.settings.url) return;
    this.beginSession();
    let leftAt: number | undefined;
    lifecycle.subscribe((state) => {
      if (state === "background") leftAt = Date.now();
      else if (leftAt !== undefined && Date.now() - leftAt > SESSION_INTERVAL) this.beginSession();
    });
    appNetwork.subscribe(({ isConnected }) => {
      if (isConnected) this.send();
    });
  }

  /** Resolves when the report is on the device. */
  async report(failure: unknown, place: string): Promise<void> {
    const report: CrashReport = {
      ...describeFailure(failure, place),
      id: random.uuid(),
      time: new Date().toISOString(),
      system: `${device.system} ${device.systemVersion}`.trim(),
      version: this.version,
      build: device.buildNumber,
      count: 1,
    };
    await this.collect(({ reports }) => ({
      reports: reports.some((known) => isSame(known, report))
        ? reports.map((known) => (isSame(known, report) ? { ...known, count: known.count + 1 } : known))
        : [...reports, report].slice(-MAX_REPORTS),
    }));
  }

  setCollectionEnabled(isEnabled: boolean | undefined): void {
    void this.change((outbox) => ({ ...(isEnabled === false ? EMPTY : outbox), isEnabled }));
    if (isEnabled) this.send();
  }

  endSession(): void {
    void this.change(() => EMPTY);
  }

  private get version(): string {
    const label = updates.labelLastUpdate;
    return label ? `${device.appVersion}-${this.settings.updatesTag}:${label}` : device.appVersion;
  }

  private beginSession(): void {
    void this.collect(({ sessions }) => ({ sessions: sessions + 1 }));
  }

  private async collect(add: (outbox: Outbox) => Partial<Outbox>): Promise<void> {
    await this.change((outbox) => (outbox.isEnabled === false ? outbox : { ...outbox, ...add(outbox) }));
    this.send();
  }

  /** What cannot be sent stays for the next report, connection or start. */
  private send(): void {
    const { url, interval } = this.settings;
    if (!url) return;
    this.hasMore = this.pause !== undefined;
    if (this.hasMore) return;
    if (interval > 0)
      this.pause = setTimeout(() => {
        this.pause = undefined;
        if (this.hasMore) this.send();
      }, interval);
    this.inSendingTurn(async () => {
      if (!(await appNetwork.getState()).isConnected) return;
      const { isEnabled, reports, sessions } = await this.inStorageTurn(readOutbox);
      if (!isEnabled || (reports.length === 0 && sessions === 0)) return;
      try {
        await httpClient.request({ method: "post", url, data: { version: this.version, sessions, reports } });
      } catch (failure) {
        // What the server will never take must not stand in the way of later reports.
        if (!isRefused(failure)) return;
      }
      await this.change((outbox) => ({
        ...outbox,
        reports: outbox.reports.flatMap((report) => {
          const sent = reports.find(({ id }) => id === report.id);
          if (!sent) return report;
          // It happened again meanwhile.
          const count = report.count - sent.count;
          return count > 0 ? { ...report, id: random.uuid(), count } : [];
        }),
        sessions: Math.max(0, outbox.sessions - sessions),
      }));
    }).catch(() => {});
  }

  private async change(update: (outbox: Outbox) => Outbox): Promise<void> {
    if (!this.settings.url) return;
    await this.inStorageTurn(async () =>
      storage.setItem(KeyStorage.CRASH_REPORTS, JSON.stringify(update(await readOutbox()))),
    ).catch(() => {});
  }
}

const isSame = (one: CrashReport, other: CrashReport) =>
  one.message === other.message &&
  one.place === other.place &&
  one.stack === other.stack &&
  one.version === other.version;

async function readOutbox(): Promise<Outbox> {
  const text = await storage.getItem(KeyStorage.CRASH_REPORTS);
  try {
    return { ...EMPTY, ...JSON.parse(text ?? "{}") };
  } catch {
    return EMPTY;
  }
}
