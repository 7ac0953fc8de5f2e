/*
 * Ties a screen model to the form state handed to it, without copying it.
 */
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import type { ObservableSetFormState } from "./ObservableSetFormState";

export class ObservableAddEditSetScreen extends ObservableScreen {
  constructor(readonly setFormState: ObservableSetFormState) {
    super();
  }
}
