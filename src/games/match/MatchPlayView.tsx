import { observer } from "mobx-react-lite";
import { ScrollView, StyleSheet, View } from "react-native";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import type { PlayViewProps } from "../framework/play/defineSkillGame";
import { HintButton } from "../framework/views/HintButton";
import { stage } from "../framework/views/stage";
import { gameStrings } from "../gameStrings";
import { MatchItemButton } from "./MatchItemButton";
import type { MatchScreenDelegate, MatchScreenModel } from "./MatchScreenDelegate";

/** The two columns of a turn. */
export const MatchPlayView = observer(function MatchPlayView(
  props: PlayViewProps<MatchScreenModel, MatchScreenDelegate>,
) {
  const { screen, delegate, theme } = props;
  const { gameState } = screen;
  const { words, hint, checking } = gameState;
  const columns = [
    ["source", words.answerArr],
    ["target", words.descArr],
  ] as const;
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <DefaultText style={styles.text}>{gameStrings.matchDesc}</DefaultText>
      <View style={styles.columns}>
        {columns.map(([side, pairs]) => (
          <View key={side} style={styles.column}>
            {pairs.map((pair) => (
              <MatchItemButton
                key={pair.questionId}
                theme={theme}
                gameState={gameState}
                side={side}
                pair={pair}
                choose={delegate.choose}
              />
            ))}
          </View>
        ))}
      </View>
      <HintButton hint={hint} disabled={checking} chooseHint={delegate.onChooseHint} />
    </ScrollView>
  );
});

const styles = StyleSheet.create({
  content: { flexGrow: 1, justifyContent: "space-between", gap: 16, paddingVertical: 8 },
  text: { color: stage.secondaryText, textAlign: "center" },
  columns: { flexDirection: "row", gap: 12, width: "100%", maxWidth: 720, alignSelf: "center" },
  column: { flex: 1, gap: 12 },
});
