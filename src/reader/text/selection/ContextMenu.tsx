import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import type { Theme } from "@/core/enums/Theme";
import { strings } from "@/core/strings/strings";
import { corners, elevation } from "@/core/theme/measures";
import { Button } from "@/ui-framework/controls/Button";
import { getPalette } from "@/ui-framework/styles/getPalette";

interface Props {
  theme: Theme;
  /** In points of the screen; `left` is the middle of the menu. */
  top: number;
  left: number;
  screenWidth: number;
  copy(): void;
  lookup(): void;
}

const WIDTH = 208;
const MARGIN = 12;

/** What can be done with selected words. */
export const ContextMenu = observer(function ContextMenu(props: Props) {
  const { theme, top, screenWidth, copy, lookup } = props;
  const left = Math.min(Math.max(props.left - WIDTH / 2, MARGIN), screenWidth - WIDTH - MARGIN);
  return (
    <View
      testID="CONTEXT_MENU"
      role="menu"
      style={[styles.menu, { top, left, backgroundColor: getPalette(theme).surface }]}
    >
      <Button testID="COPY_SELECTION" theme={theme} kind="text" text={strings.copy} onPress={copy} />
      <Button testID="LOOK_UP_SELECTION" theme={theme} text={strings.lookUP} onPress={lookup} />
    </View>
  );
});

const styles = StyleSheet.create({
  menu: {
    position: "absolute",
    width: WIDTH,
    height: 52,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    borderRadius: corners.field,
    paddingHorizontal: 8,
    ...elevation.floating,
  },
});
