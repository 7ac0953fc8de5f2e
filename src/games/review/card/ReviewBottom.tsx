import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import type { Grade } from "@/core/enums/Grade";
import { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import { strings } from "@/core/strings/strings";
import { Button } from "@/ui-framework/controls/Button";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { TouchRest } from "@/ui-framework/controls/TouchRest";
import { paint } from "@/ui-framework/styles/paint";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import type { ObservableSpacedRepetitionLessonScreen } from "./ObservableSpacedRepetitionLessonScreen";
import { ReviewGradeBar } from "./ReviewGradeBar";

interface Props {
  screen: ObservableSpacedRepetitionLessonScreen;
  showAnswer(): void;
  next(): void;
  setGrade(grade: Grade): void;
  openToolTip(): void;
}

/** Turns the card, and then takes its grade. The second touch of a double tap does neither. */
export const ReviewBottom = observer(function ReviewBottom(props: Props) {
  const { currentIndex, shouldShowAnswer } = props.screen.reviewState;
  return (
    <View>
      <Ways {...props} />
      <TouchRest key={`${currentIndex} ${shouldShowAnswer}`} />
    </View>
  );
});

/** A term that was put away gets no grade. */
const Ways = observer(function Ways(props: Props) {
  const { screen, showAnswer, next, setGrade, openToolTip } = props;
  const { text } = usePalette();
  const { vocabulary, shouldShowAnswer } = screen.reviewState;
  if (!shouldShowAnswer)
    return (
      <Touchable testID="SHOW_ANSWER_BTN" style={styles.showAnswer} onPress={showAnswer}>
        <DefaultText kind="heading" style={{ color: paint.accent }}>
          {strings.Show_Answer}
        </DefaultText>
      </Touchable>
    );
  const { vocabularyId, vocabularyStatus } = vocabulary;
  if (vocabularyStatus === VocabularyStatus.ARCHIVED || vocabularyStatus === VocabularyStatus.DELETED)
    return (
      <View style={styles.next}>
        <DefaultText style={[styles.title, { color: text }]}>
          {vocabularyStatus === VocabularyStatus.ARCHIVED ? strings.been_archived : strings.been_deleted}
        </DefaultText>
        <Button testID="NEXT_BTN" size={ButtonSize.X_LARGE} text={strings.Next} onPress={next} />
      </View>
    );
  return (
    <ReviewGradeBar
      reviewGradeBarState={screen.reviewGradeBarState}
      selectedGrade={screen.gradeListState.gradeList.get(vocabularyId)}
      isForFun={screen.isPlayNotPoint}
      setGrade={setGrade}
      openToolTip={openToolTip}
    />
  );
});

const styles = StyleSheet.create({
  showAnswer: { minHeight: 58, alignItems: "center", justifyContent: "center" },
  next: { gap: 12 },
  title: { textAlign: "center" },
});
