/*
 * Shows a formatted score with its caption below, in the colours of the current palette.
 */
import { View } from "react-native";
import { formatNumber } from "@/core/strings/formatNumber";
import { strings } from "@/core/strings/strings";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { usePalette } from "@/ui-framework/styles/ThemeContext";

/** What a game has brought before it ended. */
export function Score({ score }: { score: number }) {
  const { text, secondaryText } = usePalette();
  // accessible joins number and caption into one element, so a screen reader reads them together.
  return (
    <View accessible style={{ alignItems: "center" }}>
      <DefaultText kind="number" style={{ color: text }}>
        {formatNumber(score)}
      </DefaultText>
      <DefaultText kind="note" style={{ color: secondaryText }}>
        {strings.SCORE}
      </DefaultText>
    </View>
  );
}
