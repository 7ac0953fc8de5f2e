import { strings } from "@/core/strings/strings";
import type { NavigatorDelegate } from "../containers/NavigatorDelegate";
import { ObservableTitleTopBar } from "../models/ObservableTitleTopBar";
import { ObservableTopBarButton } from "../models/ObservableTopBarButton";
import { createBackButton } from "../top-bar/createBackButton";

/** The top bar of a form that is saved from there. A form that asks before it is left gives its own way back. */
export function createSaveBar(
  title: keyof typeof strings,
  navigatorDelegate: Pick<NavigatorDelegate, "dismissScreen">,
  onSave: () => void,
): ObservableTitleTopBar {
  const back = createBackButton(() => navigatorDelegate.dismissScreen());
  const save = new ObservableTopBarButton("SAVE_BTN", strings.save, null, onSave);
  return new ObservableTitleTopBar("", back, save, false, 0, title);
}
