import { action, runInAction } from "mobx";
import { getLookupLanguages } from "@/dictionary/getLookupLanguages";
import type { AiParts } from "../shared/AiScreenFactory";
import type { ChatMessage } from "./ChatMessage";
import type { ObservableChatAIState } from "./ObservableChatAIState";

/** What can be done with a message: hear, translate and save it. */
export class ChatMessageDelegate {
  constructor(
    private readonly model: ObservableChatAIState,
    private readonly parts: AiParts,
  ) {}

  /** The id of the message that is heard. */
  get messId(): string {
    return this.parts.speaker.part;
  }

  /** Of the conversation. */
  get languageCode(): string {
    return this.languages[0];
  }

  readonly onSpeak = ({ _id, text }: ChatMessage): void =>
    this.parts.speaker.speakText(_id, text, this.languageCode);

  readonly stopSpeak = (): void => this.parts.speaker.stop();

  /** Shows the translation below the message, or hides it. */
  readonly translate = action(({ _id, text }: ChatMessage): void => {
    const { translated } = this.model;
    if (translated.delete(_id)) return;
    translated.add(_id);
    void this.getTranslation(text).then((translation) => {
      if (!translation) runInAction(() => translated.delete(_id));
    });
  });

  readonly checkAdded = ({ text }: ChatMessage): boolean => {
    const translation = this.model.transTextCache.get(text);
    return translation !== undefined && this.parts.saveWordDelegate.checkAdded(text, translation);
  };

  /** Saves the message with its translation. */
  readonly onClickAddWord = async ({ text }: ChatMessage): Promise<boolean> => {
    const definition = await this.getTranslation(text);
    return this.parts.saveWordDelegate.addWord({ text, definition }, "ai_chat");
  };

  /** Empty when it could not be translated; the learner is told why. */
  private getTranslation(text: string): Promise<string> {
    const known = this.model.transTextCache.get(text);
    if (known) return Promise.resolve(known);
    const [from, to] = this.languages;
    return new Promise((resolve) =>
      this.parts.translateFullDelegate.translate(text, from, to, {
        onTranslateSucceeded: ({ text: translation = "" }) => {
          if (translation) runInAction(() => this.model.transTextCache.set(text, translation));
          resolve(translation);
        },
        onTranslateFailed: (failure) => {
          this.parts.dialogDelegate.showFailedDialog(failure);
          resolve("");
        },
      }),
    );
  }

  private get languages(): readonly [string, string] {
    return getLookupLanguages(this.parts.stores);
  }
}
