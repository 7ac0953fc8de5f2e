import { StyleSheet } from "react-native";
import { config } from "@/core/config/config";
import { Theme } from "@/core/enums/Theme";
import { strings } from "@/core/strings/strings";
import { Sign } from "../../controls/Sign";
import { Touchable } from "../../controls/Touchable";
import { useTheme } from "../../styles/ThemeContext";

interface Props {
  testID?: string;
  onPress(): void;
}

const { white, dark, light } = config.styles;

/** Stands out of the top right corner of a light box. */
export function CloseButton({ testID, onPress }: Props) {
  const theme = useTheme();
  const isLight = theme === Theme.LIGHT;
  return (
    <Touchable
      testID={testID}
      aria-label={strings.Close}
      style={[styles.button, { backgroundColor: isLight ? white : dark.blue }]}
      onPress={onPress}
    >
      <Sign name="close" size={18} color={isLight ? light.secondaryTextColor : white} />
    </Touchable>
  );
}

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
    boxShadow: "0 2px 8px rgba(14, 18, 38, 0.16)",
  },
});
