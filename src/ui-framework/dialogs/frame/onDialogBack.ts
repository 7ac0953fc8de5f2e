import { toLightBoxViewProps } from "./LightBoxViewProps";
import { getShownDialog } from "./useShownRecord";

/** The back button closes a dialog that may be closed without a choice, and never reaches what lies below. */
export function onDialogBack(screen: Parameters<typeof toLightBoxViewProps>[0]): boolean {
  const dialog = getShownDialog(toLightBoxViewProps(screen));
  if (dialog?.showCloseButton || dialog?.closeOnTouchOutside) screen.navigatorDelegate.dismissLightBox();
  return true;
}
