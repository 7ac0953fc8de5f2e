/*
 * Finds the record for a dialog and draws it in a LightBoxFrame, leaving the body to its
 * `children` function. That function receives the layout, the record and a `close` that dismisses
 * the light box. The record also decides whether a touch on the background does anything.
 */
import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import { columnWidths, getPageMargin } from "@/core/theme/measures";
import { isLowScreen } from "../../styles/isLowScreen";
import type { Layout } from "../../styles/Layout";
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
  const dialog = useShownRecord("dialog", props);
  // Without a record not even the background is drawn. The hook has to stay above this return,
  // since hooks must run in the same order at every drawing.
  if (!dialog) return null;
  const { screenLayout } = props.observableScreen;
  const close = () => props.navigatorDelegate.dismissLightBox();
  return (
    <LightBoxFrame
      {...props}
      isTouchable={dialog.closeOnTouchOutside === true || dialog.onBackgroundPress !== undefined}
      onBackgroundPress={() => {
        // A record may ask for both, and then closing is requested before its own handler runs.
        if (dialog.closeOnTouchOutside) close();
        dialog.onBackgroundPress?.();
      }}
      containerStyle={[
        styles.container,
        { paddingHorizontal: getPageMargin(screenLayout.width) },
        isLowScreen(screenLayout) ? styles.low : undefined,
      ]}
      innerStyle={styles.inner}
    >
      {children({ screenLayout, dialog, close })}
    </LightBoxFrame>
  );
});

const styles = StyleSheet.create({
  container: { alignItems: "center", justifyContent: "center", paddingVertical: 48 },
  low: { paddingVertical: 12 },
  inner: { alignSelf: "center", width: "100%", maxWidth: columnWidths.form },
});
