/*
 * Lays a title and its facts over a still picture in a card that can be pressed. Whatever props
 * the card does not use itself go on to CoverText unread, so a new text prop needs no change here.
 */
import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import { corners } from "@/core/theme/measures";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { paint } from "@/ui-framework/styles/paint";
import { StillPicture } from "../../views/StillPicture";
import { CoverText, type CoverTextProps } from "./CoverText";

interface Props extends CoverTextProps {
  testID?: string;
  image: string;
  style?: StyleProp<ViewStyle>;
  onPress(): void;
  /** Lies over the picture. */
  children?: ReactNode;
}

/** A video or collection that is worth a large picture. */
export function CoverCard({ testID, image, style, onPress, children, ...texts }: Props) {
  return (
    <Touchable testID={testID} shrinks style={[styles.card, style]} onPress={onPress}>
      <StillPicture image={image} />
      <CoverText {...texts} />
      {children}
    </Touchable>
  );
}

/**
 * The hidden overflow cuts the picture to the rounded corners, and flex-end keeps the text at the
 * foot of a taller card. No size is set here, so a caller that wants one passes it in style.
 */
const styles = StyleSheet.create({
  card: {
    borderRadius: corners.card,
    overflow: "hidden",
    justifyContent: "flex-end",
    backgroundColor: paint.shade,
  },
});
