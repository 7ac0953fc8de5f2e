/*
 * Lists the words the recogniser heard, behind the "you said" label, with a pronunciation above
 * them where a map is given. `TOKEN` cuts the text so that marks stand apart from words: "Well,
 * yes!" becomes "Well", ",", "yes" and "!". A token without a letter gets no pronunciation line,
 * and a word the map lacks shows itself there. Screen readers get the whole sentence as one label
 * instead of loose tokens.
 */
import { StyleSheet, View } from "react-native";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { stage } from "../../stage/stage";
import { getPronunFromMap, type PronunciationMap } from "../getPronunFromMap";
import { speakStrings } from "../speakStrings";

interface Props {
  text: string;
  /** Shown above the words. */
  pronunciations?: PronunciationMap;
}

/** Words, and the marks between them. */
const TOKEN = /[\p{L}\p{M}\p{N}_'’]+|[^\s\p{L}\p{M}\p{N}_'’]+/gu;

/** What the recogniser has understood. */
export const HeardWords = ({ text, pronunciations }: Props) => (
  <View accessible aria-label={`${speakStrings.youSaid} ${text}`} testID="HEARD_TEXT" style={styles.row}>
    <DefaultText style={styles.text}>{speakStrings.youSaid}</DefaultText>
    {text.match(TOKEN)?.map((token, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: a word may stand in a text more than once
      <View key={index} style={styles.token}>
        {pronunciations && /\p{L}/u.test(token) ? (
          <DefaultText kind="note" style={styles.text}>
            {getPronunFromMap(token, pronunciations)}
          </DefaultText>
        ) : null}
        <DefaultText style={styles.word}>{token}</DefaultText>
      </View>
    ))}
  </View>
);

/**
 * `flex-end` keeps words and marks on one line at the bottom, as a token with a pronunciation
 * above it is taller than a bare mark.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "flex-end",
    justifyContent: "center",
    columnGap: 5,
  },
  token: { alignItems: "center" },
  text: { color: stage.secondaryText },
  word: { color: stage.text },
});
