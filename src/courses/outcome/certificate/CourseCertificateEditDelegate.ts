import { observable, runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";

export class ObservableCourseCertificateEditScreen extends ObservableScreen {
  @observable accessor displayCertName = "";
  /** The learner has asked for a certificate without a name, or with one that doesn't fit on it. */
  @observable accessor isErrorCertName = false;
  /** The certificate is on its way. */
  @observable accessor cantClickBtn = false;
}

declare module "@/core/actions/ActionPayloads" {
  interface ActionPayloads {
    [ActionType.GET_CERT_SUCCEEDED]: { name: string };
  }
}

/** The certificate has one line for the name. */
export const MAX_NAME = 40;

/** Asks for the name that a certificate is to carry. */
export class CourseCertificateEditDelegate {
  constructor(private readonly screen: OpenScreen<object, ObservableCourseCertificateEditScreen>) {}

  readonly onChangeTextCourse = (text: string): void => {
    runInAction(() =>
      Object.assign(this.screen.observableScreen, { displayCertName: text, isErrorCertName: false }),
    );
  };

  /** The lesson list below makes the certificate, and tells how that went. */
  readonly checkCanGetCourseCert = (): void => {
    const { observableScreen } = this.screen;
    if (observableScreen.cantClickBtn) return;
    const name = observableScreen.displayCertName.replace(/\s+/g, " ").trim();
    const isErrorCertName = name === "" || name.length > MAX_NAME;
    runInAction(() => Object.assign(observableScreen, { isErrorCertName, cantClickBtn: !isErrorCertName }));
    if (isErrorCertName) return;
    this.screen.navigatorDelegate.dismissScreen();
    this.screen.eventBus.publish(createAction(ActionType.GET_CERT_SUCCEEDED, { name }));
  };
}
