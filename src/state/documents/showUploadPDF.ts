import { reportFailure } from "@/core/utils/reportFailure";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import { offerToLoadAgain } from "@/ui-framework/messages/offerToLoadAgain";
import { openImportDialog } from "./openImportDialog";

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
