/*
 * Lists the offered games that train one skill and reports the mode of the one picked. The opener
 * passes only the skill; the games are worked out here on each render, from the feature settings
 * of the current set. Closing by the cross or beside the card reports nothing.
 */
import { ModeMixGame } from "@/core/enums/ModeMixGame";
import { ScreenName } from "@/core/enums/ScreenName";
import type { TypeSkillGame } from "@/core/enums/TypeSkillGame";
import { strings } from "@/core/strings/strings";
import { getFeatureSettings } from "@/state/set/getFeatureSettings";
import { defineLightBox } from "@/ui-framework/containers/defineScreen";
import { toLightBoxViewProps } from "@/ui-framework/dialogs/frame/LightBoxViewProps";
import { getOfferedGames } from "../../getOfferedGames";
import { LightBoxContainerWithTitle } from "../LightBoxContainerWithTitle";
import { ChooseItem } from "./ChooseItem";

interface ChooseGameParams {
  typeSkill: TypeSkillGame;
  onClick(mode: ModeMixGame): void;
}

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.CHOOSE_GAME_LIGHT_BOX_SCREEN]: ChooseGameParams;
  }
}

/** The games that review a skill, for who has run out of words in another one. */
export const ChooseGameLightBoxContainer = defineLightBox({
  name: ScreenName.CHOOSE_GAME_LIGHT_BOX_SCREEN,
  view: (screen) => {
    const { navigatorDelegate, passedProps } = screen;
    const features = getFeatureSettings(screen.props.rootStore.setStore.currentSet);
    // A game stays only if its skill equals the one passed in. When none does, the card shows its
    // title and cross without rows.
    const games = getOfferedGames(features).filter(({ skill }) => skill === passedProps.typeSkill);
    const close = () => navigatorDelegate.dismissLightBox();
    return (
      <LightBoxContainerWithTitle
        {...toLightBoxViewProps(screen)}
        testID="CHOOSE_GAME_LIGHT_BOX"
        title={strings.Choose_games}
        hasCross
        onClose={close}
      >
        {games.map(({ screenName, mode = ModeMixGame.FLASH_CARD, icon, getName, getDescription }) => (
          <ChooseItem
            key={screenName}
            icon={icon}
            name={getName()}
            note={getDescription()}
            onClick={() => {
              close();
              // Games that carry no mode of their own are reported as FLASH_CARD, the default set
              // where the row is destructured, so the opener receives a mode for every row.
              passedProps.onClick(mode);
            }}
          />
        ))}
      </LightBoxContainerWithTitle>
    );
  },
});
