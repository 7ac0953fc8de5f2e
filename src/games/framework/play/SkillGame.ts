import type { FunctionComponent } from "react";
import type { ScreenName } from "@/core/enums/ScreenName";
import type { SkillGameModel } from "@/exercises/play/SkillGameModel";
import type { SkillGameName, SkillGameRules } from "@/exercises/play/SkillGameRules";
import type { Layout } from "@/ui-framework/styles/Layout";
import type { SkillGameTools } from "./createSkillGameTools";
import type { SkillGameDelegate } from "./SkillGameDelegate";
import type { SkillGameParams } from "./SkillGameParams";

/** What a game draws while it is played, below the countdown. */
interface PlayViewProps<Screen, Delegate> {
  screen: Screen;
  delegate: Delegate;
  layout: Layout;
}

/** A game without its looks, as tests play it. */
export interface SkillGameLogic<Screen, Delegate, Name extends SkillGameName = SkillGameName> {
  rules: SkillGameRules<Name>;
  createModel(params: SkillGameParams): Screen;
  createDelegate(screen: Screen, tools: SkillGameTools): Delegate;
}

export interface SkillGame<
  // biome-ignore lint/suspicious/noExplicitAny: each game has questions of its own
  Screen extends SkillGameModel<any> = SkillGameModel<any>,
  // biome-ignore lint/suspicious/noExplicitAny: as above
  Delegate extends SkillGameDelegate<any, any, any> = SkillGameDelegate<any, any, any>,
> extends SkillGameLogic<Screen, Delegate> {
  /** Opens the game's own settings. */
  settingsScreen?: ScreenName.GAME_DETAIL_SETTINGS_SCREEN | ScreenName.MIX_GAME_SETTINGS_SCREEN;
  playView: FunctionComponent<PlayViewProps<Screen, Delegate>>;
}
