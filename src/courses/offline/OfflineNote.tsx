/*
 * Draws a compact offline notice in a row, with a button to the translator beside it when there is
 * one. Pressing the notice's action runs the connection check, and `isChecking` turns the same
 * notice into a loading state meanwhile.
 */
import { StyleSheet, View } from "react-native";
import { strings } from "@/core/strings/strings";
import { IconButton } from "@/ui-framework/controls/IconButton";
import { StateView } from "@/ui-framework/controls/StateView";
import { useConnectionCheck } from "@/ui-framework/controls/useConnectionCheck";
import { lessonStrings } from "../lessonStrings";
import type { OfflineProps } from "./OfflineProps";

/** Says why only some courses and lessons are shown. */
export function OfflineNote({ onTranslate, onCheckConnection }: OfflineProps) {
  const { isChecking, check } = useConnectionCheck(onCheckConnection);
  // The notice takes the width that the button leaves. Without `onTranslate` no button is drawn,
  // and the notice fills the row.
  return (
    <View style={styles.note}>
      <View style={styles.state}>
        <StateView
          isCompact
          kind={isChecking ? "loading" : "offline"}
          text={lessonStrings.offlineNote}
          onAction={check}
        />
      </View>
      {onTranslate ? (
        <IconButton
          testID="TRANSLATE_BTN"
          kind="tinted"
          icon="book-open"
          label={strings.Translate}
          onPress={onTranslate}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  note: { flexDirection: "row", alignItems: "center", gap: 8 },
  state: { flex: 1 },
});
