import { FormScreenFactory } from "@/ui-framework/forms/FormScreenFactory";
import { SingleScreenStyle } from "@/ui-framework/styles/SingleScreenStyle";
import { StartLearningDelegate } from "./StartLearningDelegate";

export class OnboardingScreenFactory extends FormScreenFactory {
  createStartLearningDelegate(): StartLearningDelegate {
    return new StartLearningDelegate(
      this.eventBus,
      this.props.rootStore,
      this.createNavigatorDelegate(),
      this.createRootScreenDelegate(),
      this.createRequestDialogs(SingleScreenStyle.LIGHT_BOX_SCREEN_STYLES),
    );
  }
}
