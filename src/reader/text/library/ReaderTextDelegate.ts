import { runInAction } from "mobx";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { Images } from "@/core/theme/Images";
import { clipboard } from "@/platform/clipboard";
import { getEarlierTextId } from "@/state/reading/getEarlierTextId";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import type { DialogDelegate } from "@/ui-framework/delegates/DialogDelegate";
import { showSnackBar, showToast } from "@/ui-framework/messages/messages";
import type { ClipboardHistoryDelegate } from "../../library/ClipboardHistoryDelegate";
import type { HistoryReaderDelegate } from "../../library/HistoryReaderDelegate";
import type { HistoryAnswer } from "../../library/history/ClipboardHistoryParams";
import type { SaveClipboardDelegate } from "../../library/SaveClipboardDelegate";
import type { SavedText } from "../../library/SavedText";
import type { ObservableClipboardReaderScreen } from "../ObservableClipboardReaderScreen";
import type { ReaderPagesDelegate } from "../pages/ReaderPagesDelegate";
import type { TextRange } from "../selection/TextRange";
import { createTextSource, type TextSource } from "../TextSource";
import { textReaderStrings } from "../textReaderStrings";
import { createSavedText } from "./createSavedText";

interface Parts {
  pagesDelegate: ReaderPagesDelegate;
  dialogDelegate: DialogDelegate;
  navigatorDelegate: NavigatorDelegate;
  saveClipboardDelegate: Pick<SaveClipboardDelegate, "saveAdd">;
  clipboardHistoryDelegate: Pick<ClipboardHistoryDelegate, "getAllClipboardHistory" | "saveAdd" | "clear">;
  historyReaderDelegate: Pick<HistoryReaderDelegate, "saveAdd">;
}

const hasUnsavedEdit = ({ isEdited, saved, text }: TextSource): boolean => isEdited && saved?.text !== text;

/** Which text is read: it can be edited, kept, and exchanged for an earlier one. */
export class ReaderTextDelegate {
  private edited: TextRange = { start: 0, end: 0 };

  constructor(
    private readonly model: ObservableClipboardReaderScreen,
    private readonly parts: Parts,
  ) {}

  readonly show = (source: Partial<TextSource>): void => {
    this.parts.pagesDelegate.restart();
    runInAction(() => {
      this.model.source = createTextSource(source);
      this.model.selection = null;
    });
    if (source.saved) this.remember(source.saved);
  };

  /** The text that was copied last, which joins the earlier ones. */
  readonly paste = async (isAsked = true): Promise<void> => {
    const text = await clipboard.getText().catch(() => "");
    if (text.trim()) this.showNew(text);
    else if (isAsked) showSnackBar({ text: textReaderStrings.nothingCopied });
  };

  readonly loadHistory = (): void => {
    runInAction(() => {
      this.model.clipBoardTextHistory = this.parts.clipboardHistoryDelegate.getAllClipboardHistory();
    });
  };

  /** The page that is shown goes into the edit box; without a text it is an empty one. */
  readonly goToEdit = (): void => {
    const { pages, page } = this.model.layout;
    const { start, end } = (this.model.hasText && pages[page]) || { start: 0, end: 0 };
    this.edited = { start, end };
    this.onEditText(this.model.text.slice(start, end));
  };

  readonly onEditText = (text: string): void => {
    runInAction(() => {
      this.model.editText = text;
    });
  };

  readonly saveEdit = (): void => {
    const { editText, source, hasText } = this.model;
    if (editText === null) return;
    const { start, end } = this.edited;
    const isNew = !hasText && editText.trim() !== "";
    const isChanged = editText !== source.text.slice(start, end);
    runInAction(() => {
      this.model.editText = null;
      if (isChanged && !isNew)
        this.model.source = {
          ...source,
          text: source.text.slice(0, start) + editText + source.text.slice(end),
          isEdited: true,
        };
    });
    if (isNew) this.showNew(editText, true);
  };

  /** An edited text takes the place of its earlier version only when the learner wants it. */
  readonly saveClipBoard = (): void => {
    const { source, isSaved } = this.model;
    if (isSaved) return;
    if (source.saved) this.openConfirmReplaceEdit();
    else this.save();
  };

  readonly openConfirmReplaceEdit = (): void => {
    const { dialogDelegate } = this.parts;
    dialogDelegate.confirm({
      icon: Images.WONDER,
      title: strings.saveTheNewRecord,
      message: strings.replaceSaved,
      refusal: strings.Cancel2,
      answer: strings.Save,
      onConfirm: () => this.save(),
    });
  };

  /** Leaves the reader, and asks first whether to keep what the learner wrote. */
  readonly leave = (): void =>
    this.openConfirmDontSaveAfterEdit(() => {
      const { originalSource } = this.model;
      if (originalSource && hasUnsavedEdit(originalSource)) {
        // The learner must see which text the question is about.
        this.showOriginal();
        this.leave();
      } else this.parts.navigatorDelegate.dismissScreen();
    });

  readonly goToClipBoardHistory = (): void =>
    this.parts.navigatorDelegate.push(ScreenName.CLIP_BOARD_HISTORY_SCREEN, {
      clipBoardTextHistory: this.model.clipBoardTextHistory,
      onBackFromHistory: this.onBackFromHistory,
    });

  readonly onBackFromHistory = ({ text = "", resetHistory }: HistoryAnswer): void => {
    const { model } = this;
    if (resetHistory) {
      runInAction(() => {
        model.clipBoardTextHistory = [];
      });
      this.parts.clipboardHistoryDelegate.clear();
      return;
    }
    const original = model.originalSource ?? model.source;
    const showEarlier = () => {
      this.show({ text });
      runInAction(() => {
        model.originalSource = original;
      });
    };
    // The text that the learner came with is only put aside; an earlier one is dropped.
    if (model.originalSource) this.openConfirmDontSaveAfterEdit(showEarlier);
    else showEarlier();
  };

  readonly backToCurrentClipBoard = (): void => {
    if (this.model.originalSource) this.openConfirmDontSaveAfterEdit(() => this.showOriginal());
  };

  /** Comes before the shown text is dropped: asks whether to keep it, if that would lose an edit. */
  private openConfirmDontSaveAfterEdit(drop: () => void): void {
    if (!hasUnsavedEdit(this.model.source)) {
      drop();
      return;
    }
    this.parts.dialogDelegate.confirm({
      icon: Images.BIG_SMILE,
      message: strings.remindSaveClipBoard,
      refusal: strings.notNow,
      onRefuse: drop,
      answer: strings.Save,
      onConfirm: () => this.save(drop),
    });
  }

  private showOriginal(): void {
    const { originalSource } = this.model;
    if (!originalSource) return;
    this.show(originalSource);
    runInAction(() => {
      this.model.originalSource = null;
    });
  }

  private showNew(text: string, isEdited = false): void {
    const { clipBoardTextHistory } = this.model;
    this.show({ text, isEdited });
    if (clipBoardTextHistory[0]?.text === text) return;
    const entry = { text, createdDate: new Date() };
    this.parts.clipboardHistoryDelegate.saveAdd(entry);
    this.remember({ ...createSavedText(this.model.source), id: getEarlierTextId(entry) });
    runInAction(() => {
      this.model.clipBoardTextHistory = [entry, ...clipBoardTextHistory];
    });
  }

  /** Only what the library or the list of earlier texts has can be opened again from the reading history. */
  private remember({ id, title, image }: SavedText): void {
    const now = new Date();
    this.parts.historyReaderDelegate.saveAdd({
      id,
      title: title ?? "",
      image: image ?? "",
      isClipboard: true,
      updatedDate: now,
      createdDate: now,
    });
  }

  private save(onSaved?: () => void): void {
    const { model, parts } = this;
    const { source } = model;
    const saved = createSavedText(source);
    void parts.saveClipboardDelegate.saveAdd(saved, {
      onSaveSucceeded: () => {
        // The learner may have gone on to another text meanwhile.
        runInAction(() => {
          if (model.source === source) model.source = { ...source, saved };
          if (model.originalSource === source) model.originalSource = { ...source, saved };
        });
        this.remember(saved);
        showToast(strings.savedClipboard);
        onSaved?.();
      },
      onSaveFailed: (failure) => parts.dialogDelegate.showSaveFailedDialog(failure),
    });
  }
}
