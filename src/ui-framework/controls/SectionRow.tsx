/*
 * Lays out one row: a picture or icon, the name with its description, then the value, a dot, a
 * control and an arrow, as far as they are given. The content is built once and put either in a
 * plain view or in a `Touchable`, depending on `onPress`. The row draws a hairline at its own top
 * edge, so a list of rows needs no separators between them. Entries in the caller's `styles` come
 * after the row's own and the palette's colours, so they win.
 */
import Feather from "@expo/vector-icons/Feather";
import type { ReactNode } from "react";
import {
  type AccessibilityProps,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from "react-native";
import type { IconPicture } from "@/core/theme/PictureSource";
import { paint } from "../styles/paint";
import { usePalette } from "../styles/ThemeContext";
import { DefaultText } from "./DefaultText";
import { Touchable } from "./Touchable";

/**
 * The parts that a caller can restyle. `description_container` has no style of the row's own, so
 * there the caller's is the only one.
 */
type Entry = "inner_container" | "left_text" | "right_text" | "description_container" | "description_text";

/**
 * The picked accessibility props reach the `Touchable` only; a row without `onPress` drops them.
 */
export interface SectionRowProps extends Pick<AccessibilityProps, "role" | "aria-checked" | "aria-label"> {
  testID?: string;
  icon?: IconPicture["icon"];
  /** In place of the icon. */
  picture?: ReactNode;
  leftText: string;
  /**
   * Only `undefined` leaves the value out.
   */
  rightText?: string;
  /**
   * A string gets the small note style, anything else is drawn as it is. Only `undefined` counts
   * as missing: `null` still switches the row to the layout for described rows.
   */
  description?: string | ReactNode;
  /** In place of the value. */
  customRight?: ReactNode;
  /** Something new waits behind this row. */
  hasDot?: boolean;
  showArrow?: boolean;
  /** Added to the row's own entries. */
  styles?: Partial<Record<Entry, TextStyle>>;
  outerContainerView?: StyleProp<ViewStyle>;
  /**
   * Dims the row even where there is no `onPress`.
   */
  disabled?: boolean;
  /**
   * Without it the row is a plain view that can't be pressed.
   */
  onPress?(): void;
}

/** A row of a `SectionGroup`: icon, label, value and arrow. */
export function SectionRow(props: SectionRowProps) {
  const { icon, picture, rightText, description, customRight, disabled, onPress } = props;
  const own = props.styles;
  const palette = usePalette();
  // Chooses between two layouts. Without a description the value may wrap below the name; with one
  // it stays beside the texts, aligned right and at most 60% wide.
  const isDescribed = description !== undefined;
  const content = (
    <>
      {picture ?? (icon ? <Feather name={icon} size={22} color={palette.accentText} /> : null)}
      <View style={[styles.inner_container, own?.inner_container]}>
        <View style={[styles.line, { backgroundColor: palette.hairline }]} />
        <View style={[styles.texts, isDescribed ? undefined : styles.wraps]}>
          <View style={styles.left}>
            <DefaultText style={[styles.left_text, { color: palette.text }, own?.left_text]}>
              {props.leftText}
            </DefaultText>
            {isDescribed ? (
              <View style={own?.description_container}>
                {typeof description === "string" ? (
                  <DefaultText
                    style={[styles.description_text, { color: palette.note }, own?.description_text]}
                  >
                    {description}
                  </DefaultText>
                ) : (
                  description
                )}
              </View>
            ) : null}
          </View>
          {rightText === undefined ? null : (
            <DefaultText
              style={[
                styles.right_text,
                isDescribed ? styles.beside : undefined,
                { color: palette.note },
                own?.right_text,
              ]}
            >
              {rightText}
            </DefaultText>
          )}
        </View>
        {props.hasDot ? <View style={styles.dot} /> : null}
        {customRight}
        {props.showArrow ? <Feather name="chevron-right" size={20} color={palette.decoration} /> : null}
      </View>
    </>
  );
  // The dimming stands last, so an opacity in `outerContainerView` can't undo it.
  const container = [styles.container, props.outerContainerView, disabled ? styles.disabled : undefined];
  if (!onPress)
    return (
      <View testID={props.testID} style={container}>
        {content}
      </View>
    );
  return (
    <Touchable
      testID={props.testID}
      role={props.role}
      aria-checked={props["aria-checked"]}
      aria-label={props["aria-label"]}
      pressedColor={palette.quiet}
      disabled={disabled}
      style={container}
      onPress={onPress}
    >
      {content}
    </Touchable>
  );
}

/**
 * `inner_container` stretches over the height of the row so that its line lies on the row's top
 * edge. The line begins where that container does: with an icon 22 points wide at 16 + 22 + 12 =
 * 50, without one at 16.
 */
const styles = StyleSheet.create({
  container: { minHeight: 48, flexDirection: "row", alignItems: "center", gap: 12, paddingLeft: 16 },
  inner_container: {
    flex: 1,
    alignSelf: "stretch",
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    paddingVertical: 11,
    paddingRight: 12,
  },
  line: { position: "absolute", top: 0, left: 0, right: 0, height: StyleSheet.hairlineWidth },
  texts: {
    flex: 1,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    columnGap: 8,
  },
  // The value goes below the name when both don't fit.
  wraps: { flexWrap: "wrap" },
  left: { flexShrink: 1 },
  // A name that is written from right to left would else stand at the far edge.
  left_text: { fontSize: 16, lineHeight: 24, fontWeight: "500", textAlign: "left" },
  right_text: { maxWidth: "100%", fontSize: 15, lineHeight: 22 },
  beside: { flexShrink: 0, maxWidth: "60%", textAlign: "right" },
  description_text: { fontSize: 13, lineHeight: 18, textAlign: "left" },
  dot: { width: 9, height: 9, borderRadius: 5, backgroundColor: paint.waiting },
  disabled: { opacity: 0.4 },
});
