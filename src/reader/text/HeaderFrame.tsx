import { observer } from "mobx-react-lite";
import type { PropsWithChildren } from "react";
import { StyleSheet, View } from "react-native";
import { BackButton } from "@/ui-framework/top-bar/BackButton";
import { BarButton } from "@/ui-framework/top-bar/BarButton";
import { ScreenBar } from "@/ui-framework/top-bar/ScreenBar";
import { ClipboardReaderState } from "./ObservableClipboardReaderScreen";
import type { ReaderProps } from "./ReaderProps";
import { textReaderStrings } from "./textReaderStrings";

/** The bar at the top of a reader. Its first button leaves the reader, or the selection while there is one. */
export const HeaderFrame = observer(function HeaderFrame(
  props: PropsWithChildren<ReaderProps & { title?: string }>,
) {
  const { observableScreen, screenDelegate, title, children } = props;
  const left =
    observableScreen.readerState === ClipboardReaderState.SELECT_STATE ? (
      <BarButton
        testID="CLOSE_SELECTION_BTN"
        icon="x"
        label={textReaderStrings.closeSelection}
        onPress={screenDelegate.parts.selectionDelegate.closePopup}
      />
    ) : (
      <BackButton onPress={screenDelegate.back} />
    );
  if (title) return <ScreenBar left={left} title={title} right={children} />;
  return (
    <ScreenBar left={left} right={null}>
      <View style={styles.tools}>{children}</View>
    </ScreenBar>
  );
});

const styles = StyleSheet.create({
  // The last button stands where it does in every bar.
  tools: { flexDirection: "row", alignItems: "center", marginRight: -8 },
});
