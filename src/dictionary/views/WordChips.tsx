import { StyleSheet, View } from "react-native";
import type { Theme } from "@/core/enums/Theme";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { showGlobalTrans } from "@/ui-framework/root/showGlobalTrans";
import { getPalette } from "@/ui-framework/styles/getPalette";

interface Props {
  theme: Theme;
  words: readonly string[];
  isQuiet?: boolean;
}

const HEIGHT = 36;

/** Words that are looked up by touching them. */
export function WordChips({ theme, words, isQuiet = false }: Props) {
  const { tint, textOnTint, quiet, secondaryText } = getPalette(theme);
  return (
    <View style={styles.chips}>
      {words.map((word) => (
        <Touchable
          key={word}
          shrinks
          style={[styles.chip, { backgroundColor: isQuiet ? quiet : tint }]}
          onPress={({ nativeEvent: { pageX: x, pageY: y } }) =>
            showGlobalTrans({ content: word, context: word, x, y, charHeight: HEIGHT })
          }
        >
          <DefaultText kind="label" style={{ color: isQuiet ? secondaryText : textOnTint }}>
            {word}
          </DefaultText>
        </Touchable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  chips: { flexDirection: "row", flexWrap: "wrap", gap: 8 },
  chip: { minHeight: HEIGHT, justifyContent: "center", borderRadius: HEIGHT / 2, paddingHorizontal: 14 },
});
