import { ButtonSize } from "@/core/enums/ButtonSize";
import { strings } from "@/core/strings/strings";
import { gameViewStrings } from "@/exercises/stage/gameViewStrings";
import { Button } from "@/ui-framework/controls/Button";

interface Props {
  /** A game gives that of a wrong answer, which is never in view together with it. */
  playAgainID: string;
  playAgain(): void;
  seeWords(): void;
  goOn(): void;
}

/** The ways on after a round. */
export const ResultButtons = ({ playAgainID, playAgain, seeWords, goOn }: Props) => (
  <>
    <Button testID="QUIT_BTN" size={ButtonSize.X_LARGE} text={strings.Continue} onPress={goOn} />
    <Button
      testID="VIEW_ALL_FEEDBACK_BTN"
      kind="tinted"
      size={ButtonSize.LARGE}
      text={gameViewStrings.seeWords}
      onPress={seeWords}
    />
    <Button
      testID={playAgainID}
      kind="text"
      size={ButtonSize.LARGE}
      text={gameViewStrings.playAgain}
      onPress={playAgain}
    />
  </>
);
