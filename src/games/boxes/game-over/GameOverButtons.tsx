import { ButtonSize } from "@/core/enums/ButtonSize";
import { strings } from "@/core/strings/strings";
import { Button } from "@/ui-framework/controls/Button";

interface Props {
  restart(): void;
  quit(): void;
}

/** The ways on from a game that has ended early. Both are called without an argument: the game is left at once. */
export const GameOverButtons = ({ restart, quit }: Props) => (
  <>
    <Button testID="RESTART_BTN" size={ButtonSize.LARGE} text={strings.Restart} onPress={() => restart()} />
    <Button
      testID="QUIT_BTN"
      kind="text"
      size={ButtonSize.LARGE}
      text={strings.Quit}
      onPress={() => quit()}
    />
  </>
);
