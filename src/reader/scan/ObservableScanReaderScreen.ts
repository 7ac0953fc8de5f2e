import { computed, observable, observableRef } from "mobx";
import { ObservableClipboardReaderScreen } from "../text/ObservableClipboardReaderScreen";
import type { ScannedPage } from "./toScannedPage";

export class ObservableScanReaderScreen extends ObservableClipboardReaderScreen {
  @observable accessor isReadingPhoto = false;
  /** Why the last photo gave no text. */
  @observable accessor problem: "noText" | "failed" | null = null;
  @observableRef accessor scanned: ScannedPage | null = null;

  constructor(componentId: string) {
    super(componentId);
  }

  override get text(): string {
    return this.scanned?.content ?? "";
  }

  /** Of the block that was tapped; empty when none is marked. */
  @computed get idText(): string {
    return this.scanned?.blocks.find(({ location }) => location === this.selection?.start)?.id ?? "";
  }
}
