import { NavigationBar } from "expo-navigation-bar";
import { StatusBar } from "expo-status-bar";
import { Platform } from "react-native";

interface Props {
  /** Of what stands on the bars: "dark" on a light screen. */
  style?: "light" | "dark";
  /** For a picture that fills the display. */
  hidden: boolean;
}

/** The clock above the screen, and the buttons below it. iPhones ask the screen in front for its own options instead. */
export const SystemBars = ({ style, hidden }: Props) =>
  Platform.OS === "ios" ? null : (
    <>
      <StatusBar animated style={style} hidden={hidden} />
      <NavigationBar style={style} hidden={hidden} />
    </>
  );
