import { FormScreenFactory } from "@/ui-framework/forms/FormScreenFactory";
import { SingleScreenStyle } from "@/ui-framework/styles/SingleScreenStyle";
import { AuthDelegate } from "../AuthDelegate";
import { SetListDelegate } from "../SetListDelegate";
import { UserSettingDelegate } from "../UserSettingDelegate";
import type { ObservableSignInScreen } from "./ObservableSignInScreen";
import { SignInScreenDelegate } from "./SignInScreenDelegate";

/** Also serves the sign-up screen, from which one can sign in too. */
export class SignInScreenFactory extends FormScreenFactory {
  createSignInScreenDelegate(observableScreen: ObservableSignInScreen): SignInScreenDelegate {
    const { networkStore, onboardingSettingStore } = this.props.rootStore;
    return new SignInScreenDelegate(
      observableScreen,
      new AuthDelegate(this.eventBus),
      new SetListDelegate(this.eventBus, networkStore),
      new UserSettingDelegate(this.eventBus),
      this.createRootScreenDelegate(),
      this.createNavigatorDelegate(),
      this.createRequestDialogs(SingleScreenStyle.LIGHT_BOX_SCREEN_STYLES),
      onboardingSettingStore,
    );
  }
}
