import type { ReactNode } from "react";
import { Modal, type ModalProps, StyleSheet } from "react-native";
import { SafeAreaProvider, SafeAreaView } from "react-native-safe-area-context";
import { TouchRest } from "@/ui-framework/controls/TouchRest";
import { PageScrolling } from "@/ui-framework/lists/pageScrolling";
import { usePalette } from "@/ui-framework/styles/ThemeContext";

interface Props extends Pick<ModalProps, "testID" | "visible" | "animationType"> {
  close(): void;
  children: ReactNode;
}

/** A page that a view lays over the whole display, also over its own screen's bars. */
export function ModalPage({ testID, close, children, ...modal }: Props) {
  const { page } = usePalette();
  return (
    <Modal {...modal} supportedOrientations={["portrait", "landscape"]} onRequestClose={close}>
      {/* It measures anew: the screen's insets leave out what the screen's bars cover. */}
      <SafeAreaProvider>
        <SafeAreaView testID={testID} style={[styles.fill, { backgroundColor: page }]}>
          <PageScrolling>{children}</PageScrolling>
          <TouchRest />
        </SafeAreaView>
      </SafeAreaProvider>
    </Modal>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
