import { AddVocabularyDelegate } from "@/state/terms/AddVocabularyDelegate";
import { SecondaryScreenStyle } from "@/ui-framework/styles/SecondaryScreenStyle";
import { BankScreenFactory } from "../../bank/BankScreenFactory";
import { AddPublicWordDelegate } from "./AddPublicWordDelegate";
import type { WordEditor } from "./FoundWordMenuDelegate";
import { PublicVocabularyActionMenuDelegate } from "./PublicVocabularyActionMenuDelegate";
import { TranslationActionMenuDelegate } from "./TranslationActionMenuDelegate";

/** Builds what every screen with words of the public library needs. */
export class PublicWordFactory<Passed = object> extends BankScreenFactory<Passed> {
  createAddPublicWordDelegate(): AddPublicWordDelegate {
    return new AddPublicWordDelegate(
      new AddVocabularyDelegate(this.eventBus, this.props.rootStore.setStore, { keepWordBook: true }),
      this.createDialogDelegate(SecondaryScreenStyle.LIGHT_BOX_SCREEN_STYLES),
      this.createNavigatorDelegate(),
    );
  }

  createPublicVocabularyActionMenuDelegate(): PublicVocabularyActionMenuDelegate {
    return new PublicVocabularyActionMenuDelegate(
      this.createActionMenuDelegate(),
      this.props.rootStore,
      this.createNavigatorDelegate(),
    );
  }

  createTranslationActionMenuDelegate(editor: WordEditor): TranslationActionMenuDelegate {
    return new TranslationActionMenuDelegate(
      this.createActionMenuDelegate(),
      this.props.rootStore,
      this.createNavigatorDelegate(),
      editor,
    );
  }
}
