import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { defineStyleSheet } from "../../styles/defineStyleSheet";
import { isLowScreen } from "../../styles/isLowScreen";
import type { Layout } from "../../styles/Layout";
import { useTheme } from "../../styles/ThemeContext";
import type { DialogRecord } from "../records/DialogRecord";
import { LightBoxFrame } from "./LightBoxFrame";
import type { LightBoxViewProps } from "./LightBoxViewProps";
import { useShownRecord } from "./useShownRecord";

export interface DialogBodyProps {
  screenLayout: Layout;
  dialog: DialogRecord;
  close(): void;
}

interface Props extends LightBoxViewProps {
  children(body: DialogBodyProps): ReactNode;
}

/** Draws the dialog of the light-box model, and closes it as its record says. */
export const DialogFrame = observer(function DialogFrame({ children, ...props }: Props) {
  const theme = useTheme();
  const dialog = useShownRecord("dialog", props);
  if (!dialog) return null;
  const { screenLayout } = props.observableScreen;
  const close = () => props.navigatorDelegate.dismissLightBox();
  return (
    <LightBoxFrame
      {...props}
      isTouchable={dialog.closeOnTouchOutside === true || dialog.onBackgroundPress !== undefined}
      onBackgroundPress={() => {
        if (dialog.closeOnTouchOutside) close();
        dialog.onBackgroundPress?.();
      }}
      containerStyle={lightBoxDialogScreenResponsiveStyles.compile(screenLayout, theme).light_box_container}
      innerStyle={{ alignSelf: "center", width: "100%", maxWidth: 480 }}
    >
      {children({ screenLayout, dialog, close })}
    </LightBoxFrame>
  );
});

const lightBoxDialogScreenResponsiveStyles = defineStyleSheet({
  baseStyles: (_scale, byBreakpoints, layout) => ({
    light_box_container: {
      alignItems: "center",
      justifyContent: "center",
      paddingHorizontal: byBreakpoints([16, 56, 106, 196]),
      paddingVertical: isLowScreen(layout) ? 12 : 48,
    },
  }),
});
