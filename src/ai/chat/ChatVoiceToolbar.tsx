/*
 * Lays out the buttons of the voice panel around whatever its owner puts in the middle. It keeps
 * no state: isFinished decides which buttons are there, and each touch goes straight to a
 * callback.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { strings } from "@/core/strings/strings";
import { Button } from "@/ui-framework/controls/Button";
import { IconButton } from "@/ui-framework/controls/IconButton";
import { aiStrings } from "../aiStrings";

interface Props {
  /** The learner has spoken. */
  isFinished: boolean;
  /**
   * Has no effect until isFinished is true, since the send button is not drawn before.
   */
  canSend: boolean;
  /**
   * The same callback closes the panel during listening and discards what was said afterwards.
   */
  onDelete(): void;
  onRefresh(): void;
  onSend(): void;
  /** Between the buttons. */
  children?: ReactNode;
}

export function ChatVoiceToolbar(props: Props) {
  const { isFinished, canSend, onDelete, onRefresh, onSend, children } = props;
  // The middle is drawn even without children, because it pushes the send button to the right
  // edge.
  return (
    <View style={styles.bar}>
      <IconButton
        testID="CLOSE_VOICE_BTN"
        icon={isFinished ? "trash-2" : "x"}
        label={strings.Cancel}
        onPress={onDelete}
      />
      {isFinished ? (
        <IconButton
          testID="SPEAK_AGAIN_BTN"
          icon="refresh-cw"
          label={aiStrings.speakAgain}
          onPress={onRefresh}
        />
      ) : null}
      <View style={styles.space}>{children}</View>
      {isFinished ? (
        <Button
          testID="SEND_VOICE_BTN"
          icon="send"
          text={aiStrings.send}
          disabled={!canSend}
          onPress={onSend}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { minHeight: 44, flexDirection: "row", alignItems: "center", gap: 8 },
  space: { flex: 1 },
});
