/*
 * Fills the place of an empty list or search with a centred line of text and, where a picture is
 * given, that picture below it. The styles are compiled on each render from the layout and the
 * theme that the caller passes in, and the caller's own styles stand last, so they win. Neither
 * view takes touches, so what lies behind can still be pressed. On a first load the text is left
 * out, but the picture still shows.
 */
import { observer } from "mobx-react-lite";
import { type StyleProp, type TextStyle, View, type ViewStyle } from "react-native";
import { config } from "@/core/config/config";
import type { Theme } from "@/core/enums/Theme";
import { Picture } from "@/core/theme/Picture";
import type { PictureSource } from "@/core/theme/PictureSource";
import { defineStyleSheet } from "../styles/defineStyleSheet";
import type { Layout } from "../styles/Layout";
import { DefaultText } from "./DefaultText";

interface Props {
  content?: string;
  /**
   * Without it no picture is drawn and no room is kept for one.
   */
  icon?: PictureSource;
  style?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  iconStyle?: StyleProp<ViewStyle>;
  /** Nothing was looked for yet, so nothing is missing. */
  firstLoad?: boolean;
  theme: Theme;
  screenLayout: Layout;
}

/** An empty list or search. */
export const NoResult = observer(function NoResult(props: Props) {
  const styles = noResultResponsiveStyles.compile(props.screenLayout, props.theme);
  // The default replaces only `undefined`: an empty string stays empty.
  const { content = "No Result", icon } = props;
  return (
    <View pointerEvents="box-none" style={[styles.container, props.style]}>
      <View pointerEvents="none" style={[styles.content, props.contentStyle]}>
        {props.firstLoad ? null : <DefaultText style={[styles.text, props.textStyle]}>{content}</DefaultText>}
        {icon === undefined ? null : <Picture source={icon} style={[styles.icon, props.iconStyle]} />}
      </View>
    </View>
  );
});

export const noResultResponsiveStyles = defineStyleSheet({
  baseStyles: () => ({
    container: { flex: 1, alignItems: "center", justifyContent: "flex-end" },
    content: { flex: 1, alignSelf: "stretch", alignItems: "center", justifyContent: "center" },
    text: { color: "#2C2C2C", fontSize: 16, lineHeight: 20, fontWeight: "600", textAlign: "center" },
    icon: { width: "30%", height: "30%", marginBottom: 5 },
  }),
  darkStyles: () => ({ text: { color: config.styles.dark.highEmphasis } }),
});
