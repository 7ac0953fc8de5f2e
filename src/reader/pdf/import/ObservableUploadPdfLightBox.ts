import { observable } from "mobx";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";

export class ObservableUploadPdfLightBox extends ObservableScreen {
  /** The document has no text that could be read. */
  @observable accessor isError = false;
  /** 0 while nobody can tell, 100 when the document is there. */
  @observable accessor percent = 0;
}
