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
  reviewDueFirst(): void;
  reviewNewFirst(): void;
  /** Says that so much is left, after a game. */
  showLeft: boolean;
}

/** What is due and new with a game's skill. A touch on either starts with it. */
export const DueAndNewCounts = observer(({ counts, reviewDueFirst, reviewNewFirst, showLeft }: Props) => {
  const { secondaryText } = usePalette();
  return (
    <View style={styles.container}>
      {counts ? (
        <View style={styles.sentence}>
          <Touchable pressedColor="transparent" style={styles.count} onPress={reviewDueFirst}>
            <DefaultText style={[styles.counts, { color: paint.count }]}>
              {formatString(strings.due, counts.due)}
            </DefaultText>
          </Touchable>
          <DefaultText style={[styles.counts, { color: secondaryText }]}>{frameworkStrings.and}</DefaultText>
          <Touchable pressedColor="transparent" style={styles.count} onPress={reviewNewFirst}>
            <DefaultText style={[styles.counts, { color: paint.count }]}>
              {formatString(strings.new, counts.new)}
            </DefaultText>
          </Touchable>
          {showLeft ? (
            <DefaultText style={[styles.counts, { color: secondaryText }]}>
              {frameworkStrings.left}
            </DefaultText>
          ) : null}
        </View>
      ) : (
        <ActivityIndicator
          aria-label={controlStrings.loading}
          testID="COUNTS_LOADING"
          size="small"
          color={secondaryText}
        />
      )}
    </View>
  );
});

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
