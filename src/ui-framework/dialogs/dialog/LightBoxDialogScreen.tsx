/*
 * Registers the plain message dialog as a light box. Its view turns the screen into frame props,
 * DialogFrame finds the record and draws the surroundings, and LightBoxDialog fills in the body
 * from what the frame hands over.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { defineLightBox } from "../../containers/defineScreen";
import { DialogFrame } from "../frame/DialogFrame";
import { type LightBoxViewProps, toLightBoxViewProps } from "../frame/LightBoxViewProps";
import { onDialogBack } from "../frame/onDialogBack";
import { LightBoxDialog } from "./LightBoxDialog";

const LightBoxDialogScreen = (props: LightBoxViewProps) => (
  <DialogFrame {...props}>{(body) => <LightBoxDialog {...body} />}</DialogFrame>
);

export const LightBoxDialogScreenContainer = defineLightBox({
  name: ScreenName.LIGHT_BOX_DIALOG_SCREEN,
  onBack: onDialogBack,
  view: (screen) => <LightBoxDialogScreen {...toLightBoxViewProps(screen)} />,
});
