import { KeyValueStorage } from "@/core/storage/KeyValueStorage";
import type { OnboardingSetting } from "@/state/onboarding/ObservableOnboardingSettingStore";

const getKey = (userId: string) => `firstChoices_${userId}`;

/** What a new account has chosen before its first word book is made: an app that is closed meanwhile asks for nothing twice. */
export const firstChoices = {
  get: (userId: string) => KeyValueStorage.getObject<OnboardingSetting>(getKey(userId)),
  keep: (userId: string, setting: OnboardingSetting) => KeyValueStorage.saveObj(getKey(userId), setting),
  forget: (userId: string) => KeyValueStorage.delete(getKey(userId)),
};
