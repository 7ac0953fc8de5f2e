import { ScreenFactory } from "@/ui-framework/containers/ScreenFactory";
import { SecondaryScreenStyle } from "@/ui-framework/styles/SecondaryScreenStyle";
import type { ObservableSetManagementScreen } from "./ObservableSetManagementScreen";
import { SetActionMenuDelegate } from "./SetActionMenuDelegate";
import { SetManagementScreenDelegate } from "./SetManagementScreenDelegate";
import { SetStatusDelegate } from "./SetStatusDelegate";

const styles = SecondaryScreenStyle.LIGHT_BOX_SCREEN_STYLES;

export class SetManagementScreenFactory extends ScreenFactory {
  createScreenDelegate(model: ObservableSetManagementScreen): SetManagementScreenDelegate {
    const { observableLightBox, rootStore } = this.props;
    const navigatorDelegate = this.createNavigatorDelegate();
    const setStatusDelegate = new SetStatusDelegate(
      this.eventBus,
      rootStore.setStore,
      this.createRootScreenDelegate(),
      this.createDialogDelegate(styles),
    );
    return new SetManagementScreenDelegate(
      model,
      new SetActionMenuDelegate(setStatusDelegate, observableLightBox, navigatorDelegate, styles),
      setStatusDelegate,
      navigatorDelegate,
    );
  }
}
