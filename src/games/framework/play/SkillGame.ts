import type { FunctionComponent } from "react";
import type { ScreenName } from "@/core/enums/ScreenName";
import type { SkillGameModel } from "@/exercises/play/SkillGameModel";
import type { SkillGameRules } from "@/exercises/play/SkillGameRules";
import type { PlayViewProps } from "./PlayViewProps";
import type { SkillGameDelegate } from "./SkillGameDelegate";
import type { SkillGameParams } from "./SkillGameParams";
import type { SkillGameTools } from "./SkillGameTools";

export interface SkillGame<
  // biome-ignore lint/suspicious/noExplicitAny: each game has questions of its own
  Screen extends SkillGameModel<any> = SkillGameModel<any>,
  // biome-ignore lint/suspicious/noExplicitAny: as above
  Delegate extends SkillGameDelegate<any, any, any> = SkillGameDelegate<any, any, any>,
> {
  rules: SkillGameRules;
  /** Read while drawing, so that they follow the display language. */
  getTexts(): { name: string; description: string };
  /** Opens the game's own settings. */
  settingsScreen?: ScreenName.GAME_DETAIL_SETTINGS_SCREEN | ScreenName.MIXGAME_SETTINGS_SCREEN;
  createModel(componentId: string, params: SkillGameParams): Screen;
  createDelegate(screen: Screen, tools: SkillGameTools): Delegate;
  playView: FunctionComponent<PlayViewProps<Screen, Delegate>>;
}
