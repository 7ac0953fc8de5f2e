import { strings } from "@/core/strings/strings";
import { BarButton, type BarButtonProps } from "./BarButton";

export const BACK_ICON = "chevron-left";

type Props = Pick<BarButtonProps, "testID" | "color" | "style" | "onPress">;

/** The one way back at the top left of a screen. */
export const BackButton = ({ testID = "BACK_BTN", ...rest }: Props) => (
  <BarButton testID={testID} icon={BACK_ICON} label={strings.Back} {...rest} />
);
