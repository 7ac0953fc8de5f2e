import { ScreenFactory } from "../containers/ScreenFactory";
import type { ThemedOptions } from "../containers/ScreenProps";
import { RequestDialogs } from "./RequestDialogs";

export class FormScreenFactory extends ScreenFactory {
  createRequestDialogs(styles: ThemedOptions): RequestDialogs {
    return new RequestDialogs(this.createDialogDelegate(styles));
  }
}
