/*
 * Creates the example's delegate together with the dialog delegate it needs.
 */
import { ScreenFactory } from "../../containers/ScreenFactory";
import { DialogDelegate } from "../../delegates/DialogDelegate";
import { SecondaryScreenStyle } from "../../styles/SecondaryScreenStyle";
import { ExampleScreenDelegate } from "./ExampleScreenDelegate";
import type { ObservableExampleScreen } from "./ObservableExampleScreen";

/** Builds what the delegate works with. */
export class ExampleScreenFactory extends ScreenFactory {
  /**
   * The light box model and the global store come from the factory's props, so dialogs opened here
   * share them with whatever else uses those objects.
   */
  createScreenDelegate(model: ObservableExampleScreen): ExampleScreenDelegate {
    const { observableLightBox, rootStore } = this.props;
    const dialogDelegate = new DialogDelegate(
      observableLightBox,
      this.createNavigatorDelegate(),
      SecondaryScreenStyle.LIGHT_BOX_SCREEN_STYLES,
      {},
      rootStore.globalVarStore,
    );
    return new ExampleScreenDelegate(model, dialogDelegate);
  }
}
