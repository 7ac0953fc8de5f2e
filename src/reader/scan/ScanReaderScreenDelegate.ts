import { computed, observable, observableRef, runInAction } from "mobx";
import { ScreenName } from "@/core/enums/ScreenName";
import { readContext } from "@/core/text/getContext";
import { reportFailure } from "@/core/utils/reportFailure";
import { photos } from "@/platform/photos";
import { recognizeText } from "@/platform/text-recognition";
import { getLearnedLanguage } from "@/state/set/getLearnedLanguage";
import { delegateStrings } from "@/ui-framework/delegates/delegateStrings";
import { showSnackBar } from "@/ui-framework/messages/messages";
import { isPassage, showLookupCard } from "../shared/showLookupCard";
import { ClipboardReaderScreenDelegate } from "../text/ClipboardReaderScreenDelegate";
import { ObservableClipboardReaderScreen } from "../text/ObservableClipboardReaderScreen";
import type { WordPlace } from "../text/pages/ReaderPagesDelegate";
import { scanStrings } from "./scanStrings";
import { type ScannedBlock, type ScannedPage, toScannedPage } from "./toScannedPage";

export class ObservableScanReaderScreen extends ObservableClipboardReaderScreen {
  @observable accessor isReadingPhoto = false;
  /** Why the last photo gave no text. */
  @observable accessor problem: "noText" | "failed" | null = null;
  @observableRef accessor scanned: ScannedPage | null = null;

  override get text(): string {
    return this.scanned?.content ?? "";
  }

  /** Of the block that was tapped; empty when none is marked. */
  @computed get idText(): string {
    return this.scanned?.blocks.find(({ location }) => location === this.selection?.start)?.id ?? "";
  }
}

/** Reads the lines of a photo where they stood. */
export class ScanReaderScreenDelegate extends ClipboardReaderScreenDelegate<ObservableScanReaderScreen> {
  /** Lets the learner take or choose a photo, and shows the text that is on it. */
  readonly scanPhoto = async (from: "camera" | "library"): Promise<void> => {
    const { model } = this;
    const photo = await photos.pick(from).catch((failure) => {
      reportFailure(failure, "scan");
      showSnackBar({ text: from === "camera" ? scanStrings.noCamera : delegateStrings.noPicture });
    });
    if (!photo) return;
    runInAction(() => {
      model.isReadingPhoto = true;
    });
    const lines = await recognizeText(photo.path).catch((failure) => reportFailure(failure, "scan"));
    runInAction(() => {
      model.isReadingPhoto = false;
      model.scanned = lines?.length ? toScannedPage(lines) : null;
      model.problem = model.scanned ? null : lines ? "noText" : "failed";
    });
  };

  /** Looks a block up. Its place is in points of the reading area. */
  readonly setPosition = (block: ScannedBlock, { top, bottom, center }: WordPlace): void => {
    const { model, parts } = this;
    const { area } = model.layout;
    const kept = block.location + block.text.replace(/-$/, "").length;
    // A word that is divided at the end of the line is taken whole.
    const rest = block.text.endsWith("-") ? model.text.slice(kept).search(/\s|$/) : 0;
    const selection = { start: block.location, end: kept + rest };
    const text = model.text.slice(selection.start, selection.end);
    runInAction(() => {
      model.selection = selection;
    });
    showLookupCard(model, parts.popupDelegate, {
      text,
      ...readContext(model.text, selection),
      isPassage: isPassage(text, getLearnedLanguage(this.screen)),
      place: { top: area.top + top, bottom: area.top + bottom, center },
      area,
    });
  };

  readonly unSelectWord = (): void => {
    if (this.model.selection) this.parts.selectionDelegate.closePopup();
  };

  readonly readAsText = (): void => {
    this.unSelectWord();
    this.screen.navigatorDelegate.push(ScreenName.CLIP_BOARD_READER_SCREEN, {
      text: this.model.text,
      source: "scan",
    });
  };
}
