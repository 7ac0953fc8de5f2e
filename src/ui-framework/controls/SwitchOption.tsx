/*
 * Draws a bar with a circle and the word for its state, and a title beside it where there is one.
 * It holds no state: a press hands `value` to `onSelect`, and the look changes only when the owner
 * passes another `isSelected`. Words and colours come in pairs, one for on and one for off, with
 * defaults from the strings, the paint and the palette.
 */
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from "react-native";
import { strings } from "@/core/strings/strings";
import { paint } from "../styles/paint";
import { usePalette } from "../styles/ThemeContext";
import { DefaultText } from "./DefaultText";
import { Touchable } from "./Touchable";

/**
 * `Value` can be any type, since the switch never looks at it and only hands it back.
 */
interface Props<Value> {
  testID?: string;
  /** Comes back through `onSelect`. */
  value?: Value;
  /** The row keeps its state until its owner changes it. */
  onSelect(value: Value | undefined): void;
  /**
   * Off when not given.
   */
  isSelected?: boolean;
  text?: string;
  /** For screen readers, where there is no title. */
  label?: string;
  /** What the switch itself says when it is on or off. */
  activeText?: string;
  inActiveText?: string;
  /**
   * Laid over the word's own size and colour while the switch is on; `inactiveTextStyle` does the
   * same while it is off.
   */
  activeTextStyle?: StyleProp<TextStyle>;
  inactiveTextStyle?: StyleProp<TextStyle>;
  wrapperStyle?: StyleProp<ViewStyle>;
  /** Of the switch. */
  containerStyle?: StyleProp<ViewStyle>;
  innerCircleStyle?: StyleProp<ViewStyle>;
  /**
   * Should not exceed `barHeight`: the padding at the sides is half the difference, (20 - 16) / 2
   * = 2 with the defaults, and would become negative.
   */
  circleSize?: number;
  /**
   * Also sets the least width of the bar, which is twice the height: 40 for the default of 20. A
   * longer word makes the bar wider.
   */
  barHeight?: number;
  backgroundActive?: string;
  backgroundInactive?: string;
  circleActiveColor?: string;
  circleInActiveColor?: string;
  /**
   * Takes the colour of the circle when not given, so the border can't be told from it.
   */
  circleBorderActiveColor?: string;
  circleBorderInactiveColor?: string;
}

/** A small switch that says its state in words, with a title where one is given. Settings use `SwitchRow`. */
export function SwitchOption<Value>({ isSelected = false, ...props }: Props<Value>) {
  const {
    text,
    activeText = strings.on,
    inActiveText = strings.off,
    circleSize = 16,
    barHeight = 20,
  } = props;
  const palette = usePalette();
  // A second step, because some of these defaults need the palette. The order inside counts too:
  // the border colours default to the circle colours, which must be read before them. A caller who
  // gives only `circleActiveColor` thus changes the border along with it.
  const {
    backgroundActive = paint.accent,
    backgroundInactive = palette.quiet,
    circleActiveColor = paint.white,
    circleInActiveColor = palette.note,
    circleBorderActiveColor = circleActiveColor,
    circleBorderInactiveColor = circleInActiveColor,
  } = props;
  // Written in the bar, and also spoken as the label when neither `text` nor `label` is given.
  const state = isSelected ? activeText : inActiveText;
  // The word in the bar is kept from growing with the system's text size, because the bar has a
  // fixed height.
  return (
    <Touchable
      testID={props.testID}
      role="switch"
      aria-checked={isSelected}
      aria-label={text ?? props.label ?? state}
      style={[styles.row, props.wrapperStyle]}
      onPress={() => props.onSelect(props.value)}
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
            paddingHorizontal: (barHeight - circleSize) / 2,
            backgroundColor: isSelected ? backgroundActive : backgroundInactive,
          },
          props.containerStyle,
        ]}
      >
        <DefaultText
          maxFontSizeMultiplier={1}
          style={[
            styles.state,
            { color: isSelected ? paint.white : palette.secondaryText },
            isSelected ? props.activeTextStyle : props.inactiveTextStyle,
          ]}
        >
          {state}
        </DefaultText>
        <View
          style={[
            {
              width: circleSize,
              height: circleSize,
              borderRadius: circleSize / 2,
              backgroundColor: isSelected ? circleActiveColor : circleInActiveColor,
              borderWidth: 1,
              borderColor: isSelected ? circleBorderActiveColor : circleBorderInactiveColor,
            },
            props.innerCircleStyle,
          ]}
        />
      </View>
    </Touchable>
  );
}

/**
 * The word comes before the circle in the tree. `bar` keeps that order, so the circle stands at
 * the end when on; `off` reverses it, which brings the circle to the start without a second tree.
 */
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
  state: { fontSize: 10, lineHeight: 14, fontWeight: "600", paddingHorizontal: 4 },
});
