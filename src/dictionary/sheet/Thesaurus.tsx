/*
 * Shows synonyms and antonyms as coloured chips, grouped by entry on panels below the word's
 * header. An entry turns the popularity of its words into colours and passes word and colour on to
 * the chips, which know nothing of popularity. Touching a chip looks that word up at the place of
 * the touch.
 */
import { observer } from "mobx-react-lite";
import { ScrollView, StyleSheet, View } from "react-native";
import { colors } from "@/core/theme/colors";
import { corners } from "@/core/theme/measures";
import { getWordClassName } from "@/state/terms/getWordClassName";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { paint } from "@/ui-framework/styles/paint";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { dictionaryStrings } from "../dictionaryStrings";
import type { ThesaurusEntry } from "../documents/DictionaryDocument";
import { capitalise } from "../views/capitalise";
import { useShowGlobalTrans } from "../views/useShowGlobalTrans";
import type { DictionaryTabProps } from "./DictionaryTabProps";
import { listThesaurus } from "./listThesaurus";
import { tabStyles } from "./tabStyles";
import { WordHeader } from "./WordHeader";

interface Props {
  /** Each with the light ground of its chip. */
  words: readonly { word: string; color: string }[];
}

/**
 * Shared by the chip's least height, its round ends, which are half of it, and the lookup, which
 * gets it as the height of the touched text.
 */
const HEIGHT = 36;

/** Words that are looked up by touching them. */
function WordChips({ words }: Props) {
  // The chip's word is its own context too, as there is no sentence around it. The lookup gets the
  // word as it came; capitalise changes just what is drawn.
  const showGlobalTrans = useShowGlobalTrans();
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

const { orange6, orange7, silver1, silver4, silver8 } = colors.freeSet;

/**
 * Expects a size without a sign: 10 still gives orange7, 11 gives orange6. A synonym without a
 * popularity counts as 100 and so gets orange6.
 */
const getColorLight = (popularity: number) => (popularity <= 10 ? orange7 : orange6);

/**
 * Expects zero or less, and the bounds belong to the milder side: -10 gives silver4, -50 gives
 * silver8 and -51 gives silver1.
 */
function getColorDark(popularity: number): string {
  if (popularity >= -10) return silver4;
  return popularity >= -50 ? silver8 : silver1;
}

/** Words of the same and of the opposite meaning. Each can be looked up in its turn. */
export const Thesaurus = observer(function Thesaurus(props: DictionaryTabProps) {
  const { document, translateScreen } = props;
  // The key joins nameTab and pos, so the same pair must not come twice in the list.
  return (
    <ScrollView testID="THESAURUS_LIST" contentContainerStyle={tabStyles.list}>
      <WordHeader {...props} />
      {listThesaurus(document, translateScreen.translateFullListState.translates).map((entry) => (
        <Entry key={`${entry.nameTab} ${entry.pos}`} entry={entry} />
      ))}
    </ScrollView>
  );
});

function Entry({ entry }: { entry: ThesaurusEntry }) {
  const { note, secondaryText, page } = usePalette();
  const { nameTab = "", pos } = entry;
  // Whatever the sign, the closer match gets the stronger colour.
  const synonyms = entry.synonyms.map(({ word, popularity = 100 }) => ({
    word,
    color: getColorLight(Math.abs(popularity)),
  }));
  // The sign is made negative whichever way it came, because getColorDark counts downwards: 60 and
  // -60 both become -60 and give silver1. A missing popularity counts as 0 and gives silver4.
  const antonyms = entry.antonyms.map(({ word, popularity = 0 }) => ({
    word,
    color: getColorDark(-Math.abs(popularity)),
  }));
  // Returns nothing for an empty group, so its label never stands without words.
  const group = (label: string, words: typeof antonyms) =>
    words.length > 0 ? (
      <View style={styles.group}>
        <DefaultText kind="small" style={[styles.label, { color: note }]}>
          {label}
        </DefaultText>
        <WordChips words={words} />
      </View>
    ) : null;
  // The heading appears if there is a name or a word class, and the dot only between the two.
  return (
    <View style={styles.entry}>
      {nameTab || pos ? (
        <DefaultText kind="translation" role="heading" style={{ color: note }}>
          <DefaultText kind="label" style={{ color: secondaryText }}>
            {nameTab}
          </DefaultText>
          {nameTab && pos ? " · " : ""}
          {getWordClassName(pos)}
        </DefaultText>
      ) : null}
      <View style={[styles.panel, { backgroundColor: page }]}>
        {group(dictionaryStrings.synonyms, synonyms)}
        {group(dictionaryStrings.antonyms, antonyms)}
      </View>
    </View>
  );
}

/**
 * The area's padding of 4 above and below brings the chip's 36 to a touch height of 44 and also
 * keeps wrapped lines apart.
 */
const styles = StyleSheet.create({
  entry: { gap: 8, paddingTop: 12 },
  panel: { gap: 8, borderRadius: corners.field, padding: 12, paddingBottom: 8 },
  group: { gap: 4 },
  label: { textTransform: "uppercase" },
  chips: { flexDirection: "row", flexWrap: "wrap", columnGap: 8 },
  area: { maxWidth: "100%", paddingVertical: 4, borderRadius: HEIGHT / 2 },
  chip: { minHeight: HEIGHT, justifyContent: "center", borderRadius: HEIGHT / 2, paddingHorizontal: 14 },
  word: { color: paint.ink },
});
