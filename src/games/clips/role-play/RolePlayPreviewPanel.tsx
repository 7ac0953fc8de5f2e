/*
 * Offers what can be done while the finished role play is heard: record again, save it as an audio
 * book or go on. It keeps no state; the buttons call the delegate, and the screen's saving state
 * comes back to change the note and the save button.
 */
import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { strings } from "@/core/strings/strings";
import { gameViewStrings } from "@/exercises/stage/gameViewStrings";
import { stage } from "@/exercises/stage/stage";
import { Button } from "@/ui-framework/controls/Button";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { clipStrings } from "../clipStrings";
import type { ObservableRolePlayVideoGameScreen } from "./ObservableRolePlayVideoGameScreen";
import type { RolePlayVideoGameScreenDelegate } from "./RolePlayVideoGameScreenDelegate";

interface Props {
  screen: ObservableRolePlayVideoGameScreen;
  delegate: RolePlayVideoGameScreenDelegate;
}

/** The clip with the learner's voice, which they may keep. */
export const RolePlayPreviewPanel = observer(function RolePlayPreviewPanel({ screen, delegate }: Props) {
  // While "busy" or "done" the save button is disabled, so the same recordings are not sent twice.
  // After "failed" it can be pressed again, and the note turns into an alert that says so. Going
  // on and recording again stay possible in all four states.
  const { saving } = screen;
  return (
    <>
      <DefaultText kind="note" role={saving === "failed" ? "alert" : undefined} style={styles.note}>
        {saving === "failed" ? clipStrings.notSaved : strings.preview_role_play}
      </DefaultText>
      <Button
        testID="RECORD_AGAIN_BTN"
        kind="text"
        icon="mic"
        text={clipStrings.recordAgain}
        onPress={delegate.recordAgain}
      />
      <View style={styles.row}>
        <Button
          testID="SAVE_AUDIO_BTN"
          kind="tinted"
          size={ButtonSize.LARGE}
          style={styles.button}
          text={saving === "done" ? strings.Saved : strings.save_audio_book}
          disabled={saving === "busy" || saving === "done"}
          onPress={() => delegate.pressSaveAudio()}
        />
        <Button
          testID="GO_ON_BTN"
          size={ButtonSize.LARGE}
          style={styles.button}
          text={gameViewStrings.goOn}
          onPress={delegate.leavePreview}
        />
      </View>
    </>
  );
});

const styles = StyleSheet.create({
  note: { color: stage.text, textAlign: "center" },
  row: { flexDirection: "row", gap: 12 },
  button: { flexGrow: 1, flexShrink: 1 },
});
