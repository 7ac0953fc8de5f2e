/*
 * Shows loading lines, a note or nothing, depending on the state that wordState.transStates holds
 * for the message. A failed translation can be asked for again through
 * messageDelegate.fetchTranslation, while one that does not exist gets a note alone.
 */
import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { ActivityState } from "@/core/enums/ActivityState";
import { strings } from "@/core/strings/strings";
import { Button } from "@/ui-framework/controls/Button";
import { controlStrings } from "@/ui-framework/controls/controlStrings";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { LoadingLines } from "@/ui-framework/controls/LoadingLines";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { aiStrings } from "../aiStrings";
import type { MessageProps } from "./AddOrEditMessageDelegate";

/** Stands in place of a message's translation, and says why. */
export const MissingTranslation = observer(function MissingTranslation(props: MessageProps) {
  const { message, observableScreen, messageDelegate } = props;
  const { note } = usePalette();
  // Looked up by the message's original text, as the translations are. What the learner types in
  // the pop-up therefore does not change the state shown here.
  const state = observableScreen.wordState.transStates.get(message.text);
  if (state === ActivityState.ACTIVE)
    return (
      <View role="progressbar" aria-label={controlStrings.loading} aria-busy>
        <LoadingLines size={28} />
      </View>
    );
  // A text nobody has asked about has no entry, so undefined ends here too and nothing is drawn.
  if (state !== ActivityState.ERROR && state !== ActivityState.NOT_FOUND) return null;
  const hasFailed = state === ActivityState.ERROR;
  return (
    <View testID="NO_TRANSLATION" role="status" style={styles.row}>
      <DefaultText kind="note" style={[styles.text, { color: note }]}>
        {hasFailed ? aiStrings.translationFailed : aiStrings.noTranslation}
      </DefaultText>
      {hasFailed ? (
        <Button
          kind="text"
          text={strings.TryAgain}
          onPress={() => messageDelegate.fetchTranslation(message)}
        />
      ) : null}
    </View>
  );
});

/**
 * A long note wraps within the row, and the button moves to the next line if there is no room
 * beside it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", flexWrap: "wrap", alignItems: "center" },
  text: { flexShrink: 1 },
});
