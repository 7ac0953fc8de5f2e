import Feather from "@expo/vector-icons/Feather";
import { type ReactNode, useEffect, useState } from "react";
import { Animated, type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import { config } from "@/core/config/config";
import { Platform } from "@/core/config/Platform";
import { corners } from "@/core/theme/measures";
import { typography } from "@/core/theme/typography";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { reducesMotion } from "@/ui-framework/styles/animate";
import { paint } from "@/ui-framework/styles/paint";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { useWordFit } from "@/ui-framework/styles/useWordFit";
import { onPaper } from "./onPaper";
import { stage } from "./stage";

interface Props {
  testID?: string;
  text: string;
  /** What a screen reader says of an answer without a text. */
  label?: string;
  /** Judged: it shows its colour, and draws the eye for so long. */
  mark?: { isRight: boolean; duration: number };
  /** Outlined: it waits for its partner, or a hint points to it. */
  highlight?: "chosen" | "hint";
  disabled?: boolean;
  /** It shares its row: the sign of its mark lies in a corner, where it takes no room from the text. */
  isNarrow?: boolean;
  /** Kept free on both sides of the text, for what lies over the answer. */
  sideRoom?: number;
  /** In place of the usual one, where many answers share a low screen. */
  minHeight?: number;
  /** There is much to read beside it: its text is set smaller. */
  isCrowded?: boolean;
  /** Its place among the other answers. */
  style?: StyleProp<ViewStyle>;
  onPress(): void;
  /** Lies over the answer, or takes the place of its text. */
  children?: ReactNode;
}

/** One answer to choose. */
export const AnswerButton = onPaper(function AnswerButton(props: Props) {
  const { testID, text, label, mark, highlight, disabled, isNarrow, minHeight, style, onPress, children } =
    props;
  const padding = (isNarrow ? 6 : 9) + (props.sideRoom ?? 0);
  const { surface, text: textColor, accentText } = usePalette();
  const [tada] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (!mark || reducesMotion()) return;
    const useNativeDriver = Platform.OS !== "web";
    const animation = Animated.timing(tada, { toValue: 1, duration: mark.duration, useNativeDriver });
    animation.start();
    return () => animation.stop();
  }, [mark, tada]);
  const times = [0, 0.2, 0.4, 0.6, 0.8, 1];
  const scale = tada.interpolate({ inputRange: times, outputRange: [1, 0.97, 1.04, 1.04, 1.04, 1] });
  const rotate = tada.interpolate({
    inputRange: times,
    outputRange: ["0deg", "-1deg", "1deg", "-1deg", "1deg", "0deg"],
  });
  const { colorTrue, colorFalse } = config.multi;
  const outlines = { chosen: accentText, hint: stage.accent };
  const backgroundColor = mark ? (mark.isRight ? colorTrue : colorFalse) : surface;
  const color = mark ? paint.white : textColor;
  const kind = props.isCrowded ? "label" : "listTitle";
  const fit = useWordFit(text, {
    largest: typography[kind].fontSize,
    smallest: SMALLEST,
    taken: 2 * (padding + BORDER) + (mark && !isNarrow ? SIGN + GAP : 0),
  });
  return (
    <Animated.View onLayout={fit.onLayout} style={[style, { transform: [{ scale }, { rotate }] }]}>
      <Touchable
        testID={testID}
        aria-label={label}
        aria-pressed={highlight === "chosen" || undefined}
        shrinks
        disabled={disabled}
        style={[
          styles.button,
          { paddingHorizontal: padding },
          minHeight === undefined ? undefined : { minHeight, paddingVertical: 0 },
          { backgroundColor, borderColor: highlight ? outlines[highlight] : backgroundColor },
        ]}
        onPress={onPress}
      >
        {text ? (
          <DefaultText kind={kind} style={[styles.text, fit.style, { color }]}>
            {text}
          </DefaultText>
        ) : null}
        {mark ? (
          <Feather
            name={mark.isRight ? "check" : "x"}
            size={isNarrow ? 12 : SIGN}
            color={color}
            style={isNarrow ? [styles.corner, text ? undefined : { backgroundColor }] : undefined}
          />
        ) : null}
        {children}
      </Touchable>
    </Animated.View>
  );
});

const SMALLEST = 10;
const BORDER = 3;
const SIGN = 20;
const GAP = 8;

const styles = StyleSheet.create({
  button: {
    flexGrow: 1,
    minHeight: 56,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: GAP,
    borderRadius: corners.card,
    borderWidth: BORDER,
    overflow: "hidden",
    paddingVertical: 9,
  },
  // Over a picture too.
  corner: { position: "absolute", top: 0, right: 2, zIndex: 1, borderRadius: 6, overflow: "hidden" },
  // Without a least width a browser keeps the text as wide as its longest word.
  text: { flexShrink: 1, minWidth: 0, textAlign: "center" },
});
