/*
 * Draws one game as a row with its sign, title, description and a checkbox icon. It keeps no
 * state: the parent passes isCheck and changes it in answer to onClick.
 */
import Feather from "@expo/vector-icons/Feather";
import { StyleSheet, View } from "react-native";
import type { IconPicture } from "@/core/theme/PictureSource";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { GameSign } from "../../framework/views/GameSign";

interface Props {
  testID: string;
  icon: IconPicture["icon"];
  isCheck: boolean;
  title: string;
  desc: string;
  onClick(): void;
}

/**
 * The touchable row acts as the checkbox, with its role, state and title given to screen readers,
 * so the icon at the end needs no handler of its own. The icon shows the state twice, by its shape
 * and by its colour: accentText when ticked, decoration when not.
 */
export function ItemSelectGame({ testID, icon, isCheck, title, desc, onClick }: Props) {
  const { text, note, accentText, decoration, hairline, quiet } = usePalette();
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
      <Feather
        name={isCheck ? "check-square" : "square"}
        size={24}
        color={isCheck ? accentText : decoration}
      />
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
