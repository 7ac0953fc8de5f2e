/*
 * Draws a touchable hint where a line's text would stand, and calls `showText` when pressed. It
 * keeps no state: the caller decides when the line is hidden and swaps in the real text.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { videoStrings } from "../videoStrings";

interface Props {
  color: string;
  /**
   * Picks the larger text style, to suit the place the hint fills.
   */
  isLarge?: boolean;
  style?: StyleProp<ViewStyle>;
  showText(): void;
}

/** In place of the line that the learner wants to hear before they read it. */
export function HiddenLine({ color, isLarge = false, style, showText }: Props) {
  return (
    <Touchable
      testID="SHOW_LINE_BTN"
      accessibilityHint={videoStrings.showText}
      style={[styles.line, style]}
      onPress={showText}
    >
      <DefaultText kind={isLarge ? "title" : "name"} style={{ color }}>
        {videoStrings.listenFirst}
      </DefaultText>
    </Touchable>
  );
}

/**
 * The minimum height keeps a single short line easy to hit with a finger.
 */
const styles = StyleSheet.create({ line: { minHeight: 44, borderRadius: 8 } });
