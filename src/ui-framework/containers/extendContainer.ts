/*
 * Wraps a container class in a subclass that ties its lifecycle to navigation, the screen
 * registry, the light box model and the theme. Construction binds and registers, mounting marks
 * the models as mounted and starts following the theme, and `release` undoes it all. `release` is
 * reached through `componentWillUnmount` once mounted, or through `unfinishedContainers` before
 * that. The options of the container decide which of these steps apply.
 */
import { runInAction } from "mobx";
import { RemoteLogger } from "@/core/analytics/RemoteLogger";
import { LightBoxState } from "@/core/enums/LightBoxState";
import { ScreenState } from "@/core/enums/ScreenState";
import { reportFailure } from "@/core/utils/reportFailure";
import { Navigation } from "@/platform/navigation";
import type { ContainerClass } from "./ContainerClass";
import type { ScreenProps } from "./ScreenProps";
import { unfinishedContainers } from "./unfinishedContainers";

/** Adds what all screens do when they open, follow the theme and close. */
export function extendContainer(Base: ContainerClass): ContainerClass {
  /** These events come from outside the screen's boundary, where a failure would take the whole app down. */
  function guard<Result>(handle: () => Result): Result | undefined {
    try {
      return handle();
    } catch (failure) {
      // The failure goes no further than the report; callers get `undefined` and carry on.
      reportFailure(failure, Base.displayName);
      return undefined;
    }
  }

  return class ExtendedContainer extends Base {
    private readonly unbind?: () => void;

    constructor(props: ScreenProps) {
      super(props);
      const options = this.getContainerOptions();
      const { observableScreen, observableLightBox } = this;
      if (options.autoBindNavigationEvent) this.unbind = Navigation.bindComponent(this, props.componentId);
      if (options.autoUpdateObservableScreen && observableScreen)
        props.observableScreenRegistry.add(observableScreen);
      if (options.autoUpdateObservableLightBox && observableLightBox)
        runInAction(() => {
          // The id is taken at construction but the state only at mounting, so a box can own the
          // model before it is on screen.
          observableLightBox.componentId = props.componentId;
        });
      unfinishedContainers.add(props.componentId, () => this.release());
    }

    override componentDidMount(): void {
      // From here on React will call `componentWillUnmount`, so the release kept for containers
      // that never mount is dropped.
      unfinishedContainers.forget(this.props.componentId);
      super.componentDidMount?.();
      const options = this.getContainerOptions();
      const { observableScreen, observableLightBox } = this;
      runInAction(() => {
        if (options.autoUpdateObservableScreen && observableScreen)
          observableScreen.screenState = ScreenState.MOUNTED;
        if (options.autoUpdateObservableLightBox && observableLightBox) {
          observableLightBox.state = LightBoxState.MOUNTED;
          observableLightBox.mountedIds.add(this.props.componentId);
        }
      });
      const { themeStore } = this.props.rootStore;
      // A reaction, unlike an autorun, does not run for the current value, so `onThemeChanged`
      // hears only of later changes.
      this.observer.reaction(
        () => themeStore.theme,
        (theme) => this.onThemeChanged(theme),
      );
    }

    override componentDidAppear(): void {
      guard(() => super.componentDidAppear?.());
      if (this.props.screenType !== "lightBox") RemoteLogger.logScreen(Base.displayName);
    }

    override componentDidDisappear(): void {
      guard(() => super.componentDidDisappear?.());
    }

    /** A screen that fails to answer is closed. */
    override onBackPress(): boolean {
      // A missing handler and a failed one both end as `false`, which lets the screen close.
      return guard(() => super.onBackPress?.()) ?? false;
    }

    override componentWillUnmount(): void {
      // The base class goes first, while its models are still registered and its subscriptions
      // alive. The guard makes sure that `release` follows even when it throws.
      guard(() => super.componentWillUnmount?.());
      this.release();
    }

    private release(): void {
      const options = this.getContainerOptions();
      const { observableScreen, observableLightBox } = this;
      const { componentId, observableScreenRegistry } = this.props;
      runInAction(() => {
        if (options.autoUpdateObservableScreen && observableScreen) {
          observableScreen.screenState = ScreenState.UNMOUNTED;
          observableScreenRegistry.removeByComponentId(observableScreen.componentId);
        }
        // Depends on no option, unlike the steps around it; deleting an id that was never added
        // does nothing.
        observableLightBox?.mountedIds.delete(componentId);
        // A light box that opened in the meantime keeps its place.
        if (options.autoUpdateObservableLightBox && observableLightBox?.componentId === componentId) {
          observableLightBox.componentId = null;
          observableLightBox.state = LightBoxState.UNMOUNTED;
        }
      });
      if (options.autoUnsubscribeEventBus) this.eventBus.unsubscribeAll();
      if (options.autoUnsubscribeObserver) this.observer.unsubscribeAll();
      this.unbind?.();
    }
  };
}
