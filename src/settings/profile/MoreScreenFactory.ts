import { ScreenFactory } from "@/ui-framework/containers/ScreenFactory";
import { PrimaryScreenStyle } from "@/ui-framework/styles/PrimaryScreenStyle";
import { MoreScreenDelegate } from "./MoreScreenDelegate";
import type { ObservableMoreScreen } from "./ObservableMoreScreen";

const { LIGHT_BOX_SCREEN_STYLES } = PrimaryScreenStyle;

export class MoreScreenFactory extends ScreenFactory {
  createScreenDelegate(observableScreen: ObservableMoreScreen): MoreScreenDelegate {
    const { rootStore } = this.props;
    return new MoreScreenDelegate(
      this.eventBus,
      rootStore.userStore,
      observableScreen,
      this.createRootScreenDelegate(),
      this.createDialogDelegate(LIGHT_BOX_SCREEN_STYLES),
      this.createLinkingDelegate(LIGHT_BOX_SCREEN_STYLES),
      this.createNavigatorDelegate(),
    );
  }
}
