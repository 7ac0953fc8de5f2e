import type { LightBoxViewProps } from "./LightBoxViewProps";
import { toLightBoxViewProps } from "./LightBoxViewProps";

/** The back button closes a dialog that may be closed without a choice, and never reaches what lies below. */
export function onDialogBack(screen: Parameters<typeof toLightBoxViewProps>[0]): boolean {
  const { observableLightBox, navigatorDelegate }: LightBoxViewProps = toLightBoxViewProps(screen);
  const { dialog } = observableLightBox;
  if (dialog?.showCloseButton || dialog?.closeOnTouchOutside) navigatorDelegate.dismissLightBox();
  return true;
}
