import type { ReactElement } from "react";
import { StyleSheet } from "react-native";
import { fade } from "@/core/theme/changeColor";
import type { ButtonStyles } from "./ButtonStyles";
import { DefaultText } from "./DefaultText";
import { LoadingLines } from "./LoadingLines";
import { Touchable } from "./Touchable";

export interface DefaultButtonProps {
  testID?: string;
  text?: string;
  icon?: ReactElement;
  iconPosition?: "left" | "right";
  disabled?: boolean;
  /** Its work is under way: it takes no presses, and says so. */
  busy?: boolean;
  onPress?(): void;
  /** Without it, a text that does not fit on one line makes the button taller. */
  numberOfLines?: number;
  styles?: ButtonStyles;
  /** What a screen reader says in place of the text. */
  label?: string;
}

/** A button lower than this has no room around its one line. */
const SLIM = 32;

export function DefaultButton(props: DefaultButtonProps) {
  const { text, icon, iconPosition, disabled = false, busy = false, numberOfLines } = props;
  const { buttonStyle, textStyle, disabledButtonStyle, disabledTextStyle } = props.styles ?? {};
  const height = Number(buttonStyle?.height) || 0;
  const grows = text !== undefined && height > 0 && numberOfLines !== 1;
  const color = (disabled && disabledTextStyle?.color) || textStyle?.color;
  const hasGround = buttonStyle?.backgroundColor !== undefined;
  const sign = busy ? <LoadingLines size={18} color={color} /> : icon;
  return (
    <Touchable
      testID={props.testID}
      aria-label={props.label}
      aria-busy={busy}
      shrinks
      hitSlop={10}
      pressedColor={
        hasGround || typeof color !== "string" || !color.startsWith("#") ? undefined : fade(color, 0.9)
      }
      disabled={disabled || busy}
      onPress={() => props.onPress?.()}
      style={[
        styles.button,
        buttonStyle,
        grows
          ? { height: "auto", minHeight: height, paddingVertical: height < SLIM ? 0 : height / 8 }
          : undefined,
        disabled ? disabledButtonStyle : undefined,
      ]}
    >
      {iconPosition === "right" ? null : sign}
      {text === undefined ? null : (
        <DefaultText
          numberOfLines={numberOfLines}
          ellipsizeMode="tail"
          // In a button of one line there is room for this much and no more.
          maxFontSizeMultiplier={numberOfLines === 1 ? 1.3 : undefined}
          style={[styles.text, textStyle, disabled ? disabledTextStyle : undefined]}
        >
          {text}
        </DefaultText>
      )}
      {iconPosition === "right" ? sign : null}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: { flexDirection: "row", alignItems: "center", justifyContent: "center", gap: 8 },
  text: { flexShrink: 1, textAlign: "center" },
});
