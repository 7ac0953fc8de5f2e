import { config } from "@/core/config/config";
import type { ObservableUserStore } from "../user/ObservableUserStore";

export class TimezoneSettingDelegate {
  constructor(private readonly userStore: ObservableUserStore) {}

  /** Hours from UTC and the name of the zone, as "7:UTC+07:00 Hanoi"; empty while the device's own holds. */
  getCurrentSettings(): string {
    return this.userStore.currentUser?.timezone ?? config.user.defaultTimezone;
  }

  /** In hours; nothing while the device's own zone holds. */
  getUtcOffset(): number | undefined {
    const offset = Number.parseFloat(this.getCurrentSettings());
    return Number.isNaN(offset) ? undefined : offset;
  }

  getTimezoneDisplay(): string {
    return this.getCurrentSettings().replace(/^[^:]*:/, "");
  }
}
