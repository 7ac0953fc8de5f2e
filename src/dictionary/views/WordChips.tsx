/*
 * Lays out words as coloured chips that wrap onto further rows. A touch hands the word and the
 * place of the touch to the function from `useShowGlobalTrans`, which opens the look-up card. The
 * word is also its own context, as no sentence surrounds it. Capitals are for the label alone: the
 * look-up gets the word as it came.
 */
import { StyleSheet, View } from "react-native";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { paint } from "@/ui-framework/styles/paint";
import { capitalise } from "./capitalise";
import { useShowGlobalTrans } from "./useShowGlobalTrans";

interface Props {
  /** Each with the light ground of its chip. */
  words: readonly { word: string; color: string }[];
}

/**
 * The least height of a chip, also passed on as `charHeight`. Half of it, 18, rounds the ends.
 */
const HEIGHT = 36;

/** Words that are looked up by touching them. */
export function WordChips({ words }: Props) {
  const showGlobalTrans = useShowGlobalTrans();
  // Each word is the key of its chip, so `words` must not hold one twice.
  return (
    <View style={styles.chips}>
      {words.map(({ word, color }) => (
        <Touchable
          key={word}
          shrinks
          style={styles.area}
          onPress={({ nativeEvent: { pageX: x, pageY: y } }) =>
            showGlobalTrans({ content: word, context: word, x, y, charHeight: HEIGHT })
          }
        >
          <View style={[styles.chip, { backgroundColor: color }]}>
            <DefaultText kind="label" style={styles.word}>
              {capitalise(word)}
            </DefaultText>
          </View>
        </Touchable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  chips: { flexDirection: "row", flexWrap: "wrap", columnGap: 8 },
  area: { maxWidth: "100%", paddingVertical: 4, borderRadius: HEIGHT / 2 },
  chip: { minHeight: HEIGHT, justifyContent: "center", borderRadius: HEIGHT / 2, paddingHorizontal: 14 },
  word: { color: paint.ink },
});
