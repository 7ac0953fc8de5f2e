/*
 * Defines the notify light box by joining the shared dialog frame, the notify body and the common
 * handling of the back button.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { defineLightBox } from "../../containers/defineScreen";
import { ObservableScreen } from "../../models/ObservableScreen";
import { DialogFrame } from "../frame/DialogFrame";
import { type LightBoxViewProps, toLightBoxViewProps } from "../frame/LightBoxViewProps";
import { onDialogBack } from "../frame/onDialogBack";
import { NotifyDialog } from "./NotifyDialog";

const NotifyDialogScreen = (props: LightBoxViewProps) => (
  <DialogFrame {...props}>{(body) => <NotifyDialog {...body} />}</DialogFrame>
);

/**
 * Back dismisses the dialog only if its record sets `showCloseButton` or `closeOnTouchOutside`;
 * otherwise the press is used up and the dialog stays.
 */
export const NotifyDialogScreenContainer = defineLightBox({
  name: ScreenName.LIGHT_BOX_NOTIFY_SCREEN,
  model: () => new ObservableScreen(),
  onBack: onDialogBack,
  view: (screen) => <NotifyDialogScreen {...toLightBoxViewProps(screen)} />,
});
