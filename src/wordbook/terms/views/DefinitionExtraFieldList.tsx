/*
 * Draws the extra fields of a definition, going through them in the order of the object's keys. A
 * field is looked up in DefinitionExtraFieldDetails, which decides whether it is shown and whether
 * its values are pictures or labelled lines. Examples also have the term marked in them. Fields
 * without a known detail, without entries or kept from view leave nothing behind.
 */
import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { Theme } from "@/core/enums/Theme";
import { getSigns } from "@/core/strings/getSigns";
import { typography } from "@/core/theme/typography";
import {
  DefinitionExtraFieldDetails,
  type DefinitionExtraFieldKey,
} from "@/database/extra-fields/DefinitionExtraFieldDetails";
import type { ExtraFields } from "@/database/extra-fields/ExtraFieldParser";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { FallbackImage } from "@/ui-framework/controls/FallbackImage";
import { getPalette } from "@/ui-framework/styles/getPalette";
import type { Layout } from "@/ui-framework/styles/Layout";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { ExampleHighLight } from "../../categories/terms/ExampleHighLight";
import { isolateDirection } from "./isolateDirection";

interface Props {
  screenLayout: Layout;
  /**
   * Each field holds a list of entries, and an entry is itself a list of strings of which the
   * first is the value shown here.
   */
  extraFields: Partial<ExtraFields<DefinitionExtraFieldKey>>;
  /** The term, which is marked in its examples. */
  highlight?: string;
}

/** What the app keeps for itself: where in which video an example was heard. */
const NOT_SHOWN = [...DefinitionExtraFieldDetails]
  .filter(([, { hide, hideEdit }]) => hide || hideEdit)
  .map(([key]) => key);

/**
 * Upper bound for the side of a picture, reached at a screen width of 500.
 */
const LARGEST_IMAGE = 140;

/** What a definition holds beside its meaning: pictures, then a line for each example, note and the like. */
export const DefinitionExtraFieldList = observer(function DefinitionExtraFieldList(props: Props) {
  const { screenLayout, extraFields, highlight } = props;
  // Pictures are square, with three meant to fit in a row. A width of 390 gives (390 - 80) / 3,
  // about 103; a width of 800 would give 240 and is cut to 140. Three pictures need two gaps of 8
  // besides, so 64 of the 80 remain for what surrounds them.
  const size = Math.min((screenLayout.width - 80) / 3, LARGEST_IMAGE);
  const palette = usePalette();
  // Object.entries widens the keys to plain strings, hence the cast. A key that is present must
  // hold an array, as its length is read unchecked below.
  return (Object.entries(extraFields) as [DefinitionExtraFieldKey, string[][]][]).map(([key, entries]) => {
    const detail = DefinitionExtraFieldDetails.get(key);
    // An unknown key has no detail, so its direction is undefined and it is dropped here too; the
    // lines below may rely on detail being set.
    if (detail?.parseDirection !== "right" || entries.length === 0 || NOT_SHOWN.includes(key)) return null;
    const isImage = detail.templateName === "image";
    // The value serves as React key, so repeats have to go: [["a"], ["b", "x"], ["a"]] becomes "a"
    // and "b". An entry without parts counts as an empty text.
    const values = [...new Set(entries.map(([value = ""]) => value))];
    return (
      <View key={key} style={isImage ? styles.images : undefined}>
        {values.map((value) => {
          const testID = `DEFINITION_EXTRA_FIELD_BY_INDEX_AND_NAME_VALUE_${detail.name}_${value}`;
          return isImage ? (
            <FallbackImage
              key={value}
              testID={testID}
              uri={value}
              resizeMode="contain"
              accessibilityLabel={detail.name}
              style={[styles.image, { width: size, height: size }]}
            />
          ) : (
            <DefaultText
              key={value}
              testID={testID}
              kind="translation"
              style={[styles.line, { color: palette.text }]}
            >
              <DefaultText kind="translation" style={{ fontWeight: "600", color: palette.secondaryText }}>
                {detail.name + getSigns().colon}
              </DefaultText>
              {key === "example" ? (
                <ExampleHighLight
                  text={isolateDirection(value)}
                  highlight={highlight}
                  styleText={{ ...typography.translation, color: palette.text }}
                />
              ) : (
                isolateDirection(value)
              )}
            </DefaultText>
          );
        })}
      </View>
    );
  });
});

/**
 * The background of a picture is read from the light palette once, when the module loads, so it
 * stays the same in other themes.
 */
const styles = StyleSheet.create({
  images: { flexDirection: "row", flexWrap: "wrap", gap: 8, marginTop: 8 },
  image: { borderRadius: 8, backgroundColor: getPalette(Theme.LIGHT).hairline },
  line: { marginTop: 4 },
});
