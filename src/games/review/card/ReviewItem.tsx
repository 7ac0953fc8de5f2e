import { runInAction } from "mobx";
import { observer } from "mobx-react-lite";
import { type ReactNode, useEffect, useState } from "react";
import { Animated, StyleSheet } from "react-native";
import { motion } from "@/core/theme/motion";
import { TouchRest } from "@/ui-framework/controls/TouchRest";
import { animate, reducesMotion } from "@/ui-framework/styles/animate";
import { FlipCard } from "../../framework/views/FlipCard";
import type { ObservableReviewState } from "./ObservableSpacedRepetitionLessonScreen";

interface Props {
  reviewState: ObservableReviewState;
  showAnswer(): void;
  front: ReactNode;
  back: ReactNode;
}

/** The card of a lesson: it comes from below, turns to its answer, and leaves when the delegate asks for it. */
export const ReviewItem = observer(function ReviewItem(props: Props) {
  const { reviewState, showAnswer, front, back } = props;
  const { shouldRunFadeOutAnimation: isLeaving, shouldShowAnswer, currentIndex, vocabulary } = reviewState;
  const card = `${currentIndex} ${vocabulary.vocabularyId}`;
  const [place] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const animation = animate(place, isLeaving ? 0 : 1, isLeaving ? "leave" : "enter");
    animation.start();
    // The clock decides, not the drawing: a hidden page draws nothing.
    const end = isLeaving
      ? setTimeout(
          () =>
            runInAction(() => {
              reviewState.shouldRunFadeOutAnimation = false;
            }),
          motion.leave.duration,
        )
      : undefined;
    return () => {
      clearTimeout(end);
      animation.stop();
    };
  }, [place, isLeaving, reviewState]);
  const translateY = place.interpolate({ inputRange: [0, 1], outputRange: [40, 0] });
  return (
    <Animated.View
      style={[styles.fill, { opacity: place }, reducesMotion() ? undefined : { transform: [{ translateY }] }]}
    >
      <FlipCard
        key={card}
        fills
        isTurned={shouldShowAnswer}
        onPress={shouldShowAnswer ? undefined : showAnswer}
        front={front}
        back={back}
      />
      <TouchRest key={`rest ${card}`} />
    </Animated.View>
  );
});

const styles = StyleSheet.create({ fill: { flex: 1 } });
