import { observable } from "mobx";
import { ScreenName } from "@/core/enums/ScreenName";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";

export class ObservableUploadPdfLightBox extends ObservableScreen {
  /** The document has no text that could be read. */
  @observable accessor isError = false;
  /** 0 while nobody can tell, 100 when the document is there. */
  @observable accessor percent = 0;

  constructor(componentId: string) {
    super(componentId, ScreenName.LIGHT_BOX_UPLOAD_PDF);
  }
}
