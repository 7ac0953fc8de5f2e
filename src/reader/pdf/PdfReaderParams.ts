import { ScreenName } from "@/core/enums/ScreenName";

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.PDF_READER_SCREEN]: {
      /** Of a document in the library. */
      name: string;
    };
  }
}
