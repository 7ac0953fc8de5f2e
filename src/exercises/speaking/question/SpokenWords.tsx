import { StyleSheet, Text, View } from "react-native";
import { isRightToLeft } from "@/core/text/isRightToLeft";
import { typography } from "@/core/theme/typography";
import { access, type WordPress } from "@/platform/access";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { useWordFit } from "@/ui-framework/styles/useWordFit";
import { getPronunFromMap, type PronunciationMap } from "../getPronunFromMap";
import type { SpokenWord } from "../speech/SpokenWord";
import { standardWordToArr } from "../speech/transcript";

interface Props {
  text: string;
  /** By default as large as the length of the text allows. */
  kind?: "heading" | "display";
  /** How each word was said, once it was. */
  words: readonly SpokenWord[] | undefined;
  /** Shown above the words. */
  pronunciations: PronunciationMap | undefined;
  /** A word was touched. */
  onWord?(word: string, press: WordPress): void;
}

/** The text to say. After a try its colours tell which words were understood. */
export function SpokenWords({ text, words, pronunciations, onWord, ...props }: Props) {
  const palette = usePalette();
  const kind = props.kind ?? (text.length > 40 ? "heading" : "display");
  const fit = useWordFit(text, { largest: typography[kind].fontSize });
  const shown = words ?? text.split(/\s+/).map((value) => ({ value, oriValue: value, point: undefined }));
  const getColor = (point: number | undefined) => {
    if (point === undefined) return palette.text;
    if (point === 1) return palette.success;
    return point > 0 ? palette.almost : palette.error;
  };
  const textProps = access.useWords(
    onWord ? shown.map(({ oriValue: word }) => ({ word, onPress: (press) => onWord(word, press) })) : [],
  );
  return (
    <View
      {...textProps}
      accessible
      role="group"
      aria-label={text}
      testID="SPOKEN_WORDS"
      onLayout={fit.onLayout}
      style={[styles.row, isRightToLeft(text) ? styles.fromRight : undefined]}
    >
      {shown.map(({ oriValue, point }, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a word may stand in a text more than once
        <View key={index} style={[styles.word, /\S-$/.test(oriValue) ? styles.joined : undefined]}>
          {pronunciations ? (
            <DefaultText style={{ color: palette.secondaryText }}>
              {getPronunFromMap(oriValue, pronunciations)}
            </DefaultText>
          ) : null}
          <DefaultText
            {...(onWord && access.wordProps)}
            kind={kind}
            style={[fit.style, { color: palette.text }]}
            onPress={onWord && ((event) => onWord(oriValue, event))}
          >
            {standardWordToArr(oriValue, oriValue).map(({ word, isCorrect }, place) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: the pieces of a word keep their order
              <Text key={place} style={isCorrect === undefined ? undefined : { color: getColor(point) }}>
                {word}
              </Text>
            ))}
          </DefaultText>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    alignSelf: "stretch",
    flexDirection: "row",
    flexWrap: "wrap",
    justifyContent: "center",
    columnGap: 8,
  },
  fromRight: { flexDirection: "row-reverse" },
  joined: { marginRight: -8 },
  word: { alignItems: "center", justifyContent: "flex-end" },
});
