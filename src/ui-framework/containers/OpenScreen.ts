import type { EventBus } from "@/core/events/EventBus";
import type { Observer } from "@/core/observer/Observer";
import type { ObservableRootStore } from "@/core/store/ObservableRootStore";
import type { DialogDelegate } from "../delegates/DialogDelegate";
import type { ObservableLightBox } from "../models/ObservableLightBox";
import type { ObservableScreen } from "../models/ObservableScreen";
import type { NavigatorDelegate } from "./NavigatorDelegate";
import type { ScreenProps } from "./ScreenProps";

/** What every screen works with. Services that several screens share take it, or the part of it that they need. */
export interface ScreenTools<Passed = object> {
  componentId: string;
  /** What its opener hands it. */
  passedProps: Passed;
  rootStore: ObservableRootStore;
  /** What is subscribed through these two ends with the screen. */
  eventBus: EventBus;
  observer: Observer;
  navigatorDelegate: NavigatorDelegate;
  dialogDelegate: DialogDelegate;
  /** What is open above the screens. */
  observableLightBox: ObservableLightBox;
  /** The services of the app, for the few that need more. */
  props: ScreenProps<Passed>;
}

/** An open screen. Its delegate is built from it, and its view gets it as properties. */
export interface OpenScreen<Passed = object, Model = ObservableScreen, Delegate = unknown>
  extends ScreenTools<Passed> {
  observableScreen: Model;
  screenDelegate: Delegate;
}
