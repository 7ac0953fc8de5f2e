/*
 * Adds request dialogs to what a screen factory creates, built on the factory's own dialog
 * delegate.
 */
import { ScreenFactory } from "../containers/ScreenFactory";
import { RequestDialogs } from "./RequestDialogs";

export class FormScreenFactory extends ScreenFactory {
  createRequestDialogs(): RequestDialogs {
    return new RequestDialogs(this.createDialogDelegate());
  }
}
