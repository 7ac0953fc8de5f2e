import { ScrollView, StyleSheet } from "react-native";
import { ScreenName } from "@/core/enums/ScreenName";
import { gameStrings } from "@/exercises/gameStrings";
import { MatchAnswerButtons } from "@/exercises/match/MatchAnswerButtons";
import { stage } from "@/exercises/stage/stage";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { isLowScreen } from "@/ui-framework/styles/isLowScreen";
import { defineSkillGame } from "../framework/play/defineSkillGame";
import type { SkillGameParams } from "../framework/play/SkillGameParams";
import { matchGame } from "./MatchScreenDelegate";

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.MATCH_SCREEN]: SkillGameParams;
  }
}

export const MatchScreenContainer = defineSkillGame({
  ...matchGame,
  getTexts: () => ({ name: gameStrings.matchName, description: gameStrings.matchDesc }),
  playView: ({ screen, delegate, layout }) => (
    // Every turn starts at its top.
    <ScrollView key={screen.gameState.words.answerArr[0]?.questionId} contentContainerStyle={styles.content}>
      {isLowScreen(layout) ? null : <DefaultText style={styles.text}>{gameStrings.matchDesc}</DefaultText>}
      <MatchAnswerButtons gameState={screen.gameState} board={delegate} />
    </ScrollView>
  ),
});

const styles = StyleSheet.create({
  content: { flexGrow: 1, justifyContent: "space-between", gap: 16, paddingVertical: 8 },
  text: { color: stage.secondaryText, textAlign: "center" },
});
