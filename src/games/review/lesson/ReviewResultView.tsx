import { observer } from "mobx-react-lite";
import { ScrollView, StyleSheet, View } from "react-native";
import { ActivityState } from "@/core/enums/ActivityState";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { ReviewPriority } from "@/core/enums/ReviewPriority";
import { Theme } from "@/core/enums/Theme";
import { strings } from "@/core/strings/strings";
import { Button } from "@/ui-framework/controls/Button";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { StateView } from "@/ui-framework/controls/StateView";
import { DueAndNewCounts } from "../../framework/counts/DueAndNewCounts";
import { GameResultCard } from "../../framework/views/GameResultCard";
import { gameViewStrings } from "../../framework/views/gameViewStrings";
import { stage } from "../../framework/views/stage";
import { QuizStage } from "../../quiz/QuizStage";
import type { ObservableReviewLesson } from "./ObservableReviewLesson";
import type { ReviewLessonDelegate } from "./ReviewLessonDelegate";

interface Props {
  screen: ObservableReviewLesson;
  delegate: ReviewLessonDelegate;
  /** How the lesson went. */
  text: string;
}

/** What a lesson has brought, and the ways on. */
export const ReviewResultView = observer(function ReviewResultView({ screen, delegate, text }: Props) {
  const { screenLayout, score, vocabularyList, saveState, counts } = screen;
  const isLying = screenLayout.width > screenLayout.height;
  return (
    <QuizStage screen={screen} quit={delegate.quit}>
      <ScrollView
        testID="REVIEW_RESULT"
        contentContainerStyle={[styles.content, isLying ? styles.lying : undefined]}
      >
        <GameResultCard
          theme={Theme.DARK}
          screenLayout={screenLayout}
          title={gameViewStrings.wellDone}
          value={score}
          total={vocabularyList.size * delegate.pointsPerAnswer}
        >
          <DefaultText style={styles.text}>{text}</DefaultText>
          {delegate.isOnlyPractice ? (
            <DefaultText style={styles.text}>{gameViewStrings.noPoints}</DefaultText>
          ) : (
            <DueAndNewCounts
              theme={Theme.DARK}
              screenLayout={screenLayout}
              counts={counts}
              showLeft
              reviewDueFirst={() => delegate.restartGame(ReviewPriority.DUE_TERMS_FIRST)}
              reviewNewFirst={() => delegate.restartGame(ReviewPriority.NEW_TERMS_FIRST)}
            />
          )}
        </GameResultCard>
        {saveState.get() === ActivityState.ERROR ? (
          <StateView
            theme={Theme.DARK}
            kind="error"
            isCompact
            text={gameViewStrings.notSaved}
            onAction={delegate.saveGrades}
          />
        ) : null}
        <View style={[styles.buttons, isLying ? styles.beside : undefined]}>
          <Button
            testID="TAKE_ANOTHER_LESSON_BTN"
            theme={Theme.DARK}
            size={ButtonSize.X_LARGE}
            text={gameViewStrings.playAgain}
            onPress={() => delegate.restartGame()}
          />
          <Button
            testID="VIEW_ALL_FEEDBACK_BTN"
            theme={Theme.DARK}
            kind="tinted"
            size={ButtonSize.LARGE}
            text={gameViewStrings.seeWords}
            onPress={delegate.showReviewFeedback}
          />
          <Button
            testID="QUIT_BTN"
            theme={Theme.DARK}
            kind="text"
            size={ButtonSize.LARGE}
            text={strings.Quit}
            onPress={delegate.quit}
          />
        </View>
      </ScrollView>
    </QuizStage>
  );
});

const styles = StyleSheet.create({
  content: {
    flexGrow: 1,
    justifyContent: "center",
    width: "100%",
    maxWidth: 480,
    alignSelf: "center",
    gap: 24,
  },
  lying: { flexDirection: "row", alignItems: "center", maxWidth: 800, gap: 48 },
  text: { color: stage.secondaryText, textAlign: "center" },
  buttons: { gap: 12 },
  beside: { flexGrow: 1 },
});
