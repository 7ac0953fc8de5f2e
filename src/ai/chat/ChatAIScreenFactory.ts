/*
 * Puts together the delegate of a chat screen from the root store's stores and one set of parts,
 * handing the same model to it and to each of the smaller delegates made along with it.
 */
import { AiScreenFactory } from "../shared/AiScreenFactory";
import { AddOrEditMessageDelegate } from "./AddOrEditMessageDelegate";
import { ChatAIScreenDelegate } from "./ChatAIScreenDelegate";
import { ChatHistoryDelegate } from "./ChatHistoryDelegate";
import { ChatPromptDelegate } from "./ChatPromptDelegate";
import type { ObservableChatAIState } from "./ObservableChatAIState";
import { SaveChatDelegate } from "./SaveChatDelegate";

export class ChatAIScreenFactory<Passed = object> extends AiScreenFactory<Passed> {
  createScreenDelegate(model: ObservableChatAIState): ChatAIScreenDelegate {
    const { userStore, globalVarStore } = this.props.rootStore;
    // Called once per delegate, so the message and save delegates get the same parts whose dialogs
    // the history delegate uses.
    const parts = this.createParts(model.activeBook);
    return new ChatAIScreenDelegate(
      model,
      parts,
      new ChatPromptDelegate(this.eventBus, globalVarStore, model),
      new ChatHistoryDelegate(model, userStore, parts.dialogDelegate),
      new AddOrEditMessageDelegate(model, parts),
      new SaveChatDelegate(model, parts),
    );
  }
}
