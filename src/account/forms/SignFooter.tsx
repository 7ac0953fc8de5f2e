/*
 * Draws a centred row of plain text followed by a touchable text, and passes the press on to the
 * caller. It keeps no state.
 */
import { StyleSheet, View } from "react-native";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { usePalette } from "@/ui-framework/styles/ThemeContext";

interface Props {
  /** Of the link. */
  testID: string;
  /**
   * Goes on the whole row, while testID goes on the touchable part alone.
   */
  footerTestID?: string;
  text: string;
  textBtn: string;
  /** Small print. */
  isNote?: boolean;
  /**
   * Shrinks both texts to the note kind. Otherwise the question is body text and the link a label.
   */
  onClick(): void;
}

/** A question, and the link for those who answer it with yes. */
export function SignFooter({ testID, footerTestID, text, textBtn, isNote, onClick }: Props) {
  const { secondaryText, accentText } = usePalette();
  return (
    <View testID={footerTestID} style={styles.row}>
      <DefaultText kind={isNote ? "note" : "body"} style={{ color: secondaryText }}>
        {text}
      </DefaultText>
      <Touchable testID={testID} style={styles.link} onPress={onClick}>
        <DefaultText kind={isNote ? "note" : "label"} style={{ color: accentText }}>
          {textBtn}
        </DefaultText>
      </Touchable>
    </View>
  );
}

/**
 * A link that does not fit beside the text wraps to the next line; columnGap then adds no space
 * between the two lines.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "center",
    justifyContent: "center",
    columnGap: 6,
  },
  link: { height: 24, justifyContent: "center" },
});
