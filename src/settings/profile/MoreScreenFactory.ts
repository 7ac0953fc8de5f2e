import { ScreenFactory } from "@/ui-framework/containers/ScreenFactory";
import { PrimaryScreenStyle } from "@/ui-framework/styles/PrimaryScreenStyle";
import { MoreScreenDelegate } from "./MoreScreenDelegate";
import type { ObservableMoreScreen } from "./ObservableMoreScreen";

const { LIGHT_BOX_SCREEN_STYLES } = PrimaryScreenStyle;

export class MoreScreenFactory extends ScreenFactory {
  createScreenDelegate(observableScreen: ObservableMoreScreen): MoreScreenDelegate {
    const { rootStore, observableLightBox } = this.props;
    return new MoreScreenDelegate(
      this.eventBus,
      this.observer,
      rootStore.userStore,
      observableLightBox,
      observableScreen,
      this.createRootScreenDelegate(),
      this.createDialogDelegate(LIGHT_BOX_SCREEN_STYLES),
      this.createLinkingDelegate(LIGHT_BOX_SCREEN_STYLES),
      this.createNavigatorDelegate(),
    );
  }
}
