import { onboardingStrings } from "./onboardingStrings";

/** Four of the app's levels, by alias: a new learner can't yet tell seven apart. */
export const startLevels = [
  { alias: "beginner", getText: () => onboardingStrings.levelBeginner },
  { alias: "intermediate", getText: () => onboardingStrings.levelIntermediate },
  { alias: "highIntermediate", getText: () => onboardingStrings.levelHighIntermediate },
  { alias: "advanced", getText: () => onboardingStrings.levelAdvanced },
] as const;
