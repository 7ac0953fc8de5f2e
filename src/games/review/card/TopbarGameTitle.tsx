/*
 * Draws a title on a tinted strip with rounded right corners, either as text whose words can be
 * looked up or as a plain line.
 */
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from "react-native";
import { ExampleText } from "@/exercises/stage/ExampleText";
import { stage } from "@/exercises/stage/stage";
import { DefaultText } from "@/ui-framework/controls/DefaultText";

interface Props {
  text: string;
  /** Its words can be touched to look them up. */
  canLookUp?: boolean;
  /**
   * Laid over the title's own text style in both forms, so it can change single values such as the
   * size.
   */
  textStyle?: TextStyle;
  noBackground?: boolean;
  styles?: StyleProp<ViewStyle>;
}

/** The title above a game. */
export function TopbarGameTitle({ text, canLookUp, textStyle, noBackground, styles: extra }: Props) {
  // The caller's styles come last and win over the strip's own, even over the transparent
  // background. Plain text is cut to one line; text for looking up has no such limit here.
  return (
    <View style={[styles.container, noBackground ? styles.transparent : undefined, extra]}>
      {canLookUp ? (
        <ExampleText text={text} style={{ ...styles.text, ...textStyle }} />
      ) : (
        <DefaultText numberOfLines={1} style={[styles.text, textStyle as StyleProp<TextStyle>]}>
          {text}
        </DefaultText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  container: {
    flexShrink: 1,
    flexDirection: "row",
    flexWrap: "wrap",
    borderTopRightRadius: 20,
    borderBottomRightRadius: 20,
    paddingHorizontal: 16,
    paddingVertical: 8,
    backgroundColor: stage.control,
  },
  transparent: { backgroundColor: "transparent" },
  text: { color: stage.text, fontSize: 18, lineHeight: 24 },
});
