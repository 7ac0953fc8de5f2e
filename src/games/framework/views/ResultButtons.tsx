import { ButtonSize } from "@/core/enums/ButtonSize";
import { strings } from "@/core/strings/strings";
import { gameViewStrings } from "@/exercises/stage/gameViewStrings";
import type { DueAndNew } from "@/state/terms/ObservableCategory";
import { Button } from "@/ui-framework/controls/Button";

interface Props {
  /** What is left to review; absent while that isn't known. */
  counts: DueAndNew | undefined;
  /** A game gives that of a wrong answer, which is never in view together with it. */
  playAgainID: string;
  playAgain(): void;
  seeWords(): void;
  quit(): void;
}

/** The ways on after a round. The main one leads to the words that are left, or out when there are none. */
export function ResultButtons({ counts, playAgainID, playAgain, seeWords, quit }: Props) {
  const isDone = counts?.due === 0 && counts.new === 0;
  const again = { testID: playAgainID, text: gameViewStrings.playAgain, onPress: () => playAgain() };
  const leave = {
    testID: "QUIT_BTN",
    text: isDone ? strings.Done : strings.Quit,
    onPress: () => quit(),
  };
  const [main, other] = isDone ? [leave, again] : [again, leave];
  // With their keys they change places when the counts arrive. Without, a press on one would end on the other.
  return (
    <>
      <Button key={main.testID} {...main} size={ButtonSize.X_LARGE} />
      <Button
        testID="VIEW_ALL_FEEDBACK_BTN"
        kind="tinted"
        size={ButtonSize.LARGE}
        text={gameViewStrings.seeWords}
        onPress={seeWords}
      />
      <Button key={other.testID} {...other} kind="text" size={ButtonSize.LARGE} />
    </>
  );
}
