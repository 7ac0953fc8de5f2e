/*
 * Puts together a title bar with a back button, which dismisses the screen, and a save button,
 * which runs the caller's onSave. Going back does not call onSave.
 */
import { strings } from "@/core/strings/strings";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import { ObservableTitleTopBar } from "@/ui-framework/models/ObservableTitleTopBar";
import { ObservableTopBarButton } from "@/ui-framework/models/ObservableTopBarButton";
import { createBackButton } from "@/ui-framework/topBar/createBackButton";

/** The top bar of a form that is saved from there. */
export function createSaveBar(
  title: keyof typeof strings,
  navigatorDelegate: NavigatorDelegate,
  onSave: () => void,
): ObservableTitleTopBar {
  const back = createBackButton(() => navigatorDelegate.dismissScreen());
  const save = new ObservableTopBarButton("SAVE_BTN", strings.save, null, onSave);
  // The title travels as a key of strings, not as text, so an unknown key does not compile.
  return new ObservableTitleTopBar("", back, save, false, 0, title);
}
