import Feather from "@expo/vector-icons/Feather";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import type { Theme } from "@/core/enums/Theme";
import { formatString } from "@/core/strings/formatString";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { IconButton } from "@/ui-framework/controls/IconButton";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { getPalette } from "@/ui-framework/styles/getPalette";
import { publicStrings } from "../publicStrings";

interface Props {
  /** Of the row, its add button and the button of its menu. */
  testIDs: { row: string; add: string; menu: string };
  theme: Theme;
  term: string;
  phonetic?: string;
  meaning: string;
  isAdded: boolean;
  onAdd(): void;
  onMenu(): void;
  onPress?(): void;
  speaker?: ReactNode;
}

/** A word that was found, with its meaning and a button that takes it into the word book. */
export function FoundWordRow(props: Props) {
  const { testIDs, theme, term, phonetic, meaning, isAdded, onPress, speaker } = props;
  const palette = getPalette(theme);
  return (
    <View style={[styles.row, { backgroundColor: palette.surface, borderBottomColor: palette.hairline }]}>
      <Touchable
        testID={testIDs.row}
        role={onPress ? "button" : "none"}
        disabled={!onPress}
        pressedColor={palette.quiet}
        style={styles.texts}
        onPress={onPress}
      >
        <DefaultText kind="name" style={{ color: palette.text }}>
          {term}
        </DefaultText>
        {phonetic ? (
          <DefaultText kind="note" style={{ color: palette.note }}>
            {phonetic}
          </DefaultText>
        ) : null}
        <DefaultText kind="translation" style={{ color: palette.secondaryText }}>
          {meaning}
        </DefaultText>
      </Touchable>
      {speaker}
      <IconButton
        testID={testIDs.menu}
        theme={theme}
        icon="more-vertical"
        label={formatString(publicStrings.optionsOf, term)}
        onPress={props.onMenu}
      />
      {isAdded ? (
        <View role="img" aria-label={formatString(publicStrings.added, term)} style={styles.added}>
          <Feather name="check" size={20} color={palette.success} />
        </View>
      ) : (
        <IconButton
          testID={testIDs.add}
          theme={theme}
          icon="plus"
          kind="tinted"
          label={formatString(publicStrings.addWord, term)}
          onPress={props.onAdd}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flex: 1,
    minHeight: 64,
    flexDirection: "row",
    alignItems: "center",
    paddingRight: 12,
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
  added: { width: 44, height: 44, alignItems: "center", justifyContent: "center" },
  texts: {
    flex: 1,
    alignSelf: "stretch",
    justifyContent: "center",
    gap: 1,
    paddingVertical: 10,
    paddingLeft: 16,
  },
});
