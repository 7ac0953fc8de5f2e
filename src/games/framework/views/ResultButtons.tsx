import { ButtonSize } from "@/core/enums/ButtonSize";
import { Theme } from "@/core/enums/Theme";
import { strings } from "@/core/strings/strings";
import { gameIds } from "@/exercises/stage/gameIds";
import { gameViewStrings } from "@/exercises/stage/gameViewStrings";
import type { DueAndNew } from "@/state/terms/ObservableCategory";
import { Button } from "@/ui-framework/controls/Button";

interface Props {
  /** What is left to review; absent while that isn't known. */
  counts: DueAndNew | undefined;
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
    testID: gameIds.QUIT_BTN,
    text: isDone ? strings.Done : strings.Quit,
    onPress: () => quit(),
  };
  const [main, other] = isDone ? [leave, again] : [again, leave];
  return (
    <>
      <Button {...main} theme={Theme.DARK} size={ButtonSize.X_LARGE} />
      <Button
        testID="VIEW_ALL_FEEDBACK_BTN"
        theme={Theme.DARK}
        kind="tinted"
        size={ButtonSize.LARGE}
        text={gameViewStrings.seeWords}
        onPress={seeWords}
      />
      <Button {...other} theme={Theme.DARK} kind="text" size={ButtonSize.LARGE} />
    </>
  );
}
