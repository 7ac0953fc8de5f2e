import type { RootStores } from "@/core/store/RootStores";
import { convertTimeToDate } from "@/core/utils/convertTimeToDate";
import { getIdByLeftDay } from "@/core/utils/getIdByLeftDay";
import { getUtcOffset } from "../settings/timezones";
import { continueTime, readTime, writeTime } from "./learnerTime";

declare module "@/core/saga/SagaServices" {
  interface SagaServices {
    /** `LearnerClock.utcOffset` */
    getUtcOffset(): number;
  }
}

const MINUTE = 60_000;

/** Tells the learner's time, in which their learning days begin and end. */
export class LearnerClock {
  constructor(private readonly rootStore: Pick<RootStores, "learningInfoStore" | "userStore">) {}

  /** How many minutes the learner's clocks lie ahead of universal time at that moment. */
  readonly getUtcOffset = (instant: number): number =>
    getUtcOffset(this.rootStore.userStore.settings.timezone, instant);

  /**
   * The time by now, from what the service told and when: a learner who stays offline overnight learns on the next
   * day. A service that knows no zones has days in universal time. Without any known time, the device's own.
   */
  get time(): string {
    const { timeServer, timeLocal } = this.rootStore.learningInfoStore.learningState;
    const known = readTime(timeServer);
    if (!known) return writeTime(Date.now(), this.getUtcOffset(Date.now()));
    const passed = Date.now() - Date.parse(timeLocal);
    // A clock that was set back, or was never noted, tells nothing.
    if (!(passed > 0)) return timeServer;
    const instant = known.instant + passed;
    if (known.utcOffset === undefined) return writeTime(instant);
    return continueTime(timeServer, instant, this.getUtcOffset(instant));
  }

  /** The minutes from universal time with which the service is to cut the day. */
  get utcOffset(): number {
    const { timeServer } = this.rootStore.learningInfoStore.learningState;
    const { instant } = readTime(this.time) ?? { instant: Date.now() };
    return readTime(continueTime(timeServer, instant, this.getUtcOffset(instant)))?.utcOffset ?? 0;
  }

  /** Milliseconds until the learning day ends. */
  get dayLeft(): number {
    const { time } = this;
    const { instant, utcOffset } = readTime(time) ?? { instant: Date.now() };
    const tomorrow = getIdByLeftDay(convertTimeToDate(time), 1);
    const midnight = Date.parse(`${tomorrow}T00:00:00Z`);
    if (utcOffset === undefined) return midnight - instant;
    // Clocks may change before midnight, or just then: it is the first of the two moments that lies in the new day.
    const first = midnight - this.getUtcOffset(instant) * MINUTE;
    const second = midnight - this.getUtcOffset(first) * MINUTE;
    const end = [first, second]
      .sort((one, other) => one - other)
      .find((moment) => convertTimeToDate(writeTime(moment, this.getUtcOffset(moment))) >= tomorrow);
    return (end ?? first) - instant;
  }
}
