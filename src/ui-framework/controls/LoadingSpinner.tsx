/*
 * Shows that something is loading, with an optional text, over the whole parent unless `style`
 * places it elsewhere. `type` picks the animation, and both kinds get the same scaled size.
 */
import { ActivityIndicator, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { Screen } from "@/core/theme/Screen";
import { paint } from "../styles/paint";
import { controlStrings } from "./controlStrings";
import { DefaultText } from "./DefaultText";
import { Lottie } from "./Lottie";

interface Props {
  /** "ChasingDots" is the app's own animation, anything else the system's. */
  type?: string;
  size?: number;
  color?: string;
  /** In place of lying over the whole parent. */
  style?: StyleProp<ViewStyle>;
  iconStyle?: StyleProp<ViewStyle>;
  text?: string;
}

export function LoadingSpinner(props: Props) {
  // `color` reaches the system's indicator alone; the app's own animation keeps its colours, and
  // the text is white.
  const { type = "ChasingDots", size = 10, color = paint.accent, style, iconStyle } = props;
  const { text = "" } = props;
  // `Lottie` raises a smaller size to `Screen.responsiveHeight(50)`. It is positioned absolutely
  // and takes no room in the layout, so the text moves down by its own padding, this size plus 40.
  const scaled = Screen.responsiveHeight(size);
  return (
    <View role="progressbar" aria-label={text || controlStrings.loading} style={style ?? styles.overlay}>
      {type === "ChasingDots" ? (
        <Lottie size={scaled} iconStyle={iconStyle} />
      ) : (
        <ActivityIndicator aria-hidden size={scaled} color={color} style={iconStyle} />
      )}
      {text === "" ? null : (
        <View style={{ paddingTop: scaled + 40 }}>
          <DefaultText style={[styles.text, { fontSize: Screen.responsiveFontSize(16) }]}>{text}</DefaultText>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  overlay: {
    position: "absolute",
    top: 0,
    right: 0,
    bottom: 0,
    left: 0,
    zIndex: 100,
    alignItems: "center",
    justifyContent: "center",
  },
  text: { color: paint.white, textAlign: "center" },
});
