/*
 * Lays out the frame that the pages of the goal check share: centred content that can scroll, and
 * a button that stays in place below it.
 */
import type { ReactNode } from "react";
import { ScrollView, StyleSheet, useWindowDimensions, View } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { getPageMargin } from "@/core/theme/measures";
import { Button } from "@/ui-framework/controls/Button";

interface Props {
  buttonText: string;
  onPress(): void;
  children: ReactNode;
}

/** A page that scrolls when it must, above the one button that leads on. */
export function GoalPageFrame({ buttonText, onPress, children }: Props) {
  // The hook renders the frame again when the window changes its width. Content and button use the
  // same margin, so their edges stay in line.
  const margin = getPageMargin(useWindowDimensions().width);
  return (
    <View style={styles.page}>
      <ScrollView contentContainerStyle={[styles.content, { paddingHorizontal: margin }]}>
        {children}
      </ScrollView>
      <Button
        testID="CONTINUE_BTN"
        size={ButtonSize.X_LARGE}
        text={buttonText}
        style={{ paddingHorizontal: margin, paddingVertical: 16 }}
        onPress={onPress}
      />
    </View>
  );
}

/**
 * With flexGrow, short content fills the height and can be centred, while long content may still
 * grow past it and scroll.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { flexGrow: 1, justifyContent: "center", paddingVertical: 16, gap: 16 },
});
