/*
 * Extends the form screen factory with a method for the delegate that starts the learning.
 */
import { FormScreenFactory } from "@/ui-framework/forms/FormScreenFactory";
import { StartLearningDelegate } from "./StartLearningDelegate";

export class OnboardingScreenFactory extends FormScreenFactory {
  /**
   * Each call makes a new delegate with its own isStarting flag.
   */
  createStartLearningDelegate(): StartLearningDelegate {
    return new StartLearningDelegate(
      this.eventBus,
      this.props.rootStore,
      this.createNavigatorDelegate(),
      this.createRootScreenDelegate(),
      this.createRequestDialogs(),
    );
  }
}
