import { runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import type { EventBus } from "@/core/events/EventBus";
import { reportFailure } from "@/core/utils/reportFailure";
import { documents, type PickedDocument } from "@/platform/documents";
import { files } from "@/platform/files";
import { random } from "@/platform/random";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import { findFreeName } from "../documentFolder";
import type { ObservableUploadPdfLightBox } from "./ObservableUploadPdfLightBox";

/** Brings a document into the app. Only one with a text is kept: nothing else could be read. */
export class UploadPdfLightBoxScreenDelegate {
  private readonly cancelling = new AbortController();
  /** The document's name in the app, once it is there. */
  private name = "";

  constructor(
    private readonly eventBus: EventBus,
    private readonly model: ObservableUploadPdfLightBox,
    private readonly navigatorDelegate: Pick<NavigatorDelegate, "dismissLightBox">,
    private readonly folder: string,
    private readonly goToPdf: (name: string) => void,
  ) {}

  readonly import = async ({ name, uri }: PickedDocument): Promise<void> => {
    const copy = `cache/${random.uuid()}.pdf`;
    const { signal } = this.cancelling;
    try {
      await files.write(copy, await files.readBytes(uri));
      const text = await documents.getText(copy, {
        signal,
        onProgress: (share) => this.setPercent(Math.floor(share * 99)),
      });
      if (signal.aborted) return;
      if (!text.trim()) {
        this.fail();
        return;
      }
      this.name = await findFreeName(this.folder, name);
      await files.move(copy, `${this.folder}/${this.name}`);
      this.setPercent(100);
      this.eventBus.publish(createAction(ActionType.RELOAD_PDF));
    } catch (failure) {
      if (signal.aborted) return;
      reportFailure(failure, "document");
      this.fail();
    } finally {
      await files.delete(copy).catch((failure) => reportFailure(failure, copy));
    }
  };

  readonly open = (): void => {
    this.close();
    this.goToPdf(this.name);
  };

  readonly close = (): void => this.navigatorDelegate.dismissLightBox();

  /** However the light box was closed, an import that is still under way leaves nothing behind. */
  readonly cancel = (): void => this.cancelling.abort();

  private fail(): void {
    runInAction(() => {
      this.model.isError = true;
    });
  }

  private setPercent(percent: number): void {
    runInAction(() => {
      this.model.percent = percent;
    });
  }
}
