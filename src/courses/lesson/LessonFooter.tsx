import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { strings } from "@/core/strings/strings";
import { getPageMargin } from "@/core/theme/measures";
import { Button } from "@/ui-framework/controls/Button";
import type { Layout } from "@/ui-framework/styles/Layout";
import type { LessonPlayDelegate } from "./LessonPlayDelegate";

interface Props {
  layout: Layout;
  play: LessonPlayDelegate;
  /** More ways, beside the one to start again. */
  children?: ReactNode;
}

/** Starts the lesson, at the lower edge of each page that leads to it. */
export const LessonFooter = observer(function LessonFooter({ layout, play, children }: Props) {
  const { width, height } = layout;
  // A lying phone has no height to spare for a second row of buttons.
  const isLying = width > height;
  return (
    <View style={[styles.footer, isLying && styles.lying, { paddingHorizontal: getPageMargin(width) }]}>
      <View style={styles.more}>
        {play.isBegun ? (
          <Button
            testID="RESTART_BTN"
            kind="text"
            size={ButtonSize.LARGE}
            text={strings.Restart}
            onPress={play.restart}
          />
        ) : null}
        {children}
      </View>
      <Button
        testID="LEARN_BTN"
        size={ButtonSize.X_LARGE}
        text={play.learnText}
        style={isLying ? styles.main_lying : undefined}
        onPress={play.learn}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  footer: { paddingVertical: 12, gap: 4 },
  lying: { flexDirection: "row", alignItems: "center" },
  main_lying: { flex: 1 },
  more: { flexDirection: "row", flexWrap: "wrap", justifyContent: "center" },
});
