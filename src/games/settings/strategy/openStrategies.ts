import { ReviewStrategy } from "@/core/enums/ReviewStrategy";
import { ScreenName } from "@/core/enums/ScreenName";
import type { OpenSettings } from "../form/GameSettingsScreenDelegate";

const { FORWARD, REVERSED, HALF_AND_HALF, ALTERNATING } = ReviewStrategy;

/** What the reviews offer, in this order. */
export const cardStrategies = [FORWARD, REVERSED] as const;
export const listeningStrategies = [FORWARD, REVERSED, HALF_AND_HALF, ALTERNATING] as const;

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
    {
      navigatorDelegate,
      screenDelegate,
    }: Pick<OpenSettings<Settings>, "navigatorDelegate" | "screenDelegate">,
  ) =>
  (): void =>
    navigatorDelegate.push(name, {
      onSelect: (strategy) => screenDelegate.change("reviewStrategy", strategy as Settings["reviewStrategy"]),
    });
