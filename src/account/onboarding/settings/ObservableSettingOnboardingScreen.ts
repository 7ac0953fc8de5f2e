import { observable } from "mobx";
import type { OnboardingSetting } from "@/state/onboarding/ObservableOnboardingSettingStore";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";

/** What a new learner starts with. Answers that were given before are filled in, and what the account knows. */
export class ObservableSettingOnboardingScreen extends ObservableScreen {
  @observable accessor languageCode: string;
  /** Empty until it is chosen. */
  @observable accessor translationCode: string;
  /** The alias of a level. */
  @observable accessor level: string;
  @observable accessor goalId: number;

  constructor(
    known: Pick<OnboardingSetting, "level" | "goalId">,
    { languageCode, translationCode, level, goalId }: OnboardingSetting = {},
  ) {
    super();
    this.languageCode = languageCode ?? "en";
    this.translationCode = translationCode ?? "";
    this.level = level ?? known.level ?? "beginner";
    this.goalId = goalId ?? known.goalId ?? 0;
  }
}
