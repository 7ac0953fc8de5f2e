import type { EventBus } from "@/core/events/EventBus";
import type { Observer } from "@/core/observer/Observer";
import { DialogDelegate } from "../delegates/DialogDelegate";
import { LinkingDelegate } from "../delegates/LinkingDelegate";
import { SetSelectionMenuDelegate } from "../delegates/SetSelectionMenuDelegate";
import { RegisterDynamicScreenDelegate } from "../root/RegisterDynamicScreenDelegate";
import { RootScreenDelegate } from "../root/RootScreenDelegate";
import { NavigatorDelegate } from "./NavigatorDelegate";
import type { ScreenProps, ThemedOptions } from "./ScreenProps";

/** Builds the delegates of one screen. Every call makes a new one. */
export class ScreenFactory<Passed = object> {
  private readonly registerDynamicScreenDelegate = new RegisterDynamicScreenDelegate();

  constructor(
    protected readonly props: ScreenProps<Passed>,
    protected readonly eventBus: EventBus,
    protected readonly observer: Observer,
  ) {}

  createRootScreenDelegate(): RootScreenDelegate {
    const { themeStore } = this.props.rootStore;
    return new RootScreenDelegate(themeStore, this.registerDynamicScreenDelegate);
  }

  createNavigatorDelegate(): NavigatorDelegate {
    const { componentId, screenType, observableLightBox, rootStore } = this.props;
    const { themeStore } = rootStore;
    return new NavigatorDelegate(
      componentId,
      screenType,
      observableLightBox,
      themeStore,
      this.registerDynamicScreenDelegate,
    );
  }

  /** `styles` are the options of the light boxes that it opens. */
  createDialogDelegate(styles: ThemedOptions): DialogDelegate {
    const { observableLightBox, rootStore } = this.props;
    const { userStore, globalVarStore } = rootStore;
    const navigatorDelegate = this.createNavigatorDelegate();
    return new DialogDelegate(observableLightBox, navigatorDelegate, styles, userStore, globalVarStore);
  }

  createLinkingDelegate(styles: ThemedOptions): LinkingDelegate {
    return new LinkingDelegate(this.createDialogDelegate(styles));
  }

  createSetSelectionMenuDelegate(styles: ThemedOptions): SetSelectionMenuDelegate {
    const { setStore, remoteConfigStore } = this.props.rootStore;
    const navigatorDelegate = this.createNavigatorDelegate();
    return new SetSelectionMenuDelegate(
      this.eventBus,
      setStore,
      navigatorDelegate,
      styles,
      remoteConfigStore,
    );
  }
}
