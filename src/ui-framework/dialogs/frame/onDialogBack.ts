import type { LightBoxViewProps } from "./LightBoxViewProps";
import { getShownDialog } from "./useShownRecord";

/** The back button closes a dialog that may be closed without a choice, and never reaches what lies below. */
export function onDialogBack(screen: LightBoxViewProps): boolean {
  const dialog = getShownDialog(screen);
  if (dialog?.showCloseButton || dialog?.closeOnTouchOutside) screen.navigatorDelegate.dismissLightBox();
  return true;
}
