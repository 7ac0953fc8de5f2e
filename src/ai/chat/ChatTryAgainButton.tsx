import { StyleSheet, View } from "react-native";
import type { Theme } from "@/core/enums/Theme";
import { strings } from "@/core/strings/strings";
import { Button } from "@/ui-framework/controls/Button";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { getPalette } from "@/ui-framework/styles/getPalette";
import { aiStrings } from "../aiStrings";
import { ChatAIScreenIds } from "./ChatAIScreenIds";

interface Props {
  theme: Theme;
  isOffline: boolean;
  onPress(): void;
}

/** Sends the last message once more. */
export function ChatTryAgainButton({ theme, isOffline, onPress }: Props) {
  return (
    <View role="alert" style={styles.row}>
      <DefaultText kind="note" style={{ color: getPalette(theme).note }}>
        {isOffline ? strings.youOffline : aiStrings.answerFailed}
      </DefaultText>
      <Button
        testID={ChatAIScreenIds.TRY_AGAIN_BTN}
        theme={theme}
        kind="outline"
        icon="refresh-cw"
        text={strings.TryAgain}
        onPress={onPress}
      />
    </View>
  );
}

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
