/*
 * Shows one row with its own play button for each game the opener passes in. The list arrives
 * ready made and is drawn in the order given, without filtering or sorting. A press closes the box
 * and then hands the game's screen name to the opener, which decides what happens next. The cross
 * and a touch beside the card only close it.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import type { Game, GameScreenName } from "@/state/games/gameTable";
import { defineLightBox } from "@/ui-framework/containers/defineScreen";
import { boxStrings } from "../boxStrings";
import { LightBoxContainerWithTitle } from "../LightBoxContainerWithTitle";
import { ChooseItem } from "./ChooseItem";

interface ChooseGameParams {
  games: readonly Game[];
  onClick(screenName: GameScreenName): void;
}

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.CHOOSE_GAME_LIGHT_BOX_SCREEN]: ChooseGameParams;
  }
}

/** Games that have words to ask for, for who has run out of them in another one. */
export const ChooseGameLightBoxContainer = defineLightBox({
  name: ScreenName.CHOOSE_GAME_LIGHT_BOX_SCREEN,
  view: (screen) => {
    const { navigatorDelegate, passedProps } = screen;
    const close = () => navigatorDelegate.dismissLightBox();
    return (
      <LightBoxContainerWithTitle
        {...screen}
        testID="CHOOSE_GAME_LIGHT_BOX"
        title={boxStrings.chooseGame}
        hasCross
        onClose={close}
      >
        {passedProps.games.map(({ screenName, icon, getName, getDescription }) => (
          <ChooseItem
            key={screenName}
            icon={icon}
            name={getName()}
            note={getDescription()}
            onClick={() => {
              // Closed first: dismissLightBox names no box, so the dismissal is requested before
              // the callback can open anything else.
              close();
              passedProps.onClick(screenName);
            }}
          />
        ))}
      </LightBoxContainerWithTitle>
    );
  },
});
