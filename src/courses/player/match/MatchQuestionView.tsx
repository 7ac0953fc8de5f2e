import { ScrollView, StyleSheet } from "react-native";
import { MatchAnswerButtons } from "@/exercises/match/MatchAnswerButtons";
import type { QuestionViewProps } from "../kinds/QuestionKind";
import type { CourseMatchDelegate } from "./CourseMatchDelegate";

export const MatchQuestionView = ({ delegate }: QuestionViewProps<CourseMatchDelegate>) => (
  <ScrollView contentContainerStyle={styles.content}>
    <MatchAnswerButtons gameState={delegate.gameState} board={delegate.board} />
  </ScrollView>
);

const styles = StyleSheet.create({
  content: { flexGrow: 1, justifyContent: "center", gap: 24, paddingVertical: 8 },
});
