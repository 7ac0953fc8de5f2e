/*
 * Draws a circular progress ring with an optional line of text below it. The value decides between
 * two looks: below 100 the ring has its progress colour and an empty middle, from 100 on it lies
 * on a filled disc and gets a check mark. A caller can replace the middle or the whole ring, while
 * being active adds a larger disc behind the ring and recolours the text.
 */
import Feather from "@expo/vector-icons/Feather";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { Theme } from "@/core/enums/Theme";
import { CircularProgress } from "@/ui-framework/controls/CircularProgress";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { paint } from "@/ui-framework/styles/paint";
import { usePalette, useTheme } from "@/ui-framework/styles/ThemeContext";

interface Props {
  /** Per cent. */
  value: number;
  size: number;
  strokeWidth?: number;
  /** Fills a full ring, and colours its line. */
  tintColor: string;
  /** Of the track. */
  bgTintColor: string;
  progressColor?: string;
  /** In place of the ring. */
  icon?: ReactNode;
  /** Inside the ring, in place of the mark. */
  children?: ReactNode;
  /**
   * Left out when empty, and then takes no room under the ring.
   */
  text?: string;
  /** Stands out from its row. */
  active?: boolean;
  activeTextColor?: string;
}

/** A ring that fills, and is marked when it is full. */
export function StreakProgress(props: Props) {
  const { value, size, tintColor, bgTintColor, icon, text, active = false } = props;
  const { tint, text: textColor, secondaryText } = usePalette();
  const color = useTheme() === Theme.LIGHT ? secondaryText : textColor;
  // The line grows with the ring: a size of 60 gives a width of 4. `progressColor` counts only
  // until the ring is full, as `tintColor` then takes over.
  const { strokeWidth = size / 15, progressColor = tintColor, activeTextColor = tintColor } = props;
  const isFull = value >= 100;
  // The discs are positioned absolutely and come before the ring, so they lie under it and don't
  // widen the box. At size 60 the box is at least 65 wide and the active disc 67, which leaves a
  // rim of 3.5 around the ring. An `icon` replaces the discs too, but the text stays.
  return (
    <View style={styles.container}>
      {icon ?? (
        <View style={[styles.box, { minWidth: size + 5, minHeight: size + 5 }]}>
          {active ? (
            <View
              style={[
                styles.backdrop,
                { width: size + 7, height: size + 7, borderRadius: (size + 7) / 2, backgroundColor: tint },
              ]}
            />
          ) : null}
          {isFull ? (
            <View
              style={[
                styles.backdrop,
                { width: size, height: size, borderRadius: size / 2, backgroundColor: tintColor },
              ]}
            />
          ) : null}
          <CircularProgress
            size={size}
            fillValue={value}
            strokeWidth={strokeWidth}
            bgColor={isFull ? tintColor : progressColor}
            bgProcess={bgTintColor}
            isAnimation
          >
            {props.children ??
              (isFull ? <Feather name="check" size={size * 0.4} color={paint.white} /> : <View />)}
          </CircularProgress>
        </View>
      )}
      {text ? (
        <DefaultText kind="small" style={[styles.text, { color: active ? activeTextColor : color }]}>
          {text}
        </DefaultText>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  container: { alignItems: "center", gap: 4 },
  box: { alignItems: "center", justifyContent: "center" },
  backdrop: { position: "absolute" },
  text: { textAlign: "center" },
});
