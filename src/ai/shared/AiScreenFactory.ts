/*
 * Builds the set of delegates that an AI screen needs and wires them to the same event bus,
 * stores, navigator and dialogs. A subclass calls `createParts` with the state of its active book
 * and hands the result on to its own delegates. The type of the parts is derived from what the
 * method returns, so a part added there shows up in `AiParts` by itself.
 */
import { ActiveBookDelegate } from "@/dictionary/translate/ActiveBookDelegate";
import type { ObservableActiveBookState } from "@/dictionary/translate/ObservableActiveBookState";
import { TranslateFullDelegate } from "@/dictionary/translation/TranslateFullDelegate";
import { ChatAIDelegate } from "@/state/ai/ChatAIDelegate";
import { PartSpeaker } from "@/state/speech/PartSpeaker";
import { SpeakDelegate } from "@/state/speech/SpeakDelegate";
import { AddVocabularyDelegate } from "@/state/terms/AddVocabularyDelegate";
import { ScreenFactory } from "@/ui-framework/containers/ScreenFactory";
import { SaveWordDelegate } from "./SaveWordDelegate";

/** What the delegates of the AI screens work with. */
export type AiParts = ReturnType<AiScreenFactory["createParts"]>;

export class AiScreenFactory<Passed = object> extends ScreenFactory<Passed> {
  /**
   * Each call makes new delegates. The speaker keeps track of the part being read in its own
   * fields, so a screen should call this once and share the result. The same `activeBook` goes to
   * the book delegate and to the saving one, so both work on one selection.
   */
  protected createParts(activeBook: ObservableActiveBookState) {
    const { eventBus } = this;
    const { rootStore } = this.props;
    const { setStore, userStore } = rootStore;
    const navigatorDelegate = this.createNavigatorDelegate();
    const dialogDelegate = this.createDialogDelegate();
    return {
      eventBus,
      stores: rootStore,
      navigatorDelegate,
      dialogDelegate,
      translateFullDelegate: new TranslateFullDelegate(eventBus, rootStore),
      chatAIDelegate: new ChatAIDelegate(eventBus, dialogDelegate, userStore),
      speaker: new PartSpeaker(new SpeakDelegate(rootStore)),
      saveWordDelegate: new SaveWordDelegate(
        dialogDelegate,
        new ActiveBookDelegate(
          this.observer,
          eventBus,
          rootStore,
          navigatorDelegate,
          dialogDelegate,
          activeBook,
        ),
        activeBook,
        new AddVocabularyDelegate(eventBus, setStore),
        setStore,
      ),
    };
  }
}
