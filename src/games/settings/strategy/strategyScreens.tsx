/*
 * Defines the two screens on which a learner picks a review strategy, one for spaced repetition
 * and one for listening to flashcards. Both come from defineStrategyScreen and differ in name,
 * owner, strategies and settings class. A choice in the form changes reviewStrategy through the
 * screen delegate, and once it is saved, onSelect passes it to the settings screen that opened
 * this one.
 */
import { useState } from "react";
import type { ReviewStrategy } from "@/core/enums/ReviewStrategy";
import { ScreenName } from "@/core/enums/ScreenName";
import type { EventBus } from "@/core/events/EventBus";
import { strings } from "@/core/strings/strings";
import { SpacedRepetitionSettingsDelegate } from "@/exercises/settings/SpacedRepetitionSettingsDelegate";
import type { ObservableSetStore } from "@/state/set/ObservableSetStore";
import { SettingsPage } from "@/ui-framework/containers/SettingsPage";
import type { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { defineSettingsScreen } from "../form/defineSettingsScreen";
import type { SettingsKeeper } from "../form/GameSettingsScreenDelegate";
import { FlashcardListeningSettingsDelegate } from "../listening/FlashcardListeningSettingsDelegate";
import { cardStrategies, listeningStrategies, type StrategyName } from "./openStrategies";
import { StrategySection } from "./StrategySection";

interface Props {
  testID: string;
  screen: ObservableScreen;
  strategies: readonly ReviewStrategy[];
  selected: ReviewStrategy;
  select(strategy: ReviewStrategy): void;
}

/** The strategies to choose from. The chosen one is explained first. */
function StrategyForm({ testID, screen, strategies, selected, select }: Props) {
  // Starts with the chosen strategy open. One value for the whole list means that opening a
  // section closes the one before, and undefined means that all are closed.
  const [open, setOpen] = useState<ReviewStrategy | undefined>(selected);
  return (
    <SettingsPage testID={testID} observableScreen={screen}>
      {strategies.map((strategy) => (
        <StrategySection
          key={strategy}
          strategy={strategy}
          isSelected={strategy === selected}
          isOpen={strategy === open}
          toggle={() => setOpen(strategy === open ? undefined : strategy)}
          select={select}
        />
      ))}
    </SettingsPage>
  );
}

interface StrategyScreen<Settings, Name> {
  /**
   * Its type parameter keeps the exact screen name, which ties the screen to the parameters
   * declared for that name.
   */
  name: Name;
  /** The settings that the strategy belongs to; their screen has the same ids. */
  owner: "SPACED_REPETITION" | "FLASHCARD_LISTENING";
  strategies: readonly ReviewStrategy[];
  /**
   * Any class with this constructor fits, as long as its settings include a reviewStrategy.
   */
  SettingsDelegate: new (eventBus: EventBus, setStore: ObservableSetStore) => SettingsKeeper<Settings>;
}

/** Makes the container of a screen that explains the strategies of a review. */
const defineStrategyScreen = <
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
    getTitle: () => strings.reviewStyle,
    // Makes the keeper with the event bus and set store it is handed, so the module creates none
    // while loading.
    createKeeper: (eventBus, { setStore }) => new SettingsDelegate(eventBus, setStore),
    // The selection is read from the observable settings, so the mark follows the change that
    // select makes. The cast is needed because the field of Settings may be narrower than
    // ReviewStrategy.
    view: ({ observableScreen, screenDelegate }) => (
      <StrategyForm
        testID={`${owner}_SETTINGS_SCREEN`}
        screen={observableScreen}
        strategies={strategies}
        selected={observableScreen.settings.reviewStrategy}
        select={(strategy) => screenDelegate.change("reviewStrategy", strategy as Settings["reviewStrategy"])}
      />
    ),
    // Runs with the saved settings, not at each press, so trying several strategies reports only
    // the one that was stored.
    onSaved: ({ reviewStrategy }, { onSelect }) => onSelect?.(reviewStrategy),
  });

/**
 * Offers the two plain strategies only, without those that change sides by level.
 */
export const SpacedRepetitionReviewSettingContainer = defineStrategyScreen({
  name: ScreenName.SPACED_REPETITION_SETTINGS_REVIEW_SCREEN,
  owner: "SPACED_REPETITION",
  strategies: cardStrategies,
  SettingsDelegate: SpacedRepetitionSettingsDelegate,
});

/**
 * Offers all four strategies, including the two whose side depends on the level.
 */
export const FlashcardListeningReviewSettingContainer = defineStrategyScreen({
  name: ScreenName.FLASHCARD_LISTENING_SETTINGS_REVIEW_SCREEN,
  owner: "FLASHCARD_LISTENING",
  strategies: listeningStrategies,
  SettingsDelegate: FlashcardListeningSettingsDelegate,
});
