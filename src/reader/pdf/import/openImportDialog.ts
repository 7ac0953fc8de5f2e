/*
 * Picks a document and hands it to the upload light box with a callback, so the reader is pushed
 * when the light box calls back, not when the pick is done.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { reportFailure } from "@/core/utils/reportFailure";
import { documents } from "@/platform/documents";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import { SecondaryScreenStyle } from "@/ui-framework/styles/SecondaryScreenStyle";
import "./UploadPdfParams";

/** Lets the learner choose a document, brings it into the app and opens it. */
export async function openImportDialog(navigatorDelegate: NavigatorDelegate): Promise<void> {
  const pdf = await documents.pick().catch((failure) => reportFailure(failure, "document"));
  // A failed pick has been reported above and ends here like one without a choice.
  if (!pdf) return;
  // The name is the stored one, which can differ from the picked one, as in “A (2).pdf”.
  const goToPdf = (name: string) => navigatorDelegate.push(ScreenName.PDF_READER_SCREEN, { name });
  navigatorDelegate.showLightBox(
    ScreenName.LIGHT_BOX_UPLOAD_PDF,
    { pdf, goToPdf },
    SecondaryScreenStyle.LIGHT_BOX_SCREEN_STYLES,
  );
}
