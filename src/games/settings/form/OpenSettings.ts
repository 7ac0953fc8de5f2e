/*
 * Describes what the view of a settings screen is handed: the choices so far, the delegate that
 * changes them, and the objects for stores, events and navigation. Components pick from it only
 * the parts they use.
 */
import type { EventBus } from "@/core/events/EventBus";
import type { RootStores } from "@/core/store/RootStores";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import type { GameSettingsScreenDelegate } from "./GameSettingsScreenDelegate";
import type { ObservableSettingsScreen } from "./ObservableSettingsScreen";

/** What the view of a settings screen draws with. */
export interface OpenSettings<Settings extends object, Passed = object> {
  screen: ObservableSettingsScreen<Settings>;
  delegate: GameSettingsScreenDelegate<Settings>;
  /**
   * Typed as a plain object unless the screen declares parameters of its own.
   */
  passedProps: Passed;
  rootStore: RootStores;
  eventBus: EventBus;
  navigatorDelegate: NavigatorDelegate;
}
