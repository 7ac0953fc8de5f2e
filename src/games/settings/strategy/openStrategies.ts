import type { ReviewStrategy } from "@/core/enums/ReviewStrategy";
import { ScreenName } from "@/core/enums/ScreenName";
import type { OpenSettings } from "../form/OpenSettings";

interface StrategyParams {
  /** Called with the stored choice when the learner comes back. */
  onSelect?(strategy: ReviewStrategy): void;
}

export type StrategyName =
  ScreenName.SPACED_REPETITION_SETTINGS_REVIEW_SCREEN | ScreenName.FLASHCARD_LISTENING_SETTINGS_REVIEW_SCREEN;

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.SPACED_REPETITION_SETTINGS_REVIEW_SCREEN]: StrategyParams;
    [ScreenName.FLASHCARD_LISTENING_SETTINGS_REVIEW_SCREEN]: StrategyParams;
  }
}

/** Shows the strategies with an explanation each. The open settings take over what is chosen there. */
export const openStrategies =
  <Settings extends { reviewStrategy: ReviewStrategy }>(
    name: StrategyName,
    { navigatorDelegate, delegate }: Pick<OpenSettings<Settings>, "navigatorDelegate" | "delegate">,
  ) =>
  (): void =>
    navigatorDelegate.push(name, {
      onSelect: (strategy) => delegate.change("reviewStrategy", strategy as Settings["reviewStrategy"]),
    });
