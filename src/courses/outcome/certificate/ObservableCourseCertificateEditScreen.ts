import { observable } from "mobx";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";

export class ObservableCourseCertificateEditScreen extends ObservableScreen {
  @observable accessor displayCertName = "";
  /** The learner has asked for a certificate without a name, or with one that doesn't fit on it. */
  @observable accessor isErrorCertName = false;
  /** The certificate is on its way. */
  @observable accessor cantClickBtn = false;
}
