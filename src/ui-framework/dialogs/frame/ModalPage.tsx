import type { ReactNode } from "react";
import { Modal, type ModalProps, StyleSheet } from "react-native";
import { SafeAreaProvider, SafeAreaView } from "react-native-safe-area-context";
import type { Theme } from "@/core/enums/Theme";
import { getPalette } from "../../styles/getPalette";

interface Props extends Pick<ModalProps, "testID" | "visible" | "animationType"> {
  theme: Theme;
  close(): void;
  children: ReactNode;
}

/** A page that a view lays over the whole display, also over its own screen's bars. */
export function ModalPage({ testID, theme, close, children, ...modal }: Props) {
  return (
    <Modal {...modal} supportedOrientations={["portrait", "landscape"]} onRequestClose={close}>
      {/* It measures anew: the screen's insets leave out what the screen's bars cover. */}
      <SafeAreaProvider>
        <SafeAreaView testID={testID} style={[styles.fill, { backgroundColor: getPalette(theme).page }]}>
          {children}
        </SafeAreaView>
      </SafeAreaProvider>
    </Modal>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
