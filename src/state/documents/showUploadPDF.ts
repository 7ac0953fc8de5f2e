import { ScreenName } from "@/core/enums/ScreenName";
import { reportFailure } from "@/core/utils/reportFailure";
import type { PickedDocument } from "@/platform/documents";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import { offerToLoadAgain } from "@/ui-framework/messages/offerToLoadAgain";

/** Brings a document into the app, and offers to open it. */
export function openImportDialog(navigatorDelegate: NavigatorDelegate, pdf: PickedDocument): void {
  const goToPdf = (name: string) => navigatorDelegate.push(ScreenName.PDF_READER_SCREEN, { name });
  navigatorDelegate.showLightBox(ScreenName.LIGHT_BOX_UPLOAD_PDF, { pdf, goToPdf });
}

/** Lets the learner choose a document to bring into the app. */
export async function showUploadPDF(navigatorDelegate: NavigatorDelegate): Promise<void> {
  // What reads documents is loaded when the first one comes.
  const loaded = await import("@/platform/documents").catch((failure) => {
    offerToLoadAgain(failure, "document", () => showUploadPDF(navigatorDelegate));
  });
  try {
    const pdf = await loaded?.documents.pick();
    if (pdf) openImportDialog(navigatorDelegate, pdf);
  } catch (failure) {
    reportFailure(failure, "document");
  }
}
