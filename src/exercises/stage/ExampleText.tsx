import { StyleSheet, type TextStyle } from "react-native";
import { splitByWord } from "@/core/text/splitByWord";
import { typography } from "@/core/theme/typography";
import { access, type WordPress } from "@/platform/access";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { showGlobalTrans } from "@/ui-framework/root/showGlobalTrans";
import { paint } from "@/ui-framework/styles/paint";

interface Props {
  text: string;
  /** Marked yellow wherever it stands in the text. */
  word?: string;
  /** What the marked word means here: a look-up opens with it. */
  meaning?: string;
  style?: TextStyle;
}

/** A sentence in which every word can be looked up by touching it. */
export function ExampleText({ text, word = "", meaning, style }: Props) {
  const { lineHeight: charHeight } = typography.body;
  const pieces = splitByWord(text, word).flatMap(({ text: piece, isWord: isMarked }) =>
    (isMarked ? [piece] : piece.split(/(\s+)/)).map((content) => ({
      word: content,
      isMarked,
      onPress: ({ nativeEvent: { pageX: x, pageY: y } }: WordPress) =>
        showGlobalTrans({ content, context: text, translation: meaning, x, y, charHeight }),
    })),
  );
  const textProps = access.useWords(pieces.filter((piece) => piece.word.trim()));
  return (
    <DefaultText {...textProps} style={style}>
      {pieces.map(({ word: content, isMarked, onPress }, index) =>
        content.trim() ? (
          <DefaultText
            // biome-ignore lint/suspicious/noArrayIndexKey: the pieces of a text are told apart by their place
            key={index}
            {...access.wordProps}
            style={[style, isMarked ? styles.marked : undefined]}
            onPress={onPress}
          >
            {content}
          </DefaultText>
        ) : (
          content
        ),
      )}
    </DefaultText>
  );
}

const styles = StyleSheet.create({
  marked: { backgroundColor: paint.marker, color: paint.ink, fontWeight: "700", borderRadius: 4 },
});
