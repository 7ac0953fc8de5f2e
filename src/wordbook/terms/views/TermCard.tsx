/*
 * Draws the head of a term: the word with its readings and an optional control, then one picture,
 * then a labelled line for each remaining value. The fields are split up so that none appears
 * twice: readings and picture have places of their own and are left out of the lines. Children
 * come last, inside the same card.
 */
import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { getSigns } from "@/core/strings/getSigns";
import { formatPhonetics } from "@/core/text/formatPhonetics";
import {
  VocabularyExtraFieldDetails,
  type VocabularyExtraFieldKey,
} from "@/database/extra-fields/VocabularyExtraFieldDetails";
import type { ObservableVocabulary } from "@/state/terms/ObservableVocabulary";
import { readingKeys } from "@/state/terms/readingKeys";
import { Card } from "@/ui-framework/controls/Card";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { FallbackImage } from "@/ui-framework/controls/FallbackImage";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { useWordFit } from "@/ui-framework/styles/useWordFit";
import { isolateDirection } from "./isolateDirection";

interface Props {
  vocabulary: ObservableVocabulary;
  /** Beside the term: a speaker. */
  right?: ReactNode;
  /**
   * Placed at the bottom of the card, below the lines of the fields.
   */
  children?: ReactNode;
}

/** Phonetic signs, unlike the readings in another script. */
const SIGNS: readonly VocabularyExtraFieldKey[] = ["ipa", "pronunciation"];
/** Said beside the term itself, without the name of the field. */
const PHONETICS = [...SIGNS, ...readingKeys];

/** The term with its pronunciation, picture and other details. */
export const TermCard = observer(function TermCard(props: Props) {
  const { vocabulary, right, children } = props;
  const palette = usePalette();
  const { vocabularyTerm, vocabularyExtraFields: fields } = vocabulary;
  // Goes through the fields in the order of PHONETICS, so phonetic signs come before the other
  // readings. An empty or missing value turns into an empty array, which flatMap drops: [["a"],
  // [""]] gives one reading. Only the phonetic signs are formatted; readings in another script
  // stay as they are.
  const readings = PHONETICS.flatMap((key) =>
    fields[key]
      .flatMap(([value]) => value || [])
      .map((value) => (SIGNS.includes(key) ? formatPhonetics(value) : value)),
  );
  // Repeats are removed after formatting, so two spellings that end up alike are shown once, at
  // the place of the first.
  const phonetics = [...new Set(readings)];
  // The style for the term depends on the layout of the column around it, which is why onLayout
  // sits on that view and not on the text.
  const fit = useWordFit(vocabularyTerm);
  // Just the first picture is shown; without any entry this is undefined and the picture is left
  // out.
  const image = fields.image[0]?.[0];
  // Lines follow the order of VocabularyExtraFieldDetails, not that of the stored fields.
  const lines = [...VocabularyExtraFieldDetails].filter(
    ([key, { hide }]) => !hide && key !== "image" && !PHONETICS.includes(key),
  );
  // The lines of all fields end up in one flat list, so their keys join field and value: the same
  // text under two fields still gives two distinct keys. Empty values are skipped.
  return (
    <Card style={styles.card}>
      <View style={styles.row}>
        <View style={styles.texts} onLayout={fit.onLayout}>
          <DefaultText role="heading" kind="display" style={[fit.style, { color: palette.text }]}>
            {vocabularyTerm}
          </DefaultText>
          {phonetics.length > 0 ? (
            <DefaultText kind="body" style={{ color: palette.secondaryText }}>
              {phonetics.join("  ·  ")}
            </DefaultText>
          ) : null}
        </View>
        {right}
      </View>
      {image ? (
        <FallbackImage
          uri={image}
          resizeMode="contain"
          accessibilityLabel={vocabularyTerm}
          style={styles.image}
        />
      ) : null}
      {lines.flatMap(([key, { name }]) =>
        [...new Set(fields[key].map(([value]) => value))].map((value) =>
          value ? (
            <DefaultText key={`${key} ${value}`} kind="translation" style={{ color: palette.text }}>
              <DefaultText kind="translation" style={{ fontWeight: "600", color: palette.secondaryText }}>
                {name + getSigns().colon}
              </DefaultText>
              {isolateDirection(value)}
            </DefaultText>
          ) : null,
        ),
      )}
      {children}
    </Card>
  );
});

const styles = StyleSheet.create({
  card: { gap: 8 },
  row: { flexDirection: "row", alignItems: "flex-start", gap: 12 },
  texts: { flex: 1, gap: 4 },
  image: { alignSelf: "center", width: "100%", maxWidth: 320, height: 180, borderRadius: 12 },
});
