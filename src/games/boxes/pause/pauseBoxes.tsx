/*
 * Makes the pause boxes of three screens from one factory, which differ only in their names, IDs
 * and the callback that resumes the game. The continue button, the container's close and the back
 * action go through resume, which dismisses the box and then calls the callback its params carry.
 * Restart and quit are passed to the buttons as they come, without a dismissal here.
 */
import { ButtonSize } from "@/core/enums/ButtonSize";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { defineLightBox } from "@/ui-framework/containers/defineScreen";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import type { ParamsOf } from "@/ui-framework/containers/ScreenParams";
import { Button } from "@/ui-framework/controls/Button";
import { boxStrings } from "../boxStrings";
import { LightBoxContainerWithTitle } from "../LightBoxContainerWithTitle";

interface Props {
  onContinue(): void;
  /** Absent where a game cannot start again. */
  restart?(): void;
  quit(): void;
}

/** The ways on from a paused game. */
const PauseButtons = ({ onContinue, restart, quit }: Props) => (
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

interface PausedParams {
  restart(): void;
  quit(): void;
  /**
   * When true, the buttons get no restart callback and leave the restart button out.
   */
  hideRestart?: boolean;
}

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.PAUSE_GAME]: PausedParams & { continue(): void };
    [ScreenName.REFLEX_PAUSED_SCREEN]: PausedParams & { continue(): void };
    /**
     * This screen resumes through onClose, where the other two have continue. That difference in
     * keys is what resume goes by.
     */
    [ScreenName.ATOM_PAUSED_SCREEN]: PausedParams & { onClose(): void };
  }
}

/**
 * The keys also decide which screens the factory accepts, because PauseName is derived from them.
 * A further pause screen needs an entry here as well as one in ScreenParams.
 */
const testIDs = {
  [ScreenName.PAUSE_GAME]: "PAUSE_GAME_CONTAINER",
  [ScreenName.REFLEX_PAUSED_SCREEN]: "REFLEX_PAUSED_CONTAINER",
  [ScreenName.ATOM_PAUSED_SCREEN]: "ATOM_PAUSED_CONTAINER",
};

type PauseName = keyof typeof testIDs;

interface Paused {
  navigatorDelegate: NavigatorDelegate;
  /**
   * A union of the params of the pause screens, which has to be narrowed before the resuming
   * callback can be called.
   */
  passedProps: ParamsOf<PauseName>;
}

const resume = ({ navigatorDelegate, passedProps }: Paused): void => {
  navigatorDelegate.dismissLightBox();
  // The test looks for the key and not for its value, so params with an undefined continue would
  // take this branch and fail at the call.
  if ("continue" in passedProps) passedProps.continue();
  else passedProps.onClose();
};

/** Makes the light box over a paused game. The game's own restart and quit close it. */
const definePauseBox = <Name extends PauseName>(name: Name) =>
  defineLightBox({
    name,
    // PAUSE_GAME has a screenID of its own, while the other boxes use their screen name for it.
    view: (screen) => {
      const { restart, quit, hideRestart } = screen.passedProps;
      return (
        <LightBoxContainerWithTitle
          {...screen}
          testID={testIDs[name]}
          screenID={name === ScreenName.PAUSE_GAME ? "PAUSE_GAME_SCREENS" : name}
          title={boxStrings.paused}
          onClose={() => resume(screen)}
        >
          <PauseButtons
            onContinue={() => resume(screen)}
            restart={hideRestart ? undefined : restart}
            quit={quit}
          />
        </LightBoxContainerWithTitle>
      );
    },
    // Back resumes the game in the same way as the continue button.
    onBack: (screen) => {
      resume(screen);
      return true;
    },
  });

export const PauseGameContainer = definePauseBox(ScreenName.PAUSE_GAME);
export const ReflexPausedScreenContainer = definePauseBox(ScreenName.REFLEX_PAUSED_SCREEN);
export const AtomPausedScreenContainer = definePauseBox(ScreenName.ATOM_PAUSED_SCREEN);
