import { config } from "@/core/config/config";
import type { ObservableUserStore } from "../user/ObservableUserStore";

/** Neither hours nor a name. An empty text would be refused, and the zone before it come back. */
export const DEVICE_ZONE = ":";

export class TimezoneSettingDelegate {
  constructor(private readonly userStore: ObservableUserStore) {}

  /** Hours from UTC and the name of the zone, as "7:UTC+07:00 Hanoi", or `DEVICE_ZONE`. */
  getCurrentSettings(): string {
    return this.userStore.currentUser?.timezone || config.user.defaultTimezone || DEVICE_ZONE;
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
