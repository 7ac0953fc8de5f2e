/*
 * Places two given nodes in one scroll view, so both stay within reach when the keyboard or a low
 * screen takes the room. It holds no state and decides by the layout alone.
 */
import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import type { Layout } from "@/ui-framework/styles/Layout";

interface Props {
  layout: Layout;
  question: ReactNode;
  answer: ReactNode;
}

/** The question, and where it is answered: below it, or beside it where the screen is wide and low. */
export const QuestionHalves = observer(function QuestionHalves({ layout, question, answer }: Props) {
  // At 800 by 400 the halves stand side by side; a square layout stacks them.
  const isLying = layout.width > layout.height;
  return (
    <ScrollView
      automaticallyAdjustKeyboardInsets
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={[styles.content, isLying ? styles.lying : undefined]}
    >
      <View style={styles.half}>{question}</View>
      <View style={[styles.half, styles.answer]}>{answer}</View>
    </ScrollView>
  );
});

/**
 * `answer` follows `half` in the style list, so its `flexGrow: 0` wins and the question alone
 * takes the spare room.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, justifyContent: "space-between", gap: 16, paddingTop: 8 },
  lying: { flexDirection: "row", alignItems: "center", justifyContent: "center" },
  half: { flexGrow: 1, flexShrink: 1, width: "100%", maxWidth: 640, alignSelf: "center" },
  answer: { flexGrow: 0, gap: 12 },
});
