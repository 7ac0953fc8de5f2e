import { AddVocabularyDelegate } from "@/state/terms/AddVocabularyDelegate";
import { SecondaryScreenStyle } from "@/ui-framework/styles/SecondaryScreenStyle";
import { BankScreenFactory } from "../../bank/BankScreenFactory";
import { AddPublicWordDelegate } from "./AddPublicWordDelegate";
import { PublicWordMenuDelegate } from "./PublicWordMenuDelegate";

/** Builds what every screen with words of the public library needs. */
export class PublicWordFactory<Passed = object> extends BankScreenFactory<Passed> {
  createAddPublicWordDelegate(): AddPublicWordDelegate {
    return new AddPublicWordDelegate(
      new AddVocabularyDelegate(this.eventBus, this.props.rootStore.setStore),
      this.createDialogDelegate(SecondaryScreenStyle.LIGHT_BOX_SCREEN_STYLES),
      this.createNavigatorDelegate(),
    );
  }

  createPublicWordMenuDelegate(): PublicWordMenuDelegate {
    return new PublicWordMenuDelegate(
      this.createActionMenuDelegate(),
      this.props.rootStore.setStore,
      this.createNavigatorDelegate(),
    );
  }
}
