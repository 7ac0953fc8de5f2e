/*
 * Draws the cross that closes a light box and leaves the closing itself to `onPress`. Its colours
 * follow the theme: the surface colour in the light theme, a fixed night tone with a white sign
 * otherwise.
 */
import { StyleSheet } from "react-native";
import { Theme } from "@/core/enums/Theme";
import { strings } from "@/core/strings/strings";
import { fade } from "@/core/theme/changeColor";
import { Sign } from "../../controls/Sign";
import { Touchable } from "../../controls/Touchable";
import { paint } from "../../styles/paint";
import { usePalette, useTheme } from "../../styles/ThemeContext";

interface Props {
  testID?: string;
  onPress(): void;
}

/** Stands out of the top right corner of a light box. */
export function CloseButton({ testID, onPress }: Props) {
  const { surface, secondaryText } = usePalette();
  const isLight = useTheme() === Theme.LIGHT;
  return (
    <Touchable
      testID={testID}
      aria-label={strings.Close}
      style={[styles.button, { backgroundColor: isLight ? surface : paint.night }]}
      onPress={onPress}
    >
      <Sign name="close" size={18} color={isLight ? secondaryText : paint.white} />
    </Touchable>
  );
}

/**
 * Placed against its parent, it stands 5 out of the corner and reaches 27 of its 32 inwards. A
 * parent that clips its content would cut it off.
 */
const styles = StyleSheet.create({
  button: {
    position: "absolute",
    top: -5,
    right: -5,
    zIndex: 1,
    width: 32,
    height: 32,
    borderRadius: 5,
    alignItems: "center",
    justifyContent: "center",
    boxShadow: `0 2px 8px ${fade(paint.shade, 0.84)}`,
  },
});
