import { reportFailure } from "@/core/utils/reportFailure";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import { openImportDialog } from "./openImportDialog";

/** Lets the learner choose a document to bring into the app. */
export async function showUploadPDF(navigatorDelegate: NavigatorDelegate): Promise<void> {
  try {
    // What reads documents is loaded when the first one comes.
    const { documents } = await import("@/platform/documents");
    const pdf = await documents.pick();
    if (pdf) openImportDialog(navigatorDelegate, pdf);
  } catch (failure) {
    reportFailure(failure, "document");
  }
}
