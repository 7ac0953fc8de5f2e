import { RemoteLogger } from "@/core/analytics/RemoteLogger";
import { ErrorCode } from "@/core/enums/ErrorCode";
import type { RootStores } from "@/core/store/RootStores";
import { reportFailure } from "@/core/utils/reportFailure";
import { toFieldText } from "@/database/extra-fields/toFieldText";
import { toLoggedText } from "@/dictionary/toLoggedText";
import type { ActiveBookDelegate } from "@/dictionary/translate/ActiveBookDelegate";
import { type DefinitionToSave, writeDefinition } from "@/dictionary/translate/DefinitionToSave";
import type { ObservableActiveBookState } from "@/dictionary/translate/ObservableActiveBookState";
import { showNotifyLongText } from "@/dictionary/translate/showNotifyLongText";
import type { AddVocabularyDelegate } from "@/state/terms/AddVocabularyDelegate";
import { VocabularyTextConverter } from "@/state/terms/VocabularyTextConverter";
import type { DialogDelegate } from "@/ui-framework/delegates/DialogDelegate";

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
  private readonly converter = new VocabularyTextConverter();

  constructor(
    private readonly dialogDelegate: DialogDelegate,
    readonly activeBookDelegate: ActiveBookDelegate,
    private readonly activeBook: ObservableActiveBookState,
    private readonly addVocabularyDelegate: AddVocabularyDelegate,
    private readonly setStore: Pick<RootStores["setStore"], "currentSet">,
  ) {}

  readonly checkAdded = (text: string, definition: string): boolean =>
    this.activeBookDelegate.checkAdded(toLine(text), toLine(definition));

  /** True when the word is in the word book. */
  readonly addWord = async (word: WordToSave, source: keyof typeof LINES): Promise<boolean> => {
    const text = toLine(word.text);
    const definition = toLine(word.definition);
    if (!definition) return false;
    const { selectedCategory, selectedCategoryImage } = this.activeBook;
    if (!selectedCategory) {
      this.dialogDelegate.showSaveFailedDialog({ errorCode: ErrorCode.GENERAL__UNKNOWN_ERROR });
      return false;
    }
    const language = this.setStore.currentSet?.learningLanguageCode ?? "";
    RemoteLogger.logEvent("kest_add_word", { text: toLoggedText(text), source, language, where: "AI" });
    showNotifyLongText(text, this.dialogDelegate).catch((failure) => reportFailure(failure, "Length notice"));
    const isSaved = await new Promise<boolean>((resolve) =>
      this.addVocabularyDelegate.addVocabularyByText(
        this.converter.convertVocabularyText(text, { image: "", pronunciation: word.pronunciation ?? "" }),
        writeDefinition({ definition, example: word.example, context: word.context }, LINES[source]),
        "google",
        selectedCategory,
        selectedCategoryImage || null,
        true,
        {
          onAddSucceeded: () => resolve(true),
          onAddFailed: (failure) => {
            this.dialogDelegate.showSaveFailedDialog(failure);
            resolve(false);
          },
        },
      ),
    );
    if (isSaved) this.activeBookDelegate.addSaved(text, definition);
    return isSaved;
  };
}

/** The AI breaks its lines where it likes. */
const toLine = (text: string): string => toFieldText(text.replace(/\s+/g, " "));
