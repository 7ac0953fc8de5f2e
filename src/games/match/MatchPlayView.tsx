/*
 * Lays out a match turn in a scroll view: a line of instruction, which low screens do without to
 * save height, and the answer buttons, whose taps go to the delegate.
 */
import { observer } from "mobx-react-lite";
import { ScrollView, StyleSheet } from "react-native";
import { gameStrings } from "@/exercises/gameStrings";
import { MatchAnswerButtons } from "@/exercises/match/MatchAnswerButtons";
import { stage } from "@/exercises/stage/stage";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { isLowScreen } from "@/ui-framework/styles/isLowScreen";
import type { PlayViewProps } from "../framework/play/PlayViewProps";
import type { MatchScreenDelegate, MatchScreenModel } from "./MatchScreenDelegate";

export const MatchPlayView = observer(function MatchPlayView(
  props: PlayViewProps<MatchScreenModel, MatchScreenDelegate>,
) {
  const { screen, delegate, layout } = props;
  // The key is the id of the turn's first pair. When the next turn brings another id, React mounts
  // a new scroll view instead of keeping the old one with its scroll position.
  return (
    // Every turn starts at its top.
    <ScrollView key={screen.gameState.words.answerArr[0]?.questionId} contentContainerStyle={styles.content}>
      {isLowScreen(layout) ? null : <DefaultText style={styles.text}>{gameStrings.matchDesc}</DefaultText>}
      <MatchAnswerButtons gameState={screen.gameState} board={delegate} />
    </ScrollView>
  );
});

/**
 * `flexGrow` stretches short content to the full height, so that `space-between` has room to share
 * out; longer content scrolls.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, justifyContent: "space-between", gap: 16, paddingVertical: 8 },
  text: { color: stage.secondaryText, textAlign: "center" },
});
