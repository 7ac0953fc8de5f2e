/*
 * Draws the button at the end of a dictionary row. It keeps no state: isAdded comes from the
 * owner, which has to change it after onPress for the check to appear.
 */
import { StyleSheet } from "react-native";
import { Theme } from "@/core/enums/Theme";
import { strings } from "@/core/strings/strings";
import { Images } from "@/core/theme/Images";
import { Picture } from "@/core/theme/Picture";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { usePalette, useTheme } from "@/ui-framework/styles/ThemeContext";

interface Props {
  testID: string;
  isAdded: boolean;
  onPress(): void;
}

/** Takes a row once: its plus then turns into a check. */
export function AddDefinitionButton({ testID, isAdded, onPress }: Props) {
  const theme = useTheme();
  const { quiet } = usePalette();
  // Any theme other than LIGHT gets the milk-coloured plus.
  const add = theme === Theme.LIGHT ? Images.ADD_BLACK_16X16 : Images.ADD_MILK_16X16;
  // Label, background and picture all follow isAdded, but it is `disabled` that keeps a row from
  // being taken twice.
  return (
    <Touchable
      testID={testID}
      aria-label={isAdded ? strings.Saved : strings.add}
      shrinks
      disabled={isAdded}
      style={[styles.button, { backgroundColor: isAdded ? undefined : quiet }]}
      onPress={onPress}
    >
      <Picture source={isAdded ? Images.CHECK_GREEN_14X14 : add} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: { width: 36, height: 36, borderRadius: 8, alignItems: "center", justifyContent: "center" },
});
