import { observer } from "mobx-react-lite";
import { ActivityIndicator, View } from "react-native";
import { formatString } from "@/core/strings/formatString";
import { strings } from "@/core/strings/strings";
import type { DueAndNew } from "@/state/terms/ObservableCategory";
import { controlStrings } from "@/ui-framework/controls/controlStrings";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { Touchable } from "@/ui-framework/controls/Touchable";
import type { Layout } from "@/ui-framework/styles/Layout";
import { usePalette, useTheme } from "@/ui-framework/styles/ThemeContext";
import { frameworkStrings } from "../frameworkStrings";
import { dueAndNewCountsResponsiveStyles } from "./dueAndNewCountsResponsiveStyles";

interface Props {
  screenLayout: Layout;
  /** Absent until they have been counted. */
  counts?: DueAndNew;
  reviewDueFirst(): void;
  reviewNewFirst(): void;
  /** Says that so much is left, after a game. */
  showLeft: boolean;
}

/** What is due and new with a game's skill. A touch on either starts with it. */
export const DueAndNewCounts = observer(
  ({ screenLayout, counts, reviewDueFirst, reviewNewFirst, showLeft }: Props) => {
    const theme = useTheme();
    const { secondaryText } = usePalette();
    const styles = dueAndNewCountsResponsiveStyles.compile(screenLayout, theme);
    return (
      <View style={styles.container}>
        {counts ? (
          <View style={styles.sentence}>
            <Touchable pressedColor="transparent" style={styles.count} onPress={reviewDueFirst}>
              <DefaultText style={[styles.counts, styles.highlighted_count]}>
                {formatString(strings.due, counts.due)}
              </DefaultText>
            </Touchable>
            <DefaultText style={styles.counts}>{frameworkStrings.and}</DefaultText>
            <Touchable pressedColor="transparent" style={styles.count} onPress={reviewNewFirst}>
              <DefaultText style={[styles.counts, styles.highlighted_count]}>
                {formatString(strings.new, counts.new)}
              </DefaultText>
            </Touchable>
            {showLeft ? <DefaultText style={styles.counts}>{frameworkStrings.left}</DefaultText> : null}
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
  },
);
