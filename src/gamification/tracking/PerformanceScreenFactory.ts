/*
 * Builds the delegate of the performance page for the screen definitions that work with a factory,
 * taking the store and the event bus from the factory itself and the observable model from the
 * caller.
 */
import { ScreenFactory } from "@/ui-framework/containers/ScreenFactory";
import { CoinDelegate } from "../coins/CoinDelegate";
import { LearningInfoDelegate } from "../learning/LearningInfoDelegate";
import type { ObservablePerformanceScreen } from "./ObservablePerformanceScreen";
import { PerformanceScreenDelegate } from "./PerformanceScreenDelegate";

export class PerformanceScreenFactory extends ScreenFactory {
  createScreenDelegate(observableScreen: ObservablePerformanceScreen): PerformanceScreenDelegate {
    const { rootStore } = this.props;
    // Made once and passed on twice, so the page and its learning info share one dialog delegate.
    const dialogDelegate = this.createDialogDelegate();
    return new PerformanceScreenDelegate(
      observableScreen,
      rootStore,
      dialogDelegate,
      this.createNavigatorDelegate(),
      new LearningInfoDelegate(dialogDelegate, this.eventBus, rootStore),
      new CoinDelegate(this.eventBus),
    );
  }
}
