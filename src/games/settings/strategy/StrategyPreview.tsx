/*
 * Shows a sample card that turns over at each press. Both sides are drawn in the same way, and
 * isReversed only decides which of them is the front: the word normally, the meaning when
 * reversed.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { corners } from "@/core/theme/measures";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { FlipCard } from "../../framework/views/FlipCard";
import { gameSettingStrings } from "../gameSettingStrings";

interface Props {
  /** The card asks with the meaning. */
  isReversed: boolean;
}

/** A sample card to turn: what is asked, then its answer. */
export function StrategyPreview({ isReversed }: Props) {
  // Kept in the card itself, so a preview that is removed and shown again starts with its front.
  const [isTurned, setIsTurned] = useState(false);
  const { quiet, text } = usePalette();
  // Draws either side, so that both have the same box and the card keeps its look when it turns.
  const draw = (side: string) => (
    <View style={[styles.side, { backgroundColor: quiet }]}>
      <DefaultText kind="heading" style={[styles.text, { color: text }]}>
        {side}
      </DefaultText>
    </View>
  );
  const word = draw(gameSettingStrings.sampleWord);
  const meaning = draw(gameSettingStrings.sampleMeaning);
  return (
    <FlipCard
      isButton
      isTurned={isTurned}
      onPress={() => setIsTurned(!isTurned)}
      front={isReversed ? meaning : word}
      back={isReversed ? word : meaning}
    />
  );
}

const styles = StyleSheet.create({
  side: {
    minHeight: 104,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: corners.card,
    padding: 16,
  },
  text: { textAlign: "center" },
});
