import { ScreenName } from "@/core/enums/ScreenName";
import type { PickedDocument } from "@/platform/documents";

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.LIGHT_BOX_UPLOAD_PDF]: {
      pdf: PickedDocument;
      /** Opens the reader for the document of this name. */
      goToPdf(name: string): void;
    };
  }
}
