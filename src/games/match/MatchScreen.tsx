import { ScrollView, StyleSheet } from "react-native";
import { ScreenName } from "@/core/enums/ScreenName";
import { MatchAnswerButtons } from "@/exercises/match/MatchAnswerButtons";
import type { ObservableMatchGameState } from "@/exercises/match/ObservableMatchGameState";
import { stage } from "@/exercises/stage/stage";
import { gameStrings } from "@/state/games/gameStrings";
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

/** A turn keeps to one kind of pairs. */
function describeTurn({ words }: ObservableMatchGameState): string {
  const [pair] = words.answerArr;
  if (pair?.target.image) return gameStrings.matchPictures;
  return pair?.meanings ? gameStrings.matchDesc : gameStrings.matchSentences;
}

export const MatchScreenContainer = defineSkillGame({
  ...matchGame,
  playView: ({ screen, delegate, layout }) => (
    // Every turn starts at its top.
    <ScrollView key={screen.gameState.words.answerArr[0]?.questionId} contentContainerStyle={styles.content}>
      {isLowScreen(layout) ? null : (
        <DefaultText style={styles.text}>{describeTurn(screen.gameState)}</DefaultText>
      )}
      <MatchAnswerButtons gameState={screen.gameState} board={delegate} />
    </ScrollView>
  ),
});

const styles = StyleSheet.create({
  content: { flexGrow: 1, justifyContent: "space-between", gap: 16, paddingVertical: 8 },
  text: { color: stage.secondaryText, textAlign: "center" },
});
