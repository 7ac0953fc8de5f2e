import { ScreenName } from "@/core/enums/ScreenName";
import type { PickedDocument } from "@/platform/documents";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";

/** Brings a document into the app, and offers to open it. */
export function openImportDialog(navigatorDelegate: NavigatorDelegate, pdf: PickedDocument): void {
  const goToPdf = (name: string) => navigatorDelegate.push(ScreenName.PDF_READER_SCREEN, { name });
  navigatorDelegate.showLightBox(ScreenName.LIGHT_BOX_UPLOAD_PDF, { pdf, goToPdf });
}
