/*
 * Gives a screen class its own event bus, an observer and a set of switches, plus optional hooks
 * for navigation events. The class only stores and merges the switches: nothing here subscribes,
 * unsubscribes or updates a model by itself. Whoever acts on them reads the merged result through
 * `getContainerOptions`.
 */
import { Component } from "react";
import type { Theme } from "@/core/enums/Theme";
import type { EventBus } from "@/core/events/EventBus";
import { Observer } from "@/core/observer/Observer";
import type { ComponentEvents } from "@/platform/navigation";
import type { ObservableLightBox } from "../models/ObservableLightBox";
import type { ObservableScreen } from "../models/ObservableScreen";
import type { ScreenProps } from "./ScreenProps";

/** What `extendContainer` does for a container. */
export interface ContainerOptions {
  /** Calls `componentDidAppear`, `componentDidDisappear`, `navigationButtonPressed` and `onBackPress`. */
  autoBindNavigationEvent: boolean;
  autoUpdateObservableScreen: boolean;
  autoUpdateObservableLightBox: boolean;
  autoUnsubscribeEventBus: boolean;
  autoUnsubscribeObserver: boolean;
  autoCloseSplashScreen: boolean;
}

/** The base of every screen and light box. Most are made by `defineScreen` and `defineLightBox`. */
export class Container<Passed = object> extends Component<ScreenProps<Passed>> implements ComponentEvents {
  readonly defaultContainerOptions: ContainerOptions = {
    autoBindNavigationEvent: true,
    autoUpdateObservableScreen: true,
    autoUpdateObservableLightBox: true,
    autoUnsubscribeEventBus: true,
    autoUnsubscribeObserver: true,
    autoCloseSplashScreen: true,
  };
  containerOptions?: Partial<ContainerOptions>;
  readonly eventBus: EventBus;
  readonly observer = new Observer();
  observableScreen?: ObservableScreen;
  observableLightBox?: ObservableLightBox;

  constructor(props: ScreenProps<Passed>) {
    super(props);
    this.eventBus = props.eventBusFactory.createBus();
  }

  onThemeChanged(_theme: Theme): void {}

  getContainerOptions(): ContainerOptions {
    // The later spread wins: with `containerOptions` of `{ autoCloseSplashScreen: false }`, that
    // switch is false and the other five stay true.
    return { ...this.defaultContainerOptions, ...this.containerOptions };
  }

  /**
   * These hooks have no body here, so one that a subclass leaves out is undefined and a caller has
   * to check before calling.
   */
  componentDidAppear?(): void;
  componentDidDisappear?(): void;
  navigationButtonPressed?(event: { componentId: string; buttonId: string }): void;
  onBackPress?(): boolean;
}
