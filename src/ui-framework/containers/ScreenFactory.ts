/*
 * Wires up delegates from one screen's props, event bus and observer. The create methods build on
 * each other: linking needs a dialog delegate, which in turn needs a navigator delegate. Nothing
 * is cached, so a caller that wants to share one instance has to keep it.
 */
import type { EventBus } from "@/core/events/EventBus";
import type { Observer } from "@/core/observer/Observer";
import { DialogDelegate } from "../delegates/DialogDelegate";
import { LinkingDelegate } from "../delegates/LinkingDelegate";
import { SetSelectionMenuDelegate } from "../delegates/SetSelectionMenuDelegate";
import { RootScreenDelegate } from "../root/RootScreenDelegate";
import { NavigatorDelegate } from "./NavigatorDelegate";
import type { ScreenProps } from "./ScreenProps";

/** Builds the delegates of one screen. Every call makes a new one. */
export class ScreenFactory<Passed = object> {
  constructor(
    protected readonly props: ScreenProps<Passed>,
    protected readonly eventBus: EventBus,
    protected readonly observer: Observer,
  ) {}

  createRootScreenDelegate(): RootScreenDelegate {
    return new RootScreenDelegate(this.props.rootStore.themeStore);
  }

  createNavigatorDelegate(): NavigatorDelegate {
    const { componentId, screenType, observableLightBox } = this.props;
    // No theme is passed, so light boxes opened through this delegate are given none, whatever
    // `props.theme` holds.
    return new NavigatorDelegate(componentId, screenType, observableLightBox);
  }

  createDialogDelegate(): DialogDelegate {
    const { observableLightBox, rootStore } = this.props;
    const { userStore, globalVarStore } = rootStore;
    // A separate instance from one the caller may already hold, but built from the same component
    // id and light box model, so both act on the same screen.
    const navigatorDelegate = this.createNavigatorDelegate();
    return new DialogDelegate(observableLightBox, navigatorDelegate, userStore, globalVarStore);
  }

  createLinkingDelegate(): LinkingDelegate {
    return new LinkingDelegate(this.createDialogDelegate());
  }

  createSetSelectionMenuDelegate(): SetSelectionMenuDelegate {
    const { eventBus, props } = this;
    const navigatorDelegate = this.createNavigatorDelegate();
    return new SetSelectionMenuDelegate({ eventBus, navigatorDelegate, rootStore: props.rootStore });
  }
}
