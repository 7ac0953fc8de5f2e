/*
 * Shows one of three things: a spinner while the counts are unknown, a closing message when both
 * are zero, or a sentence made of the counts above zero. With 2 due, 3 new and showLeft it reads
 * "2 due and 3 new left"; with none due it is "3 new left". Each count is a touch area of its own
 * and calls the handler given for it.
 */
import { observer } from "mobx-react-lite";
import { ActivityIndicator, StyleSheet, View } from "react-native";
import { formatString } from "@/core/strings/formatString";
import { strings } from "@/core/strings/strings";
import { TOUCH_TARGET } from "@/core/theme/measures";
import type { DueAndNew } from "@/state/terms/ObservableCategory";
import { controlStrings } from "@/ui-framework/controls/controlStrings";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { paint } from "@/ui-framework/styles/paint";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { frameworkStrings } from "../frameworkStrings";

interface Props {
  /** Absent until they have been counted. */
  counts?: DueAndNew;
  /**
   * Called from here only while due is above zero, since its count isn't drawn otherwise; the same
   * holds for the new terms below.
   */
  reviewDueFirst(): void;
  reviewNewFirst(): void;
  /** Says that so much is left, after a game. */
  showLeft: boolean;
}

/** What is due and new with a game's skill. A touch on either starts with it. */
export const DueAndNewCounts = observer(({ counts, reviewDueFirst, reviewNewFirst, showLeft }: Props) => {
  const { secondaryText } = usePalette();
  // A plain function, not a component: a component declared in here would be a new type on each
  // render, and React would mount its text anew.
  const text = (content: string) => (
    <DefaultText style={[styles.counts, { color: secondaryText }]}>{content}</DefaultText>
  );
  return (
    <View style={styles.container}>
      {!counts ? (
        <ActivityIndicator
          aria-label={controlStrings.loading}
          testID="COUNTS_LOADING"
          size="small"
          color={secondaryText}
        />
      ) : counts.due + counts.new === 0 ? (
        text(frameworkStrings.allReviewed)
      ) : (
        <View style={styles.sentence}>
          {counts.due > 0 ? (
            <Count text={formatString(strings.due, counts.due)} onPress={reviewDueFirst} />
          ) : null}
          {counts.due > 0 && counts.new > 0 ? text(frameworkStrings.and) : null}
          {counts.new > 0 ? (
            <Count text={formatString(strings.new, counts.new)} onPress={reviewNewFirst} />
          ) : null}
          {showLeft ? text(frameworkStrings.left) : null}
        </View>
      )}
    </View>
  );
});

/**
 * Can stand below its user because DueAndNewCounts reads it only when it renders, after the module
 * has run to its end.
 */
const Count = ({ text, onPress }: { text: string; onPress(): void }) => (
  <Touchable pressedColor="transparent" style={styles.count} onPress={onPress}>
    <DefaultText style={[styles.counts, { color: paint.count }]}>{text}</DefaultText>
  </Touchable>
);

/**
 * The container's minHeight keeps the row as high as a touch target, also while the spinner or the
 * closing message stands in it.
 */
const styles = StyleSheet.create({
  container: {
    flexDirection: "row",
    justifyContent: "center",
    minHeight: TOUCH_TARGET,
    alignItems: "center",
  },
  sentence: { flexShrink: 1, flexDirection: "row", flexWrap: "wrap", justifyContent: "center" },
  // Its reach lies over the words beside it.
  count: { zIndex: 1 },
  counts: { textAlign: "center" },
});
