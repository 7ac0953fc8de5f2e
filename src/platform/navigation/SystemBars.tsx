import { NavigationBar } from "expo-navigation-bar";
import { StatusBar } from "expo-status-bar";

interface Props {
  /** Of what stands on the bars: "dark" on a light screen. */
  style?: "light" | "dark";
  /** Hides the clock. */
  hidden: boolean;
}

/** The clock above the screen, and the buttons that some Android phones have below it. */
export const SystemBars = ({ style, hidden }: Props) => (
  <>
    <StatusBar animated style={style} hidden={hidden} />
    <NavigationBar style={style} />
  </>
);
