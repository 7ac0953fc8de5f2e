/*
 * Draws the delegate's action buttons as a row of round icons with short titles, in the order the
 * delegate lists them.
 */
import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { StageButton } from "@/exercises/stage/StageButton";
import { stage } from "@/exercises/stage/stage";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import type { ObservableReviewActionButton } from "./ObservableReviewActionButton";

/** What can be done with the card in view. */
export const ReviewActionBar = observer(function ReviewActionBar(props: {
  /** Has the buttons, and is asked for them while drawing. */
  delegate: { readonly actionButtons: readonly ObservableReviewActionButton[] };
}) {
  // The buttons are read from the delegate during drawing, so this observer follows them and
  // redraws when one is disabled or starts to play. The subtitle goes only into the label: title
  // "Edit" with subtitle "apple" is read as "Edit: apple", without one just as "Edit". The visible
  // title is hidden from screen readers, which would otherwise hear it twice.
  return (
    <View style={styles.bar}>
      {props.delegate.actionButtons.map(({ testID, title, subtitle, icon, disabled, loading, onPress }) => (
        <View key={testID} style={styles.action}>
          <StageButton
            testID={testID}
            icon={icon}
            label={subtitle ? `${title}: ${subtitle}` : title}
            isRound
            isActive={loading}
            disabled={disabled}
            onPress={onPress}
          />
          <DefaultText kind="small" aria-hidden numberOfLines={1} style={styles.title}>
            {title}
          </DefaultText>
        </View>
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  bar: { flexDirection: "row" },
  action: { flex: 1, alignItems: "center", gap: 4 },
  title: { color: stage.secondaryText, fontSize: 13, lineHeight: 18 },
});
