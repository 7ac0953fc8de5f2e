/*
 * Draws a rounded box in one of three forms, tried in this order: a blank placeholder while
 * loading, a plain view without `onPress`, and a `Touchable` with it. All three share one style
 * list, where the caller's `style` comes last and so wins over the card's own radius, padding and
 * ground.
 */
import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { Theme } from "@/core/enums/Theme";
import { corners, elevation } from "@/core/theme/measures";
import { usePalette, useTheme } from "../styles/ThemeContext";
import { Touchable } from "./Touchable";

interface Props {
  testID?: string;
  style?: StyleProp<ViewStyle>;
  /** Shows the shape of what is to come. Give the card its size. */
  isLoading?: boolean;
  onPress?(): void;
  children?: ReactNode;
}

/** One subject. */
export function Card({ testID, style, isLoading, onPress, children }: Props) {
  const theme = useTheme();
  const { surface, tint } = usePalette();
  const looks = [
    styles.card,
    theme === Theme.LIGHT && !isLoading ? elevation.card : undefined,
    { backgroundColor: isLoading ? tint : surface },
    style,
  ];
  // Tested before `onPress`, so a loading card takes no presses; it also leaves out `testID` and
  // the children.
  if (isLoading) return <View aria-busy aria-hidden style={looks} />;
  if (!onPress)
    return (
      <View testID={testID} style={looks}>
        {children}
      </View>
    );
  return (
    <Touchable testID={testID} shrinks style={looks} onPress={onPress}>
      {children}
    </Touchable>
  );
}

const styles = StyleSheet.create({ card: { borderRadius: corners.card, padding: 16 } });
