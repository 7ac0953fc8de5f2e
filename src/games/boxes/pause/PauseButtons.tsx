/*
 * Renders the buttons of a paused game as a fragment, so the surrounding box lays them out. It
 * keeps no state and closes nothing itself: a press only calls the matching callback, and without
 * a restart callback that button is left out.
 */
import { ButtonSize } from "@/core/enums/ButtonSize";
import { strings } from "@/core/strings/strings";
import { Button } from "@/ui-framework/controls/Button";

interface Props {
  onContinue(): void;
  /** Absent where a game cannot start again. */
  restart?(): void;
  quit(): void;
}

/** The ways on from a paused game. */
export const PauseButtons = ({ onContinue, restart, quit }: Props) => (
  <>
    <Button testID="CONTINUE_BTN" size={ButtonSize.LARGE} text={strings.Continue} onPress={onContinue} />
    {restart ? (
      <Button
        testID="RESTART_BTN"
        kind="tinted"
        size={ButtonSize.LARGE}
        text={strings.Restart}
        onPress={() => restart()}
      />
    ) : null}
    <Button
      testID="QUIT_BTN"
      kind="text"
      size={ButtonSize.LARGE}
      text={strings.Quit}
      onPress={() => quit()}
    />
  </>
);
