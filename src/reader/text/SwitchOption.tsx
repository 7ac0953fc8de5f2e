import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { strings } from "@/core/strings/strings";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { paint } from "@/ui-framework/styles/paint";
import { usePalette } from "@/ui-framework/styles/ThemeContext";

interface Props {
  testID?: string;
  /** The row keeps its state until its owner changes it. */
  onSelect(): void;
  isSelected?: boolean;
  text?: string;
  /** For screen readers, where there is no title. */
  label?: string;
  /** What the switch itself says when it is on or off. */
  activeText?: string;
  inActiveText?: string;
  wrapperStyle?: StyleProp<ViewStyle>;
  /** Of the switch. */
  containerStyle?: StyleProp<ViewStyle>;
  barHeight?: number;
}

const CIRCLE = 16;

/** A small switch that says its state in words, with a title where one is given. Settings use `SwitchRow`. */
export function SwitchOption({ isSelected = false, ...props }: Props) {
  const { text, activeText = strings.on, inActiveText = strings.off, barHeight = 20 } = props;
  const palette = usePalette();
  const state = isSelected ? activeText : inActiveText;
  return (
    <Touchable
      testID={props.testID}
      role="switch"
      aria-checked={isSelected}
      aria-label={text ?? props.label ?? state}
      style={[styles.row, props.wrapperStyle]}
      onPress={() => props.onSelect()}
    >
      {text ? (
        <DefaultText style={[styles.title, { color: isSelected ? palette.accentText : palette.text }]}>
          {text}
        </DefaultText>
      ) : null}
      <View
        style={[
          styles.bar,
          isSelected ? undefined : styles.off,
          {
            height: barHeight,
            minWidth: barHeight * 2,
            paddingHorizontal: (barHeight - CIRCLE) / 2,
            backgroundColor: isSelected ? paint.accent : palette.quiet,
          },
          props.containerStyle,
        ]}
      >
        <DefaultText
          maxFontSizeMultiplier={1}
          style={[styles.state, { color: isSelected ? paint.white : palette.secondaryText }]}
        >
          {state}
        </DefaultText>
        <View style={[styles.circle, { backgroundColor: isSelected ? paint.white : palette.note }]} />
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 44,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    gap: 12,
  },
  title: { flexShrink: 1, fontSize: 16, lineHeight: 20 },
  bar: { flexDirection: "row", alignItems: "center", justifyContent: "space-between", borderRadius: 30 },
  off: { flexDirection: "row-reverse" },
  circle: { width: CIRCLE, height: CIRCLE, borderRadius: CIRCLE / 2 },
  state: { fontSize: 10, lineHeight: 14, fontWeight: "600", paddingHorizontal: 4 },
});
