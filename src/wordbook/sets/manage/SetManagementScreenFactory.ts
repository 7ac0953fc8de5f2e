/*
 * Builds the delegate of the set management screen from the factory's props. One SetStatusDelegate
 * and one navigator delegate are made for each call and handed both to the menu delegate and to
 * the screen delegate, so that the two work through the same instances.
 */
import { ScreenFactory } from "@/ui-framework/containers/ScreenFactory";
import type { ObservableSetManagementScreen } from "./ObservableSetManagementScreen";
import { SetActionMenuDelegate } from "./SetActionMenuDelegate";
import { SetManagementScreenDelegate } from "./SetManagementScreenDelegate";
import { SetStatusDelegate } from "./SetStatusDelegate";

export class SetManagementScreenFactory extends ScreenFactory {
  createScreenDelegate(model: ObservableSetManagementScreen): SetManagementScreenDelegate {
    const { observableLightBox, rootStore } = this.props;
    const navigatorDelegate = this.createNavigatorDelegate();
    const setStatusDelegate = new SetStatusDelegate(
      this.eventBus,
      rootStore.setStore,
      this.createRootScreenDelegate(),
      this.createDialogDelegate(),
    );
    return new SetManagementScreenDelegate(
      model,
      new SetActionMenuDelegate(setStatusDelegate, observableLightBox, navigatorDelegate),
      setStatusDelegate,
      navigatorDelegate,
    );
  }
}
