/*
 * The row lists the names of the chosen kinds of questions and opens ChooseGame when pressed.
 * Saving there publishes SAVE_GLOBAL_DATA_STORAGE with the new ids and closes the dialog. The row
 * keeps no copy of the choice: it reads the ids from the global store on each render.
 */
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { strings } from "@/core/strings/strings";
import { SectionRow } from "@/ui-framework/controls/SectionRow";
import type { OpenSettings } from "../form/OpenSettings";
import { ChooseGame } from "./ChooseGame";
import { dataMixGame } from "./dataMixGame";
import { getMixedGames } from "./getMixedGames";

type Props = Pick<OpenSettings<object>, "screen" | "eventBus" | "rootStore">;

/** The kinds of questions. The device keeps them for all sets, as soon as they are chosen. */
export const MixedGamesRow = observer(function MixedGamesRow({ screen, eventBus, rootStore }: Props) {
  const [visible, setVisible] = useState(false);
  const selected = getMixedGames(rootStore.globalVarStore.dataStorage);
  // Filtering dataMixGame gives the names in the order of that table, not in the order of
  // choosing, and skips stored ids that it lacks.
  const names = dataMixGame.filter(({ id }) => selected.includes(id)).map(({ getName }) => getName());
  return (
    <>
      <SectionRow
        testID="CHOOSE_GAMES_BTN"
        leftText={strings.Choose_games}
        description={names.join(", ")}
        showArrow
        onPress={() => setVisible(true)}
      />
      <ChooseGame
        screenLayout={screen.screenLayout}
        visible={visible}
        selectGame={selected}
        onSave={(selectMixGame) => {
          eventBus.publish(createAction(ActionType.SAVE_GLOBAL_DATA_STORAGE, { selectMixGame }));
          setVisible(false);
        }}
      />
    </>
  );
});
