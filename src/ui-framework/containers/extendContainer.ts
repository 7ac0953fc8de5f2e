import { runInAction } from "mobx";
import { LightBoxState } from "@/core/enums/LightBoxState";
import { ScreenState } from "@/core/enums/ScreenState";
import { Navigation } from "@/platform/navigation";
import type { ContainerClass } from "./ContainerClass";
import type { ScreenProps } from "./ScreenProps";

/** Adds what all screens do when they open, follow the theme and close. */
export function extendContainer(Base: ContainerClass): ContainerClass {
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
          observableLightBox.componentId = props.componentId;
        });
    }

    override componentDidMount(): void {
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
      this.observer.reaction(
        () => themeStore.theme,
        (theme) => this.onThemeChanged(theme),
      );
    }

    override componentWillUnmount(): void {
      super.componentWillUnmount?.();
      const options = this.getContainerOptions();
      const { observableScreen, observableLightBox } = this;
      const { componentId, observableScreenRegistry } = this.props;
      runInAction(() => {
        if (options.autoUpdateObservableScreen && observableScreen) {
          observableScreen.screenState = ScreenState.UNMOUNTED;
          observableScreenRegistry.removeByComponentId(observableScreen.componentId);
        }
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
