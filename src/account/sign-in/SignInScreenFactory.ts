/*
 * Puts together the delegate of a sign-in form: the caller brings the model, and the factory adds
 * the parts for requests on its event bus, navigation and dialogs.
 */
import { FormScreenFactory } from "@/ui-framework/forms/FormScreenFactory";
import { AuthDelegate } from "../AuthDelegate";
import type { ObservableSignInScreen } from "./ObservableSignInScreen";
import { SignInScreenDelegate } from "./SignInScreenDelegate";

/** Also serves the sign-up screen, from which one can sign in too. */
export class SignInScreenFactory extends FormScreenFactory {
  createSignInScreenDelegate(observableScreen: ObservableSignInScreen): SignInScreenDelegate {
    return new SignInScreenDelegate(
      observableScreen,
      new AuthDelegate(this.eventBus),
      this.createNavigatorDelegate(),
      this.createRequestDialogs(),
    );
  }
}
