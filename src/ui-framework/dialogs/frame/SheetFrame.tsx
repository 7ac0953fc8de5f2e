/*
 * Draws its children as a sheet along the lower edge of a light box. The screen's props go on to
 * the shared frame, which is told to enter from below and to keep clear of every safe edge but the
 * bottom one. The sheet pads itself by that inset instead, so that its surface runs on behind it.
 * A drag on the grip moves the whole sheet through one animated offset, and closing is left to the
 * navigator.
 */
import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { Animated, StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { columnWidths, corners, elevation } from "@/core/theme/measures";
import { useSwipeDown } from "../../controls/useSwipeDown";
import { usePalette } from "../../styles/ThemeContext";
import { LightBoxFrame } from "./LightBoxFrame";
import type { LightBoxViewProps } from "./LightBoxViewProps";

interface Props extends LightBoxViewProps {
  testID?: string;
  /**
   * What a screen reader calls the dialog, as the sheet draws no title of its own.
   */
  label?: string;
  children: ReactNode;
}

/** A light box that rises from below. Dragging it down, a touch beside it or the back button closes it. */
export const SheetFrame = observer(function SheetFrame({ testID, label, children, ...props }: Props) {
  const { navigatorDelegate } = props;
  const { surface, outline } = usePalette();
  // An inset of 34 leaves 34 + 16 = 50 below the children; without an inset 16 remain.
  const { bottom } = useSafeAreaInsets();
  // The handlers go on the grip alone, so a list among the children keeps its own vertical drags.
  const { translateY, panHandlers } = useSwipeDown(() => navigatorDelegate.dismissLightBox(), true);
  return (
    <LightBoxFrame
      {...props}
      entrance="rise"
      safeEdges={["top", "right", "left"]}
      containerStyle={styles.container}
      innerStyle={styles.inner}
    >
      <Animated.View
        testID={testID}
        role="dialog"
        aria-modal
        aria-label={label}
        style={[
          styles.sheet,
          { backgroundColor: surface, paddingBottom: bottom + 16, transform: [{ translateY }] },
        ]}
      >
        <View {...panHandlers} style={styles.grip}>
          <View style={[styles.handle, { backgroundColor: outline }]} />
        </View>
        {children}
      </Animated.View>
    </LightBoxFrame>
  );
});

/**
 * The container's top padding keeps 48 free above a tall sheet, which may shrink to fit. The
 * grip's margin of -16 undoes the side padding of the sheet, so it can be caught across the full
 * width.
 */
const styles = StyleSheet.create({
  container: { justifyContent: "flex-end", paddingTop: 48 },
  inner: { alignSelf: "center", width: "100%", maxWidth: columnWidths.reading },
  sheet: {
    flexShrink: 1,
    borderTopLeftRadius: corners.sheet,
    borderTopRightRadius: corners.sheet,
    paddingHorizontal: 16,
    ...elevation.floating,
  },
  grip: { height: 24, marginHorizontal: -16, paddingTop: 8, alignItems: "center", cursor: "auto" },
  handle: { width: 36, height: 4, borderRadius: 2 },
});
