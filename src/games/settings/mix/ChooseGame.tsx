/*
 * Lets the learner tick the kinds of questions for the mixed game on a modal page. The ticks live
 * in the page's own state and reach the caller only when the page is closed, through onSave. The
 * list itself comes from dataMixGame, so its order does not depend on what is selected. A tap on a
 * row goes through toggleGame, which keeps at least one game ticked.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { strings } from "@/core/strings/strings";
import { getPageMargin } from "@/core/theme/measures";
import type { IconPicture } from "@/core/theme/PictureSource";
import { ChoiceMark } from "@/ui-framework/controls/ChoiceMark";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { PageScrollView } from "@/ui-framework/lists/pageScrolling";
import type { Layout } from "@/ui-framework/styles/Layout";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { BackButton } from "@/ui-framework/top-bar/BackButton";
import { ScreenBar } from "@/ui-framework/top-bar/ScreenBar";
import { ModalPage } from "../../boxes/ModalPage";
import { GameSign } from "../../framework/views/GameSign";
import { dataMixGame } from "./getMixedGames";

/** Adds a game at the end, or takes it away. The last one stays: a play needs questions. */
export function toggleGame(selected: readonly string[], id: string): readonly string[] {
  // Returns a new array and leaves the given one alone, as React compares state by identity. With
  // a and b selected, adding c gives a, b, c.
  if (!selected.includes(id)) return [...selected, id];
  // With a and b selected, tapping a leaves b. Tapping b then returns the very same array, so the
  // state does not change and the tick stays.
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
  // The prop counts only at the first render. While the component stays mounted, even hidden, it
  // goes on with its own selection and ignores a new value of the prop.
  const [selected, setSelected] = useState(selectGame);
  // Closing and the back button share this, so there is no way to leave the page and discard the
  // ticks. It also runs if nothing was changed.
  const save = () => onSave(selected);
  return (
    <ModalPage visible={visible} animationType="slide" close={save}>
      <ScreenBar
        title={strings.Choose_games}
        left={<BackButton testID="CHOOSE_GAMES_BACK_BTN" onPress={save} />}
      />
      <PageScrollView contentContainerStyle={{ paddingHorizontal: getPageMargin(screenLayout.width) }}>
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
      </PageScrollView>
    </ModalPage>
  );
}

interface ItemProps {
  testID: string;
  icon: IconPicture["icon"];
  isCheck: boolean;
  title: string;
  desc: string;
  onClick(): void;
}

/**
 * The whole row is the checkbox: it carries the role, state and label for screen readers, and a
 * tap anywhere on it counts. The row keeps no state and shows what isCheck says, so a refused
 * removal simply leaves the mark as it was.
 */
function ItemSelectGame({ testID, icon, isCheck, title, desc, onClick }: ItemProps) {
  const { text, note, hairline, quiet } = usePalette();
  return (
    <Touchable
      testID={testID}
      role="checkbox"
      aria-checked={isCheck}
      aria-label={title}
      pressedColor={quiet}
      style={[styles.row, { borderBottomColor: hairline }]}
      onPress={onClick}
    >
      <GameSign icon={icon} size={44} />
      <View style={styles.texts}>
        <DefaultText kind="listTitle" style={{ color: text }}>
          {title}
        </DefaultText>
        <DefaultText kind="note" style={{ color: note }}>
          {desc}
        </DefaultText>
      </View>
      <ChoiceMark role="checkbox" isSelected={isCheck} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: 16,
    paddingVertical: 12,
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
  texts: { flex: 1 },
});
