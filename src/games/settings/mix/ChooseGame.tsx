import { useState } from "react";
import { ScrollView } from "react-native";
import type { Theme } from "@/core/enums/Theme";
import { strings } from "@/core/strings/strings";
import { getPageMargin } from "@/core/theme/measures";
import { ModalPage } from "@/ui-framework/dialogs/frame/ModalPage";
import type { Layout } from "@/ui-framework/styles/Layout";
import { BackButton } from "@/ui-framework/top-bar/BackButton";
import { ScreenBar } from "@/ui-framework/top-bar/ScreenBar";
import { dataMixGame } from "./dataMixGame";
import { ItemSelectGame } from "./ItemSelectGame";
import { toggleGame } from "./toggleGame";

interface Props {
  theme: Theme;
  screenLayout: Layout;
  visible: boolean;
  /** Those selected at first. */
  selectGame: readonly string[];
  /** The way out. */
  onSave(ids: readonly string[]): void;
}

/** Which kinds of questions the mixed game asks. */
export function ChooseGame({ theme, screenLayout, visible, selectGame, onSave }: Props) {
  const [selected, setSelected] = useState(selectGame);
  const save = () => onSave(selected);
  return (
    <ModalPage theme={theme} visible={visible} animationType="slide" close={save}>
      <ScreenBar
        theme={theme}
        title={strings.Choose_games}
        left={<BackButton testID="CHOOSE_GAMES_BACK_BTN" theme={theme} onPress={save} />}
      />
      <ScrollView contentContainerStyle={{ paddingHorizontal: getPageMargin(screenLayout.width) }}>
        {dataMixGame.map(({ id, getName, getType, icon }) => (
          <ItemSelectGame
            key={id}
            testID={`SELECT_MIX_GAME_${id}`}
            theme={theme}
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
