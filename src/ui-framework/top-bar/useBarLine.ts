import { StyleSheet } from "react-native";
import { useIsPageScrolled } from "../lists/pageScrolling";
import { usePalette } from "../styles/ThemeContext";

/** Parts a bar from the page once that has scrolled beneath it. */
export function useBarLine() {
  const { hairline } = usePalette();
  const borderBottomColor = useIsPageScrolled() ? hairline : "transparent";
  return { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor };
}
