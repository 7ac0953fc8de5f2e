import type { ReactNode } from "react";
import { StyleSheet, useWindowDimensions, View } from "react-native";

const LOW = 480;

/** The languages above the search field; beside it on a lying phone, which has no height to spare. */
export function SearchHead({ languageBar, children }: { languageBar: ReactNode; children: ReactNode }) {
  const { width, height } = useWindowDimensions();
  const isLying = height < LOW && width > height;
  const part = isLying ? styles.half : undefined;
  return (
    <View style={isLying ? styles.row : undefined}>
      <View style={part}>{languageBar}</View>
      <View style={part}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: "row", alignItems: "center" }, half: { flex: 1 } });
