import { runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import type { EventBus } from "@/core/events/EventBus";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import type { ObservableCourseCertificateEditScreen } from "./ObservableCourseCertificateEditScreen";

declare module "@/core/actions/ActionPayloads" {
  interface ActionPayloads {
    [ActionType.GET_CERT_SUCCEEDED]: { name: string };
  }
}

/** The certificate has one line for the name. */
export const MAX_NAME = 40;

/** Asks for the name that a certificate is to carry. */
export class CourseCertificateEditDelegate {
  constructor(
    private readonly eventBus: EventBus,
    private readonly observableScreen: ObservableCourseCertificateEditScreen,
    private readonly navigatorDelegate: Pick<NavigatorDelegate, "dismissScreen">,
  ) {}

  readonly onChangeTextCourse = (text: string): void => {
    runInAction(() =>
      Object.assign(this.observableScreen, { displayCertName: text, isErrorCertName: false }),
    );
  };

  /** The lesson list below makes the certificate, and tells how that went. */
  readonly checkCanGetCourseCert = (): void => {
    const { observableScreen } = this;
    if (observableScreen.cantClickBtn) return;
    const name = observableScreen.displayCertName.replace(/\s+/g, " ").trim();
    const isErrorCertName = name === "" || name.length > MAX_NAME;
    runInAction(() => Object.assign(observableScreen, { isErrorCertName, cantClickBtn: !isErrorCertName }));
    if (isErrorCertName) return;
    this.navigatorDelegate.dismissScreen();
    this.eventBus.publish(createAction(ActionType.GET_CERT_SUCCEEDED, { name }));
  };
}
