/*
 * Draws two rows that lead on to other settings screens, one for choosing games and one for the
 * mixed game. No setting is read or changed here; a press only pushes a screen.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { SectionRow } from "@/ui-framework/controls/SectionRow";
import type { OpenSettings } from "../form/OpenSettings";
import { gameSettingStrings } from "../gameSettingStrings";

/**
 * Just the navigator is picked, so the rows do not depend on the settings that the screen around
 * them edits.
 */
type Props = Pick<OpenSettings<object>, "navigatorDelegate">;

/** The ways to the settings of all games and of single ones. */
export function MoreRows({ navigatorDelegate }: Props) {
  return (
    <>
      <SectionRow
        showArrow
        testID="FEATURE_MANAGEMENT_BTN"
        leftText={gameSettingStrings.chooseGames}
        onPress={() => navigatorDelegate.push(ScreenName.FEATURE_MANAGEMENT_SCREEN)}
      />
      <SectionRow
        showArrow
        testID="MIX_GAME_SETTINGS_BTN"
        leftText={gameSettingStrings.mixGame}
        onPress={() => navigatorDelegate.push(ScreenName.MIX_GAME_SETTINGS_SCREEN)}
      />
    </>
  );
}
