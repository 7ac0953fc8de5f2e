import Feather from "@expo/vector-icons/Feather";
import { StyleSheet } from "react-native";
import { elevation } from "@/core/theme/measures";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { paint } from "@/ui-framework/styles/paint";
import { publicStrings } from "../publicStrings";

const SIZE = 52;
const MARGIN = 16;

/** What a list leaves free at its end, so that the button covers nothing of its last row. */
export const FLOATING_BUTTON_ROOM = SIZE + 2 * MARGIN;

/** Brings the search field within reach of the thumb. */
export const SearchFloatingButton = ({ focusSearchInput }: { focusSearchInput(): void }) => {
  return (
    <Touchable
      testID="SEARCH_FLOATING_BTN"
      aria-label={publicStrings.newSearch}
      shrinks
      style={[styles.button, elevation.floating, { backgroundColor: paint.accent }]}
      onPress={focusSearchInput}
    >
      <Feather name="search" size={22} color={paint.white} />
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
