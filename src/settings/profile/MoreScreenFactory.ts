/*
 * Makes the delegate of the profile tab from the stores and the helpers of the base factory. The
 * model comes from the caller, so that delegate and view can share one.
 */
import { ScreenFactory } from "@/ui-framework/containers/ScreenFactory";
import { MoreScreenDelegate } from "./MoreScreenDelegate";
import type { ObservableMoreScreen } from "./ObservableMoreScreen";

export class MoreScreenFactory extends ScreenFactory {
  createScreenDelegate(observableScreen: ObservableMoreScreen): MoreScreenDelegate {
    const { rootStore } = this.props;
    return new MoreScreenDelegate(
      this.eventBus,
      rootStore.userStore,
      observableScreen,
      this.createRootScreenDelegate(),
      this.createDialogDelegate(),
      this.createLinkingDelegate(),
      this.createNavigatorDelegate(),
    );
  }
}
