import { StyleSheet, View } from "react-native";
import type { Theme } from "@/core/enums/Theme";
import { strings } from "@/core/strings/strings";
import { Button } from "@/ui-framework/controls/Button";
import { IconButton } from "@/ui-framework/controls/IconButton";
import { aiStrings } from "../aiStrings";

interface Props {
  theme: Theme;
  /** There is something to send. */
  isFinished: boolean;
  onDelete(): void;
  onRefresh(): void;
  onSend(): void;
}

export function ChatVoiceToolbar({ theme, isFinished, onDelete, onRefresh, onSend }: Props) {
  return (
    <View style={styles.bar}>
      <IconButton
        testID="CLOSE_VOICE_BTN"
        theme={theme}
        icon={isFinished ? "trash-2" : "x"}
        label={strings.Cancel}
        onPress={onDelete}
      />
      {isFinished ? (
        <>
          <IconButton theme={theme} icon="refresh-cw" label={aiStrings.speakAgain} onPress={onRefresh} />
          <View style={styles.space} />
          <Button testID="SEND_VOICE_BTN" theme={theme} icon="send" text={aiStrings.send} onPress={onSend} />
        </>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { minHeight: 44, flexDirection: "row", alignItems: "center", gap: 8 },
  space: { flex: 1 },
});
