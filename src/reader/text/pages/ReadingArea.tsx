import { type PropsWithChildren, useRef } from "react";
import { StyleSheet, View } from "react-native";
import { useKeyboardHeight } from "@/platform/navigation";
import type { ReaderPagesDelegate } from "./ReaderPagesDelegate";

/** The room between a reader's bars, by which cards and menus are placed. It stands directly in the `Screen`. */
export function ReadingArea({
  pagesDelegate,
  children,
}: PropsWithChildren<{ pagesDelegate: ReaderPagesDelegate }>) {
  const isTyping = useKeyboardHeight(0) > 0;
  const lastWidth = useRef(0);
  return (
    <View
      testID="READING_AREA"
      style={styles.area}
      onLayout={({ nativeEvent }) => {
        const { y, width, height } = nativeEvent.layout;
        // The text is not cut into new pages behind a sheet that is typed into.
        if (isTyping && width === lastWidth.current) return;
        lastWidth.current = width;
        pagesDelegate.setMainLayout({ top: y, width, height });
      }}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ area: { flex: 1 } });
