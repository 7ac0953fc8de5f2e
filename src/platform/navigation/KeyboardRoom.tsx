import { useIsFocused } from "@react-navigation/native";
import { type ReactNode, useMemo, useState } from "react";
import { StyleSheet, View } from "react-native";
import { SafeAreaInsetsContext, useSafeAreaFrame, useSafeAreaInsets } from "react-native-safe-area-context";
import { revealFocusedField } from "./revealFocusedField";
import { useKeyboardHeight } from "./useKeyboardHeight";

interface Props {
  /** More room than the keyboard reports, or less. */
  offset?: number;
  children: ReactNode;
}

/**
 * Ends a screen or light box where the keyboard begins, since neither system shrinks the window for it. It must
 * begin at the window's top.
 */
export function KeyboardRoom({ offset = 0, children }: Props) {
  const insets = useSafeAreaInsets();
  const frame = useSafeAreaFrame();
  const [height, setHeight] = useState<number>();
  // What lies under a light box stays as it is while that one is typed into.
  const keyboard = useKeyboardHeight(insets.bottom, useIsFocused());
  const tabBar = frame.height - (height ?? frame.height);
  const room = keyboard > 0 ? Math.max(0, keyboard + offset - tabBar) : 0;
  const covered = Math.min(room, insets.bottom);
  const innerInsets = useMemo(() => ({ ...insets, bottom: insets.bottom - covered }), [insets, covered]);
  return (
    <View
      testID="KEYBOARD_ROOM"
      pointerEvents="box-none"
      style={[styles.fill, { paddingBottom: room }]}
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
    >
      <View pointerEvents="box-none" style={styles.fill} onLayout={() => room > 0 && revealFocusedField()}>
        <SafeAreaInsetsContext.Provider value={innerInsets}>{children}</SafeAreaInsetsContext.Provider>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
