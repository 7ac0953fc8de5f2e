/*
 * Turns a description of a strategy screen into a settings screen. The keeper made from
 * SettingsDelegate supplies the settings, StrategyForm shows the strategies, and a choice goes to
 * the delegate as a change of reviewStrategy. After saving, the strategy is handed to whoever
 * opened the screen.
 */
import type { ReviewStrategy } from "@/core/enums/ReviewStrategy";
import type { EventBus } from "@/core/events/EventBus";
import { strings } from "@/core/strings/strings";
import type { ObservableSetStore } from "@/state/set/ObservableSetStore";
import { defineSettingsScreen } from "../form/defineSettingsScreen";
import type { SettingsKeeper } from "../form/SettingsKeeper";
import type { StrategyName } from "./openStrategies";
import { StrategyForm } from "./StrategyForm";

interface StrategyScreen<Settings, Name> {
  name: Name;
  /** The settings that the strategy belongs to; their screen has the same ids. */
  owner: "SPACED_REPETITION" | "FLASHCARD_LISTENING";
  strategies: readonly ReviewStrategy[];
  /**
   * Passed as a class and not as an object, because the event bus and the set store are known only
   * when createKeeper runs.
   */
  SettingsDelegate: new (eventBus: EventBus, setStore: ObservableSetStore) => SettingsKeeper<Settings>;
}

/** Makes the container of a screen that explains the strategies of a review. */
export const defineStrategyScreen = <
  Settings extends { reviewStrategy: ReviewStrategy },
  Name extends StrategyName,
>({
  name,
  owner,
  strategies,
  SettingsDelegate,
}: StrategyScreen<Settings, Name>) =>
  defineSettingsScreen<Settings, Name>({
    name,
    topBarId: `${owner}_SETTINGS_TOP_BAR`,
    isNight: true,
    // A function, so the text is read when the title is needed and not when the module loads.
    getTitle: () => strings.reviewStyle,
    createKeeper: (eventBus, { setStore }) => new SettingsDelegate(eventBus, setStore),
    view: ({ screen, delegate }) => (
      <StrategyForm
        testID={`${owner}_SETTINGS_SCREEN`}
        screen={screen}
        strategies={strategies}
        selected={screen.settings.reviewStrategy}
        select={(strategy) => delegate.change("reviewStrategy", strategy as Settings["reviewStrategy"])}
      />
    ),
    // The callback is optional, so a screen opened without one just saves.
    onSaved: ({ reviewStrategy }, { onSelect }) => onSelect?.(reviewStrategy),
  });
