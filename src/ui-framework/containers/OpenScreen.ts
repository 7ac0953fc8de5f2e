import type { EventBus } from "@/core/events/EventBus";
import type { Observer } from "@/core/observer/Observer";
import type { ObservableRootStore } from "@/core/store/ObservableRootStore";
import type { DialogDelegate } from "../delegates/DialogDelegate";
import type { ObservableScreen } from "../models/ObservableScreen";
import type { NavigatorDelegate } from "./NavigatorDelegate";
import type { ScreenFactory } from "./ScreenFactory";
import type { ScreenProps } from "./ScreenProps";

/** What a screen has from the start. */
export interface StartingScreen<Passed = object, Factory = ScreenFactory<Passed>> {
  componentId: string;
  /** What its opener hands it. */
  passedProps: Passed;
  rootStore: ObservableRootStore;
  /** What is subscribed through these two ends with the screen. */
  eventBus: EventBus;
  observer: Observer;
  navigatorDelegate: NavigatorDelegate;
  dialogDelegate: DialogDelegate;
  /** The services of the app, for the few that need more. */
  props: ScreenProps<Passed>;
  screenFactory: Factory;
}

/** An open screen. Its delegate is built from it, and its view gets it as properties. */
export interface OpenScreen<
  Passed = object,
  Model = ObservableScreen,
  Delegate = unknown,
  Factory = ScreenFactory<Passed>,
> extends StartingScreen<Passed, Factory> {
  observableScreen: Model;
  screenDelegate: Delegate;
}
