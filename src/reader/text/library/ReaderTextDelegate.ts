import { runInAction } from "mobx";
import { toFailure } from "@/core/actions/toFailure";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import type { TextRange } from "@/core/text/TextRange";
import { Images } from "@/core/theme/Images";
import { reportFailure } from "@/core/utils/reportFailure";
import { clipboard } from "@/platform/clipboard";
import { getEarlierTextId } from "@/state/reading/getEarlierTextId";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { showSnackBar } from "@/ui-framework/messages/messages";
import type { ClipboardHistoryDelegate, EarlierText } from "../../library/ClipboardHistoryDelegate";
import type { HistoryReaderDelegate } from "../../library/HistoryReaderDelegate";
import type { HistoryAnswer } from "../../library/history/ClipboardHistoryScreenDelegate";
import type { SaveClipboardDelegate, SavedText } from "../../library/SaveClipboardDelegate";
import type { ReadingPlaces } from "../../shared/ReadingPlaces";
import type { ObservableClipboardReaderScreen } from "../ObservableClipboardReaderScreen";
import type { ReaderPagesDelegate } from "../pages/ReaderPagesDelegate";
import type { TextReaderParams } from "../TextReaderParams";
import { createTextSource, type TextSource } from "../TextSource";
import { textReaderStrings } from "../textReaderStrings";
import { createSavedText } from "./createSavedText";

interface Parts {
  pagesDelegate: ReaderPagesDelegate;
  saveClipboardDelegate: Pick<SaveClipboardDelegate, "read" | "saveAdd">;
  clipboardHistoryDelegate: Pick<
    ClipboardHistoryDelegate,
    "getAllClipboardHistory" | "read" | "find" | "saveAdd" | "clear"
  >;
  historyReaderDelegate: Pick<HistoryReaderDelegate, "saveAdd" | "delete">;
  places: Pick<ReadingPlaces, "get" | "set">;
}

/** Where a text opens, and who is told where it is left. Without a place the one of the last time is looked for. */
type TextOpening = Pick<TextReaderParams, "place" | "onPlace">;

const hasUnsavedEdit = ({ isEdited, savedClipBoardObj, text }: TextSource): boolean =>
  isEdited && savedClipBoardObj?.text !== text;

/** Which text is read: it can be edited, kept, and exchanged for an earlier one. */
export class ReaderTextDelegate {
  private edited: TextRange = { start: 0, end: 0 };
  /** How the shown text was opened. */
  private opening: TextOpening = {};
  /** The same of the text that the learner came with, while an earlier one is shown. */
  private originalOpening: TextOpening = {};
  /** What the reading history was told last. */
  private recorded: { id: string; text: string } | undefined;

  constructor(
    private readonly screen: OpenScreen<object, ObservableClipboardReaderScreen>,
    private readonly parts: Parts,
  ) {
    parts.pagesDelegate.onMoved = this.keepPlace;
  }

  private get model(): ObservableClipboardReaderScreen {
    return this.screen.observableScreen;
  }

  readonly show = (source: Partial<TextSource>, opening: TextOpening = {}): void => {
    this.keepPlace();
    this.opening = opening;
    this.parts.pagesDelegate.restart(opening.place);
    runInAction(() => {
      this.model.source = createTextSource(source);
      this.model.selection = null;
    });
  };

  /** The next time, the text opens where the learner stops. */
  readonly keepPlace = (): void => this.opening.onPlace?.(this.parts.pagesDelegate.place);

  /**
   * Records the shown text in the reading history. That opens a text from the library or from the earlier texts,
   * so one that is in neither joins the earlier ones.
   */
  readonly saveHistoryReader = async (): Promise<void> => {
    const { source, hasText } = this.model;
    if (!hasText) return;
    const { id, title, image } = source.savedClipBoardObj ?? {
      ...createSavedText(source),
      id: getEarlierTextId(await this.findEarlier(source.text)),
    };
    void this.findPlace(source, id);
    // One that has just joined the library is the same text as before.
    if (this.recorded?.text === source.text && this.recorded.id !== id)
      this.parts.historyReaderDelegate.delete(this.recorded.id);
    this.recorded = { id, text: source.text };
    const now = new Date();
    this.parts.historyReaderDelegate.saveAdd({
      id,
      title: title ?? "",
      image: image ?? "",
      isClipboard: true,
      updatedDate: now,
      createdDate: now,
    });
  };

  /** Shows a text of the library. */
  readonly openSaved = async (textId: string): Promise<void> => {
    const saved = await this.parts.saveClipboardDelegate.read(textId).catch((failure) => {
      reportFailure(failure, "saved texts");
      return null;
    });
    if (saved === null) showSnackBar({ text: textReaderStrings.textNotOpened });
    else if (saved) this.show({ text: saved.text ?? "", savedClipBoardObj: saved, fromWeb: saved.fromWeb });
    else {
      this.parts.historyReaderDelegate.delete(textId);
      showSnackBar({ text: textReaderStrings.textIsGone });
    }
  };

  /** Shows an earlier text whole, or what there is of it. */
  readonly openEarlier = async (earlier: EarlierText): Promise<void> => {
    const text = await this.parts.clipboardHistoryDelegate
      .read(earlier)
      .catch((failure) => reportFailure(failure, "earlier texts"));
    this.show({ text: text ?? earlier.text ?? "" });
  };

  /** The text that was copied last, which joins the earlier ones. */
  readonly paste = async (isAsked = true): Promise<void> => {
    const text = await clipboard.getText().catch(() => "");
    if (text.trim()) {
      this.show({ text });
      await this.saveHistoryReader();
    } else if (isAsked) showSnackBar({ text: textReaderStrings.nothingCopied });
  };

  readonly loadHistory = (): void => {
    runInAction(() => {
      this.model.clipBoardTextHistory = this.parts.clipboardHistoryDelegate.getAllClipboardHistory();
    });
  };

  /** The page that is shown goes into the edit box. */
  readonly goToEdit = (): void => {
    const { textPagination, page } = this.model.layout;
    const { start, end } = textPagination[page] ?? { start: 0, end: 0 };
    this.edited = { start, end };
    this.onEditText(this.model.text.slice(start, end));
  };

  readonly onEditText = (text: string): void => {
    runInAction(() => {
      this.model.editText = text;
    });
  };

  readonly saveEdit = (): void => {
    const { editText, source } = this.model;
    if (editText === null) return;
    const { start, end } = this.edited;
    const isChanged = editText !== source.text.slice(start, end);
    runInAction(() => {
      this.model.editText = null;
      if (isChanged)
        this.model.source = {
          ...source,
          text: source.text.slice(0, start) + editText + source.text.slice(end),
          isEdited: true,
        };
    });
  };

  /** A new text gets its name first. An edited one takes the place of its earlier version only when the learner wants it. */
  readonly saveClipBoard = (): void => {
    const { source, isSaved } = this.model;
    if (isSaved) return;
    if (source.savedClipBoardObj) this.openConfirmReplaceEdit();
    else
      this.screen.navigatorDelegate.push(ScreenName.SAVE_CLIP_BOARD_SCREEN, {
        saved: createSavedText(source),
        onSaved: (saved) => this.dispatchSaveClipBoard(source, saved),
      });
  };

  readonly openConfirmReplaceEdit = (): void => {
    const { dialogDelegate } = this.screen;
    dialogDelegate.confirm({
      icon: Images.WONDER,
      title: strings.saveTheNewRecord,
      message: strings.replaceSaved,
      refusal: strings.Cancel2,
      answer: strings.Save,
      onConfirm: () => this.submitEditClipBoard(),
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
      } else this.screen.navigatorDelegate.dismissScreen();
    });

  readonly goToClipBoardHistory = (): void =>
    this.screen.navigatorDelegate.push(ScreenName.CLIP_BOARD_HISTORY_SCREEN, {
      clipBoardTextHistory: this.model.clipBoardTextHistory,
      read: this.parts.clipboardHistoryDelegate.read,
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
      if (!model.originalSource)
        this.originalOpening = { ...this.opening, place: this.parts.pagesDelegate.place };
      this.show({ text });
      void this.saveHistoryReader();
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
    this.screen.dialogDelegate.confirm({
      icon: Images.BIG_SMILE,
      message: strings.remindSaveClipBoard,
      refusal: strings.notNow,
      onRefuse: drop,
      answer: strings.Save,
      onConfirm: () => this.submitEditClipBoard(drop),
    });
  }

  private showOriginal(): void {
    const { originalSource } = this.model;
    if (!originalSource) return;
    this.show(originalSource, this.originalOpening);
    runInAction(() => {
      this.model.originalSource = null;
    });
  }

  /** Goes on where this text was left, unless the learner or another reader has chosen a place. */
  private async findPlace({ text }: TextSource, id: string): Promise<void> {
    const { pagesDelegate, places } = this.parts;
    const { opening } = this;
    if (opening.onPlace) return;
    const place = await places.get(id);
    opening.onPlace ??= (reached) => places.set(id, reached);
    const isFree = opening === this.opening && opening.place === undefined && pagesDelegate.place === 0;
    if (isFree && place > 0 && place < text.length) pagesDelegate.goTo(place);
  }

  private async findEarlier(text: string): Promise<EarlierText> {
    const { clipBoardTextHistory } = this.model;
    const found = await this.parts.clipboardHistoryDelegate.find(clipBoardTextHistory, text);
    return found ?? this.addEarlier(text);
  }

  private addEarlier(text: string): EarlierText {
    const entry = { text, createdDate: new Date() };
    this.parts.clipboardHistoryDelegate.saveAdd(entry);
    runInAction(() => {
      this.model.clipBoardTextHistory = [entry, ...this.model.clipBoardTextHistory];
    });
    return entry;
  }

  private async submitEditClipBoard(goOn?: () => void): Promise<void> {
    const { source } = this.model;
    const saved = createSavedText(source);
    try {
      await this.parts.saveClipboardDelegate.saveAdd(saved);
    } catch (caught) {
      this.screen.dialogDelegate.showSaveFailedDialog(toFailure(caught));
      return;
    }
    this.dispatchSaveClipBoard(source, saved, goOn);
  }

  /** The library has the text now. `goOn` follows once the learner has seen that. */
  private dispatchSaveClipBoard(source: TextSource, savedClipBoardObj: SavedText, goOn?: () => void): void {
    const { model } = this;
    const { dialogDelegate } = this.screen;
    // The text is safe, whether or not the device lets it be copied.
    clipboard.setText(source.text).catch(() => {});
    // The learner may have gone on to another text meanwhile.
    if (model.source === source) {
      this.opening.onPlace = (place) => this.parts.places.set(savedClipBoardObj.id, place);
      this.keepPlace();
    }
    runInAction(() => {
      if (model.source === source) model.source = { ...source, savedClipBoardObj };
      if (model.originalSource === source) model.originalSource = { ...source, savedClipBoardObj };
    });
    if (this.recorded?.text === source.text && model.source.savedClipBoardObj === savedClipBoardObj)
      void this.saveHistoryReader();
    dialogDelegate.showCustomDialog({
      icon: Images.CHECKED_ICON,
      message: strings.savedClipboard,
      hidesCloseButton: true,
      closeOnTouchOutside: !goOn,
      buttonList: [
        {
          testID: "OKAY_BTN",
          text: strings.gotIt,
          onPress: () => dialogDelegate.dismiss(goOn),
        },
      ],
    });
  }
}
