/*
 * Draws the head of a dictionary sheet: picture, word with its sound, the form it belongs to,
 * frequency and buttons. `WordHeader` gathers these from the translator's state first and from the
 * dictionary document where that has nothing. `Frequency` turns a numeric level into a star, a
 * digit and a name, all through the same `clamp`, so that they agree with each other. The window
 * width decides whether the tags stand in the row or below it.
 */
import { observer } from "mobx-react-lite";
import { StyleSheet, useWindowDimensions, View } from "react-native";
import { formatString } from "@/core/strings/formatString";
import { colors } from "@/core/theme/colors";
import { corners } from "@/core/theme/measures";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { FallbackImage } from "@/ui-framework/controls/FallbackImage";
import { IconButton } from "@/ui-framework/controls/IconButton";
import { Sign } from "@/ui-framework/controls/Sign";
import { paint } from "@/ui-framework/styles/paint";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { dictionaryStrings } from "../dictionaryStrings";
import { isSameWord } from "../isSameWord";
import { BtnSayIt } from "../views/BtnSayIt";
import { TextAndSound } from "../views/TextAndSound";
import type { DictionaryTabProps } from "./DictionaryTabProps";

const { silver1, tomato1, orange4, orange3, green1, azure1 } = colors.freeSet;
/**
 * The index is the clamped level, so the order matters and the length sets the highest level.
 * Index 0 is for a level that rounds to nothing.
 */
const COLORS = [silver1, tomato1, orange4, orange3, green1, azure1];
/** White could not be read on these. */
const LIGHT_COLORS: readonly string[] = [silver1, orange4, orange3];
/**
 * The digit on the star does not follow the system's font scaling, since the star keeps this size
 * whatever the setting is.
 */
const STAR = 28;

/**
 * Rounds before it limits, so 2.6 becomes 3, 9 becomes 5 and -1 becomes 0.
 */
const clamp = (level: number) => Math.min(Math.max(Math.round(level), 0), COLORS.length - 1);

const getColorByLevel = (level = 0): string => COLORS[clamp(level)] ?? silver1;

/** How often a word is met: `level` counts from 1, every day, to 5. */
function Frequency({ level }: { level: number }) {
  const { secondaryText } = usePalette();
  const { frequency1, frequency2, frequency3, frequency4, frequency5 } = dictionaryStrings;
  // Names start at level 1 and the array at 0, hence the shift: level 3 reads index 2,
  // `frequency3`. A level of 0.3 is clamped to 0 and reads index -1, which is undefined, so
  // `frequency2` is taken.
  const name = [frequency1, frequency2, frequency3, frequency4, frequency5][clamp(level) - 1] ?? frequency2;
  const color = getColorByLevel(level);
  return (
    <View testID="WORD_FREQUENCY" accessible aria-label={name} style={styles.frequency}>
      <View style={styles.star}>
        <Sign name="star" size={STAR} color={color} />
        <DefaultText
          kind="tab"
          allowFontScaling={false}
          style={[styles.level, { color: LIGHT_COLORS.includes(color) ? paint.ink : paint.white }]}
        >
          {clamp(level)}
        </DefaultText>
      </View>
      <DefaultText kind="note" style={{ color: secondaryText }}>
        {name}
      </DefaultText>
    </View>
  );
}

/** From this width on, all of it has room in one row. */
const ONE_ROW = 640;

/** How the word sounds and looks, and how common it is. It scrolls with each tab, which needs the room. */
export const WordHeader = observer(function WordHeader(props: DictionaryTabProps) {
  const { text, translateScreen, document, actions } = props;
  const { translates, selectImage } = translateScreen.translateFullListState;
  // `||` also passes over an empty id. If "went" was looked up and the translator's source has the
  // id "go", the head word is "go", and the line about the form names it. With neither source nor
  // document it is the text itself, so there is no other word to name.
  const headWord = translates?.source._id || document?._id || text;
  const { txtPhonetic } = translateScreen;
  const { text: color } = usePalette();
  // A picture selected in the translator's state goes before the one of the document. Without
  // either, the row starts with the text.
  const image = selectImage.term || document?.image;
  const isWide = useWindowDimensions().width >= ONE_ROW;
  // The empty view holds the left place when there is no level. Without it, `space-between` would
  // move a lone button to the start of the row.
  const tags = (
    <View style={styles.tags}>
      {document?.level ? <Frequency level={document.level} /> : <View />}
      {actions.goToWordHunt ? <BtnSayIt onClick={actions.goToWordHunt} /> : null}
    </View>
  );
  // With a phonetic text the word is not drawn separately here, and `TextAndSound` gets both.
  // `tags` is used in exactly one of two places, inside the row or under it.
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

/**
 * `level` is taken out of the layout, so the digit lies over the star instead of beside it,
 * centred by `star`. `texts` takes the width that the picture and the buttons leave.
 */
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
  frequency: { flexDirection: "row", alignItems: "center", gap: 4 },
  star: { alignItems: "center", justifyContent: "center" },
  level: { position: "absolute", paddingTop: 2 },
});
