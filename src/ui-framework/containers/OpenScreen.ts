import type { EventBus } from "@/core/events/EventBus";
import type { Observer } from "@/core/observer/Observer";
import type { ObservableThemeStore } from "@/core/stores/ObservableThemeStore";
import type { NavigatorDelegate } from "./NavigatorDelegate";
import type { ScreenProps } from "./ScreenProps";

/** What a screen has from the start. */
export interface StartingScreen<Passed, Factory> {
  props: ScreenProps<Passed>;
  passedProps: Passed;
  componentId: string;
  eventBus: EventBus;
  observer: Observer;
  themeStore: ObservableThemeStore;
  screenFactory: Factory;
  navigatorDelegate: NavigatorDelegate;
}

/** An open screen, with its model and delegate. Its view gets the same as properties. */
export interface OpenScreen<Passed, Factory, Model, Delegate> extends StartingScreen<Passed, Factory> {
  observableScreen: Model;
  screenDelegate: Delegate;
}
