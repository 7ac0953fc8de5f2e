/*
 * Holds the answers of a profile form and derives from them whether the form is complete. The
 * constructor fills the fields from the user, if there is one, and the checks are computed from
 * those observable fields, so they follow each edit.
 */
import { computed, observable } from "mobx";
import { get } from "@/core/config/remoteSettings";
import type { ObservableUser } from "@/state/user/ObservableUser";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";

const OLDEST = 1900;
const DEFAULT_YEAR = "2000";

export class ObservableCompleteProfileScreen extends ObservableScreen {
  @observable accessor displayName: string;
  @observable accessor birthYear: string;
  /** What the learner learns for. */
  @observable accessor typeLearning: string;
  @observable accessor isSaving = false;

  constructor(user: ObservableUser | undefined) {
    super();
    this.displayName = user?.displayName ?? "";
    // With `||`, a year of 0 falls through to the setting and then to 2000, where `??` would keep
    // it.
    this.birthYear = String(user?.userBirthYear || get("defaultAgeProfile") || DEFAULT_YEAR);
    this.typeLearning = user?.userTypeLearning ?? "";
  }

  @computed get isYearRight(): boolean {
    const year = Number(this.birthYear);
    // The pattern refuses what `Number` would let through: "1990.0" becomes 1990 and lies in the
    // range, but isn't four digits.
    return /^\d{4}$/.test(this.birthYear) && year >= OLDEST && year <= new Date().getFullYear();
  }

  @computed get isComplete(): boolean {
    return this.displayName.trim() !== "" && this.isYearRight && this.typeLearning !== "";
  }
}
