import { observer } from "mobx-react-lite";
import { StyleSheet, useWindowDimensions, View } from "react-native";
import { formatString } from "@/core/strings/formatString";
import { corners } from "@/core/theme/measures";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { FallbackImage } from "@/ui-framework/controls/FallbackImage";
import { IconButton } from "@/ui-framework/controls/IconButton";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { dictionaryStrings } from "../dictionaryStrings";
import { isSameWord } from "../isSameWord";
import { BtnSayIt } from "../views/BtnSayIt";
import { TextAndSound } from "../views/TextAndSound";
import type { DictionaryTabProps } from "./DictionaryTabProps";
import { Frequency } from "./Frequency";

/** From this width on, all of it has room in one row. */
const ONE_ROW = 640;

/** How the word sounds and looks, and how common it is. It scrolls with each tab, which needs the room. */
export const WordHeader = observer(function WordHeader(props: DictionaryTabProps) {
  const { text, translateScreen, document, actions } = props;
  const { translates, selectImage } = translateScreen.translateFullListState;
  const headWord = translates?.source._id || document?._id || text;
  const { txtPhonetic } = translateScreen;
  const { text: color } = usePalette();
  const image = selectImage.term || document?.image;
  const isWide = useWindowDimensions().width >= ONE_ROW;
  const tags = (
    <View style={styles.tags}>
      {document?.level ? <Frequency level={document.level} /> : <View />}
      {actions.goToWordHunt ? <BtnSayIt onClick={actions.goToWordHunt} /> : null}
    </View>
  );
  return (
    <View testID="WORD_HEADER">
      <View style={styles.row}>
        {image ? <FallbackImage uri={image} style={styles.picture} /> : null}
        <View style={styles.texts}>
          <View style={styles.word}>
            {txtPhonetic ? null : (
              <DefaultText kind="name" style={[styles.text, { color }]}>
                {text}
              </DefaultText>
            )}
            <TextAndSound
              text={text}
              languageCode={actions.languages[0]}
              sound={translates?.source.pronunciationSound}
              pron={txtPhonetic}
              speakText={actions.speakText}
            />
          </View>
          {isSameWord(text, headWord) ? null : (
            <DefaultText kind="label" style={{ color }}>
              {formatString(dictionaryStrings.formOf, headWord)}
            </DefaultText>
          )}
        </View>
        {isWide ? tags : null}
        <IconButton
          testID="WEB_DICTIONARY_BTN"
          icon="globe"
          label={dictionaryStrings.moreDictionaries}
          onPress={actions.goToListOnlineTranslate}
        />
      </View>
      {isWide ? null : tags}
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 12, marginRight: -10 },
  picture: { width: 56, height: 56, borderRadius: corners.cover },
  texts: { flex: 1 },
  word: { flexDirection: "row", alignItems: "center", gap: 4 },
  text: { flexShrink: 1 },
  tags: {
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "center",
    justifyContent: "space-between",
    columnGap: 8,
  },
});
