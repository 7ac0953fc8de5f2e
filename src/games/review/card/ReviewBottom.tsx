/*
 * Draws what lies under a review card: before the turn an area that reveals the answer, after it
 * the grade bar, or a message with a next button for a term that takes no grade. The grade bar is
 * mounted in all of these phases and only made transparent, so its height holds the place, while
 * the other controls lie over it in an absolute layer. Everything is read from the screen's
 * observable state, and touches leave through the callbacks in the props.
 */
import { observer } from "mobx-react-lite";
import { useEffect, useState } from "react";
import { Animated, StyleSheet, View } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import type { Grade } from "@/core/enums/Grade";
import { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import { strings } from "@/core/strings/strings";
import { corners } from "@/core/theme/measures";
import { Button } from "@/ui-framework/controls/Button";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { TouchRest } from "@/ui-framework/controls/TouchRest";
import { animate } from "@/ui-framework/styles/animate";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { TURN_DURATION } from "../../framework/views/FlipCard";
import type { ObservableSpacedRepetitionLessonScreen } from "./ObservableSpacedRepetitionLessonScreen";
import { ReviewGradeBar } from "./ReviewGradeBar";

interface Props {
  screen: ObservableSpacedRepetitionLessonScreen;
  showAnswer(): void;
  next(): void;
  setGrade(grade: Grade): void;
  openToolTip(): void;
}

/** The grades are seen later than other things that appear. */
const GRADES_REST = TURN_DURATION + 400;

/**
 * Turns the card, and then takes its grade. The second touch of a double tap does neither. It has the height of the
 * grades from the start, so that the card keeps its size.
 */
export const ReviewBottom = observer(function ReviewBottom(props: Props) {
  // The index and the side of the card also form the key of TouchRest below, so each new card and
  // each turn mounts a fresh one. After a turn it gets a longer duration, because the grades fade
  // in only when the turn is over.
  const { currentIndex, shouldShowAnswer, vocabulary } = props.screen.reviewState;
  // A term that was put away gets no grade.
  const isGraded =
    vocabulary.vocabularyStatus !== VocabularyStatus.ARCHIVED &&
    vocabulary.vocabularyStatus !== VocabularyStatus.DELETED;
  // Once the answer shows, this layer is rendered only for a term without a grade, so NextWay does
  // not appear together with visible grades.
  const OtherWay = shouldShowAnswer ? NextWay : AnswerWay;
  return (
    <View>
      <Grades {...props} isShown={shouldShowAnswer && isGraded} />
      {shouldShowAnswer && isGraded ? null : (
        <View style={styles.other}>
          <OtherWay {...props} />
        </View>
      )}
      <TouchRest
        key={`${currentIndex} ${shouldShowAnswer}`}
        duration={shouldShowAnswer ? GRADES_REST : undefined}
      />
    </View>
  );
});

/** The grades appear once the answer is in view. */
const Grades = observer(function Grades(props: Props & { isShown: boolean }) {
  const { screen, isShown, setGrade, openToolTip } = props;
  // Turning the phone builds them anew.
  const [opacity] = useState(() => new Animated.Value(isShown ? 1 : 0));
  // Waits for the card's turn and then fades the grades in. The cleanup runs when isShown changes
  // or the bar unmounts: it stops a sequence that may still be in its delay, and sets the opacity
  // back to 0 so that the next card starts with hidden grades. When the bar is mounted with
  // isShown already true, the opacity starts at 1 and there is nothing to see of the fade.
  useEffect(() => {
    if (!isShown) return;
    const entering = Animated.sequence([Animated.delay(TURN_DURATION), animate(opacity, 1, "fade")]);
    entering.start();
    return () => {
      entering.stop();
      opacity.setValue(0);
    };
  }, [opacity, isShown]);
  // Opacity alone would leave the buttons open to touches and to screen readers, so the hidden bar
  // is also disabled and aria-hidden.
  return (
    <Animated.View aria-hidden={!isShown} style={{ opacity }}>
      <ReviewGradeBar
        reviewGradeBarState={screen.reviewGradeBarState}
        selectedGrade={screen.gradeListState.gradeList.get(screen.reviewState.vocabulary.vocabularyId)}
        isForFun={screen.isPlayNotPoint}
        disabled={!isShown}
        setGrade={setGrade}
        openToolTip={openToolTip}
      />
    </Animated.View>
  );
});

/**
 * Its style has flex 1 inside the absolute layer, so the whole area of the grades reacts to the
 * touch, not just the words.
 */
function AnswerWay({ showAnswer }: Props) {
  const { accentText } = usePalette();
  return (
    <Touchable testID="SHOW_ANSWER_BTN" style={styles.showAnswer} onPress={showAnswer}>
      <DefaultText kind="heading" style={{ color: accentText }}>
        {strings.Show_Answer}
      </DefaultText>
    </Touchable>
  );
}

/**
 * It is reached only for an archived or a deleted term, so a term that is not archived counts as
 * deleted here.
 */
const NextWay = observer(function NextWay({ screen, next }: Props) {
  const { text } = usePalette();
  const isArchived = screen.reviewState.vocabulary.vocabularyStatus === VocabularyStatus.ARCHIVED;
  return (
    <View style={styles.next}>
      <DefaultText style={[styles.title, { color: text }]}>
        {isArchived ? strings.been_archived : strings.been_deleted}
      </DefaultText>
      <Button testID="NEXT_BTN" size={ButtonSize.X_LARGE} text={strings.Next} onPress={next} />
    </View>
  );
});

/**
 * The layer named other is out of the layout flow: it takes its size from the grade bar beneath
 * and adds no height.
 */
const styles = StyleSheet.create({
  other: { ...StyleSheet.absoluteFill, justifyContent: "center" },
  showAnswer: { flex: 1, alignItems: "center", justifyContent: "center", borderRadius: corners.field },
  next: { gap: 12 },
  title: { textAlign: "center" },
});
