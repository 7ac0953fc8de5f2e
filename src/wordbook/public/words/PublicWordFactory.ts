/*
 * Puts together the delegates that screens with library words use for adding a word and for the
 * menus of words and translations. The parent factory supplies the event bus, the props and the
 * dialogs and navigators, so a screen's own factory can extend this one and call the methods.
 */
import { AddVocabularyDelegate } from "@/state/terms/AddVocabularyDelegate";
import { CategoryScreenFactory } from "../../categories/CategoryScreenFactory";
import { AddPublicWordDelegate } from "./AddPublicWordDelegate";
import type { WordEditor } from "./FoundWordMenuDelegate";
import { PublicVocabularyActionMenuDelegate } from "./PublicVocabularyActionMenuDelegate";
import { TranslationActionMenuDelegate } from "./TranslationActionMenuDelegate";

/** Builds what every screen with words of the public library needs. */
export class PublicWordFactory<Passed = object> extends CategoryScreenFactory<Passed> {
  /**
   * The returned delegate is new at each call, but works on the set store and event bus that the
   * factory already has.
   */
  createAddPublicWordDelegate(): AddPublicWordDelegate {
    return new AddPublicWordDelegate(
      new AddVocabularyDelegate(this.eventBus, this.props.rootStore.setStore, { keepCategory: true }),
      this.createDialogDelegate(),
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
