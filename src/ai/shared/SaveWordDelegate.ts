import { toFailure } from "@/core/actions/toFailure";
import { RemoteLogger } from "@/core/analytics/RemoteLogger";
import { ErrorCode } from "@/core/enums/ErrorCode";
import { reportFailure } from "@/core/utils/reportFailure";
import { toFieldText } from "@/database/extra-fields/toFieldText";
import { toLoggedText } from "@/dictionary/toLoggedText";
import {
  ActiveBookDelegate,
  type ObservableActiveBookState,
} from "@/dictionary/translate/ActiveBookDelegate";
import { type DefinitionToSave, writeDefinition } from "@/dictionary/translate/DefinitionToSave";
import { showNotifyLongText } from "@/dictionary/translate/showNotifyLongText";
import { AddVocabularyDelegate } from "@/state/terms/AddVocabularyDelegate";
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
  private readonly addVocabularyDelegate: AddVocabularyDelegate;
  private readonly converter = new VocabularyTextConverter();

  constructor(
    private readonly screen: ScreenTools,
    private readonly activeBook: ObservableActiveBookState,
  ) {
    this.activeBookDelegate = new ActiveBookDelegate(screen, activeBook);
    this.addVocabularyDelegate = new AddVocabularyDelegate(screen);
  }

  readonly checkAdded = (text: string, definition: string): boolean =>
    this.activeBookDelegate.checkAdded(toLine(text), toLine(definition));

  /** True when the word is in the word book. */
  readonly addWord = async (word: WordToSave, source: keyof typeof LINES): Promise<boolean> => {
    const text = toLine(word.text);
    const definition = toLine(word.definition);
    if (!definition) return false;
    const { dialogDelegate, rootStore } = this.screen;
    const { selectedCategory, selectedCategoryImage } = this.activeBook;
    if (!selectedCategory) {
      dialogDelegate.showSaveFailedDialog({ errorCode: ErrorCode.GENERAL__UNKNOWN_ERROR });
      return false;
    }
    const language = rootStore.setStore.currentSet?.learningLanguageCode ?? "";
    RemoteLogger.logEvent("kest_add_word", { text: toLoggedText(text), source, language, where: "AI" });
    showNotifyLongText(text, dialogDelegate).catch((failure) => reportFailure(failure, "Length notice"));
    const { pronunciation = "", example, context } = word;
    try {
      await this.addVocabularyDelegate.addVocabularyByText({
        text: this.converter.convertVocabularyText(text, { image: "", pronunciation }),
        meaning: writeDefinition({ definition, example, context }, LINES[source]),
        source: "google",
        categoryName: selectedCategory,
        categoryImage: selectedCategoryImage,
      });
    } catch (caught) {
      dialogDelegate.showSaveFailedDialog(toFailure(caught));
      return false;
    }
    this.activeBookDelegate.addSaved(text, definition);
    return true;
  };
}

/** The AI breaks its lines where it likes. */
const toLine = (text: string): string => toFieldText(text.replace(/\s+/g, " "));
