import { observable, runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { reportFailure } from "@/core/utils/reportFailure";
import { documents, type PickedDocument } from "@/platform/documents";
import { isLocked } from "@/platform/documents/isLocked";
import { files } from "@/platform/files";
import { random } from "@/platform/random";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { findFreeName, getDocumentFolder } from "../documentFolder";

export class ObservableUploadPdfLightBox extends ObservableScreen {
  /** Why the document was not taken: its pages are only pictures, it needs a password, or it can't be opened at all. */
  @observable accessor problem: "scan" | "locked" | "unreadable" | undefined;
  /** 0 while nobody can tell, 100 when the document is there. */
  @observable accessor percent = 0;
}

export interface UploadPdfParams {
  pdf: PickedDocument;
  /** Opens the reader for the document of this name. */
  goToPdf(name: string): void;
}

/** Brings a document into the app. Only one with a text is kept: nothing else could be read. */
export class UploadPdfLightBoxScreenDelegate {
  private readonly cancelling = new AbortController();
  /** The document's name in the app, once it is there. */
  private name = "";

  constructor(private readonly screen: OpenScreen<UploadPdfParams, ObservableUploadPdfLightBox>) {}

  readonly import = async (): Promise<void> => {
    const { eventBus, passedProps, rootStore } = this.screen;
    const { name, uri } = passedProps.pdf;
    const folder = getDocumentFolder(rootStore.userStore.currentUser?.userId);
    const copy = `cache/${random.uuid()}.pdf`;
    const { signal } = this.cancelling;
    try {
      await files.copy(uri, copy);
      const text = await documents.getText(copy, {
        signal,
        onProgress: (share) => this.setPercent(Math.floor(share * 99)),
      });
      if (signal.aborted) return;
      if (!text.trim()) {
        this.fail("scan");
        return;
      }
      this.name = await findFreeName(folder, name);
      await files.move(copy, `${folder}/${this.name}`);
      this.setPercent(100);
      eventBus.publish(createAction(ActionType.RELOAD_PDF));
    } catch (failure) {
      if (signal.aborted) return;
      if (!isLocked(failure)) reportFailure(failure, "document");
      this.fail(isLocked(failure) ? "locked" : "unreadable");
    } finally {
      await files.delete(copy).catch((failure) => reportFailure(failure, copy));
    }
  };

  readonly open = (): void => {
    this.close();
    this.screen.passedProps.goToPdf(this.name);
  };

  readonly close = (): void => this.screen.navigatorDelegate.dismissLightBox();

  /** However the light box was closed, an import that is still under way leaves nothing behind. */
  readonly cancel = (): void => this.cancelling.abort();

  private fail(problem: ObservableUploadPdfLightBox["problem"]): void {
    runInAction(() => {
      this.screen.observableScreen.problem = problem;
    });
  }

  private setPercent(percent: number): void {
    runInAction(() => {
      this.screen.observableScreen.percent = percent;
    });
  }
}
