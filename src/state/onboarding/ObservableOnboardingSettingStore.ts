import { action, observable, observableRef } from "mobx";
import type { ScreenName } from "@/core/enums/ScreenName";
import { ObservableStore } from "@/core/store/ObservableStore";

/** What a new learner answered to the first questions. */
export interface OnboardingSetting {
  /** The language to learn. */
  languageCode?: string;
  /** The learner's own language. */
  translationCode?: string;
  translationCodeToTracking?: string;
  /** The alias of a level. */
  level?: string;
  /** The daily goal, by its place in the table. */
  goalId?: number;
  typeLearning?: string;
  reminded?: string;
  /** The learner was asked, and wants no reminder. */
  refusesReminder?: boolean;
  /** The feed with which the learner's plan begins. */
  firstMaterial?: ScreenName;
  phone?: string;
  [answer: string]: unknown;
}

export class ObservableOnboardingSettingStore extends ObservableStore {
  @observableRef accessor onboardingSetting: Readonly<OnboardingSetting> | undefined;
  /** When it was answered, in ISO 8601. */
  @observable accessor onboardingSettingTime: string | undefined;
  @observable accessor type: "signup" | "login" = "signup";
  /** Who was made for these answers, while there is no word book yet. */
  guestId: string | undefined;

  @action override reset(): void {
    this.onboardingSetting = undefined;
    this.onboardingSettingTime = undefined;
    this.type = "signup";
    this.guestId = undefined;
  }
}
