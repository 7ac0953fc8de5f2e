import { RemoteLogger } from "@/core/analytics/RemoteLogger";
import { ErrorCode } from "@/core/enums/ErrorCode";
import type { RootStores } from "@/core/store/RootStores";
import { reportFailure } from "@/core/utils/reportFailure";
import { DefinitionExtraFieldDetails } from "@/database/extra-fields/DefinitionExtraFieldDetails";
import { writeExtraFields } from "@/database/extra-fields/writeExtraFields";
import type { ActiveBookDelegate } from "@/dictionary/translate/ActiveBookDelegate";
import type { ObservableActiveBookState } from "@/dictionary/translate/ObservableActiveBookState";
import { showLengthNotice } from "@/dictionary/translate/showLengthNotice";
import type { AddVocabularyDelegate } from "@/state/terms/AddVocabularyDelegate";
import { VocabularyTextConverter } from "@/state/terms/VocabularyTextConverter";
import type { DialogDelegate } from "@/ui-framework/delegates/DialogDelegate";

interface WordToSave {
  text: string;
  definition: string;
  example?: string;
  /** The sentence where the learner met it. */
  context?: string;
  pronunciation?: string;
}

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
    this.activeBookDelegate.checkAdded(toPlainText(text), toPlainText(definition));

  /** True when the word is in the word book. */
  readonly addWord = async (word: WordToSave, source: string): Promise<boolean> => {
    const text = toPlainText(word.text);
    const definition = toPlainText(word.definition);
    if (!definition) return false;
    const { wbSelected, wbImage } = this.activeBook;
    if (!wbSelected) {
      this.dialogDelegate.showSaveFailedDialog({ errorCode: ErrorCode.GENERAL__UNKNOWN_ERROR });
      return false;
    }
    const language = this.setStore.currentSet?.learningLanguageCode ?? "";
    RemoteLogger.logEvent("kest_add_word", { text, source, language, where: "AI" });
    showLengthNotice(text, this.dialogDelegate).catch((failure) => reportFailure(failure, "Length notice"));
    const isSaved = await new Promise<boolean>((resolve) =>
      this.addVocabularyDelegate.addVocabularyByText(
        this.converter.convertVocabularyText(text, { image: "", pronunciation: word.pronunciation ?? "" }),
        writeDefinition({ ...word, definition }),
        "google",
        wbSelected,
        wbImage || null,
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

/** In a term's texts, these signs would begin a field or another meaning. */
const toPlainText = (text: string): string =>
  text.replace(/\s+/g, " ").replaceAll("[", "(").replaceAll("]", ")").replaceAll("|", "/").trim();

function writeDefinition({ definition, example = "", context }: WordToSave): string {
  const fields: Record<string, string | undefined> = {
    example,
    context: context || undefined,
    platForm: "app",
  };
  return writeExtraFields(definition, DefinitionExtraFieldDetails, (key) => fields[key]);
}
