/*
 * Shows why there is no answer, with a button beside it that leaves the actual sending to its
 * owner.
 */
import { StyleSheet, View } from "react-native";
import { strings } from "@/core/strings/strings";
import { Button } from "@/ui-framework/controls/Button";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { aiStrings } from "../aiStrings";

interface Props {
  /**
   * Chooses the message only; the button works the same either way.
   */
  isOffline: boolean;
  onPress(): void;
}

/** Sends the last message once more. */
export function ChatTryAgainButton({ isOffline, onPress }: Props) {
  const { note } = usePalette();
  // The alert role lets screen readers announce the failure as soon as the row appears.
  return (
    <View role="alert" style={styles.row}>
      <DefaultText kind="note" style={{ color: note }}>
        {isOffline ? strings.youOffline : aiStrings.answerFailed}
      </DefaultText>
      <Button
        testID="CHAT_TRY_AGAIN_BTN"
        kind="outline"
        icon="refresh-cw"
        text={strings.TryAgain}
        onPress={onPress}
      />
    </View>
  );
}

/**
 * On a narrow screen the button wraps below the message.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "center",
    justifyContent: "center",
    gap: 12,
    padding: 8,
  },
});
