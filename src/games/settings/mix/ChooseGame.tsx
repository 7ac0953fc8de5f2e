import { useState } from "react";
import { ScrollView } from "react-native";
import { strings } from "@/core/strings/strings";
import { getPageMargin } from "@/core/theme/measures";
import type { Layout } from "@/ui-framework/styles/Layout";
import { BackButton } from "@/ui-framework/top-bar/BackButton";
import { ScreenBar } from "@/ui-framework/top-bar/ScreenBar";
import { ModalPage } from "../../boxes/ModalPage";
import { dataMixGame } from "./dataMixGame";
import { ItemSelectGame } from "./ItemSelectGame";

/** Adds a game at the end, or takes it away. The last one stays: a play needs questions. */
export function toggleGame(selected: readonly string[], id: string): readonly string[] {
  if (!selected.includes(id)) return [...selected, id];
  return selected.length > 1 ? selected.filter((other) => other !== id) : selected;
}

interface Props {
  screenLayout: Layout;
  visible: boolean;
  /** Those selected at first. */
  selectGame: readonly string[];
  /** The way out. */
  onSave(ids: readonly string[]): void;
}

/** Which kinds of questions the mixed game asks. */
export function ChooseGame({ screenLayout, visible, selectGame, onSave }: Props) {
  const [selected, setSelected] = useState(selectGame);
  const save = () => onSave(selected);
  return (
    <ModalPage visible={visible} animationType="slide" close={save}>
      <ScreenBar
        title={strings.Choose_games}
        left={<BackButton testID="CHOOSE_GAMES_BACK_BTN" onPress={save} />}
      />
      <ScrollView contentContainerStyle={{ paddingHorizontal: getPageMargin(screenLayout.width) }}>
        {dataMixGame.map(({ id, getName, getType, icon }) => (
          <ItemSelectGame
            key={id}
            testID={`SELECT_MIX_GAME_${id}`}
            icon={icon}
            isCheck={selected.includes(id)}
            title={getName()}
            desc={getType()}
            onClick={() => setSelected(toggleGame(selected, id))}
          />
        ))}
      </ScrollView>
    </ModalPage>
  );
}
