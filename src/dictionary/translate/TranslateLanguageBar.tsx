/*
 * Draws two touchable language names with a swap button between them. It holds no state: the codes
 * come in as props, and each press goes out through a callback, so the parent decides what a press
 * changes.
 */
import Feather from "@expo/vector-icons/Feather";
import { StyleSheet, View } from "react-native";
import { languageTable } from "@/core/config/languageTable";
import { formatString } from "@/core/strings/formatString";
import { Picture } from "@/core/theme/Picture";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { getFlag } from "@/ui-framework/controls/getFlag";
import { IconButton } from "@/ui-framework/controls/IconButton";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { dictionaryStrings } from "../dictionaryStrings";

interface Props {
  from: string;
  to: string;
  onFrom(): void;
  onTo(): void;
  onSwap(): void;
}

export function TranslateLanguageBar({ from, to, onFrom, onTo, onSwap }: Props) {
  const { text, note } = usePalette();
  // Draws either half from a code, a label and a handler, which keeps both halves alike. The
  // language's name goes into the label that screen readers speak, so that it tells both the role
  // and the current choice.
  const side = (languageCode: string, label: string, onPress: () => void) => {
    // A code that the table lacks finds nothing; the name is then an empty text and the flag is
    // looked up with an empty country code. For a known language the first of its country codes
    // picks the flag.
    const language = languageTable.find(({ code }) => code === languageCode);
    const name = language?.globalName ?? "";
    return (
      <Touchable aria-label={formatString(label, name)} style={styles.side} onPress={onPress}>
        <Picture source={getFlag(language?.countryCodes[0] ?? "")} width={24} />
        <DefaultText kind="label" numberOfLines={2} style={[styles.name, { color: text }]}>
          {name}
        </DefaultText>
        <Feather name="chevron-down" size={16} color={note} />
      </Touchable>
    );
  };
  return (
    <View style={styles.bar}>
      {side(from, dictionaryStrings.sourceLanguage, onFrom)}
      <IconButton
        testID="SWAP_LANGUAGES_BTN"
        icon="repeat"
        label={dictionaryStrings.swapLanguages}
        onPress={onSwap}
      />
      {side(to, dictionaryStrings.targetLanguage, onTo)}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: "row", alignItems: "center", paddingHorizontal: 8 },
  side: {
    flex: 1,
    minHeight: 44,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 4,
    paddingHorizontal: 4,
    borderRadius: 8,
  },
  name: { flexShrink: 1, marginLeft: 2, textAlign: "center" },
});
