/*
 * Draws one shell as a ring around its position, without taking touches. As an observer it follows
 * changes of the shell's diameter, position and highlight.
 */
import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { Theme } from "@/core/enums/Theme";
import { getPalette } from "@/ui-framework/styles/getPalette";
import type { ObservableShell } from "../board/ObservableShell";

export const AtomShell = observer(function AtomShell({ shell }: { shell: ObservableShell }) {
  const { diameter, highlightColor, position } = shell;
  return (
    <View
      pointerEvents="none"
      style={[
        styles.circle,
        {
          left: position.x - diameter / 2,
          top: position.y - diameter / 2,
          width: diameter,
          height: diameter,
          borderRadius: diameter / 2,
          borderColor: highlightColor ?? LINE,
        },
      ]}
    />
  );
});

/**
 * Colour of a ring that has no highlight. It may stand below the component because it is read only
 * when rendering.
 */
const LINE = getPalette(Theme.DARK).tint;

const styles = StyleSheet.create({ circle: { position: "absolute", borderWidth: 2 } });
