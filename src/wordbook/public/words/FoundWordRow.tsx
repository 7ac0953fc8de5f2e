/*
 * Draws one found word as a card: picture, word, phonetics and meaning in a pressable area, then
 * the speaker, the menu button and either an add button or a check mark, with definition and
 * details underneath. The row holds no state about the word; the caller passes in what to show and
 * handles the presses. Its one effect measures the add button and passes the position to a caller
 * that asks for it.
 */
import Feather from "@expo/vector-icons/Feather";
import { type ComponentRef, type ReactNode, useEffect, useRef } from "react";
import { StyleSheet, View } from "react-native";
import { link } from "@/core/media/link";
import { formatString } from "@/core/strings/formatString";
import { corners } from "@/core/theme/measures";
import { Picture } from "@/core/theme/Picture";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { IconButton } from "@/ui-framework/controls/IconButton";
import { Phonetics } from "@/ui-framework/controls/Phonetics";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { publicStrings } from "../publicStrings";

interface Props {
  /** Of the row, its add button and the button of its menu. */
  testIDs: { row: string; add: string; menu: string };
  term: string;
  /**
   * Goes through link() before it is loaded. As with the other optional texts, an empty string
   * counts as missing and leaves no gap in the layout.
   */
  image?: string;
  phonetic?: string;
  meaning?: string;
  definition?: string;
  /**
   * Swaps the add button for a check mark, so onAdd can't be called from a row whose word is
   * already there.
   */
  isAdded: boolean;
  onAdd(): void;
  /** Is told where in the window the add button stands, as soon as it is given. */
  onAddPlaced?(place: { top: number; left: number }): void;
  onMenu(): void;
  /**
   * Without it the word area is disabled and loses its button role, while the menu and add buttons
   * keep working.
   */
  onPress?(): void;
  /**
   * Stands beside the pressable word area, not inside it, so pressing it doesn't also call
   * onPress.
   */
  speaker?: ReactNode;
  /** All else that is known of it, below the word. */
  details?: ReactNode;
}

/** A word that was found, with its meaning and a button that takes it into the word book. */
export function FoundWordRow(props: Props) {
  const { testIDs, term, image, phonetic, meaning, definition, isAdded, onPress, speaker } = props;
  const palette = usePalette();
  // Taken out of props so that the effect can depend on the callback alone; the props object is a
  // new one at each render.
  const { onAddPlaced } = props;
  const addButton = useRef<ComponentRef<typeof View>>(null);
  // Runs after mounting and whenever the callback changes, so pass a stable function to avoid
  // measuring again at each render. For an added word the ref is null and nothing is reported. The
  // measured View has collapsable={false} because Android may otherwise drop a View that only
  // wraps, leaving nothing to measure.
  useEffect(() => {
    if (onAddPlaced) addButton.current?.measureInWindow((left, top) => onAddPlaced({ top, left }));
  }, [onAddPlaced]);
  return (
    <View style={[styles.card, { backgroundColor: palette.surface, borderBottomColor: palette.hairline }]}>
      <View style={styles.row}>
        <Touchable
          testID={testIDs.row}
          role={onPress ? "button" : "none"}
          disabled={!onPress}
          pressedColor={palette.quiet}
          style={styles.word}
          onPress={onPress}
        >
          {image ? (
            <Picture source={{ uri: link(image) }} width={44} fit="cover" style={styles.picture} />
          ) : null}
          <View style={styles.texts}>
            <DefaultText kind="name" style={{ color: palette.text }}>
              {term}
            </DefaultText>
            {phonetic ? <Phonetics text={phonetic} kind="note" style={{ color: palette.note }} /> : null}
            {meaning ? (
              <DefaultText kind="translation" style={{ color: palette.secondaryText }}>
                {meaning}
              </DefaultText>
            ) : null}
          </View>
        </Touchable>
        {speaker}
        <IconButton
          testID={testIDs.menu}
          icon="more-vertical"
          label={formatString(publicStrings.optionsOf, term)}
          onPress={props.onMenu}
        />
        {isAdded ? (
          <View role="img" aria-label={formatString(publicStrings.added, term)} style={styles.added}>
            <Feather name="check" size={20} color={palette.success} />
          </View>
        ) : (
          <View ref={addButton} collapsable={false}>
            <IconButton
              testID={testIDs.add}
              icon="plus"
              kind="tinted"
              label={formatString(publicStrings.addWord, term)}
              onPress={props.onAdd}
            />
          </View>
        )}
      </View>
      {/* Below the buttons: beside them a small phone has room for two words in a line. */}
      {definition ? (
        <DefaultText kind="note" style={[styles.definition, { color: palette.secondaryText }]}>
          {definition}
        </DefaultText>
      ) : null}
      {props.details ? <View style={[styles.definition, { gap: 6 }]}>{props.details}</View> : null}
    </View>
  );
}

/**
 * The word area stretches over the height of the row, although the row centres its children, so
 * that the space above and below the text can be pressed too.
 */
const styles = StyleSheet.create({
  card: { flex: 1, borderBottomWidth: StyleSheet.hairlineWidth },
  definition: { paddingHorizontal: 16, paddingBottom: 10 },
  row: {
    minHeight: 64,
    flexDirection: "row",
    alignItems: "center",
    paddingRight: 12,
  },
  added: { width: 44, height: 44, alignItems: "center", justifyContent: "center" },
  picture: { borderRadius: corners.thumbnail },
  texts: { flex: 1, gap: 1 },
  word: {
    flex: 1,
    alignSelf: "stretch",
    flexDirection: "row",
    alignItems: "center",
    gap: 10,
    paddingVertical: 10,
    paddingLeft: 16,
  },
});
