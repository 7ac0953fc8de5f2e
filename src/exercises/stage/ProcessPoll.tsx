import Feather from "@expo/vector-icons/Feather";
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from "react-native";
import { formatPercent } from "@/core/text/formatPercent";
import { fade } from "@/core/theme/changeColor";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { paint } from "@/ui-framework/styles/paint";

interface Props {
  /** From 0 to 100. */
  percent?: number;
  isCorrect?: boolean;
  /** A tick in place of the share. */
  isCheck?: boolean;
  viewIcon?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  styleText?: StyleProp<TextStyle>;
}

/** The share of a poll, drawn over its answer. */
export function ProcessPoll({ percent = 0, isCorrect = true, isCheck = false, ...props }: Props) {
  const color = isCorrect ? paint.right : paint.orange;
  return (
    <View pointerEvents="none" style={[StyleSheet.absoluteFill, styles.area, props.style]}>
      {isCheck ? (
        <View style={[styles.icon, props.viewIcon]}>
          <Feather name="check" size={18} color={paint.right} />
        </View>
      ) : (
        <>
          {percent > 0 ? (
            <View style={[styles.bar, { width: `${percent}%`, backgroundColor: fade(color, 0.8) }]} />
          ) : null}
          <DefaultText kind="label" style={[styles.text, { color }, props.styleText]}>
            {formatPercent(percent)}
          </DefaultText>
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  area: { justifyContent: "center", overflow: "hidden" },
  bar: { position: "absolute", top: 0, bottom: 0, left: 0 },
  icon: { position: "absolute", top: 4, left: 4 },
  text: { alignSelf: "flex-end", paddingRight: 16 },
});
