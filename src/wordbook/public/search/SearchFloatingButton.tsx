import Feather from "@expo/vector-icons/Feather";
import { StyleSheet } from "react-native";
import { config } from "@/core/config/config";
import { elevation } from "@/core/theme/measures";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { publicStrings } from "../publicStrings";

const SIZE = 52;
const MARGIN = 16;

/** What a list leaves free at its end, so that the button covers nothing of its last row. */
export const FLOATING_BUTTON_ROOM = SIZE + 2 * MARGIN;

/** Brings the search field within reach of the thumb. */
export const SearchFloatingButton = ({ focusSearchInput }: { focusSearchInput(): void }) => {
  const { accent } = usePalette();
  return (
    <Touchable
      testID="SEARCH_FLOATING_BTN"
      aria-label={publicStrings.newSearch}
      shrinks
      style={[styles.button, elevation.floating, { backgroundColor: accent }]}
      onPress={focusSearchInput}
    >
      <Feather name="search" size={22} color={config.styles.white} />
    </Touchable>
  );
};

const styles = StyleSheet.create({
  button: {
    position: "absolute",
    right: MARGIN,
    bottom: MARGIN,
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    alignItems: "center",
    justifyContent: "center",
  },
});
