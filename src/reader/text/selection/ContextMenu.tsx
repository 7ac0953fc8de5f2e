/*
 * Draws a floating bar with two buttons beside the selected words. It keeps no state of its own:
 * each render works out the position from the place of the words, and presses go straight to the
 * functions passed in.
 */
import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { strings } from "@/core/strings/strings";
import { corners, elevation } from "@/core/theme/measures";
import { Button } from "@/ui-framework/controls/Button";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import type { WordPlace } from "../pages/ReaderPagesDelegate";

interface Props {
  place: WordPlace;
  /** Where the text begins on the screen: above the words the menu must not pass it. */
  areaTop: number;
  screenWidth: number;
  copy(): void;
  lookup(): void;
}

/**
 * The position is worked out without measuring the menu, so the style must use these same two
 * sizes.
 */
const WIDTH = 208;
const HEIGHT = 52;
const GAP = 8;
const MARGIN = 12;

/** What can be done with selected words. */
export const ContextMenu = observer(function ContextMenu(props: Props) {
  const { place, areaTop, screenWidth, copy, lookup } = props;
  const { surface } = usePalette();
  const above = place.top - HEIGHT - GAP;
  // With areaTop 100 and words at 150, above is 150 - 52 - 8 = 90, which is too high, so the menu
  // goes 8 under the words.
  const top = above >= areaTop ? above : place.bottom + GAP;
  // On a screen 360 wide, a center of 40 gives -64 and is raised to 12; a center of 340 gives 236
  // and is lowered to 140.
  const left = Math.min(Math.max(place.center - WIDTH / 2, MARGIN), screenWidth - WIDTH - MARGIN);
  return (
    <View testID="CONTEXT_MENU" role="menu" style={[styles.menu, { top, left, backgroundColor: surface }]}>
      <Button testID="COPY_SELECTION" kind="text" text={strings.copy} onPress={copy} />
      <Button testID="LOOK_UP_SELECTION" text={strings.lookUP} onPress={lookup} />
    </View>
  );
});

const styles = StyleSheet.create({
  menu: {
    position: "absolute",
    width: WIDTH,
    height: HEIGHT,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    borderRadius: corners.field,
    paddingHorizontal: 8,
    ...elevation.floating,
  },
});
