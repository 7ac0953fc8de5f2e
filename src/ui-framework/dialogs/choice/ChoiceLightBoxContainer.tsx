/*
 * Registers the choice dialog as a light box under its screen name. The open screen is converted
 * to view props, and the dialog frame turns these into the body props that the dialog is drawn
 * from.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { defineLightBox } from "../../containers/defineScreen";
import { DialogFrame } from "../frame/DialogFrame";
import { type LightBoxViewProps, toLightBoxViewProps } from "../frame/LightBoxViewProps";
import { onDialogBack } from "../frame/onDialogBack";
import { ChoiceDialog } from "./ChoiceDialog";

const ChoiceLightBoxScreen = (props: LightBoxViewProps) => (
  <DialogFrame {...props}>{(body) => <ChoiceDialog {...body} />}</DialogFrame>
);

export const ChoiceLightBoxContainer = defineLightBox({
  name: ScreenName.LIGHT_BOX_CHOICE_DIALOG_SCREEN,
  onBack: onDialogBack,
  view: (screen) => <ChoiceLightBoxScreen {...toLightBoxViewProps(screen)} />,
});
