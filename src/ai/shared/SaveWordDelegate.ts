import { RemoteLogger } from "@/core/analytics/RemoteLogger";
import { toFieldText } from "@/database/extra-fields/toFieldText";
import { toLoggedText } from "@/dictionary/toLoggedText";
import {
  ActiveBookDelegate,
  type ObservableActiveBookState,
} from "@/dictionary/translate/ActiveBookDelegate";
import { type DefinitionToSave, writeDefinition } from "@/dictionary/translate/DefinitionToSave";
import { VocabularyTextConverter } from "@/state/terms/VocabularyTextConverter";
import type { ScreenTools } from "@/ui-framework/containers/OpenScreen";

interface WordToSave extends Pick<DefinitionToSave, "definition" | "example" | "context"> {
  text: string;
  pronunciation?: string;
}

/** The screens that save, each with the lines that follow its meanings, in their order. */
const LINES = {
  ai_chat: ["pos", "example", "platForm", "sourceUrl"],
  ai_explain: ["example", "context", "platForm"],
  ai_idiom: ["example", "platForm"],
} as const;

/** Saves what the AI explained into the chosen word book. */
export class SaveWordDelegate {
  readonly activeBookDelegate: ActiveBookDelegate;
  private readonly converter = new VocabularyTextConverter();

  constructor(
    private readonly screen: ScreenTools,
    activeBook: ObservableActiveBookState,
  ) {
    this.activeBookDelegate = new ActiveBookDelegate(screen, activeBook);
  }

  readonly checkAdded = (text: string, definition: string): boolean =>
    this.activeBookDelegate.checkAdded(toLine(text), toLine(definition));

  /** True when the word is in the word book. The message is shown unless there is more to tell. */
  readonly addWord = async (
    word: WordToSave,
    source: keyof typeof LINES,
    message?: string,
  ): Promise<boolean> => {
    const text = toLine(word.text);
    const definition = toLine(word.definition);
    if (!definition) return false;
    const language = this.screen.rootStore.setStore.currentSet?.learningLanguageCode ?? "";
    RemoteLogger.logEvent("kest_add_word", { text: toLoggedText(text), source, language, where: "AI" });
    const { pronunciation = "", example, context } = word;
    return this.activeBookDelegate.save({
      text: this.converter.convertVocabularyText(text, { image: "", pronunciation }),
      meaning: writeDefinition({ definition, example, context }, LINES[source]),
      source: "google",
      message,
    });
  };
}

/** The AI breaks its lines where it likes. */
const toLine = (text: string): string => toFieldText(text.replace(/\s+/g, " "));
