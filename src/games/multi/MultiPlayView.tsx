import { observer } from "mobx-react-lite";
import { ScrollView, StyleSheet, View } from "react-native";
import { strings } from "@/core/strings/strings";
import type { PlayViewProps } from "../framework/play/defineSkillGame";
import { MultiAnswerButtons } from "../framework/views/MultiAnswerButtons";
import { QuestionCard } from "../framework/views/QuestionCard";
import type { MultiScreenDelegate, MultiScreenModel } from "./MultiScreenDelegate";

/** The question, and the answers to choose from: below it, or beside it where the screen is wide and low. */
export const MultiPlayView = observer(function MultiPlayView(
  props: PlayViewProps<MultiScreenModel, MultiScreenDelegate>,
) {
  const { screen, delegate, theme, layout } = props;
  const { currentQuestion } = screen.gameState;
  if (!currentQuestion) return null;
  const isLying = layout.width > layout.height;
  return (
    <ScrollView contentContainerStyle={[styles.content, isLying ? styles.lying : undefined]}>
      <View style={styles.half}>
        <QuestionCard
          theme={theme}
          label={currentQuestion.correctMeaning ? strings.whatDoesThisWord : strings.Select_a_correct_answer}
          text={currentQuestion.correctMeaning || currentQuestion.transcript}
          onListen={currentQuestion.transcript ? delegate.readQuestion : undefined}
        />
      </View>
      <View style={[styles.half, styles.answers]}>
        <MultiAnswerButtons
          theme={theme}
          gameState={screen.gameState}
          onAnswerPressed={delegate.handleSelectAnswer}
        />
      </View>
    </ScrollView>
  );
});

const styles = StyleSheet.create({
  content: { flexGrow: 1, justifyContent: "space-between", gap: 16, paddingTop: 8 },
  lying: { flexDirection: "row", alignItems: "center", justifyContent: "center" },
  half: { flexGrow: 1, flexShrink: 1, width: "100%", maxWidth: 640, alignSelf: "center" },
  answers: { flexGrow: 0 },
});
